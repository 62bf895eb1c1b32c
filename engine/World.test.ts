import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { report } from '#engine/report';
import { onTap } from '#engine/tap';
import { TouchType, type Touch } from '#engine/Touches';
import { tween } from '#engine/tween';
import { World } from '#engine/World';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

let world: World;
const told: string[] = [];

beforeEach(() => {
  world = new World();
  world.resize(720, 1280);
  told.length = 0;
});
afterEach(() => world.destroy());

function place(name: string, parent: Node, x = 0, y = 0, size = 100): Node {
  const node = new Node(name);
  node.setSize(size, size);
  node.setPosition(x, y);
  parent.addChild(node);
  return node;
}

class Teller extends Component {
  protected override onLoad = (): void => void told.push('load');
  protected override onEnable = (): void => void told.push('enable');
  protected override start = (): void => void told.push('start');
  protected override update = (): void => void told.push('update');
  protected override onDisable = (): void => void told.push('disable');
  protected override onDestroy = (): void => void told.push('destroy');
}

test('a component lives with the node that carries it', () => {
  const node = new Node('hero');
  node.addComponent(Teller);
  expect(told).toEqual([]);
  world.root.addChild(node);
  world.step(1 / 60);
  node.active = false;
  world.step(1 / 60);
  node.active = true;
  node.destroy();
  world.step(1 / 60);
  expect(told).toEqual(['load', 'enable', 'start', 'update', 'disable', 'enable', 'disable', 'destroy']);
  expect(world.size).toBe(0);
});

test('a component that throws is told with its place, and the frame goes on', () => {
  const error = vi.spyOn(report, 'error').mockImplementation(() => {});
  class Broken extends Component {
    protected override update(): void {
      throw new Error('broken');
    }
  }
  place('bad', world.root).addComponent(Broken);
  place('good', world.root).addComponent(Teller);
  world.step(1 / 60);
  expect(error.mock.calls[0]![0]).toBe('update of Broken on world/bad failed');
  expect(told).toContain('update');
  error.mockRestore();
});

test('points go from a turned, mirrored and scaled node to the world and back', () => {
  const outer = place('outer', world.root, 100, 50);
  outer.angle = 90;
  const inner = place('inner', outer, 10, 0);
  inner.scaleX = -2;
  const point = inner.toWorld({ x: 5, y: 3 });
  expect([Math.round(point.x), Math.round(point.y)]).toEqual([97, 50]);
  const back = inner.toLocal(point);
  expect(back.x).toBeCloseTo(5);
  expect(back.y).toBeCloseTo(3);
  inner.moveTo(world.root);
  expect([Math.round(inner.x), Math.round(inner.y)]).toEqual([100, 60]);
});

test('a touch goes to the topmost that keeps it, until one that scrolls takes it, or the whole screen is blocked', () => {
  const list = place('list', world.root, 0, 0, 400);
  const button = place('button', list);
  const veil = place('veil', world.root);
  const hear = (node: Node, ...types: string[]): void => {
    for (const type of types) {
      node.on(type, ({ simulated }: Touch) => told.push(`${node.name} ${type.slice(6)}${simulated ? ' simulated' : ''}`));
    }
  };
  hear(veil, TouchType.Start);
  hear(button, TouchType.Start, TouchType.End, TouchType.Cancel);
  button.on(TouchType.Start, (touch: Touch) => touch.keep());
  list.on(TouchType.Watch, (touch: Touch) => {
    if (Math.abs(touch.y - touch.start.y) > 20) touch.take(list);
  });
  hear(list, TouchType.End);

  world.touches.start(1, 0, 0);
  world.touches.end(1, 500, 10);
  expect(told.splice(0)).toEqual(['veil start', 'button start', 'button end']);
  world.touches.start(1, 0, 0);
  world.touches.move(1, 0, 30);
  world.touches.end(1, 0, 40);
  expect(told.splice(0)).toEqual(['veil start', 'button start', 'button cancel simulated', 'list end']);
  world.touches.start(1, 0, 0);
  world.touches.block(world, () => told.push('refused'));
  world.touches.end(1, 0, 0);
  world.touches.start(2, 0, 0);
  expect(told).toEqual(['veil start', 'button start', 'button cancel simulated', 'refused']);
});

test('of those who wait for taps on one node, only who wants them now hears of one', () => {
  const item = place('item', world.root);
  onTap(item, () => told.push('details'), () => false);
  onTap(item, () => told.push('chosen'));
  world.touches.start(1, 0, 0);
  world.touches.end(1, 0, 0);
  expect(told).toEqual(['chosen']);
});

test('an animation plays its steps on game time, and hands unused time on', () => {
  const node = place('ball', world.root);
  tween(node).to(0.05, { x: 100 }).delay(0.05).call(() => told.push('call')).by(0.1, { x: 20 }).repeat(2).start();
  world.step(0.025);
  expect(node.x).toBe(50);
  world.step(0.1);
  expect(Math.round(node.x)).toBe(105);
  for (let i = 0; i < 4; i++) world.step(0.1);
  expect(node.x).toBe(120);
  expect(told).toEqual(['call', 'call']);
});

test('a step of an animation may start it anew, stop it or destroy what it moves', () => {
  const [ball, lamp] = [place('ball', world.root), place('lamp', world.root)];
  let rounds = 0;
  const again = tween(ball).call(() => {
    if (++rounds < 3) again.start();
  }).to(0.02, { x: 7 }).start();
  const stopped = tween(lamp).call(() => stopped.stop()).call(() => told.push('after the stop')).start();
  const last = tween(lamp).delay(0.01).call(() => lamp.destroy()).to(0, { x: 5 });
  tween(world).together(last).call(() => told.push('all ended')).start();
  for (let frame = 0; frame < 5; frame++) world.step(1 / 60);
  expect([rounds, ball.x, again.isRunning, told]).toEqual([3, 7, false, ['all ended']]);
});

test('hooks may hide, remove and destroy what they belong to', () => {
  const error = vi.spyOn(report, 'error').mockImplementation(() => {});
  class Hiding extends Teller {
    protected override onLoad = (): void => void (this.node.active = false);
  }
  class Leaving extends Teller {
    protected override onEnable = (): void => this.node.destroy();
  }
  class Returning extends Component {
    protected override update(): void {
      told.push('returned');
      world.root.addChild(this.node);
    }
  }
  class Clinging extends Component {
    protected override onDestroy(): void {
      this.node.destroy();
      told.push('gone');
    }
  }
  class Once extends Component {
    protected override start(): void {}
  }
  const carry = (type: new () => Component): Node => {
    const node = place(type.name, world.root);
    node.addComponent(type);
    return node;
  };
  const empty = world.size;
  [Hiding, Leaving].forEach(carry);
  expect(told.splice(0)).toEqual(['load', 'disable', 'destroy']);
  world.root.destroyAllChildren();
  expect(told.splice(0)).toEqual(['destroy']);

  const nodes = [Returning, Clinging, Once].map(carry);
  world.step(1 / 60);
  for (const node of nodes) node.destroy();
  expect(told).toEqual(['returned', 'gone']);
  expect(world.size).toBe(empty);
  expect(error).not.toHaveBeenCalled();
  error.mockRestore();
});
