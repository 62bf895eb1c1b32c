/*
 * Plays the fishing game and the fish tanks, one request per call for each habit. `goFishing`
 * clears up what is pending, then casts while there is power, and turns to `improvesGear` when
 * none is left. `fillTanks` places free fish with the team, sells those that find no place and
 * then enlarges tanks. Both read the player's state anew on each call, so the order of their
 * checks decides what comes next. `tankShare` only measures what the tanks add.
 */
import { ConstLO } from '#client/config/ConstLO';
import { FishEquipLO } from '#client/config/lo/FishEquipLO';
import { FishingBoxUpgradeLO } from '#client/config/lo/FishingBoxUpgradeLO';
import { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { FishLO } from '#client/config/lo/FishLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import {
  ActivateFishHandBook_Fishing_C2S,
  ChangeBait_Fishing_C2S,
  ChangeGround_Fishing_C2S,
  Fishing_Fishing_C2S,
  FishingBreakthrough_Fishing_C2S,
  KeepFish_Fishing_C2S,
  RefreshFishEquip_Fishing_C2S,
  SaveFishEquip_Fishing_C2S,
  SellFish_Fishing_C2S,
  UpGradeFishEquip_Fishing_C2S,
} from '#client/proxy/proto/FishingProto';
import { FishTankUpGrade_FishTank_C2S, PutInFishTank_FishTank_C2S } from '#client/proxy/proto/FishTankProto';
import { GetTaskAllReward_Task_C2S, TaskType_Task_Enum as List } from '#client/proxy/proto/TaskProto';
import { fightPower } from '#client/rules/fightPower';
import { areLevelTasksDone, breederOf, gearRow, isAtLevelEnd, isGearTaskDone, refineCosts } from '#client/rules/fishing';
import { slotsOf, tankAttributes } from '#client/rules/fishTank';
import { ITEM } from '#content/tables/items/codes';
import { entriesOf, itemsOf } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { isUnlocked } from '#host/game/unlocks';
import { anglerOf, fishOf, gearOf, gearRecords, landedBy, restedBy, type OwnedFish } from '#host/module/fishing/angler';
import { tankLevel } from '#host/module/fishTank/FishTank';
import { formationHeroes, heroRecord } from '#host/module/hero/heroes';
import { dealtTasks, isDue } from '#host/module/task/tasks';
import type { Guest } from '#tools/week/Guest';
import type { Habit } from '#tools/week/Habit';

const typeOf = ({ code }: OwnedFish): number => FishLO.get(code)!.type;
/**
 * One number for all attributes of a fish, so that different fish can be compared.
 */
const worth = ({ attr }: OwnedFish): number => fightPower(attr);

/** Fishes where the water is deepest, while he has the strength, and puts what he earns into his gear. */
export const goFishing: Habit = {
  name: 'fishing',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.Fishing)) return false;
    const { hook, level, exp, landings, sceneId, times, bait } = anglerOf(player);
    // A fish on the hook is settled before anything else. With no room left it is sold, otherwise
    // kept.
    if (hook) return guest.ask(isFull(player) ? new SellFish_Fishing_C2S({ uuids: [hook.uuid] }) : new KeepFish_Fishing_C2S());
    // The landings are keyed by fish code as text, hence the conversion below. One inactive page
    // is activated per call.
    const page = Object.entries(landings).find(([, { isActive }]) => !isActive);
    if (page) return guest.ask(new ActivateFishHandBook_Fishing_C2S({ code: Number(page[0]) }));
    // Both are needed: the experience at its end and the tasks of this level done.
    if (isAtLevelEnd(level, exp) && areLevelTasksDone(level, landedBy(player))) return guest.ask(new FishingBreakthrough_Fishing_C2S({ fishingLevel: level }));
    // Takes the last ground he may enter, which is the deepest as long as the table rises by
    // level: with 1, 10 and 20, level 12 gives the ground of 10.
    const ground = FishingGroundLO.store.getValues().findLast(({ unlockLevel }) => unlockLevel <= level)!;
    if (ground.id !== sceneId) return guest.ask(new ChangeGround_Fishing_C2S({ sceneId: ground.id }));
    if (dealtTasks(player, List.FishDaily).some((task) => isDue(player, task))) return guest.ask(new GetTaskAllReward_Task_C2S({ type: List.FishDaily }));
    // Baits further back in the list are preferred. With none in stock, the normal bait is the
    // fallback.
    const finest = ITEM.baits.findLast((code) => itemsOf(player)[code]) ?? ConstLO.number('FishingNormalBait');
    if (finest !== bait) return guest.ask(new ChangeBait_Fishing_C2S({ bait: finest }));
    // Bait and ground are settled by now, since a mismatch in either returns above. Gear is looked
    // at only once the power is used up.
    if (restedBy(player).power > 0) return guest.ask(new Fishing_Fishing_C2S({ times }));
    return improvesGear(guest);
  },
};

