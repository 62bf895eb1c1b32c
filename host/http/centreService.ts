/*
 * Tells the game where to go and what to announce. The version request is answered without a
 * signature and hands out the released version, the switches and the paths of the other services;
 * the signed `game_api` actions return the notices, two of them through the same reshaping.
 */
import type { VersionReply } from '#client/proxy/proto/HttpProto';
import type { HostParts } from '#host/HostParts';
import type { HttpServices } from '#host/http/HttpServices';
import { gameNotice, channelNotice, maintenanceNotice, type Notice } from '#host/http/notices';
import { releasedVersion } from '#host/http/updates';
import { SWITCHES } from '#host/switches';

export function addCentreService(http: HttpServices, { buildDir }: HostParts): void {
  http.onUnsigned('get_versionInfoApi', (): VersionReply => ({
    data: {
      checkConfig: JSON.stringify(Object.entries(SWITCHES).map((entry) => entry.join(':'))),
      JSVer: releasedVersion(buildDir),
      login_host: '/login_api',
      server_host: '/server_api',
      recharge_host: '/recharge_api',
      game_center_host: '/game_center_api',
      exchange_host: '/exchange_api',
    },
  }));
  http.on('game_api', 'game_notice', () => ({ status: 1, notice: maintenanceNotice }));
  http.on('game_api', 'get_yyNoticeApi', () => announcement(channelNotice));
  http.on('game_api', 'get_gameVerNoticeApi', () => announcement(gameNotice));
}

/**
 * Turns the list of entries into parallel arrays: index 1 of `title`, `img` and `content` is the
 * same entry. An absent image becomes an empty string, so that the indexes stay aligned.
 */
function announcement({ editTime, entries }: Notice) {
  return {
    code: 200,
    data: {
      editTime,
      title: entries.map((entry) => entry.title),
      img: entries.map((entry) => entry.image ?? ''),
      content: entries.map((entry) => entry.content),
    },
  };
}
