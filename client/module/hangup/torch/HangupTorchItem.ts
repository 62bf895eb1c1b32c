import { BaseItemType } from '#client/core/constant/screen';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Node } from '#engine/Node';

export type DishCell = {
  /** The turret that it feeds. */
  id: number;
  info: BaseEntityDataLoader;
  isChoose: boolean;
  isUsing: boolean;
};

const bowl = (name: string): string => `hangup/ui_gsd/gsd_img_${name}`;
/** By quality. */
const BOWLS: Record<number, string> = {
  1: bowl('xiaowan2'),
  2: bowl('xiaowan'),
  3: bowl('wan1'),
  4: bowl('wan4'),
  5: bowl('wan2'),
  6: bowl('wan3'),
};

/** A dish in its bowl. */
@RefClass
export class HangupTorchItem extends BaseComponent<DishCell | null> {
  @child(GameSprite) accessor icon!: GameSprite;
  @child(GameSprite) accessor frame!: GameSprite;
  @child(GameLabel) accessor num!: GameLabel;
  @child(GameLabel) accessor itemName!: GameLabel;
  @child(Node) accessor img_select!: Node;
  @child(Node) accessor img_using!: Node;

  get loader(): BaseEntityDataLoader | null {
    return this._data?.info ?? null;
  }

  override setData(cell: DishCell | null): void {
    super.setData(cell);
    const { loader } = this;
    this.icon.source = loader?.getItemRenderData(BaseItemType.Plus).icon ?? '';
    this.frame.source = BOWLS[loader?.color ?? 0] ?? '';
    this.num.string = loader ? String(loader.hasNum) : '';
    this.itemName.string = loader?.name ?? '';
    this.img_select.active = cell?.isChoose === true;
    this.img_using.active = cell?.isUsing === true;
  }

  override reset(): void {
    this.data = null;
  }
}
