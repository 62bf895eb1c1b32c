/*
 * Measures how fast the battle rules run, in battles and in actions per second of processor time.
 * Teams are drawn once from a fixed seed, a first pass warms up fighting and encoding, and then
 * the same battles are fought in each try. Only fighting is timed, not the encoding.
 */
import { encode } from '#client/extension/stream/codec';
import { SBattle_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleVo, type BattleTeamVo } from '#client/rules/battle/BattleVo';
import { fight } from '#client/rules/battle/fight';
import { writeBattle } from '#client/rules/battle/record';
import { battleTeam } from '#client/rules/battle/team';
import { chosen, seeded } from '#client/rules/random';
import '#host/collectGarbage';
import { heroAt } from '#client/rules/battle/lineup';
import { heroCode } from '#content/tables/hero/codes';
import { HEROES } from '#content/tables/hero/roster';
import { cpuTime } from '#tests/bench/cpuTime';
import { loadContent } from '#tools/content/load';

const MAX_ROUND = 20;
/** Nobody falls before the last round. */
const LIFE_FACTOR = 100;
const TEAMS = 40;
const BATTLES = 300;
const TRIES = 20;

/** Five against five, all skills of the highest stage, record on. The fastest try counts. */
export function benchBattles(): { battlesPerSecond: number; actionsPerSecond: number } {
  loadContent();
  const random = seeded(1);
  const team = (camp: number): BattleTeamVo =>
    battleTeam(camp, Object.fromEntries([1, 2, 3, 4, 5].map((place) => {
      const hero = heroAt(heroCode(chosen(HEROES, random).family, 15), 300);
      hero.attributes[EAttrType_Battle_Enum.Life]! *= LIFE_FACTOR;
      return [place, hero];
    })));
  // With 40 pairs and 300 battles the pairs are reused: seed 41 takes pair 1, and the first 20
  // pairs fight eight times, the others seven.
  const pairs = Array.from({ length: TEAMS }, () => [team(1), team(2)] as const);
  // A host that is warm has sent many records.
  for (let seed = 0; seed < BATTLES; seed++) encode(SBattle_BattleDef_S2C, writeBattle(fought(pairs, seed).battle));
  const tries = Array.from({ length: TRIES }, () => fightAll(pairs));
  // The slower tries contain more disturbance, such as compilation or garbage collection, so an
  // average would be less steady.
  const { seconds, actions } = tries.reduce((best, next) => (next.seconds < best.seconds ? next : best));
  return { battlesPerSecond: Math.round(BATTLES / seconds), actionsPerSecond: Math.round(actions / seconds) };
}

function fought(pairs: readonly (readonly BattleTeamVo[])[], seed: number): { battle: BattleVo; steps: number } {
  const battle = Object.assign(new BattleVo(), { seed, maxRound: MAX_ROUND });
  battle.teams.push(...pairs[seed % pairs.length]!);
  return { battle, steps: fight(battle).step };
}

function fightAll(pairs: readonly (readonly BattleTeamVo[])[]): { seconds: number; actions: number } {
  let actions = 0;
  const seconds = cpuTime(() => {
    for (let seed = 0; seed < BATTLES; seed++) {
      const { battle, steps } = fought(pairs, seed);
      // Each round begins with a step in which nobody acts.
      actions += steps - MAX_ROUND;
      // Fewer rounds would make the subtraction above wrong, which takes off 20 steps for each
      // battle: 220 steps count as 200 actions only if all 20 rounds were fought.
      if (battle.rounds.length < MAX_ROUND) throw new Error(`battle ${seed} ended in round ${battle.rounds.length}`);
    }
  });
  return { seconds, actions };
}
