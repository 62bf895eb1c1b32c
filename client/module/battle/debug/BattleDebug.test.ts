import { BattleDebug } from '#client/module/battle/debug/BattleDebug';
import { World } from '#engine/World';
import { openScene } from '#tests/battleStage';
import { settled } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';

beforeAll(loadContent);
let world: World;
beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  world = new World();
});
afterEach(() => world.destroy());

test('shows each skill of a hero, and says what is wrong with a code', async () => {
  const bench = (await openScene(world, 'battle/prefabs/debug/battle_debug')).getComponent(BattleDebug)!;
  bench.replace.isChecked = true;
  const seen = new Set<string>();
  for (let frame = 0; frame < 1200; frame++) {
    world.step(1 / 30);
    seen.add(bench.log_label_2.string);
    if (frame % 20 === 0) await settled();
  }
  expect(seen.size).toBeGreaterThanOrEqual(5);
  const tells = (code: string): string => {
    bench.playerCode.string = code;
    bench.onPlayerUpdate();
    return bench.log_label.string;
  };
  expect(['', '0', 'fox', '7', '41000105'].map(tells)).toEqual([
    '单位id有误:,请写入数字',
    '单位id有误:0,请写入数字',
    '单位id有误:fox,请写入数字',
    '单位id有误:7,请检查配置',
    '',
  ]);
});
