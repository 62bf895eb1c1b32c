import { mergeSwitches } from '#client/core/http/switches';
import { expect, test, vi } from 'vitest';

test('remote switches read as numbers, texts and records', () => {
  const switches = { A: 1, Old: 2 };
  mergeSwitches(switches, JSON.stringify(['A:12px', 'B:1.5', 'C:x:y', 'D:', 'E:{"5":1,"0":"a:b"}', 'F:[1]', 'G:0x10', 'H:-3']));
  expect(switches).toEqual({ A: 12, Old: 2, B: 1, C: 'x', D: '', E: { 5: 1, 0: 'a:b' }, F: [1], G: 16, H: -3 });
});

test.each([['no colon'], [7], ['B:{"5"']])('the table ends at a switch that cannot be read: %s', (broken) => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const switches = {};
  mergeSwitches(switches, JSON.stringify(['A:1', broken, 'C:2']));
  for (const table of [undefined, '', '["A:3"', '7']) mergeSwitches(switches, table);
  expect(switches).toEqual({ A: 1 });
  expect(log).toHaveBeenCalledTimes(4);
  log.mockRestore();
});
