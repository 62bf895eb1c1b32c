import { BTN_COLOR } from '#client/core/constant/screen';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { fishAttrRows, FishIconItemComponent } from '#client/module/fishing/items/FishIconItemComponent';
import type { FishTankChooseFishItemVo } from '#client/module/fishTank/vos/FishTankVos';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { SimpleAttrComponent } from '#client/pieces/item/SimpleAttrComponent';

/** Somebody who could move in, or who lives there now. */
@RefClass
export class FishTankChooseFishItem extends BaseComponent<FishTankChooseFishItemVo> {
  @child(FishIconItemComponent) accessor fishIconItem!: FishIconItemComponent;
  @child(ListView) accessor list_attr!: ListView<AttrRow>;
  @child(CommonButtonComponent) accessor btn_change!: CommonButtonComponent;

  override setData(row: FishTankChooseFishItemVo): void {
    super.setData(row);
    this.fishIconItem.data = row.fish;
    this.list_attr.dataProvider = fishAttrRows(row.fish);
    this.btn_change.string = row.isCurrent ? i18n('卸 下') : i18n('放 入');
    this.btn_change.color = row.isCurrent ? BTN_COLOR.BLUE : BTN_COLOR.YELLOW;
  }

  protected override onLoad(): void {
    this.list_attr.setItemComponent(SimpleAttrComponent);
    this.btn_change.onTap(() => this.data.press());
  }
}
