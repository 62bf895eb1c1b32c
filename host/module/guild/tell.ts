import { GuildUpdateP_Guild_S2C, PlayerGuild_Guild_S2C } from '#client/proxy/proto/GuildProto';
import { isOfficer } from '#client/rules/guild';
import type { Group } from '#host/game/Group';
import type { Player } from '#host/game/Player';
import { activityOf } from '#host/module/guild/activity';
import { applicantsOf, guildOf, infoOf, rankIn, rankOf, standingOf, summaryOf } from '#host/module/guild/guilds';

/** What of the guild a member has done and taken today. */
export const todayOf = (player: Player) => player.today('Guild', () => ({ hasDevoted: false, actNumTargeted: [] as number[] }));

/** What a player is told of himself and his guild. */
export function standing(player: Player) {
  const guild = guildOf(player);
  const position = rankOf(player);
  const playerGuild = new PlayerGuild_Guild_S2C({ position, lastQuitGuildDt: standingOf(player).lastQuit, ...todayOf(player) });
  if (!guild) return { playerGuild, exp: 0, actNum: 0, applyNum: 0 };
  return {
    playerGuild,
    guild: summaryOf(guild),
    exp: infoOf(guild).exp,
    actNum: activityOf(guild),
    applyNum: isOfficer(position) ? applicantsOf(guild).length : 0,
  };
}

/** Those who are there hear at once how they stand now. `reason`: the operation that changed it. */
export function tell(players: readonly Player[], reason = 0): void {
  for (const player of players) if (player.game.sessionOf(player)) player.push(GuildUpdateP_Guild_S2C, { ...standing(player), reason });
}

export const tellOfficers = (guild: Group): void => tell(guild.members.filter((member) => isOfficer(rankIn(guild, member))));
export const tellAll = (guild: Group, reason = 0): void => tell(guild.members, reason);
