import { UnlockLO } from '#client/config/lo/UnlockLO';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { needsOf } from '#client/rules/unlock';
import { rankingOf } from '#host/game/rankings';
import type { Realm } from '#host/game/Realm';
import { isRobot } from '#host/game/robots';
import { powerFor } from '#host/module/battleFormation/BattleFormation';
import type { Placed } from '#host/store/Board';

const EVERYBODY = 1e6;
/** So many sections before fights open, neighbours practise already: else whoever has just begun would be the weakest of all. */
export const PRACTICE = 40;

/** Those of a server who have got far enough for an arena, by the power of the teams that they send there, the strongest first. Looking up a player's team takes time: `isAsked` leaves out whom nobody needs. `missing`: so many sections some may still lack. */
export function contestants(realm: Realm, module: MODULE_Common_Enum, isAsked = (_member: number): boolean => true, missing = 0): Placed[] {
  const passed = needsOf(UnlockLO.get(module)?.condition ?? []).find(({ requirement }) => requirement === 'section')?.value ?? 0;
  const farEnough = new Set(rankingOf(realm, Ranking.RankingTypeHangUpSection).between(passed + 1 - missing, Infinity, EVERYBODY).map(({ member }) => member));
  return rankingOf(realm, Ranking.RankingTypeFightCap).all().filter(({ member }) => farEnough.has(member) && isAsked(member))
    .map((placed) => (isRobot(placed.member) ? placed : { ...placed, score: powerFor(realm.game.player(placed.member)!, module) }))
    .sort((a, b) => b.score - a.score);
}
