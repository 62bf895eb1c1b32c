/*
 * Decides who is in the team and how far heroes are raised. The two level habits differ in whom
 * they pick, the one furthest behind or the one furthest ahead, and share raise for the step
 * itself. Stars and awakenings are open to all heroes he owns, in the team or not. The line-up
 * compares heroes at equal levels, fills free places first, and otherwise swaps out the weakest
 * after getting back what was spent on him.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EquipRollback_Equip_C2S } from '#client/proxy/proto/EquipProto';
import {
  AwakeHero_Hero_C2S,
  HeroPutDown_Hero_C2S,
  HeroPutOn_Hero_C2S,
  HeroRollback_Hero_C2S,
  HeroUpGrade_Hero_C2S,
  HeroUpSection_Hero_C2S,
  HeroUpStar_Hero_C2S,
} from '#client/proxy/proto/HeroProto';
import { fightPower } from '#client/rules/fightPower';
import { heroAttributes } from '#client/rules/hero';
import { equipSpent } from '#client/rules/heroEquip';
import { awakeningStar, growthSpent, isSectionDue, levelCosts, maxLevel, nextAwakening, nextStar, sectionCosts, starCosts } from '#client/rules/heroGrowth';
import { isUnlocked } from '#host/game/unlocks';
import { formationHeroes, heroesOf, rosterOf, type HeroState } from '#host/module/hero/heroes';
import { piecesOf } from '#host/module/heroEquip/Equip';
import type { Guest } from '#tools/week/Guest';
import type { Habit } from '#tools/week/Habit';

/** Raises whoever of the team is behind. */
export const raiseHeroes: Habit = {
  name: 'levels',
  act(guest) {
    // Sorts a copy. If the one furthest behind cannot be raised, the next one gets his chance.
    const team = [...formationHeroes(guest.player)].sort((a, b) => a.level - b.level || a.sectionLevel - b.sectionLevel);
    return team.some((hero) => raise(guest, hero));
  },
};

export const raiseFavourite: Habit = {
  name: 'levels',
  act(guest) {
    // Only the hero with the highest level is tried; if he cannot be raised, nobody is.
    const [favourite] = [...formationHeroes(guest.player)].sort((a, b) => b.level - a.level);
    return favourite !== undefined && raise(guest, favourite);
  },
};

/** Nobody may stay in the team. */
export const sendHome: Habit = {
  name: 'sent home',
  act(guest) {
    // Free places hold an empty string, so this finds the first one taken.
    const uuid = rosterOf(guest.player).formation.find(Boolean);
    return uuid !== undefined && guest.ask(new HeroPutDown_Hero_C2S({ uuid }));
  },
};

function raise(guest: Guest, hero: HeroState): boolean {
  const { player } = guest;
  const { uuid, level, sectionLevel, code } = hero;
  // A due section step blocks further levels: if it is locked or too dear, the hero waits.
  if (isSectionDue(hero)) {
    return isUnlocked(player, Module.HeroUpSection) && guest.affords(sectionCosts(sectionLevel)) &&
      guest.ask(new HeroUpSection_Hero_C2S({ uuid, sectionLevel }));
  }
  // One level at a time: from 19 the price is that of 19 to 20, and never beyond what the section
  // allows.
  return isUnlocked(player, Module.HeroUpGrade) && level < maxLevel(code, sectionLevel) && guest.affords(levelCosts(level, level + 1))
    && guest.ask(new HeroUpGrade_Hero_C2S({ uuid, level, levels: 1 }));
}

export const starHeroes: Habit = {
  name: 'stars',
  act(guest) {
    const { player } = guest;
    return [...heroesOf(player).all].some((hero) => {
      const { uuid, code, awakeLevel } = hero;
      const { initStar: starLevel } = HeroLO.get(code)!;
      const awakening = nextAwakening(hero);
      // A star is tried before an awakening, which also needs the star level that awakeningStar
      // names.
      return (isUnlocked(player, Module.HeroUpStar) && nextStar(code) && guest.affords(starCosts(code)) &&
        guest.ask(new HeroUpStar_Hero_C2S({ uuid, starLevel })))
        || (isUnlocked(player, Module.HeroAwaken) && awakening && starLevel >= awakeningStar(awakening.awakeLevel)
          && guest.affords(awakening.cost) && guest.ask(new AwakeHero_Hero_C2S({ uuid, awakeLevel })));
    });
  },
};

/** So much stronger a newcomer has to be, in his own fur, before somebody starts anew for him. */
const WORTH_A_SWAP = 1.05;

/** The five who would be strongest if all were raised as far. Who has to go gives back what he has eaten. */
export const lineUp: Habit = {
  name: 'line-up',
  act(guest) {
    const { player } = guest;
    const { formation } = rosterOf(player);
    const [leader] = [...heroesOf(player).all].sort((a, b) => b.level - a.level);
    // Everybody is measured at the level and section of the highest hero, so that a strong
    // newcomer is not passed over for being unraised.
    const asFar = { level: leader?.level ?? 1, sectionLevel: leader?.sectionLevel ?? 0 };
    const promise = new Map(heroesOf(player).all.map((hero) => [hero.uuid, fightPower(heroAttributes({ ...hero, ...asFar }))]));
    const ranked = [...promise.keys()].sort((a, b) => promise.get(b)! - promise.get(a)!);
    const missing = ranked.find((uuid) => !formation.includes(uuid));
    if (!missing) return false;
    const free = formation.indexOf('');
    // Positions count from 1, the array from 0: a gap at index 2 is position 3.
    if (free >= 0) return guest.ask(new HeroPutOn_Hero_C2S({ uuid: missing, pos: free + 1 }));
    // There is no gap at this point, so somebody in the team is found.
    const weakest = ranked.findLast((uuid) => formation.includes(uuid))!;
    // Against a weakest of 1000, a newcomer of 1040 stays out and one of 1060 comes in.
    if (promise.get(missing)! < promise.get(weakest)! * WORTH_A_SWAP) return false;
    // Both rollbacks are asked for only if something was spent, and the swap goes on whatever they
    // answer.
    if (growthSpent(heroesOf(player).get(weakest)!).length) guest.ask(new HeroRollback_Hero_C2S({ uuid: weakest }));
    if (equipSpent(piecesOf(player, weakest)).length) guest.ask(new EquipRollback_Equip_C2S({ heroUuid: weakest }));
    return guest.ask(new HeroPutDown_Hero_C2S({ uuid: weakest })) && putOn(guest, missing);
  },
};

function putOn(guest: Guest, uuid: string): boolean {
  // Reads the formation again, because the gap appears only once the weakest has been put down.
  return guest.ask(new HeroPutOn_Hero_C2S({ uuid, pos: rosterOf(guest.player).formation.indexOf('') + 1 }));
}
