import { ConstLO } from '#client/config/ConstLO';
import { ADV_FUNTION_NAME } from '#client/core/constant/platform';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import type { AdParams } from '#client/core/utils/sdks/SdkInterface';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { Json } from '#client/extension/stream/Json';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonRewardView, type RewardViewData } from '#client/module/common/entites/CommonRewardView';
import type { RewardAdConfig } from '#client/module/common/entites/RewardAd';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { TouchGoldHandProxy } from '#client/module/touchGold/TouchGoldHandProxy';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { TouchGoldHandInfo_TouchGoldHand_S2C } from '#client/proxy/proto/TouchGoldHandProto';

export enum touchGoldEventType {
  /** The record has changed. */
  updateInfo,
  /** A touch was paid. */
  touchGold,
}
type Events = { [touchGoldEventType.updateInfo]: []; [touchGoldEventType.touchGold]: [] };

/** A touch, as the server tells it. */
type Shown = { critTimes: number; rewardShow: { type: number; code: number; num: number }[] };

/** The golden hand: gold at once instead of later. */
@MVCRegister
export class touchGoldModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  private _info: TouchGoldHandInfo_TouchGoldHand_S2C | null = null;
  /** The record has been asked for, since the player came or the day began. */
  private _requiredModuleData = false;

  /** Null before the server has told. */
  get info(): TouchGoldHandInfo_TouchGoldHand_S2C | null {
    return this._info;
  }

  override onEnterGame(): void {
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.TouchGoldHand, this.jumpToTouchGoldView));
    this.challageInfo();
    this.needs.listen(HangUpModule.Ins, HangUpModuleEventType.ChallengeInfoUpdate, this.challageInfo);
    this.needs.listen(SDKMgr.Ins, SDKMgrEvents.AdWatchDone, this._advPlayFinish);
  }

  override onExitGame(): void {
    this._requiredModuleData = false;
    this._info = null;
  }

  override onUpdateData(): void {
    this._requiredModuleData = false;
    this.challageInfo();
  }

  /** Asks how many touches are left, once the hand is there at all. */
  challageInfo(): void {
    if (this._requiredModuleData || !UnlockMgr.Ins.checkPass(Module.TouchGoldHand).allow) return;
    this._requiredModuleData = true;
    TouchGoldHandProxy.Ins.GetTouchGoldHandInfoRequest();
  }

  jumpToTouchGoldView(): void {
    openView('TouchGoldView');
  }

  _advPlayFinish(_type: unknown, [ad]: [ad?: Partial<AdParams> | null]): void {
    if (ad?.ad_position === ADV_FUNTION_NAME.TouchGoldReward) TouchGoldHandProxy.Ins.TouchGoldRequest({ watchAd: true }, [{ watchAd: true }]);
  }

  /** Every reply comes through here. What an advertisement has doubled can't be doubled again. */
  updateInfo(
    info: TouchGoldHandInfo_TouchGoldHand_S2C | null,
    event: touchGoldEventType,
    reward?: Partial<SClientReward_GameDef_S2C> | null,
    cost?: Partial<SClientCost_GameDef_S2C> | null,
    showList = '',
    isDoubled = false,
  ): void {
    this._info = info;
    EntityDataParser.Ins.handleClientRewardAndCost(reward, cost, false);
    const touches = Json.parse<Shown[]>(showList);
    if (touches?.length === 0) return;
    if (touches) this.#show(touches, isDoubled, Boolean(cost?.items?.length));
    this.dispatchEvent(event);
  }

  #show(touches: readonly Shown[], isDoubled: boolean, waits: boolean): void {
    const data: RewardViewData = {
      entityList: EntityDataLoader.Ins.getRewardList(touches.flatMap(({ rewardShow }) => rewardShow)),
      critTimes: touches.flatMap(({ critTimes, rewardShow }) => rewardShow.map(() => critTimes)),
      waits,
    };
    data.advConfig = isDoubled ? undefined : this.#doubling();
    UIMgr.Ins.open(CommonRewardView, UILayerType.View, data);
  }

  #doubling(): RewardAdConfig {
    const [advWatchMaxTimes = 0, advWatchCd = 0] = ConstLO.json<number[]>('TouchGoldHandAdTimes') ?? [];
    return {
      advWatchMaxTimes,
      advWatchCd,
      ad_position: ADV_FUNTION_NAME.TouchGoldReward,
      advTipsTxt: '观看后本次收益双倍',
      getCurAdvWatchTimes: () => this._info?.watchedAdNum ?? 0,
      getLastWatchAdvDt: () => this._info?.watchAdTime ?? 0,
    };
  }
}
