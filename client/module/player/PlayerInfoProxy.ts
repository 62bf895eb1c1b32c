import { AgentMgr } from '#client/core/agent/AgentMgr';
import { errorText } from '#client/core/agent/ProxyErrorParser';
import { PlayerModuleEventType as Event, RechargeModuleEventType } from '#client/core/constant/moduleEvents';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { attempt } from '#client/extension/log/attempt';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { PlayerInfoDefine } from '#client/proxy/define/PlayerInfoDefine';
import type * as Proto from '#client/proxy/proto/PlayerInfoProto';

const ERROR_PUSH = 19;

/** The player himself, and what others may see of players. */
@RefClass
export class PlayerInfoProxy extends BaseProxy(PlayerInfoDefine) {
  static get Ins() {
    return single(this);
  }

  constructor() {
    super();
    this._s.setReceiveErr(this._m, ERROR_PUSH);
    this._s.setIgnoreHook(this._m, ERROR_PUSH);
  }

  GetPlayerInfoRResponse({ info }: Proto.GetPlayerInfoR_PlayerInfo_S2C): void {
    PlayerModule.Ins.onPlayerInfoPush(info);
  }

  PlayerInfoPPush({ info }: Proto.PlayerInfoP_PlayerInfo_S2C): void {
    PlayerModule.Ins.onPlayerInfoPush(info);
  }

  ChangeAvatarRResponse(): void {
    this.GetPlayerInfoRequest();
  }

