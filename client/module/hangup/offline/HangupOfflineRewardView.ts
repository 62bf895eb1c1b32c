import { ConstLO } from '#client/config/ConstLO';
import { ADV_FUNTION_NAME } from '#client/core/constant/platform';
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { TimerManager } from '#client/core/manager/TimerManager';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import type { AdParams } from '#client/core/utils/sdks/SdkInterface';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType } from '#client/module/activity/ActivityModuleEventType';
import { isCardOnOffer } from '#client/module/activity/cards/cardState';
import { RewardAd } from '#client/module/common/entites/RewardAd';
import { whyClosed } from '#client/module/common/whyClosed';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { bowlContents, fillingTime, isWorthTaking } from '#client/module/hangup/offline/bowl';
import { NightSky } from '#client/module/hangup/offline/NightSky';
import { seatTeam } from '#client/module/hangup/offline/seatTeam';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';
import { Toggle, TOGGLED } from '#engine/Toggle';

/** By how much of the bowl is full. */
const HEAPS = [[0.5, 'ui_goupen_04'], [0.2, 'ui_goupen_03'], [0.05, 'ui_goupen_02'], [0, 'ui_goupen_01']] as const;

/** A picnic by night: the team sleeps around the bowl that it has filled. */
@RefClass
export class HangupOfflineRewardView extends BasePanel {
  override skinName = 'hangup/prefabs/view/hangupOfflineRewardView';
  @child(Node) accessor gp_team!: Node;
  @child(GameSpine) accessor sp_bowl!: GameSpine;
  @child(GameLabel) accessor countdownLb!: GameLabel;
  @child(GameLabel) accessor lb_curTime!: GameLabel;
  @child(ScrollerListComponent) accessor ScrollView_reward!: ScrollerListComponent<EntityReference>;
  @child(CommonButtonComponent) accessor blueButton!: CommonButtonComponent;
  @child(GameButton) accessor btn_buyTime!: GameButton;
  @child(GameButton) accessor btn_firendAdd!: GameButton;
  @child(Toggle) accessor toggle_subscript!: Toggle;
  readonly #sky = this.part(NightSky, 'gp_sky');
  #ad!: RewardAd;

  override init(): void {
    this.#ad = new RewardAd(this.root);
    const [advWatchMaxTimes, advWatchCd] = ConstLO.json<[number, number]>('HangUpAdTimes')!;
    this.#ad.config = {
      advWatchMaxTimes,
      advWatchCd,
      ad_position: ADV_FUNTION_NAME.HangupReward,
      advTipsTxt: '立即领取2小时收益',
      getCurAdvWatchTimes: () => HangUpModule.Ins.hangupInfo?.watchedAdNum ?? 0,
      getLastWatchAdvDt: () => HangUpModule.Ins.hangupInfo?.watchAdTime ?? 0,
    };
  }

  override addEvents(): void {
    this.needs.tap(this.blueButton, this.onClick);
    this.needs.tap(this.#ad.btn_ad, this.onAdcClick);
    this.needs.tap(this.btn_buyTime, this.onBuyTime);
    this.needs.tap(this.btn_firendAdd, this.onFriendTime);
    this.needs.listen(HangUpModule.Ins, HangUpModuleEventType.InfoUpdate, this.updateInfo);
    this.needs.listen(ActivityModule.Ins, ActivityModuleEventType.DATA_UPDATE, this.updateTimeAdd);
    this.needs.listen(ActivityModule.Ins, ActivityModuleEventType.INFO_UPDATE, this.updateTimeAdd);
    this.needs.listen(SDKMgr.Ins, SDKMgrEvents.AdWatchDone, this._advPlayFinish);
    this.needs.on(this.toggle_subscript.node, TOGGLED, this._toggleCallBack);
    this.needs.every(1, this.updateInfo);
  }

  override updateView(): void {
    seatTeam(this.gp_team);
    this.updateTimeAdd();
    this.btn_firendAdd.node.active = whyClosed(Module.Friend, 'HangupOfflineAddFriendView') === '';
    const { reminder } = HangUpModule.Ins;
    this.toggle_subscript.node.active = reminder.isPossible;
    this.toggle_subscript.isChecked = reminder.isOn;
    this.updateInfo();
  }

  /** Whoever has the card already is offered no more time. */
  updateTimeAdd(): void {
    this.btn_buyTime.node.active = isCardOnOffer(Activity.WholeLifeCard);
  }

  updateInfo(): void {
    const { seconds, limit } = fillingTime();
    if (!limit) return;
    this.countdownLb.string = TimerManager.Ins.getFormatBySecond1(seconds);
    this.lb_curTime.string = `/ ${TimerManager.Ins.getFormatBySecond1(limit)}`;
    this.#sky.show(seconds, limit);
    const [, heap] = HEAPS.find(([share]) => seconds / limit >= share)!;
    this.sp_bowl.source = `hangup/new_spine/ui_goupen_01/${heap}`;
    this.ScrollView_reward.dataProvider = bowlContents().map(([type, code, num]) => ({ type, code, num }));
    this.blueButton.grayEffect.enabled = !isWorthTaking();
    this.updateAdCd();
  }

  updateAdCd(): void {
    this.#ad.update();
  }

  onClick(): void {
    if (!isWorthTaking()) return PopMgr.Ins.show(i18n('饭盆里才有一点点，过一会儿再来端吧'));
    HangUpSystemProxy.Ins.GetHangUpRewardsRequest([() => this.close()]);
  }

  onAdcClick(): void {
    this.#ad.watch();
  }

  /** Each place has its own advertisements: who has watched another one has earned nothing here. */
  _advPlayFinish(_type: unknown, [ad]: [ad?: Partial<AdParams> | null]): void {
    if (ad?.ad_position === ADV_FUNTION_NAME.HangupReward) HangUpSystemProxy.Ins.GetADHangUpRewardsRequest();
  }

  _toggleCallBack(isOn: boolean): void {
    HangUpModule.Ins.reminder.subscribe(isOn, (isAllowed) => {
      if (isAllowed) return PopMgr.Ins.show(i18n('饭盆装满时会提醒你'));
      this.toggle_subscript.isChecked = false;
      PopMgr.Ins.show(i18n('请先允许浏览器发送通知'));
    });
  }

  onBuyTime(): void {
    openView('HangupBuyOfflineTimeView');
  }

  onFriendTime(): void {
    openView('HangupOfflineAddFriendView');
  }
}
