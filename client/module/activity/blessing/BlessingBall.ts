/*
 * Draws one task as a ball: the methods bear the names of child nodes and return the state for
 * them, worked out from data alone. An UNAVAILABLE task shows its count, an AVAILABLE one glows,
 * and a RECEIVED one is blackened and marked as done.
 */
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import type { BlessingTask } from '#client/module/activity/blessing/blessingState';
import { TONES } from '#client/module/activity/blessing/tones';

export type Ball = BlessingTask & { isChosen: boolean };

/** A task in the antlers. */
@RefClass
export class BlessingBall extends ListItemRenderComponent<Ball> {
  img_ball(): ChildState {
    // The remainder keeps the index inside TONES. With its four tones, present 5 gets the second
    // colour.
    return { color: TONES[this.data.present % TONES.length]!.color, setBlack: this.data.status === Status.RECEIVED };
  }

  img_chosen(): ChildState {
    return { active: this.data.isChosen };
  }

  img_glow(): ChildState {
    return { active: this.data.status === Status.AVAILABLE };
  }

  gp_due(): ChildState {
    return { active: this.data.status === Status.AVAILABLE };
  }

  img_done(): ChildState {
    return { active: this.data.status === Status.RECEIVED };
  }

  lb_progress(): ChildState {
    return { string: `${this.data.key}/${this.data.max}`, active: this.data.status === Status.UNAVAILABLE };
  }
}
