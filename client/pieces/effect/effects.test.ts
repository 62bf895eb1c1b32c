/*
 * Puts effects and components on nodes of a fresh screen and reads back what reaches the sprite,
 * the label or the node. The material tests go through `give`, which waits until loading has
 * settled before it hands back a reader for the material's values. The tests about movement never
 * wait; they push the world's clock forward by hand and look after each step, so their numbers are
 * exact. What changes after the set-up is expected to show at once, unless a test waits or steps
 * in between.
 */
import { GameSprite } from '#client/extension/display/GameSprite';
import { CopyCamera } from '#client/pieces/camera/CopyCamera';
import { CustomShadowEffect } from '#client/pieces/effect/CustomShadowEffect';
import { FadeOutCmp } from '#client/pieces/effect/FadeOutCmp';
import { HeroQualityRectEffect } from '#client/pieces/effect/HeroQualityRectEffect';
import { LightMoveEffect } from '#client/pieces/effect/LightMoveEffect';
import type { MaterialEffect } from '#client/pieces/effect/MaterialEffect';
import { ShakeCmp } from '#client/pieces/effect/ShakeCmp';
import { UvRepeatEffect } from '#client/pieces/effect/UvRepeatEffect';
import { assets } from '#engine/assets/assets';
import { Label } from '#engine/Label';
import { Sprite } from '#engine/Sprite';
import { Screen } from '#tests/Screen';
import { settled } from '#tests/time';
import { readFileSync } from 'node:fs';
import { beforeEach, expect, test } from 'vitest';

let screen: Screen;
beforeEach(() => {
  screen = new Screen();
  // Pictures and materials come straight from the disk. The path is relative, so the tests have to
  // run from the folder that holds `content`.
  assets.source!.bytes = async (file) => readFileSync(`content/bundles/${file}`);
});

/** A node of 200 × 100 with a sprite and the effect. */
async function give<T extends MaterialEffect>(type: new () => T, properties: Partial<T> = {}) {
  const node = screen.node();
  node.setSize(200, 100);
  const sprite = node.addComponent(Sprite);
  const effect = node.addComponent(type, properties);
  await settled();
  // `value` asks the sprite for its material at each call, so a test can change the node and read
  // again. Without a material it gives undefined.
  return { node, sprite, effect, value: (name: string) => sprite.material?.get(name) };
}

// The node is 200 wide and 100 high, and lengths across are divided by 200, lengths upwards by
// 100.
test('each material gets its values in parts of the node', async () => {
  const repeat = await give(UvRepeatEffect, {
    detailImg: 'detail',
    detailImgOffset: { x: 10, y: 20 },
    detailImgGap: { x: 10, y: 5 },
    detailImgMoveSpeed: { x: 20, y: 30 },
    showTextureRange: [20, 40, 10, 30],
  });
  // Both shifts go to the right, so both are parts of the width: 10 / 200 and 20 / 200.
  expect(repeat.value('rowUvOffset')).toEqual([0.05, 0.1]);
  // The small picture measures 30 × 20, so 30 / 200 and 20 / 100. With the gaps a tile takes 40 /
  // 200 and 25 / 100, which is the next value.
  expect(repeat.value('showUvRange')).toEqual([0.15, 0.2]);
  expect(repeat.value('uvRange')).toEqual([0.2, 0.25]);
  // 20 / 200 and 30 / 100, with the sign turned for the way to the right.
  expect(repeat.value('uvMoveSpeed')).toEqual([-0.1, 0.3]);
  // The second and fourth edges count from the far side: 1 - 40 / 200 is 0.8 and 1 - 30 / 100 is
  // 0.7.
  expect(repeat.value('showTextureRange')).toEqual([0.1, 0.8, 0.1, 0.7]);

  const light = await give(LightMoveEffect, { rotate: 120, lightColor: '#FF000080' });
  expect(light.effect.rotate).toBe(90);
  // An alpha of 80 in hex is 128 / 255, a little more than a half, hence the tolerance.
  expect(light.value('lightColor')).toEqual([1, 0, 0, expect.closeTo(0.5, 2)]);
  light.node.height = 50;
  expect([light.value('lightHeight'), light.value('lightSpace'), light.value('nodeSize')]).toEqual([0.2, 0.6, [200, 50]]);
  light.node.setAnchor(0, 1);
  expect(light.value('nodeAnchor')).toEqual([0, 1]);

  const glow = await give(HeroQualityRectEffect, { brightness: 1.5 });
  expect([glow.value('threshold_color'), glow.value('brightness')]).toEqual([0.2, 1.5]);
  const shadow = await give(CustomShadowEffect, { offset: { x: 2, y: -3 }, blur: 4 });
  expect([shadow.value('shadowColor'), shadow.value('shadowOffset'), shadow.value('shadowBlur')]).toEqual([[0, 0, 0, 1], [2, -3], 4]);
});

