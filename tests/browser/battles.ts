import { encode } from '#client/extension/stream/codec';
import { SBattle_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { fight } from '#client/rules/battle/fight';
import { heroAt } from '#client/rules/battle/lineup';
import { writeBattle } from '#client/rules/battle/record';
import { battleTeam, type Contender } from '#client/rules/battle/team';
import { chosen, seeded } from '#client/rules/random';
import { heroCode } from '#content/tables/hero/codes';
import { HEROES } from '#content/tables/hero/roster';
import { loadContent } from '#tools/content/load';

/** The records of so many battles of random heroes, as they travel. Runs in Node.js and in a page. */
export function fightBattles(count: number): Uint8Array[] {
  loadContent();
  const random = seeded(11);
  const team = (): Record<number, Contender> =>
    Object.fromEntries([1, 2, 3, 4, 5].map((place) => [place, heroAt(heroCode(chosen(HEROES, random).family, 15), 300)]));
  return Array.from({ length: count }, (_, seed) => {
    const battle = Object.assign(new BattleVo(), { seed, maxRound: 15 });
    battle.teams.add(battleTeam(1, team())).add(battleTeam(2, team()));
    fight(battle);
    return encode(SBattle_BattleDef_S2C, writeBattle(battle));
  });
}
