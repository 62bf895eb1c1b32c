/*
 * Spends time, materials and spare toys on the heroes in the team and on toys that are worn. The
 * laundry first shortens a running transformation, then fills open buff choices, and starts a new
 * transformation only when the cabin is free. For toys a star is tried before a level or a
 * breakthrough; both ways consume other toys, and keptToys is passed along when the spare ones are
 * worked out.
 */
import { UseProp_Bag_C2S } from '#client/proxy/proto/BagProto';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import {
  UpGradeHeroArtifact_HeroArtifact_C2S,
  UpSectionHeroArtifact_HeroArtifact_C2S,
  UpStarHeroArtifact_HeroArtifact_C2S,
} from '#client/proxy/proto/HeroArtifactProto';
import { ChooseTransformBuff_TransformHero_C2S, TransformHero_TransformHero_C2S } from '#client/proxy/proto/TransformHeroProto';
import { isBreakThroughDue, isFood, nextBreakThrough, spareToys, toysToRaise, toyStarCosts, toyUpgrade, type ToyRecord } from '#client/rules/heroArtifact';
import { buffsOfStage, nextTransform, transformCosts, transformStages, transformWaitsFor } from '#client/rules/heroTransform';
import { ITEM } from '#content/tables/items/codes';
import { itemsOf } from '#host/game/booking';
import { isUnlocked } from '#host/game/unlocks';
import { formationHeroes } from '#host/module/hero/heroes';
import { keptToys, toysOf } from '#host/module/heroArtifact/toys';
import { cabinOf, chosenBuffs } from '#host/module/heroTransform/cabin';
import type { Guest } from '#tools/week/Guest';
import type { Habit } from '#tools/week/Habit';

/** Washes the team, one after the other. */
export const transformHeroes: Habit = {
  name: 'laundry',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.HeroTransform)) return false;
    const { endDt } = cabinOf(player);
    // One item is used per call while a transformation is running.
    if (endDt && itemsOf(player)[ITEM.transformTime]) return guest.ask(new UseProp_Bag_C2S({ code: ITEM.transformTime, num: 1 }));
    return formationHeroes(player).some(({ uuid, code, transformLevel }) => {
      // One chosen buff makes section 2 the next. As long as that is within the stages of his
      // level, a choice is still open and comes before any new transformation.
      const section = chosenBuffs(player, uuid).filter(Boolean).length + 1;
      if (section <= transformStages(transformLevel)) {
        // The remainder varies the pick: sections 1, 2 and 3 take the buffs at index 1, 2 and 0.
        return guest.ask(new ChooseTransformBuff_TransformHero_C2S({ uuid, section, buff: buffsOfStage(section)[section % 3] }));
      }
      const step = nextTransform(transformLevel);
      // A running transformation blocks new ones for the whole team, though not the choice of
      // buffs above.
      return !endDt && step !== null && !transformWaitsFor(step, guest.section) && guest.affords(transformCosts(code, step))
        && guest.ask(new TransformHero_TransformHero_C2S({ uuid, transformLevel }));
    });
  },
};

/** Raises the toys that somebody wears, with all the others. */
export const growToys: Habit = {
  name: 'toys raised',
  act(guest) {
    const { player } = guest;
    const worn = toysOf(player).all.filter(({ heroUuid }) => heroUuid !== '');
    return worn.some((toy) =>
      (isUnlocked(player, Module.HeroArtifactUpStar) && riseAStar(guest, toy))
      || (isUnlocked(player, Module.HeroArtifactUpSection) && improve(guest, toy))
    );
  },
};

function riseAStar(guest: Guest, toy: ToyRecord): boolean {
  const costs = toyStarCosts(toy.code);
  const left = (code: number): number => toysToRaise(toysOf(guest.player).all, keptToys(guest.player), code, toy);
  // Only costs in toys are accepted, and enough must be left of each. Where there are no costs the
  // result is undefined, which the comparison with true below turns into a no.
  const canPay = costs?.every(([type, code, num]) => type === Entity.EEntityTypeHeroArtifact && left(code) >= num);
  return canPay === true && guest.ask(new UpStarHeroArtifact_HeroArtifact_C2S({ uuid: toy.uuid }));
}

function improve(guest: Guest, toy: ToyRecord): boolean {
  const { uuid } = toy;
  const next = nextBreakThrough(toy);
  // Without a further breakthrough the toy gets no more levels either.
  if (!next) return false;
  // Between breakthroughs it rises by single levels; once one is due, other toys are needed
  // instead.
  if (!isBreakThroughDue(toy)) {
    return guest.affords(toyUpgrade(toy.code, toy.level + 1)!.costs) && guest.ask(new UpGradeHeroArtifact_HeroArtifact_C2S({ uuid }));
  }
  let missing = next.costs[0]![2];
  // Takes from pile after pile until the need is met: for 5, piles of 3 and 4 give 3 and 2, and
  // later piles are left out because they would give 0.
  const uuidInfos = spareToys(toysOf(guest.player).all, keptToys(guest.player)).filter((food) => isFood(food.code, next)).flatMap((food) => {
    const num = Math.min(food.num, missing);
    missing -= num;
    return num ? [{ uuid: food.uuid, num }] : [];
  });
  // If the piles do not suffice, nothing is sent and no toy is used up.
  return missing === 0 && guest.ask(new UpSectionHeroArtifact_HeroArtifact_C2S({ uuid, uuidInfos }));
}
