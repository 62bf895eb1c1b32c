import { HeroTransformLO } from '#client/config/lo/HeroTransformLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { helpButton } from '#client/module/common/help/helpButton';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroTransformEventType as Type } from '#client/module/heroTransform/HeroTransformEventType';
import { HeroTransformModule } from '#client/module/heroTransform/HeroTransformModule';
import type { AttrGain } from '#client/module/heroTransform/items/HeroTransformViewAttrItem';
import { TransformPrice } from '#client/module/heroTransform/items/TransformPrice';
import { WashingMachine } from '#client/module/heroTransform/items/WashingMachine';
import { TransformHeroProxy } from '#client/module/heroTransform/TransformHeroProxy';
import { HeroTransformUtil } from '#client/module/heroTransform/utils/HeroTransformUtil';
import { hourglass, offerHourglasses } from '#client/module/heroTransform/utils/hourglass';
import { showSources } from '#client/module/heroTransform/utils/showSources';
import { adsLeft, shortenAfterAds, watchAd } from '#client/module/heroTransform/utils/transformAd';
import { gainsOf, transformOffer, waitingStage } from '#client/module/heroTransform/utils/transformOffer';
import { mark } from '#client/module/notice/mark';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { TransformInfo_TransformHero_S2C as TransformInfo } from '#client/proxy/proto/TransformHeroProto';
import { isBreakThrough, nextTransform, STEPS_OF_A_STAGE, transformCosts, transformStages, transformWaitsFor } from '#client/rules/heroTransform';
import { Node } from '#engine/Node';

/** Where the big button stands when there is something to pay. */
const BESIDE_PRICE = 180;

/** The laundry: its machine washes one hero at a time, and hands him back stronger. */
@RefClass
export class HeroTransformView extends BaseView {
  override skinName = 'heroTransform/prefabs/heroTransformView';
  override isBlockInputEvents = false;
  @child(WashingMachine) accessor machine!: WashingMachine;
  @child(GameLabel, 'lbTitle') accessor _lbTitle!: GameLabel;
  @child(GameLabel) accessor lbHero!: GameLabel;
  @child(Node) accessor gpStep!: Node;
  @child(GameLabel) accessor lbHint!: GameLabel;
  @child(ListView) accessor listAttr!: ListView<AttrGain>;
  @child(TransformPrice) accessor price!: TransformPrice;
  @child(CommonButtonComponent, 'btnFun') accessor _btnFun!: CommonButtonComponent;
  @child(GameButton, 'btnAdd') accessor _btnAdd!: GameButton;
  @child(GameButton, 'btnSelect') accessor _btnSelect!: GameButton;
  @child(GameButton, 'btnSelAdd') accessor _btnSelAdd!: GameButton;
  @child(GameButton, 'btnTask') accessor _btnTask!: GameButton;
  @child(GameButton, 'btnHelp') accessor _btnHelp!: GameButton;
  @child(GameButton, 'btnSkill') accessor _btnSkill!: GameButton;
  @child(GameButton, 'btnAttr') accessor _btnAttr!: GameButton;
  @child(GameButton) accessor btnAd!: GameButton;
  @child(GameLabel) accessor lbAd!: GameLabel;
  private _heroTransformInfo: TransformInfo | null = null;
  private _heroTransformNextCfg: HeroTransformLO | null = null;
  private readonly _intervalTimer = this.needs.timer();

