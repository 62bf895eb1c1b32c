/*
 * Runs milestones through the real manager and record events and looks at what arrives at a mocked
 * page SDK. `beforeEach` stops the clock, empties the local store and calls `start`, which sets
 * client type, zone and account for a new world. A test then raises a milestone, often through
 * `reach`, and `reported` hands back the step names since its last call.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import '#client/screens';
import { CLIENT_TYPE } from '#client/core/constant/platform';
import { NodeRecordEventType as Milestone } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { localStore } from '#client/core/userCache/localStore';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { List } from '#client/extension/basecore/List';
import { newWorld } from '#client/extension/basecore/Single';
import type { PageSdk } from '#client/extension/shell/PageSdk';
import { shell } from '#client/extension/shell/shell';
import { CommonModule } from '#client/module/common/CommonModule';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { SettingModule } from '#client/module/setting/SettingModule';
import { EEntityType_Common_Enum, MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { PlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { standIn } from '#tests/standIn';
import { stopClock } from '#tests/time';

/**
 * Shared by all tests of the file, so what one leaves unread would show up in the next.
 */
const page = { gameReport: vi.fn() };
const progress = { challengeInfo: { sectionId: 0 } };

/** What has reached the platform since the last time. */
function reported(): string[] {
  const steps = page.gameReport.mock.calls.map(([{ type }]) => type as string);
  // Clearing makes each call return only the steps that are new.
  page.gameReport.mockClear();
  return steps;
}

/**
 * Leaves the local store alone. Calling it again therefore acts like a restart of the game with
 * the same account.
 */
function start(clientType = CLIENT_TYPE.H5, zone = 'GLOBAL'): void {
  newWorld();
  shell.agent = { clientType };
  ZoneUtils.Ins.init(zone);
  UserCacheMgr.Ins.login('ann');
}

function reach(section: number): string[] {
  // Must precede the dispatch, because the milestone carries no section and the record event reads
  // it from here.
  progress.challengeInfo = { sectionId: section };
  NodeRecordMgr.Ins.dispatchEvent(Milestone.ChallengeLevel);
  return reported();
}

beforeEach(() => {
  // The retention cases count days up to this moment.
  stopClock('2024-03-04T12:00:00+08:00');
  // A shallow copy, taken before the SDK and the agent are replaced, for the cleanup below.
  const kept = { ...shell };
  shell.pageSdk = page as unknown as PageSdk;
  localStore.clear();
  standIn('HangUpModule', class {
    static Ins = progress;
  });
  start();
  // Vitest runs the returned function after each test.
  return () => void Object.assign(shell, kept);
});

test('a section of the campaign counts each time, some of them also once an account', () => {
  // Entering section 21 means that 20 is passed, hence `level_20` in the middle and only
  // `level_any` on both sides.
  expect([reach(20), reach(21), reach(22)]).toEqual([['level_any'], ['level_any', 'level_20'], ['level_any']]);
  start();
  // The account's list has outlived the restart, so `level_20` stays away while the repeated
  // `level_any` still comes.
  expect(reach(21)).toEqual(['level_any']);
});

test('beyond section 100 the platform shows its tool, once a run', () => {
  const show = vi.spyOn(SDKMgr.Ins.sdk, 'showTool');
  // The limit itself does not count; the section has to lie above it.
  reach(100);
  expect(show).not.toHaveBeenCalled();
  reach(150);
  reach(151);
  expect(show.mock.calls).toEqual([[{ openFlag: '1' }]]);
});

