import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { HangupTorchEmojiListLineItemCmp, type EmojiCell } from '#client/module/hangup/torch/HangupTorchEmojiListLineItemCmp';

/** Four emoji side by side. */
@RefClass
export class HangupTorchEmojiListLineCmp extends BaseComponent<readonly EmojiCell[]> {
  index = 0;
  @child(ListView) accessor list!: ListView<EmojiCell | null>;

  override setData(cells: readonly EmojiCell[]): void {
    super.setData(cells);
    this.list.reSetDataProvider = cells;
  }

  protected override onLoad(): void {
    this.list.setItemComponent(HangupTorchEmojiListLineItemCmp);
  }
}
