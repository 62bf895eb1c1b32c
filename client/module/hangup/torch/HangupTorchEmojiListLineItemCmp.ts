import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BlackEffect } from '#client/extension/display/BlackEffect';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Node } from '#engine/Node';

export type EmojiCell = {
  source: string;
  isChoose: boolean;
  isUsing: boolean;
  index: number;
  isActive: boolean;
  isLock: boolean;
  unlockLevel: number;
  cb(index: number): void;
  code: number;
};

@RefClass
export class HangupTorchEmojiListLineItemCmp extends BaseComponent<EmojiCell | null> {
  index = 0;
  @child(GameSprite) accessor icon!: GameSprite;
  @child(Node) accessor img_select!: Node;
  @child(Node) accessor img_using!: Node;
  @child(Node) accessor img_lock!: Node;
  /** It can be activated. */
  @child(Node) accessor img_active!: Node;

  override setData(cell: EmojiCell | null): void {
    super.setData(cell);
    this.icon.source = cell?.source ?? '';
    this.icon.getComponent(BlackEffect)!.enabled = cell?.isActive === false;
    this.img_select.active = cell?.isChoose === true;
    this.img_using.active = cell?.isUsing === true;
    this.img_lock.active = cell?.isLock === true;
    this.img_active.active = cell !== null && !cell.isActive && !cell.isLock;
  }

  recover(): void {
    this.reset();
    this.index = 0;
  }

  override reset(): void {
    this.data = null;
  }

  protected override onLoad(): void {
    this.getComponent(GameButton)!.onTap(() => this._data?.cb(this._data.index));
  }
}
