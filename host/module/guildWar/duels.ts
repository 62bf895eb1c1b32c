/*
 * Fights a route as a chain of duels: the winner stays and meets the next of the other side, until
 * one side has nobody left. Each successful call of fightOn adds one duel to the match, and the
 * next call reads from those duels who has fallen and with what life the winner goes on. A duel
 * stores ids, starting lives, seed and outcome but no blows, so repeatDuel runs it through the
 * same fightOut that decided it.
 */
import { ConstLO } from '#client/config/ConstLO';
import { EBattleResult_Battle_Enum as Result, EBattleSide_Battle_Enum as Camp, EBattleType_Battle_Enum as Type } from '#client/proxy/proto/BattleProto';
import { BattleVo, type BattleTeamVo } from '#client/rules/battle/BattleVo';
import { fight } from '#client/rules/battle/fight';
import { battleTeam } from '#client/rules/battle/team';
import { ROUTES } from '#client/rules/guildWar';
import type { Game } from '#host/game/Game';
import { newSeed } from '#host/game/luck';
import { onRoute, placeOf, spared } from '#host/module/guildWar/lineups';
import { matchesOf, teamId, teamsOf, type Duel, type Lives, type Match } from '#host/module/guildWar/war';
import { baseInfo } from '#host/module/player/cards';

const CAMPS = [Camp.EBattleSideAttack, Camp.EBattleSideDefence] as const;

/** Fights the next duel of a route; false when it's decided. */
export function fightOn(game: Game, match: Match, route: number): boolean {
  // Routes count from 1, the arrays by route from 0.
  const duels = match.duels[route - 1]!;
  const fallen = new Set(duels.map((duel) => duel.ids[loserOf(duel)]));
  // Who has no team isn't there.
  const next = match.sides.map((side) => onRoute(side, route).find((id) => !fallen.has(id) && teamsOf(game).get(teamId(match.round, id))));
  if (next[0] === undefined || next[1] === undefined) {
    // A duel always leaves its winner standing, so null comes about only where neither side had
    // anybody with a team on this route.
    match.won[route - 1] = next[0] !== undefined ? 0 : next[1] !== undefined ? 1 : null;
    return false;
  }
  const ids = next as [number, number];
  const begin = ids.map((id, side) => standing(game, match, route, id, side)) as [Standing, Standing];
  const duel: Duel = { ids, lives: [begin[0].lives, begin[1].lives], before: [begin[0].power, begin[1].power], after: [0, 0], seed: newSeed(game), rest: {} };
  const { left } = fightOut(game, match.round, duel);
  // Measured against the full life of the locked team, not against what he began this duel with:
  // 450 left of 1000 is 0.45, even if he came in with 600.
  const powers = ids.map((id, side) => sum(left[side]!) / sum(teamsOf(game).get(teamId(match.round, id))!.lives));
  // At the last round more life decides. Nobody leaves who hasn't lost, and nobody wins without getting a little tired.
  const winner = powers[0]! > powers[1]! ? 0 : 1;
  // An untouched winner goes from 100 to 99, and one with 0.2 per cent left still gets 1. It must
  // stay above 0, because loserOf tells the winner by that; the loser keeps his 0.
  duel.after[winner] = Math.max(1, Math.min(duel.before[winner] - 1, Math.round(powers[winner]! * 100)));
  duel.rest = left[winner]!;
  duels.push(duel);
  return true;
}

export const loserOf = ({ after }: Duel): 0 | 1 => (after[0] > 0 ? 1 : 0);

type Standing = { lives: Lives; power: number };

/** The winner goes on with what he has left; whoever is fresh has been spared by lightning, or not. */
function standing(game: Game, match: Match, route: number, id: number, side: number): Standing {
  const last = match.duels[route - 1]!.at(-1);
  // Losers are filtered out before, so whoever was in the last duel on this side has won it.
  if (last?.ids[side] === id) return { lives: last.rest, power: last.after[side]! };
  const share = spared(match.sides[side]!.struck[route - 1]!);
  const whole = Object.entries(teamsOf(game).get(teamId(match.round, id))!.lives);
  // With a share of 0.9 a life of 1001 becomes 901 and the power 90.
  return { lives: Object.fromEntries(whole.map(([place, life]) => [place, Math.ceil(life * share)])), power: Math.round(share * 100) };
}

/** The same duel again, blow by blow. */
function fightOut(game: Game, round: number, { ids, lives, seed }: Duel): { battle: BattleVo; left: Lives[] } {
  const battle = Object.assign(new BattleVo(), { battleType: Type.EBattleTypeBattleBack, seed, maxRound: ConstLO.number('BattleRound') });
  ids.forEach((id, side) => battle.teams.add(teamWith(game, round, id, CAMPS[side]!, lives[side]!)));
  fight(battle);
  const left = battle.teams.map(({ entities }, side) => Object.fromEntries(entities.flatMap(({ entityId }) => {
    // Entity 2103 stands on place 3. Helpers called during the fight have no starting life under
    // their place and are dropped, as are the dead.
    const [place, life] = [placeOf(entityId), Math.ceil(battle.entityLifeResult.getValue(entityId) ?? 0)];
    return lives[side]![place] && life > 0 ? [[place, life]] : [];
  })));
  return { battle, left };
}

function teamWith(game: Game, round: number, id: number, camp: Camp, lives: Lives): BattleTeamVo {
  const { places, summoner } = teamsOf(game).get(teamId(round, id))!;
  const standingOnes = Object.entries(places).filter(([place]) => lives[Number(place)]);
  // The life goes into a copy, so the stored team stays as it was locked for later duels and
  // repeats.
  return battleTeam(camp, Object.fromEntries(standingOnes.map(([place, contender]) => [place, { ...contender, startLife: lives[Number(place)] }])), summoner);
}

const sum = (lives: Lives): number => Object.values(lives).reduce((all, life) => all + life, 0);

// --- to be seen again

/** `war_3-100004_2_0`: match, route and place among its duels. */
export const duelUuid = ({ id }: Match, route: number, index: number): string => `war_${id}_${route}_${index}`;

export function repeatDuel(game: Game, uuid: string): BattleVo | null {
  const [kind, matchId = '', route, index] = uuid.split('_');
  const match = kind === 'war' ? matchesOf(game).get(matchId) : null;
  // Until the whole match is judged no duel can be seen, and an unknown route or index gives null.
  const duel = match?.isFought && ROUTES.some((each) => each === Number(route)) ? match.duels[Number(route) - 1]![Number(index)] : undefined;
  if (!match || !duel) return null;
  const { battle } = fightOut(game, match.round, duel);
  duel.ids.forEach((id, side) => (battle.teams[side]!.baseInfo = baseInfo(game, id)));
  // Told from the side of the attacker, who is always side 0.
  return Object.assign(battle, { uuid, result: loserOf(duel) === 1 ? Result.EBattleResultWin : Result.EBattleResultLose });
}
