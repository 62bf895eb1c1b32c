/*
 * Settles one fight between two players from start to finish. The standings of both are read
 * first, the battle is fought out, and the stake drawn from their powers turns its result into
 * score changes. These go to the board of each side, and one shared record of the duel is kept for
 * both.
 */
import { scoreChanges, stakeFor, START_SCORE } from '#client/rules/arena';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import type { Player } from '#host/game/Player';
import type { Contest, Standing } from '#host/module/arena/Contest';
import { keepDuel } from '#host/module/arena/records';
import { fightOut, pairing } from '#host/module/battle/battles';
import { powerFor } from '#host/module/battleFormation/BattleFormation';
import { infoOf } from '#host/module/player/cards';

export type Outcome = { battle: BattleVo; grade: number; tGrade: number };

export function standingOf(contest: Contest, player: Player): Standing {
  // Somebody without a score on the board counts as having START_SCORE; a score of 0 stays 0.
  return { power: powerFor(player, contest.module), score: contest.board(player).scoreOf(player.id) ?? START_SCORE };
}

/** One attacks another, who need not be there. It changes the scores of both, and both remember it. */
export function contend(contest: Contest, attacker: Player, defender: Player, time = attacker.game.clock.now): Outcome {
  const [own, other] = [standingOf(contest, attacker), standingOf(contest, defender)];
  const battle = fightOut(attacker, pairing(attacker, defender, contest.module, contest.battleType));
  const changes = scoreChanges(battle.result, stakeFor(own.power, other.power));
  const keys = [attacker, defender].map((player, side) => {
    const pKey = [own, other][side]!.score;
    // No score falls below zero: with 5 points and a change of -8, rKey is 0.
    const rKey = Math.max(0, pKey + changes[side]!);
    contest.board(player).set(player.id, rKey);
    return { rKey, pKey };
  });
  keepDuel([attacker, defender], contest.module, {
    attackBaseInfo: infoOf(attacker),
    attackKeyStr: JSON.stringify(keys[0]),
    defenceBaseInfo: infoOf(defender),
    defenceKeyStr: JSON.stringify(keys[1]),
    result: battle.result,
    battleUuid: battle.uuid,
    time,
  });
  // Taken from the stored scores rather than from `changes`, so a loss cut off at zero is told as
  // it was: -5 in that case, not -8.
  const [grade, tGrade] = keys.map(({ rKey, pKey }) => rKey - pKey) as [number, number];
  return { battle, grade, tGrade };
}
