/*
 * Writes, keeps and hands out the letters about what happens to pets. `tellStory` makes one story
 * and stores a letter of its own for each reader who isn't a robot, then pushes it to him. Letters
 * hold only the ids of the people in them; `sent` turns these into cards whenever a letter goes
 * out. A letter about a battle calls `rememberBattle` once when it is written and `forgetBattle`
 * once when it goes, so letters have to be removed through `forget`.
 */
import { ConstLO } from '#client/config/ConstLO';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { NewMailP_FriendPet_S2C, type PetMail_FriendPet_S2C } from '#client/proxy/proto/FriendPetProto';
import { FriendPetMailStatus_Friend_Enum as Status, FriendPetMailType_Friend_Enum as Type } from '#client/proxy/proto/FriendProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { ErrorCode } from '#client/rules/ErrorCode';
import { DAY_SECONDS } from '#client/rules/serverDate';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { isRobot } from '#host/game/robots';
import type { Sent } from '#host/game/serverModule';
import { forgetBattle, rememberBattle } from '#host/module/battle/battles';
import { baseInfo } from '#host/module/player/cards';

const WEEK = 7 * DAY_SECONDS;

/** Who is who in a letter. `otherMaster` has had the pet until then, or has kept him. */
export type Cast = { pet: Player; master: Player; otherMaster?: Player };
/**
 * `otherMaster` is 0 if there is none. `uuid` is the letter's own key in the collection, written
 * as a string.
 */
type Letter = {
  uuid: string;
  type: Type;
  status: Status;
  result: Result;
  pet: number;
  master: number;
  otherMaster: number;
  sendTime: number;
  expireTime: number;
  battleUuid: string;
};

const lettersOf = (player: Player) => player.collection<Letter>('petLetters');

/** Everybody in it gets one; `author` has been there and knows. Who makes a mess says nothing, even to himself. */
export function tellStory(type: Type, { pet, master, otherMaster }: Cast, author: Player, at: number, battle?: BattleVo): void {
  const { game } = pet;
  // The same for all readers; only `uuid` and `status` differ. A story without a battle counts as
  // won.
  const story = {
    type,
    result: (battle?.result as Result | undefined) ?? Result.EBattleResultWin,
    pet: pet.id,
    master: master.id,
    otherMaster: otherMaster?.id ?? 0,
    sendTime: at,
    expireTime: at + WEEK,
    battleUuid: battle?.uuid ?? '',
  };
  const readers = type === Type.Disturb ? [pet] : [pet, master, ...otherMaster ? [otherMaster] : []];
  // The set keeps somebody who has two parts in the story from getting two letters.
  for (const reader of new Set(readers)) {
    if (isRobot(reader.id)) continue;
    const letters = lettersOf(reader);
    // Makes room before the new letter comes, the oldest going first. If the limit were 20, a box
    // of 20 would give slice(0, -19), which is one letter, and a box of 19 would lose none.
    for (const uuid of letters.ids.slice(0, 1 - ConstLO.number('FriendPetMailCount'))) forget(reader, uuid);
    // Called for each reader, not once for the story, because each of them later forgets the
    // battle for himself.
    if (battle) rememberBattle(game, battle.uuid);
    // Numbers go on from the last letter that is still there; an empty box begins with 1.
    const last = Number(letters.ids.at(-1) ?? 0);
    const letter = letters.set(last + 1, { ...story, uuid: String(last + 1), status: reader === author ? Status.Read : Status.Unread });
    reader.push(NewMailP_FriendPet_S2C, { mail: sent(reader, letter) });
  }
}

/** Those that have expired are gone. */
export function letters(player: Player): Sent<PetMail_FriendPet_S2C>[] {
  // A letter is already gone in the very second of its `expireTime`.
  for (const { uuid, expireTime } of lettersOf(player).all) if (expireTime <= player.game.clock.now) forget(player, uuid);
  return lettersOf(player).all.map((letter) => sent(player, letter));
}

/** Without `uuid` all are read. */
export function read(player: Player, uuid?: string): Sent<PetMail_FriendPet_S2C> | undefined {
  // There is no single letter to send back in this case, hence undefined.
  if (!uuid) {
    for (const letter of lettersOf(player).all) letter.status = Status.Read;
    return undefined;
  }
  const letter = lettersOf(player).get(uuid);
  demand(letter, ErrorCode.BadValue);
  letter.status = Status.Read;
  return sent(player, letter);
}

/** Without `uuid` all go. */
export function throwAway(player: Player, uuid?: string): string[] {
  const gone = uuid ? [uuid] : lettersOf(player).ids;
  for (const id of gone) forget(player, id);
  return gone;
}

function forget(player: Player, uuid: string): void {
  const letter = lettersOf(player).get(uuid);
  // The letter was fetched beforehand, since its battle can't be looked up once it is deleted.
  lettersOf(player).delete(uuid);
  if (letter?.battleUuid) forgetBattle(player.game, letter.battleUuid);
}

/**
 * The three ids are taken out of the rest, so that cards go out in their place. Somebody without a
 * card becomes an empty one, and `otherMaster` is left out altogether if it is 0.
 */
function sent({ game }: Player, { pet, master, otherMaster, ...letter }: Letter): Sent<PetMail_FriendPet_S2C> {
  return {
    ...letter,
    pet: baseInfo(game, pet) ?? {},
    master: baseInfo(game, master) ?? {},
    ...(otherMaster ? { otherMaster: baseInfo(game, otherMaster) ?? {} } : {}),
  };
}
