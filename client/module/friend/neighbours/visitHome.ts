import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { FriendHomelandMainViewOpenWay, type FriendHomelandListViewType } from '#client/module/friend/types/FriendViewType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** Whether a player who has got so far has a home. */
export const hasHome = (riskLayer = 0): boolean => riskLayer > 0 && UnlockMgr.Ins.checkPass(Module.FriendHome, false, { sectionId: riskLayer }).allow;

/** From the list of neighbours through the door of one of them. */
export function visitHome({ playerId, riskLayer }: { playerId: number; riskLayer: number }, selectListType: FriendHomelandListViewType): void {
  if (!hasHome(riskLayer)) return PopMgr.Ins.show(i18n('对方尚未解锁家园，无法进入'));
  UIMgr.Ins.close('FriendHomelandListView');
  openView('FriendHomelandMainView', UILayerType.View, { playerId, openWay: FriendHomelandMainViewOpenWay.L2R, selectListType });
}
