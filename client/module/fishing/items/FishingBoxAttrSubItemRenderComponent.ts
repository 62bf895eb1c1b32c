import { FishLO } from '#client/config/lo/FishLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { FISH_COLOR_CONFIG } from '#client/module/fishing/FishingEnum';
import { fishAttrRows, FishIconItemComponent } from '#client/module/fishing/items/FishIconItemComponent';
import { sizeText, type FishVo } from '#client/module/fishing/records';
import { FishTankModule } from '#client/module/fishTank/FishTankModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { SimpleAttrComponent } from '#client/pieces/item/SimpleAttrComponent';
import { Node } from '#engine/Node';

/** The chosen fish of the box in detail; without one, what could be here. */
@RefClass
export class FishingBoxAttrSubItemRenderComponent extends BaseComponent<FishVo | null> {
  @child(FishIconItemComponent) accessor fishIconItem!: FishIconItemComponent;
  @child(GameSprite) accessor image_color!: GameSprite;
  @child(GameLabel) accessor lb_fish_size!: GameLabel;
  @child(ListView) accessor list_attr!: ListView<AttrRow>;
  @child(Node) accessor node_item_content!: Node;
  @child(GameLabel) accessor lb_toast!: GameLabel;
  @child(CommonButtonComponent) accessor btn_sell!: CommonButtonComponent;

  override setData(fish: FishVo | null): void {
    super.setData(fish);
    this.node_item_content.active = fish !== null;
    this.lb_toast.node.active = !fish;
    if (!fish) return;
    const { color = 1 } = FishLO.get(fish.code) ?? {};
    this.image_color.source = `fishing/new_ui/gleam_${Math.min(color, 6)}`;
    this.fishIconItem.data = fish;
    this.lb_fish_size.string = i18n`个头 ${sizeText(fish.size)}`;
    this.lb_fish_size.color = FISH_COLOR_CONFIG[color]?.color ?? '#FFFFFF';
    this.list_attr.setItemComponent(SimpleAttrComponent);
    this.list_attr.dataProvider = fishAttrRows(fish);
    this.btn_sell.grayEffect.enabled = FishTankModule.Ins.ownerOf(fish.uuid) !== '';
  }
}
