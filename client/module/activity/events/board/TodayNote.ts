/*
 * Fills the note with the untaken lap prizes and shows it if it hasn't been marked as read today.
 * The mark is kept in the user cache for the day and written on hiding, not on showing.
 */
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import type { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import type { ListView } from '#client/extension/list/ListView';
import type { BaseItem } from '#client/pieces/item/BaseItem';
import type { BoardConfig, BoardData } from '#client/rules/events/board';
import type { Node } from '#engine/Node';

interface Parts {
  readonly tip_block_panel: Node;
  readonly tip_box_name_lb: GameLabel;
  readonly tip_big_reward_base_item: BaseItem;
  readonly tip_listView: ListView;
  /** Under which the device remembers that he has read it today. */
  readonly ShowTipFlag: string;
}

/** Once a day a note tells which prizes the laps still hold. */
export class TodayNote {
  constructor(private readonly parts: Parts) {}

  show({ laps }: BoardConfig, { taken }: BoardData): void {
    const { parts } = this;
    const left = laps.filter(([lap]) => !taken.includes(lap));
    const last = left.at(-1);
    // Without an untaken prize the panel stays closed, whatever the cache says.
    parts.tip_block_panel.active = Boolean(last) && !UserCacheMgr.Ins.getTodayData<{ isShow: boolean }>(parts.ShowTipFlag)?.isShow;
    if (!last) return;
    const [lap, [[type, code, num] = [0, 0, 0]]] = last;
    parts.tip_box_name_lb.string = i18n`第${lap}圈的大奖`;
    parts.tip_big_reward_base_item.data = { type, code, num };
    // The last prize left stands alone as the big one, and the rewards of the others go into the
    // list. With laps 5, 10 and 20 left, the list holds those of 5 and 10.
    parts.tip_listView.dataProvider = left.slice(0, -1).flatMap(([, rewards]) => rewards).map((reward) => ({
      entityData: { type: reward[0], code: reward[1], num: reward[2] },
    }));
  }

  hide(): void {
    // Closes the panel and marks the day as read, even if the panel wasn't open.
    this.parts.tip_block_panel.active = false;
    UserCacheMgr.Ins.saveTodayData(this.parts.ShowTipFlag, { isShow: true });
  }
}
