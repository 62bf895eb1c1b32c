/*
 * Builds the pictures for a race and lists them under the paths by which they are asked for. The
 * vessels are pairs of strings, an outline and what is painted on it, and cart puts the same two
 * wheels in front of each. They share one origin, the middle of the road under the wheels, so
 * vessels can be exchanged without moving anything else. Everything is drawn once, when the module
 * loads.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, path, svg } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { paw } from '#content/art/pictures/town';

/** Everybody drives what stood in his kitchen. Whoever sits in it is behind the picture; its wheels stand on the lower edge. */

const [WIDTH, HEIGHT] = [220, 96];

/**
 * The middle lies at -17 with a radius of 17, so the wheel touches the road at 0. The hub is drawn
 * after the spokes and hides where they cross.
 */
const wheel = (x: number): string => solid(
  disc(x, -17, 17, '#5A3A5E') + disc(x, -17, 11, GOLD),
  line(svg`M${x - 8} -17h16M${x} -25v16`, '#A8641A', 3) + disc(x, -17, 4, '#fff'), { border: 3 },
);

/** The rim lies 56 above the road. */
const VESSELS: Record<string, [shape: string, detail: string]> = {
  bowl: [
    path('M-64 -62H64L76 -14Q0 2 -76 -14Z', ['#FF7A6A', '#E0382F', '#A81F2A']) + box(-70, -70, 140, 14, 7, '#FF9A84'),
    paw(0, -32, 36, '#FFF3DC') + line('M-58 -50L-64 -24', '#fff', 6, 'opacity="0.5"'),
  ],
  steamer: [
    box(-64, -62, 128, 48, 8, ['#FFE3A8', '#D9964E']) + box(-70, -70, 140, 15, 6, '#FFEBC0') + box(-70, -26, 140, 13, 6, '#F2C488'),
    line('M-44 -54V-28M-22 -54V-28M0 -54V-28M22 -54V-28M44 -54V-28', '#A8643A', 4, 'opacity="0.55"'),
  ],
  teapot: [
    path('M-58 -62H58C78 -40 70 -18 50 -12H-50C-70 -18 -78 -40 -58 -62Z', ['#CFF3FF', '#5FA8E8', '#2F68B8']) +
      line('M64 -34Q88 -38 90 -64', '#5FA8E8', 15) + line('M-66 -50Q-98 -52 -90 -28Q-82 -16 -62 -22', '#2F68B8', 10) + box(-64, -69, 128, 13, 6, '#EAFBFF'),
    [-30, 0, 30].map((x) => disc(x, -34, 9, '#fff', 'opacity="0.85"') + disc(x, -34, 4, '#F58CA6')).join(''),
  ],
  melon: [
    path('M-72 -62H72Q66 -12 0 -10Q-66 -12 -72 -62Z', ['#7FD06A', '#2F8A4A']) + box(-74, -68, 148, 12, 6, '#FF8A84'),
    line('M-46 -54Q-44 -28 -26 -16M-14 -54Q-12 -30 -8 -14M18 -54Q16 -30 12 -14M50 -54Q46 -28 30 -16', '#1F6A3A', 7, 'opacity="0.75"'),
  ],
  cheese: [
    path('M-70 -62H70V-14H-62Q-72 -16 -70 -30Z', ['#FFE98A', '#FFB92A']) + box(-72, -69, 144, 13, 5, '#FFF3B0'),
    disc(-40, -36, 9, '#E08A1A') + disc(-8, -28, 7, '#E08A1A') + disc(30, -42, 11, '#E08A1A') + disc(54, -24, 6, '#E08A1A'),
  ],
  tub: [
    path('M-66 -62H66Q70 -18 40 -13H-40Q-70 -18 -66 -62Z', ['#FFFFFF', '#D6DDF2', '#A8B2D8']) + box(-72, -70, 144, 14, 7, '#FFFFFF'),
    line('M-52 -48Q-52 -30 -40 -22', '#fff', 6) + box(-26, -46, 52, 24, 8, '#F58CA6', 'opacity="0.9"'),
  ],
};

/**
 * The origin goes to 110, 92: the middle of the width, and 4 above the lower edge to leave room
 * for the border under the wheels. A vessel may thus reach 110 to either side; the teapot, with
 * spout and handle the widest, stays within 100.
 */
const cart = ([shape, detail]: readonly [string, string]): Picture =>
  ({ width: WIDTH, height: HEIGHT, body: group(solid(shape, detail, { border: 3.4, light: 'litHead' }) + wheel(-42) + wheel(42), { x: WIDTH / 2, y: HEIGHT - 4 }) });

/** Whoever has eaten a pepper breathes it out at the back. */
const fire: Picture = {
  width: 180, height: 110,
  body: group(
    glow(-50, 0, 62, '#FF9A3A') +
      solid(
        path('M12 -17C-8 -30 -36 -36 -66 -27C-54 -22 -48 -18 -46 -13C-70 -18 -92 -10 -112 3C-90 3 -78 6 -68 11C-76 14 -84 20 -88 29C-58 23 -18 30 12 15Z', ['#FFA53A', '#F2502A', '#D8302A']),
        path('M12 -11C-8 -20 -28 -20 -44 -14C-36 -10 -34 -6 -34 -3C-50 -4 -66 0 -78 5C-60 6 -50 9 -44 14C-24 12 -6 17 12 9Z', '#FFD23E') + path('M12 -6C-4 -10 -18 -8 -34 2C-18 8 -4 9 12 5Z', '#FFFBE0'),
        { border: 3 },
      ),
    { x: 150, y: 55, scale: 1.1 },
  ),
};

/**
 * A blank disc; with a radius of 22 in a picture of 52 it has 4 left on each side for its border.
 */
const number: Picture = { width: 52, height: 52, body: group(solid(disc(0, 0, 22, '#FFFDF2'), '', { border: 3 }), { x: 26, y: 26 }) };

/**
 * A new entry in VESSELS gets its cart_ path by itself, while renaming one changes the path as
 * well.
 */
export const CARTS: Record<string, Picture> = {
  ...Object.fromEntries(Object.entries(VESSELS).map(([name, vessel]) => [`activity/new_ui/race/cart_${name}`, cart(vessel)])),
  'activity/new_ui/race/fire': fire,
  'activity/new_ui/race/number': number,
};
