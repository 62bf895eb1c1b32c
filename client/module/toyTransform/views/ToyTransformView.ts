import type { HeroArtifactSectionLO } from '#client/config/lo/HeroArtifactSectionLO';
import type { HeroArtifactUpgradeLO } from '#client/config/lo/HeroArtifactUpgradeLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { LongTouchEventType } from '#client/extension/display/GameBtn/LongTouchEventType';
import { GameLabel } from '#client/extension/display/GameLabel';
import { LongTouchButtonComponent } from '#client/extension/display/LongTouchButtonComponent';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { helpButton } from '#client/module/common/help/helpButton';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroArtifactProxy } from '#client/module/heroArtifact/HeroArtifactProxy';
import { TransformPrice } from '#client/module/heroTransform/items/TransformPrice';
import { showSources } from '#client/module/heroTransform/utils/showSources';
import { ToyFeedSlot } from '#client/module/toyTransform/items/ToyFeedSlot';
import type { ToyStepRow } from '#client/module/toyTransform/items/ToyTransformViewAttrItem';
import { ToyWorkbench } from '#client/module/toyTransform/items/ToyWorkbench';
import { countCopies, toyOfCopy } from '#client/module/toyTransform/utils/copies';
import { breakRows, levelCaps, levelRows } from '#client/module/toyTransform/utils/stepRows';
import { ToyTransformUtil } from '#client/module/toyTransform/utils/ToyTransformUtil';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { HeroArtifact_GameDef_S2C as Toy } from '#client/proxy/proto/GameDefProto';
import { Node } from '#engine/Node';

type Answered = [replies: readonly [{ heroArtifactList?: ArrayLike<Toy> }]];

/** The toy doctor's workshop: toys gain levels, and at the end of each stage swallow others. */
@RefClass
export class ToyTransformView extends BaseView {
  override skinName = 'toyTransform/prefabs/toyTransformView';
  override isBlockInputEvents = false;
  @child(ToyWorkbench) accessor bench!: ToyWorkbench;
  @child(GameLabel) accessor lbTitle!: GameLabel;
  @child(GameLabel) accessor lbTip!: GameLabel;
  @child(ListView) accessor listAttr!: ListView<ToyStepRow>;
  @child(Node) accessor gpTransform!: Node;
  @child(TransformPrice) accessor price!: TransformPrice;
  @child(GameButton) accessor btnTransform!: GameButton;
  @child(GameButton) accessor btnAdd!: GameButton;
  @child(Node) accessor gpBreak!: Node;
  @child(ToyFeedSlot) accessor feedSlot!: ToyFeedSlot;
  @child(GameButton) accessor btnFeed!: GameButton;
  @child(GameButton) accessor btnBreak!: GameButton;
  @child(GameButton) accessor btnSelect!: GameButton;
  @child(GameButton) accessor btnToy!: GameButton;
  @child(GameButton) accessor btnReset!: GameButton;
  @child(GameButton) accessor btnHelp!: GameButton;
  private _toyTransform: Toy | null = null;
  private _configGrade: HeroArtifactUpgradeLO | null = null;
  private _configUpGrade: HeroArtifactUpgradeLO | null = null;
  private _configSection: HeroArtifactSectionLO | null = null;
  private _configUpSection: HeroArtifactSectionLO | null = null;
  private _toyWaitToCosts: string[] = [];
  private _curLevel = 0;
  private _nextLevel = 0;

