import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { PlayerModule } from '#client/module/player/PlayerModule';

/** The card of a player, or the own one. */
export function showPlayer(playerId?: number): void {
  if (!playerId) return;
  if (playerId === PlayerModule.Ins.playerInfo?.playerId) openView('PlayerInfoPanel');
  else openView('OtherPlayerInfoPanel', UILayerType.View, { playerId, blockArrest: false });
}
