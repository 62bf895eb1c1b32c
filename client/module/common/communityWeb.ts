import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { CLIENT_TYPE } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { shell } from '#client/extension/shell/shell';

/** Under these the forum of Taiwan, Hong Kong and Macao knows the game. */
const FORUM_CLIENTS = { android: '5203941172064853', other: '9027315460918273' };

export function hasCommunityWeb(): boolean {
  return Boolean(shell.settings.forums?.[ZoneUtils.Ins.area]);
}

/** Their forums know the accounts of the game. */
const KNOWING: readonly ZoneType[] = [ZoneType.KR, ZoneType.JA];

/** Opens the forum of the zone. Where it knows the accounts, and nobody can listen, the player's login goes along. */
export function openCommunityWeb(): void {
  const zone = ZoneUtils.Ins.area;
  const forum = shell.settings.forums?.[zone];
  if (!forum) PopMgr.Ins.show(i18n('敬请期待'));
  else if (zone === ZoneType.GAT) {
    const isAndroid = AgentConfig.Ins.clientType === CLIENT_TYPE.Android;
    SDKMgr.Ins.sdk.openURL(forum, { client_id: isAndroid ? FORUM_CLIENTS.android : FORUM_CLIENTS.other });
  } else SDKMgr.Ins.sdk.openURL(KNOWING.includes(zone) && forum.startsWith('https:') ? `${forum}/#/?${login()}` : forum);
}

function login(): URLSearchParams {
  const { access_token, qvgid, selectServer, loginR } = AgentMgr.Ins;
  return new URLSearchParams({
    oauth_token: access_token,
    client_id: qvgid,
    server_id: String(selectServer?.area ?? 0),
    role_id: String(loginR?.role?.playerId ?? 0),
  });
}
