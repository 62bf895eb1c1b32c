import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import type { ToyRow } from '#client/module/heroArtifact/toyRows';

@RefClass
export class ToyRowItem extends ListItemRenderComponent<ToyRow> {
  /** Of rows that are patches in the colour of their attribute. */
  img_ground(): ChildState {
    return { color: this.data.tint };
  }

  img_icon(): ChildState {
    return { source: this.data.icon ?? '' };
  }

  lb_name(): ChildState {
    return { string: this.data.name, color: this.data.color };
  }

  lb_value(): ChildState {
    return { string: this.data.value, color: this.data.color };
  }
}
