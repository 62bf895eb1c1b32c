import { CreepLO } from '#client/config/lo/CreepLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroSectionLO } from '#client/config/lo/HeroSectionLO';
import { HeroProfessionType_Hero_Enum as Profession } from '#client/proxy/proto/HeroProto';
import { creepContender, heroContender, type Contender } from '#client/rules/battle/team';

const PLACES = 5;
const { Enchanter, Warrior, Assassinator, Shooter, Assistor, Pastor } = Profession;
/** Who stands further in front. */
const STURDY = [Enchanter, Warrior, Assassinator, Shooter, Assistor, Pastor];

/** 0 for those who belong in front of all others. */
export const placeInLine = (code: number): number => STURDY.indexOf(HeroLO.get(code)!.profession);

/** A hero who has risen just far enough for this level. */
export function heroAt(code: number, level: number): Contender {
  const sectionLevel = HeroSectionLO.store.find(({ maxLevel }) => maxLevel >= level)?.section ?? 0;
  return heroContender({ code, level, sectionLevel });
}

/** `41000105` or `赤尾`, with `@80` for a level of its own. Names stand for the fifth star. */
export function contenderOf(word: string, usualLevel: number): Contender {
  const [who, levelText] = word.split('@');
  const level = levelText ? Number(levelText) : usualLevel;
  if (!Number.isInteger(level) || level < 1) throw new Error(`"${word}": the level is no whole number above 0`);
  const code = Number(who) || HeroLO.store.find((hero) => hero.name === who && (hero.initStar === 5 || !hero.isStar))?.code;
  if (code && CreepLO.get(code)) return creepContender(code, level);
  if (code && HeroLO.get(code)) return heroAt(code, level);
  throw new Error(`nobody is called "${who}"`);
}

/** The sturdiest in front. */
export function arranged(contenders: readonly Contender[], places = PLACES): Record<number, Contender> {
  if (contenders.length > places) throw new Error(`a team has at most ${places} fighters`);
  const sorted = [...contenders].sort((a, b) => placeInLine(a.code) - placeInLine(b.code));
  return Object.fromEntries(sorted.map((contender, index) => [index + 1, contender]));
}
