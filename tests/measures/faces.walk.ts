/*
 * Lets the fight at home run for ten minutes of game time and expects that no face stays covered
 * for longer than a moment. Unlike a game that needs no pixels, it gives the assets real pictures
 * from the last build. The watcher calls back for its steps, and the test moves the client's time
 * and the host's from there.
 */
import { assets } from '#engine/assets/assets';
import { watchFaces } from '#tests/measures/watchFaces';
import { play } from '#tests/play';
import { passTime } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { TextureSource } from 'pixi.js';
import { beforeAll, expect, test } from 'vitest';

const MINUTES = 10;
/** The middle of the game: all waves are full. */
const SECTION = 112;
/** In seconds: nobody minds a face that is hidden for less. */
const BRIEF = 0.3;

beforeAll(loadContent);

/** A picture of the last build with its pixels. */
async function drawn(address: string, density: number): Promise<TextureSource> {
  const { width, height } = await loadImage(`build/assets/${address}`);
  const canvas = createCanvas(width, height);
  canvas.getContext('2d').drawImage(await loadImage(`build/assets/${address}`), 0, 0);
  return new TextureSource({ resource: canvas as never, width, height, resolution: density });
}

test('in ten minutes of the home fight everybody keeps his face', { timeout: 1_800_000 }, async () => {
  const game = await play({ account: 'late game' });
  Object.assign(assets.source!, { blind: false, picture: drawn });
  await game.tap('gp_start');
  // Set on the host, so the client has to be reloaded before it fights there.
  game.host.gameServer.game.change(() => (game.player.state.riskLayer = SECTION));
  await game.reload();
  await game.tap('gp_start');
  await game.pass(2);
  let frames = 0;
  const world = game.node.world!;
  const covers = await watchFaces(world, { seconds: MINUTES * 60, brief: BRIEF }, (step) => {
    passTime(1 / 60, { hidden: true });
    step();
    // Sixty frames of 1/60 s make one second, so the host ticks once per second of game time.
    if (++frames % 60 === 0) game.host.gameServer.game.tick();
  });
  expect(covers).toEqual([]);
});
