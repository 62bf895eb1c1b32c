import type { RewardTriple } from '#client/config/RewardList';
import { isInTown } from '#client/rules/arrivals';
import { chosen, drawn, type Random } from '#client/rules/random';

/** `t_pool`: what a draw may bring, by ten-thousandths; of several things in a group each comes as often. */
export type RecruitConfig = { t_const: { cost: RewardTriple[]; max_times: number }; t_pool: [chance: number, things: RewardTriple[]][] };

/** What a draw costs, and how many there are; what arrives at the client may lack either. */
export const recruitConstants = (config: RecruitConfig | null | undefined): Partial<RecruitConfig['t_const']> => config?.t_const ?? {};

/** `section`: how far the player has got in the campaign. */
export function drawRecruit({ t_pool }: Pick<RecruitConfig, 't_pool'>, section: number, random: Random): RewardTriple {
  const [, things] = drawn(t_pool, ([chance]) => chance, random)!;
  return chosen(things.filter((thing) => isInTown(thing, section)), random);
}
