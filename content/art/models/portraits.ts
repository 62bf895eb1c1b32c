import type { Picture } from '#content/art/draw/Picture';
import { figureOf } from '#content/art/figures/cast';
import { frozen, type Face } from '#content/art/figures/Face';
import { still, visage } from '#content/art/figures/still';

/** The head alone, to lie on a frame. */
export const head = (name: string): Picture => ({
  width: 120,
  height: 120,
  density: 1.5,
  fit: 'middle',
  body: visage(figureOf(name)),
});

/** The whole character, standing. */
export const bust = (name: string): Picture => ({
  width: 360,
  height: 420,
  density: 1.5,
  fit: 'foot',
  body: still(figureOf(name)),
});

const GLAD: Face = { mood: 'happy', mouth: 'grin' };

/** The same, having fun. */
export const rider = (name: string): Picture => ({ ...bust(name), density: 1, body: frozen(still(figureOf(name), GLAD)) });
