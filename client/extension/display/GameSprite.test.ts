/*
 * Follows a sprite's picture from the address to the frame shown, along each route: game files,
 * web pictures, and scripts or inline data. It also checks reference counts, since a frame must be
 * given back when it is replaced or its node destroyed.
 */
import { GameSprite } from '#client/extension/display/GameSprite';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { neutralFrame } from '#engine/assets/SpriteFrame';
import { Node } from '#engine/Node';
import { Screen } from '#tests/Screen';
import { settled } from '#tests/time';
import { beforeEach, expect, test, vi } from 'vitest';

let screen: Screen;
let sprite: GameSprite;

beforeEach(() => {
  screen = new Screen();
  sprite = screen.add(GameSprite);
});

test('several changes at once load the last picture only, and a newer one wins', async () => {
  sprite.source = 'a/one';
  sprite.source = 'a/two.png';
  await settled();
  // Both assignments share one queued load, which reads the source only when it runs.
  expect(screen.asked).toEqual(['a/two.webp']);
  expect([sprite.node.width, sprite.node.height]).toEqual([30, 20]);

  const shown = sprite.frame!;
  sprite.source = 'https://heads.example/slow.png';
  // Lets the queued load start, so that the next line interrupts a request already under way.
  await Promise.resolve();
  sprite.source = '';
  // Only a repeated non-empty source is skipped; emptying twice runs the load again and must do no
  // harm.
  sprite.source = '';
  await settled();
  expect([sprite.frame, shown.references]).toEqual([null, 0]);
  sprite.source = 'a/two';
  // No waiting here: a frame that is still loaded is shown within the setter.
  expect(sprite.frame).toBe(shown);
});

// The flag says whether the address goes through `loadRemote`; `.php` and `data:image/` addresses
// are loaded as assets directly.
test.each([
  ['https://heads.example/7.jpg', true],
  ['https://heads.example/head.php?id=7', false],
  ['data:image/png;base64,AAAA', false],
])('%s is shown', async (address, loadsRemote) => {
  const remote = vi.spyOn(ResourceManager.sInstance, 'loadRemote');
  sprite.source = address;
  await settled();
  expect(sprite.frame!.path).toBe(address);
  expect(remote.mock.calls.map(([, options]) => options)).toEqual(loadsRemote ? [{ ext: '.png' }] : []);
});

test('what is no picture gives a neutral one', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  sprite.source = 'https://heads.example/broken.png';
  await settled();
  // The failed load brings no sprite frame, so the neutral one takes its place.
  expect(sprite.frame).toBe(neutralFrame());
  expect(log).toHaveBeenCalledOnce();
  log.mockRestore();
});

test('a picture that was never seen is given back too', async () => {
  // This node is never added to the screen, yet its sprite loads and counts a reference.
  const hidden = new Node('template');
  const icon = hidden.addComponent(GameSprite, { source: 'a/one' });
  await settled();
  const frame = icon.frame!;
  expect(frame.references).toBe(1);
  hidden.destroy();
  expect(frame.references).toBe(0);
});
