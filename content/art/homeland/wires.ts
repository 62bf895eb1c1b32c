/*
 * Draws the parts of a screen on which friends sit on wires: sky, roof, pole, wires lit and unlit,
 * a bird, and small fittings and signs. The parts are plain strings built at load time, and the
 * export gives them their size and origin. Long parts keep their own coordinates, while small ones
 * go through centred.
 */
import { outlined, under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, path, svg } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { centred } from '#content/art/homeland/kitchen';
import { cloudAt, houses, moon, stars } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';
import { times } from '#content/art/scenes/chance';

/** Friends sit on the wires above the town like swallows; who is there makes his wire hum with light. */

const WIRE = 'M-10 14Q64 30 92 36Q130 30 250 26T730 18';
/**
 * Both states follow the same curve, so one picture can replace the other without a jump. The
 * coloured core of 4.5 on 10 of ink leaves 2.75 on either side; only a lit wire gets the wide,
 * faint band beneath.
 */
const wire = (isOn: boolean): string =>
  (isOn ? line(WIRE, '#FFC24A', 18, 'opacity="0.28"') : '') + line(WIRE, INK, 10) + line(WIRE, isOn ? '#FFE08A' : '#8A80B4', 4.5);

/**
 * The belly rests on y 0, and the tail hangs down to 24 below it. That is why the picture has its
 * origin at 44 of 72, with room left underneath.
 */
const swallow = solid(
  path('M-4 -8L-22 20L-9 14L-8 24L6 -4Z', '#2F3A78') + path('M2 0C-12 0 -16 -14 -8 -25C-2 -36 14 -36 17 -25L27 -21L16 -18C17 -7 12 0 2 0Z', '#3F56A8'),
  path('M6 -2C-2 -6 0 -18 12 -19C15 -9 11 -3 6 -2Z', '#FFF1DA') + path('M8 -22Q14 -24 17 -19L12 -15Z', '#E8623E') + disc(9, -27, 2.4, '#fff'),
  { border: 2.4 },
);

/** Carries all wires. */
const pole = solid(box(4, 0, 40, 980, 4, ['#B3703E', '#6B3B32']), line('M16 30V940M28 80V900', '#5A2E2A', 3, 'opacity="0.5"'), { border: 4 });
const insulator = solid(box(0, 0, 24, 22, 7, ['#FFFFFF', '#A9D8E8']), '', { border: 3 });

/** A dish rolls along the wire on these. */
const wheels = [-24, 24].map((x) => disc(x, 0, 11, INK) + disc(x, 0, 7, GOLD) + disc(x, 0, 2.5, INK)).join('');
/**
 * Drawn downwards from 0, so the origin is where the legs are fixed, not their middle.
 */
const legs = [-22, 22].map((x) => box(x - 5, 0, 10, 22, 4, INK) + box(x - 2, 2, 4, 17, 2, '#C8D6EA')).join('');

/**
 * The box starts at -160 and the group moves it down by 160, so it fills the 1600 exactly. The
 * houses come last and stand before the clouds.
 */
const sky: Picture = {
  width: 720, height: 1600, density: 1.25,
  body: group(
    box(0, -160, 720, 1600, 0, ['#1A2860', '#3D4A9E', '#8A5AAE', '#E8748F', '#FFAE7A']) + stars(60, 520) + moon(356, 146, 50) +
      cloudAt(300, 530, 1.1, 0.2) + cloudAt(600, 690, 1.2, 0.22) + cloudAt(250, 850, 1.2, 0.25) +
      hazy(houses(1000, 96, 110, ['#7A4A94', '#8A4F86'], '#FFD98A', 8, -30), 1.4),
    { y: 160 },
  ),
};

/** The player's own roof; what he has taken stands on it. */
const roof: Picture = {
  width: 720, height: 400, density: 1.25,
  body:
    box(0, 14, 720, 400, 0, '#4A2048') +
    times(8, (row) => times(13, (i) =>
      path(svg`M${i * 60 - 30 + (row % 2) * 30} ${32 + (7 - row) * 48}h60v18a30 26 0 0 1 -60 0Z`, ['#7A3460', '#55264F'], 'stroke="#3A1638" stroke-width="3"'))) +
    solid(box(-20, 4, 760, 30, 15, ['#E0785F', '#9A3A58']), line('M0 12H720', '#FFC8A0', 4, 'opacity="0.7"'), { border: 4 }),
};

const EMPTY = 'stroke="#FFD9A0" stroke-width="4" stroke-dasharray="9 9" opacity="0.8"';

/**
 * Insulator and place are drawn from their upper left corner, unlike the other centred pieces. So
 * the insulator gets only a margin of 4 for its border, 4 + 24 + 4 = 32, and the place none.
 */
export const WIRES: Record<string, Picture> = under('friend/new_ui/wires/', {
  sky,
  roof,
  wire_on: { width: 720, height: 60, density: 1.5, body: wire(true) },
  wire_off: { width: 720, height: 60, density: 1.5, body: wire(false) },
  swallow: centred(64, 72, 30, 44, swallow),
  pole: { width: 50, height: 980, density: 1.5, body: pole },
  insulator: centred(32, 30, 4, 4, insulator),
  wheels: centred(80, 28, 40, 14, wheels),
  legs: centred(64, 24, 32, 1, legs),
  place: centred(92, 92, 0, 0, box(0, 0, 92, 92, 18, '#2A0F3A', 'opacity="0.5"') + box(4, 4, 84, 84, 15, 'none', EMPTY)),
  gift: centred(64, 64, 32, 32, outlined('wrapped-gift', 56)),
  taken: centred(64, 64, 32, 32, outlined('check-mark-button', 46)),
});
