/*
 * Runs the audio manager with its players and clips against a silent output on a stopped clock.
 * Witness enters a playback in `playing` when it starts and takes it out when it ends or is
 * stopped; `volumes` turns that map into the names and volumes that the tests compare. `wait`
 * moves the clock and the world together, so the waits are chosen against the manager's fades, 1.5
 * seconds between pieces and half a second around a voice, and the four seconds that a listed file
 * lasts.
 */
import { AudioClip } from '#client/extension/audio/AudioClip';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import type { Playback } from '#client/extension/audio/AudioOutput';
import { SilentOutput } from '#client/extension/audio/SilentOutput';
import { logger } from '#client/extension/log/logger';
import { assets } from '#engine/assets/assets';
import { report } from '#engine/report';
import { World } from '#engine/World';
import { passTime, settled, stopClock } from '#tests/time';
import { usePictures } from '#tests/usePictures';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const FILES = ['bgm/bgm', 'bgm/home', 'bgm/store', 'sound/common/click', 'sound/voices/ja/hi', 'sound/voices/ja/yes'];
const VOICE_SECONDS = 4;

let world: World;
/** What sounds now, by file name. */
let playing: Map<string, Playback>;

/** Real silence of real length, and a note of what is played. */
class Witness extends SilentOutput {
  override async open(info: { file: string; seconds: number }): ReturnType<SilentOutput['open']> {
    const recording = await super.open(info);
    return {
      ...recording,
      play(start) {
        // The entry goes first, so whatever the player starts on hearing of the end finds the map
        // up to date.
        const onEnd = (): void => (playing.delete(info.file), start.onEnd());
        const playback = recording.play({ ...start, onEnd });
        playing.set(info.file, playback);
        const stop = playback.stop.bind(playback);
        // The same file may have been started again since, and stopping the older playback must
        // not remove the entry of the newer one.
        playback.stop = () => (playing.get(info.file) === playback && playing.delete(info.file), stop());
        return playback;
      },
    };
  }
}

/**
 * Fades move in steps of a frame, so volumes are rounded to two places before they are compared.
 */
const volumes = () => Object.fromEntries([...playing].map(([name, { volume }]) => [name, Math.round(volume * 100) / 100]));
const audio = () => AudioMgr.Ins;

async function wait(seconds: number): Promise<void> {
  // The frames below run in one go and let no promise settle, so a clip asked for before is loaded
  // here, and one asked for during the frames is loaded after them.
  await settled();
  for (let frame = 0; frame < seconds * 60; frame++) {
    passTime(1 / 60);
    world.step(1 / 60);
  }
  await settled();
}

beforeEach(() => {
  stopClock();
  usePictures({});
  // The key is the full path, the file just its last part: "sound/voices/ja/hi" shows up as "hi"
  // in the expectations.
  for (const file of FILES) assets.manifest.sounds[file] = { file: file.split('/').at(-1)!, seconds: VOICE_SECONDS };
  playing = new Map();
  AudioClip.output = new Witness();
  world = new World();
  audio().init('bgm/', 'sound/', { bgmEnabled: true, soundEnabled: true, bgmVolume: 0.6, soundVolume: 0.8 });
  audio().bgmVolumeWhenPlayVoice = 0.2;
  audio().setDefaultBgm('bgm');
});
afterEach(() => {
  world.destroy();
  AudioClip.output = new SilentOutput();
  vi.restoreAllMocks();
});

test('the music steps back for a voice with the focus, and no other sound begins meanwhile', async () => {
  audio().playBgm('home');
  await wait(1.6);
  expect(volumes()).toEqual({ home: 0.6 });
  audio().playVoice('ja/hi', true, true);
  audio().playSound('click');
  // One second covers the half second of the fade down to 0.2. The click was refused, not put off,
  // so it is missing here and later.
  await wait(1);
  expect(volumes()).toEqual({ home: 0.2, hi: 1 });
  // Five seconds after its start the voice has been over for one, enough for the music to return
  // to 0.6.
  await wait(VOICE_SECONDS);
  expect(volumes()).toEqual({ home: 0.6 });
  audio().playSound('click');
  await wait(0.1);
  expect(volumes()).toEqual({ home: 0.6, click: 0.8 });
});

