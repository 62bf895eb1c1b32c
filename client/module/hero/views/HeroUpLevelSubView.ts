import { HeroLO } from '#client/config/lo/HeroLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { PROFESSION_CONFIG } from '#client/core/constant/hero';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { flyTo } from '#client/extension/moments/flyTo';
import { jump } from '#client/extension/moments/jump';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroSkillAwakeComp, type AwakeSkill } from '#client/module/hero/items/HeroSkillAwakeComp';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import type { Hero } from '#client/module/hero/types/Hero';
import { grownBy } from '#client/module/hero/utils/grownBy';
import { growthOffer, showOffer } from '#client/module/hero/utils/growthOffer';
import { HeroRaiser } from '#client/module/hero/utils/HeroRaiser';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import { HeroDermaModule, HeroDermaModuleEventType } from '#client/module/heroDerma/HeroDermaModule';
import { HeroDermaUtil } from '#client/module/heroDerma/HeroDermaUtil';
import { mark } from '#client/module/notice/mark';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';
import { heroSkillSlots } from '#client/rules/heroSkill';
import { Node } from '#engine/Node';

const MAIN_ATTRIBUTES = [Attr.Atk, Attr.Life, Attr.Defence, Attr.Speed];

/** One's own hero by `myHeroUuid`, in a saved team with its `teamId`; or another player's, who can only be looked at. */
export type LevelOfHero = { myHeroUuid?: string; teamId?: number; hero?: Hero };

/** Level, attributes and skills of a hero, and the button that raises him. */
@RefClass
export class HeroUpLevelSubView extends BaseView {
  override skinName = 'hero/prefabs/heroUpLevelSubView';
  override isBlockInputEvents = false;
  @child(ColorCostBtnComponent) accessor upLevelBtn!: ColorCostBtnComponent;
  @child(Node) accessor maxLevelTips!: Node;
  @child(GameButton) accessor heroAllAttrBtn!: GameButton;
  @child(GameButton) accessor skinBtn!: GameButton;
  @child(ListView) accessor heroAttrs!: ListView<AttrRow>;
  @child(ListView) accessor heroSkills!: ListView<AwakeSkill>;
  @child(GameLabel) accessor heroLevel!: GameLabel;
  @child(commonProgressBar) accessor levelBar!: commonProgressBar;
  @child(GameLabel) accessor levelNum!: GameLabel;
  @child(GameLabel) accessor owned!: GameLabel;
  @child(GameSprite) accessor professionIcon!: GameSprite;
  @child(GameSpine) accessor upLevelEffect!: GameSpine;
  private _curHero: Hero | null = null;
  private _isMyHero = false;
  private _curUpLevelNum = 0;
  private _params: LevelOfHero = {};
  /** Whose attributes stand there, to count on from them. */
  #drawn: { uuid: string; values: readonly number[] } | null = null;

  override init(): void {
    this.heroAttrs.setItemComponent(HeroAttrItemComponent);
    this.heroSkills.setItemComponent(HeroSkillAwakeComp);
    new HeroRaiser(this.upLevelBtn, () => this._curHero, () => this.#celebrate());
  }

  override addEvents(): void {
    this.needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this.updateView);
    this.needs.listen(WalletModule.Ins, EPropertyType_Property_Enum.EPropertyTypeGold, this._updateUpLevelBtnState);
    this.needs.listen(HeroDermaModule.Ins, HeroDermaModuleEventType.DermaInfoUpdate, this.updateView);
    this.needs.tap(this.skinBtn, () => openView('HeroSkinPanel', UILayerType.View, { uuid: this._curHero!.uuid }));
    this.needs.tap(this.heroAllAttrBtn, () => openView('SummonerDestinyAttrPanel', UILayerType.View, { attrDic: this._curHero!.attr }));
  }

  override initRunData(data: LevelOfHero): void {
    this._params = data;
    this._isMyHero = data.myHeroUuid !== undefined;
  }

  override updateView(): void {
    this._curHero = this._params.hero ?? HeroModule.Ins.getHero(this._params.myHeroUuid ?? '');
    const hero = this._curHero;
    if (!hero) return;
    const cap = HeroUtils.getHeroMaxLevel(hero);
    this.heroLevel.string = String(hero.level);
    this.levelBar.init(hero.level, cap);
    this.levelNum.string = `${hero.level}/${cap}`;
    this.professionIcon.source = PROFESSION_CONFIG[HeroLO.get(hero.code)!.profession as 0].icon;
    this.heroSkills.dataProvider = heroSkillSlots(hero).map(({ skill, slot, section }) => {
      const unlock = section <= hero.sectionLevel;
      const unlockTips = unlock ? '' : i18n`升至第${section}阶可解锁该技能`;
      return { code: skill, unlock, unlockTips, heroCurAwakedLevel: hero.awakeLevel, skillAwakeLevel: slot || undefined };
    });
    this.skinBtn.node.active = this._isMyHero && !this._params.teamId && HeroDermaUtil.getHeroSkinCfgsByCode(hero.code).length > 0 &&
      UnlockMgr.Ins.checkPass(Module.HeroDerma).allow;
    mark(this.skinBtn.node, HeroDermaModule.Ins.isHeroCanActiveSkin(hero.code), { x: 34, y: 42 });
    this._updateUpLevelBtnState();
    this.#showAttributes(hero);
  }

  /** The price rains into the hero, and the level stands there anew. His face stays free. */
  #celebrate(): void {
    const price = this.upLevelBtn.node.find('costIcon')!;
    const stage = this.root.world?.root.find('pedestal');
    this.upLevelEffect.play('ui_sjcg', false, true);
    jump(this.heroLevel.node, 1.35);
    if (stage) flyTo(price.getComponent(GameSprite)!.source, price, stage, { count: 7, size: 38 });
  }

  /** With what the next step adds, and counting up where he has grown since he was last drawn. */
  #showAttributes(hero: Hero): void {
    const isSectionDue = this._isMyHero && HeroUtils.isUpSectionLevel(hero);
    const after = grownBy(hero, isSectionDue ? { sectionLevel: hero.sectionLevel + 1 } : { level: hero.level + this._curUpLevelNum });
    this.heroAttrs.dataProvider = MAIN_ATTRIBUTES.map((type) => {
      const value = hero.attr.getValue(type) ?? 0;
      return { type, value, gain: GeneralConfig.getAttrGain(type, value, after.getValue(type)!) };
    });
    const former = this.#drawn?.uuid === hero.uuid ? this.#drawn.values : null;
    const values = MAIN_ATTRIBUTES.map((type) => hero.attr.getValue(type) ?? 0);
    this.#drawn = { uuid: hero.uuid, values };
    if (former) values.forEach((_, index) => this.heroAttrs.getItemByIndex(index)?.getComponent(HeroAttrItemComponent)?.growFrom(former[index]!));
  }

  private _updateUpLevelBtnState(): void {
    const { _curHero: hero } = this;
    const offer = this._isMyHero && hero ? growthOffer(hero) : null;
    this._curUpLevelNum = offer?.levels ?? 0;
    showOffer(this.upLevelBtn, offer);
    this.maxLevelTips.active = this._isMyHero && hero !== null && !offer;
    if (this._params.teamId) this.upLevelBtn.node.active = false;
    const { cost } = this.upLevelBtn;
    this.owned.node.active = this.upLevelBtn.node.active && cost !== null;
    const { hasNum } = offer && cost ? EntityDataLoader.Ins.getDataLoader(cost)! : { hasNum: 0 };
    this.owned.string = i18n`拥有 ${NumberFormatUtils.formatBrief(hasNum)}`;
  }
}
