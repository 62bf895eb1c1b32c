import { UnlockLO } from '#client/config/lo/UnlockLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { TimerManager } from '#client/core/manager/TimerManager';
import { UnlockMgr, UnlockResult } from '#client/core/manager/UnlockMgr';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { MODULE_Common_Enum as Module, UnlockType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { standIn } from '#tests/standIn';
import { stopClock } from '#tests/time';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const ACTIVITY = 100_404;
const OPENED = Date.parse('2024-03-01T18:00:00+08:00') / 1000;
const rows: Record<number, number[]> = {
  [Module.FriendHome]: [Kind.HangUpSection, 35],
  [Module.GuildWar]: [Kind.LevelAndGuildLevelAndServerOpenDay, 20, 2, 6],
  [ACTIVITY]: [Kind.ServerOpenDay, 5],
};

/** Level 20, VIP 3, section 35 being fought, a guild of level 1, the server's fourth day. */
const progress = { sectionId: 35, guildLevel: 1, day: '2024-03-04T12:00:00+08:00' };
let floated: string[];

beforeEach(() => {
  stopClock(progress.day);
  Object.assign(progress, { sectionId: 35, guildLevel: 1 });
  TimerManager.Ins.setOpenServerTime(OPENED);
  standIn('PlayerModule', class {
    static readonly Ins = { playerInfo: { level: 20, roleSecLevel: 2 }, playerVip: { vipLevel: 3 } };
  });
  standIn('HangUpModule', class {
    static readonly Ins = { challengeInfo: progress };
  });
  standIn('GuildModule', class {
    static get Ins() {
      return { playerGuildDetail: { guild: { level: progress.guildLevel } } };
    }
  });
  vi.spyOn(UnlockLO, 'get').mockImplementation((id) => (rows[id] ? { id, lockType: rows[id][0]!, condition: rows[id] } : null));
  floated = [];
  vi.spyOn(PopMgr.prototype, 'show').mockImplementation((text) => void floated.push(text));
});
afterEach(() => vi.restoreAllMocks());

test('a locked feature tells its reason when tapped and opens once its section is passed', () => {
  expect(UnlockMgr.Ins.checkPass(Module.FriendHome)).toMatchObject({ allow: false, ext: { tips: '通关第35关解锁' } });
  expect(floated).toEqual([]);
  UnlockMgr.Ins.checkPass(Module.FriendHome, true);
  expect(floated).toEqual(['通关第35关解锁']);

  progress.sectionId = 36;
  expect(UnlockMgr.Ins.checkPass(Module.FriendHome, true).allow).toBe(true);
  expect(floated).toHaveLength(1);
  expect(UnlockMgr.Ins.checkPass(Module.Bag, true).allow).toBe(true);
});

test("another player's home follows that player's progress", () => {
  const isOpen = (sectionId?: number) => UnlockMgr.Ins.checkPass(Module.FriendHome, false, sectionId ? { sectionId } : undefined).allow;
  expect([isOpen(), isOpen(36), isOpen(35)]).toEqual([false, true, false]);
});

test('days of the server count from its first one; only what is missing is named', () => {
  expect(UnlockMgr.Ins.checkPass(ACTIVITY)).toMatchObject({
    allow: false,
    ext: { tips: '开服第5天解锁', openDt: Date.parse('2024-03-05T00:00:00+08:00') / 1000 },
  });
  expect(UnlockMgr.Ins.checkPass(Module.GuildWar).ext).toMatchObject({ requestLevel: 20, tips: '联盟等级达到2级，开服第6天解锁' });
  progress.guildLevel = 2;
  vi.setSystemTime('2024-03-06T00:00:00+08:00');
  TimerManager.Ins.setServerTime(Date.now() / 1000);
  expect([ACTIVITY, Module.GuildWar].map((id) => UnlockMgr.Ins.checkPass(id).allow)).toEqual([true, true]);
});

test.each([
  ['no condition', [], true],
  ['level reached', [Kind.Level, 20], true],
  ['level ahead', [Kind.Level, 21], false],
  ['VIP', [Kind.Vip, 4], false],
  ['guild', [Kind.GuildLevel, 1], true],
  ['level and day', [Kind.LevelAndServerOpenDay, 21, 1], false],
  ['day and summoner', [Kind.ServerOpenDayAndRoleSectionLevel, 4, 2], true],
])("a table's own condition: %s", (_name, condition, allow) => {
  const result = new UnlockResult();
  UnlockMgr.Ins.checkPassForInfo(condition, result);
  expect(result.allow).toBe(allow);
});

test('a jump target can be registered again after the game was left', () => {
  const open = vi.fn();
  const enter = () => JumpMgr.Ins.addModuleJumpConfig(Module.Friend, open);
  const leave = enter();
  leave();
  JumpMgr.Ins.jumpTo(Module.Friend);
  expect(open).not.toHaveBeenCalled();
  enter();
  JumpMgr.Ins.jumpTo(Module.Friend);
  expect(open).toHaveBeenCalledTimes(1);
});

test('a jump to a view opens it with the data', () => {
  class PlayerInfoPanel extends BaseView {}
  const opened = vi.spyOn(UIMgr.prototype, 'open').mockReturnValue();
  JumpMgr.Ins.jumpTo(PlayerInfoPanel);
  JumpMgr.Ins.jumpTo(PlayerInfoPanel, { playerId: 7 });
  expect(opened.mock.calls).toEqual([[PlayerInfoPanel, UILayerType.View, undefined], [PlayerInfoPanel, UILayerType.View, { playerId: 7 }]]);
});
