/*
 * Raises the level of a fisher's gear, rolls new attributes for it, and takes these into use. A
 * roll passes from `refreshAttr` to `currentAttr` in two requests, so paying for one doesn't touch
 * the attributes in use. The answers are spread into the Fishing module and share its state
 * through `gearOf`.
 */
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { RefreshFishEquip_Fishing_C2S, SaveFishEquip_Fishing_C2S, UpGradeFishEquip_Fishing_C2S } from '#client/proxy/proto/FishingProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { breederOf, gearRow, isGearTaskDone, refineCosts, refined } from '#client/rules/fishing';
import { pay } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { demandUnlocked } from '#host/game/unlocks';
import { fishOf, gearOf, gearRecord, gearRecords, landedBy } from '#host/module/fishing/angler';
import { tellWearers } from '#host/module/hero/wearers';

/** Rod, line, hook and float: their levels, and the attributes that are washed into them. */
export const gearAnswers = {
  UpGradeFishEquip(player: Player, { code = 0, level }: Partial<UpGradeFishEquip_Fishing_C2S>) {
    demandUnlocked(player, Module.Fishing);
    const gear = gearOf(player, code);
    // No row for the level above means that the gear is at its end.
    const next = gearRow(code, gear.level + 1);
    demand(next, ErrorCode.LimitReached);
    demand(level === gear.level, ErrorCode.AlreadyDone);
    demand(isGearTaskDone(next, landedBy(player)), ErrorCode.Locked);
    const clientCost = pay(player, next.costs);
    gear.level++;
    return { clientCost, fishEquip: gearRecord(player, code) };
  },

  /** The new attributes wait until they are saved, or until the next ones come. */
  RefreshFishEquip(player: Player, { code = 0 }: Partial<RefreshFishEquip_Fishing_C2S>) {
    demandUnlocked(player, Module.Fishing);
    const gear = gearOf(player, code);
    const clientCost = pay(player, refineCosts());
    // Replaces a roll that was never saved. Since the payment comes first, a refused one leaves
    // the waiting roll in place.
    gear.refreshAttr = refined(code, gear.level, player.game.random);
    return { clientCost, fishEquip: gearRecord(player, code) };
  },

  SaveFishEquip(player: Player, { code = 0 }: Partial<SaveFishEquip_Fishing_C2S>) {
    const gear = gearOf(player, code);
    demand(gear.refreshAttr.length, ErrorCode.NotNow);
    // Noted before the swap, to be compared after it. The same value goes into the bonus of the
    // tanks, so when it changes, each hero with a fish in his tank has to be told, and only once:
    // the empty list drops fish without a tank, the `Set` repeated heroes.
    const before = breederOf(gearRecords(player));
    gear.currentAttr = gear.refreshAttr;
    gear.refreshAttr = [];
    if (breederOf(gearRecords(player)) !== before) tellWearers(player, [...new Set(fishOf(player).all.flatMap(({ tank }) => tank?.heroUuid ?? []))]);
    return { fishEquip: gearRecord(player, code) };
  },
};
