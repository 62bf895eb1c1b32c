import { ConstLO } from '#client/config/ConstLO';
import { HeroAwakeLO } from '#client/config/lo/HeroAwakeLO';

const LAST_STEP = 4;

/** The star that each step of awakening asks for. */
export function awakenStars(): readonly number[] {
  return ConstLO.json<number[]>('HeroAwakenStars') ?? [];
}

export function awakeRow(subType: number, awakeLevel: number): HeroAwakeLO | undefined {
  return HeroAwakeLO.store.find((row) => row.subType === subType && row.awakeLevel === awakeLevel);
}

/** The row with the awakened form of every skill; undefined for a hero who can't awaken. */
export function getHeroMaxStarLevelInfo(subType: number): HeroAwakeLO | undefined {
  return awakeRow(subType, LAST_STEP);
}
