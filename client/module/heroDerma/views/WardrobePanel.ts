import type { AvatarLO } from '#client/config/lo/AvatarLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { COLOR_CONFIG } from '#client/core/constant/quality';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { HeroDermaModule } from '#client/module/heroDerma/HeroDermaModule';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { Node } from '#engine/Node';

/** Somebody before his mirror, and all that he could wear. */
export abstract class WardrobePanel<Card> extends BasePanel {
  override useDefaultAnimation = false;
  override isOpaque = true;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(ListView) accessor attrList!: ListView<AttrRow>;
  @child(ScrollerListComponent, 'skins') accessor content!: ScrollerListComponent<Card>;
  @child(GameSprite) accessor qualityBg!: GameSprite;
  @child(GameLabel) accessor qualityName!: GameLabel;
  @child(GameLabel) accessor skinName_lb!: GameLabel;
  @child(GameLabel) accessor skinDesc_lb!: GameLabel;
  /** Where nothing hangs yet. */
  @child(Node) accessor patterns!: Node;

  override init(): void {
    this.attrList.setItemComponent(HeroAttrItemComponent);
  }

  /** `attr`: what the look adds. */
  protected showLook({ model, name, desc, dermaColor }: AvatarLO, attr: readonly AttrPair[], isDefault: boolean): void {
    this.heroDynamicModel.model = ResPathUtils.getModelPath(`${model}/${model}`);
    this.qualityName.string = i18n(isDefault ? '经典' : COLOR_CONFIG[dermaColor]!.qualityName);
    this.qualityBg.source = HeroDermaModule.Ins.getBgColorConfig(dermaColor).qualityBgPath;
    this.skinName_lb.string = name;
    this.skinDesc_lb.string = desc;
    this.patterns.children.forEach((pattern, place) => (pattern.active = place >= this.content.dataProvider.length));
    this.attrList.dataProvider = attr.map(([type, value]) => ({ type, value, valuePrefix: '+' }));
  }
}
