import { ItemLO } from '#client/config/lo/ItemLO';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BagModule } from '#client/module/bag/BagModule';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { onTap } from '#engine/tap';

export type Stamp = { code: number; selected: boolean; choose(code: number): void };

/** A stamp that engraves, with how many of it the player has. */
@RefClass
export class MagicalEngraveSubViewSkillItem extends BaseComponent<Stamp> {
  @child(BaseItem) accessor stamp!: BaseItem;
  @child(GameSprite) accessor selectImg!: GameSprite;
  @child(GameSpine) accessor selectEffect!: GameSpine;
  @child(GameLabel) accessor stampName!: GameLabel;
  @child(GameLabel) accessor owned!: GameLabel;

  protected override onLoad(): void {
    onTap(this.node, () => this._data.choose(this._data.code));
  }

  override setData(data: Stamp): void {
    super.setData(data);
    const { code, selected } = data;
    const num = BagModule.Ins.getItemNumByID(code);
    this.stamp.data = { type: EEntityType_Common_Enum.EEntityTypeItem, code };
    this.stampName.string = ItemLO.get(code)!.name;
    this.owned.string = NumberFormatUtils.formatBrief(num, 'x');
    this.owned.color = num ? '#FFFFFF' : '#FF9A8A';
    this.selectImg.node.active = this.selectEffect.node.active = selected;
    if (selected) this.selectEffect.play('ui_sx_xz', true);
  }
}