test('the music comes back with the end of the last such voice, also when it is stopped', async () => {
  audio().playBgm('home');
  audio().playVoice('ja/hi', true, true);
  await wait(2);
  audio().playVoice('ja/yes', false, true);
  // After five seconds the first voice has ended and the second has one left, so the music must
  // still be low.
  await wait(3);
  expect(volumes()).toEqual({ home: 0.2, yes: 1 });
  audio().stopVoice();
  await wait(1);
  expect([volumes(), audio().hasFocusVoice()]).toEqual([{ home: 0.6 }, false]);
});

test('music changes by fading over, and the same music goes on', async () => {
  audio().playBgm('home');
  await wait(2);
  const home = playing.get('home');
  audio().playBgm('home');
  await wait(0.1);
  expect(playing.get('home')).toBe(home);
  audio().playBgm('store');
  // Half of the 1.5 seconds: one piece has fallen from 0.6 to 0.3 while the other has risen from 0
  // to 0.3.
  await wait(0.75);
  expect(volumes()).toEqual({ home: 0.3, store: 0.3 });
  await wait(1);
  expect(volumes()).toEqual({ store: 0.6 });
  audio().stopBgm(true);
  await wait(2);
  expect(volumes()).toEqual({ bgm: 0.6 });
});

test('of several pieces asked for in one moment only the last one plays', async () => {
  // The first two are still loading when the next is asked for, so they are given up without a
  // fade.
  for (const name of ['home', 'store', 'bgm']) audio().playBgm(name);
  await wait(2);
  expect(volumes()).toEqual({ bgm: 0.6 });
});

test('settings are heard at once', async () => {
  audio().playBgm('home');
  audio().playSound('click');
  await wait(0.5);
  audio().bgmVolume = 1.5;
  audio().soundVolume = 0.1;
  // 1.5 is clamped to 1, and setting it ends the fade-in, which would have reached 0.2 by now.
  expect(volumes()).toEqual({ home: 1, click: 0.1 });
  audio().bgmEnabled = false;
  audio().soundEnabled = false;
  // Nothing plays, but the name is kept: switching the music on again below brings "store", not
  // "home".
  audio().playBgm('store');
  audio().playSound('click');
  audio().playVoice('ja/hi');
  await wait(0.5);
  expect(volumes()).toEqual({});
  audio().bgmEnabled = true;
  await wait(2);
  expect(volumes()).toEqual({ store: 1 });
});

test('a page that is left and comes back goes on with its music; what was stopped stays so', async () => {
  audio().playBgm('home');
  audio().playSound('click');
  await wait(2);
  audio().pauseAll();
  expect([playing.get('home')!.isPaused, playing.has('click')]).toEqual([true, false]);
  audio().resumeAll();
  expect(playing.get('home')!.isPaused).toBe(false);
  audio().stopAll();
  // Pausing must not mark stopped music as paused, or the resume after it would start the music
  // again.
  audio().pauseAll();
  audio().resumeAll();
  expect(volumes()).toEqual({});
});

test('a sound that cannot be loaded holds up nobody, and music is tried again', async () => {
  vi.spyOn(report, 'error').mockReturnValue();
  vi.spyOn(logger, 'error').mockReturnValue();
  audio().playVoice('ja/nobody', true, true);
  audio().playBgm('lost');
  await wait(0.1);
  expect(audio().hasFocusVoice()).toBe(false);
  assets.manifest.sounds['bgm/lost'] = { file: 'lost', seconds: 60 };
  // The retry comes five seconds after the failure, and its clip loads at the end of this wait;
  // the next one leaves time for the fade-in.
  await wait(5);
  await wait(2);
  expect(volumes()).toEqual({ lost: 0.6 });
});
