import { ConstLO } from '#client/config/ConstLO';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { ADV_FUNTION_NAME } from '#client/core/constant/platform';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { List } from '#client/extension/basecore/List';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { BattleModule } from '#client/module/battle/BattleModule';
import { CommonModule } from '#client/module/common/CommonModule';
import type { RewardAdConfig } from '#client/module/common/entites/RewardAd';
import { FriendEventType } from '#client/module/friend/FriendEventType';
import { FriendModule } from '#client/module/friend/FriendModule';
import { messIn } from '#client/module/friend/types/FriendViewType';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { FriendDefine } from '#client/proxy/define/FriendDefine';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import * as Proto from '#client/proxy/proto/FriendProto';
import { holdingTime } from '#client/rules/friend';

/** Somebody else has been quicker: with a dish, and with a mess or its cleaning. */
const [DISH_CHANGED, HOME_CHANGED] = [11499, 11500];

/** Friends, their homes, and what players do there to each other. */
@RefClass
export class FriendProxy extends BaseProxy(FriendDefine) {
  static get Ins() {
    return single(this);
  }

  constructor() {
    super();
    this.hearRefusals('CaptureCanR', 'DisturbR', 'ClearHomeR', 'GetPlayerCanInfoR');
  }

  // --- people

  GetFriendListRResponse({ friendList, asked }: Proto.GetFriendListR_Friend_S2C): void {
    FriendModule.Ins.updateFriendList(friendList, asked);
  }

  /** Who had asked first is a friend by now. */
  AddFriendRResponse(_reply: Proto.AddFriendR_Friend_S2C, [request]: unknown[]): void {
    const { friendId } = request as { friendId: number };
    if (FriendModule.Ins.isFriend(friendId)) return;
    FriendModule.Ins.markAsked(friendId);
    PopMgr.Ins.show(i18n('已发送好友申请'));
  }

  GetRequestListRResponse({ requestList }: Proto.GetRequestListR_Friend_S2C): void {
    FriendModule.Ins.updateRequestList(requestList);
  }

  AgreeRequestRResponse({ friendList, friendInfos }: Proto.AgreeRequestR_Friend_S2C): void {
    for (const { baseInfo } of friendList) FriendModule.Ins.removeRequest(baseInfo.playerId);
    FriendModule.Ins.addFriends(friendList);
    FriendModule.Ins.updateFriendCanList(friendInfos);
  }

  RejectRequestRResponse(_reply: Proto.RejectRequestR_Friend_S2C, [request]: unknown[]): void {
    FriendModule.Ins.removeRequest((request as { friendId?: number } | undefined)?.friendId ?? 0);
  }

  DelFriendRResponse(_reply: Proto.DelFriendR_Friend_S2C, [request]: unknown[]): void {
    FriendModule.Ins.deleteFriend((request as { friendId?: number } | undefined)?.friendId);
  }

  NewRequestPPush({ friendInfo }: Proto.NewRequestP_Friend_S2C): void {
    FriendModule.Ins.addRequest(friendInfo);
  }

  AgreeRequestPPush({ friendInfo, petCanInfo }: Proto.AgreeRequestP_Friend_S2C): void {
    FriendModule.Ins.removeRequest(friendInfo.baseInfo.playerId);
    FriendModule.Ins.addFriends([friendInfo]);
    FriendModule.Ins.updateFriendCanList([petCanInfo]);
    PopMgr.Ins.show(i18n`${friendInfo.baseInfo.name}成为了您的好友`);
  }

  /** A friend, or somebody who wanted to be one. */
  DelFriendPPush({ friendId }: Proto.DelFriendP_Friend_S2C): void {
    FriendModule.Ins.removeRequest(friendId);
    FriendModule.Ins.deleteFriend(friendId);
  }

  FriendInfoPPush({ friendInfo }: Proto.FriendInfoP_Friend_S2C): void {
    if (FriendModule.Ins.isFriend(friendInfo.baseInfo.playerId)) FriendModule.Ins.addFriends([friendInfo]);
  }

  GetBlackListRResponse({ blackList }: Proto.GetBlackListR_Friend_S2C): void {
    FriendModule.Ins.updateBlackList(blackList);
  }

  JoinBlackListRResponse({ blackList }: Proto.JoinBlackListR_Friend_S2C): void {
    FriendModule.Ins.updateBlackList(blackList);
  }

  TickOutBlackListRResponse({ blackList }: Proto.TickOutBlackListR_Friend_S2C): void {
    FriendModule.Ins.updateBlackList(blackList);
  }

  GetRecommendListRResponse({ recommendList, lFreeDt }: Proto.GetRecommendListR_Friend_S2C): void {
    FriendModule.Ins.updateRecommendList(recommendList, lFreeDt);
  }

  RefreshRecommendListRResponse({ recommendList, lFreeDt, clientCost }: Proto.RefreshRecommendListR_Friend_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    FriendModule.Ins.updateRecommendList(recommendList, lFreeDt);
  }

