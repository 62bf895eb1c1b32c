import { UnlockLO } from '#client/config/lo/UnlockLO';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendViewType } from '#client/module/friend/types/FriendViewType';
import type { FriendRow } from '#client/module/friend/window/FriendViewItemComponent';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { FriendInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { needsOf } from '#client/rules/unlock';

/** Whom the window lists. The player himself sits in front of his friends. */
export function friendRows(viewType: FriendViewType): FriendRow[] {
  const { friendList, recommendList, requestList, searchList } = FriendModule.Ins;
  const lists = {
    [FriendViewType.Friend]: friendList,
    [FriendViewType.Recommend]: recommendList,
    [FriendViewType.Request]: requestList,
    [FriendViewType.Search]: searchList,
    [FriendViewType.WxGame]: [],
  };
  const rows = [...lists[viewType]].map((vo): FriendRow => ({ vo, viewType }));
  return viewType === FriendViewType.Friend ? [ownRow(), ...rows.sort(byPresence)] : rows;
}

/** Who is there comes first, then whoever left last. */
function byPresence({ vo: a }: FriendRow, { vo: b }: FriendRow): number {
  const left = ({ baseInfo }: FriendInfo_Friend_S2C): number => baseInfo.offlineTime || Infinity;
  return left(a) === left(b) ? b.baseInfo.fightCap - a.baseInfo.fightCap : left(b) - left(a);
}

function ownRow(): FriendRow {
  const { playerId, name, avatar, fightCap, level } = PlayerModule.Ins.playerInfo!;
  const riskLayer = HangUpModule.Ins.challengeInfo?.sectionId ?? 1;
  const condition = UnlockLO.get(Module.FriendPet)?.condition;
  return {
    vo: new FriendInfo_Friend_S2C({ baseInfo: new BaseInfo_GameDef_S2C({ playerId, name, avatar, fightCap, level, riskLayer }) }),
    viewType: FriendViewType.Friend,
    ext: { unlock: UnlockMgr.Ins.checkPass(Module.FriendPet).allow, unlockId: condition ? needsOf(condition)[0]?.value ?? 0 : 0 },
  };
}