  override addEvents(): void {
    const long = this.btnTransform.getComponent(LongTouchButtonComponent)!;
    this.needs.tap(this.btnTransform, () => !long.wasLong && this._onClickTransformBtn());
    this.needs.listen(long, LongTouchEventType.OnTouching, this.#goOn);
    this.needs.tap(this.btnAdd, () => showSources(this._configUpGrade!.costs[0]!));
    this.needs.tap(this.btnBreak, this._onClickBreakBtn);
    this.needs.tap(this.btnFeed, this._onClickAddBtn);
    this.needs.tap(this.btnSelect, this._onClickSelectBtn);
    this.needs.tap(this.btnToy, this._onClickSelectBtn);
    this.needs.tap(this.btnReset, () => openView('ToyTransformResetView'));
    helpButton(this.needs, this.btnHelp, Module.HeroArtifactUpSection);
    this.needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ToyUpGrade, this._onUpGrade);
    this.needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ToyUpSection, this._onUpSection);
    this.needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ToyResetSuccsee, this.#restore);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this._updateTransformView);
  }

  override updateView(): void {
    this.#restore();
    if (!this._toyTransform) this.needs.nextFrame(() => this._onClickSelectBtn());
  }

  override onClose(): void {
    this.bench.stop();
    // It may have opened by itself, and belongs to this screen.
    UIMgr.Ins.close('ToyTransformSelectView');
  }

  #restore(): void {
    this._toyTransform = HeroArtifactModule.Ins.getArtifact(HeroArtifactModule.Ins.curTransformToyUuid);
    this._toyWaitToCosts = this._toyWaitToCosts.filter((key) => toyOfCopy(key));
    this._updateView();
  }

  private _updateToyTransform(toy: Toy | null): void {
    this._toyTransform = toy;
    HeroArtifactModule.Ins.curTransformToyUuid = toy?.uuid ?? '';
  }

  private _updateView(): void {
    const toy = this._toyTransform;
    this.unblockTouches();
    this._configGrade = toy && ToyTransformUtil._getUpGradeConfig(toy, false);
    this._configUpGrade = toy && ToyTransformUtil._getUpGradeConfig(toy, true);
    this._configSection = toy && ToyTransformUtil._getUpSectionConfig(toy, false);
    this._configUpSection = toy && ToyTransformUtil._getUpSectionConfig(toy, true);
    if (toy && !this._configUpSection) {
      this._updateToyTransform(null);
      return this._updateView();
    }
    const isBreak = toy !== null && this._configUpSection!.level === toy.level;
    this.bench.data = toy;
    this.btnToy.node.active = toy === null;
    this.lbTip.string = toy ? '' : i18n('请选择玩具');
    this.lbTitle.string = isBreak ? i18n('阶段突破') : i18n('玩具改造');
    this.gpTransform.active = toy !== null && !isBreak;
    this.gpBreak.active = isBreak;
    this.listAttr.dataProvider = [];
    if (isBreak) this._updateBreakView();
    else if (toy) this._updateTransformView();
    if (isBreak) this._updateBreakAttr();
    else if (toy) this._updateTransformAttr();
  }

  private _updateTransformAttr(): void {
    this.listAttr.dataProvider = levelRows(this._toyTransform!, this._configGrade, this._configUpGrade);
  }

  private _updateBreakAttr(): void {
    const next = this._configUpSection;
    [this._curLevel, this._nextLevel] = (next && levelCaps(next)) ?? [next?.level ?? 0, next?.level ?? 0];
    this.listAttr.dataProvider = breakRows(this._configSection, next);
  }

  private _updateTransformView(): void {
    if (this.gpTransform.active) this.price.data = { cost: this._configUpGrade!.costs[0]! };
  }

  private _updateBreakView(): void {
    const toy = this._toyTransform!;
    const [, stars, needed] = ToyTransformUtil.getToySecCfg(toy.code, toy.sectionLevel)!.costs[0]!;
    const [first = ''] = this._toyWaitToCosts;
    this.feedSlot.data = {
      chosen: this._toyWaitToCosts.length,
      needed,
      stars,
      code: toyOfCopy(first)?.code ?? 0,
      canFill: ToyTransformUtil.checkHaveBreakCostToy(toy),
    };
  }

  private _onClickTransformBtn(): void {
    const { uuid } = this._toyTransform!;
    if (!EntityDataLoader.Ins.checkEnough(this._configUpGrade!.costs)) return PopMgr.Ins.show(i18n('道具不足'));
    HeroArtifactProxy.Ins.UpGradeHeroArtifactRequest({ uuid });
  }

  /** Who keeps the button pressed goes on as long as he can pay, up to the end of the stage. */
  #goOn(): void {
    if (this.gpTransform.active && EntityDataLoader.Ins.checkEnough(this._configUpGrade!.costs)) SocketMgr.Ins.once(this, () => this._onClickTransformBtn());
  }

  private _onClickBreakBtn(): void {
    const { uuid } = this._toyTransform!;
    if (!this._toyWaitToCosts.length) return PopMgr.Ins.show(i18n('请选择消耗玩具'));
    const uuidInfos = countCopies(this._toyWaitToCosts);
    HeroArtifactProxy.Ins.UpSectionHeroArtifactRequest({ uuid, uuidInfos });
  }

  private _onUpGrade(_type: unknown, [replies]: Answered): void {
    if (!this.#take(replies)) return;
    this._updateView();
    AudioMgr.Ins.playSound(AudioConfig.UI_Leve_Up);
    this.bench.improve();
  }

  private _onUpSection(_type: unknown, [replies]: Answered): void {
    if (!this.#take(replies)) return;
    this._toyWaitToCosts = [];
    this._startBreakAnim();
  }

  #take([reply]: Answered[0]): boolean {
    const toy = reply.heroArtifactList?.[0];
    if (toy) this._updateToyTransform(toy);
    else this.logError('无玩具信息');
    return toy !== undefined;
  }

  private _startBreakAnim(): void {
    const toy = this._toyTransform!;
    const label = (section: number): string => i18n(ToyTransformUtil.sectionNames[section]!);
    const result = {
      toyInfo: toy,
      configSection: this._configSection!,
      configUpSection: this._configUpSection!,
      preLabel: label(toy.sectionLevel - 1),
      nextLabel: label(toy.sectionLevel),
      curLevel: this._curLevel,
      nextLevel: this._nextLevel,
      closeCb: () => this._onBreakViewClose(),
    };
    this.blockTouches();
    this.bench.breakThrough(toy.sectionLevel, this.needs, () => {
      this.unblockTouches();
      openView('ToyTransformBreakView', UILayerType.View, result);
    });
  }

  private _onBreakViewClose(): void {
    const toyInfo = this._toyTransform;
    if (!this.visible) return;
    if (!toyInfo || ToyTransformUtil._getUpSectionConfig(toyInfo, true)) this._updateView();
    else openView('ToyTransformFinishView', UILayerType.View, { toyInfo, closeCb: () => this.visible && this._updateView() });
  }

  private _onClickAddBtn(): void {
    openView('ToyTransformSelectView', UILayerType.View, {
      isShowAll: false,
      toyInfo: this._toyTransform!,
      selectedUuids: this._toyWaitToCosts,
      confirmSelect: (keys: readonly string[]) => this._onConfirmSelect(keys),
    });
  }

  private _onConfirmSelect(keys: readonly string[]): void {
    this._toyWaitToCosts = [...keys];
    this._updateView();
  }

  private _onClickSelectBtn(): void {
    openView('ToyTransformSelectView', UILayerType.View, { isShowAll: true, cb: (toy: Toy) => this._onClickSelectCallback(toy) });
  }

  private _onClickSelectCallback(toy: Toy): void {
    this._updateToyTransform(toy);
    this._toyWaitToCosts = [];
    this._updateView();
  }
}
