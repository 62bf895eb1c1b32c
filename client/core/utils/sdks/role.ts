import { agentMgr } from '#client/core/byName';
import { named } from '#client/extension/basecore/RefDecorator';

/** Who is playing, as far as it is known: before the game is entered the login's answer stands in for the player. */
export function currentRole() {
  const { loginR, selectServer } = agentMgr();
  const player = named('PlayerModule')?.playerInfo;
  return {
    server: selectServer,
    id: player?.playerId || loginR?.role?.playerId || 0,
    name: player?.name || loginR?.role?.name || '',
    level: named('SummonerModule')?.info?.level || player?.level || 0,
    fightCap: player?.fightCap ?? 0,
  };
}

/** What an advertisement is told of the player. */
export function adInfo() {
  const { server, id, name, level } = currentRole();
  return {
    sid: server?.area ?? '',
    sname: server?.s_name ?? '',
    role_id: String(id),
    role_name: name,
    role_level: String(level),
    app_ext: '',
  };
}
