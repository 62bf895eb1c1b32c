import { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';
import { HeroStarComponent } from '#client/component/ui/item/HeroStarComponent';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { i18n } from '#client/core/i18n/i18n';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { findClass, RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { GameLabel } from '#client/extension/components/GameLabel';
import { GameSprite } from '#client/extension/components/GameSprite';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { BaseView } from '#client/extension/ui/BaseView';
import type { ViewName } from '#client/extension/ui/openView';
import { ViewStackComponent } from '#client/extension/ui/ViewStackComponent';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { TAB_LOOK } from '#client/module/common/tabLook';
import { whyClosed } from '#client/module/common/whyClosed';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import type { Hero } from '#client/module/hero/types/Hero';
import { inOrder } from '#client/module/hero/utils/heroOrder';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import { RuneModule, RuneModuleEventType } from '#client/module/rune/RuneModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

export enum HeroQuickTrainSubViewType { UpLevel, Equip, UpStar, Rune }
const { UpLevel, Equip, UpStar, Rune } = HeroQuickTrainSubViewType;

type TabKind = { text: string; title: string; view: ViewName; module: Module; sign: string };

const TABS: Record<HeroQuickTrainSubViewType, TabKind> = {
  [UpLevel]: { text: '培养', title: '培 养', view: 'HeroUpLevelSubView', module: Module.Hero, sign: 'shuzhi/item_seedling' },
  [Equip]: { text: '装备', title: '装 备', view: 'HeroEquipSubView', module: Module.Equip, sign: 'shuzhi/item_shield' },
  [UpStar]: { text: '升星', title: '升 星', view: 'HeroUpStarSubView', module: Module.HeroUpStar, sign: 'shuzhi/item_star' },
  [Rune]: { text: '符文', title: '符 文', view: 'HeroRuneSubView', module: Module.Rune, sign: 'shuzhi/item_diya-lamp' },
};
/** How far a finger moves to turn the page. */
const SWIPE = 70;

/** `heroes`: among whom the arrows lead; all of them unless told otherwise. */
export type HeroToTrain = { uuid: string; heroes?: readonly string[]; tab?: HeroQuickTrainSubViewType };

/** Where a hero is raised. The arrows or a swipe lead to the next one. */
@RefClass
export class HeroQuickTrainView extends BasePanel {
  override skinName = 'hero/prefabs/heroTrainPanel';
  override useDefaultAnimation = false;
  override hasShade = false;
  override isClickMaskerToClose = false;
  override isOpaque = true;
  @child(Node) accessor top!: Node;
  @child(Node) accessor bottom!: Node;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(GameSprite) accessor pedestal!: GameSprite;
  @child(GameButton) accessor lastOneBtn!: GameButton;
  @child(GameButton) accessor nextOneBtn!: GameButton;
  @child(GameLabel) accessor heroFight!: GameLabel;
  @child(Node) accessor onFormationGroup!: Node;
  @child(TabBarComponent) accessor tabbar!: TabBarComponent;
  @child(ViewStackComponent) accessor subViewContent!: ViewStackComponent;
  @child(HeroStarComponent) accessor heroStarBig!: HeroStarComponent;
  @child(GameLabel) accessor title!: GameLabel;
  @child(GameLabel) accessor heroName!: GameLabel;
  @child(GameSprite) accessor hero_name_bg!: GameSprite;
  @child(Node) accessor touchChangeNode!: Node;
  @child(GameButton) accessor closeBtn!: GameButton;
  private _curHero: Hero | null = null;
  private _curViewType = UpLevel;
  private _getLastestInfoRecord = new Set<string>();
  #heroes: readonly string[] = [];
  /** Where the finger came down; null once it has turned the page. */
  #swipeFrom: number | null = null;

  override init(): void {
    this.heroStarBig.node.scale = 0.65;
    this.touchChangeNode.on(TouchType.Start, this._onTouchStart, this);
    this.touchChangeNode.on(TouchType.Move, this._onTouchMove, this);
    this.touchChangeNode.on(TouchType.End, this.#touchEnded, this);
    this.tabbar.onItemSelectCallback = (kind) => this._openSubView(kind);
    this._initTabbar();
  }

  override initRunData({ uuid, heroes, tab = UpLevel }: HeroToTrain): void {
    this._getLastestInfoRecord = new Set();
    this.#heroes = heroes ?? inOrder(HeroModule.Ins.heroList).map((hero) => hero.uuid);
    this._curHero = HeroModule.Ins.getHero(uuid);
    this._curViewType = whyClosed(TABS[tab].module, TABS[tab].view) ? UpLevel : tab;
  }

  override addEvents(): void {
    this.needs.tap(this.lastOneBtn, () => this.#turn(-1));
    this.needs.tap(this.nextOneBtn, () => this.#turn(1));
    this.needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this._onHeroInfoUpdate);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this._updateRed);
    this.needs.listen(RuneModule.Ins, RuneModuleEventType.RuneListUpdate, this._updateRed);
    this.needs.tap(this.closeBtn, this.close);
  }

  override updateView(): void {
    this._updateHeroInfo(true);
    this.tabbar.setIndex(this._curViewType);
  }

  // --- the hero

  /** `isOther`: another hero than before, who introduces himself. */
  private _updateHeroInfo(isOther: boolean): void {
    const hero = this._curHero;
    if (!hero) return;
    this.#askForLatest(hero);
    const loader = HeroDataLoader.of(hero);
    this.heroDynamicModel.model = loader.model;
    if (isOther) HeroUtils.playHeroVoice(hero.code);
    this.pedestal.source = `hero/new_ui/stage/pedestal_${loader.color}`;
    this.heroFight.string = NumberFormatUtils.formatNumStyle1(hero.fightCap);
    this.heroStarBig.data = { starLevel: hero.starLevel, isBig: true };
    this.heroName.string = loader.name + HeroUtils.getHeroNameSuffix(hero);
    this.hero_name_bg.source = HeroUtils.getHeroNameBg(hero);
    this.#showPlace();
    this._updateRed();
  }

  /** Nobody tells of changes of a hero who stands in no formation. */
  #askForLatest({ uuid, pos }: Hero): void {
    if (this._getLastestInfoRecord.has(uuid)) return;
    this._getLastestInfoRecord.add(uuid);
    if (!pos) HeroModule.Ins.getLastestHeroInfo([uuid]);
  }

  #showPlace(): void {
    this.onFormationGroup.active = this._curViewType !== Rune && (this._curHero?.pos ?? 0) !== 0;
    for (const button of [this.lastOneBtn, this.nextOneBtn]) {
      button.node.active = this._curViewType !== Rune && this.#heroes.length > 1;
    }
  }

  private _onHeroInfoUpdate(): void {
    this._curHero = HeroModule.Ins.getHero(this._curHero?.uuid ?? '');
    this._updateHeroInfo(false);
  }

  /** After the last one comes the first. */
  #turn(step: number): void {
    const { length } = this.#heroes;
    if (length < 2) return;
    const next = (this.#heroes.indexOf(this._curHero?.uuid ?? '') + step + length) % length;
    this._curHero = HeroModule.Ins.getHero(this.#heroes[next]!);
    this._updateHeroInfo(true);
    this.#openTab();
  }

  private _onTouchStart(touch: Touch): void {
    touch.keep();
    this.#swipeFrom = touch.x;
  }

  private _onTouchMove(touch: Touch): void {
    const moved = touch.x - (this.#swipeFrom ?? touch.x);
    if (Math.abs(moved) < SWIPE) return;
    this.#swipeFrom = null;
    this.#turn(moved < 0 ? 1 : -1);
  }

  /** Who was only touched shows what he can do. */
  #touchEnded(): void {
    if (this.#swipeFrom !== null) this.heroDynamicModel.pose();
  }

  // --- the tabs

  private _initTabbar(): void {
    const kinds = [UpLevel, Equip, UpStar, Rune].filter((kind) => kind !== Rune || this.#checkRuneIsOpen());
    this.tabbar.setData(kinds.map((kind) => ({ index: kind, text: TABS[kind].text, icon: `${TAB_LOOK.background}.png`, ...TAB_LOOK })));
    kinds.forEach((kind, place) => {
      const sign = this.tabbar.getItemByIndex(place)?.getChildByName('sign')?.getComponent(GameSprite);
      if (sign) sign.source = TABS[kind].sign;
    });
  }

  #checkRuneIsOpen(): boolean {
    return whyClosed(TABS[Rune].module, TABS[Rune].view) === '';
  }

  /** A tab that isn't open says what it waits for, and the last one stays. */
  private _openSubView(kind: HeroQuickTrainSubViewType): void {
    const reason = whyClosed(TABS[kind].module, TABS[kind].view);
    if (reason) {
      PopMgr.Ins.show(reason);
      return this.tabbar.setIndex(this._curViewType, false);
    }
    this._curViewType = kind;
    const isRune = kind === Rune;
    this.top.active = !isRune;
    this.bottom.children.slice(0, 2).forEach((frame) => (frame.active = !isRune));
    this.#showPlace();
    this.title.string = i18n(TABS[kind].title);
    this.#openTab();
  }

  #openTab(): void {
    const view = findClass<BaseView>(TABS[this._curViewType].view);
    if (view && this._curHero) this.subViewContent.open(view, { myHeroUuid: this._curHero.uuid });
  }

  private _updateRed(): void {
    const hero = this._curHero;
    if (!hero) return;
    this._updateNodeRed(UpLevel, HeroModule.Ins.isHeroCanUpLevelOrUpSection(hero));
    this._updateNodeRed(UpStar, HeroModule.Ins.isHeroCanUpStar(hero) || HeroModule.Ins.isHeroCanAwake(hero));
    this._updateNodeRed(Rune, RuneModule.Ins.checkOneHeroHaveRuneCanUp(hero.uuid));
  }

  private _updateNodeRed(kind: HeroQuickTrainSubViewType, on: boolean): void {
    const place = this.tabbar.data.findIndex(({ index }) => index === kind);
    const mark = this.tabbar.getItemByIndex(place)?.getChildByName('noticeParent');
    if (mark) mark.active = on;
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { HeroQuickTrainView: HeroQuickTrainView } }
