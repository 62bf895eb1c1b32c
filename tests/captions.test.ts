import { GameLabel } from '#client/extension/display/GameLabel';
import type { PrefabNode } from '#prefab/vocabulary';
import { Screen } from '#tests/Screen';
import { prefabPaths, readPrefab } from '#tools/prefabs';
import { readFileSync } from 'node:fs';
import type { Text } from 'pixi.js';
import { expect, test } from 'vitest';

/** Captions with a size of their own: longer ones are cut there. */
function captionsOf(node: PrefabNode): PrefabNode[] {
  const own = node.components?.GameLabel?.string && node.width && node.height ? [node] : [];
  return [...own, ...(node.children ?? []).flatMap(captionsOf)];
}

test.each(['', 'kr', 'ja', 'vi'])('what prefabs say has room: %s', async (language) => {
  const translations = language ? (JSON.parse(readFileSync(`content/lang/${language}.json`, 'utf8')) as Record<string, string>) : {};
  const screen = new Screen();
  const cut: string[] = [];
  for (const path of await prefabPaths()) {
    for (const caption of captionsOf(await readPrefab(path))) {
      const look = caption.components!.GameLabel!;
      const string = language ? translations[look.string!] ?? '' : look.string!;
      const label = { ...caption, active: true, children: [], components: { GameLabel: { ...look, string, useSystemFont: true } } };
      const { node } = screen.show(label, GameLabel);
      const drawn = (node.view.children[0] as Text).text;
      if (drawn.endsWith('…') && !string.endsWith('…')) cut.push(`${path}: "${drawn}" for "${string}"`);
      node.destroy();
    }
  }
  expect(cut).toEqual([]);
});
