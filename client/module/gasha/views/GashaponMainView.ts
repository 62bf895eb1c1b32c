import { GashaponEntryLO } from '#client/config/lo/GashaponEntryLO';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { TimerManager } from '#client/core/manager/TimerManager';
import { reportFirst } from '#client/core/nodeRecord/firstTime';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { CommonRewardPreviewView } from '#client/module/common/entites/CommonRewardPreviewView';
import { helpButton } from '#client/module/common/help/helpButton';
import { CommonIconWithNumComponent } from '#client/module/common/items/CommonIconWithNumComponent';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { whyClosed } from '#client/module/common/whyClosed';
import { GashaponModule, GashaponModuleEventType, PET_SHOP, type Draw } from '#client/module/gasha/GashaponModule';
import { GashaponProxy } from '#client/module/gasha/GashaponProxy';
import { heroPrizes } from '#client/module/gasha/heroPrizes';
import { LuckyCat } from '#client/module/gasha/LuckyCat';
import { mark } from '#client/module/notice/mark';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Property } from '#client/proxy/proto/PropertyProto';
import { Node } from '#engine/Node';
import { Toggle, TOGGLED } from '#engine/Toggle';

/** Who looks out of the lanterns. */
const GUESTS = [Color.EColorTypePurple, Color.EColorTypeBlue, Color.EColorTypeOrange, Color.EColorTypeRed];

/** The pet shop: a lucky cat with a belly full of lanterns, and somebody in each of them. */
@RefClass
export class GashaponMainView extends BaseView {
  override skinName = 'gacha/prefabs/gashaponMainView';
  override isOpaque = true;
  @child(GameButton) accessor btn_1!: GameButton;
  @child(GameButton) accessor btn_10!: GameButton;
  @child(CommonIconWithNumComponent) accessor ciw_cost_1!: CommonIconWithNumComponent;
  @child(CommonIconWithNumComponent) accessor ciw_cost_10!: CommonIconWithNumComponent;
  @child(GameLabel) accessor lb_free!: GameLabel;
  @child(GameLabel) accessor lb_height_free_time!: GameLabel;
  @child(GameLabel) accessor lb_sure!: GameLabel;
  @child(GameLabel) accessor lb_limit!: GameLabel;
  @child(Toggle) accessor toggle_skip!: Toggle;
  @child(GameButton) accessor btn_help!: GameButton;
  @child(GameButton) accessor btn_preview!: GameButton;
  @child(GameButton) accessor btn_present!: GameButton;
  @child(GameLabel) accessor lb_present!: GameLabel;
  @child(GameButton) accessor btn_enter_2!: GameButton;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  @child(Node) accessor arm!: Node;
  @child(Node) accessor cat!: Node;
  @child(Node) accessor guest!: Node;
  @child(Node) accessor light!: Node;
  @child(GameSprite) accessor lantern!: GameSprite;
  private _playing = false;
  #luckyCat!: LuckyCat;

  override init(): void {
    this.#luckyCat = new LuckyCat(this);
    const heroes = heroPrizes(PET_SHOP);
    for (const [index, color] of GUESTS.entries()) {
      const { code } = heroes.find((hero) => hero.color === color)!;
      this.ResBase.getComponent(`sp${index + 1}`, GameSpine).source = HeroDataLoader.of({ code }).model;
    }
  }

  override initRunData(): void {
    reportFirst(ReportType.FirstEnterGashaponView);
    this._playing = false;
    this.toggle_skip.isChecked = GashaponModule.Ins.isSkipping;
    AudioMgr.Ins.playBgm(AudioConfig.StoreBgm);
    this.#luckyCat.wave();
    this.#luckyCat.wait();
  }

