/*
 * Renders one row of a score table: each method reads `data` and returns the state for one child,
 * without touching a node itself.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import type { RewardShowRowVo } from '#client/module/activity/games/RewardShowRowVo';

/** A score, and what it pays. */
@RefClass
export class ActRewardShowItemComp extends ListItemRenderComponent<RewardShowRowVo> {
  leftLb(): ChildState {
    return { string: i18n(this.data.leftString) };
  }

  /**
   * The opposite of `getNode`: both read the same flag, so either this text or the mark is active.
   */
  rightLb(): ChildState {
    return { string: i18n(this.data.rightString), active: !this.data.showGetNode };
  }

  rewList(): ChildState {
    return { dataProvider: this.data.rewDataList };
  }

  getNode(): ChildState {
    return { active: this.data.showGetNode };
  }
}