  /** Whoever has asked hears that the server agreed. */
  ChangeNameRResponse({ clientCost }: Proto.ChangeNameR_PlayerInfo_S2C, [onDone]: unknown[]): void {
    this.GetPlayerInfoRequest();
    const login = AgentMgr.Ins.loginGameR;
    if (login) login.isCreated = true;
    PopMgr.Ins.show(i18n('改名成功'));
    if (typeof onDone === 'function') onDone();
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost, true);
  }

  GetMonthCardRewardRResponse({ clientReward }: Proto.GetMonthCardRewardR_PlayerInfo_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  GetPublicPlayerRResponse({ publicPlayer }: Proto.GetPublicPlayerR_PlayerInfo_S2C, args: unknown[]): void {
    PlayerModule.Ins.onPublicPlayer(publicPlayer, args);
  }

  PushRechargePPush({ playerVip, clientReward }: Proto.PushRechargeP_PlayerInfo_S2C): void {
    PlayerModule.Ins.updateVipInfo(playerVip);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  PushPlayerVipPPush({ playerVip }: Proto.PushPlayerVipP_PlayerInfo_S2C): void {
    PlayerModule.Ins.updateVipInfo(playerVip);
  }

  /** The server has ended the session. Only the player may begin another: two devices would throw each other out in turn. */
  PushErrorPPush({ err }: Proto.PushErrorP_PlayerInfo_S2C): void {
    AgentMgr.Ins.manualClose();
    openView('NetRecontentView', UILayerType.Post, { manualConnect: true, reason: errorText(err) });
  }

  /** The login data hold already what came while the game was being entered. */
  PushRewardPPush({ clientReward, clientCost, level, exp, isDelay }: Proto.PushRewardP_PlayerInfo_S2C): void {
    if (!isDelay) EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, false);
    if (level !== undefined && exp !== undefined) PlayerModule.Ins.updateLevel(level, exp);
  }

  GetVipLevelGiftRResponse({ clientReward, clientCost, playerVip }: Proto.GetVipLevelGiftR_PlayerInfo_S2C): void {
    PlayerModule.Ins.updateVipInfo(playerVip);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost);
  }

  /** Bought, or given for a code. What was given while the game was being entered stands in the login data already, and is only shown. */
  redeemRewardPPush(push: Proto.redeemRewardP_PlayerInfo_S2C): void {
    if (push.isDelay) {
      push.isDelay = false;
      const { rewardList } = EntityDataParser.Ins.getRewardFromSClientReward(push.clientReward);
      openView('CommonRewardView', UILayerType.View, { entityList: rewardList, waits: true });
    } else EntityDataParser.Ins.handleClientRewardAndCost(push.clientReward, null, true, null, { waits: true });
  }

  GetBasePlayerInfoRResponse({ baseInfo }: Proto.GetBasePlayerInfoR_PlayerInfo_S2C, args: unknown[]): void {
    PlayerModule.Ins.dispatchEvent(Event.GetBasePlayerInfoRResponse, baseInfo, ...args);
  }

  LevelUpRewardPPush(push: Proto.LevelUpRewardP_PlayerInfo_S2C): void {
    PlayerModule.Ins.dispatchEvent(Event.LevelUpRewardPush, push);
  }

  OnNewDayPPush(): void {
    PlayerModule.Ins.dispatchEvent(Event.OnNewDayPush);
  }

  GetMultiBasePlayerInfosRResponse({ baseInfos }: Proto.GetMultiBasePlayerInfosR_PlayerInfo_S2C, args: unknown[]): void {
    PlayerModule.Ins.dispatchEvent(Event.onMutilPublicPlayerInfoR, baseInfos, ...args);
  }

  GetPublicPlayerDetailInfoRResponse({ detail }: Proto.GetPublicPlayerDetailInfoR_PlayerInfo_S2C, args: unknown[]): void {
    PlayerModule.Ins.onPublicPlayerDetail(detail, args);
  }

  GetPublicPlayerMasterRResponse({ master }: Proto.GetPublicPlayerMasterR_PlayerInfo_S2C, args: unknown[]): void {
    PlayerModule.Ins.dispatchEvent(Event.onGetPublicPlayerMasterInfoR, master, ...args);
  }

  GetPublicPlayerPetsRResponse(reply: Proto.GetPublicPlayerPetsR_PlayerInfo_S2C, args: unknown[]): void {
    PlayerModule.Ins.dispatchEvent(Event.onGetPublicPlayerPetInfoR, reply, ...args);
  }

  GetPublicPlayerMastersRResponse({ masters }: Proto.GetPublicPlayerMastersR_PlayerInfo_S2C, args: unknown[]): void {
    PlayerModule.Ins.dispatchEvent(Event.onGetPublicPlayerMastersRResponse, masters, ...args);
  }

  GetBindPhoneCheckInfoRResponse(reply: Proto.GetBindPhoneCheckInfoR_PlayerInfo_S2C): void {
    PlayerModule.Ins.checkBindPhoneQualificationByServerData(reply);
  }

  SureBindPhoneSuccessRResponse(): void {
    this.GetBindPhoneCheckInfoRequest({});
    openView('BindPhonePanelResult');
  }

  /** The film runs from here on. */
  BeginAdRResponse(_reply: Proto.BeginAdR_PlayerInfo_S2C, [onBegun]: unknown[]): void {
    if (typeof onBegun === 'function') onBegun();
  }

  PayByVouchersRResponse({ clientCost }: Proto.PayByVouchersR_PlayerInfo_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    named('RechargeMgr')?.getGoodList();
  }

  /** A paid order may be confirmed before the player's record is there. */
  PushRechargeSuccessPPush(push: Proto.PushRechargeSuccessP_PlayerInfo_S2C): void {
    if (push.err) return;
    const report = () => void attempt('the report of a purchase', () => reportPurchase(push));
    if (PlayerModule.Ins.playerInfo) report();
    else TimeMgr.Ins.callLater(3, report);
  }
}

function reportPurchase({ orderId, usdAmount }: Proto.PushRechargeSuccessP_PlayerInfo_S2C): void {
  const info = PlayerModule.Ins.playerInfo;
  named('RechargeModule')?.dispatchEvent(RechargeModuleEventType.PushRechargeSuccessPPush, orderId);
  SDKMgr.Ins.sdk.cmd({
    type: 'receivingGoods',
    usd_amount: usdAmount / 10000,
    order_id: orderId,
    sid: AgentMgr.Ins.selectServer?.area ?? 0,
    role_id: info?.playerId,
    role_level: info?.level ?? 0,
    role_name: info?.name,
    account: AgentMgr.Ins.account,
  });
  NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.RechargeSuccess);
  NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.Recharge);
}
