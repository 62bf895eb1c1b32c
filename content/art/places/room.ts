/*
 * Paints a living room in the evening, from the papered wall with its round window to the armchair
 * close to the viewer. The window is a small scene of its own, built from the same sky, houses and
 * garland as the outdoor places and cut to a circle. The floor is laid over the lower edge of the
 * panelling, and rug, shelves and lamp follow on top. Things that lie flat are drawn round and
 * then squeezed.
 */
import { outlined } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, glow, group, line, oval, path, radiant, svg, within } from '#content/art/draw/shapes';
import { pottedPlant } from '#content/art/places/growth';
import { HEIGHT, MORE, WIDTH, type Place } from '#content/art/places/Place';
import { houses, stars } from '#content/art/places/sky';
import { paw } from '#content/art/pictures/town';
import { garland } from '#content/art/scenes/borders';
import { times } from '#content/art/scenes/chance';

/** A round window on the town at night. */
function moonGate(x: number, y: number, radius: number): string {
  // Two half circles, because a single SVG arc can't end where it began. It serves only as the
  // cut-out for the view.
  const pane = svg`M${x - radius} ${y}A${radius} ${radius} 0 0 1 ${x + radius} ${y}A${radius} ${radius} 0 0 1 ${x - radius} ${y}Z`;
  // Corners, stars and the last houses go beyond the circle and rely on being cut. The moon's
  // offset is fixed and doesn't follow the radius: at 104 its far edge is about 100 from the
  // centre and just fits, while a smaller window would clip it.
  const view =
    box(x - radius, y - radius, radius * 2, radius * 2, 0, ['#1F2A78', '#4A4FB4', '#B06AB8']) + group(stars(90, 300), {}) +
    glow(x + 52, y - 54, 80, '#FFF0B8', 0.9) + disc(x + 52, y - 54, 25, '#FFF3C4') +
    houses(y + radius, 62, 74, ['#5A3F94', '#7A4F96'], '#FFD36A', 6, x - radius - 20) +
    garland([x - radius, y - 30], [x + radius, y - 10], 30, 4, 0.62);
  // The frame is made of ever smaller discs laid on each other. For a radius of 104 they are 125,
  // 121 and 107, which leaves an ink line, the wood and another ink line around the view. The thin
  // bright ring at 114 runs along the middle of the wood.
  return (
    glow(x, y, radius * 1.7, '#FFB46A', 0.55) + disc(x, y, radius + 21, INK) + disc(x, y, radius + 17, ['#E8A05A', '#9A5A34']) +
    disc(x, y, radius + 3, INK) + within(pane, view) + disc(x, y, radius + 10, 'none', 'stroke="#FFD9A0" stroke-width="3" opacity="0.7"')
  );
}

/**
 * Fifteen joints fan out from x = 360, 62 apart at the back and 156 at the lower end, so the
 * boards seem to run towards the viewer. The middle one, i = 7, is upright.
 */
const boards = (y: number): string =>
  box(0, y, WIDTH, HEIGHT + MORE - y, 0, ['#E09A5E', '#9A5640']) +
  times(15, (i) => line(svg`M${360 + (i - 7) * 62} ${y}L${360 + (i - 7) * 156} ${HEIGHT + MORE}`, '#6B3428', 4, 'opacity="0.45"'));

/**
 * Squeezing turns the radius of 304 into about 97, so the rug covers y from 1033 to 1227. The paw
 * is inside the group and gets the same perspective.
 */
const rug = group(
  disc(0, 0, 304, INK) + disc(0, 0, 297, ['#4FA39A', '#2A6A78']) +
    disc(0, 0, 262, 'none', 'stroke="#FFE3B0" stroke-width="9" stroke-dasharray="20 15"') + group(paw(0, 14, 250, '#7FD0C0'), { opacity: 0.5 }),
  { x: 360, y: 1130, scaleY: 0.32 },
);

/**
 * The shade is drawn after the pole and hides its top, which starts at 660 while the shade reaches
 * down to 672.
 */
const readingLamp =
  glow(676, 640, 210, '#FFC65A', 0.9) +
  solid(box(670, 660, 12, 470, 5, '#8A5634') + box(630, 1116, 92, 18, 9, '#8A5634'), '', { border: 4 }) +
  solid(path('M636 560H716L740 672H612Z', ['#FFF3C4', '#FFB43E']), line('M622 640H732', '#E8822E', 6), { border: 4, light: 'litHead' });

/**
 * Starts at x = -40, so the picture's edge cuts it off and it seems to stand near. The cushion is
 * drawn around its own centre, so that it tilts in place before it's moved onto the seat.
 */
const armchair =
  solid(
    path('M-40 1320V1080Q-40 1000 60 1000H150Q230 1000 230 1080V1320Z', ['#F0708A', '#A83058']) + box(190, 1110, 80, 210, 36, ['#FF8FA4', '#B83860']),
    group(paw(96, 1100, 90, '#FFC0CC'), { opacity: 0.7 }),
    { border: 5, light: 'litBig' },
  ) +
  group(
    solid(
      box(-52, -40, 104, 80, 26, ['#FFE27A', '#F0A02E']),
      line('M-34 -22L34 22M34 -22L-34 22', '#FFF6C8', 5, 'opacity="0.7"') + disc(0, 0, 8, '#D0742A'),
      { border: 4.4, light: 'litHead' },
    ),
    { x: 96, y: 1210, turn: -14 },
  );

/**
 * Ten rows of six paws, with odd rows shifted by 66, half a step. The first row lies at -184, two
 * rows above 40. The tilt goes -14, 0, 14, and as 3 divides 6, a column keeps its tilt all the way
 * down. For i = 7: x = 228, y = -72, turn 0.
 */
const wallpaper = times(60, (i) => group(paw(0, 0, 34, '#FFD9B0'), { x: 30 + (i % 6) * 132 + (Math.floor(i / 6) % 2) * 66, y: 40 - 224 + Math.floor(i / 6) * 112, turn: (i % 3) * 14 - 14, opacity: 0.09 }));

/** At home in the evening: the inside of any house. */
export const room: Place = {
  far:
    box(0, -MORE, WIDTH, 980 + MORE, 0, ['#33204F', '#6E3A70', '#C4686A']) + wallpaper + moonGate(360, 190, 104) +
    oval(360, 620, 420, 380, radiant('#FFD9A0/0.34', '#FFC27A/0.1/0.6', '#FFC27A/0')),
  mid:
    box(0, 850, WIDTH, 142, 0, ['#A8644A', '#6E3A38']) + box(0, 842, WIDTH, 15, 0, '#F2B878') +
    times(7, (i) => box(i * 108 - 20, 876, 86, 92, 10, '#4A2430', 'opacity="0.28"') + box(i * 108 - 20, 876, 86, 5, 2, '#2A1020', 'opacity="0.3"')) +
    boards(984) + rug +
    solid(box(-10, 300, 118, 18, 5, '#C98046') + box(612, 300, 118, 18, 5, '#C98046'), '', { border: 3.4 }) +
    outlined('teddy-bear', 84, { x: 50, y: 258 }) + outlined('trophy', 80, { x: 668, y: 258 }) + readingLamp,
  top: { height: 190, body: garland([-30, 60], [250, 40], 40, 3, 1.3) + garland([470, 40], [750, 60], 40, 3, 1.3) },
  foot: { height: 300, body: group(pottedPlant, { x: 636, y: 1244, scale: 1.2 }) + armchair },
};
