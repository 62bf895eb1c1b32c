/*
 * Runs the long list (ScrollerListComponent) and the short one (ListView) on a simulated screen
 * and checks which rows exist, where they stand and what they report. Most long-list tests start
 * from `showPets`, which fills a list with PetRow rows. Time passes only through calls on
 * `screen`, so what is animated or spread over frames is checked after a wait. Rows and callbacks
 * write what they hear into `told`, which starts empty for each test along with a new screen.
 */
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import type { ChildState } from '#client/extension/list/childStates';
import { ListEvent } from '#client/extension/list/ListEvent';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ListView } from '#client/extension/list/ListView';
import { lowList } from '#client/extension/list/lowList';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { Label } from '#engine/Label';
import type { Node } from '#engine/Node';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Screen } from '#tests/Screen';
import { beforeEach, expect, test, vi } from 'vitest';

type Entity = { type: number; code: number };
type Pet = { name: string; adopted?: boolean };

let screen: Screen;
let told: unknown[];

/**
 * Methods named after a child return that child's state, and a name such as `onGpNoPetTap`
 * receives the taps on `gp_noPet`.
 */
class PetRow extends ListItemRenderComponent<Pet> {
  lb_name(): ChildState {
    // An undefined colour is skipped by `applyState`, so the label keeps the one it has.
    return { string: this.data.name, color: this.data.adopted ? '#76DE79' : undefined };
  }
  gp_noPet(): ChildState {
    return { active: !this.data.adopted };
  }
  onGpNoPetTap(): void {
    told.push(`adopt ${this.data.name}`);
  }
  onBtnTap(): void {
    this.node.emit(ListEvent.ListItemTouched, this.index, true);
  }
}

/**
 * Each row is 100 high, which with the gap of 10 in `showPets` puts one every 110. The numbers in
 * the tests below rest on this.
 */
const row = (
  <node width={600} height={100}>
    <node name="lb_name" x={-200} GameLabel={{}} />
    <node name="gp_noPet" x={100} width={50} height={50} />
    <node name="btn" x={200} width={50} height={50} GameButton={{}} />
  </node>
);
const pets = (count: number): Pet[] => Array.from({ length: count }, (_, index) => ({ name: `pet ${index}` }));

beforeEach(() => {
  screen = new Screen();
  told = [];
});

/**
 * A height of 760 holds exactly seven rows: 7 × 100 plus six gaps of 10.
 */
function showPets(count: number): ScrollerListComponent<Pet> {
  const list = screen.show(<List height={760} item={row} gap={10} />, ScrollerListComponent);
  list.setItemComponent(PetRow);
  list.dataProvider = pets(count);
  return list;
}

const nameOn = (node: Node): string => node.find('lb_name')!.getComponent(Label)!.string;

/** What stands on each place of the screen, from the top. */
function seen(list: ScrollerListComponent<Pet>): string[] {
  // `from` is the top edge of a row in the list's coordinates. A row counts when any part of its
  // 100 lies between the list's bottom and top; y grows upwards, so the highest comes first.
  const { content, node } = list;
  const rows = content.children.map((child) => ({ from: content.y + child.y + child.top, name: nameOn(child) }));
  return rows.filter(({ from }) => from > node.bottom && from - 100 < node.top).sort((a, b) => b.from - a.from).map(({ name }) => name);
}

test('a long list shows the right elements wherever it is scrolled or jumps to, with the same few rows', () => {
  const list = showPets(5000);
  screen.wait(1);
  list.addItemTouchEvent((_node, index) => told.push(index));
  // Taken once the list has settled; the last check compares against it to show that no further
  // row was made.
  const rows = new Set(list.content.children);
  for (const index of [0, 17, 4999, 2500, 3]) {
    list.scrollToIndex(index);
    // The list can't scroll past its end. The content is 5000 × 110 − 10 = 549990 high, less 760
    // leaves an offset of 549230, which is 4993 × 110. So a jump to 4999 has row 4993 at the top
    // and 4999 at the bottom.
    const first = Math.min(index, 4993);
    expect(seen(list).at(index === 4999 ? -1 : 0)).toBe(`pet ${index}`);
    expect(seen(list).length).toBeGreaterThanOrEqual(7);
    expect(list.getItemByIndex(first + 1)!.activeInTree).toBe(true);
    screen.tap(list.getItemByIndex(first + 1)!);
  }
  expect(told).toEqual([1, 18, 4994, 2501, 4]);
  list.scrollToIndex(4999, 0.5);
  screen.wait(0.6);
  // The end index is exclusive, one more than the last element's.
  expect(list.endShowIndex).toBe(5000);
  expect(list.content.children.every((child) => rows.has(child))).toBe(true);
});