  override addEvents(): void {
    this.needs.tap(this.btn_1, () => this.#draw(1));
    this.needs.tap(this.btn_10, () => this.#draw(10));
    helpButton(this.needs, this.btn_help, Module.HeroGaCha);
    this.needs.tap(this.btn_preview, () => openView('GashaponDetailPanel', UILayerType.View, { entry: PET_SHOP }));
    this.needs.tap(this.btn_present, this.#takePresent);
    this.needs.tap(this.btn_enter_2, this.#visitToyShop);
    this.needs.listen(GashaponModule.Ins, GashaponModuleEventType.InfoUpdate, this.#refresh);
    this.needs.listen(GashaponModule.Ins, GashaponModuleEventType.Drawn, (_type, [draw]) => this.#present(draw));
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.#refresh);
    this.needs.every(1, () => this.#showFreeDraw());
    this.needs.add(() => CommonEffectUtils.goOn(GashaponModule.Ins));
    this.needs.on(this.toggle_skip.node, TOGGLED, this.#skip);
    redPoint(this.needs, NoticeType.toyMakerCommonRedpoint, this.btn_enter_2.node, { x: 150, y: 40 });
  }

  override updateView(): void {
    this.#refresh();
    this.btn_enter_2.node.find('img_lock')!.active = whyClosed(Module.ToyMaker, 'ToyMakerView') !== '';
    if (GashaponModule.Ins.hasResultNotShow) this.#showResult();
  }

  override onClose(): void {
    this.#luckyCat.stop();
    if (!UIMgr.Ins.isOpen('ToyMakerView')) AudioMgr.Ins.stopBgm(true);
  }

  /** What is being drawn is seen first. */
  override onCloseTap(): void {
    if (!this._playing) this.close();
  }

  #refresh(): void {
    const [type, code, num] = GashaponEntryLO.get(PET_SHOP)!.costs.triples[0]!;
    this.ciw_cost_1.data = [type, code, num];
    this.ciw_cost_10.data = [type, code, num * 10];
    this.resourceBar.setData({ data: [[type, code], [Entity.EEntityTypeMoney, Property.EPropertyTypeDiamond]], gap: 12 });
    const info = GashaponModule.Ins.getInfo(PET_SHOP);
    this.lb_limit.string = info ? i18n`今日剩余：${info.leftToday}次` : '';
    this.lb_sure.string = info ? i18n`招募${info.untilSure}次必得红将` : '';
    this.#showPresent();
    this.#showFreeDraw();
    this.btn_10.grayEffect.enabled = !GashaponModule.Ins.canPay(PET_SHOP, 10);
  }

  /** Who draws a lot gets something on top. */
  #showPresent(): void {
    const next = GashaponModule.Ins.nextPresent(PET_SHOP);
    this.btn_present.node.active = next !== null;
    if (!next) return;
    this.lb_present.string = `${Math.min(GashaponModule.Ins.getInfo(PET_SHOP)!.total, next.row.times)}/${next.row.times}`;
    mark(this.btn_present.node, next.isReached, { x: 34, y: 42 });
  }

  #takePresent(): void {
    const { row, isReached } = GashaponModule.Ins.nextPresent(PET_SHOP)!;
    if (isReached) GashaponProxy.Ins.GetTimesRewardsRequest({ id: row.id });
    else UIMgr.Ins.open(CommonRewardPreviewView, UILayerType.View, { entityList: row.rewards });
  }

  #showFreeDraw(): void {
    const seconds = GashaponModule.Ins.secondsToFree(PET_SHOP);
    const isFree = seconds === 0;
    this.lb_free.node.active = isFree;
    this.ciw_cost_1.node.active = !isFree;
    this.btn_1.grayEffect.enabled = !GashaponModule.Ins.canPay(PET_SHOP, 1);
    this.lb_height_free_time.string = isFree
      ? i18n('本次免费')
      : seconds < Infinity
      ? i18n`${TimerManager.Ins.getFormatBySecond1(seconds)} 后免费`
      : '';
  }

  #draw(times: number): void {
    if (!this._playing) GashaponModule.Ins.draw(PET_SHOP, times);
  }

  #skip(isSkipping: boolean): void {
    GashaponModule.Ins.isSkipping = isSkipping;
  }

  #visitToyShop(): void {
    const reason = whyClosed(Module.ToyMaker, 'ToyMakerView');
    if (reason) PopMgr.Ins.show(reason);
    else if (!this._playing) openView('ToyMakerView');
  }

  #present(draw: Draw): void {
    if (GashaponModule.Ins.isSkipping) return this.#end(draw);
    this._playing = true;
    AudioMgr.Ins.playSound(AudioConfig.UI_Recruit);
    this.#luckyCat.give(Math.max(...draw.items.map(({ color }) => color)), () => this.#end(draw));
  }

  #end(draw: Draw): void {
    this._playing = false;
    draw.effectPlayDone = true;
    this.#showResult();
    this.needs.later(0.4, () => {
      if (!this._playing) this.#luckyCat.wait();
    });
  }

  #showResult(): void {
    openView('GashaponResultView', UILayerType.View, GashaponModule.Ins.temData!);
  }
}
