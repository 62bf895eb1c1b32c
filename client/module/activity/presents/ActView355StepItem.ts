/*
 * Draws one step of the bench from a Thanks record. The view has already compared the need with
 * the intimacy, so isTaken alone decides between the two looks: another frame, a grey icon and the
 * mark.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
export type Thanks = { need: number; reward: RewardTriple; isTaken: boolean };

/** Hangs below the bench where she will sit. */
@RefClass
export class ActView355StepItem extends ListItemRenderComponent<Thanks> {
  img_bg(): ChildState {
    return { source: `resources/ui/kit/frame_${this.data.isTaken ? 0 : 5}` };
  }
  img_icon(): ChildState {
    const [type, code] = this.data.reward;
    // setGrey is given in both cases, so it is also switched off for a step not yet reached.
    return { source: EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '', setGrey: this.data.isTaken };
  }
  img_taken(): ChildState {
    return { active: this.data.isTaken };
  }
  lb_need(): ChildState {
    return { string: String(this.data.need) };
  }
}
