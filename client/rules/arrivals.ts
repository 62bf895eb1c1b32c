import { HeroHandbookLO } from '#client/config/lo/HeroHandbookLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';

/** What may come by lot, with its chance in hundredths of a percent. */
export type Chance = [type: number, code: number, num: number, probability: number];

const CERTAIN = 10_000;

/** Whether luck may bring this to somebody who has got so far: a hero has to be in town first. */
export function isInTown([type, code]: readonly number[], section: number): boolean {
  return type !== Entity.EEntityTypeHero || HeroHandbookLO.get(HeroLO.get(code!)!.subType)!.section <= section;
}

/** Who is still on his way, the next one first. */
export function arrivalsAfter(section: number): HeroHandbookLO[] {
  return HeroHandbookLO.store.getValues().filter((hero) => hero.section > section).sort((a, b) => a.section - b.section);
}

/** The chances that are left while some heroes are still on their way. */
export function chancesAt(chances: readonly Chance[], section: number): Chance[] {
  const here = chances.filter((chance) => isInTown(chance, section));
  const sum = here.reduce((all, [, , , probability]) => all + probability, 0);
  return here.map(([type, code, num, probability]) => [type, code, num, (probability * CERTAIN) / sum]);
}
