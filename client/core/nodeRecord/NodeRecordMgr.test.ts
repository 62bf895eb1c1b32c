import { HeroLO } from '#client/config/lo/HeroLO';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { standIn } from '#tests/standIn';
import { expect, test, vi } from 'vitest';

// `held` already includes what was received, so 61 and 62 arriving together count as two reds and
// report nothing. In the third row purple is reported once although 41 comes twice, and colour 3
// has no report at all.
test.each([
  { held: [61], got: [61], reports: ['first_character_red'] },
  { held: [61, 62], got: [61, 62], reports: [] },
  { held: [41, 51, 31, 32], got: [31, 41, 51, 41], reports: ['first_character_purple', 'first_character_orange'] },
  { held: [], got: [61], reports: [] },
])('of heroes $got among $held the first of their colour are $reports', ({ held, got, reports }) => {
  const heroes = (codes: number[]) => codes.map((code) => ({ code }));
  standIn('HeroModule', class {
    static Ins = { heroList: heroes(held) };
  });
  const asked = vi.fn();
  standIn('SettingModule', class {
    static Ins = { goGoogleAppraisalDone: asked };
  });
  // The tens digit serves as the colour: 41 is purple, 51 orange, 61 red.
  const colors = vi.spyOn(HeroLO, 'get').mockImplementation((code) => ({ color: Math.floor(code / 10) }) as HeroLO);
  const record = vi.spyOn(SDKMgr.Ins, 'nodeRecord').mockReturnValue();
  NodeRecordMgr.Ins.fristCharacterHandle({ heros: heroes(got) });
  expect(record.mock.calls.map(([type]) => ReportType[type])).toEqual(reports);
  expect(asked).toHaveBeenCalledTimes(reports.includes('first_character_red') ? 1 : 0);
  colors.mockRestore();
});
