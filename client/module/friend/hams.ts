import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { FriendGoodsOperationType_Friend_Enum as Operation, FriendGoodsType_Friend_Enum as Goods } from '#client/proxy/proto/FriendProto';

/** Takes the hams that friends have sent, and sends them some in turn. False when neither is possible. */
export function swapHams(): boolean {
  const { Ins: friends } = FriendModule;
  const operations = [
    ...(friends.hasGift() ? [Operation.Take] : []),
    ...(friends.friendList.some(({ baseInfo }) => !friends.getGift(baseInfo.playerId)?.isGiven) ? [Operation.Give] : []),
  ];
  for (const operation of operations) FriendProxy.Ins.OperateFriendGoodsRequest({ type: Goods.FriendPokeBall, operation });
  return operations.length > 0;
}
