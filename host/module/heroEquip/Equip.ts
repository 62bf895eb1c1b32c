/*
 * Raises, advances and resets the four pieces of each hero and supplies what they add to him in
 * fights. Only the two step numbers of each slot are stored, by hero; `piecesOf` builds full
 * records from them for requests and hooks alike. A request finds the piece through its owner,
 * compares the step that the client saw, checks unlock and limits, and hands the changed copies to
 * `improve`. That function pays, stores, counts the deeds and tells the wearers, in this order.
 */
import { EquipDefine } from '#client/proxy/define/EquipDefine';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { withPairs } from '#client/rules/hero';
import {
  equipAttributes,
  equipLevelCosts,
  equipMaxLevel,
  equipSectionCosts,
  equipsOf,
  equipSkills,
  equipSpent,
  isEquipSectionDue,
  raisedTogether,
  UNTOUCHED,
  wearerOf,
  type EquipRecord,
} from '#client/rules/heroEquip';
import { LEVELS_OF_A_PRESS } from '#client/rules/heroGrowth';
import { grant, missing, pay, type Entry } from '#host/game/booking';
import { achieved, did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { heroesOf, ownedHero } from '#host/module/hero/heroes';
import { tellWearers } from '#host/module/hero/wearers';

/**
 * Level 0 means untouched, but it counts as 1 wherever levels are summed or raised.
 */
type Steps = { level: number; sectionLevel: number };

/** By hero, in the order of the slots; `best`: the most levels that all of them ever had. A hero on whose pieces nobody has worked has no entry. */
const worked = (player: Player) => player.collection<{ slots: Steps[]; best?: number }>('Equips');

/** The four pieces with which every hero joins, and what the player makes of them. */
export const Equip = serverModule(EquipDefine, {
  GetEquipInfo: (player) => ({ equips: heroesOf(player).all.flatMap(({ uuid }) => piecesOf(player, uuid)) }),

  EquipUpGrade(player, { uuid, level, levels = 0 }) {
    const piece = ownedPiece(player, uuid);
    // The client names the level that it saw. A request sent twice fails here the second time
    // instead of paying for further levels.
    demand(level === piece.level, ErrorCode.AlreadyDone);
    demandUnlocked(player, Module.EquipUpGrade);
    demand(levels > 0 && levels <= LEVELS_OF_A_PRESS, ErrorCode.BadValue);
    // From level 0, five levels lead to 6, from level 6 to 11. The costs are still asked for from
    // the stored level, 0 included.
    const next = Math.max(piece.level, 1) + levels;
    // The highest level depends on the section, so a piece at its limit has to advance before it
    // can be raised further.
    demand(next <= equipMaxLevel(piece.code, piece.sectionLevel), ErrorCode.LimitReached);
    return improve(player, [{ ...piece, level: next }], equipLevelCosts(piece.code, piece.level, next));
  },
  EquipUpSection(player, { uuid, sectionLevel }) {
    const piece = ownedPiece(player, uuid);
    demand(sectionLevel === piece.sectionLevel, ErrorCode.AlreadyDone);
    demandUnlocked(player, Module.EquipUpSection);
    demand(isEquipSectionDue(piece), ErrorCode.NotNow);
    return improve(player, [{ ...piece, sectionLevel: piece.sectionLevel + 1 }], equipSectionCosts(piece.code, piece.sectionLevel));
  },
  EquipOneKeyUpGrade(player, { heroUuid }) {
    const pieces = piecesOf(player, ownedHero(player, heroUuid).uuid);
    demandUnlocked(player, Module.EquipUpGrade);
    // The callback tests a price against the stock without paying it. The resulting `levels` match
    // `pieces` by index.
    const { levels, costs } = raisedTogether(pieces, (price) => missing(player, price).length === 0);
    // No costs means that no piece could be raised, so an empty list is refused before anything is
    // stored.
    demand(costs.length, ErrorCode.NotEnough);
    return improve(player, pieces.map((piece, index) => ({ ...piece, level: levels[index]! })), costs);
  },

  EquipRollback(player, { heroUuid }) {
    const pieces = piecesOf(player, ownedHero(player, heroUuid).uuid);
    const spent = equipSpent(pieces);
    demand(spent.length, ErrorCode.NotNow);
    // Goes through `improve` with no costs, so that the reset keeps `best` and the same levels
    // don't count as a deed again.
    const { equips } = improve(player, pieces.map((piece) => ({ ...piece, ...UNTOUCHED })), []);
    return { equips, clientReward: grant(player, spent) };
  },
}, {
  // These three hooks build the pieces from the stored steps at each call, so a change shows in
  // them without a cache to clear.
  heroBonus: (player, uuid) => withPairs({}, equipAttributes(piecesOf(player, uuid))),
  gear: (player, heroUuids) => ({ equipList: heroUuids.flatMap((uuid) => piecesOf(player, uuid)) }),
  heroSkills: (player, uuid) => equipSkills(piecesOf(player, uuid)),
});

/** In the order of the slots. */
export const piecesOf = (player: Player, heroUuid: string): EquipRecord[] => equipsOf(heroUuid, worked(player).get(heroUuid)?.slots);

/** In the order of the slots. */
export const setPieces = (player: Player, heroUuid: string, slots: Steps[]): void => void worked(player).set(heroUuid, { slots });

/**
 * The piece's uuid leads to its wearer, and `ownedHero` checks that he is the player's. An unknown
 * slot of an owned hero ends in `BadValue`.
 */
function ownedPiece(player: Player, uuid = ''): EquipRecord {
  const piece = piecesOf(player, ownedHero(player, wearerOf(uuid)).uuid).find((other) => other.uuid === uuid);
  demand(piece, ErrorCode.BadValue);
  return piece;
}

/** Books a step of growth of pieces that one hero wears. */
function improve(player: Player, changed: readonly EquipRecord[], costs: readonly Entry[]) {
  // Paying comes first because it refuses when something is missing; nothing has been stored by
  // then.
  const clientCost = pay(player, costs);
  // Needs at least one changed piece, and all of them from the same hero, since only this entry is
  // written.
  const { heroUuid } = changed[0]!;
  const before = piecesOf(player, heroUuid);
  const pieces = before.map((piece) => changed.find(({ uuid }) => uuid === piece.uuid) ?? piece);
  // An entry without `best` starts from its present total, so levels reached earlier aren't
  // counted as new.
  const best = Math.max(worked(player).get(heroUuid)?.best ?? 0, totalLevel(before));
  // One piece raised from 0 to 6 lifts the total from 4 to 9, which counts as five levels. After a
  // reset the total is 4 while `best` stays 9, so the same raise counts 0.
  worked(player).set(heroUuid, { slots: pieces.map(({ level, sectionLevel }) => ({ level, sectionLevel })), best: Math.max(best, totalLevel(pieces)) });
  // Whoever strengthens something anew learns nothing by it.
  did(player, Deed.EquipUpGradeTimes, Math.max(totalLevel(pieces) - best, 0));
  // Sums only heroes with an entry; those whose pieces are untouched add nothing.
  achieved(player, Deed.EquipTotalGrade, totalLevel(worked(player).all.flatMap(({ slots }) => slots)));
  tellWearers(player, [heroUuid]);
  return { equips: changed, clientCost };
}

/**
 * Levels 0, 6, 0 and 0 make 9, as an untouched piece counts as 1.
 */
const totalLevel = (pieces: readonly Steps[]): number => pieces.reduce((sum, { level }) => sum + Math.max(level, 1), 0);
