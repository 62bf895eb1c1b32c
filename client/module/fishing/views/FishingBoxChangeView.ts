import { ConstLO } from '#client/config/ConstLO';
import { FishLO } from '#client/config/lo/FishLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { FISH_COLOR_CONFIG, FishingEventType } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { fishAttrRows } from '#client/module/fishing/items/FishIconItemComponent';
import { FishingBoxChangeFishItemRenderComponent, type FishRow } from '#client/module/fishing/items/FishingBoxChangeFishItemRenderComponent';
import { FishModelComponent } from '#client/module/fishing/items/FishModelComponent';
import { byWorth, fishVoOf, sizeText, type FishVo } from '#client/module/fishing/records';
import type { AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { SimpleAttrComponent } from '#client/pieces/item/SimpleAttrComponent';

/** Nobody parts with his best ones. */
const CHOICE = 16;

/** The box is full: somebody has to leave it for the new one, those who would be missed least first. */
@RefClass
export class FishingBoxChangeView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingBoxChangeView';
  @child(ListView) accessor list_fish!: ListView<FishRow>;
  @child(FishModelComponent) accessor new_fish!: FishModelComponent;
  @child(GameSprite) accessor img_gleam!: GameSprite;
  @child(GameLabel) accessor lb_new_name!: GameLabel;
  @child(GameLabel) accessor lb_new_size!: GameLabel;
  @child(ListView) accessor list_new_attr!: ListView<AttrRow>;
  @child(GameLabel) accessor lb_full!: GameLabel;

  override init(): void {
    this.list_fish.setItemComponent(FishingBoxChangeFishItemRenderComponent);
    this.list_new_attr.setItemComponent(SimpleAttrComponent);
  }

  override addEvents(): void {
    // Somebody has left, and the new one is in.
    this.needs.listen(FishingModule.Ins, FishingEventType.FishListUpdate, this.close);
  }

  override updateView(): void {
    const { currentfish } = FishingModule.Ins;
    if (currentfish) this.#introduce(fishVoOf(currentfish));
    this.lb_full.string = i18n`鱼箱装满了${ConstLO.number('FishingBoxCapacity')}条，送走谁？`;
    this.list_fish.dataProvider = FishingModule.Ins.box.free.sort(byWorth).reverse().slice(0, CHOICE).map((fish) => ({
      fish,
      text: i18n('换 它'),
      press: () => FishingProxy.Ins.KeepFishRequest({ swap: fish.uuid }),
    }));
  }

  #introduce(fish: FishVo): void {
    const { name, color } = FishLO.get(fish.code)!;
    this.new_fish.data = fish.code;
    this.img_gleam.source = `fishing/new_ui/gleam_${color}`;
    this.lb_new_name.string = name;
    this.lb_new_name.color = FISH_COLOR_CONFIG[color]!.color;
    this.lb_new_size.string = sizeText(fish.size);
    this.list_new_attr.dataProvider = fishAttrRows(fish);
  }
}
