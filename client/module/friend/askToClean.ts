import { ConstLO } from '#client/config/ConstLO';
import { i18n } from '#client/extension/i18n/i18n';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonTipsDialog } from '#client/module/common/CommonTipsDialog';
import { TipsAnswer } from '#client/module/common/types';
import { FriendModule } from '#client/module/friend/FriendModule';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { GetDisturbInfo_Friend_C2S } from '#client/proxy/proto/FriendProto';
import { FriendProxy } from '#client/proxy/proxy/FriendProxy';
import { HAM } from '#client/rules/friends';

/** In a messy home nobody eats. Before anything is known of the mess, it is only asked for: it costs nothing to look. */
export function askToClean(done?: () => void): void {
  const playerId = PlayerModule.Ins.playerInfo!.playerId;
  if (!FriendModule.Ins.getMyDisturbInfo()) {
    const request = new GetDisturbInfo_Friend_C2S({ playerId });
    return FriendProxy.Ins.GetDisturbInfoRequest(request, [request]);
  }
  UIMgr.Ins.open(CommonTipsDialog, UILayerType.Tooltip, {
    customTips: i18n('您的家园遭到Ta人的严重破坏，'),
    costTips: i18n('，进行清理修复家园？\n(家园环境度不满100%时，将会影响料理抢夺！)'),
    cost: [[...HAM, ConstLO.number('FriendClearHomeUsePower')]],
    clickCB: ({ type }: { type: TipsAnswer }) => {
      if (type !== TipsAnswer.Confirm || !FriendModule.Ins.isPowerEnough(ConstLO.number('FriendClearHomeUsePower'))) return;
      FriendProxy.Ins.ClearHomeRequest({ playerId }, [playerId]);
      done?.();
    },
  });
}
