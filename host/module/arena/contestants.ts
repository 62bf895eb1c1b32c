import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { needsOf } from '#client/rules/unlock';
import { rankingOf } from '#host/game/rankings';
import type { Realm } from '#host/game/Realm';
import type { Placed } from '#host/store/Board';

const EVERYBODY = 1e6;

/** Those of a server who have got far enough for an arena, by their fight power, the strongest first. */
export function contestants(realm: Realm, module: MODULE_Common_Enum): Placed[] {
  const passed = needsOf(UnlockLO.get(module)?.condition ?? []).find(({ requirement }) => requirement === 'section')?.value ?? 0;
  const farEnough = new Set(rankingOf(realm, Ranking.RankingTypeHangUpSection).between(passed + 1, Infinity, EVERYBODY).map(({ member }) => member));
  return rankingOf(realm, Ranking.RankingTypeFightCap).all().filter(({ member }) => farEnough.has(member));
}
