/*
 * Draws a station at night for a pass: rows of platform, the signs of the stops, the end of the
 * line, the tram, the hall and some luggage. A row is 720 by 112 and falls into planks up to 256,
 * rails up to 400 and velvet beyond. Signs share that size but have no ground of their own, so
 * they fit over a platform with the same coordinates. The strings for planks, rails and edges are
 * built once at load and reused, which is why they stand above the pictures made of them.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, outline, oval, path, star, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { visage } from '#content/art/figures/still';
import { houses } from '#content/art/places/sky';
import { between, times } from '#content/art/scenes/chance';

/** A pass is a season ticket for the night tram, whose stops are the levels. */

const [WIDTH, HEIGHT] = [720, 112];
/** Where the rails lie. */
const TRACK = 328;
const GOLD = ['#FFF6C8', '#FFC24A'];

/**
 * Three boards of 38 make 114, starting at -1, so they overlap the row of 112 by one at both edges
 * and leave no gap there; the platform's clip cuts off the rest. The four nails sit at 16 and 232
 * across, 8 and 84 down.
 */
const planks = times(3, (i) => box(0, i * 38 - 1, 256, 38, 0, i % 2 ? '#C99460' : '#BE8856') + line(`M0 ${i * 38 - 1}H256`, '#8A5A38', 2.4, 'opacity="0.5"')) +
  times(4, (i) => disc(16 + (i % 2) * 216, 8 + Math.floor(i / 2) * 76, 2.6, '#8A5A38', 'opacity="0.6"'));
/**
 * Sleepers and both rails are centred on 328, the value of TRACK: the rails lie 36 to either side.
 * Sleepers repeat after 28, and 4 * 28 is the height of the row, so the rhythm runs on unbroken
 * when rows are stacked.
 */
const rails = box(256, 0, 144, HEIGHT, 0, '#24505A') + times(4, (i) => box(274, 6 + i * 28, 108, 13, 4, '#7A5642')) +
  [292, 364].map((x) => box(x - 6, 0, 12, HEIGHT, 0, INK) + box(x - 3.5, 0, 7, HEIGHT, 0, '#C9D6E4')).join('');
/**
 * These stripes straddle the seams at 256 and 400, four units to either side, and so have to be
 * painted after planks, velvet and rails.
 */
const edges = [252, 396].map((x) => box(x, 0, 8, HEIGHT, 0, '#FFD76A')).join('');
const paws = (color: string): string => times(6, (i) => {
  const [x, y] = [440 + i * 50, i % 2 ? 76 : 34];
  // The outer toes sit 8 / 4 = 2 lower than the middle one, which rounds the paw.
  return oval(x, y, 8, 7, color) + [-8, 0, 8].map((dx) => disc(x + dx, y - 11 + Math.abs(dx) / 4, 3.6, color)).join('');
});

/** Planks for everybody, rails, and velvet for passengers with a ticket: whoever can't take anything yet sees it in the light of the lamps all the same. */
const platform = (velvet: string, paw: string): Picture => ({
  width: WIDTH, height: HEIGHT,
  body: within(`M0 0H${WIDTH}V${HEIGHT}H0Z`, box(400, 0, 320, HEIGHT, 0, velvet) + paws(paw) + planks + rails + edges +
    line(`M414 ${HEIGHT - 1}H${WIDTH}`, '#FFE0A8', 3, 'stroke-dasharray="1 10" opacity="0.8"') +
    glow(62, 56, 96, '#FFE9A8', 0.3) + glow(560, 56, 150, '#FFE9A8', 0.2)),
});

/** The sign of a stop. Where something waits, the whole platform shines. */
function stop(rim: string, isDue = false): Picture {
  // Without something due this is an empty string and just the sign remains. The glows have radii
  // of 150 and 190 in a row 112 high, so they must go through the clip below or they would spill
  // into the neighbouring rows. The sign needs no clip, for it reaches from 23 to 89.
  const light = isDue ? glow(70, 56, 150, '#FFE98A', 0.6) + glow(560, 56, 190, '#FFE98A', 0.5) + outline(3, 3, WIDTH - 6, HEIGHT - 6, 10, '#FFE27A', 5) : '';
  const sign = disc(TRACK, HEIGHT / 2, 33, INK) + disc(TRACK, HEIGHT / 2, 29, GOLD) + disc(TRACK, HEIGHT / 2, 22, 'none', `stroke="${rim}" stroke-width="4"`);
  return { width: WIDTH, height: HEIGHT, body: within(`M0 0H${WIDTH}V${HEIGHT}H0Z`, light) + sign };
}

