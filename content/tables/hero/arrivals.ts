import type { RewardTriple } from '#client/config/RewardList';
import { heroCode } from '#content/tables/hero/codes';
import { hero } from '#content/tables/values';

/** Who joins the team on the way, behind which section. The fox, whom the first recharge brings, isn't among them. */
export const FRIENDS: Record<number, number[]> = { 1: [40, 53], 2: [47, 55], 5: [39], 15: [15], 45: [2] };

/**
 * Who comes to town later than the pet shop, with the section of the campaign that calls him: hardly a day of the first three
 * weeks is without somebody new.
 */
const LATER: [section: number, family: number][] = [
  [55, 10], [65, 43], [78, 27], [90, 4], [102, 37], [114, 12], [126, 16], [138, 28], [150, 38], [160, 32], [168, 13], [176, 19], [184, 44],
  [192, 29], [200, 18], [207, 33], [213, 45], [220, 20], [226, 3], [231, 34], [236, 1], [241, 25], [247, 21], [254, 35], [261, 22], [268, 36],
  [275, 23],
];
/** Who comes late has grown on his way, and finds a place beside those whom one has raised. */
const starAt = (section: number): number => (section < LATER[0]![0] ? 1 : 3 + Math.floor(section / 27));

/** The section that brings somebody; 0 for those who have always been there. Friends can be met again once they have joined. */
export function arrivalOf(family: number): number {
  const joins = Object.entries(FRIENDS).find(([, families]) => families.includes(family));
  return joins ? Number(joins[0]) + 1 : LATER.find(([, each]) => each === family)?.[0] ?? 0;
}

/** Somebody whom luck brings. */
export const guest = (family: number): RewardTriple => hero(heroCode(family, starAt(arrivalOf(family))));