  override addEvents(): void {
    const { Ins } = HeroTransformModule;
    this.needs.tap(this._btnFun, this._onClickFunBtn);
    this.needs.tap(this._btnAdd, this._onClickAddBtn);
    this.needs.tap(this._btnSelect, this._onClickSelectBtn);
    this.needs.tap(this._btnSelAdd, this._onClickSelectBtn);
    this.needs.tap(this._btnTask, this._onClickTaskBtn);
    helpButton(this.needs, this._btnHelp, Module.HeroTransform);
    this.needs.tap(this._btnSkill, this._onClickSkillBtn);
    this.needs.tap(this._btnAttr, this._onClickAttrBtn);
    this.needs.tap(this.btnAd, watchAd);
    this.needs.listen(Ins, Type.UpdateTransformHeroInfo, this._updateView);
    this.needs.listen(Ins, Type.ChooseTransformHero, this._onHeroChoose);
    this.needs.listen(Ins, Type.FinishTransformHero, this._onHeroTransform);
    this.needs.listen(Ins, Type.GetCurTransformHeroInfo, this._onGetCurInfo);
    this.needs.listen(Ins, Type.TransformHeroInfoPush, this._updateTimeOrCost);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this._onItemUpdate);
    shortenAfterAds(this.needs);
  }

  override updateView(): void {
    this._updateView();
  }

  override onClose(): void {
    this._myClear();
  }

  private _updateView(): void {
    const info = (this._heroTransformInfo = HeroTransformModule.Ins.transformInfo);
    this._heroTransformNextCfg = info && nextTransform(info.transformLevel);
    const hero = this.#hero;
    const step = this._heroTransformNextCfg;
    this._updateTitle();
    this.machine.data = { hero, transformLevel: info?.transformLevel ?? 0, isRunning: Boolean(info?.endDt) };
    this._btnSelAdd.node.active = hero === null;
    for (const { node } of [this._btnSelect, this._btnSkill, this._btnAttr]) node.active = hero !== null;
    this.lbHero.string = hero ? HeroDataLoader.of(hero).name : '';
    this.gpStep.active = step !== null;
    this.listAttr.dataProvider = step ? gainsOf(step, HeroTransformLO.get(step.level - 1)) : [];
    this._btnFun.node.x = step ? BESIDE_PRICE : 0;
    this._btnFun.string = i18n(transformOffer(hero, info).text);
    const section = this.#lockedUntil;
    this.lbHint.string = !hero
      ? i18n('洗一洗，更厉害：选一位宠物进舱吧')
      : !step
      ? i18n('从头到尾焕然一新，可以出舱了')
      : section
      ? i18n`通关${section}关解锁`
      : '';
    mark(this._btnSelect.node, HeroTransformModule.Ins.undecided !== null, { x: 32, y: 36 });
    mark(this._btnSkill.node, info !== null && waitingStage(info) > 0, { x: 32, y: 36 });
    this._updateTimeOrCost();
  }

  private _updateTitle(): void {
    const info = this._heroTransformInfo;
    this._lbTitle.string = info ? (HeroTransformUtil.progressOf(info.transformLevel) ?? i18n('英雄改造已完成')) : i18n('请选择改造英雄');
  }

  /** While a break-through runs its time is shown, else what the next step costs. */
  private _updateTimeOrCost(): void {
    this._intervalTimer.stop();
    const info = (this._heroTransformInfo = HeroTransformModule.Ins.transformInfo);
    const ads = info ? adsLeft(info) : 0;
    this.btnAd.node.active = ads > 0;
    this.lbAd.string = i18n`看广告 快半小时(${ads})`;
    if (!info?.endDt) return this._updateCostProgress();
    this.#showTime();
    this._intervalTimer.every(1, this.#showTime);
  }

  private _updateCostProgress(): void {
    const [hero, step] = [this.#hero, this._heroTransformNextCfg];
    if (hero && step && !this._heroTransformInfo!.endDt) this.price.data = { cost: transformCosts(hero.code, step)[0]! };
  }

  #showTime(): void {
    const left = Math.max(this._heroTransformInfo!.endDt - serverTime(), 0);
    const { time } = this._heroTransformNextCfg!;
    this.price.data = {
      cost: [Entity.EEntityTypeItem, hourglass().id, 1],
      time: { text: TimerManager.Ins.getFormatBySecond1(left), part: 1 - left / time },
    };
  }

  get #hero(): Hero | null {
    return HeroModule.Ins.getHero(this._heroTransformInfo?.uuid ?? '');
  }

  private _onHeroChoose(): void {
    this._updateView();
    if (this.#hero) this.machine.enter();
  }

  /** A step is done: a battery is full, the machine starts, or a whole stage is behind him. */
  private _onHeroTransform(_type: Type, [before]: [TransformInfo]): void {
    this._updateView();
    const { uuid, transformLevel } = this._heroTransformInfo!;
    if (transformLevel === before.transformLevel) return;
    AudioMgr.Ins.playSound(AudioConfig.UI_Leve_Up);
    if (transformLevel % STEPS_OF_A_STAGE) this.machine.charge();
    else this.machine.celebrate(() => openView('HeroTransformBreakView', UILayerType.View, { uuid, stage: transformStages(transformLevel) }));
  }

  private _onGetCurInfo(): void {
    this._updateView();
  }

  private _onItemUpdate(): void {
    this._updateCostProgress();
  }

  private _onClickFunBtn(): void {
    const info = this._heroTransformInfo;
    const { act } = transformOffer(this.#hero, info);
    if (act === 'choose') this._onClickSelectBtn();
    else if (act === 'hurry') offerHourglasses(info!.endDt);
    else if (act === 'buff') openView('HeroTransformBreakView', UILayerType.View, { uuid: info!.uuid, stage: waitingStage(info!) });
    else if (act === 'finish') this.#finish(info!.uuid);
    else this.#takeStep(info!);
  }

  /** The section that has to be passed before the next step; 0 when it can be taken. */
  get #lockedUntil(): number {
    const step = this._heroTransformNextCfg;
    return step ? transformWaitsFor(step, HangUpModule.Ins.challengeInfo?.sectionId ?? 0) : 0;
  }

  #takeStep({ uuid, transformLevel }: TransformInfo): void {
    const step = this._heroTransformNextCfg!;
    const section = this.#lockedUntil;
    if (section) return PopMgr.Ins.show(i18n`通关${section}关解锁`);
    const costs = transformCosts(this.#hero!.code, step);
    if (!EntityDataLoader.Ins.checkEnough(costs)) return this._onClickAddBtn();
    TransformHeroProxy.Ins.TransformHeroRequest({ uuid, transformLevel });
  }

  #finish(uuid: string): void {
    const finished = (heroInfo: Hero): void => void openView('HeroTransformFinishView', UILayerType.View, { heroInfo });
    TransformHeroProxy.Ins.FinishTransformHeroRequest({ uuid }, [finished]);
  }

  /** The way to what is missing: universal chips for the hero's own, hourglasses for time. */
  private _onClickAddBtn(): void {
    const [hero, step, info] = [this.#hero!, this._heroTransformNextCfg!, this._heroTransformInfo!];
    if (info.endDt) return offerHourglasses(info.endDt);
    const costs = transformCosts(hero.code, step);
    const isShort = !EntityDataLoader.Ins.checkEnough(costs);
    if (isBreakThrough(step) && isShort)
      openView('HeroUpStarAutoExchangePanel', UILayerType.View, { heroCode: hero.code, targetItem: costs.at(-1)!, tips: '改造' });
    else showSources(costs.at(-1)!);
  }

  private _onClickSelectBtn(): void {
    const { isCabinBusy, undecided } = HeroTransformModule.Ins;
    if (!isCabinBusy) openView('HeroTransformChoosePanel');
    // He needs no cabin for that.
    else if (undecided) openView('HeroTransformBreakView', UILayerType.View, undecided);
    else PopMgr.Ins.show(i18n('正在改造，等他出舱再换吧'));
  }

  private _onClickTaskBtn(): void {
    openView('HeroTransformTaskPanel');
  }

  private _onClickSkillBtn(): void {
    openView('HeroTransformSkillPanel', UILayerType.View, { uuid: this._heroTransformInfo!.uuid });
  }

  private _onClickAttrBtn(): void {
    openView('HeroTransformAttrDetailPanel', UILayerType.View, { uuid: this._heroTransformInfo!.uuid });
  }

  private _myClear(): void {
    this.machine.stop();
  }
}
