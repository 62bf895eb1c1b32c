import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { flyTo } from '#client/extension/moments/flyTo';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { Node } from '#engine/Node';
import { DESIGN_WIDTH } from '#engine/screen';

/** Money that the player puts away flies into his purse, where that is on screen. */
export function intoPurse(rewards: readonly BaseEntityDataLoader[], from: Node): void {
  const purse = from.world?.root.find('resourceBar');
  if (!purse?.activeInTree || Math.abs(purse.middle.x) > DESIGN_WIDTH / 2) return;
  const money = new Map(rewards.filter(({ type }) => type === EEntityType_Common_Enum.EEntityTypeMoney).map((entry) => [entry.code, entry]));
  for (const { icon } of money.values()) flyTo(icon, from, purse, { count: 5, size: 42 });
}
