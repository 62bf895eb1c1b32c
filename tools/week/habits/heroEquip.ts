/*
 * Goes through the team from the hero with the lowest piece upwards and strengthens the first one
 * it can, by a section step if one is due and affordable, otherwise by raising the pieces
 * together.
 */
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EquipOneKeyUpGrade_Equip_C2S, EquipUpSection_Equip_C2S } from '#client/proxy/proto/EquipProto';
import { equipSectionCosts, isEquipSectionDue, raisedTogether } from '#client/rules/heroEquip';
import { isUnlocked } from '#host/game/unlocks';
import { formationHeroes } from '#host/module/hero/heroes';
import { piecesOf } from '#host/module/heroEquip/Equip';
import type { Habit } from '#tools/week/Habit';

/** Strengthens whatever the team wears, the weakest pieces first. */
export const strengthenPieces: Habit = {
  name: 'equipment',
  act(guest) {
    const { player } = guest;
    // Without pieces the minimum is Infinity, so such a hero sorts last.
    const lowest = (uuid: string): number => Math.min(...piecesOf(player, uuid).map(({ level }) => level));
    const team = formationHeroes(player).map(({ uuid }) => uuid).sort((a, b) => lowest(a) - lowest(b));
    return team.some((heroUuid) => {
      const pieces = piecesOf(player, heroUuid);
      const due = pieces.find((piece) => isEquipSectionDue(piece) && guest.affords(equipSectionCosts(piece.code, piece.sectionLevel)));
      // Where a section step is sent, its answer is final for this hero; the common upgrade is not
      // tried as well.
      if (due && isUnlocked(player, Module.EquipUpSection)) {
        return guest.ask(new EquipUpSection_Equip_C2S({ uuid: due.uuid, sectionLevel: due.sectionLevel }));
      }
      // Empty costs mean that no piece can be raised with what he has, so nothing is sent.
      return isUnlocked(player, Module.EquipUpGrade) && raisedTogether(pieces, (costs) => guest.affords(costs)).costs.length > 0 &&
        guest.ask(new EquipOneKeyUpGrade_Equip_C2S({ heroUuid }));
    });
  },
};
