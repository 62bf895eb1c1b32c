import { GameLabel } from '#client/extension/display/GameLabel';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { EventSubView } from '#client/extension/ui/SubView';
import { CommonRewardBaseItem, type RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';
import type { Node } from '#engine/Node';

const RIDERS = 3;
/** Where the five stand who come along. Below the cart the outer ones would be behind its wheels, so they look over its rim. */
const CREW = {
  board: [[-264, 8], [-134, 0], [0, 0], [134, 0], [264, 8]],
  cart: [[-312, 586], [-104, 0], [0, 0], [104, 0], [312, 566]],
} as const;

export function placeCrew({ children }: Node, carrier: keyof typeof CREW): void {
  CREW[carrier].forEach(([x, y], index) => children[index]!.setPosition(x, y));
}

/** Brings what is too much for the board: the best three ride on top, the rest lies in the trunk. */
export class LootCart extends EventSubView {
  @child(ScrollerListComponent) accessor trunk!: ScrollerListComponent<RewardEntry>;

  /** Shows all but the trunk's contents, and returns these. */
  load(entries: readonly RewardEntry[]): RewardEntry[] {
    const byQuality = [...entries].sort((a, b) => b.entityLoader.color - a.entityLoader.color);
    byQuality.slice(0, RIDERS).forEach((entry, place) => {
      this.ResBase.getComponent(`rider${place}`, CommonRewardBaseItem).data = entry;
      this.ResBase.getComponent(`lb_rider${place}`, GameLabel).string = entry.entityLoader.name;
    });
    return byQuality.slice(RIDERS);
  }
}
