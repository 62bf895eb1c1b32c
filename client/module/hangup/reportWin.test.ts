import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { reportWin } from '#client/module/hangup/reportWin';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

test('of all wins only the first ones of the first sections are steps', () => {
  UserCacheMgr.Ins.login(7);
  const record = vi.spyOn(SDKMgr.Ins, 'nodeRecord').mockReturnValue();
  for (const [section, round] of [[1, 1], [1, 1], [1, 5], [2, 3], [4, 1], [4, 5], [5, 5], [10, 4], [10, 5], [200, 5]] as const) reportWin(section, round);
  expect(record.mock.calls.map(([type]) => ReportType[type])).toEqual(['Challenge1_1Succ', 'Challenge2_3Succ', 'Challenge4Succ', 'ChallengeSucc']);
});