/** Behind it the rails end. */
const terminus: Picture = {
  width: WIDTH, height: HEIGHT,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#24505A', '#163A46']) + rails + box(240, 40, 176, 40, 8, INK) + box(244, 44, 168, 32, 6, '#FFF3D9') +
    within('M244 44H412V76H244Z', times(7, (i) => path(`M${236 + i * 30} 80L${254 + i * 30} 40H${268 + i * 30}L${250 + i * 30} 80Z`, '#E8434F'))) +
    [272, 384].map((x) => disc(x, 34, 11, INK) + disc(x, 34, 8, '#FF6A5A') + glow(x, 34, 30, '#FF8A6A', 0.6)).join(''),
};

const body = 'M-74 -72Q-74 -104 -40 -104H40Q74 -104 74 -72V74Q74 92 56 92H-56Q-74 92 -74 74Z';
/**
 * Serves as the glass and as the clip for the two passengers, whom it cuts off at 10, just above
 * the yellow belt. The frame around the glass repeats this outline, apart from its final closing,
 * as text of its own, so both have to change together.
 */
const pane = 'M-58 -58Q-58 -68 -48 -68H48Q58 -68 58 -58V10H-58Z';
/** Seen from the front, where the player is. */
const tram: Picture = {
  width: 170, height: 240,
  body: group(
    oval(0, 98, 78, 11, '#0A1A1E', 'opacity="0.5"') + line('M-24 -106L0 -122L24 -106M-26 -124H26', INK, 10) + line('M-24 -106L0 -122L24 -106M-26 -124H26', '#C9D6E8', 5) +
      solid(path(body, ['#FFF8E4', '#FFE3B0']),
        within(body, box(-80, 18, 160, 90, 0, ['#F0564F', '#B3283A']) + box(-80, 14, 160, 8, 0, '#FFC93F')) + path(pane, ['#FFE9A0', '#FFC45A']) +
          within(pane, group(visage(figureOf('hero_55')), { x: -22, y: -14, scale: 0.62 }) + group(visage(figureOf('hero_54')), { x: 32, y: -4, scale: 0.5 })) +
          line('M-58 -58Q-58 -68 -48 -68H48Q58 -68 58 -58V10H-58Z', '#7A2A30', 5), { border: 4.4, light: 'litHead' }) +
      solid(disc(0, 56, 22, ['#FFFFFF', '#FFF0A0']), disc(0, 56, 13, '#fff'), { border: 4 }) + glow(0, 58, 70, '#FFF3B0', 0.8) + solid(box(-70, 82, 140, 16, 7, '#5A6478'), '', { border: 3.4 }),
    { x: 85, y: 132 }),
};

/** Below the iron arches of the station one sees the town. `height`: down to the platforms. */
function hall(height: number): Picture {
  const far = height - 4;
  // T mirrors the control point of the Q before it, so the right half of the arch repeats the left
  // without being written out. The thin second line runs 16 further in and 18 lower. With x 360
  // and r 372 the feet land at -12 and 732, just outside the picture.
  const arch = (x: number, y: number, r: number, color: string): string =>
    line(`M${x - r} ${far}Q${x - r} ${y} ${x} ${y}T${x + r} ${far}`, color, 9) + line(`M${x - r + 16} ${far}Q${x - r + 16} ${y + 18} ${x} ${y + 18}T${x + r - 16} ${far}`, color, 3);
  // The uprights reach lower the further they are from the middle: 0 below the crown at 360, about
  // 17 at 235 and 69 at 110. They start at -4 so that no end shows at the upper edge.
  const arches = arch(360, height * 0.12, 372, '#17464E') + [110, 235, 360, 485, 610].map((x) => line(`M${x} ${height * 0.12 + Math.abs(x - 360) ** 2 / 900}V-4`, '#17464E', 4)).join('');
  return {
    width: WIDTH, height, density: 1.5,
    body: within(`M0 0H${WIDTH}V${height}H0Z`, box(0, 0, WIDTH, height, 0, ['#17305E', '#2B6A7E', '#E2A98E']) +
      times(26, (i) => disc(between(i, 5, 0, WIDTH), between(i, 9, 0, height * 0.6), between(i, 3, 0.8, 2.2), '#fff', 'opacity="0.7"')) +
      houses(height, 92, height * 0.22, ['#1F5560', '#1A444E'], '#FFD36A', 9, -30) + arches) +
      [70, 650].map((x) => line(`M${x} 0V22`, INK, 4) + solid(disc(x, 34, 13, ['#FFFBE0', '#FFD36A']), '', { border: 3 }) + glow(x, 34, 64, '#FFE9A0', 0.6)).join(''),
  };
}

