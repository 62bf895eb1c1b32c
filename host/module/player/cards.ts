/*
 * Builds the records that describe a player, from the short card to the one with all equipment.
 * `infoOf` is the common core of those meant for others, and the larger ones add guild, heroes or
 * gear to it. Builders that take an id return null for an unknown one and leave the refusal to the
 * caller. They read the player's state and do not change it.
 */
import type { BattleFormationInfo_BattleFormation_S2C } from '#client/proxy/proto/BattleFormationProto';
import { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { PlayerInfo_PlayerInfo_S2C, PublicPlayerDetailInfo_PlayerInfo_S2C, PublicPlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { teamRecord } from '#host/module/battleFormation/BattleFormation';
import { guildName } from '#host/module/guild/guilds';
import { formationHeroes, heroRecord } from '#host/module/hero/heroes';
import { phoneOf } from '#host/module/player/phone';
import { summonerOf } from '#host/module/summoner/Summoner';

/** What the player is told of himself. */
export function ownRecord(player: Player): PlayerInfo_PlayerInfo_S2C {
  // The bound phone number is added here alone; the cards for others leave it out, and a field
  // added to this record is not shown to them by itself.
  const { playerId, name, level, exp, fightCap, createDt, avatar, frame, loginDays, onLineTime } = player.state;
  return new PlayerInfo_PlayerInfo_S2C({
    playerId,
    name,
    level,
    exp,
    fightCap,
    createDt,
    avatar,
    frame,
    loginDays,
    onLineTime,
    bindPhoneNum: phoneOf(player),
  });
}

/** Null when the id is nobody's. */
export function baseInfo(game: Game, playerId: number): BaseInfo_GameDef_S2C | null {
  const player = game.player(playerId);
  return player && infoOf(player);
}

/** What the others are told. */
export function infoOf(player: Player): BaseInfo_GameDef_S2C {
  const { level, fightCap, avatar, frame, riskLayer, serverId, playerId } = player.state;
  // The look of the summoner is kept with him and not in the player's state.
  const { dermaCode } = summonerOf(player);
  return new BaseInfo_GameDef_S2C({
    playerId,
    name: player.name,
    level,
    fightCap,
    avatar,
    frame,
    dermaCode,
    riskLayer,
    offlineTime: player.awaySince,
    serverId,
  });
}

/** With all that his heroes wear in the team that he has chosen for a mode. */
export function detailedCard(game: Game, playerId: number, moduleId = 0): PublicPlayerDetailInfo_PlayerInfo_S2C | null {
  const player = game.player(playerId);
  if (!player) return null;
  const team = teamRecord(player, moduleId);
  // Without a team for this mode, the heroes of the general formation stand in, with records made
  // on the spot.
  const heroList = team?.heroList ?? formationHeroes(player).map((hero) => heroRecord(player, hero));
  // Each hook gets the uuids of the heroes shown, so the gear belongs to this list and not to all
  // that the player owns.
  const gear = game.hooks('gear').map((gearOf) => gearOf(player, heroList.map(({ uuid }) => uuid)));
  // Later sources win in `Object.assign`: what the team record says is worn replaces the lists
  // from the hooks. Without a team the last argument is empty and is ignored, so the hooks' lists
  // stay.
  return new PublicPlayerDetailInfo_PlayerInfo_S2C(Object.assign({ baseInfo: infoOf(player), heroList }, ...gear, team && wornIn(team)));
}

/**
 * Only these four lists are taken from the team. Spreading the whole record would also overwrite
 * other fields of the card.
 */
const wornIn = ({ equipList, heroArtifactList, magicalList, runeList }: BattleFormationInfo_BattleFormation_S2C) => ({
  equipList,
  heroArtifactList,
  magicalList,
  runeList,
});

/** With the team that he has chosen for a mode. */
export function publicCard(game: Game, playerId: number, moduleId = 0): PublicPlayerInfo_PlayerInfo_S2C | null {
  const player = game.player(playerId);
  if (!player) return null;
  // The same choice of heroes as in `detailedCard`, so both cards show the same team for a mode.
  // Keep the two in step.
  const heroList = teamRecord(player, moduleId)?.heroList ?? formationHeroes(player).map((hero) => heroRecord(player, hero));
  return new PublicPlayerInfo_PlayerInfo_S2C({ baseInfo: infoOf(player), guildName: guildName(player), heroList });
}
