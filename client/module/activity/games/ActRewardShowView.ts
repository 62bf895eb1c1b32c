/*
 * Fills a list with reward rows and fits the panel's height to their number, up to a limit.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { RewardShowRowVo } from '#client/module/activity/games/RewardShowRowVo';

const ROW = 147;
const RIM = 150;
const HIGHEST = 920;

/** What each score of a game pays. The run that reaches it is paid at once. */
@RefClass
export class ActRewardShowView extends BasePanel {
  override skinName = 'activity/prefabs/views/354/actRewardShowView';
  @child(ScrollerListComponent) accessor content!: ScrollerListComponent<RewardShowRowVo>;

  override updateView(rows: readonly RewardShowRowVo[] = []): void {
    // Five rows give 147 * 5 + 150 = 885. Six would give 1032 and are held at 920. Without rows
    // the rim of 150 remains.
    this.root.height = Math.min(HIGHEST, ROW * rows.length + RIM);
    this.content.replaceAll(rows);
  }
}
