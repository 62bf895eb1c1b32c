/*
 * Opens and closes the screens of the features three times each and reports nodes that were taken
 * out of the tree but not destroyed. A spy on the insertion of children notes the nodes, and the
 * function it gives back sorts out the strays and forgets the rest. Views that are open already
 * when the loop begins are left alone.
 */
import { BaseView } from '#client/extension/ui/BaseView';
import { UIMgr, type ViewClass } from '#client/extension/ui/UIMgr';
import { NoticeImg } from '#client/module/notice/NoticeImg';
import { Node } from '#engine/Node';
import { play } from '#tests/play';
import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { expect, test, vi } from 'vitest';

const FEATURES = 'client/module';

/** Nodes that lie in no tree any more and were never destroyed. Red points wait for their next use. */
function watchStrays(): () => string[] {
  const known = new Map<Node, string>();
  const { insertChild } = Node.prototype;
  vi.spyOn(Node.prototype, 'insertChild').mockImplementation(function(this: Node, child, index) {
    insertChild.call(this, child, index);
    // The path is noted while the node hangs in the tree; once it has lost its parent, the path
    // would no longer tell where it came from.
    known.set(child, child.path);
  });
  return () => {
    const strays = [...known].filter(([node]) => node.isValid && !node.parent && node.name !== NoticeImg.NodeName);
    known.clear();
    return strays.map(([, path]) => path);
  };
}

test('a screen that is opened again and again leaves nothing behind', async () => {
  const game = await play({ account: 'guild leader' });
  await game.tap('gp_start');
  await game.pass(3);
  const files = (readdirSync(FEATURES, { recursive: true }) as string[]).filter((file) => /(?<!\.test)\.ts$/.test(file));
  const exported = (await Promise.all(files.map((file) => import(resolve(FEATURES, file)) as Promise<object>))).flatMap(Object.values);
  const views = exported.filter((thing): thing is ViewClass =>
    typeof thing === 'function' && thing.prototype instanceof BaseView && Boolean(new thing().skinName)
  );
  const strays = watchStrays();
  const left: Record<string, string[]> = {};
  for (const type of views.filter((view) => !UIMgr.Ins.isOpen(view))) {
    for (let time = 0; time < 3; time++) {
      // Forgets the nodes of the round before, so that only the third one is judged. What a screen
      // builds once and keeps for later does not count.
      strays();
      UIMgr.Ins.open(type);
      await game.pass(0.5);
      UIMgr.Ins.close(type, true);
      await game.pass(0.5);
    }
    const found = strays();
    if (found.length) left[type.name] = found;
  }
  // Without data some screens complain.
  game.errors.length = 0;
  expect(left).toEqual({});
});
