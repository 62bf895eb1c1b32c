import { Layout } from '#engine/Layout';
import type { Node } from '#engine/Node';
import { ScrollEvent, ScrollView } from '#engine/ScrollView';
import { Slider, SLID } from '#engine/Slider';
import { onTap } from '#engine/tap';
import { Toggle, ToggleGroup } from '#engine/Toggle';
import { Widget } from '#engine/Widget';
import { World } from '#engine/World';
import { clone, instantiate } from '#prefab/instantiate';
import type { PrefabNode } from '#prefab/vocabulary';
import { afterEach, beforeEach, expect, test } from 'vitest';

let world: World;
beforeEach(() => {
  world = new World();
  world.resize(720, 1280);
});
afterEach(() => world.destroy());

// The classes register themselves when their file is read.
void [Widget, Layout, ToggleGroup];

function show(prefab: PrefabNode): Node {
  const node = instantiate(prefab);
  world.root.addChild(node);
  return node;
}

function drag(...points: [x: number, y: number][]): void {
  points.forEach(([x, y], index) => {
    if (index === 0) world.touches.start(1, x, y);
    else world.touches.move(1, x, y);
    world.step(1 / 60);
  });
  const [x, y] = points.at(-1)!;
  world.touches.end(1, x, y);
}

const places = (node: Node): number[][] => node.children.map(({ x, y }) => [x, y]);

test('a widget holds its edges when the screen changes', () => {
  const node = show(<node width={100} height={40} anchorX={0} Widget={{ left: 20, right: 20, bottom: 10 }} />);
  world.resize(720, 1500);
  expect([node.x, node.y, node.width]).toEqual([-340, -720, 680]);
});

test.each([
  ['row', { type: 'row', gapX: 10, align: 'center' }, [[-55, 0], [55, 0]]],
  ['reversed column', { type: 'column', gapY: 5, paddingTop: 10, reverse: true }, [[0, -15], [0, 90]]],
  ['grid', { type: 'grid', gapX: 0, gapY: 0 }, [[-100, 100], [0, 100]]],
  ['centred grid whose second line is open', { type: 'grid', gapX: 150, gapY: 20, align: 'center', fit: true }, [[0, 60], [0, -60]]],
] as const)('a %s places its children, without those that are hidden', (_name, layout, expected) => {
  const child = <node width={100} height={100} />;
  const hidden = <node width={100} height={100} active={false} />;
  const node = show(<node width={300} height={300} Layout={layout}>{[child, hidden, child]}</node>);
  const before = places(node);
  expect([before[0], before[2]]).toEqual(expected);
  node.children[1]!.active = true;
  world.step(1 / 60);
  expect(places(node)).not.toEqual(before);
});

test('a scroll view glides on, stays within its ends, and leaves taps to what it shows', () => {
  const node = show(
    <node width={300} height={400} ScrollView={{}}>
      <node name="content" width={300} height={2000}>
        <node name="row" width={300} height={100} y={950} />
      </node>
    </node>,
  );
  const view = node.getComponent(ScrollView)!;
  view.scrollTo(0, 0);
  const told: string[] = [];
  for (const type of [ScrollEvent.Began, ScrollEvent.Ended]) node.on(type, () => told.push(type));
  onTap(node.find('row')!, () => told.push('tap'));

  drag([0, 150], [0, 155]);
  // The finger often lies still for a frame before it is lifted.
  drag([0, 150], [0, 170], [0, 200], [0, 230], [0, 230]);
  const released = view.offset.y;
  world.step(1 / 60);
  expect(view.offset.y).toBeGreaterThan(released);
  for (let frame = 0; frame < 300; frame++) world.step(1 / 60);
  expect(told).toEqual(['tap', ScrollEvent.Began, ScrollEvent.Ended]);

  view.scrollToEnd(0.2);
  for (let frame = 0; frame < 20; frame++) world.step(1 / 60);
  expect(view.offset.y).toBe(1600);
  drag([0, 0], [0, 100], [0, 190]);
  for (let frame = 0; frame < 120; frame++) world.step(1 / 60);
  expect(view.offset.y).toBe(1600);
});

test('of two scroll views in each other the inner one scrolls, by the finger that came last', () => {
  const list = <node name="content" width={300} height={2000} anchorY={1} y={200} />;
  const outer = show(
    <node width={400} height={600} ScrollView={{}}>
      <node name="content" width={400} height={3000} anchorY={1} y={300}>
        <node name="inner" width={300} height={400} y={-300} ScrollView={{}}>{list}</node>
      </node>
    </node>,
  ).getComponent(ScrollView)!;
  const inner = outer.node.find('inner')!.getComponent(ScrollView)!;
  world.touches.start(2, 0, -100);
  drag([0, 0], [0, 30], [0, 60]);
  expect([inner.offset.y, outer.offset.y]).toEqual([30, 0]);
  world.touches.move(2, 0, 500);
  expect(inner.offset.y).toBeCloseTo(30, 0);
});

test('a scroll view whose content became short shows its end', () => {
  const content = <node name="content" width={100} height={2000} anchorY={1} y={200} />;
  const view = show(<node width={300} height={400} ScrollView={{}}>{content}</node>).getComponent(ScrollView)!;
  view.scrollToEnd();
  view.content.height = 500;
  for (let frame = 0; frame < 60; frame++) world.step(1 / 60);
  expect([view.offset.y, view.isMoving]).toEqual([100, false]);
});

test('of a group of toggles one is on, and a slider follows the finger', () => {
  const group = show(
    <node ToggleGroup={{}}>
      <node name="a" width={50} height={50} x={-100} Toggle={{ isChecked: true }} />
      <node name="b" width={50} height={50} Toggle={{}} />
    </node>,
  );
  drag([0, 0]);
  drag([0, 0]);
  expect(group.children.map((node) => node.getComponent(Toggle)!.isChecked)).toEqual([false, true]);

  const slider = show(<node width={200} height={20} y={-300} Slider={{}}>
    <node name="knob" />
  </node>);
  const heard: number[] = [];
  slider.on(SLID, (value: number) => heard.push(value));
  drag([50, -300], [500, -300]);
  expect([heard, slider.getComponent(Slider)!.value, slider.children[0]!.x]).toEqual([[0.75, 1], 1, 100]);
});

test('a clone looks as its template looks now', () => {
  const template = show(<node name="item" width={10} height={10} Slider={{ value: 0.2 }}>
    <node name="knob" x={1} />
  </node>);
  template.getComponent(Slider)!.value = 0.7;
  template.x = 30;
  const twin = clone(template);
  expect([twin.name, twin.x, twin.getComponent(Slider)!.value, twin.children.length]).toEqual(['item', 30, 0.7, 1]);
});
