import type { RewardTriple } from '#client/config/RewardList';

/** `cd`: seconds for a reward. One costs something of the game, or is lit by so much recharged. `brings`: what it adds to the ice box. */
export type Lantern = [
  code: number,
  name: string,
  cd: number,
  icon: string,
  color: number,
  desc: string,
  cost: RewardTriple | null,
  recharge: number,
  brings: RewardTriple[],
];
/** Seconds for which they gather while nobody looks, and the lanterns. */
export type LanternConfig = [full: number, lanterns: Lantern[]];
export type LanternData = { rewards: RewardTriple[]; cdCodeL: number[] };
/** `nextDt`: when the next reward falls due; 0 when the box is full, or no lantern burns. */
export type LanternTold = LanternData & { amount: number; nextDt: number };

/** The quickest of those that burn sails on the river, and sets the pace; the others say what it finds. */
export function lanternInUse([, lanterns]: LanternConfig, lit: readonly number[]): Lantern | null {
  return lanterns.filter(([code]) => lit.includes(code)).reduce<Lantern | null>((best, each) => (best && best[2] <= each[2] ? best : each), null);
}

/** They take turns. */
export function broughtBy([, lanterns]: LanternConfig, lit: readonly number[], turn: number): RewardTriple {
  const kinds = lanterns.filter(([code]) => lit.includes(code)).flatMap(([, , , , , , , , brings]) => brings);
  return kinds[turn % kinds.length]!;
}
