import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';

export type Choice = { value: number; text: string; color?: string; isChosen: boolean };

/** A row of a list that drops down. */
@RefClass
export class FishingHostListItem extends ListItemRenderComponent<Choice> {
  lb_choice(): ChildState {
    return { string: this.data.text, color: this.data.color ?? '#FFFFFF' };
  }

  img_chosen(): ChildState {
    return { active: this.data.isChosen };
  }
}
