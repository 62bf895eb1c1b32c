/*
 * Makes pictures of a character looked up by name: head, full figure, happy rider, backlit
 * silhouette and clothes on a hanger. The full figure serves as the base for two others, which
 * keep its size and fit but replace density and body.
 */
import type { Picture } from '#content/art/draw/Picture';
import { disc, group, line, oval } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen, type Face } from '#content/art/figures/Face';
import type { Joint } from '#content/art/figures/Figure';
import { posed, still, visage } from '#content/art/figures/still';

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

/**
 * Handed to still in place of the figure's own face.
 */
const GLAD: Face = { mood: 'happy', mouth: 'grin' };

/** The same, having fun. */
export const rider = (name: string): Picture => ({ ...bust(name), density: 1, body: frozen(still(figureOf(name), GLAD)) });

/** Paper before a lamp: dark, with a bright edge. */
const BACKLIT = '<filter id="backlit" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB"><feGaussianBlur in="SourceAlpha" stdDeviation="4" result="wide"/><feFlood flood-color="#FFFBE0"/>' +
  '<feComposite in2="wide" operator="in" result="halo"/><feColorMatrix in="SourceGraphic" values="0 0 0 0 .17  0 0 0 0 .07  0 0 0 0 .24  0 0 0 1 0" result="dark"/><feMerge><feMergeNode in="halo"/><feMergeNode in="halo"/><feMergeNode in="dark"/></feMerge></filter>';

/** Somebody who waits in the dark: only the eyes are to be seen. */
export function shadowOf(name: string): Picture {
  const figure = figureOf(name);
  // Each eye is white, pupil and glint, painted in that order. The coordinates are in the figure's
  // own units, hence the scaling by its size below.
  const eyes = [-14, 24].map((x) => oval(x, -97, 7.5, 9.5, '#fff') + oval(x + 2, -96, 4.4, 7, '#2A1440') + disc(x, -99.5, 2, '#fff')).join('');
  // The eyes stay outside the filtered group, since the filter paints everything inside it in one
  // dark colour, and come last to lie on top.
  return { ...bust(name), density: 1, body: `${BACKLIT}<g filter="url(#backlit)">${still(figure)}</g>${group(eyes, { scale: figure.size })}` };
}

/**
 * Bones whose limbs count as clothing; the others, head and legs among them, are dropped.
 */
const WORN: Joint[] = ['trunk', 'armF', 'armB', 'clawF', 'clawB'];
/**
 * Stroked twice in dress, 9 wide and then 4.5, which leaves a dark rim of 2.25 on both sides.
 */
const HOOK = 'M0 -26A8 8 0 1 1 8 -18Q2 -14 0 -6M-34 12L0 -6L34 12';

/** What somebody wears, on its hanger. */
export function dress(name: string): Picture {
  const figure = figureOf(name);
  const limbs = figure.limbs(figure.face);
  // Without a head bone the first limb stands in, so a figure needs at least one limb.
  const neck = limbs.find(({ bone }) => bone === 'head') ?? limbs[0]!;
  const hanger = group(line(HOOK, '#3B2236', 9) + line(HOOK, '#FFD76A', 4.5), { x: neck.x * figure.size, y: neck.y * figure.size });
  // A copy with its own limbs function; the figure itself is left as it was.
  const clothes = { ...figure, limbs: (face: Face) => figure.limbs(face).filter(({ bone }) => WORN.includes(bone)) };
  return { width: 150, height: 170, fit: 'middle', body: hanger + frozen(posed(clothes, { armF: -30, armB: 30 })) };
}