  GetByPlayerIdInfoRResponse(reply: Proto.GetByPlayerIdInfoR_Friend_S2C): void {
    FriendModule.Ins.updateSearchList(reply);
  }

  // --- presents

  GetFriendGoodsInfoRResponse({ goodsList }: Proto.GetFriendGoodsInfoR_Friend_S2C): void {
    FriendModule.Ins.updateGoods(goodsList);
  }

  OperateFriendGoodsRResponse({ goodsList, clientReward }: Proto.OperateFriendGoodsR_Friend_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
    if (!clientReward) PopMgr.Ins.show(i18n('赠送成功'));
    FriendModule.Ins.updateGoods(goodsList);
  }

  /** Whoever sends a ham also minds the player's bowl. */
  OperateFriendGoodPPush({ goodsInfo }: Proto.OperateFriendGoodP_Friend_S2C): void {
    FriendModule.Ins.updateGoods([goodsInfo]);
    HangUpSystemProxy.Ins.GetHangUpInfoRequest();
  }

  FakeFriendShareRResponse({ goodsList }: Proto.FakeFriendShareR_Friend_S2C): void {
    PopMgr.Ins.show(i18n('分享成功'));
    FriendModule.Ins.updateGoods(goodsList);
  }

  // --- dishes and power

  GetFriendPetCanInfoRResponse(state: Proto.GetFriendPetCanInfoR_Friend_S2C): void {
    FriendModule.Ins.updateCanInfo(state);
  }

  PetCanInfoPPush({ petCanInfo, capCans }: Proto.PetCanInfoP_Friend_S2C): void {
    FriendModule.Ins.addCanList(petCanInfo);
    if (capCans) FriendModule.Ins.updateSelfCanList(capCans);
  }

  /** After a fight the news waits until the player has seen it. */
  CaptureCanRResponse({ err, powerInfo, capCans }: Proto.CaptureCanR_Friend_S2C, [home]: unknown[], id: number): void {
    const { playerId, isFight } = home as { playerId: number; isFight?: boolean };
    if (err > 0) {
      if (err === DISH_CHANGED) FriendModule.Ins.getOtherCanInfo(playerId, 10);
      return this._s.showError(this._m, id, err);
    }
    // Nobody holds two dishes of one level.
    const held = FriendModule.Ins.selfCans.map(({ canInfo }) => canInfo?.level);
    FriendModule.Ins.updatePowerInfo(powerInfo);
    FriendModule.Ins.updateSelfCanList(capCans);
    const dish = capCans.findLast(({ canInfo }) => !held.includes(canInfo?.level))?.canInfo;
    if (!dish) return;
    const seconds = dish.totalDt > 0 ? dish.totalDt : holdingTime(dish.level);
    const tell = (): void => PopMgr.Ins.show(i18n`占领成功，${TimerManager.Ins.getFormatBySecond3(seconds)}后既可领取`);
    if (isFight) BattleModule.Ins.afterBattle(EBattleType_Battle_Enum.EBattleTypeFriendCan, tell);
    else tell();
  }

  GiveUpCanRResponse({ capCans }: Proto.GiveUpCanR_Friend_S2C): void {
    FriendModule.Ins.updateSelfCanList(capCans);
  }

