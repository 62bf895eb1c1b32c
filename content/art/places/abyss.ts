/*
 * Builds an underground scene as strings of SVG markup, a far layer and a mid layer. Pieces are
 * joined with plus signs from back to front, and SVG paints later markup over earlier, so the
 * order of the terms decides what covers what. One left wall serves both sides by mirroring, and
 * the sparks come last so that they drift in front of rock and crystals.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, disc, each, glow, group, line, oval, path, radiant } from '#content/art/draw/shapes';
import { HEIGHT, MORE, WIDTH, type Place } from '#content/art/places/Place';
import { between, times } from '#content/art/scenes/chance';

const [TEAL, PURPLE] = ['#3FD9C8', '#B46AFF'];

/**
 * Stands with its foot on x, y. The glow lies outside the group, so it has to apply scale by hand:
 * at 1.3 it sits 52 above the foot with a size of 143.
 */
const crystal = (x: number, y: number, scale: number, color: string, turn: number): string =>
  glow(x, y - 40 * scale, 110 * scale, color, 0.8) +
  group(
    solid(
      path('M-14 0L-18 -50L0 -84L16 -54L12 0Z', [shade(color, 0.6), color]) + path('M10 4L14 -30L30 -48L36 -22L28 4Z', [shade(color, 0.4), shade(color, -0.2)]) +
        path('M-10 4L-18 -22L-32 -34L-36 -12L-26 4Z', [shade(color, 0.4), shade(color, -0.2)]),
      line('M0 -80L-2 -4', '#FFFFFF', 2.5, 'opacity="0.6"'), { border: 3 },
    ),
    { x, y, scale, turn },
  );

/** Somebody looks out of the walls. */
const eyes = (x: number, y: number): string => each([[-9], [9]], (side) => oval(x + side, y, 6, 8, '#FFE27A') + oval(x + side + 1, y, 2, 6, '#1A1040'));

/**
 * Hugs x = 0 and juts inwards by at most 70. The right wall is this same path flipped and moved by
 * WIDTH, so its straight side has to stay on 0.
 */
const wall = path('M0 -40V90L46 170L22 300L60 420L24 560L54 700L20 830L70 1010L0 1140Z', ['#2A2A78', '#1B1A58', '#15143F']);
const SPARKS = ['#7FF5E0', '#FFE27A', '#D9A0FF'];

/** Below the town: what lights up there grows, or looks at you. */
export const abyss: Place = {
  far: box(0, -MORE, WIDTH, HEIGHT + MORE * 2, 0, ['#3B2F94', '#252070', '#14265E', '#0F4A6A']) + oval(360, 980, 460, 300, radiant('#3FE0D0/0.7', '#2FA9B8/0.3/0.5', '#2FA9B8/0')) +
    oval(360, 180, 340, 240, radiant('#C98AFF/0.7', '#8A52DE/0.3/0.5', '#8A52DE/0')),
  mid: wall + group(wall, { x: WIDTH, scaleX: -1 }) + each([[34, 470], [690, 560], [668, 230], [44, 236]], eyes) + crystal(30, 900, 1.1, TEAL, 12) + crystal(694, 930, 1.3, PURPLE, -12) +
    crystal(700, 420, 0.8, TEAL, -16) + crystal(18, 620, 0.8, PURPLE, 16) +
    times(46, (i) => disc(between(i, 3, 0, 720), between(i, 5, 110, 1000), between(i, 7, 1.2, 4), SPARKS[i % 3]!, `opacity="${between(i, 9, 0.3, 0.9).toFixed(2)}"`)),
};
