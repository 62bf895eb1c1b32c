/*
 * Raises toys by stars, levels and break-throughs, and resets them for what they have cost. Each
 * handler finds the toy and refuses what is not allowed before it pays, and only then changes the
 * record. The three ways of growing end in grow, which also refreshes the hero who wears the toy.
 * Toys used as food are noted under the uuid of the toy they went into, and spent adds them to the
 * cost of the levels for both the preview and the reset.
 */
import { ConstLO } from '#client/config/ConstLO';
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type {
  HeroArtifactRollback_HeroArtifact_C2S,
  UpGradeHeroArtifact_HeroArtifact_C2S,
  UpSectionHeroArtifact_HeroArtifact_C2S,
  UpStarHeroArtifact_HeroArtifact_C2S,
} from '#client/proxy/proto/HeroArtifactProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import {
  isBreakThroughDue,
  isFood,
  nextBreakThrough,
  spareToys,
  toyLevelsSpent,
  toysToRaise,
  toyStarCosts,
  toyUpgrade,
  type ToyRecord,
} from '#client/rules/heroArtifact';
import { grant, pay } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { demandUnlocked } from '#host/game/unlocks';
import { tellWearers } from '#host/module/hero/wearers';
import { changeToy, keptToys, ownedToy, toysOf } from '#host/module/heroArtifact/toys';

/** The toys that went into a transformed one, by its uuid: resetting gives back these very toys. */
const foodOf = (player: Player): Record<string, RewardTriple[]> => player.part('ToyFood', () => ({}));

/** How toys grow: by stars, by levels, and by break-throughs that are fed with other toys. */
export const toyGrowth = {
  UpStarHeroArtifact(player: Player, { uuid }: Partial<UpStarHeroArtifact_HeroArtifact_C2S>) {
    const toy = ownedToy(player, uuid);
    demandUnlocked(player, Module.HeroArtifactUpStar);
    const costs = toyStarCosts(toy.code);
    demand(costs, ErrorCode.LimitReached);
    // Only costs in toys are checked here, as the count has to heed the toy being raised and those
    // that saved teams keep. Other costs are left to pay.
    const isCovered = ([type, code, num]: RewardTriple) =>
      type !== EEntityType_Common_Enum.EEntityTypeHeroArtifact || toysToRaise(toysOf(player).all, keptToys(player), code, toy) >= num;
    demand(costs.every(isCovered), ErrorCode.NotEnough);
    // The reply brings what is left of the stack, so it is paid from first.
    const clientCost = pay(player, costs);
    // Runs after the payment. From a stack of 3, pay leaves 2 and grow takes one more, so 1 stays
    // and 1 has the next code. Levels and wearer are kept.
    return { clientCost, heroArtifactList: grow(player, toy.uuid, (raised) => (raised.code = HeroArtifactLO.get(raised.code)!.nextCode)) };
  },

  UpGradeHeroArtifact(player: Player, { uuid }: Partial<UpGradeHeroArtifact_HeroArtifact_C2S>) {
    const toy = ownedToy(player, uuid);
    demandUnlocked(player, Module.HeroArtifactUpSection);
    demand(nextBreakThrough(toy), ErrorCode.LimitReached);
    // At a break-through the levels stop until UpSectionHeroArtifact has raised sectionLevel.
    demand(!isBreakThroughDue(toy), ErrorCode.NotNow);
    // The price is that of the level to be reached: a toy at level 0 pays for level 1.
    const clientCost = pay(player, toyUpgrade(toy.code, toy.level + 1)!.costs);
    did(player, Deed.HeroArtifactUpGradeTimes);
    // The first level moves a plain toy out of its stack into a record with a new uuid, which the
    // reply carries first.
    return { clientCost, heroArtifactList: grow(player, toy.uuid, (raised) => raised.level++) };
  },

  UpSectionHeroArtifact(player: Player, { uuid, uuidInfos }: Partial<UpSectionHeroArtifact_HeroArtifact_C2S>) {
    const toy = ownedToy(player, uuid);
    demandUnlocked(player, Module.HeroArtifactUpSection);
    const step = nextBreakThrough(toy);
    demand(step, ErrorCode.LimitReached);
    demand(isBreakThroughDue(toy), ErrorCode.NotNow);
    // Toys that saved teams take along are not spare, so they cannot be fed away.
    const spare = spareToys(toysOf(player).all, keptToys(player));
    const food = addedUp([...(uuidInfos ?? [])].map(({ uuid: fed, num = 0 }): RewardTriple => {
      const toys = spare.find((each) => each.uuid === fed);
      demand(toys && num <= toys.num && isFood(toys.code, step), ErrorCode.BadValue);
      return [EEntityType_Common_Enum.EEntityTypeHeroArtifact, toys.code, num];
    }));
    // The sum alone is not enough: 3 of one toy and -1 of another would also make 2. Every entry
    // must therefore be above zero. A request without food fails here as well.
    demand(food.every(([, , num]) => num > 0) && food.reduce((sum, [, , num]) => sum + num, 0) === step.costs[0]![2], ErrorCode.BadValue);
    pay(player, food);
    // Added to the food of earlier break-throughs. The key holds, because a toy that is due has
    // levels and so keeps its own record and uuid.
    foodOf(player)[toy.uuid] = addedUp([...(foodOf(player)[toy.uuid] ?? []), ...food]);
    return { heroArtifactList: grow(player, toy.uuid, (raised) => raised.sectionLevel++) };
  },

  HeroArtifactRollbackPreview: (player: Player, { uuid }: Partial<HeroArtifactRollback_HeroArtifact_C2S>) => ({
    clientReward: { items: spent(player, ownedToy(player, uuid)).map(([type, code, num]) => ({ type, code, num })) },
  }),
  HeroArtifactRollback(player: Player, { uuid }: Partial<HeroArtifactRollback_HeroArtifact_C2S>) {
    const toy = ownedToy(player, uuid);
    // A toy without levels has nothing to give back, and a worn one must be taken off first.
    demand(toy.level && !toy.heroUuid, ErrorCode.NotNow);
    const clientCost = pay(player, ConstLO.json<RewardTriple[]>('HeroArtifactRollbackCosts')!);
    // Must come before the two steps below, since spent reads the levels and the food that they
    // clear.
    const clientReward = grant(player, spent(player, toy));
    // Without this, the same food would be given back again at the next reset.
    delete foodOf(player)[toy.uuid];
    // The star stays, as the code is not touched. With no levels left, the toy goes back to the
    // stack of its code.
    return { clientCost, clientReward, heroArtifactList: changeToy(player, toy.uuid, (reset) => Object.assign(reset, { level: 0, sectionLevel: 0 })) };
  },
};

const spent = (player: Player, toy: ToyRecord): RewardTriple[] => addedUp([...toyLevelsSpent(toy), ...(foodOf(player)[toy.uuid] ?? [])]);

function grow(player: Player, uuid: string, step: (toy: ToyRecord) => unknown): ToyRecord[] {
  const changed = changeToy(player, uuid, step);
  // The first record is the changed toy itself. If nobody wears it, tellWearers finds no hero and
  // sends nothing.
  tellWearers(player, [changed[0]!.heroUuid]);
  return changed;
}
