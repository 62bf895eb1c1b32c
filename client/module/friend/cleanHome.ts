import { ConstLO } from '#client/config/ConstLO';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { GetDisturbInfo_Friend_C2S } from '#client/proxy/proto/FriendProto';

/** In a messy home nobody eats. Before anything is known of the mess, it is only asked for: it costs nothing to look. `then`: what the host is asked for next. */
export function cleanHome(then?: () => void): void {
  const { playerId } = PlayerModule.Ins.playerInfo!;
  if (!FriendModule.Ins.getMyDisturbInfo()) {
    const request = new GetDisturbInfo_Friend_C2S({ playerId });
    return FriendProxy.Ins.GetDisturbInfoRequest(request, [request]);
  }
  if (!FriendModule.Ins.isPowerEnough(ConstLO.number('FriendClearHomeUsePower'))) return;
  FriendProxy.Ins.ClearHomeRequest({ playerId }, [playerId]);
  then?.();
}
