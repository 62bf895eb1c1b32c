/*
 * Turns tokens into toys and gives them to the team. Grabbing empties a full jar before it uses a
 * machine. Wearing first takes apart a raised toy that nobody wears, if the rollback can be paid,
 * and then looks for a hero who would gain from a spare one. A swap can leave a raised toy behind,
 * which a later call takes apart.
 */
import { ConstLO } from '#client/config/ConstLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { ToyMakerEntryLO } from '#client/config/lo/ToyMakerEntryLO';
import type { RewardTriple } from '#client/config/RewardList';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import {
  HeroArtifactRollback_HeroArtifact_C2S,
  type HeroArtifactRollbackR_HeroArtifact_S2C,
  PutOnHeroArtifact_HeroArtifact_C2S,
} from '#client/proxy/proto/HeroArtifactProto';
import { Make_ToyMaker_C2S, ReceiveGradeReward_ToyMaker_C2S } from '#client/proxy/proto/ToyMakerProto';
import { fightPower } from '#client/rules/fightPower';
import { toyAttributes, type ToyRecord } from '#client/rules/heroArtifact';
import { MOST_GRABS } from '#client/rules/toyMaker';
import { itemsOf, missing } from '#host/game/booking';
import { isUnlocked } from '#host/game/unlocks';
import { formationHeroes } from '#host/module/hero/heroes';
import { toysOf, wornToy } from '#host/module/heroArtifact/toys';
import { jarOf } from '#host/module/toyMaker/ToyMaker';
import type { Guest } from '#tools/week/Guest';
import type { Habit } from '#tools/week/Habit';

/** All tokens go into the machines at once, ten at a time. */
export const grabToys: Habit = {
  name: 'toys',
  act(guest) {
    if (!isUnlocked(guest.player, Module.ToyMaker)) return false;
    // A full jar is emptied first, and no tokens are spent in that call.
    if (jarOf(guest.player).isFull) return guest.ask(new ReceiveGradeReward_ToyMaker_C2S());
    return ToyMakerEntryLO.store.getValues().some(({ type, itemCosts }) => {
      // Counts on a single cost per machine: times is worked out from the first triple alone.
      const [[, token, num]] = itemCosts.triples as [RewardTriple];
      // With 27 tokens at 2 a grab this gives 13, unless MOST_GRABS is lower. Too few tokens give
      // 0, which is why affords is asked before the request.
      const times = Math.min(MOST_GRABS, Math.floor((itemsOf(guest.player)[token] ?? 0) / num));
      return guest.affords(itemCosts.triples) && guest.ask(new Make_ToyMaker_C2S({ code: type, times }));
    });
  },
};

/** Everybody in the team gets the finest that nobody plays with yet: what was put into the former one comes back. */
export const wearToys: Habit = {
  name: 'toys worn',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.HeroArtifact)) return false;
    const former = toysOf(player).all.find((toy) => !toy.heroUuid && toy.level > 0);
    if (former && missing(player, ConstLO.json('HeroArtifactRollbackCosts')!).length === 0) return takeApart(guest, former);
    return formationHeroes(player).some(({ uuid: heroUuid, code }) => {
      // Toys are compared as if none had been raised; otherwise a worn toy would win by its levels
      // alone. No toy is worth 0, so a hero without one takes any spare that is worth more than
      // that.
      const worth = (toy: ToyRecord | null): number =>
        toy ? fightPower(Object.fromEntries(toyAttributes({ ...toy, level: 0, sectionLevel: 0 }, HeroLO.get(code)!.subType))) : 0;
      // Looked up anew for each hero, because worth depends on the subType of the hero.
      const best = toysOf(player).all.filter((toy) => !toy.heroUuid).sort((a, b) => worth(b) - worth(a))[0];
      return best !== undefined && worth(best) > worth(wornToy(player, heroUuid))
        && guest.ask(new PutOnHeroArtifact_HeroArtifact_C2S({ uuid: best.uuid, heroUuid }));
    });
  },
};

/** What comes back was never spent. */
function takeApart(guest: Guest, { uuid }: ToyRecord): boolean {
  // Uses look instead of ask because the answer says what came back.
  const { clientReward } = guest.look<HeroArtifactRollbackR_HeroArtifact_S2C>(new HeroArtifactRollback_HeroArtifact_C2S({ uuid }));
  // Booked as negative payments: 30 returned are entered as -30 and lower what the diary counts as
  // spent.
  for (const { type, code, num } of clientReward?.items ?? []) guest.diary.paid([type, code, -num]);
  return clientReward !== undefined;
}
