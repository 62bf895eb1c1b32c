import { HeroTransformLO } from '#client/config/lo/HeroTransformLO';
import { RuneLO } from '#client/config/lo/RuneLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { buffsOfStage, STEPS_OF_A_STAGE } from '#client/rules/heroTransform';
import { chosen, seeded } from '#client/rules/random';
import { isRuneSlotOpen, LAST_RUNE_LEVEL, RUNE_SLOTS, runeAttributes, runeSuitSkills, runeTypeOfSlot } from '#client/rules/rune';

/** Runes grow by a level in so many sections from the first slot on, the laundry by a stage. */
const [FIRST_RUNE, SECTIONS_OF_RUNE] = [50, 100];
const [BEFORE_LAUNDRY, SECTIONS_OF_LAUNDRY] = [110, 38];

/** What each hero of a player whom nobody plays wears and has learnt beside his own growth: the codes of runes by slot, and of skills by stage. */
export type RobotGear = { readonly runes: readonly number[]; readonly transformLevel: number; readonly buffs: readonly number[] };

/** As far as others have it at that section. */
export function gearOfRobot(playerId: number, section: number): RobotGear {
  const random = seeded(playerId * 53);
  const level = Math.min(1 + Math.floor((section - FIRST_RUNE) / SECTIONS_OF_RUNE), LAST_RUNE_LEVEL);
  const runes = Array.from({ length: RUNE_SLOTS }, (_, index) => index + 1).map((slot) => {
    const kinds = RuneLO.store.getValues().filter((rune) => rune.type === runeTypeOfSlot(slot) && rune.level === level);
    const { code = 0 } = kinds.length ? chosen(kinds, random) : {};
    return isRuneSlotOpen(slot, section) ? code : 0;
  });
  const wanted = Math.floor((section - BEFORE_LAUNDRY) / SECTIONS_OF_LAUNDRY);
  const stages = Math.min(Math.max(wanted, 0), HeroTransformLO.store.length / STEPS_OF_A_STAGE);
  const buffs = Array.from({ length: stages }, (_, index) => chosen(buffsOfStage(index + 1), random));
  return { runes, transformLevel: stages * STEPS_OF_A_STAGE, buffs };
}

export const gearAttributes = (
  { runes, transformLevel }: RobotGear,
): AttrPair[] => [...runes.filter(Boolean).flatMap(runeAttributes), ...(HeroTransformLO.get(transformLevel)?.attr ?? [])];

export const gearSkills = ({ runes, buffs }: RobotGear): number[] => [...runeSuitSkills(runes.filter(Boolean)), ...buffs];
