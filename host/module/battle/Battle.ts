/*
 * Sends battles that were already fought to the player once more, looked up by their uuids.
 */
import { BattleDefine } from '#client/proxy/define/BattleDefine';
import { SBattleResultP_Battle_S2C } from '#client/proxy/proto/BattleProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { demand, unused } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { findBattle } from '#host/module/battle/battles';

const MOST_AT_ONCE = 5;

/** Battles come as the answer to requests of the modes; here they can be seen again. */
export const Battle = serverModule(BattleDefine, {
  BattlePlayBack(player, { uuids = [], clientKey = '' }) {
    // An empty list is refused just like one that is too long.
    demand(uuids.length > 0 && uuids.length <= MOST_AT_ONCE, ErrorCode.BadValue);
    for (const uuid of uuids) {
      const battle = findBattle(player.game, uuid);
      demand(battle, ErrorCode.BadValue);
      // The battles go out as pushes, and the reply itself stays empty. Each carries the key that
      // the client sent with its request.
      player.push(SBattleResultP_Battle_S2C, { battle: Object.assign(battle, { clientKey }) });
    }
    return {};
  },
  BattleEnd: unused,
  ChallengePlayer: unused,
});
