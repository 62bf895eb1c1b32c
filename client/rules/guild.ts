import { EGuildOperationType_Guild_Enum as Operation, EGuildPositionType_Guild_Enum as Position } from '#client/proxy/proto/GuildProto';
import { DAY_SECONDS } from '#client/rules/serverDate';

const {
  EGuildPositionTypeOridinary: Ordinary,
  EGuildPositionTypePresbyter: Presbyter,
  EGuildPositionTypeVicePresident: Vice,
  EGuildPositionTypePresident: President,
} = Position;
const { Transfer, AppointVice, RelieveVice, AppointPresbyter, RelievePresbyter, TickOut } = Operation;

/** What an officer may do with a member, in the order of the buttons; nothing with his equals and betters. */
const RIGHTS: { [actor: number]: { [target: number]: readonly Operation[] } } = {
  [President]: {
    [Vice]: [Transfer, AppointPresbyter, RelieveVice, TickOut],
    [Presbyter]: [Transfer, AppointVice, RelievePresbyter, TickOut],
    [Ordinary]: [Transfer, AppointVice, AppointPresbyter, TickOut],
  },
  [Vice]: { [Presbyter]: [RelievePresbyter, TickOut], [Ordinary]: [AppointPresbyter, TickOut] },
  [Presbyter]: { [Ordinary]: [TickOut] },
};

export const operationsOn = (actor: Position, target: Position): readonly Operation[] => RIGHTS[actor]?.[target] ?? [];

/** They decide who joins. */
export const isOfficer = (position: Position): boolean => position >= Presbyter;
/** They give the guild its face. */
export const isLeader = (position: Position): boolean => position >= Vice;
/** Only he can hand it over. */
export const isPresident = (position: Position): boolean => position === President;

/** In Chinese characters; two Latin letters take the room of one. */
export const LONGEST_GUILD_NAME = 8;
/** What a field for such a name takes. */
export const MOST_LETTERS = 2 * LONGEST_GUILD_NAME;

export function isShortEnough(name: string): boolean {
  const letters = name.match(/[\p{Script=Latin}\d ]/gu)?.length ?? 0;
  return [...name].length - letters / 2 <= LONGEST_GUILD_NAME;
}

/** Somebody who stays away for so long is no president any more. */
export const LONGEST_ABSENCE = 7 * DAY_SECONDS;
/** Guilds that somebody waits for at once. */
export const MOST_APPLICATIONS = 5;
/** How many of a rank there may be. */
export const MOST_OFFICERS: { [position: number]: number } = { [Vice]: 2, [Presbyter]: 4 };

/** Where the operations that give a rank lead. */
export const RANK_AFTER: { [operation: number]: Position } = {
  [AppointVice]: Vice,
  [AppointPresbyter]: Presbyter,
  [RelieveVice]: Ordinary,
  [RelievePresbyter]: Ordinary,
};

/** More than a server can have. */
const GUILDS_OF_SERVER = 100_000;
/** The number of a guild among those of all servers, and the way back. */
export const guildCodeOf = ({ serverId, id }: { serverId: number; id: number }): number => serverId * GUILDS_OF_SERVER + id;
export const guildOfCode = (code: number) => ({ serverId: Math.floor(code / GUILDS_OF_SERVER), id: code % GUILDS_OF_SERVER });
