import { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroDermaLO } from '#client/config/lo/HeroDermaLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import { PROFESSION_CONFIG } from '#client/core/constant/hero';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { Json } from '#client/extension/stream/Json';
import { BaseView } from '#client/extension/ui/BaseView';
import { ColorUtils } from '#client/extension/utils/ColorUtils';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** A new hero; with `avatarCode` his new skin; or a new skin of the summoner. `others`: heroes who have come with him, and follow by taps. */
export type NewComer = { code?: number; avatarCode?: number; skinCode?: number; others?: number[] };

type Colors = { bg_color: number };
const QUALITY_CONFIG: Record<number, Colors> = { 4: { bg_color: 11471347 }, 5: { bg_color: 16281792 }, 6: { bg_color: 15808576 } };
const EFFECTS: Record<number, string> = { 4: 'zi', 5: 'cheng', 6: 'hong', 7: 'jin' };
/** Of the light behind somebody, whatever the wall is painted with. */
const HALOS = ['#FFFFFF', '#E8F0FF', '#A8F07A', '#7AC8FF', '#D0A0FF', '#FFC06A', '#FF8A7A', '#FFE98A'];
const FIRST_ATTRIBUTES: number[] = [Attr.Atk, Attr.Life, Attr.Defence, Attr.Speed];

/** Somebody new hops out of his lantern, and introduces himself. */
@RefClass
export class HeroGetView extends BaseView {
  override skinName = 'hero/prefabs/heroGetView';
  override isOpaque = true;
  override useDefaultAnimation = false;
  @child(GameSprite) accessor heroProfessionImg!: GameSprite;
  @child(GameLabel) accessor heroName!: GameLabel;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(ListView) accessor heroAttrList!: ListView<AttrRow>;
  @child(GameButton) accessor closeBtn!: GameButton;
  @child(Node) accessor heroRaceGroup!: Node;
  @child(GameSprite) accessor bg_img!: GameSprite;
  @child(GameSprite) accessor img_halo!: GameSprite;
  @child(HeroStarComponent) accessor heroStart!: HeroStarComponent;
  @child(GameLabel) accessor biaoti_lb!: GameLabel;
  private _curQuality = 0;
  private _heroRaceGroupY = 0;
  private _heroAttrListY = 0;
  #others: number[] = [];

  override init(): void {
    this._heroRaceGroupY = this.heroRaceGroup.y;
    this._heroAttrListY = this.#attributes.y;
    this.heroAttrList.setItemComponent(HeroAttrItemComponent);
  }

