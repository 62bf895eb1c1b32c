import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { BtnEventType } from '#client/extension/display/GameBtn/BtnEventType';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { TouchType, type Touch } from '#engine/Touches';
import { Screen } from '#tests/Screen';
import { beforeEach, expect, test, vi } from 'vitest';

const told: string[] = [];
let screen: Screen;
let button: GameButton;

beforeEach(() => {
  vi.spyOn(AudioMgr.prototype, 'playSound').mockImplementation((name) => void told.push(name));
  vi.spyOn(AudioMgr.prototype, 'vibrateShort').mockImplementation(() => void told.push('shake'));
  told.length = 0;
  screen = new Screen();
  button = screen.add(GameButton, { ClickSound: 'click', shakeEnable: true });
  button.node.setSize(100, 100);
  for (const [type, name] of Object.entries(BtnEventType)) {
    if (typeof name === 'number') button.addListener(name, () => void told.push(type), null);
  }
  return () => vi.restoreAllMocks();
});

const INSIDE = 49;
const OUTSIDE = 60;

test.each([
  ['a tap on the rim', () => screen.world.touches.end(1, INSIDE, 0), ['OnTouchEnd', 'OnTouchTap', 'click', 'shake']],
  ['lifted outside', () => screen.world.touches.end(1, OUTSIDE, 0), ['OnTouchEnd', 'click', 'shake']],
  ['taken away inside', () => screen.world.touches.cancel(1), ['OnTouchTap']],
  ['taken away outside', () => [screen.world.touches.move(1, OUTSIDE, 0), screen.world.touches.cancel(1)], ['OnTouchReleaseOutSide']],
  ['taken by a list that scrolls', (touch: Touch) => touch.take(screen.world.root), []],
  ['switched off', () => (button.enabled = false), []],
])('%s', (_name, finish, expected) => {
  const touch = screen.world.touches.start(1, INSIDE, 0);
  expect([told.splice(0), button.node.scale]).toEqual([['OnTouchStart'], button.Scale]);
  finish(touch);
  expect(told).toEqual(expected);
  screen.wait(0.3);
  expect(button.node.scale).toBe(1);
});

test('a small button answers beside its edges too, but takes nothing from its neighbour', () => {
  const ground = screen.node('ground');
  ground.setSize(720, 1280);
  ground.siblingIndex = 0;
  ground.on(TouchType.Start, (touch: Touch) => touch.keep());
  button.node.setSize(40, 40);
  const neighbour = screen.add(GameButton);
  neighbour.node.setSize(40, 40);
  neighbour.node.x = 50;
  const keeperAt = (x: number, y: number) => screen.world.touches.start(1, x, y).keeper;
  const [own, next] = [button.node, neighbour.node];
  expect([[0, 39], [0, 41], [15, 0], [31, 0], [51, 39]].map(([x, y]) => keeperAt(x!, y!))).toEqual([own, ground, own, next, next]);
  told.length = 0;
  screen.world.touches.start(1, -39, 0);
  screen.world.touches.end(1, -39, 0);
  expect(told).toContain('OnTouchTap');
});

test('a blocked button gives way and tells of the end, but neither taps nor clicks', () => {
  Object.assign(button, { blockClickEvent: true, shakeEnable: false });
  screen.world.touches.start(1, 0, 0);
  screen.world.touches.end(1, 0, 0);
  expect(told).toEqual(['OnTouchStart', 'OnTouchEnd']);
});
