/*
 * Sends reports through the signed services and then looks into the store, since the reply is
 * `status: 1` even when parts of a report are dropped or cut.
 */
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { gameServices } from '#host/http/gameServices';
import { hostParts } from '#tests/hostParts';
import { signed } from '#tests/signed';
import { expect, test } from 'vitest';

test('steps that the game has are counted, invented ones leave nothing behind', async () => {
  const parts = hostParts();
  // Of five steps only the two known ones count, together as `2` in one row; comparing the whole
  // list proves that the others left no row.
  const steps = [ReportType.InitGame, ReportType.InitGame, 123_456, '__proto__', 1.5].map((type) => ({ type }));
  expect(await signed(parts, gameServices(parts))('game_center_api', { action: 'nodeRecord', steps: JSON.stringify(steps) })).toEqual({ status: 1 });
  expect(parts.store.texts('steps')).toEqual([{ id: String(ReportType.InitGame), value: '2' }]);
});

test('however much somebody writes, what is kept of a report stays short', async () => {
  const parts = hostParts();
  // Four fields of 600 characters make 2,400, so staying below 700 shows that they were cut.
  const text = '长'.repeat(600);
  const report = { action: 'set_reportMsgApi', type: text, from_id: text, report_id: text, from_content: text };
  expect(await signed(parts, gameServices(parts))('game_center_api', report)).toEqual({ status: 1 });
  expect(parts.store.text('reports', 'all')!.length).toBeLessThan(700);
});
