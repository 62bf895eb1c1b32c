import type { AvatarLO } from '#client/config/lo/AvatarLO';
import { COLOR_CONFIG } from '#client/core/constant/quality';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { HeroDermaModule } from '#client/module/heroDerma/HeroDermaModule';
import { Node } from '#engine/Node';

/** `isDefault`: the hero's own look. */
export type SkinEntry = { avaCfg: AvatarLO; isDefault: boolean; isWorn: boolean; isSelected: boolean; canActivate: boolean };

@RefClass
export class HeroSkinPanelItem<Data = SkinEntry> extends BaseComponent<Data> {
  @child(GameSprite) accessor itemBg!: GameSprite;
  @child(GameSprite) accessor dermaImg!: GameSprite;
  @child(Node) accessor dressedImg!: Node;
  @child(Node) accessor scale_node!: Node;
  @child(GameLabel) accessor dermaName!: GameLabel;
  @child(GameSprite) accessor qualityBg!: GameSprite;
  @child(GameLabel) accessor dermaQuality!: GameLabel;
  @child(Node) accessor redImg!: Node;
  @child(Node) accessor selectImg!: Node;

  override setData(data: Data): void {
    super.setData(data);
    this.showSkin(data as SkinEntry);
  }

  protected showSkin(entry: SkinEntry): void {
    const { avaCfg, isDefault, isWorn, isSelected, canActivate } = entry;
    const { itemBgPath, itemQualityBgPath } = HeroDermaModule.Ins.getBgColorConfig(avaCfg.dermaColor);
    this.itemBg.source = itemBgPath;
    this.qualityBg.source = itemQualityBgPath;
    this.dermaImg.source = ResPathUtils.getShuzhiPath(avaCfg.dermaPic);
    this.dermaName.string = avaCfg.name.split('·').at(-1)!;
    this.dermaQuality.string = i18n(isDefault ? '经典' : COLOR_CONFIG[avaCfg.dermaColor]!.qualityName);
    this.dressedImg.active = isWorn;
    this.selectImg.active = isSelected;
    this.scale_node.scale = isSelected ? 1 : 0.92;
    this.redImg.active = canActivate;
  }
}
