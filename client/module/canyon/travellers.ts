import type { CanyonFormationHeroItemItemVo } from '#client/module/canyon/items/CanyonFormationHeroItemItem';
import { heroOf, type Hero } from '#client/module/hero/types/Hero';
import type { Hero_Canyon_S2C } from '#client/proxy/proto/CanyonProto';

const WHOLE = 1000;

export type Standing = Hero & { life: number };

/** Everybody who has come along, with the life that is left to him; those who fight are marked. */
export function travellerRows(heroes: Iterable<Hero_Canyon_S2C>, places: Iterable<string>): CanyonFormationHeroItemItemVo[] {
  const standing = new Set(places);
  return [...heroes].map(({ uuid, hero, life }) => ({ hero: heroOf(hero), life: life / WHOLE, isChosen: standing.has(uuid) }));
}

/** Those who fight, each on his place. */
export function standingOf(heroes: Iterable<Hero_Canyon_S2C>, places: Iterable<string>): Standing[] {
  const all = [...heroes];
  return [...places].flatMap((uuid, index) => {
    const traveller = all.find((each) => each.uuid === uuid);
    return traveller ? [{ ...heroOf(traveller.hero), pos: index + 1, life: traveller.life / WHOLE }] : [];
  });
}
