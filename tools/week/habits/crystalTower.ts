/*
 * Claims the next crystal target if its costs are covered, and otherwise uses up crystals from the
 * bag. Each call makes one request at most, so a stock of crystals is worked off over several
 * calls.
 */
import { CrystalTowerLO } from '#client/config/lo/CrystalTowerLO';
import { UsePropBySort_Bag_C2S } from '#client/proxy/proto/BagProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ClaimTarget_CrystalTower_C2S } from '#client/proxy/proto/CrystalTowerProto';
import { CHOIR, targetAfter } from '#client/rules/crystalTower';
import { entriesOf, itemsOf, missing } from '#host/game/booking';
import { isUnlocked } from '#host/game/unlocks';
import { targetedBy } from '#host/module/crystalTower/CrystalTower';
import type { Habit } from '#tools/week/Habit';

/** Lets all crystals sing, and takes what their stars are good for. */
export const hearCrystals: Habit = {
  name: 'crystals',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.CrystalTower)) return false;
    const { id, costs } = targetAfter(targetedBy(player));
    // An empty list of missing items means that the target can be paid. It goes before using more
    // crystals.
    if (!missing(player, entriesOf(costs)).length) return guest.ask(new ClaimTarget_CrystalTower_C2S({ target: id }));
    // The crystal's code is the middle of each row's first cost triple; the first one in stock is
    // taken.
    const code = CrystalTowerLO.store.getValues().map((row) => row.costs.triples[0]![1]).find((crystal) => itemsOf(player)[crystal]);
    // At most CHOIR crystals go at once, and a smaller stock goes whole.
    return code !== undefined && guest.ask(new UsePropBySort_Bag_C2S({ code, num: Math.min(CHOIR, itemsOf(player)[code]!) }));
  },
};
