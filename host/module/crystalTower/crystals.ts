/*
 * Turns opened crystals into stars for the tower and reports them as deeds, adding the stars to
 * the contents that the caller has drawn.
 */
import type { ItemLO } from '#client/config/lo/ItemLO';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { crystalOf } from '#client/rules/crystalTower';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { demandUnlocked } from '#host/game/unlocks';

/** Stars for the tower; what else is in the crystals has been drawn already. */
export function openCrystals(player: Player, { id }: ItemLO, num: number, contents: readonly Entry[]): Entry[] {
  demandUnlocked(player, Module.CrystalTower);
  const crystal = crystalOf(id);
  // An item that is no crystal is refused before any deed is counted.
  demand(crystal, ErrorCode.BadValue);
  // Two deeds: one counts crystals, the other their points. Three crystals of 10 points report 3
  // and 30.
  did(player, Deed.CrystalTowerOpenTowerBox, num);
  did(player, Deed.CrystalTowerGrade, crystal.points * num);
  // Stars go last, behind the contents; CrystalTower.test.ts reads them from that end.
  return [...contents, [Entity.EEntityTypeMoney, Currency.EPropertyTypeCrystalTower, crystal.points * num]];
}
