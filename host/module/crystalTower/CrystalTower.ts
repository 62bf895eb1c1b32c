/*
 * Answers which targets of the tower are claimed and lets the player claim the next one for stars.
 * The claimed ids are kept on the player in `targeted`; they say which target comes next, and the
 * last one clears them for a new round.
 */
import { CrystalTowerTargetLO } from '#client/config/lo/CrystalTowerTargetLO';
import { CrystalTowerDefine } from '#client/proxy/define/CrystalTowerDefine';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { targetAfter } from '#client/rules/crystalTower';
import { ErrorCode } from '#client/rules/ErrorCode';
import { entriesOf, grant, pay } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';

const towerOf = (player: Player) => player.part('CrystalTower', () => ({ targeted: [] as number[] }));
export const targetedBy = (player: Player): readonly number[] => towerOf(player).targeted;

/** The targets of the stars that crystals throw up. Crystals themselves are opened as items of the bag. */
export const CrystalTower = serverModule(CrystalTowerDefine, {
  GetCrystalTowerInfo(player) {
    demandUnlocked(player, Module.CrystalTower);
    return { info: towerOf(player) };
  },

  ClaimTarget(player, { target = 0 }) {
    demandUnlocked(player, Module.CrystalTower);
    const tower = towerOf(player);
    const { id, costs, reward } = targetAfter(tower.targeted);
    // Just one target can be claimed at a time, the one that follows those in `targeted`.
    demand(target === id, ErrorCode.AlreadyDone);
    // Paying comes before the list changes, so too few stars leave the round as it was.
    const clientCost = pay(player, entriesOf(costs));
    // The last target is the one with no successor at id + 1, so the ids in the table must have no
    // gaps.
    const isLast = !CrystalTowerTargetLO.get(id + 1);
    tower.targeted = isLast ? [] : [...tower.targeted, id];
    return { clientCost, clientReward: grant(player, entriesOf(reward)), info: tower };
  },
});
