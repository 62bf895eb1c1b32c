/*
 * Plays a series of battles between two fixed teams and counts how they end. Every battle is a new
 * `BattleVo` with its own seed, so the same arguments repeat the same series.
 */
import { EBattleResult_Battle_Enum, EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { fight } from '#client/rules/battle/fight';
import { battleTeam, type Contender } from '#client/rules/battle/team';

export type Team = Readonly<Record<number, Contender>>;
/**
 * The first three add up to the number of battles; `rounds` is the sum over all of them, not an
 * average.
 */
export type Score = { attack: number; defence: number; draws: number; rounds: number };

const { EBattleSideAttack, EBattleSideDefence } = EBattleSide_Battle_Enum;

type Rules = { times: number; seed: number; maxRound?: number; watch?: (battle: BattleVo) => void };

/** Fights the same two teams so often, each time with the next seed. */
export function playMatch(attack: Team, defence: Team, { times, seed, maxRound = 0, watch }: Rules): Score {
  const score = { attack: 0, defence: 0, draws: 0, rounds: 0 };
  const teams = [battleTeam(EBattleSideAttack, attack), battleTeam(EBattleSideDefence, defence)] as const;
  for (let time = 0; time < times; time++) {
    // Seed 7 with three times fights under 7, 8 and 9.
    const battle = Object.assign(new BattleVo(), { seed: seed + time, maxRound });
    battle.teams.add(teams[0]).add(teams[1]);
    fight(battle);
    // The result is seen from the attacker's side; whatever is neither a win nor a loss counts as
    // a draw.
    if (battle.result === EBattleResult_Battle_Enum.EBattleResultWin) score.attack++;
    else if (battle.result === EBattleResult_Battle_Enum.EBattleResultLose) score.defence++;
    else score.draws++;
    score.rounds += battle.rounds.length;
    // Called after the fight, when result and rounds are complete.
    watch?.(battle);
  }
  return score;
}
