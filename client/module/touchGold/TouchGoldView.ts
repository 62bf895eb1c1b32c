import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { helpButton } from '#client/module/common/help/helpButton';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { idleBoost } from '#client/module/hangup/offline/idleBoost';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { LivingStatue } from '#client/module/touchGold/LivingStatue';
import { TouchGoldHandProxy } from '#client/module/touchGold/TouchGoldHandProxy';
import { touchGoldEventType, touchGoldModule } from '#client/module/touchGold/touchModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';
import { touchCosts, touchesLeft, touchYield } from '#client/rules/touchGold';

const GOLD = { type: EEntityType_Common_Enum.EEntityTypeMoney, code: EPropertyType_Property_Enum.EPropertyTypeGold };

/** Where the caption stands while a price is below it. */
const ABOVE_PRICE = 20;

/** A golden busker on the market square: who gives him five gets gold. */
@RefClass
export class TouchGoldView extends BasePanel {
  override skinName = 'touchGold/prefabs/touchGoldView';
  @child(GameLabel) accessor lb_yield!: GameLabel;
  @child(GameLabel) accessor lb_left!: GameLabel;
  @child(CommonButtonComponent) accessor btn_many!: CommonButtonComponent;
  @child(ColorCostBtnComponent) accessor btn_touch!: ColorCostBtnComponent;
  @child(GameLabel) accessor lb_free!: GameLabel;
  @child(GameButton) accessor btn_help!: GameButton;
  readonly #statue = this.part(LivingStatue, 'gp_statue');
  #isTouching = false;

  override init(): void {
    this.btn_touch.fixStyle = true;
  }

  override addEvents(): void {
    helpButton(this.needs, this.btn_help, Module.TouchGoldHand);
    this.needs.tap(this.btn_touch, () => this.#touch(1));
    this.needs.tap(this.btn_many, this.#chooseTimes);
    this.needs.listen(touchGoldModule.Ins, touchGoldEventType.updateInfo, this.updateView);
    this.needs.listen(touchGoldModule.Ins, touchGoldEventType.touchGold, this._touchGoldCallBack);
  }

  override updateView(): void {
    this.#isTouching = false;
    this.#statue.rest();
    this._updateTouchGoldView();
  }

  _touchGoldCallBack(): void {
    this._updateTouchGoldView();
  }

  _updateTouchGoldView(): void {
    const [, , num] = touchYield(HangUpModule.Ins.challengeInfo?.sectionId ?? 1, idleBoost());
    this.lb_yield.string = i18n`每次击掌得${NumberFormatUtils.formatNumStyle1(num)}金币`;
    const { free } = this.#left;
    const isTired = this.#most === 0;
    this.lb_left.string = isTired ? i18n('今日次数已用完') : i18n`今日剩余：${this.#most}次`;
    this.btn_touch.color = isTired ? BTN_COLOR.GRAY : BTN_COLOR.YELLOW;
    this.lb_free.node.active = free > 0;
    const [cost] = free || !this.#most ? [] : this.#costsOf(1);
    this.btn_touch.cost = cost && { type: cost[0], code: cost[1], num: cost[2] };
    this.btn_touch.label!.node.y = isTired ? 0 : ABOVE_PRICE;
    this.btn_many.node.active = this.#most > 1;
  }

  get #vipLevel(): number {
    return PlayerModule.Ins.playerVip.vipLevel;
  }

  get #touched() {
    return touchGoldModule.Ins.info ?? { freeTimes: 0, hBuyTimes: 0 };
  }

  get #left() {
    return touchesLeft(this.#touched, this.#vipLevel);
  }

  get #most(): number {
    return this.#left.free + this.#left.bought;
  }

  #costsOf(times: number) {
    return touchCosts(this.#touched, times, this.#vipLevel);
  }

  #chooseTimes(): void {
    openView('CommonBuyTimesPanel', UILayerType.View, {
      itemCfg: GOLD,
      maxBuyNum: this.#most,
      bottom_tips: this.lb_left.string,
      costsOf: (num: number) => this.#costsOf(num),
      buy: (num: number) => this.#touch(num),
    });
  }

  #touch(times: number): void {
    if (this.#isTouching) return;
    if (this.#most < times) return PopMgr.Ins.show(i18n('今日次数已用完'));
    if (!EntityDataLoader.Ins.checkEnough(this.#costsOf(times), true)) return;
    this.#isTouching = true;
    this.#statue.giveFive(() => {
      this.#isTouching = false;
      // The tap is long over: without this the next one wouldn't wait for the answer.
      SocketMgr.Ins.once(this.btn_touch.node, () => TouchGoldHandProxy.Ins.TouchGoldRequest({ times }));
    });
  }
}
