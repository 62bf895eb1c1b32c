import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { fishAttrRows, FishIconItemComponent } from '#client/module/fishing/items/FishIconItemComponent';
import { sizeText, type FishVo } from '#client/module/fishing/records';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { SimpleAttrComponent } from '#client/pieces/item/SimpleAttrComponent';

export type FishRow = { fish: FishVo; text: string; press(): void };

/** A fish with all that it can, and something to do with it. */
@RefClass
export class FishingBoxChangeFishItemRenderComponent extends BaseComponent<FishRow> {
  @child(FishIconItemComponent) accessor fishIconItem!: FishIconItemComponent;
  @child(GameLabel) accessor lb_fish_size!: GameLabel;
  @child(ListView) accessor list_attr!: ListView<AttrRow>;
  @child(CommonButtonComponent) accessor btn_change!: CommonButtonComponent;

  override setData(row: FishRow): void {
    super.setData(row);
    this.fishIconItem.data = row.fish;
    this.lb_fish_size.string = sizeText(row.fish.size);
    this.list_attr.dataProvider = fishAttrRows(row.fish);
    this.btn_change.string = row.text;
  }

  protected override onLoad(): void {
    this.list_attr.setItemComponent(SimpleAttrComponent);
    this.btn_change.onTap(() => this.data.press());
  }
}
