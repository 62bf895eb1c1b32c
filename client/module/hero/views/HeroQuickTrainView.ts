import { findClass, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import type { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { whyClosed } from '#client/module/common/whyClosed';
import { FishTankModule } from '#client/module/fishTank/FishTankModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import type { Hero } from '#client/module/hero/types/Hero';
import { inOrder } from '#client/module/hero/utils/heroOrder';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import { HeroQuickTrainSubViewType, HeroStagePanel, TABS } from '#client/module/hero/views/HeroStagePanel';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { EHeroEquipEventType } from '#client/module/heroEquip/types/EHeroEquipEventType';
import { RuneModule, RuneModuleEventType } from '#client/module/rune/RuneModule';
import { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';

const { UpLevel, Equip, UpStar, Rune } = HeroQuickTrainSubViewType;

const isClosed = (kind: HeroQuickTrainSubViewType): boolean => whyClosed(TABS[kind].module, TABS[kind].view) !== '';

/** How far a finger moves to turn the page. */
const SWIPE = 70;

/** `heroes`: among whom the arrows lead; all of them unless told otherwise. */
export type HeroToTrain = { uuid: string; heroes?: readonly string[]; tab?: HeroQuickTrainSubViewType };

/** Where a hero is raised. The arrows or a swipe lead to the next one. */
@RefClass
export class HeroQuickTrainView extends HeroStagePanel {
  override skinName = 'hero/prefabs/heroTrainPanel';
  @child(GameButton) accessor lastOneBtn!: GameButton;
  @child(GameButton) accessor nextOneBtn!: GameButton;
  @child(GameButton) accessor rebornBtn!: GameButton;
  @child(Node) accessor touchChangeNode!: Node;
  private _curHero: Hero | null = null;
  private _curViewType = UpLevel;
  private _getLastestInfoRecord = new Set<string>();
  #heroes: readonly string[] = [];
  /** Where the finger came down; null once it has turned the page. */
  #swipeFrom: number | null = null;

  override init(): void {
    super.init();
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
    this.needs.tap(this.rebornBtn, () => openView('HeroRebornPutDownPanel', UILayerType.View, { heroUuid: this._curHero?.uuid ?? '' }));
    this.needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this._onHeroInfoUpdate);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this._updateRed);
    this.needs.listen(HeroEquipModule.Ins, EHeroEquipEventType.EquipListUpdate, this._updateRed);
    this.needs.listen(RuneModule.Ins, RuneModuleEventType.RuneListUpdate, this._updateRed);
    // Here the gain stands on the hero's own plate; the team's power is told as the player leaves.
    CommonEffectUtils.holdWhile(this.needs);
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
    this.drawHero(hero);
    if (isOther) HeroUtils.playHeroVoice(hero.code);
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
    this.rebornBtn.node.active = this._curViewType === UpLevel && ((this._curHero?.level ?? 1) > 1);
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
    this.offerTabs([UpLevel, Equip, UpStar, Rune].filter((kind) => kind !== Rune || !isClosed(Rune)), isClosed);
  }

  /** A tab that isn't open says what it waits for, and the last one stays. */
  private _openSubView(kind: HeroQuickTrainSubViewType): void {
    const reason = whyClosed(TABS[kind].module, TABS[kind].view);
    if (reason) {
      PopMgr.Ins.show(reason);
      return this.tabbar.setIndex(this._curViewType, false);
    }
    this._curViewType = kind;
    this.frame(kind);
    this.#showPlace();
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
    this._updateNodeRed(Equip, HeroEquipModule.Ins.isHeroDue(hero.uuid) || FishTankModule.Ins.checkFishTankRpByUuid(hero.uuid));
    this._updateNodeRed(UpStar, HeroModule.Ins.isHeroCanUpStar(hero) || HeroModule.Ins.isHeroCanAwake(hero));
    this._updateNodeRed(Rune, RuneModule.Ins.checkOneHeroHaveRuneCanUp(hero.uuid));
  }

  private _updateNodeRed(kind: HeroQuickTrainSubViewType, on: boolean): void {
    const place = this.tabbar.data.findIndex(({ index }) => index === kind);
    const mark = this.tabbar.getItemByIndex(place)?.getChildByName('noticeParent');
    if (mark) mark.active = on;
  }
}
