import { ItemLO } from '#client/config/lo/ItemLO';
import type { RewardList } from '#client/config/RewardList';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { BagDefine } from '#client/proxy/define/BagDefine';
import type * as Proto from '#client/proxy/proto/BagProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';

const BOXES: number[] = [Kind.EPropTypeRandomBox, Kind.EPropTypeSelectBox, Kind.EPropTypeFixedBox, Kind.EPropTypeCrystalTowerBox];

/** What a screen hands over when it opens several boxes of one kind. */
export type OpenedBoxes = {
  isUseCrystal?: boolean;
  useCount: number;
  useItemCode: number;
  rewardCallback(rewards: RewardList<BaseEntityDataLoader>, count: number, code: number): void;
};

/** The player's items. */
@RefClass
export class BagProxy extends BaseProxy(BagDefine) {
  static get Ins() {
    return single(this);
  }

  GetPlayerItemRResponse({ items }: Proto.GetPlayerItemR_Bag_S2C): void {
    BagModule.Ins.initItems(items);
  }

  ExpandEquipBagRResponse({ clientCost }: Proto.ExpandEquipBagR_Bag_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost, true);
  }

  UsePropRResponse(reply: Proto.UsePropR_Bag_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, reply.clientCost);
    const [used] = reply.clientCost.items;
    if (used && BOXES.includes(ItemLO.get(used.code)?.type ?? 0)) {
      NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.box, used.code, reply.clientReward);
    }
    BagModule.Ins.dispatchEvent(BagModuleEventType.UseBagItem, reply);
  }

  CompoundRResponse(reply: Proto.CompoundR_Bag_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, reply.clientCost);
    BagModule.Ins.dispatchEvent(BagModuleEventType.CompoundBagItem, reply);
  }

  SellPropRResponse({ clientReward, clientCost }: Proto.SellPropR_Bag_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost);
  }

  /** Whoever names a callback shows by himself what the boxes held. */
  UsePropBySortRResponse({ clientReward, clientCost }: Proto.UsePropBySortR_Bag_S2C, [boxes]: unknown[]): void {
    const { rewardCallback, useCount, useItemCode } = (boxes ?? {}) as Partial<OpenedBoxes>;
    const { Ins: parser } = EntityDataParser;
    parser.handleClientRewardAndCost(clientReward, clientCost, !rewardCallback);
    rewardCallback?.(parser.getRewardFromSClientReward(clientReward).rewardList, useCount!, useItemCode!);
  }

  UseRechargeBoxRResponse({ clientReward, clientCost }: Proto.UseRechargeBoxR_Bag_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost);
  }
}
