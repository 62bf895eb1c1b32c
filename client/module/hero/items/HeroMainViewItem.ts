import { BTN_COLOR } from '#client/core/constant/screen';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { MathLabel } from '#client/extension/display/MathLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { whyClosed } from '#client/module/common/whyClosed';
import { FishTankModule } from '#client/module/fishTank/FishTankModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { Hero } from '#client/module/hero/types/Hero';
import { growthOffer, showOffer, type GrowthOffer } from '#client/module/hero/utils/growthOffer';
import { HeroRaiser } from '#client/module/hero/utils/HeroRaiser';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import type { NextFriend } from '#client/module/hero/utils/nextFriends';
import { HeroDermaModule } from '#client/module/heroDerma/HeroDermaModule';
import { RuneModule } from '#client/module/rune/RuneModule';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerSkinModule } from '#client/module/summoner/SummonerSkinModule';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { summonerOffer } from '#client/module/summoner/utils/summonerOffer';
import { SummonerRaiser } from '#client/module/summoner/utils/SummonerRaiser';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export type HeroCard = {
  /** None for the summoner. */
  heroInfo?: Hero;
  isSelf: boolean;
  /** Every other hero stands before another wall. */
  showBg: boolean;
  lock: boolean;
  /** A friend whom the player will meet. */
  coming?: NextFriend;
};

/** What the name hangs on, and how somebody is sketched who isn't there yet. */
const QUALITIES: Record<number, readonly [plate: string, sketch: string]> = {
  2: ['green', '#e7ec74'],
  3: ['blue', '#84cbe9'],
  4: ['purple', '#f788f0'],
  5: ['orange', '#f47a5e'],
  6: ['red', '#ff6f77'],
  7: ['yellow', '#fde963'],
};
const PLAIN = ['grey', '#ffffff'] as const;

/** The first room is the summoner's. */
const ROOMS = 8;
/** Those whom one meets first live as they always wanted to. */
const CHOSEN: Record<number, number> = { 10: 2, 11: 1, 12: 3, 13: 4, 14: 5 };
const roomOf = (family: number): string => `hero/new_ui/room_${family ? CHOSEN[family] ?? 1 + (family % (ROOMS - 1)) : 0}`;

const SKETCH = 165;

/** Hero codes are 41, the family in four digits, and the stage in two. */
const familyOf = (code: number): number => Math.floor(code / 100) % 10_000;

/** The room of one who fights: he stands in it alive, and his name, level and strength hang on the wall. */
@RefClass
export class HeroMainViewItem extends BaseComponent<HeroCard> {
  @child(GameLabel) accessor heroName!: GameLabel;
  @child(commonProgressBar) accessor levelBar!: commonProgressBar;
  @child(MathLabel) accessor levelNum!: MathLabel;
  @child(GameLabel) accessor levelNum2!: GameLabel;
  @child(MathLabel) accessor fightNum!: MathLabel;
  @child(ColorCostBtnComponent) accessor upLevelBtn!: ColorCostBtnComponent;
  @child(GameSprite) accessor itemBg!: GameSprite;
  @child(GameSprite) accessor room!: GameSprite;
  @child(GameSprite) accessor plate!: GameSprite;
  @child(GameSpine) accessor upSectionEffect!: GameSpine;
  @child(Node) accessor upLevelRed!: Node;
  @child(Node) accessor upStarRed!: Node;
  @child(HeroStarComponent) accessor heroStart!: HeroStarComponent;
  @child(RoleSpine) accessor hero_icon!: RoleSpine;
  @child(GameLabel) accessor self_lb!: GameLabel;
  @child(Node) accessor some_bg!: Node;
  @child(Node) accessor power!: Node;
  /** His level, or what is said in its place. */
  @child(Node) accessor record!: Node;

  override setData(card: HeroCard): void {
    super.setData(card);
    this.some_bg.active = card.showBg;
    const hasRecord = card.heroInfo !== undefined;
    this.heroStart.node.active = this.levelBar.node.active = hasRecord;
    this.self_lb.node.active = !hasRecord;
    this.fightNum.node.active = this.power.active = this.levelNum.node.parent!.active = !card.coming;
    this.record.y = card.coming ? -6 : -38;
    UIUtils.setGrey(this.node, card.lock);
    this.#sketch(card.coming);
    if (card.isSelf) this.#showSummoner();
    else if (card.coming) this.#announce(card.coming);
    else if (card.heroInfo) this.#showHero(card.heroInfo);
    this.updateRed();
  }

