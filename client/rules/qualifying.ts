import { ConstLO } from '#client/config/ConstLO';
import { QualifyingIsRewardLO } from '#client/config/lo/QualifyingIsRewardLO';
import type { RewardTriple } from '#client/config/RewardList';
import { incomeOf } from '#client/rules/income';
import { DAY_SECONDS } from '#client/rules/serverDate';

/** Matches that a day brings, how many can be bought, and how long the windows stay open. */
export const QUALIFYING = { times: 5, bought: 5, seconds: 15 };
/** Nothing gathers for longer. */
const LONGEST = DAY_SECONDS;
const STEP = 600;
/** Of what the three arenas pay on a day. */
const SHARE = 0.1;

/** The season of a moment; between two of them are days of rest. */
export function qualifyingSeason(now: number): { begins: number; ends: number; next: number; rests: boolean } {
  const [first = 0, days = 0, between = 0] = ConstLO.json<number[]>('ServerQualifyingDt') ?? [];
  const length = Math.max(1, days + between) * DAY_SECONDS;
  const begins = first + Math.floor((now - first) / length) * length;
  const ends = begins + days * DAY_SECONDS;
  return { begins, ends, next: begins + length, rests: now >= ends };
}

/** What has gathered since then; it comes in steps, so that nothing is lost to rounding. */
export function gatheredRewards(level: number, section: number, seconds: number): RewardTriple[] {
  const part = Math.floor(Math.min(Math.max(seconds, 0), LONGEST) / STEP) * (STEP / DAY_SECONDS);
  const daily = QualifyingIsRewardLO.get(level)?.rewards.triples ?? [];
  const own = daily.map(([type, code, num]): RewardTriple => [type, code, Math.floor(num * part)]);
  return [...own, ...incomeOf('arenas', section, SHARE * part)].filter(([, , num]) => num > 0);
}
