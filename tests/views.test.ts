/*
 * Builds the registered views from their prefabs, one after another, and looks for two kinds of
 * gaps: children that a getter asks for in vain, and picture sources that the manifest lists
 * neither as picture nor as model. The gaps are gathered by class name and compared once at the
 * end, so a single run shows them all. The manifest is read from build/assets as the module loads,
 * so the art has to be built before.
 */
import { expect, test } from 'vitest';
import { registeredClasses } from '#client/extension/basecore/RefDecorator';
import { BaseList } from '#client/extension/list/BaseList';
import { BaseView } from '#client/extension/ui/BaseView';
import type { ViewClass } from '#client/extension/ui/UIMgr';
import type { Component } from '#engine/Component';
import { DiskAssets } from '#engine/headless/DiskAssets';
import { pictureKey } from '#engine/assets/Manifest';
import type { Node } from '#engine/Node';
import { instantiate } from '#prefab/instantiate';
import type { PrefabNode } from '#prefab/vocabulary';
import { play } from '#tests/play';
import { readPrefab } from '#tools/prefabs';

const { pictures, models } = new DiskAssets('build/assets').manifest;

/** Reads every `@child` of a view or component, and gives what it says of those that are missing. */
function missingChildren(owner: object): string[] {
  const missing: string[] = [];
  // Accessors sit on prototypes, not on the instance, so the chain is climbed up to
  // `Object.prototype`; this way inherited children are checked too.
  for (let type = Object.getPrototypeOf(owner) as object; type !== Object.prototype; type = Object.getPrototypeOf(type) as object) {
    for (const [name, { get, set }] of Object.entries(Object.getOwnPropertyDescriptors(type))) {
      if (!get || !set) continue;
      try {
        // The reading itself is the check: a getter that finds no child throws.
        void (owner as Record<string, unknown>)[name];
      } catch (error) {
        if ((error as Error).message.includes('has no child')) missing.push((error as Error).message);
      }
    }
  }
  return missing;
}

/** Those of a list's template too. */
function componentsBelow(node: Node): Component[] {
  const lists = node.getComponentsInChildren(BaseList);
  const all = [node, ...node.children.flatMap(function below(child): Node[] { return [child, ...child.children.flatMap(below)]; })];
  // A template may hold lists again, whose templates the recursion reaches in turn.
  return [...all.flatMap(({ components }) => components), ...lists.flatMap((list) => componentsBelow(list.item))];
}

function missingPictures({ components = {}, children = [] }: PrefabNode): string[] {
  const sources = Object.values(components).map((properties) => (properties as { source?: string }).source ?? '');
  const missing = sources.filter((source) => source && !(pictureKey(source) in pictures) && !(pictureKey(source) in models));
  return [...missing, ...children.flatMap(missingPictures)];
}

test('every view finds all that it asks for in its prefab, and every picture is there', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  const views = registeredClasses().filter((type) => type.prototype instanceof BaseView) as ViewClass[];
  // Without this, an empty registry would let the test pass with nothing checked.
  expect(views.length).toBeGreaterThan(20);
  const faults: Record<string, string[]> = {};
  for (const type of views) {
    const view = new type();
    const prefab = await readPrefab(view.skinName);
    view.attach(instantiate(prefab), game.node);
    // Children are looked up in the attached nodes, pictures in the prefab's plain data.
    const missing = [view, ...componentsBelow(view.root)].flatMap(missingChildren).concat(missingPictures(prefab));
    if (missing.length) faults[type.name] = missing;
    view.layerNode.destroy();
  }
  expect(faults).toEqual({});
});
