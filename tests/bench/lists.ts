/*
 * Builds a list without a browser, fills it with 5,000 rows and steps the world by hand while a
 * simulated finger throws it. Real tables and assets supply the rewards, so they have to be read
 * before any row is made. move sets the touches of a frame, world.step works them off, and both
 * count as the time of that frame. The asset source is shared by the whole process and is put back
 * at the end.
 */
import '#engine/headless';
import '#client/components';
import { ItemLO } from '#client/config/lo/ItemLO';
import { mainTables } from '#client/config/lo/mainTables';
import { readTables } from '#client/config/TableFile';
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { assets } from '#engine/assets/assets';
import { World } from '#engine/World';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Card } from '#parts/Pieces';
import { Text } from '#parts/Text';
import { instantiate } from '#prefab/instantiate';
import { ContentAssets } from '#tests/ContentAssets';

const ELEMENTS = 5000;
const SECONDS = 5;
const FRAME = 1 / 60;

type Task = { title: string; rewards: EntityReference[] };

/**
 * The methods bear the names of the row's children, lb_title and rewards, and give the state for
 * the child of that name.
 */
class TaskRow extends ListItemRenderComponent<Task> {
  lb_title(): ChildState {
    return { string: this.data.title };
  }
  rewards(): ChildState {
    return { dataProvider: this.data.rewards };
  }
}

const row = Card({
  children: [
    Text({ name: 'lb_title', x: -280, align: 'left' }),
    Items({ name: 'rewards', x: 80, width: 400, height: 90, item: Item({}), itemComponent: 'BaseItem' }),
  ],
});

/**
 * Script for a frame while the player throws a list of 5,000 rows, three rewards each, and jumps about in it.
 * Only one frame in twenty takes longer.
 */
export async function benchLists(): Promise<{ listScriptMsPerFrame: number }> {
  const former = assets.source;
  const source = new ContentAssets();
  assets.source = source;
  readTables(await source.bytes('resources/config/trunk/config.bin'), mainTables);
  const items = ItemLO.store.getKeys();
  const type = EEntityType_Common_Enum.EEntityTypeItem;
  // Codes wrap round at the end of the item table, while the amounts differ from row to row: row 2
  // gets 100, 101 and 102.
  const rewards = (from: number): EntityReference[] => [0, 1, 2].map((more) => ({ type, code: items[(from + more) % items.length]!, num: from * 50 + more }));

  const world = new World();
  world.resize(720, 1280);
  const node = instantiate(List({ height: 900, item: row }));
  world.root.addChild(node);
  const list = node.getComponent(ScrollerListComponent)!;
  list.setItemComponent(TaskRow);
  list.dataProvider = Array.from({ length: ELEMENTS }, (_, index): Task => ({ title: `任务${index}`, rewards: rewards(index) }));
  const times: number[] = [];
  // Ten seconds of frames, of which the first five only warm up and are cut off below.
  for (let frame = 0; frame < 2 * SECONDS * 60; frame++) {
    const start = performance.now();
    move(world, list, frame);
    world.step(FRAME);
    times.push(performance.now() - start);
    // Lets waiting callbacks run between two frames, outside the measured time.
    await new Promise((done) => setImmediate(done));
  }
  world.destroy();
  assets.source = former;
  // Of the 300 frames that are left, sorted upwards, the one at index 285 is taken, with 14 slower
  // ones behind it.
  const measured = times.slice(SECONDS * 60).sort((a, b) => a - b);
  return { listScriptMsPerFrame: Math.round(measured[Math.floor(measured.length * 0.95)]! * 100) / 100 };
}

/** Twice a second the finger throws the list on; every other second it jumps. */
function move({ touches }: World, list: ScrollerListComponent, frame: number): void {
  const step = frame % 30;
  // Jumps fall on frames 60, 180, 300 and so on. Frame 60 goes to row 2220; frame 180 gives 6660,
  // which wraps to row 1660.
  if (frame % 120 === 60) list.scrollToIndex((frame * 37) % ELEMENTS);
  else if (step === 0) touches.start(1, 0, -300);
  else if (step < 6) touches.move(1, 0, -300 + step * 90);
  else if (step === 6) touches.end(1, 0, 150);
}
