import { ConstLO } from '#client/config/ConstLO';
import { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroHandbookLO } from '#client/config/lo/HeroHandbookLO';
import { HeroLO } from '#client/config/lo/HeroLO';

/** A hero whose head may be worn by everybody who has ever had him with as many stars. */
export type HeroPortrait = { family: number; hero: HeroLO; avatar: string; isGet: boolean };

/** `history`: the code of every hero that the player has had, one for each star stage. */
export function heroPortraits(history: Iterable<number>): HeroPortrait[] {
  const stars = new Map(ConstLO.json<[color: number, star: number][]>('HeroAvatarUnlock') ?? []);
  const unlocking = new Map<number, HeroLO>();
  HeroLO.store.foreach((_code, hero) => {
    if (hero.initStar === stars.get(hero.color) && !unlocking.has(hero.subType)) unlocking.set(hero.subType, hero);
  });
  const reached = new Map<number, number>();
  for (const code of history) {
    const { subType, initStar } = HeroLO.get(code) ?? { subType: 0, initStar: 0 };
    reached.set(subType, Math.max(initStar, reached.get(subType) ?? 0));
  }
  return HeroHandbookLO.store.getKeys().flatMap((family): HeroPortrait[] => {
    const hero = unlocking.get(family);
    if (!hero) return [];
    const avatar = AvatarLO.get(hero.avatarCode)?.avatar2 ?? '';
    return [{ family, hero, avatar, isGet: (reached.get(family) ?? 0) >= hero.initStar }];
  });
}
