import { Node } from '#engine/Node';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameLabel } from '#client/extension/components/GameLabel';
import { ListView } from '#client/extension/list/ListView';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { LevelUpRewardP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { needsOf } from '#client/rules/unlock';

/** The player's new level and what came with it: all of it is booked already. */
@RefClass
export class PlayerLevelUpPanel extends BasePanel {
  override skinName = 'resources/prefabs/view/playerLevelUpPanel';
  @child(GameLabel) accessor lb_oldLevel!: GameLabel;
  @child(GameLabel) accessor lb_newLevel!: GameLabel;
  @child(ListView) accessor gp_rewards!: ListView;
  @child(Node) accessor gp_unlock!: Node;
  @child(GameLabel) accessor lb_unlock!: GameLabel;

  override updateView({ oldLevel, newLevel, clientReward }: LevelUpRewardP_PlayerInfo_S2C): void {
    this.lb_oldLevel.string = String(oldLevel);
    this.lb_newLevel.string = String(newLevel);
    this.gp_rewards.dataProvider = [...(clientReward?.items ?? [])];
    const next = nextUnlock(newLevel);
    this.gp_unlock.active = next < Infinity;
    this.lb_unlock.string = String(next);
  }
}

/** The nearest level at which something opens. */
function nextUnlock(level: number): number {
  const levels = [...UnlockLO.store.getValues()].flatMap(({ condition }) => needsOf(condition))
    .filter((need) => need.requirement === 'level' && need.value > level)
    .map(({ value }) => value);
  return Math.min(...levels);
}