  override initRunData(): void {
    AudioMgr.Ins.playSound(AudioConfig.UI_GetHero);
    CommonEffectUtils.holdWhile(this.needs);
    this.closeBtn.node.active = false;
    // The same one may come twice.
    this.heroDynamicModel.model = null;
    for (const node of [this.#model, this.heroRaceGroup, this.#attributes, this.biaoti_lb.node]) UIUtils.setNodeRenderAble(node, false);
  }

  override addEvents(): void {
    this.needs.tap(this.closeBtn, () => {
      const [code, ...others] = this.#others;
      if (code) this.present({ code, others });
      else this.close();
    });
  }

  override updateView({ code, avatarCode, skinCode, others = [] }: NewComer): void {
    this.#others = others;
    if (code) this.#introduceHero(code, avatarCode);
    else if (skinCode) this.#introduceSummoner(skinCode);
    else {
      this.needs.nextFrame(() => {
        this.logError('参数错误 ', code, avatarCode, skinCode);
        this.close();
      });
      return;
    }
    const { eff01 } = this._getEffByColor(this._curQuality);
    UIUtils.setNodeRenderAble(eff01.node.parent!, false);
    this.heroDynamicModel.setLoadCompletedHandle(() => {
      this.heroDynamicModel.removeLoadCompletedHandle();
      this.#play(code);
    });
  }

  override onClose(): void {
    for (const node of [this.#model, this.heroRaceGroup, this.#attributes]) stopTweens(node);
    this.heroDynamicModel.removeLoadCompletedHandle();
    this.heroDynamicModel.model = null;
  }

  get qualityConfig(): Colors {
    const config = QUALITY_CONFIG[this._curQuality];
    if (!config) this.logWarning('没有对应品质配置：', this._curQuality);
    return config ?? QUALITY_CONFIG[4]!;
  }

  #introduceHero(code: number, avatarCode?: number): void {
    const hero = HeroLO.get(code);
    if (!hero) {
      // Nobody comes, but the player has to find his way back.
      this.logError(`no hero ${code}`);
      this.closeBtn.node.active = true;
      return;
    }
    const loader = HeroDataLoader.of({ code });
    const skin = avatarCode ? AvatarLO.get(avatarCode) : null;
    if (skin) {
      loader.showAvatar = skin.code;
      this.#show(i18n('获得新皮肤'), skin.name, skin.dermaColor, HeroDermaLO.get(skin.code)?.attr ?? []);
    } else {
      const first = Json.parse<AttrPair[]>(hero.baseAttr)!.filter(([type]) => FIRST_ATTRIBUTES.includes(type));
      this.#show(i18n('获得新英雄'), HeroModule.Ins.getHeroNameFromLo(hero), hero.quality, first);
    }
    this.heroProfessionImg.source = PROFESSION_CONFIG[hero.profession as 0].icon;
    this.heroStart.node.active = !skin;
    this.heroStart.data = hero.initStar;
    this.heroDynamicModel.model = loader.model;
    this.bg_img.color = ColorUtils.hexToCCColor(this.qualityConfig.bg_color);
  }

  #introduceSummoner(skinCode: number): void {
    const skin = SummonerDermaLO.get(skinCode);
    const look = AvatarLO.get(skin?.code ?? 0);
    if (!skin || !look) return void (this.closeBtn.node.active = true);
    this.#show(i18n('获得新皮肤'), look.name, look.dermaColor, skin.attr);
    this.heroStart.node.active = false;
    this.heroProfessionImg.source = '';
    this.heroDynamicModel.model = ResPathUtils.getModelPath(`${look.model}/${look.model}`);
  }

  #show(title: string, name: string, quality: number, attributes: readonly AttrPair[]): void {
    this.biaoti_lb.string = title;
    this.heroName.string = name;
    this._curQuality = quality;
    this.img_halo.color = HALOS[quality] ?? HALOS[0]!;
    this.heroAttrList.dataProvider = attributes.map(([type, value]) => ({ type, value, initValue: 0 }));
  }

  /** Shows the lights of a quality, and hides the others. */
  private _getEffByColor(quality: number): { eff01: GameSpine; eff02: GameSpine; eff03: GameSpine } {
    const chosen = EFFECTS[quality] ?? 'zi';
    for (const color of Object.values(EFFECTS)) this.ResBase.getNode(`${color}_eff_gp`).active = color === chosen;
    const [eff01, eff02, eff03] = ['01', '02', '03'].map((number) => this.ResBase.getComponent(`${chosen}_eff_${number}`, GameSpine));
    return { eff01: eff01!, eff02: eff02!, eff03: eff03! };
  }

  #play(code?: number): void {
    const { eff01, eff02, eff03 } = this._getEffByColor(this._curQuality);
    const [model, race, attributes, title] = [this.#model, this.heroRaceGroup, this.#attributes, this.biaoti_lb.node];
    for (const node of [model, race, attributes, title]) stopTweens(node);
    UIUtils.setNodeRenderAble(eff01.node.parent!, true);
    eff01.play('ui_hdxwj_jingying_chuxian_1', false, true);
    eff02.play('ui_hdxwj_jingying_chuxian_2', false, true);
    this.needs.later(0.8, () => {
      this.heroDynamicModel.cheer();
      eff03.play('ui_hdxwj_jingying_xunhuan', true, true);
      this.closeBtn.node.active = true;
    });

    Object.assign(title, { opacity: 0, scale: 0.5 });
    tween(title).delay(0.2).to(0.3, { opacity: 255 }).start();
    tween(title).delay(0.2).to(0.1, { scale: 1.5 }).to(0.2, { scale: 1 }).start();
    Object.assign(model, { opacity: 0, y: -446 });
    tween(model).delay(0.3).to(0.3, { opacity: 255 }).call(() => code && HeroUtils.playHeroVoice(code)).start();
    tween(model).delay(0.4).to(0.2, { y: -30 }).to(0.18, { y: -200 }).start();
    Object.assign(race, { opacity: 0, y: this._heroRaceGroupY - 40 });
    tween(race).delay(0.6).to(0.2, { opacity: 255, y: this._heroRaceGroupY }).start();
    Object.assign(attributes, { opacity: 0, y: this._heroAttrListY - 20 });
    tween(attributes).delay(0.3).to(0.3, { opacity: 255, y: this._heroAttrListY }).start();
  }

  get #model(): Node {
    return this.heroDynamicModel.node;
  }

  get #attributes(): Node {
    return this.heroAttrList.node.parent!;
  }
}
