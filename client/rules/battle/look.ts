import { AvatarLO } from '#client/config/lo/AvatarLO';
import { CreepLO } from '#client/config/lo/CreepLO';
import { HeroLO } from '#client/config/lo/HeroLO';

/** How a hero or a monster looks: in its skin, else in its own look. */
export function lookOf(code: number, skin = 0): AvatarLO | null {
  const hero = HeroLO.get(code) ?? HeroLO.get(CreepLO.get(code)?.heroId ?? 0);
  return AvatarLO.get(skin) ?? (hero && AvatarLO.get(hero.avatarCode));
}
