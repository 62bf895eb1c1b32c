/*
 * Shows one step of the carnival's points with its first reward, and lets the player claim it by a
 * tap. The look comes from the row data that ActView407 prepared, whereas the tap asks
 * carnivalData for the present standing.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityLO } from '#client/core/entity/EntityLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { showRewardDetails } from '#client/module/activity/base/showRewardDetails';
import { carnivalData } from '#client/module/activity/carnival/carnivalState';
import { CarnivalClaim } from '#client/rules/carnival';
import { onTap } from '#engine/tap';

/**
 * ActView407 sets showRed only for a step that is reached and not received, so the two flags are
 * not true together.
 */
export type ProgressReward = { actCode: number; id: number; rewards: RewardTriple[]; needScore: number; received: boolean; showRed: boolean };

/** What so many points of the carnival bring. */
@RefClass
export class ActView407ProgressRewardItem extends ListItemRenderComponent<ProgressReward> {
  baseItemNode(): ChildState {
    // Only the first reward is shown, and the row must have at least one, since the triple is
    // spread without a check.
    return { data: new EntityLO(...this.data.rewards[0]!) };
  }

  img_shell(): ChildState {
    const { received, showRed } = this.data;
    return { source: `activity/new_ui/407/shell${received ? '_burnt' : showRed ? '_due' : ''}` };
  }

  pbScoreNum(): ChildState {
    return { string: String(this.data.needScore) };
  }

  receiveImg(): ChildState {
    return { active: this.data.received };
  }

  redGp(): ChildState {
    return { active: this.data.showRed };
  }

  protected override onLoad(): void {
    super.onLoad();
    onTap(this.node, () => this.#tapped());
  }

  /**
   * Score and record are read again here, as they may have moved on since the row was drawn. With
   * needScore 50, a score of 40 opens the reward details and a score of 50 sends the claim; a
   * received step shows its details again.
   */
  #tapped(): void {
    const { actCode, id, needScore, rewards } = this.data;
    const { received, score } = carnivalData(actCode);
    if (received.includes(id) || score < needScore) return showRewardDetails(this.node, new EntityLO(...rewards[0]!));
    ActivityModule.Ins.doCommonOperation({ code: actCode, jsonArgs: JSON.stringify({ operType: CarnivalClaim.Step, id }) });
  }
}
