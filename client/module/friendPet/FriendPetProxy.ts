import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { BattleModule } from '#client/module/battle/BattleModule';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import { FriendPetDefine } from '#client/proxy/define/FriendPetDefine';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type * as Proto from '#client/proxy/proto/FriendPetProto';

/** Players who work in the kitchens of others. */
@RefClass
export class FriendPetProxy extends BaseProxy(FriendPetDefine) {
  static get Ins() {
    return single(this);
  }

  constructor() {
    super();
    this.hearRefusals('GetRecordsR', 'GetPetMailListR', 'DelPetMailR');
  }

  GetFriendPetInfoRResponse(reply: Proto.GetFriendPetInfoR_FriendPet_S2C): void {
    FriendPetModule.Ins.updateAll(reply);
  }

  SelectPetListRResponse({ petList }: Proto.SelectPetListR_FriendPet_S2C, [show]: unknown[]): void {
    (show as ((list: Iterable<Proto.SelectPet_FriendPet_S2C>) => void) | undefined)?.(petList);
  }

  GetRevengeListRResponse({ petList }: Proto.GetRevengeListR_FriendPet_S2C, [show]: unknown[]): void {
    (show as ((list: Iterable<Proto.SelectPet_FriendPet_S2C>) => void) | undefined)?.(petList);
  }

  /** `done` closes the list of those who could be caught; `playerId` is who has been. */
  CatchPetRResponse(reply: Proto.CatchPetR_FriendPet_S2C, [done, playerId]: unknown[]): void {
    FriendModule.Ins.updatePowerInfo(reply.powerInfo);
    FriendPetModule.Ins.updateMaster(reply.master);
    FriendPetModule.Ins.updatePetInfos(reply.petInfos);
    (done as (() => void) | undefined)?.();
    if (reply.clientReward) EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, null, false);
    if (reply.isWin) FriendPetModule.Ins.caught(playerId as number);
  }

  RebelRResponse({ isWin, powerInfo, master, clientReward }: Proto.RebelR_FriendPet_S2C): void {
    FriendModule.Ins.updatePowerInfo(powerInfo);
    FriendPetModule.Ins.updateMaster(master);
    if (!isWin) return;
    BattleModule.Ins.afterBattle(EBattleType_Battle_Enum.EBattleTypeFriend, () => {
      PopMgr.Ins.show(i18n('自由了！围裙还给他，工钱带回家'));
      if (clientReward) EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
    });
  }

  ReleasePetRResponse({ petInfos, endWorkList }: Proto.ReleasePetR_FriendPet_S2C): void {
    FriendPetModule.Ins.updatePetInfos(petInfos);
    FriendPetModule.Ins.updateEndWorkList(endWorkList);
  }

  GetCurWorkRewardsRResponse({ petInfos, clientReward }: Proto.GetCurWorkRewardsR_FriendPet_S2C): void {
    FriendPetModule.Ins.updatePetInfos(petInfos);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  GetWorkRewardsRResponse({ endWorkList, clientReward }: Proto.GetWorkRewardsR_FriendPet_S2C): void {
    FriendPetModule.Ins.updateEndWorkList(endWorkList);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  GetRecordsRResponse(reply: Proto.GetRecordsR_FriendPet_S2C, [show]: unknown[]): void {
    if (typeof show === 'function') show(reply);
  }

  // --- letters

  GetPetMailListRResponse({ err, mailList }: Proto.GetPetMailListR_FriendPet_S2C, _args: unknown[], id: number): void {
    if (err > 0) this._s.showError(this._m, id, err);
    else FriendPetModule.Ins.updateMailByList(mailList, true);
  }

  ReadPetMailRResponse({ mail }: Proto.ReadPetMailR_FriendPet_S2C): void {
    if (mail) FriendPetModule.Ins.updateMailByList([mail]);
    else FriendPetModule.Ins.markRead();
  }

  DelPetMailRResponse({ err, delList }: Proto.DelPetMailR_FriendPet_S2C, _args: unknown[], id: number): void {
    if (err > 0) this._s.showError(this._m, id, err);
    else FriendPetModule.Ins.delMailByList(delList);
  }

  // --- what happens by itself

  NewMailPPush({ mail }: Proto.NewMailP_FriendPet_S2C): void {
    FriendPetModule.Ins.updateMailByList([mail]);
  }

  WorkEndPPush({ workEnd }: Proto.WorkEndP_FriendPet_S2C): void {
    FriendPetModule.Ins.onWorkEndPPush(workEnd);
  }

  WorkNewRecordPPush({ playerId, record }: Proto.WorkNewRecordP_FriendPet_S2C): void {
    FriendPetModule.Ins.addInteractRecord(playerId, record);
  }
}
