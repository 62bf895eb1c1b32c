/*
 * Draws the magicals as large things with living faces, together with a wing, a bowl and attribute
 * signs for glass. A table says where each face sits in the thing's own 32-unit grid, and its keys
 * serve both as the names of the things and as the ends of the picture keys. A new row there is
 * therefore enough to add another picture.
 */
import { under } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import { emblem, thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, path, star, type Fill } from '#content/art/draw/shapes';
import { look } from '#content/art/figures/look';
import { frozen } from '#content/art/figures/Face';
import { ATTRIBUTE_SIGNS } from '#content/tables/player/attributes';

const GOLD: Fill = ['#FFF0A0', '#FFC02E', '#D9801A'];

/** Where a magical has its face, in the units of the picture set: 32 across. */
const FACES: Record<string, [x: number, y: number, scale?: number]> = {
  candle: [16, 19.5, 0.9], bell: [16, 17], teapot: [17, 17.5], compass: [16, 22, 0.74], umbrella: [16, 10.5],
  'hourglass-done': [16, 25, 0.72], 'old-key': [21.5, 9.5, 0.82], scroll: [16, 13], 'diya-lamp': [12, 14.5, 0.9],
  'ringed-planet': [16, 14.5, 0.9], anchor: [16, 24.5, 0.78], crown: [16, 17.5, 0.8], comet: [9, 22, 0.8],
};
const SIZE = 250;

/** Magicals are awake: each has eyes, and looks at who polishes it. */
function awake(name: string, [x, y, scale = 1]: [number, number, number?]): Picture {
  // The thing fills 86 percent of the picture, so one grid unit is 215 / 32, about 6.72. The same
  // 0.86 is used when the thing is drawn, and both must change together or the faces slip.
  const unit = (SIZE * 0.86) / 32;
  // Grid position 16 is the middle and gives 125; the old key's x of 21.5 gives about 162.
  const place = (at: number) => SIZE / 2 + (at - 16) * unit;
  // Only the old key gets a disc, 5 units in radius, as a ground for its face.
  const ground = name === 'old-key' ? disc(place(x), place(y), unit * 5, '#E8961E') : '';
  const face = ground + frozen(look({ mood: 'calm', mouth: 'smile' }, place(x), place(y), scale * 1.15, { blush: true }));
  // The face is added outside solid, so the border goes around the thing alone.
  return { width: SIZE, height: SIZE, body: solid(thing(name, SIZE / 2, SIZE / 2, SIZE * 0.86), '', { border: 0.62 }) + face };
}

/** They fly: the other wing is its mirror image. */
function wing(): Picture {
  const feathers = 'M0 8C10 -18 34 -40 62 -40C60 -28 56 -22 50 -18C56 -16 58 -12 58 -8C50 0 44 2 38 2C42 6 42 10 40 14C26 20 10 18 0 8Z';
  const body = solid(path(feathers, ['#FFFFFF', '#FFE9A8', '#FFC24A']), line('M14 4Q30 -14 50 -20M16 8Q28 0 40 0', '#D98A12', 2.5, 'opacity="0.7"'), { border: 2.2 });
  // Drawn with its root near the origin, then doubled and moved: the tip at 62, -40 ends at 130,
  // 8, close to the corner of the picture.
  return { width: 136, height: 130, body: group(body, { x: 6, y: 88, scale: 2 }) };
}

/** What it stands on, and where the light of its entries comes together. */
function bowl(): Picture {
  const shape = path('M-92 -16H92L66 18Q0 46 -66 18Z', GOLD) + box(-98, -24, 196, 12, 6, ['#FFF6C0', '#FFC02E']);
  // As constants the rows keep a type for each position, so x and y are numbers and the color a
  // string. The middle gem lies 8 lower, following the curve of the bowl.
  const gems = [[-40, 6, '#F2483C'], [0, 14, '#3FD9C8'], [40, 6, '#F2483C']] as const;
  const detail = gems.map(([x, y, color]) => path(star(x, y, 9, 4, 0.6), color)).join('');
  return { width: 210, height: 84, body: group(solid(shape, detail, { border: 4 }), { x: 105, y: 34 }) };
}

/** An attribute on the glass of a bulb. */
const onGlass = (sign: string): Picture => ({ width: 64, height: 64, body: emblem(sign, 32, 35, 60, '#3A1E50', 'opacity="0.55"') + emblem(sign, 32, 32, 60) });

/**
 * The attribute signs stay outside the prefix because they belong under another path. Each is
 * drawn twice, the dark copy 3 lower, which gives it a shadow.
 */
export const MAGICALS: Record<string, Picture> = {
  ...under('magical/new_ui/', {
    ...Object.fromEntries(Object.entries(FACES).map(([name, place]) => [`awake_${name}`, awake(name, place)])),
    wing: wing(),
    bowl: bowl(),
  }),
  ...Object.fromEntries(ATTRIBUTE_SIGNS.map(([type, sign]) => [`resources/new_ui/common/attr/common_icon_magical_${type}`, onGlass(sign)])),
};
