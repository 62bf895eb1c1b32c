/*
 * Plays a made-up model, entered in the asset manifest, against a clock moved by hand. The
 * listeners set before each test write events and endings into one list, so the expectations check
 * their order as well as their number. Most tests set the source, let the load settle and then
 * wait for fractions of an action's length.
 */
import { GameSpine, SPINE_LOAD_COMPLETE } from '#client/extension/display/GameSpine';
import { assets } from '#engine/assets/assets';
import { Screen } from '#tests/Screen';
import { settled } from '#tests/time';
import { beforeEach, expect, test, vi } from 'vitest';

/** Models stay loaded for other tests: nobody else bears this name. */
const HERO = 'model/somebody/somebody';
/**
 * Lengths and event times are in seconds; the waits below are chosen to fall just before or after
 * them.
 */
const actions = {
  daiji: { seconds: 1 },
  gongji: { seconds: 0.5, events: [{ name: 'hit', at: 0.3 }] },
  zhanshi: { seconds: 4, events: [{ name: 'cx', at: 2.5 }] },
};

let screen: Screen;
let spine: GameSpine;
let told: string[];

beforeEach(() => {
  screen = new Screen();
  const model = { skeleton: 'brief', texture: '', density: 2, width: 100, height: 150 };
  const skeleton = { file: '', atlas: '', armature: '', actions, skins: [''], points: ['head'] };
  Object.assign(assets.manifest, { models: { [HERO]: model }, skeletons: { brief: skeleton } });
  spine = screen.add(GameSpine);
  told = [];
  // Reads the action when the round ends, so the entry names what the spine holds as current then.
  spine.setCompleteListener(() => told.push(`${spine.action} ends`));
  spine.setEventListener((_track, event) => told.push(event.stringValue));
});

test('what was asked last before the model came plays when it is there', async () => {
  const loaded = vi.fn();
  spine.source = HERO;
  spine.play('daiji', true);
  // While loading, `play` only remembers name and loop and returns null, so this replaces `daiji`.
  spine.play('gongji');
  spine.setLoadCompletedHandle(loaded);
  spine.node.on(SPINE_LOAD_COMPLETE, loaded);
  expect([spine.isLoaded, spine.action]).toEqual([false, 'gongji']);
  await settled();
  // Two calls from one load: one through the handle, one through the node's event.
  expect([spine.isLoaded, loaded.mock.calls.length]).toEqual([true, 2]);
  // 0.4 lies between the hit at 0.3 and the end at 0.5; the next 0.2 passes the end.
  screen.wait(0.4);
  expect(told).toEqual(['hit']);
  screen.wait(0.2);
  expect(told).toEqual(['hit', 'gongji ends']);
});

test('the same action goes on unless it is forced, and each round ends', async () => {
  spine.source = HERO;
  await settled();
  const track = spine.play('daiji', true)!;
  screen.wait(0.5);
  expect(spine.play('daiji', true)).toBeNull();
  // 0.5 and 2.6 make 3.1 seconds, so three rounds of one second have ended. The refused `play` did
  // not restart the count.
  screen.wait(2.6);
  expect(told).toEqual(['daiji ends', 'daiji ends', 'daiji ends']);
  // Force begins the action anew on another track, even with the same name and loop.
  expect(spine.play('daiji', true, true)).not.toBe(track);
  spine.paused = true;
  screen.wait(2);
  expect(told).toHaveLength(3);
});

test('a stretch of an action repeats', async () => {
  spine.source = HERO;
  await settled();
  const track = spine.play('zhanshi', true)!;
  spine.timeScale = 2;
  spine.setEventListener((playing) => {
    told.push('cx');
    // Narrows the loop to the second between 2.5 and 3.5 while the track is already playing.
    Object.assign(playing, { animationStart: 2.5, animationEnd: 3.5 });
  });
  // At double speed 2 seconds play 4: 2.5 up to the event, 1 to the end of the stretch, and 0.5
  // after jumping back to 2.5. That leaves the track at 3, with the event heard twice.
  screen.wait(2);
  expect(told).toEqual(['cx', 'zhanshi ends', 'cx']);
  expect(track.time).toBeCloseTo(3, 1);
});

test('a missing action or model is logged once, and ends all the same', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  spine.source = HERO;
  await settled();
  spine.play('feitian');
  // Same name and loop as before, so it returns before the check that logs.
  spine.play('feitian');
  screen.wait(0.1);
  expect([told, log.mock.calls]).toEqual([['feitian ends'], [[`模型${HERO}找不到对应动画feitian`]]]);

  spine.source = 'model/none/none';
  spine.play('gongji');
  await settled();
  screen.wait(0.1);
  // Without a model the action still ends, so code that waits for an ending is not left hanging.
  expect(told).toEqual(['feitian ends', 'gongji ends']);
  expect(log).toHaveBeenCalledTimes(2);
  log.mockRestore();
});

test('who waits for the end of an action hears of that one only', async () => {
  spine.source = HERO;
  const done = vi.fn();
  // Replaces the listener from `beforeEach`, and is asked before the model has come, so the action
  // starts after the load.
  spine.playThen('gongji', done);
  await settled();
  screen.wait(0.4);
  expect(done).not.toHaveBeenCalled();
  screen.wait(0.2);
  // The listener removed itself at the first ending, so this second run goes unheard.
  spine.play('gongji', false, true);
  screen.wait(0.6);
  expect(done).toHaveBeenCalledOnce();
});
