import { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import {
  PlayerInfo_PlayerInfo_S2C, PublicPlayerDetailInfo_PlayerInfo_S2C, PublicPlayerInfo_PlayerInfo_S2C,
} from '#client/proxy/proto/PlayerInfoProto';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { robot, robotEquips, robotTeam } from '#host/game/robots';
import { formationHeroes, heroRecord } from '#host/module/hero/heroes';

/** What the player is told of himself. */
export function ownRecord({ state }: Player): PlayerInfo_PlayerInfo_S2C {
  const { playerId, name, level, exp, fightCap, createDt, avatar, frame, loginDays, bindPhoneNum, onLineTime } = state;
  return new PlayerInfo_PlayerInfo_S2C({
    playerId, name, level, exp, fightCap, createDt, avatar, frame, loginDays, bindPhoneNum, onLineTime,
  });
}

/** What the others are told; robots have the same. Null when the id is nobody's. */
export function baseInfo(game: Game, playerId: number): BaseInfo_GameDef_S2C | null {
  const player = game.player(playerId);
  if (!player) {
    const info = robot(playerId);
    return info && game.parts.servers.find(info.serverId) && info;
  }
  const { name, level, fightCap, avatar, frame, riskLayer, lastSeen, serverId } = player.state;
  const offlineTime = game.sessionOf(player)?.connected ? 0 : lastSeen;
  return new BaseInfo_GameDef_S2C({ playerId, name, level, fightCap, avatar, frame, riskLayer, offlineTime, serverId });
}

/** With all that his heroes wear. */
export function detailedCard(game: Game, playerId: number): PublicPlayerDetailInfo_PlayerInfo_S2C | null {
  const card = publicCard(game, playerId);
  if (!card) return null;
  const { baseInfo: info, heroList } = card;
  const player = game.player(playerId);
  const uuids = heroList.map(({ uuid }) => uuid);
  const gear = player ? game.hooks('gear').map((gearOf) => gearOf(player, uuids)) : [{ equipList: robotEquips(playerId) }];
  return new PublicPlayerDetailInfo_PlayerInfo_S2C(Object.assign({ baseInfo: info, heroList }, ...gear));
}

export function publicCard(game: Game, playerId: number): PublicPlayerInfo_PlayerInfo_S2C | null {
  const info = baseInfo(game, playerId);
  const player = game.player(playerId);
  const heroList = player ? formationHeroes(player).map((hero) => heroRecord(player, hero)) : robotTeam(playerId);
  return info && new PublicPlayerInfo_PlayerInfo_S2C({ baseInfo: info, guildName: '', heroList });
}
