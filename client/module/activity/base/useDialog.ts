import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';

/**
 * Asks how many, and tells the price, before something of the game is spent. With a `label` nothing is bought: the button
 * says that instead of the price, and the number begins with all that the player has.
 */
export function askHowMany(
  title: string,
  rewards: readonly RewardTriple[],
  costs: readonly RewardTriple[],
  most: number,
  buy: (num: number) => void,
  label?: string,
): void {
  if (EntityDataLoader.Ins.checkEnough(costs, true)) openView('Actview88UseView', UILayerType.View, { title, rewards, costs, most, buy, label });
}
