/*
 * Shows one step of the score as points, a letter, a selection mark and a red dot. The look
 * follows from the flags in `ScoreStep` alone, so whoever builds the list has to work them out
 * first.
 */
import type { HeroStarHandbookLO } from '#client/config/lo/HeroStarHandbookLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';

export type ScoreStep = { reward: HeroStarHandbookLO; isTaken: boolean; isReached: boolean; isSelected: boolean };

/** A step of the score, with the wax seal of its letter. */
@RefClass
export class HandBookScoreRewardViewItem extends ListItemRenderComponent<ScoreStep> {
  lb_step(): ChildState {
    return { string: String(this.data.reward.starPoint) };
  }

  /**
   * A taken step shows the open letter in colour, a reached one the closed letter in colour, and
   * one not yet reached the closed letter in grey.
   */
  img_letter(): ChildState {
    const { isTaken } = this.data;
    return { source: `handBook/new_ui/letter_${isTaken ? 'open' : 'closed'}`, setGrey: !isTaken && !this.data.isReached };
  }

  img_selected(): ChildState {
    return { active: this.data.isSelected };
  }

  red_dot(): ChildState {
    return { active: this.data.isReached && !this.data.isTaken };
  }
}
