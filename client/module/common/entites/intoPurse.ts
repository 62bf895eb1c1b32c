import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { flyTo } from '#client/extension/moments/flyTo';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { Node } from '#engine/Node';
import { DESIGN_WIDTH } from '#engine/screen';

/** Where things of a kind go, how many of them fly, and of how many sorts. */
const GOALS = [
  { kind: Kind.EEntityTypeMoney, goal: 'resourceBar', count: 5, sorts: 3 },
  { kind: Kind.EEntityTypeItem, goal: 'btn_bag', count: 1, sorts: 5 },
];

/** What the player puts away flies into purse and bag, where those are on screen. */
export function intoPurse(rewards: readonly BaseEntityDataLoader[], from: Node): void {
  for (const { kind, goal, count, sorts } of GOALS) {
    const place = from.world?.root.find(goal);
    if (!place?.activeInTree || Math.abs(place.middle.x) > DESIGN_WIDTH / 2) continue;
    const icons = new Set(rewards.filter(({ type }) => type === kind).map(({ icon }) => icon));
    for (const icon of [...icons].slice(0, sorts)) flyTo(icon, from, place, { count, size: 42 });
  }
}
