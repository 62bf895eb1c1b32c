import type { RuneLO } from '#client/config/lo/RuneLO';
import { HERO_RUNE_LEVEL } from '#client/core/constant/hero';
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { BTN_COLOR } from '#client/core/constant/screen';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import type { Rune_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { runeAttributes } from '#client/rules/rune';
import { Node } from '#engine/Node';

export type RuneOffer = {
  heroUUid: string;
  runeData: Rune_GameDef_S2C;
  runeConfig: RuneLO;
  /** The slot holds a rune already. */
  have: boolean;
  choose(rune: Rune_GameDef_S2C): void;
};

const common = ResPathUtils.getCommonTexturePath;

export function runeAttributeRows(code: number): AttrRow[] {
  return runeAttributes(code).map(([type, value]) => ({ type, value, valuePrefix: '+', toFixed: 2 }));
}

/** A rune that fits the slot. */
@RefClass
export class RuneShowItemComp extends BaseComponent<RuneOffer> {
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_haveNum!: GameLabel;
  @child(GameLabel) accessor runeLevel!: GameLabel;
  @child(ListView) accessor attrList!: ListView<AttrRow>;
  @child(CommonButtonComponent) accessor btn_Node!: CommonButtonComponent;
  @child(GameSprite) accessor runeIcon!: GameSprite;
  @child(GameSprite) accessor bigBg!: GameSprite;
  @child(Node) accessor numNode!: Node;

  override setData(offer: RuneOffer): void {
    super.setData(offer);
    this.updateItem();
  }

  updateItem(): void {
    const { heroUUid, runeData, runeConfig, have } = this._data;
    const isWorn = runeData.heroUuid === heroUUid;
    this.bigBg.source = common(`common_frame/${isWorn ? 'common_img_liebiaoliang' : 'common_img_liebiao2'}`);
    this.numNode.opacity = isWorn ? 0 : 255;
    this.btn_Node.string = isWorn ? i18n('拆 卸') : have ? i18n('替 换') : i18n('穿 戴');
    this.btn_Node.color = isWorn ? BTN_COLOR.GREEN : BTN_COLOR.YELLOW;
    this.lb_name.string = runeConfig.name;
    this.lb_name.color = COLOR_2_FONT_COLOR[runeConfig.color]!;
    this.runeLevel.string = HERO_RUNE_LEVEL[runeConfig.level]!;
    this.runeIcon.source = ResPathUtils.getShuzhiPath(runeConfig.icon);
    this.lb_haveNum.string = String(runeData.num);
    this.attrList.dataProvider = runeAttributeRows(runeConfig.code);
  }

  protected override onLoad(): void {
    this.attrList.setItemComponent(HeroAttrItemComponent);
    this.btn_Node.onTap(() => this._data.choose(this._data.runeData));
  }
}