  updateRed(): void {
    const { isSelf, heroInfo } = this._data;
    const summoner = SummonerModule.Ins;
    const canRaise = isSelf ? summoner.checkCanUpLevelOrUpSection() : heroInfo && HeroModule.Ins.isHeroCanUpLevelOrUpSection(heroInfo);
    const canMore = isSelf
      ? summoner.checkDestinyActive() || SummonerSkinModule.Ins.skinCanActRedPoint
      : heroInfo && (HeroModule.Ins.isHeroCanUpStar(heroInfo) || HeroDermaModule.Ins.isHeroCanActiveSkin(heroInfo.code)
        || RuneModule.Ins.checkOneHeroHaveRuneCanUp(heroInfo.uuid) || FishTankModule.Ins.checkFishTankRpByUuid(heroInfo.uuid));
    this.upLevelRed.active = canRaise === true && this.upLevelBtn.node.active;
    this.upStarRed.active = canMore === true && !this.#whyClosed;
  }

  protected override onLoad(): void {
    const hero = (): Hero | null => HeroModule.Ins.getHero(this._data.heroInfo?.uuid ?? '');
    const celebrate = (): void => void this.upSectionEffect.play('ui_sjcg', false, true);
    new HeroRaiser(this.upLevelBtn, hero, celebrate);
    new SummonerRaiser(this.upLevelBtn, celebrate, () => this._data.isSelf);
    onTap(this.node, () => this.#open());
  }

  #showHero(hero: Hero): void {
    const loader = HeroDataLoader.of(hero);
    this.itemBg.source = HeroUtils.getHeroMainItemBgByColor(loader.color);
    this.hero_icon.source = loader.model;
    this.heroName.string = loader.name + HeroUtils.getHeroNameSuffix(hero);
    this.#hang(loader.color, familyOf(hero.code));
    const cap = HeroUtils.getHeroMaxLevel(hero);
    this.levelBar.init(hero.level, cap);
    this.levelNum.value = hero.level;
    this.levelNum2.string = `/${cap}`;
    this.heroStart.data = hero.starLevel;
    NumberFormatUtils.formatNumStyleToMathValue(hero.fightCap, this.fightNum);
    showOffer(this.upLevelBtn, useful(growthOffer(hero)));
  }

  /** The name in its quality, on the wall of his room. */
  #hang(quality: number, family: number): void {
    this.plate.source = `resources/ui/kit/btn_small_${(QUALITIES[quality] ?? PLAIN)[0]}`;
    this.room.source = roomOf(family);
  }

  /** Who isn't there yet is drawn in one colour: that of his quality. */
  #sketch(coming?: NextFriend): void {
    const { node } = this.hero_icon;
    UIUtils.setGrey(node, coming !== undefined);
    node.view.tint = coming ? (QUALITIES[HeroDataLoader.of(coming).color] ?? PLAIN)[1] : '#ffffff';
    node.opacity = coming ? SKETCH : 255;
  }

  #announce({ code, section }: NextFriend): void {
    this.itemBg.source = HeroUtils.getHeroMainItemBgByColor(0);
    this.hero_icon.source = HeroDataLoader.of({ code }).model;
    this.heroName.string = '？？？';
    this.#hang(0, familyOf(code));
    this.levelNum2.string = '';
    this.self_lb.string = i18n`通关第${section}关后加入`;
    showOffer(this.upLevelBtn, null);
  }

  /** His own screens may still be closed: then his card says what opens them. */
  #showSummoner(): void {
    const { level, clickAttack } = SummonerModule.Ins;
    this.itemBg.source = HeroUtils.getHeroMainItemBgByColor(0);
    this.hero_icon.source = SummonerUtils.getSummonerSkinPath();
    this.heroName.string = i18n('主人');
    this.#hang(3, 0);
    this.levelNum.value = level;
    this.levelNum2.string = '';
    NumberFormatUtils.formatNumStyleToMathValue(clickAttack, this.fightNum);
    this.self_lb.string = this.#whyClosed || i18n('点击伤害');
    showOffer(this.upLevelBtn, this.#whyClosed ? null : useful(summonerOffer()));
  }

  get #whyClosed(): string {
    return this._data.isSelf ? whyClosed(Module.Summoner, 'SummonerMainPanel') : '';
  }

  #open(): void {
    const { isSelf, heroInfo } = this._data;
    if (heroInfo) openView('HeroQuickTrainView', UILayerType.View, { uuid: heroInfo.uuid });
    else if (this.#whyClosed) PopMgr.Ins.show(this.#whyClosed);
    else if (isSelf) openView('SummonerMainPanel');
  }
}

/** A button that can do nothing yet leaves the card free; his own screen says what it waits for. */
const useful = (offer: GrowthOffer | null): GrowthOffer | null => (offer?.color === BTN_COLOR.GRAY ? null : offer);
