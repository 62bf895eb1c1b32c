import '#engine/headless';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { BtnEventType } from '#client/extension/components/GameBtn/BtnEventType';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { Node } from '#engine/Node';
import { World } from '#engine/World';

const told: string[] = [];
let world: World;
let button: GameButton;

beforeEach(() => {
  vi.spyOn(AudioMgr.prototype, 'playSound').mockImplementation((name) => void told.push(name));
  vi.spyOn(AudioMgr.prototype, 'vibrateShort').mockImplementation(() => void told.push('shake'));
  told.length = 0;
  world = new World();
  world.resize(720, 1280);
  const node = new Node('btn');
  node.setSize(100, 100);
  world.root.addChild(node);
  button = node.addComponent(GameButton, { ClickSound: 'click', shakeEnable: true });
  for (const [type, name] of Object.entries(BtnEventType)) {
    if (typeof name === 'number') button.addListener(name, () => void told.push(type), null);
  }
});
afterEach(() => {
  world.destroy();
  vi.restoreAllMocks();
});

const INSIDE = 49;
const OUTSIDE = 60;

test.each([
  ['a tap on the rim', () => world.touches.end(1, INSIDE, 0), ['OnTouchEnd', 'OnTouchTap', 'click', 'shake']],
  ['lifted outside', () => world.touches.end(1, OUTSIDE, 0), ['OnTouchEnd', 'click', 'shake']],
  ['taken away inside', () => world.touches.cancel(1), ['OnTouchTap']],
  ['taken away outside', () => [world.touches.move(1, OUTSIDE, 0), world.touches.cancel(1)], ['OnTouchReleaseOutSide']],
  ['taken by a list that scrolls', (touch: ReturnType<World['touches']['start']>) => touch.take(world.root), []],
  ['switched off', () => (button.enabled = false), []],
])('%s', (_name, finish, expected) => {
  const touch = world.touches.start(1, INSIDE, 0);
  expect([told.splice(0), button.node.scale]).toEqual([['OnTouchStart'], button.Scale]);
  finish(touch);
  expect(told).toEqual(expected);
  for (let i = 0; i < 3; i++) world.step(0.1);
  expect(button.node.scale).toBe(1);
});

test('a blocked button gives way and tells of the end, but neither taps nor clicks', () => {
  Object.assign(button, { blockClickEvent: true, shakeEnable: false });
  world.touches.start(1, 0, 0);
  world.touches.end(1, 0, 0);
  expect(told).toEqual(['OnTouchStart', 'OnTouchEnd']);
});
