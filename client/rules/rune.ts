import { RuneLO } from '#client/config/lo/RuneLO';
import { RuneSuitLO } from '#client/config/lo/RuneSuitLO';
import { RuneUnlockLO } from '#client/config/lo/RuneUnlockLO';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RewardTriple } from '#client/config/RewardList';
import { Json } from '#client/extension/stream/Json';

/** Of each hero; nine of a colour. */
export const RUNE_SLOTS = 27;
const SLOTS_OF_A_TYPE = 9;
/** The types of the three blocks: blue, red, green. */
const TYPES = [3, 1, 2];
/** So many runes of a kind make one of the next level. */
export const RUNES_FOR_THE_NEXT = 3;
export const LAST_RUNE_LEVEL = 5;
/** Finer ones are too good to be taken apart. */
export const LAST_LEVEL_TO_RESOLVE = 3;

/** Which type of rune a slot takes; slots count from 1. */
export function runeTypeOfSlot(slot: number): number {
  return TYPES[Math.floor((slot - 1) / SLOTS_OF_A_TYPE)] ?? 0;
}

/** A slot opens when the section that it names is passed. */
export function isRuneSlotOpen(slot: number, sectionId: number): boolean {
  return sectionId > (RuneUnlockLO.get(slot)?.condition ?? Infinity);
}

export function runeAttributes(code: number): AttrPair[] {
  return Json.parse<AttrPair[]>(RuneLO.get(code)?.attr ?? '') ?? [];
}

/** What is left of a rune that is taken apart. */
export function runeChips(code: number): RewardTriple[] {
  return Json.parse<RewardTriple[]>(RuneLO.get(code)?.chipReward ?? '') ?? [];
}

/** The suits that a hero's runes make up: of each the best, which is as good as the worst of its runes. */
export function runeSuits(codes: readonly number[]): RuneSuitLO[] {
  const runes = codes.map((code) => RuneLO.get(code)!);
  const holds = ({ level, suit }: RuneSuitLO): boolean =>
    (Json.parse<[type: number, count: number][]>(suit) ?? []).every(([type, count]) =>
      runes.filter((rune) => rune.type === type && rune.level >= level).length >= count
    );
  const best = new Map<string, RuneSuitLO>();
  for (const row of RuneSuitLO.store) if (holds(row) && row.level > (best.get(row.suit)?.level ?? 0)) best.set(row.suit, row);
  return [...best.values()];
}

export function runeSuitSkills(codes: readonly number[]): number[] {
  return runeSuits(codes).flatMap(({ skill }) => Json.parse<number[]>(skill) ?? []);
}

/** What is replaced, and what one replacement costs. */
export type SwapConfig = readonly [readonly [type: number, rows: readonly (readonly [id: number, costs: readonly RewardTriple[]])[]]];

/** Kinds change, levels don't. */
export const canSwap = (origin: Pick<RuneLO, 'code' | 'level'>, target: Pick<RuneLO, 'code' | 'level'>): boolean =>
  origin.code !== target.code && origin.level === target.level;
