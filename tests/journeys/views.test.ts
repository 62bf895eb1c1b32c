/*
 * Opens the screens of the features one by one in a running game and collects what is wrong with
 * them: children that their prefab lacks, listeners and timers that outlive them, nodes that stay
 * in the world. The watcher has to be in place before the game starts, and is asked once before
 * the first screen, so that the start itself is not blamed on a view. Faults are gathered by the
 * name of the view and compared at the end, so one run shows them together. A second test reads
 * the prefabs without a game and looks up their pictures and models in the built manifest.
 */
import { Listener, type EventHandler, type EventKey } from '#client/extension/eventListener/Listener';
import { BaseList } from '#client/extension/list/BaseList';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { BaseView } from '#client/extension/ui/BaseView';
import { EventSubView } from '#client/extension/ui/SubView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UIMgr, type ViewClass } from '#client/extension/ui/UIMgr';
import { ChatModule } from '#client/module/chat/ChatModule';
import { pictureKey } from '#engine/assets/Manifest';
import { Component } from '#engine/Component';
import { DiskAssets } from '#engine/headless/DiskAssets';
import type { Node } from '#engine/Node';
import type { PrefabNode } from '#prefab/vocabulary';
import { play } from '#tests/play';
import { prefabPaths, readPrefab } from '#tools/prefabs';
import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';

const FEATURES = 'client/module';
const { pictures, models } = new DiskAssets('build/assets').manifest;

/** Every screen that lies in a file of the features, whoever opens it. */
async function allViews(): Promise<ViewClass[]> {
  // The lookbehind leaves tests out: `Foo.ts` is loaded, `Foo.test.ts` is not, as importing it
  // here would register its tests.
  const files = (readdirSync(FEATURES, { recursive: true }) as string[]).filter((file) => /(?<!\.test)\.ts$/.test(file));
  const modules = await Promise.all(files.map((file) => import(resolve(FEATURES, file)) as Promise<object>));
  const isView = (thing: unknown): thing is ViewClass => typeof thing === 'function' && thing.prototype instanceof BaseView;
  // Makes an instance of each class just to read its skin name; those without one have no prefab
  // to open and drop out.
  return modules.flatMap((exported) => Object.values(exported).filter(isView)).filter((type) => new type().skinName);
}

/** Reads every `@child` of a view or component, and gives what it says of those that are missing. */
function missingChildren(owner: object): string[] {
  const missing: string[] = [];
  // Accessors lie on the prototype of the class that declares them, so the walk goes up through
  // the base classes. It stops before `Object.prototype`, whose `__proto__` is a pair of getter
  // and setter too, but no child.
  for (let type = Object.getPrototypeOf(owner) as object; type !== Object.prototype; type = Object.getPrototypeOf(type) as object) {
    for (const [name, { get, set }] of Object.entries(Object.getOwnPropertyDescriptors(type))) {
      // A getter without a setter is not taken for a child and is not run, since it may work out
      // something that needs data.
      if (!get || !set) continue;
      try {
        void (owner as Record<string, unknown>)[name];
      } catch (error) {
        // Other errors are passed over: the views are opened without data, and a getter may fail
        // for that reason alone.
        if ((error as Error).message.includes('has no child')) missing.push((error as Error).message);
      }
    }
  }
  return missing;
}

/** Those of a list's template too. */
function componentsBelow(node: Node): Component[] {
  const lists = node.getComponentsInChildren(BaseList);
  const all = [node, ...node.children.flatMap(function below(child): Node[] {
    return [child, ...child.children.flatMap(below)];
  })];
  // The template of a list is reached through `list.item`, so its components are gathered by a
  // further call, which also finds lists inside the template.
  return [...all.flatMap(({ components }) => components), ...lists.flatMap((list) => componentsBelow(list.item))];
}

function missingPictures({ components = {}, children = [] }: PrefabNode): string[] {
  const sources = Object.values(components).map((properties) => (properties as { source?: string }).source ?? '');
  const missing = sources.filter((source) => source && !(pictureKey(source) in pictures) && !(pictureKey(source) in models));
  return [...missing, ...children.flatMap(missingPictures)];
}

/** Parts of a view that are built on one of its nodes. */
function partsOf(view: BaseView): EventSubView[] {
  // A part without a root is left out, for there is no node yet in which its children could be
  // looked for.
  return Object.values(view).filter((value) => value instanceof EventSubView && value.root);
}

const belongsToScreen = (owner: unknown): boolean => [BaseView, EventSubView, Component].some((type) => owner instanceof type);

