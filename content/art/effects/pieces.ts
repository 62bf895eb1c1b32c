/*
 * Provides the common stock of pieces from which effects are built: rays, glow, band, frame, ring,
 * streaks, flakes and sparks. Each piece has a slot and a bone of the same name, so movements can
 * address it by that name. `pieces` adds the caption bones and the `build` name to this stock.
 */
import { box, disc, glow, outline, path, ring, star, stops, svg } from '#content/art/draw/shapes';
import type { Bone, Part, Rig, Slot } from '#content/art/models/Part';

/** How many sparks and flakes an effect has at most. */
export const SPARKS = 12;
export const FLAKES = 10;

const square = (size: number, body: string): Part => ({ area: [-size / 2, -size / 2, size, size], body });

/**
 * Twelve wedges of 15 degrees with gaps as wide between them: wedge 1 covers 30 to 45 degrees.
 * Their length of 118 equals the radius of the gradient below, so they fade to nothing at the tip.
 */
const rays = Array.from({ length: 12 }, (_, i) => {
  const [from, to] = [(i / 12) * 360, (i / 12) * 360 + 15].map((angle) => (angle * Math.PI) / 180);
  return svg`M0 0L${Math.cos(from!) * 118} ${Math.sin(from!) * 118}L${Math.cos(to!) * 118} ${Math.sin(to!) * 118}Z`;
}).join('');
const light = 'id="ray" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="118"';
const faded = `<radialGradient ${light}>${stops([0, '#fff', 0.95], [1, '#fff', 0])}</radialGradient>`;
const streak = `<linearGradient id="streak">${stops([0, '#fff', 0], [0.5, '#fff'], [1, '#fff', 0])}</linearGradient>`;

/** White, since every effect lends them its own colours. */
const PARTS: Record<string, Part> = {
  rays: square(240, `${faded}<path d="${rays}" fill="url(#ray)"/>`),
  glow: square(160, glow(0, 0, 80, '#ffffff')),
  band: {
    area: [-152, -38, 304, 80],
    body:
      path('M-150 -16H-96V38H-150L-132 11ZM150 -16H96V38H150L132 11Z', '#A9A3A3') +
      path('M-112 30L-96 38V22ZM112 30L96 38V22Z', '#6F6A6A') +
      box(-116, -36, 232, 68, 14, '#8F8888') +
      box(-112, -32, 224, 60, 11, ['#FFFFFF', '#DAD3D3']) +
      box(-104, -27, 208, 8, 4, '#fff', 'opacity="0.7"'),
  },
  frame: square(104, outline(-46, -46, 92, 92, 18, '#fff', 10, 'opacity="0.35"') + outline(-46, -46, 92, 92, 18, '#fff', 4)),
  ring: square(160, ring(0, 0, 70, '#fff', 9) + ring(0, 0, 58, '#fff', 3, 'opacity="0.6"')),
  streak: { area: [-90, -5, 180, 10], body: `${streak}<rect x="-90" y="-4" width="180" height="8" rx="4" fill="url(#streak)"/>` },
  flake: square(18, box(-7, -5, 14, 10, 3, '#fff')),
  spark: square(34, path(star(0, 0, 16, 4, 0.32), '#fff') + disc(0, 0, 4, '#fff')),
};

const many = (name: string, count: number) => Array.from({ length: count }, (_, i) => `${name}${i}`);

/**
 * Order in this list is the order of the slots. Numbered copies share one drawing: 'streak3' loses
 * its digits and finds `streak`, so the name of a piece in `PARTS` must not end in a digit. With
 * `alpha` 0 a piece stays hidden until an action shows it.
 */
const slots: Slot[] = [
  'rays',
  'glow',
  'band',
  'frame',
  'ring',
  ...many('streak', 6),
  ...many('flake', FLAKES),
  ...many('spark', SPARKS),
].map((name) => ({
  name,
  bone: name,
  part: PARTS[name.replace(/\d+$/, '')]!,
  alpha: 0,
}));
/**
 * Built once and shared by every rig, so changing a bone or slot in one rig would change the
 * others.
 */
const bones: Bone[] = slots.map(({ name }) => ({ name, x: 0, y: 0 }));

/** Where screens hang captions on an effect. */
const CAPTIONS = ['huodechuanshiwanju', 'biaoti_dachengjinjiang', 'gaizaochenggong'].map((name) => ({ name, x: 0, y: 0 }));

/** All effects are danced by the same pieces; `build` names their movements. */
export const pieces = (build: string): Rig => ({ build, bones: [...bones, ...CAPTIONS], slots, width: 300, height: 300 });
