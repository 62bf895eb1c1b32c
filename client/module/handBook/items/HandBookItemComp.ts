import { PROFESSION_CONFIG } from '#client/core/constant/hero';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { GrayEffect } from '#client/extension/display/GrayEffect';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { bookLook, whereToFind } from '#client/module/handBook/bookLook';
import { HandBookItemState, type HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { HandBookStarComp } from '#client/module/handBook/items/HandBookStarComp';
import { openBookDetail } from '#client/module/handBook/openBookDetail';
import { HeroQualityRectEffect } from '#client/pieces/effect/HeroQualityRectEffect';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

type Tint = readonly [effect: string, line: string, lineOpacity: number, brightness: number];

const TINTS: Partial<Record<Color, Tint>> = {
  [Color.EColorTypeGreen]: ['#67CD65', '#39C96A', 206, 1.5],
  [Color.EColorTypeBlue]: ['#1F93E7', '#3481DC', 203, 1.5],
  [Color.EColorTypePurple]: ['#AD4CD7', '#B641C9', 214, 1.5],
  [Color.EColorTypeOrange]: ['#E97C2F', '#F1722A', 238, 1.5],
  [Color.EColorTypeRed]: ['#EA3D46', '#C8212F', 255, 1.5],
  [Color.EColorTypeLegend]: ['#E4B338', '#EEA24C', 255, 1.3],
};
const OTHERS: Tint = ['#ffffff', '#ffffff', 255, 1.5];
const GREYED: Tint = ['#5D5D5D', '#5D5D5D', 255, 1.5];
/** With more stars than that they need room. */
const LAST_CLOSE = 20;
const [PALE, INK] = ['#FFF4DC', '#6B4423'];
const [PRESSED, RELEASED] = [0.12, 0.18];

/** A stamp of the collection: grey as long as it is missing, and in all its colours from its first postmark on. */
@RefClass
export class HandBookItemComp extends BaseComponent<HandBookEntry> {
  @child(GameSprite) accessor hero_icon!: GameSprite;
  @child(Node) accessor hero_iconBg!: Node;
  @child(HeroQualityRectEffect) accessor hero_color_effect!: HeroQualityRectEffect;
  @child(GameSprite) accessor hero_icon_line!: GameSprite;
  @child(Node) accessor img_lit!: Node;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_hint!: GameLabel;
  @child(Node) accessor hint!: Node;
  @child(GameButton) accessor btnGet!: GameButton;
  @child(GameLabel) accessor lb_num!: GameLabel;
  @child(GrayEffect) accessor grayEffect!: GrayEffect;
  @child(GrayEffect, 'btnGet') accessor btnGrayEffect!: GrayEffect;
  @child(HandBookStarComp) accessor heroStarNew!: HandBookStarComp;
  @child(GameSprite) accessor professionalIcon!: GameSprite;
  @child(Node) accessor animStartPos!: Node;
  @child(Node) accessor redPoint!: Node;
  @child(GameButton) accessor gameBtn!: GameButton;

  override setData(entry: HandBookEntry): void {
    super.setData(entry);
    const { name, picture } = bookLook(entry);
    const isDue = entry.handBookState === HandBookItemState.CanCollect;
    this.hero_icon.source = picture;
    this.lb_name.string = name;
    this.lb_num.string = `+${entry.starPoint}`;
    this.professionalIcon.source = entry.profession ? PROFESSION_CONFIG[entry.profession].handBookIcon : '';
    this.hint.active = !entry.get;
    if (!entry.get) this.lb_hint.string = whereToFind(entry).text;
    this.redPoint.opacity = isDue ? 255 : 0;
    this.btnGrayEffect.enabled = !isDue;
    this.#showStars(entry, isDue);
    // Whoever is alive plays a shadow until his first postmark.
    const isShadow = isDue && entry.claimed === 0 && /\/bust_/.test(picture);
    if (isShadow) this.hero_icon.source = picture.replace('/bust_', '/shadow_');
    this.img_lit.active = isShadow;
    this._updateBgColorState(entry.claimed === 0 && !isShadow, entry.color);
  }

  /** The postmark comes down. */
  stampDown(): void {
    const { node } = this.btnGet;
    tween(node).to(0, { scale: 1.7 }).to(PRESSED, { scale: 0.9 }, easing.quadIn).to(RELEASED, { scale: 1 }, easing.backOut).start();
  }

  #showStars({ claimed, starLevel, hasStars }: HandBookEntry, isDue: boolean): void {
    this.heroStarNew.node.active = hasStars;
    const isCanUpStar = isDue && claimed > 0;
    const shown = isCanUpStar ? starLevel - 1 : starLevel;
    this._setHeroStarGap(shown);
    this.heroStarNew.data = { starLevel: shown, isCanUpStar };
    this.heroStarNew.setActive(claimed === 0);
  }

  private _setHeroStarGap(level: number): void {
    this.heroStarNew.setGap(level > LAST_CLOSE ? 10 : 0);
  }

  private _updateBgColorState(isGrey: boolean, quality: number): void {
    const [effect, line, lineOpacity, brightness] = isGrey ? GREYED : (TINTS[quality as Color] ?? OTHERS);
    this.grayEffect.enabled = isGrey;
    this.lb_name.color = isGrey ? PALE : INK;
    UIUtils.setBlack(this.hero_iconBg, isGrey);
    this.hero_icon.color = isGrey ? '#000000' : '#ffffff';
    this.hero_color_effect.brightness = brightness;
    this.hero_color_effect.node.getComponent(GameSprite)!.color = effect;
    this.hero_icon_line.color = line;
    this.hero_icon_line.node.opacity = lineOpacity;
  }

  protected override onEnable(): void {
    this.gameBtn.enabled = true;
    this.needs.tap(this.gameBtn, this._onClick);
    this.needs.tap(this.btnGet, this.btnGetTap);
  }

  private _onClick(): void {
    openBookDetail(this._data);
  }

  /** Where nothing waits, the postmark belongs to the stamp like the rest. */
  btnGetTap(): void {
    if (this._data.handBookState === HandBookItemState.CanCollect) HandBookModule.Ins.collect(this._data);
    else this._onClick();
  }
}
