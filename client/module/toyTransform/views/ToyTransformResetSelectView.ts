import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { ToyChoice } from '#client/module/toyTransform/items/ToyTransformSelectViewItem';

/** The toys that can be taken apart. */
@RefClass
export class ToyTransformResetSelectView extends BasePanel {
  override skinName = 'toyTransform/prefabs/toyTransformResetSelectView';
  @child(ScrollerListComponent, 'ScrollView') accessor toys!: ScrollerListComponent<ToyChoice>;

  override updateView(list: readonly ToyChoice[]): void {
    this.toys.replaceAll(list.map((choice) => ({
      ...choice,
      cb: (...chosen) => {
        this.close();
        choice.cb?.(...chosen);
      },
    })));
  }
}