/** Watches what screens start. The function given back tells what of it still goes on since it was last called. */
function watchLeaks(): () => string[] {
  const asked: { source: Listener; key: EventKey; handler: EventHandler; owner: unknown }[] = [];
  // Taken before the spy is set, because the replacement has to call the real method; looked up
  // later, it would call itself without end.
  const { addListener } = Listener.prototype;
  vi.spyOn(Listener.prototype, 'addListener').mockImplementation(function(this: Listener, key, handler, owner) {
    if (belongsToScreen(owner)) asked.push({ source: this, key, handler, owner });
    addListener.call(this, key, handler, owner);
  });
  const intervals = new Map<number, { isValid?: boolean } | undefined>();
  let known = 0;
  const { callInterval, remove } = TimeMgr.prototype;
  vi.spyOn(TimeMgr.prototype, 'callInterval').mockImplementation(function(this: TimeMgr, seconds, callback, owner) {
    const id = callInterval.call(this, seconds, callback, owner);
    // A timer without an owner is recorded as well. It counts as running until somebody removes it
    // by its id.
    if (!owner || belongsToScreen(owner)) intervals.set(id, owner as { isValid?: boolean } | undefined);
    return id;
  });
  vi.spyOn(TimeMgr.prototype, 'remove').mockImplementation(function(this: TimeMgr, id) {
    intervals.delete(id);
    remove.call(this, id);
  });
  onTestFinished(() => void vi.restoreAllMocks());
  return () => {
    // `splice(0)` empties the list, so a listener is judged once, in the call after it was added;
    // those removed in the meantime fail `hasListener` and drop out.
    const listeners = asked.splice(0).filter(({ source, key, handler, owner }) => source.hasListener(key, handler, owner));
    const told = listeners.map(({ source, key }) => `it listens on to ${source.constructor.name} ${key}`);
    // Those of a component end with it.
    const running = [...intervals.values()].filter((owner) => owner?.isValid !== false).length;
    // Compares with the count of the last call, so that a timer left behind is told once. With 2
    // known and 3 running it is reported and 3 becomes the new measure; the next view, still at 3,
    // is not blamed for it.
    if (running > known) told.push('its timer runs on');
    known = running;
    return told;
  };
}

test('every view opens, finds all that it asks for in its prefab, and leaves nothing behind', async () => {
  const leaks = watchLeaks();
  const game = await play({ account: 'rich' });
  await game.tap('gp_start');
  // Private chat opens only with somebody to write to.
  ChatModule.Ins.SetPrivateChatList([{ playerId: 1, dt: 1 }]);
  // The greeting messages have gone.
  await game.pass(3);
  const views = await allViews();
  expect(views.length).toBeGreaterThan(20);
  const world = game.node.world!;
  const running = world.size;
  leaks();
  const faults: Record<string, string[]> = {};
  const opened = views.filter((type) => UIMgr.Ins.isOpen(type)).map(({ name }) => name);
  // A copy from before the loop, as `opened` grows with the events. The views in it belong to the
  // running game and are neither opened nor closed here.
  const always = [...opened];
  // The array is its own owner: it is no view, part or component, so the watcher does not take
  // this listener for a leak.
  UIMgr.Ins.addListener(UIEventType.Open, (_type, [name]) => opened.push(name), opened);
  for (const type of views) {
    // Without data: what a view then misses is no fault, children that it misses are.
    if (!always.includes(type.name)) UIMgr.Ins.open(type);
    await game.pass(0.3);
    const view = UIMgr.Ins.getView(type);
    const found = view ? [view, ...partsOf(view), ...componentsBelow(view.root)].flatMap(missingChildren) : [];
    if (!always.includes(type.name)) UIMgr.Ins.close(type, true);
    await game.pass(0.3);
    // Comes after the closing, since listeners are allowed while a view is open. Taking the errors
    // out of the list keeps them from being counted again for the next view.
    found.push(...game.errors.splice(0).filter((error) => /has no|could not open/.test(error)), ...leaks());
    if (!opened.includes(type.name)) found.push('it never opened');
    if (found.length) faults[type.name] = found;
  }
  expect(faults).toEqual({});
  // Some open another one as they close.
  for (const type of views) if (!always.includes(type.name)) UIMgr.Ins.close(type, true);
  await game.pass(3);
  // The size was taken before the first view opened, so a node that was left behind by one of them
  // shows here even if no listener or timer hangs on it.
  expect(world.size).toBe(running);
});

test('every picture and model that a prefab shows is there', async () => {
  const missing: Record<string, string[]> = {};
  for (const path of await prefabPaths()) {
    const found = missingPictures(await readPrefab(path));
    if (found.length) missing[path] = found;
  }
  expect(missing, 'in the last build, which npx tsx tools/build.ts renews').toEqual({});
});