/** Everybody in the team gets the best fish that are free, and a larger tank as soon as it can be paid. */
export const fillTanks: Habit = {
  name: 'fish tanks',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.FishTank)) return false;
    const team = formationHeroes(player).map(({ uuid }) => uuid);
    // Best fish first, so the strongest goes to the first hero with a weaker place. The filter
    // makes a new array, so sorting it leaves the player's own list in order.
    const free = fishOf(player).all.filter(({ tank }) => !tank).sort((a, b) => worth(b) - worth(a));
    for (const heroUuid of team) {
      for (const fish of free) {
        // Places are numbered from 1 for each type of fish: three slots give 1, 2 and 3. With no
        // slot the list is empty and `worst` is undefined.
        const places = Array.from({ length: slotsOf(tankLevel(player, heroUuid), typeOf(fish)) }, (_, index) => index + 1);
        // An empty place is worth 0 and so comes first: worths 40, 0 and 25 choose place 2.
        const worst = places.map((pos) => ({ pos, worth: worthAt(player, heroUuid, typeOf(fish), pos) })).sort((a, b) => a.worth - b.worth)[0];
        // The fish has to be strictly better. If equal ones could swap, they might replace each
        // other without end.
        if (worst && worst.worth < worth(fish)) return guest.ask(new PutInFishTank_FishTank_C2S({ heroUuid, pos: worst.pos, uuid: fish.uuid }));
      }
    }
    // Whoever found no place goes to the market.
    if (free.length) return guest.ask(new SellFish_Fishing_C2S({ uuids: free.map(({ uuid }) => uuid) }));
    // The smallest tank grows first. `team` is a list of ids made above, so it can be sorted in
    // place.
    const [poorest] = team.sort((a, b) => tankLevel(player, a) - tankLevel(player, b));
    const level = poorest ? tankLevel(player, poorest) : 0;
    const row = FishingBoxUpgradeLO.get(level);
    // A level without a successor ends the growth. The check also proves that the row exists
    // before its costs are read.
    return Boolean(row?.nextLevel) && guest.affords(entriesOf(row!.costs)) && guest.ask(new FishTankUpGrade_FishTank_C2S({ heroUuid: poorest!, level }));
  },
};

/** What the fish add to the team, in hundredths of its fight power. */
export function tankShare(player: Player): number {
  const team = formationHeroes(player);
  const lent = team.reduce((sum, { uuid }) => {
    // Only fish in this hero's tank count; a free one has no tank and can't match.
    const fish = fishOf(player).all.filter(({ tank }) => tank?.heroUuid === uuid).map(({ attr }) => attr);
    return sum + fightPower(tankAttributes(tankLevel(player, uuid), fish, breederOf(gearRecords(player))));
  }, 0);
  // An added power of 50 for a team of 1000 gives 5. A hero without a recorded fight power counts
  // as 0.
  return (100 * lent) / team.reduce((sum, hero) => sum + (heroRecord(player, hero).fightCap ?? 0), 0);
}

/**
 * The type has to match as well, since each type numbers its places from 1 and place 1 can exist
 * for several of them.
 */
function worthAt(player: Player, heroUuid: string, type: number, pos: number): number {
  const fish = fishOf(player).all.find((each) => each.tank?.heroUuid === heroUuid && each.tank.pos === pos && typeOf(each) === type);
  return fish ? worth(fish) : 0;
}

/**
 * Fish in tanks take no room here, so placing one frees a space.
 */
const isFull = (player: Player): boolean => fishOf(player).all.filter(({ tank }) => !tank).length >= ConstLO.number('FishingBoxCapacity');

/** Enough to try his luck with it. */
const SOAP_TO_SPARE = 5;
/**
 * The soap's code is the middle of the first refining cost.
 */
const hasSoap = (player: Player): boolean => (itemsOf(player)[refineCosts()[0]![1]] ?? 0) >= SOAP_TO_SPARE;

/**
 * Returns after the first request, so gear early in the table is served first, and the next piece
 * gets its turn only when nothing can be done for this one.
 */
function improvesGear(guest: Guest): boolean {
  const { player } = guest;
  for (const code of FishEquipLO.store.getKeys()) {
    const { level, currentAttr, refreshAttr } = gearOf(player, code);
    // A refreshed set of attributes is saved before this piece is upgraded or refined again.
    if (refreshAttr.length) return guest.ask(new SaveFishEquip_Fishing_C2S({ code }));
    const next = gearRow(code, level + 1);
    // At the top level there is no next row, and only refining is left.
    if (next && isGearTaskDone(next, landedBy(player)) && guest.affords(next.costs)) return guest.ask(new UpGradeFishEquip_Fishing_C2S({ code, level }));
    // A piece without attributes is refined as soon as that can be paid; one that has some waits
    // until there are 5 soaps in stock.
    if ((!currentAttr.length || hasSoap(player)) && guest.affords(refineCosts())) return guest.ask(new RefreshFishEquip_Fishing_C2S({ code }));
  }
  // Nothing was asked for, which tells the caller that fishing has no step left for now.
  return false;
}
