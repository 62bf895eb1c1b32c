import '#engine/headless';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { newWorld } from '#client/extension/basecore/Single';
import { GameSpine, SPINE_LOAD_COMPLETE } from '#client/extension/components/GameSpine';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { assets } from '#engine/assets/assets';
import { Node } from '#engine/Node';
import { World } from '#engine/World';
import { settle, usePictures } from '#tests/assets';

const HERO = 'model/XG_01/XG_01';
const actions = {
  daiji: { seconds: 1 },
  gongji: { seconds: 0.5, events: [{ name: 'hit', at: 0.3 }] },
  zhanshi: { seconds: 4, events: [{ name: 'cx', at: 2.5 }] },
};

let world: World;
let spine: GameSpine;
let told: string[];

beforeEach(() => {
  newWorld();
  usePictures({});
  const model = { skeleton: 'upright', texture: '', density: 2, width: 100, height: 150 };
  const skeleton = { file: '', atlas: '', armature: '', actions, skins: [''], points: ['head'] };
  Object.assign(assets.manifest, { models: { [HERO]: model }, skeletons: { upright: skeleton } });
  void ResourceManager.sInstance;
  world = new World();
  const node = new Node('hero');
  world.root.addChild(node);
  spine = node.addComponent(GameSpine);
  told = [];
  spine.setCompleteListener(() => told.push(`${spine.action} ends`));
  spine.setEventListener((_track, event) => told.push(event.stringValue));
});
afterEach(() => world.destroy());

function pass(seconds: number): void {
  for (let frame = 0; frame < Math.round(seconds * 60); frame++) world.step(1 / 60);
}

test('what was asked last before the model came plays when it is there', async () => {
  const loaded = vi.fn();
  spine.source = HERO;
  spine.play('daiji', true);
  spine.play('gongji');
  spine.setLoadCompletedHandle(loaded);
  spine.node.on(SPINE_LOAD_COMPLETE, loaded);
  expect([spine.isLoaded, spine.action]).toEqual([false, 'gongji']);
  await settle();
  expect([spine.isLoaded, loaded.mock.calls.length]).toEqual([true, 2]);
  pass(0.4);
  expect(told).toEqual(['hit']);
  pass(0.2);
  expect(told).toEqual(['hit', 'gongji ends']);
});

test('the same action goes on unless it is forced, and each round ends', async () => {
  spine.source = HERO;
  await settle();
  const track = spine.play('daiji', true)!;
  pass(0.5);
  expect(spine.play('daiji', true)).toBeNull();
  pass(2.6);
  expect(told).toEqual(['daiji ends', 'daiji ends', 'daiji ends']);
  expect(spine.play('daiji', true, true)).not.toBe(track);
  spine.paused = true;
  pass(2);
  expect(told).toHaveLength(3);
});

test('a stretch of an action repeats', async () => {
  spine.source = HERO;
  await settle();
  const track = spine.play('zhanshi', true)!;
  spine.timeScale = 2;
  spine.setEventListener((playing) => {
    told.push('cx');
    Object.assign(playing, { animationStart: 2.5, animationEnd: 3.5 });
  });
  pass(2);
  expect(told).toEqual(['cx', 'zhanshi ends', 'cx']);
  expect(track.time).toBeCloseTo(3, 1);
});

test('a missing action or model is logged once, and ends all the same', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  spine.source = HERO;
  await settle();
  spine.play('feitian');
  spine.play('feitian');
  pass(0.1);
  expect([told, log.mock.calls]).toEqual([['feitian ends'], [[`模型${HERO}找不到对应动画feitian`]]]);

  spine.source = 'model/none/none';
  spine.play('gongji');
  await settle();
  pass(0.1);
  expect(told).toEqual(['feitian ends', 'gongji ends']);
  expect(log).toHaveBeenCalledTimes(2);
  log.mockRestore();
});
