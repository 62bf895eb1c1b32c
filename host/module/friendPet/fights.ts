/*
 * Settles who works for whom by a duel. A fight for somebody goes against his master if he has
 * one, otherwise against himself, and a winner takes him on through `hire`. Going for one's own
 * master is handed to `rebel`, where a win ends the job and yields the unfetched pay. Either way
 * `tellStory` reports the result, also after a defeat. The jobs themselves live in jobs.ts; added
 * to them here are the time of peace and the list of rivals.
 */
import { EBattleResult_Battle_Enum as Result, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { FriendPetMailType_Friend_Enum as Letter, FriendPetWorkEndReason_Friend_Enum as Reason } from '#client/proxy/proto/FriendProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { duel } from '#host/module/battle/battles';
import { endJob, hasPets, hasRoom, hire, masterOf, serviceOf } from '#host/module/friendPet/jobs';
import { tellStory } from '#host/module/friendPet/letters';

/** In seconds, after a won rebellion. */
const PEACE = 8 * 3600;
/**
 * `prey` leaves these rivals out of its offers, so a longer list also means fewer neighbours to
 * choose from.
 */
const RIVALS = 3;

/** How a fight ended. `gives`: what a rebel has taken along. */
export type Outcome = { isWin: boolean; gives: readonly Entry[] };

/** Whether the player could fight for that one; before it costs anything. */
export function demandPrey(player: Player, target: Player): void {
  demand(hasPets(player) && hasPets(target), ErrorCode.Locked);
  demand(masterOf(target) !== player, ErrorCode.AlreadyDone);
  // A rebel takes nobody on and so needs no room.
  demand(masterOf(player) === target || hasRoom(player), ErrorCode.LimitReached);
}

/** For somebody who is free, or for his master's pet. Who goes for his own master rebels. */
export function fightFor(player: Player, target: Player, at: number): Outcome {
  if (masterOf(player) === target) return rebel(player, at);
  const owner = masterOf(target);
  const battle = fight(player, owner ?? target);
  const isWin = battle.result === Result.EBattleResultWin;
  // The beaten owner may be the player's own master as well: then one victory wins the pet and
  // also frees the player, with his pay.
  const gives = isWin && owner && masterOf(player) === owner ? free(player, at) : [];
  if (isWin) {
    // `hire` ends the pet's old job first, so what he had earned there stays with the former
    // master.
    hire(player, target, at);
    remember(owner ?? target, player);
  }
  tellStory(owner ? Letter.CatchPet2 : Letter.CatchPet1, { pet: target, master: player, otherMaster: owner ?? undefined }, player, at, battle);
  return { isWin, gives };
}

export function rebel(player: Player, at: number): Outcome {
  // Taken before the fight, because `free` clears the job and the letter still has to name the
  // master.
  const master = masterOf(player);
  demand(master, ErrorCode.NotNow);
  const battle = fight(player, master);
  const isWin = battle.result === Result.EBattleResultWin;
  const gives = isWin ? free(player, at) : [];
  tellStory(Letter.Rebel, { pet: player, master }, player, at, battle);
  return { isWin, gives };
}

const fight = (player: Player, other: Player) => duel(player, other, Module.FriendPet, EBattleType_Battle_Enum.EBattleTypeFriend);

function free(player: Player, at: number): readonly Entry[] {
  serviceOf(player).peace = at + PEACE;
  return endJob(player, Reason.Rebelled, at);
}

function remember(loser: Player, rival: Player): void {
  const service = serviceOf(loser);
  // The newest comes first and nobody stands there twice: with [7, 4, 9], rival 4 makes it [4, 7,
  // 9], and rival 5 makes it [5, 7, 4].
  service.rivals = [rival.id, ...service.rivals.filter((id) => id !== rival.id)].slice(0, RIVALS);
}