/** Its seal tells the level. */
const seal: Picture = {
  width: 112, height: 112,
  body: solid(path(star(56, 56, 50, 12, 0.86), ['#FFF0A8', '#F5A62E'], 'stroke="#F8C24A" stroke-width="6" stroke-linejoin="round"'), '', { border: 4, light: 'litHead' }) +
    disc(56, 56, 35, ['#D8404E', '#9A1F3C'], 'stroke="#7E2A14" stroke-width="3"'),
};

/** A prize is luggage: this looks out above its frame. */
const handle: Picture = {
  width: 44, height: 20,
  body: solid(path('M5 20V11Q5 4 12 4H32Q39 4 39 11V20H31V12H13V20Z', ['#D98F4A', '#A8622E']), '', { border: 3 }),
};

/** Inside, the luggage of a passenger stands on two of these. */
const rack: Picture = {
  width: 620, height: 150,
  body: box(0, 0, 620, 150, 12, ['#8A4A30', '#6A3226']) + times(7, (i) => box(8 + i * 88, 6, 76, 108, 6, i % 2 ? '#97573A' : '#9E5E3E', 'opacity="0.75"')) +
    glow(310, 0, 300, '#FFD98A', 0.3) + box(0, 116, 620, 10, 0, '#2E1420', 'opacity="0.4"') +
    times(16, (i) => line(`M${i * 40 - 10} 122L${i * 40 + 30} 150M${i * 40 + 30} 122L${i * 40 - 10} 150`, '#E8B060', 3, 'opacity="0.55"')) +
    solid(box(-4, 110, 628, 14, 7, ['#FFE9A0', '#D9942A']), '', { border: 3.4 }) +
    [40, 580].map((x) => solid(path(`M${x - 10} 108H${x + 10}V134Q${x} 150 ${x - 10} 134Z`, ['#FFE9A0', '#C9801E']), '', { border: 3 })).join(''),
};

/**
 * Both prefixes stop before the underscore, which the keys below add themselves.
 */
const FIVE = 'activity/new_ui/5/zhanling_img';
const ARENA = 'activity/new_ui/33/auto/zhanling_img';
/**
 * Three keys share the one terminus object, so a change to it shows under all three. The hall is
 * built twice because its crown, stars and houses scale with the height, while its lamps keep
 * their size.
 */
export const NIGHT_TRAM: Record<string, Picture> = {
  'activity/new_ui/pass/platform_blue': platform('#3560B4', '#4A7ACC'),
  'activity/new_ui/pass/platform_red': platform('#B8324C', '#CF5064'),
  'activity/new_ui/pass/platform_green': platform('#2C8A5E', '#45A878'),
  'activity/new_ui/pass/platform_rust': platform('#A8482E', '#C2664A'),
  [`${FIVE}_lansexuanxiang`]: stop('#3A6AC2'),
  [`${FIVE}_hongsexuanxiang2`]: stop('#D9485C', true),
  'activity/new_ui/123/auto/zhanling_img_hongsexuanxiang': stop('#C23A50'),
  [`${ARENA}_lvsexuanxiang`]: stop('#3A9A6A'),
  [`${ARENA}_hongsexuanxiang`]: stop('#B04A3A'),
  [`${ARENA}_zldiban04`]: terminus,
  [`${ARENA}_zldiban02`]: terminus,
  'activity/new_ui/26/auto/zhanling_img_zldiban06': terminus,
  'activity/new_ui/pass/hall': hall(148),
  'activity/new_ui/pass/station': hall(316),
  'activity/new_ui/pass/ground': { width: 16, height: 16, insets: [4, 4, 4, 4], density: 1, body: box(0, 0, 16, 16, 0, '#12303C') },
  'activity/new_ui/pass/seal': seal,
  'activity/new_ui/pass/handle': handle,
  'activity/new_ui/pass/tram': tram,
  'activity/new_ui/pass/rack': rack,
};
