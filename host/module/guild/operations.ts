/*
 * Carries out what players ask to do with guilds: apply, withdraw, accept, reject, quit, and
 * promote or remove others. A table picks the act for an operation, and whatever it lacks is taken
 * as something one member does to another. Each act makes its demands before it changes anything,
 * then lets the basic steps of the guild do the work and tells those concerned.
 */
import { ConstLO } from '#client/config/ConstLO';
import {
  EGuildActionLogType_Guild_Enum as Log,
  EGuildOperationType_Guild_Enum as Operation,
  EGuildPositionType_Guild_Enum as Position,
} from '#client/proxy/proto/GuildProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { isOfficer, MOST_APPLICATIONS, MOST_OFFICERS, operationsOn, RANK_AFTER } from '#client/rules/guild';
import { did } from '#host/game/deeds';
import type { Group } from '#host/game/Group';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { isRobot } from '#host/game/robots';
import { applicantsOf, depart, enter, guildById, guildOf, infoOf, rankIn, roomIn, setRank, standingOf, withdraw } from '#host/module/guild/guilds';
import { considers } from '#host/module/guild/life';
import { tell, tellAll, tellOfficers } from '#host/module/guild/tell';

const { EGuildPositionTypePresident: President, EGuildPositionTypeOridinary: Ordinary } = Position;
type Act = (player: Player, id: number, operation: Operation) => void;

/** An operation on the player's own guild that only officers may carry out. */
const asOfficer = (act: (guild: Group, id: number) => void): Act => (player, id) => {
  // The guild is the officer's own, never one that he names; `id` is the applicant's. A refused
  // act ends before the others are told.
  const guild = guildOf(player);
  demand(guild && isOfficer(rankIn(guild, player)), ErrorCode.NotNow);
  act(guild, id);
  tellAll(guild);
};

/**
 * What `id` means depends on the operation: a guild for Join and CancelJoin, a player for
 * AgreeJoin and RejectJoin. AgreeAll, RejectAll and Quit ignore it.
 */
const ACTS: { [operation: number]: Act } = {
  [Operation.Join]: apply,
  [Operation.CancelJoin]: (player, id) => withdraw(player, [id]),
  [Operation.AgreeJoin]: asOfficer((guild, id) => {
    // He may have withdrawn meanwhile, or another officer may have decided already.
    demand(applicantsOf(guild).includes(id), ErrorCode.AlreadyDone);
    demand(roomIn(guild) > 0, ErrorCode.LimitReached);
    accept(guild, guild.game.player(id)!);
  }),
  [Operation.AgreeAll]: asOfficer((guild) => {
    // Those whom nobody plays take the places that are left.
    const inTurn = [...applicantsOf(guild)].sort((a, b) => Number(isRobot(a)) - Number(isRobot(b)));
    // With room for 3, two players and three robots who wait become both players and the first
    // robot; the other two go on waiting.
    for (const id of inTurn.slice(0, roomIn(guild))) accept(guild, guild.game.player(id)!);
  }),
  [Operation.RejectJoin]: asOfficer((guild, id) => {
    demand(applicantsOf(guild).includes(id), ErrorCode.AlreadyDone);
    reject(guild, [id]);
  }),
  [Operation.RejectAll]: asOfficer((guild) => reject(guild, [...applicantsOf(guild)])),
  [Operation.Quit]: quit,
};

export function operate(player: Player, id: number, operation: Operation): void {
  (ACTS[operation] ?? command)(player, id, operation);
}

export function apply(player: Player, id: number): void {
  const guild = guildById(player.realm, id);
  const { applied, lastQuit } = standingOf(player);
  demand(guild && !guildOf(player), ErrorCode.BadValue);
  // A `lastQuit` of 0 means that he has never left a guild, so there is nothing to wait for.
  demand(!lastQuit || player.game.clock.now > lastQuit + ConstLO.number('QuitGuildTimeLimit'), ErrorCode.NotNow);
  demand(roomIn(guild) > 0 && applied.length < MOST_APPLICATIONS, ErrorCode.LimitReached);
  demand(player.state.fightCap >= infoOf(guild).requireFightCap, ErrorCode.NotEnough);
  // Applying again changes nothing and is no error, so neither list gets him twice.
  if (applied.includes(id)) return;
  applied.push(id);
  applicantsOf(guild).push(player.id);
  tellOfficers(guild);
  // Comes after both lists are filled, because the later decision passes over anybody who is not
  // among the applicants.
  considers(guild, player);
}

/**
 * Room and application are the caller's to check; enter also takes back what he has asked of other
 * guilds.
 */
export function accept(guild: Group, player: Player): void {
  enter(guild, player);
  did(player, Deed.JoinGuild);
  tell([player], Operation.AgreeJoin);
}

function reject(guild: Group, ids: readonly number[]): void {
  // The ids become players before the first withdrawal shortens the list of applicants.
  for (const player of ids.map((id) => guild.game.player(id)!)) {
    withdraw(player, [guild.id]);
    tell([player], Operation.RejectJoin);
  }
}

/** A president hands over first; alone he closes the guild. */
function quit(player: Player): void {
  const guild = guildOf(player);
  demand(guild, ErrorCode.NotNow);
  demand(rankIn(guild, player) !== President || guild.size === 1, ErrorCode.NotNow);
  depart(guild, player, Log.Quit);
  // He is no longer among the members by now, so tellAll would not reach him.
  tell([player], Operation.Quit);
  tellAll(guild);
}

/** What one member does to another. */
function command(player: Player, id: number, operation: Operation): void {
  const guild = guildOf(player);
  const target = player.game.player(id);
  demand(guild && target && guild.has(target) && target !== player, ErrorCode.BadValue);
  // Both ranks decide together what is allowed, his own and that of the other member.
  demand(operationsOn(rankIn(guild, player), rankIn(guild, target)).includes(operation), ErrorCode.NotNow);
  const rank = RANK_AFTER[operation];
  if (operation === Operation.TickOut) depart(guild, target, Log.TickOut);
  else if (operation === Operation.Transfer) handOver(guild, player, target);
  else if (rank !== undefined) {
    // The places of a rank are limited, except for Ordinary: if it allows 2 and 2 hold it, a third
    // is refused.
    const equals = guild.members.filter((member) => rankIn(guild, member) === rank).length;
    demand(rank === Ordinary || equals < MOST_OFFICERS[rank]!, ErrorCode.LimitReached);
    setRank(guild, target, rank);
  }
  // He is told on his own because he may just have been sent away, and because only this message
  // carries the operation as its reason.
  tell([target], operation);
  tellAll(guild);
}

/**
 * Both ranks must be set, since setRank leaves the old president in place. The two have to be
 * different members, which command makes sure of.
 */
export function handOver(guild: Group, from: Player, to: Player): void {
  setRank(guild, from, Ordinary);
  setRank(guild, to, President);
}
