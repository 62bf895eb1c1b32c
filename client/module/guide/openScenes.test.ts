import { expect, test, vi } from 'vitest';
import '#client/screens';
import { GuidePlotLO } from '#client/config/lo/GuidePlotLO';
import { List } from '#client/extension/basecore/List';
import { GuideModule } from '#client/module/guide/GuideModule';
import { loadContent } from '#tools/content/load';

test('an opening scene is made of the rows that stand together, each animation once', async () => {
  await loadContent();
  const rows = ([[2, 'x'], [1, 'a'], [1, 'a'], [1, 'b'], [2, 'y'], [1, 'c']] as const).map(([scene, name]) => ({ scene, name }) as GuidePlotLO);
  const store = vi.spyOn(GuidePlotLO.store, 'getValues').mockReturnValue(List.fromValues(rows));
  expect([1, 2, 3].map((scene) => GuideModule.Ins.getOpenSceneResPath(scene))).toEqual([
    ['guide/spine/a/a', 'guide/spine/b/b'],
    ['guide/spine/x/x'],
    [],
  ]);
  store.mockRestore();
});
