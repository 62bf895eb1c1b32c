import { firstSpoken } from '#client/extension/i18n/device';
import { forumAddress } from '#host/http/forumPage';
import { WORDS_PATH } from '#host/http/wordService';
import type { Settings } from '#host/settings';

/** Each region has languages of its own. A player who has chosen another one keeps it. */
const ZONES: Readonly<Record<string, string>> = { ko: 'KR', vi: 'SEA', ja: 'JA' };
const ELSEWHERE = 'GLOBAL';

/** By what the browser likes best of all that the game speaks: `en-US,vi-VN;q=0.9,ko;q=0.8` is at home where Vietnamese is spoken. */
function zoneOf(languages: string): string {
  const wishes = languages.split(',').map((wish) => wish.split(';', 1)[0]!.trim());
  return ZONES[firstSpoken(wishes)?.slice(0, 2).toLowerCase() ?? ''] ?? ELSEWHERE;
}

/** What the client is told before it starts. `address` is the one under which it reached this host. Testers get their tools. */
export function launchRecord(address: string, { project }: Settings, testMode = false) {
  return {
    zone: ELSEWHERE,
    AgentCode: 'local',
    project,
    clientType: 0,
    useThirdSystem: false,
    HttpSerever: `${address}/game_api`,
    version: '1.0.0',
    // What there is to announce is no news: players read it when they like, and aren't held up by it each time they come.
    checkConfig: {
      LogOpen: 1,
      CloseAnnouncement: 0,
      AdvFunction: 1,
      ChatDetect: btoa(`${address}/${WORDS_PATH}`),
      // The forum is a page of this host; the town has no other one.
      CommunityWelfareEntrance: 1,
      CommunityWelfarePublic: 0,
      ...(testMode && { OpenGM: 1, AddResQuickly: 1 }),
    },
  };
}

/** The deployment's settings that the client needs; the other ones stay here. */
export function clientSettings(address: string, { signKey, clientPassword, deviceId }: Settings) {
  return {
    signKey,
    clientPassword,
    deviceId,
    standsInForPlatform: true,
    forums: Object.fromEntries([ELSEWHERE, ...Object.values(ZONES)].map((zone) => [zone, forumAddress(address)])),
  };
}

/** The page runs it before the game. */
export function launchScript(address: string, settings: Settings, testMode: boolean, languages = ''): string {
  const agent = JSON.stringify({ ...launchRecord(address, settings, testMode), zone: zoneOf(languages) });
  return `window.agent = ${agent};\nwindow.settings = ${JSON.stringify(clientSettings(address, settings))};\n`;
}
