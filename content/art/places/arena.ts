/*
 * Paints a street festival, with house fronts as the stand, a cobbled street, and a ring and
 * banners towards the viewer. The tuples in the tables are spread into the drawing functions by
 * each, so their order has to match the parameters. In the mid layer the fronts come first, the
 * cobbles cover their feet, and the ring and its light go over the stones. The garland and the
 * banners are kept apart as top and foot, each with a height of its own.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, disc, each, glow, group, oval, path, radiant } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { casement, roof } from '#content/art/places/buildings';
import { HEIGHT, MORE, WIDTH, type Place } from '#content/art/places/Place';
import { houses, stars } from '#content/art/places/sky';
import { paw } from '#content/art/pictures/town';
import { hazy } from '#content/art/scenes/air';
import { garland } from '#content/art/scenes/borders';
import { between, scatter } from '#content/art/scenes/chance';

const TONES = ['#8A6AB8', '#7F60AE', '#9474C0', '#7656A4'];

/** In rows that grow towards the viewer. */
function cobbles(top: number): string {
  // This box shows through between the stones as the joints.
  let stones = box(0, top, WIDTH, HEIGHT + MORE - top, 0, '#5A3F8E');
  // y moves on by the height of the row just laid, and only then does the height grow: 11, 12.1,
  // 13.31 and so on. From row 15 on it stays at 44.
  for (let y = top, high = 11, row = 0; y < HEIGHT + MORE; y += high, high = Math.min(high * 1.1, 44), row++) {
    // Starts up to 40 left of the picture, so that the rows don't share a straight first joint. n
    // begins at 0, 40, 80, which keeps neighbouring rows from running through the same widths and
    // tones in step.
    for (let x = between(row, 3, -40, 0), n = row * 40; x < WIDTH; n++) {
      // A stone is 1.5 to 2.6 times as wide as its row is high, so 16.5 to 28.6 in the first row.
      const width = high * between(n, 7, 1.5, 2.6);
      // The stone is inset by 1.5 on each side, which leaves a joint of 3 between two of them. The
      // tone index needs scatter to stay from 0 to just below 1, as TONES has four entries.
      stones += box(x + 1.5, y + 1.5, width - 3, high - 3, high * 0.3, TONES[Math.floor(scatter(n, 11) * 4)]!);
      x += width;
    }
  }
  return stones;
}

/** The street is the stand: everybody leans out of the windows. */
const STAND: [x: number, y: number, light: string, dark: string, who: string][] = [
  [-20, 190, '#C9707A', '#94486A', 'hero_54'], [170, 170, '#5FA39A', '#35697A', 'hero_24'],
  [360, 182, '#8A74C4', '#5A4594', 'hero_5'], [550, 194, '#D99A62', '#A5624A', 'hero_46'],
];
/**
 * Fronts are 190 wide and the entries of STAND lie 190 apart, so they close up without a gap. Roof
 * and window are both centred on x + 95. The walls end between y = 570 and 594, below the top of
 * the cobbles at 500, which hide that lower edge.
 */
const spectator = (x: number, y: number, light: string, dark: string, who: string): string =>
  solid(box(x, y + 40, 190, 360, 4, [light, dark]), '', { border: 4 }) +
  group(roof(176, 54, [shade(light, 0.1), dark, shade(dark, -0.3)]), { x: x + 95, y: y + 44 }) + group(casement(who), { x: x + 95, y: y + 170, scale: 1.3 });

/**
 * Drawn as true circles around 0, 0 and then flattened by scaleY, so that ring and paw lie on the
 * street in the same perspective. The outer radius of 320 becomes 192 upwards and downwards.
 */
const ring = group(
  disc(0, 0, 320, 'none', 'stroke="#FFE08A" stroke-width="16" opacity="0.6"') + disc(0, 0, 286, 'none', 'stroke="#FFE08A" stroke-width="5" opacity="0.5"') +
    group(paw(0, 10, 300, '#FFE9C0'), { opacity: 0.16 }),
  { x: 360, y: 860, scaleY: 0.6 },
);

const BANNERS: [number, string, string][] = [[70, '#5FB0F5', '#2A62C0'], [650, '#FF7A6A', '#C8304A']];
/**
 * The cloth covers the upper part of the pole, and the golden bar comes last to hide the edge
 * where the cloth hangs. The bar reaches 70 to each side, so the banner at 70 begins exactly at x
 * = 0.
 */
const banner = (x: number, light: string, dark: string): string =>
  solid(
    box(x - 7, 1000, 14, 320, 6, '#8A5634') + path(`M${x - 60} 1000H${x + 60}V1180L${x} 1216L${x - 60} 1180Z`, [light, dark]) + box(x - 70, 990, 140, 18, 9, GOLD),
    paw(x, 1092, 76, '#FFF3D9'), { border: 4.6, light: 'litHead' },
  );

/** A ring in the street, for all who compete. */
export const arena: Place = {
  far:
    box(0, -MORE, WIDTH, 560 + MORE, 0, ['#3B2E96', '#8A4CC0', '#FF7F9A', '#FFCF8A']) + stars(40, 170) + glow(360, 360, 330, '#FFF0B0', 0.9) +
    hazy(houses(400, 92, 100, ['#B86AB0', '#D9749A'], '#FFE9A8', 9, -30), 1.1) + box(0, 550, WIDTH, HEIGHT + MORE - 550, 0, '#5A3F8E'),
  mid: each(STAND, spectator) + cobbles(500) + ring + oval(360, 860, 420, 280, radiant('#FFF3C4/0.5', '#FFF0B8/0.16/0.6', '#FFF0B8/0')),
  top: { height: 230, body: garland([-30, 60], [750, 60], 60, 8, 1.3) },
  foot: { height: 300, body: each(BANNERS, banner) },
};
