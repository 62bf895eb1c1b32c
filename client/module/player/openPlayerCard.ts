import { JumpMgr } from '#client/core/manager/JumpMgr';
import { withClass } from '#client/extension/basecore/RefDecorator';
import type { BaseView } from '#client/extension/ui/BaseView';
import { PlayerModule } from '#client/module/player/PlayerModule';

/** Shows who somebody is. From the card that opens, he can't be caught, or visited, where that is said. */
export function openPlayerCard(playerId: number, { blockArrest = false, blockVisit = false } = {}): void {
  if (playerId === PlayerModule.Ins.playerInfo?.playerId) jumpTo('PlayerInfoPanel');
  else jumpTo('OtherPlayerInfoPanel', { playerId, blockArrest, blockVisit });
}

/** The cards show heads themselves, so they can't be imported here. */
function jumpTo(card: string, data?: object): void {
  withClass<BaseView>(card, (view) => JumpMgr.Ins.jumpTo(view, data));
}