test('a jump draws only what was not on screen before', () => {
  const drawn = vi.spyOn(PetRow.prototype, 'lb_name');
  const list = showPets(500);
  // Drops the calls of the first drawing, so that only those of the jump count.
  drawn.mockClear();
  list.scrollToIndex(3);
  // Rows 0 to 6 were in view and 3 to 9 are now, so only 7, 8 and 9 are drawn.
  expect(drawn).toHaveBeenCalledTimes(3);
  drawn.mockRestore();
});

test('new data leave a moving list in motion, a touch stops it, and shorter data end where they end', () => {
  const list = showPets(500);
  screen.wait(1);
  screen.world.touches.start(1, 0, -100);
  // The finger moves on in each of three frames and is lifted at once, which leaves the list
  // coasting.
  for (const y of [-60, 0, 60]) {
    screen.world.touches.move(1, 0, y);
    screen.world.step(1 / 60);
  }
  screen.world.touches.end(1, 0, 60);
  const before = list.scrollerView.offset.y;
  list.replaceAll(pets(500));
  screen.wait(0.2);
  expect(list.scrollerView.offset.y).toBeGreaterThan(before + 50);
  list.addItemTouchEvent((_node, index) => told.push(index));
  const row = list.getItemByIndex(list.endShowIndex - 3)!;
  // The first tap only halts the coasting list and reaches no row; the second, on the same row, is
  // heard. The tap has to stand first in the array, as the values after it are read once it is
  // done.
  expect([screen.tap(row), list.scrollerView.isMoving, told]).toEqual([false, false, []]);
  expect([screen.tap(row), told.length]).toEqual([true, 1]);
  // Row 499 is out of view at this point, so the new name must come from the data when the jump
  // draws it.
  list.updateItem(499, { name: 'last' });
  list.scrollToIndex(499);
  expect(seen(list).at(-1)).toBe('last');
  list.replaceAll(pets(3));
  // Three rows need 320 of the 760, so nothing is left to scroll and the offset returns to 0.
  expect([seen(list), list.scrollerView.offset.y]).toEqual([['pet 0', 'pet 1', 'pet 2'], 0]);
  list.replaceAll([]);
  expect(list.content.children).toEqual([]);
});

test('rows stay in the middle of a list that gets narrower', () => {
  const list = showPets(3);
  list.node.width -= 200;
  expect(list.content.x).toBe(0);
});

test('the rows enter one after the other, again when the screen asks for it', () => {
  const list = showPets(50);
  // Rows 0, 1 and 6 are the first two and the last in view. After 0.05 seconds the first is ahead
  // of the second, and the last hasn't begun.
  const opacities = (): number[] => [0, 1, 6].map((index) => Math.round(list.getItemByIndex(index)!.opacity));
  screen.wait(0.05);
  const [first, second, last] = opacities();
  expect([first! > second!, second! > last!, last]).toEqual([true, true, 0]);
  screen.wait(1);
  list.scrollToIndex(20);
  list.replaceAll(pets(40));
  // New data alone don't repeat the entrance. Resetting `hasPlayAnimation` does, and takes the
  // list back to its start.
  expect(list.getItemByIndex(20)!.opacity).toBe(255);
  list.hasPlayAnimation = false;
  list.replaceAll(pets(40));
  expect([list.scrollerView.offset.y, list.getItemByIndex(0)!.opacity]).toEqual([0, 0]);
  screen.wait(1);
  expect(opacities()).toEqual([255, 255, 255]);
});

test.each([
  ['row', [[20, -165, 0], [23, 165, 0]]],
  ['grid', [[20, -165, 110], [23, 165, 110], [24, -165, 20]]],
] as const)('the items of a %s lie side by side once they have entered', (type, places) => {
  // The width of 430 holds four items of 100 with three gaps of 10, so centres run from −215 + 50
  // = −165 to 165. In the grid the first line stands at 150 − 40 = 110, and item 24 opens the next
  // one, 80 + 10 lower, at 20.
  const list = screen.show(<List type={type} width={430} height={300} gap={10} item={<node width={100} height={80} />} />, ScrollerListComponent);
  list.setItemComponent(PetRow);
  list.dataProvider = pets(100);
  screen.wait(1);
  list.scrollToIndex(20);
  for (const [index, x, y] of places) expect(list.getItemByIndex(index)!.toWorld({ x: 0, y: 0 })).toEqual({ x, y });
});

test('an item speaks of its children by their names and hears their taps', () => {
  const list = showPets(9);
  // The row emits on its own node, yet the listener sits on the list's, which passes the event on
  // with its values.
  list.node.on(ListEvent.ListItemTouched, (...values: unknown[]) => told.push(values));
  const node = list.getItemByIndex(2)!;
  screen.tap(node.find('gp_noPet')!);
  screen.tap(node.find('btn')!);
  expect(told).toEqual(['adopt pet 2', [2, true]]);
  list.updateItem(2, { name: 'Rex', adopted: true });
  const label = node.find('lb_name')!.getComponent(Label)!;
  expect([label.string, label.color, node.find('gp_noPet')!.active]).toEqual(['Rex', '#76DE79', false]);
});

