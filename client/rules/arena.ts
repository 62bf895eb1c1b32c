import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';

/** With so many points everybody begins a season. */
export const START_SCORE = 1000;
/** Tickets that a day brings, and how many can be bought. */
export const ARENA_TICKETS = { day: 5, bought: 10 };
/** What beating a much weaker rival brings, and a much stronger one. */
const [LEAST, MOST] = [10, 30];
/** How strong the rivals are beside the player, from a safe one to one who is worth three times the points. */
export const RIVALS = [0.7, 0.85, 1, 1.15, 1.3];
const [SAFE, DARING] = [RIVALS[0]!, RIVALS.at(-1)!];

/** What a victory brings: the stronger the rival, the more. One picks how much to dare. */
export function stakeFor(own: number, other: number): number {
  const stake = LEAST + ((other / Math.max(own, 1) - SAFE) / (DARING - SAFE)) * (MOST - LEAST);
  return Math.round(Math.min(MOST, Math.max(LEAST, stake)));
}

/** How a fight changes the scores of both sides. Whoever dares much loses little. */
export function scoreChanges(result: Result | 0, stake: number): [attacker: number, defender: number] {
  const loss = Math.round((LEAST + MOST - stake) / 2);
  if (result === Result.EBattleResultWin) return [stake, -Math.round(stake / 2)];
  return result === Result.EBattleResultLose ? [-loss, loss] : [0, 0];
}
