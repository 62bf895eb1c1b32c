/*
 * Draws the kitchen scene, the wheeled cannon that stands in it as a separate picture, and the
 * bowls that show a dish's quality by colour. The scene is put together back to front and cut to a
 * rounded outline. The record at the end ties bowl names to qualities by their order.
 */
import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, within } from '#content/art/draw/shapes';
import { QUALITIES } from '#content/art/ui/palette';

/** The kitchen where the summoner's cannon is fed: what is cooked here flies. */

const [WIDTH, HEIGHT] = [612, 330];
/**
 * Corners of 26 made with arcs; both constants must stay above this line, as the string is put
 * together at once.
 */
const ROUNDED = `M26 0H${WIDTH - 26}A26 26 0 0 1 ${WIDTH} 26V${HEIGHT - 26}A26 26 0 0 1 ${WIDTH - 26} ${HEIGHT}H26A26 26 0 0 1 0 ${HEIGHT - 26}V26A26 26 0 0 1 26 0Z`;

function kitchen(): Picture {
  const tiles = Array.from({ length: 8 }, (_, row) => line(`M0 ${row * 34}H${WIDTH}`, '#2B7F8E', 3, 'opacity="0.35"')).join('') +
    Array.from({ length: 13 }, (_, column) => line(`M${column * 50} 0V250`, '#2B7F8E', 3, 'opacity="0.35"')).join('');
  // The things are 58 in size around y 66, so they end at 95, just above the shelf's top at 96.
  const shelf = solid(box(370, 96, 210, 14, 4, '#B5713A'), '', { border: 3 }) +
    each([['curry-rice', 404], ['steaming-bowl', 474], ['teapot', 546]], (name, x) => thing(name, x, 66, 58));
  // The floor starts at 246, over the last 4 of the wall, so no gap can show between them. It ends
  // at 336, beyond the height of 330, and the clip trims it.
  const floor = box(0, 246, WIDTH, 90, 0, ['#C98252', '#9A5A34']) + line(`M0 247H${WIDTH}`, '#6E3A1E', 5);
  const lamp = glow(306, 70, 190, '#FFE3A0', 0.75) + line('M306 0V26', '#3B2236', 4) + thing('red-paper-lantern', 306, 44, 52);
  // The lamp comes last so that its glow also lightens the tiles, the shelf and the floor.
  return { width: WIDTH, height: HEIGHT, body: within(ROUNDED, box(0, 0, WIDTH, 250, 0, ['#6FC3C9', '#4A9DB2']) + tiles + shelf + floor + lamp) };
}

/** A pot with a barrel, on wheels. */
const cannon: Picture = {
  width: 230, height: 200,
  body: oval(112, 184, 96, 12, '#2A0F3A', 'opacity="0.35"') +
    group(solid(path('M-20 -34H92L100 -42V42L92 34H-20Z', ['#8A94AC', '#4E5876']), line('M-8 -22H84', '#fff', 6, 'opacity="0.5"') + box(76, -34, 10, 68, 0, '#FFC23A')), { x: 108, y: 84, turn: -24 }) +
    solid(disc(84, 106, 58, ['#7C88A6', '#3E4866']), oval(62, 78, 20, 10, '#fff', 'opacity="0.4"') + box(26, 92, 116, 12, 0, '#FFC23A'), { border: 3.4, light: 'litHead' }) +
    each([[54, 164], [126, 164]], (x, y) => solid(disc(x, y, 26, ['#C98A52', '#8A5634']), disc(x, y, 7, '#FFC23A') + line(`M${x - 18} ${y}H${x + 18}M${x} ${y - 18}V${y + 18}`, '#6E4322', 4))),
};

/** What a dish lies in, in the colour of its quality. */
function bowl(quality: number): Picture {
  const { fill, line: rim } = QUALITIES[quality]!;
  // The same oval is drawn twice, 5 apart. The lower one in the rim colour shows only beneath the
  // upper and gives the bowl its thickness.
  return { width: 120, height: 50, body: oval(60, 27, 56, 20, rim) + oval(60, 22, 56, 20, fill, 'stroke="#fff" stroke-width="3"') + oval(60, 22, 38, 11, '#fff', 'opacity="0.5"') };
}
/** From white to red. */
const BOWLS = ['xiaowan2', 'xiaowan', 'wan1', 'wan4', 'wan2', 'wan3'];

/**
 * The position in BOWLS plus one is the quality: xiaowan2 gets 1 and wan3 gets 6. Quality 0 has no
 * bowl, and reordering the names would recolour them.
 */
export const FOOD_CANNON: Record<string, Picture> = {
  ...Object.fromEntries(BOWLS.map((name, index) => [`hangup/ui_gsd/gsd_img_${name}`, bowl(index + 1)])),
  'hangup/new_ui/kitchen': kitchen(),
  'hangup/new_ui/cannon': cannon,
};
