import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { FishTankUpInfoItemVo } from '#client/module/fishTank/vos/FishTankVos';
import { Node } from '#engine/Node';

const [HEAD, ROW] = ['#FF5F7D', '#F8FFA4'];

/** Something about a tank, before and after its rise. */
@RefClass
export class FishTankUpInfoItem extends BaseComponent<FishTankUpInfoItemVo> {
  @child(Node) accessor item_bg!: Node;
  @child(GameLabel) accessor label1!: GameLabel;
  @child(GameLabel) accessor label2!: GameLabel;
  @child(GameLabel) accessor label3!: GameLabel;
  @child(Node) accessor jiantou_img!: Node;
  @child(Node) accessor upArrow!: Node;
  #isDirty = false;

  override setData(data: FishTankUpInfoItemVo): void {
    super.setData(data);
    this.#isDirty = true;
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    const { index, str1, str2, str3 } = this.data;
    this.item_bg.active = index % 2 === 0;
    [str1, str2, str3].forEach((text, place) => {
      const label = [this.label1, this.label2, this.label3][place]!;
      label.string = text;
      label.color = index === 0 ? HEAD : ROW;
    });
    this.jiantou_img.active = this.upArrow.active = str3 !== '';
  }
}
