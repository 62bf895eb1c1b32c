import { GameLabel } from '#client/extension/display/GameLabel';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { EventSubView } from '#client/extension/ui/SubView';
import { CommonRewardBaseItem, type RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';

const RIDERS = 3;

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
