import { FishLO } from '#client/config/lo/FishLO';
import type { IconRect } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { Json } from '#client/extension/stream/Json';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { FISH_COLOR_CONFIG } from '#client/module/fishing/FishingEnum';
import { sizeText } from '#client/module/fishing/records';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';

const MILLIMETRES = 10;

/** What everybody may know of a fish. */
@RefClass
export class FishingSimpleDetailView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingSimpleDetailView';
  @child(BaseItem) accessor base_item!: BaseItem;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_desc!: GameLabel;
  @child(GameLabel) accessor lb_num!: GameLabel;
  @child(GameLabel) accessor lb_size!: GameLabel;
  @child(GameLabel) accessor lb_color!: GameLabel;
  @child(ListView) accessor upLevelAttrList!: ListView<AttrRow>;
  @child(CommonButtonComponent) accessor btn_left!: CommonButtonComponent;
  #data: { fishCode: number; posInfo?: IconRect } | null = null;

  override init(): void {
    this.upLevelAttrList.setItemComponent(HeroAttrItemComponent);
    this.btn_left.string = i18n('确认');
  }

  override addEvents(): void {
    this.needs.tap(this.btn_left, this.callBackLeft);
  }

  override updateView(data: { fishCode: number; posInfo?: IconRect }): void {
    this.#data = data;
    const row = FishLO.get(data.fishCode);
    if (!row) return this.close();
    const loader = EntityDataLoader.Ins.getDataLoaderByTypeCode(Entity.EEntityTypeFish, row.code)!;
    const [min, max] = row.sizeRage;
    this.base_item.loader = loader;
    this.lb_name.string = row.name;
    this.lb_name.color = FISH_COLOR_CONFIG[row.color]?.color ?? '#FFFFFF';
    this.lb_desc.string = row.desc1;
    this.lb_color.string = row.typeName;
    this.lb_size.string = `${sizeText(min * MILLIMETRES)} – ${sizeText(max * MILLIMETRES)}`;
    this.lb_num.string = i18n`拥有${loader.hasNum}条`;
    this.upLevelAttrList.dataProvider = (Json.parse<[type: number, min: number, max: number][]>(row.attrRage) ?? []).map(([type]) => ({ type }));
  }

  callBackLeft(): void {
    this.closeView();
  }

  closeView(): void {
    this.close();
  }

  reset(): void {
    this.#data = null;
  }

  override onClose(): void {
    this.reset();
  }

  override onOpenAnimationCompleted(): void {
    this._updatePos();
  }

  /** It lies in the middle, where nothing covers it, unless the icon stands low: then above it. */
  _updatePos(): void {
    this.root.y = (this.#data?.posInfo?.y ?? 0) < -200 ? 80 : 0;
  }
}