test.each([
  [CLIENT_TYPE.Android, 'KR', [50, 100], []],
  [CLIENT_TYPE.H5, 'KR', [], [16]],
  [CLIENT_TYPE.H5, 'GAT', [100], []],
  [CLIENT_TYPE.iOS, 'JA', [100], []],
  [CLIENT_TYPE.Android, 'SEA', [], []],
])('client type %s in zone %s asks for a rating at %j and for the installation at %j', (clientType, zone, ratings, installations) => {
  // Comes before the spies, since they are set on the instances of the world that it creates.
  start(clientType, zone);
  const asked = { rating: [] as number[], installation: [] as number[] };
  // Keeps the steps from going out; only the prompts matter here.
  vi.spyOn(SDKMgr.Ins, 'nodeRecord').mockReturnValue();
  vi.spyOn(SettingModule.Ins, 'goGoogleAppraisalDone').mockImplementation(() => void asked.rating.push(progress.challengeInfo.sectionId));
  vi.spyOn(CommonModule.Ins, 'H5CallInstall').mockImplementation(() => void asked.installation.push(progress.challengeInfo.sectionId));
  // Includes the neighbours 15 and 51 to show that a prompt comes at its exact section and not
  // from there on.
  for (const section of [15, 16, 50, 51, 100]) reach(section);
  expect(asked).toEqual({ rating: ratings, installation: installations });
});

const power = (now: number, before: number) => () => NodeRecordMgr.Ins.dispatchEvent(Milestone.CombatEffectiveness, now, before);
const box = (code: number) => () => NodeRecordMgr.Ins.dispatchEvent(Milestone.box, code, {});
const toy = (code: number) => () => NodeRecordMgr.Ins.dispatchEvent(Milestone.ToyMaker, { toyMaker: { code } });
const vip = (vipLevel: number) => () => {
  // The milestone has no values, so the level has to be in place before it is raised.
  PlayerModule.Ins.playerVip.vipLevel = vipLevel;
  NodeRecordMgr.Ins.dispatchEvent(Milestone.Vip);
};
/**
 * Goes through the player module, whose answer handler is expected to raise the retention
 * milestone itself. `createDt` is in seconds, hence the division.
 */
const playedSince = (day: string) => () =>
  PlayerModule.Ins.onRequestPlayerInfo({ createDt: Date.parse(`${day}T20:00:00+08:00`) / 1000 } as PlayerInfo_PlayerInfo_S2C);
// Expected steps stand in the order in which they are sent. On the third day only 64 hours have
// passed since 1 March, 20:00, yet the result is 3. From 24 February it is 9 days, as 2024 has a
// 29 February, and no step exists for 9.
test.each<[string, () => void, string[]]>([
  ['power from 90000 to 1500000', power(1500000, 90000), ['Combat_effectiveness_100000', 'Combat_effectiveness_500000', 'Combat_effectiveness_1000000']],
  ['the first power', power(1500000, 0), []],
  ['power beyond all steps', power(30000000, 20000000), []],
  ['125 minutes', () => NodeRecordMgr.Ins.dispatchEvent(Milestone.GameOlineTime, 125 * 60), ['game_time_10minutes', 'game_time_30minutes',
    'game_time_120minutes']],
  ['a purple box', box(34200003), ['box_purple']],
  ['another box', box(30000120), []],
  ['a common toy', toy(1), ['draw_toy_normal']],
  ['a better toy', toy(2), ['draw_toy_premium']],
  ['VIP 9', vip(9), ['Vip9']],
  ['VIP 10', vip(10), []],
  ['the third day', playedSince('2024-03-01'), ['3d_retained']],
  ['the ninth day', playedSince('2024-02-24'), []],
  ['a hero with 3 stars', () => NodeRecordMgr.Ins.dispatchEvent(Milestone.Character, { hero: { starLevel: 3 } }), ['character_3']],
  ['a draw', () => NodeRecordMgr.Ins.dispatchEvent(Milestone.MakeGashapon, {}), ['first_draw', 'draw_character']],
  ['a magical', () => NodeRecordMgr.Ins.dispatchEvent(Milestone.AddItem, { type: EEntityType_Common_Enum.EEntityTypeMagical }), ['first_divine_artifact']],
  ['new functions', () => NodeRecordMgr.Ins.dispatchEvent(Milestone.Unlock, new List<{ moduleId: number }>().add({ moduleId: MODULE_Common_Enum.Magical })), [
    'unlock_divine_artifact',
  ]],
  ['a payment', () => NodeRecordMgr.Ins.dispatchEvent(Milestone.Recharge), ['First_Recharge']],
])('%s: %j', (_what, raise, steps) => {
  raise();
  expect(reported()).toEqual(steps);
});