  OpenCanRResponse(reply: Proto.OpenCanR_Friend_S2C, [request]: unknown[]): void {
    const { clientReward, clientCost } = reply;
    if ((request as { watchAd?: boolean } | undefined)?.watchAd) {
      EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost);
      FriendModule.Ins.updateWatchedAdNum(reply.watchedAdNum);
      FriendModule.Ins.updateWatchAdTime(reply.watchAdTime);
      CommonModule.Ins.dispatchEvent(CommonModuleEventType.CommonRewardViewRefreshAdvState);
      return;
    }
    FriendModule.Ins.updateSelfCanList(reply.capCans);
    FriendModule.Ins.updatePowerInfo(reply.powerInfo);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, undefined, undefined, { advConfig: doubling() });
  }

  BuyPowerRResponse({ powerInfo, clientCost, buyTimes }: Proto.BuyPowerR_Friend_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    FriendModule.Ins.buyTimes = buyTimes;
    FriendModule.Ins.updatePowerInfo(powerInfo);
  }

  PowerInfoPPush({ powerInfo }: Proto.PowerInfoP_Friend_S2C): void {
    FriendModule.Ins.updatePowerInfo(powerInfo);
  }

  GetPlayerCanInfoRResponse(reply: Proto.GetPlayerCanInfoR_Friend_S2C, args: unknown[]): void {
    if (reply.petCanInfo) FriendModule.Ins.GetPlayerCanInfoRResponse(reply, args);
  }

  // --- records of fights for dishes

  GetCanRecordsRResponse({ records }: Proto.GetCanRecordsR_Friend_S2C): void {
    FriendModule.Ins.records = records;
  }

  ReadCanRecordRResponse({ info }: Proto.ReadCanRecordR_Friend_S2C): void {
    FriendModule.Ins.updateRecordInfo(info);
  }

  DelCanRecordRResponse(): void {
    FriendModule.Ins.records = null;
  }

  /** Somebody has caught the player, or he is free again. */
  PetMasterPPush({ master }: Proto.PetMasterP_Friend_S2C): void {
    FriendModule.Ins.updateMasterId(master ?? null);
    named('FriendPetModule')?.updateMaster(master);
    FriendModule.Ins.dispatchEvent(FriendEventType.PET_UPDATE);
  }

  NewCanRecordPPush({ records }: Proto.NewCanRecordP_Friend_S2C): void {
    FriendModule.Ins.addRecordList(records);
  }

  // --- mess

  GetDisturbInfoRResponse({ info }: Proto.GetDisturbInfoR_Friend_S2C, [request]: unknown[]): void {
    FriendModule.Ins.updateDisturbInfo(homeOf(request), info, FriendEventType.DisturbInfoUpdate);
  }

  DisturbRResponse(reply: Proto.DisturbR_Friend_S2C, [request]: unknown[], id: number): void {
    const playerId = homeOf(request);
    if (reply.err === HOME_CHANGED) {
      const again = new Proto.GetDisturbInfo_Friend_C2S({ playerId });
      return this.GetDisturbInfoRequest(again, [again]);
    }
    if (reply.err > 0) return this._s.showError(this._m, id, reply.err);
    const kind = newKind(playerId, reply.beDisturbFlag);
    if (kind) FriendModule.Ins.updateDisturbInfo(playerId, reply, FriendEventType.DisturbRResponse, kind);
    else FriendModule.Ins.updateDisturbInfo(playerId, reply, FriendEventType.DisturbInfoUpdate);
    FriendModule.Ins.updatePowerInfo(reply.powerInfo);
    FriendModule.Ins.handleCacheDisturbOrClientReward(false, reply.clientReward);
  }

  /** The answer says nothing of power: what the cleaning has cost is known here, too. */
  ClearHomeRResponse({ err, beDisturbFlag, enviromentHp, clientReward }: Proto.ClearHomeR_Friend_S2C, [home]: unknown[], id: number): void {
    const playerId = Number(home) || ownId();
    const mess = { beDisturbFlag, enviromentHp };
    if (err === HOME_CHANGED) {
      FriendModule.Ins.updateDisturbInfo(playerId, mess, FriendEventType.DisturbInfoUpdate);
      return PopMgr.Ins.show(i18n('该家园已被他人全部去清理了'));
    }
    if (err > 0) return this._s.showError(this._m, id, err);
    const left = new Set(messIn(beDisturbFlag).map(([kind]) => kind));
    const known = FriendModule.Ins.getDisturbInfoByPlayerId(playerId)?.beDisturbFlagDic.getKeys() ?? [];
    const cleared = List.fromValues([...known].filter((kind) => !left.has(kind)));
    FriendModule.Ins.updateDisturbInfo(playerId, mess, FriendEventType.ClearHomeRResponse, cleared);
    const { power = 0, recoverDt = 0 } = FriendModule.Ins.powerInfo ?? {};
    FriendModule.Ins.updatePowerInfo(new Proto.PowerInfo_Friend_S2C({
      power: Math.max(power - ConstLO.number('FriendClearHomeUsePower'), 0),
      recoverDt: recoverDt || serverTime(),
    }));
    FriendModule.Ins.handleCacheDisturbOrClientReward(false, clientReward);
  }

  /** In the player's home, or in the one that he looks at. */
  DisturbPPush({ info, userName, playerId = ownId() }: Proto.DisturbP_Friend_S2C): void {
    const kind = newKind(playerId, info.beDisturbFlag);
    FriendModule.Ins.updateDisturbInfo(playerId, info, FriendEventType.DisturbRResponse, kind);
    if (playerId !== ownId()) return;
    PopMgr.Ins.show(kind ? i18n`${userName}正对您的家园进行捣乱` : i18n`${userName}帮您打扫了家园`);
  }
}

const ownId = (): number => PlayerModule.Ins.playerInfo?.playerId ?? 0;
const homeOf = (request: unknown): number => (request as { playerId?: number } | undefined)?.playerId ?? ownId();

/** What wasn't there before; 0 when all of it was. */
function newKind(playerId: number, flag: string): Proto.FriendDisturbType_Friend_Enum | 0 {
  const known = FriendModule.Ins.getDisturbInfoByPlayerId(playerId)?.beDisturbFlagDic;
  return messIn(flag).find(([kind]) => !known?.contains(kind))?.[0] ?? 0;
}

function doubling(): RewardAdConfig {
  const [advWatchMaxTimes = 0, advWatchCd = 0] = ConstLO.json<number[]>('FriendOpenCanAdTimes') ?? [];
  return {
    advWatchMaxTimes,
    advWatchCd,
    ad_position: ADV_FUNTION_NAME.FriendCanReward,
    advTipsTxt: '观看后本次收益双倍',
    getCurAdvWatchTimes: () => FriendModule.Ins.watchAdNum,
    getLastWatchAdvDt: () => FriendModule.Ins.watchAdDt,
  };
}
