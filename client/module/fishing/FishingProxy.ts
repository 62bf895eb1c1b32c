import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingDefine } from '#client/proxy/define/FishingDefine';
import type * as Proto from '#client/proxy/proto/FishingProto';

type Caller = { isSilent?: boolean } | undefined;

/** Casts, fish, gear, grounds and the hand book of fishing. */
@RefClass
export class FishingProxy extends BaseProxy(FishingDefine) {
  static get Ins() {
    return single(this);
  }

  constructor() {
    super();
    // It tells by itself why nothing bites.
    this.hearRefusals('FishingR');
  }

  GetFishingSystemInfoRResponse(reply: Proto.GetFishingSystemInfoR_Fishing_S2C): void {
    FishingModule.Ins.initInfo(reply);
  }

  FishingRResponse(reply: Proto.FishingR_Fishing_S2C): void {
    // A repeated answer was paid for once.
    const { cast } = FishingModule.Ins;
    if (reply.fishingInfo && !cast.reply && !cast.isKnown(reply.fishingInfo)) EntityDataParser.Ins.handleClientRewardAndCost(null, reply.clientCost);
    FishingModule.Ins.updateFishingResult(reply);
  }

  KeepFishRResponse({ fish, sold, clientReward }: Proto.KeepFishR_Fishing_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null, false);
    FishingModule.Ins.changeFish([fish], sold);
  }

  SellFishRResponse({ uuids, clientReward }: Proto.SellFishR_Fishing_S2C, [caller]: [Caller]): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null, !caller?.isSilent);
    FishingModule.Ins.changeFish([], uuids);
  }

  ChangeBaitRResponse({ fishingInfo }: Proto.ChangeBaitR_Fishing_S2C): void {
    FishingModule.Ins.updateInfo(fishingInfo);
  }

  ChangeGroundRResponse({ fishingInfo }: Proto.ChangeGroundR_Fishing_S2C): void {
    FishingModule.Ins.updateInfo(fishingInfo);
    FishingModule.Ins.enterGround(fishingInfo.sceneId);
  }

  FishingBreakthroughRResponse({ fishingInfo }: Proto.FishingBreakthroughR_Fishing_S2C): void {
    FishingModule.Ins.updateInfo(fishingInfo);
  }

  BuyFishPowerRResponse({ fishingInfo, clientCost }: Proto.BuyFishPowerR_Fishing_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    FishingModule.Ins.updateInfo(fishingInfo);
  }

  UpGradeFishEquipRResponse({ fishEquip, clientCost }: Proto.UpGradeFishEquipR_Fishing_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    FishingModule.Ins.updateEquip(fishEquip);
  }

  /** The caller's first value hears of the new attributes. */
  RefreshFishEquipRResponse(reply: Proto.RefreshFishEquipR_Fishing_S2C, [done]: [((reply: Proto.RefreshFishEquipR_Fishing_S2C) => void) | undefined]): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, reply.clientCost);
    FishingModule.Ins.updateEquip(reply.fishEquip);
    done?.(reply);
  }

  SaveFishEquipRResponse({ fishEquip }: Proto.SaveFishEquipR_Fishing_S2C): void {
    FishingModule.Ins.updateEquip(fishEquip);
  }

  ActivateFishHandBookRResponse({ historyInfo }: Proto.ActivateFishHandBookR_Fishing_S2C): void {
    FishingModule.Ins.activated(historyInfo);
  }

  FishingInfoPPush({ fishingInfo, newFish }: Proto.FishingInfoP_Fishing_S2C): void {
    FishingModule.Ins.updateInfo(fishingInfo);
    if (newFish?.length) FishingModule.Ins.changeFish(newFish);
  }
}
