import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { WorkEndP_FriendPet_S2C, type PetInfo_FriendPet_S2C, type WorkEnd_FriendPet_S2C } from '#client/proxy/proto/FriendPetProto';
import {
  FriendPetIdentity_Friend_Enum as Identity,
  FriendPetWorkEndReason_Friend_Enum as Reason,
  PetMasterP_Friend_S2C,
  type PetPlayerInfo_Friend_S2C,
} from '#client/proxy/proto/FriendProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import { addedUp } from '#client/rules/entries';
import { JOB, slotsAt, wage } from '#client/rules/friendPet';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { owe, type Entry } from '#host/game/booking';
import { scheduled } from '#host/game/events';
import type { Player } from '#host/game/Player';
import type { Sent } from '#host/game/serverModule';
import { isUnlocked } from '#host/game/unlocks';
import { infoOf } from '#host/module/player/cards';

/** What a pet does: `unpaid` is since when nobody has fetched his pay, `paid` what has been fetched until then. */
type Job = { masterId: number; since: number; unpaid: number; paid: number };
type EndedJob = { uuid: string; playerId: number; reason: Reason; dt: number; gives: Entry[] };
type Service = {
  job: Job | null;
  /** Who works for him, in the order in which they came. */
  pets: number[];
  /** Jobs that ended before their pay was fetched. */
  ended: EndedJob[];
  /** Who has caught or robbed him, the last one first. */
  rivals: number[];
  /** Until then neighbours leave him alone. */
  peace: number;
};

export const serviceOf = (player: Player): Service => player.part('FriendPet', () => ({ job: null, pets: [], ended: [], rivals: [], peace: 0 }));
export const hasPets = (player: Player): boolean => isUnlocked(player, Module.FriendPet);

export const petsOf = (player: Player): Player[] => serviceOf(player).pets.flatMap((id) => player.game.player(id) ?? []);
export const hasRoom = (player: Player): boolean => serviceOf(player).pets.length < slotsAt(player.state.riskLayer);

export function masterOf(player: Player): Player | null {
  const { job } = serviceOf(player);
  return job && player.game.player(job.masterId);
}

/** Whoever has a master is a pet, also when he has pets himself. */
export function identityOf(player: Player): Identity {
  return masterOf(player) ? Identity.Pet : serviceOf(player).pets.length ? Identity.Master : Identity.Tourist;
}

const jobEnds = scheduled('a pet has done his job', (_game, { playerId }: { playerId: number }, at) => {
  const pet = _game.player(playerId);
  if (pet) endJob(pet, Reason.TimeOver, at);
});

/** He works in this kitchen from now on, and in no other one. */
export function hire(master: Player, pet: Player, at: number): void {
  endJob(pet, Reason.Taken, at);
  serviceOf(pet).job = { masterId: master.id, since: at, unpaid: at, paid: 0 };
  serviceOf(master).pets.push(pet.id);
  jobEnds.at(pet.game, at + JOB, { playerId: pet.id });
  tellPet(pet);
}

/** What he has earned waits for his master; a rebel takes it along. */
export function endJob(pet: Player, reason: Reason, at: number): readonly Entry[] {
  const service = serviceOf(pet);
  const master = masterOf(pet);
  const gives = earned(pet, at);
  service.job = null;
  jobEnds.cancel(pet.game, { playerId: pet.id });
  if (!master) return [];
  const kitchen = serviceOf(master);
  kitchen.pets = kitchen.pets.filter((id) => id !== pet.id);
  const ended = { uuid: `${pet.id}-${at}`, playerId: pet.id, reason, dt: at, gives: reason === Reason.Rebelled ? [] : gives };
  if (ended.gives.length) kitchen.ended.push(ended);
  master.push(WorkEndP_FriendPet_S2C, { workEnd: endedInfo(master, ended) });
  tellPet(pet);
  return gives;
}

/** What waits with a pet. */
export function earned(pet: Player, at: number): Entry[] {
  const { job } = serviceOf(pet);
  return job ? wage(pet.state.riskLayer, at - job.unpaid) : [];
}

/** All that he has brought his master so far. */
export function handedIn(pet: Player): Entry[] {
  const { job } = serviceOf(pet);
  const [[type, code] = [1, 2], waiting = 0] = [earned(pet, pet.game.clock.now)[0], earned(pet, pet.game.clock.now)[0]?.[2]];
  return job ? [[type, code, job.paid + waiting]] : [];
}

/** The pay of these pets begins anew. */
export function fetchPay(pets: readonly Player[], at: number): Entry[] {
  return pets.flatMap((pet) => {
    const gives = earned(pet, at);
    const job = serviceOf(pet).job!;
    job.unpaid = at;
    job.paid += gives[0]?.[2] ?? 0;
    return gives;
  });
}

/** What has lain there for a day without anybody fetching it comes by letter. */
export function postPay(player: Player): void {
  const service = serviceOf(player);
  const old = service.ended.filter(({ dt }) => dt <= player.game.clock.now - DAY_SECONDS);
  if (!old.length) return;
  service.ended = service.ended.filter((ended) => !old.includes(ended));
  owe(player, EMailType_Mail_Enum.EMailTypeFriendPet, addedUp(old.flatMap(({ gives }) => gives)));
}

const tellPet = (pet: Player): void => pet.push(PetMasterP_Friend_S2C, { master: masterInfo(pet) });

export function masterInfo(player: Player): Sent<PetPlayerInfo_Friend_S2C> | undefined {
  const master = masterOf(player);
  return master ? { baseInfo: infoOf(master), catchDt: serviceOf(player).job!.since } : undefined;
}

export const petInfos = (player: Player): Sent<PetInfo_FriendPet_S2C>[] => petsOf(player).map((pet) => {
  const { since, unpaid } = serviceOf(pet).job!;
  return { baseInfo: infoOf(pet), catchDt: since, petRecords: [{ since: unpaid }] };
});

export const endedJobs = (player: Player): Sent<WorkEnd_FriendPet_S2C>[] => serviceOf(player).ended.map((ended) => endedInfo(player, ended));

function endedInfo({ game }: Player, { playerId, gives, ...ended }: EndedJob): Sent<WorkEnd_FriendPet_S2C> {
  const pet = game.player(playerId);
  return { ...ended, baseInfo: pet ? infoOf(pet) : { playerId }, gives: gives.map(([type, code, num]) => ({ type, code, num })) };
}