test('light finds its place when the node or one above it moves, and gives up where there is none', async () => {
  const { node, value } = await give(LightMoveEffect);
  const row = screen.node();
  // The node changes its parent after the effect is in place, so the effect has to follow the new
  // row as well.
  node.removeFromParent();
  row.addChild(node);
  row.x = 8;
  node.x = 2;
  // The inverse takes back both shifts, 8 of the row and 2 of the node.
  expect(value('worldInvertMat')).toMatchObject({ a: 1, tx: -10 });
  // A scale of 0 has no inverse, so the material is told not to use one.
  node.scale = 0;
  expect(value('useInvertMat')).toBe(0);
  node.scale = 2;
  // At scale 2 the inverse halves everything, the shift of -10 included.
  expect([value('useInvertMat'), value('worldInvertMat')]).toMatchObject([1, { a: 0.5, tx: -5 }]);
});

test('the sprite has its material while the effect is on and everything for it is there', async () => {
  const { node, sprite, effect } = await give(UvRepeatEffect);
  // No small picture is named yet, so the effect isn't complete and the sprite keeps its usual
  // look.
  expect(sprite.material).toBeNull();
  effect.detailImg = 'detail';
  await settled();
  const material = sprite.material;
  expect(material).not.toBeNull();
  effect.enabled = false;
  expect(sprite.material).toBeNull();
  effect.enabled = true;
  // No waiting here: the effect keeps its small picture while it is off, and the very same
  // material comes back.
  expect(sprite.material).toBe(material);
  node.destroy();

  const late = await give(HeroQualityRectEffect, { enabled: false });
  late.effect.enabled = true;
  // Switched off again before loading can end. What arrives late must not reach the sprite, yet
  // the next switching on must still work.
  late.effect.enabled = false;
  await settled();
  expect(late.sprite.material).toBeNull();
  late.effect.enabled = true;
  await settled();
  expect(late.sprite.material).not.toBeNull();
});

test('a text casts its shadow itself', () => {
  const node = screen.node();
  const label = node.addComponent(Label, { string: '确定' });
  const effect = node.addComponent(CustomShadowEffect, { offset: { x: 0, y: -2 } });
  expect(label.shadow).toEqual({ color: '#000000FF', x: 0, y: -2, blur: 0 });
  effect.color = '#FF0000';
  expect(label.shadow!.color).toBe('#FF0000');
  effect.enabled = false;
  expect(label.shadow).toBeNull();
});

/** What `look` says after each of so many steps. */
function watch(seconds: number, steps: number, look: () => number): number[] {
  // Steps first and looks afterwards, so the first number belongs to the end of the first step.
  // Rounding hides small errors of the sums.
  return Array.from({ length: steps }, () => {
    screen.world.step(seconds);
    return Math.round(look());
  });
}

test('a node swings and rests, and another fades as often as it should', () => {
  const node = screen.node();
  const shake = node.addComponent(ShakeCmp);
  // Six swings of 0.1 seconds, then 0.4 seconds of rest at the last angle: ten steps for a round,
  // and twenty show that it repeats.
  const burst = [-5, 5, -5, 5, -5, 5, 5, 5, 5, 5];
  expect(watch(0.1, 20, () => node.angle)).toEqual([...burst, ...burst]);
  // Stops in the middle of a swing, to show that the node stays where it is and doesn't jump back.
  screen.world.step(0.05);
  shake.enabled = false;
  const held = node.angle;
  screen.world.step(0.1);
  expect(node.angle).toBe(held);

  node.addComponent(FadeOutCmp, { loop: false, num: 3, gapTime: 0.1 });
  const fades = watch(0.1, 30, () => node.opacity);
  expect(fades.filter((opacity) => opacity === 5)).toHaveLength(9);
  // The last 12 of 30 steps are fully visible, so all nine low points lie in the first 18.
  expect(fades.slice(18)).toEqual(Array(12).fill(255));
});

test('a camera shows a part of the screen in a sprite', () => {
  const [content, snapshot] = [screen.node('content'), screen.node('snapshot')];
  content.setSize(300, 400);
  const sprite = snapshot.addComponent(GameSprite);
  const copy = content.addComponent(CopyCamera, { cameraNode: 'content', renderNode: 'content', targetNode: 'snapshot', isRealTime: false });
  // Without real time a step alone takes no picture; it has to be asked for.
  screen.world.step(0.1);
  expect(sprite.frame).toBeNull();
  copy.renderToSpriteOnce();
  const picture = sprite.frame!;
  // The size is that of the node that is rendered, not of the one that shows it.
  expect([picture.width, picture.height]).toEqual([300, 400]);
  copy.isRealTime = true;
  content.height = 200;
  screen.world.step(0.1);
  expect(sprite.frame!.height).toBe(200);
  content.destroy();
  expect(sprite.frame).toBeNull();
});