test("what can't be drawn is told, and the rest is", () => {
  class Careless extends PetRow {
    override gp_noPet(): ChildState {
      // Nothing on `gp_noPet` has a `string`, so applying this state throws.
      return { string: 'no label here' };
    }
    override onUpdateComponentDone(): void {
      if (this.index === 0) throw new Error('this pet is ill');
    }
  }
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const list = screen.show(<Items item={row} />, ListView);
  list.setItemComponent(Careless);
  list.dataProvider = pets(2);
  // Row 0 reports its child and then its failed hook, and row 1 still gets its turn. One failure
  // ends neither its row nor the list.
  expect(error.mock.calls.map(([text]) => text)).toEqual(['"gp_noPet"', 'element 0', '"gp_noPet"'].map((part) => expect.stringContaining(part)));
  error.mockRestore();
  expect(nameOn(list.getItemByIndex(1)!)).toBe('pet 1');
});

test('a short list follows its data and its template, a few items each frame', () => {
  const list = screen.show(<Items item={row} type="column" height={500} gap={0} />, ListView);
  list.setItemComponent(PetRow);
  // Set before the data, so that the rows are copied with it and stand 50 apart.
  list.item.scale = 0.5;
  list.maxCountPerProcess = 2;
  list.dataProvider = pets(5);
  // The first two come at once, the other three in the following frames.
  expect(list.content.children.length).toBe(2);
  screen.wait(0.05);
  // The first centre lies at 500 / 2 − 50 / 2 = 225.
  expect(list.content.children.map((child) => [nameOn(child), child.y])).toEqual([0, 1, 2, 3, 4].map((at) => [`pet ${at}`, 225 - 50 * at]));
  list.reSetDataProvider = pets(1);
  expect(list.content.children.map(nameOn)).toEqual(['pet 0']);
});

test.each([
  ['long', (items: Entity[]) => Object.assign(screen.show(<List item={<Item />} />, ScrollerListComponent), { dataProvider: items })],
  ['short', (items: Entity[]) => Object.assign(screen.show(<Items item={<Item />} />, ListView), { dataProvider: items })],
])('a place that a %s list does not have changes nothing', (_kind, show) => {
  const [one, other] = [{ type: 3, code: 1 }, { type: 3, code: 2 }];
  const list = show([one, other]);
  // These are the places just before and just after the two elements.
  for (const index of [-1, 2]) {
    if (list instanceof ListView) list.updateOneItem(index, one);
    else list.updateItem(index, one);
  }
  expect(list.dataProvider).toEqual([one, other]);
});

test("what code has set on the template, and what an icon's loader was told, is seen in the rows", () => {
  const list = screen.show(<Items item={<Item />} />, ListView);
  // The template has to be changed before the data are given, since the rows are made from it.
  Object.assign(list.item.getComponent(BaseItem)!, { isShowNumLabel: false, isShowNameLabel: true });
  list.item.find('itemName')!.getComponent(Label)!.color = '#112233';
  const hero = new HeroDataLoader();
  hero.init({ type: 2, code: 41001001, num: 5 });
  hero.showLevel = 30;
  list.dataProvider = [hero];
  const item = list.getItemByIndex(0)!.getComponent(BaseItem)!;
  expect([item.num!.node.active, item.itemName!.node.active, item.level!.string]).toEqual([false, true, 'Lv.30']);
});

test('a short list that has no room scrolls, and finds the class of its items on their template', () => {
  const list = screen.show(<Items item={<Item />} width={300} height={90} gap={10} scrolls />, ListView);
  list.dataProvider = Array.from({ length: 10 }, (_, code) => ({ type: 0, code }));
  // No item class is set here. Ten items of 90 and nine gaps of 10 make 990.
  expect([list.item.getComponent(BaseItem) !== null, list.content.width]).toEqual([true, 990]);
  list.scrollToIndex(5);
  // Item 5 begins at the left edge, −150, so its centre is at −150 + 45 = −105.
  expect(list.getItemByIndex(5)!.toWorld({ x: 0, y: 0 }).x).toBeCloseTo(-105);
});

test('a low list grows with its items up to the room that it has, and begins with the first', () => {
  const list = screen.show(<Items type="column" scrolls item={row} width={600} height={350} gap={0} />, ListView<Pet>);
  // Has to run while the node still has its full height of 350, which becomes the limit. Five rows
  // would need 500 and are cut to 350.
  lowList(list);
  list.setItemComponent(PetRow);
  for (const [count, height] of [[2, 200], [5, 350], [1, 100]] as const) {
    list.dataProvider = pets(count);
    screen.wait(0.1);
    expect([list.node.height, list.scrollView!.offset.y]).toEqual([height, 0]);
  }
});
