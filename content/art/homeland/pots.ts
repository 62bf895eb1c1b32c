/*
 * Draws homes made of pots with loose lids, hills for them to stand on, a night sky and bands of
 * steam in the colours of the qualities. Tables and small functions yield the strings, and the
 * export numbers the pictures by their position in those tables. Reordering a table therefore
 * gives other pictures to the same names.
 */
import { under } from '#content/art/draw/compose';
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, oval, path, svg } from '#content/art/draw/shapes';
import { centred } from '#content/art/homeland/kitchen';
import { paw } from '#content/art/pictures/town';
import { moon, stars } from '#content/art/places/sky';
import { between, times } from '#content/art/scenes/chance';
import { QUALITIES } from '#content/art/ui/palette';

/** Everybody lives in a pot. 0, 0 is the middle of the ground, the rim lies 88 above it. */

/** A lit round window and a door make a home of it. */
const homely = (x: number, y: number, door = 0): string =>
  disc(x, y, 15, INK) + disc(x, y, 11.5, '#FFE27A') + line(svg`M${x - 11} ${y}h22M${x} ${y - 11}v22`, '#B3621A', 3) +
  path(svg`M${door - 17} 0V-26Q${door - 17} -44 ${door} -44Q${door + 17} -44 ${door + 17} -26V0Z`, ['#B3541E', '#7A3418'], `stroke="${INK}" stroke-width="3.5"`) +
  disc(door + 9, -20, 3, '#FFD23E');
/**
 * Without as const the light would widen to a plain string and might no longer fit the options of
 * solid.
 */
const FINISH = { border: 3.6, light: 'litHead' } as const;
const LID = { border: 3.4 } as const;

/**
 * The keys are for the reader only: the export takes the values in order, so honey becomes pot0
 * and lid0, and clay pot4 and lid4. A lid has its own origin near its lower rim, so that it can be
 * moved apart from the body. A new pot belongs at the end, or the later numbers shift.
 */
const POTS: Record<string, [body: string, lid: string]> = {
  honey: [
    solid(path('M-54 -86Q-92 -40 -56 0H56Q92 -40 54 -86Z', ['#FFB95A', '#D9782E', '#A8501E']) + box(-64, -98, 128, 18, 9, '#FFD27A'),
      path('M-62 -88H62Q62 -72 50 -74Q44 -48 34 -70Q20 -84 8 -66Q0 -40 -12 -68Q-30 -84 -40 -60Q-50 -60 -62 -88Z', '#FFE27A') + homely(38, -36, -16), FINISH),
    solid(path('M-62 2Q-54 -28 0 -30Q54 -28 62 2Q0 14 -62 2Z', ['#E8A05A', '#A8623C']) + disc(0, -34, 9, '#FFD27A'), '', LID),
  ],
  steamer: [
    solid(box(-68, -46, 136, 46, 9, ['#FFE0A0', '#D9A050']) + box(-72, -96, 144, 50, 9, ['#FFEAB8', '#E0AA5A']),
      line('M-72 -54H72M-72 -88H72M-68 -8H68', '#A8703A', 4) + times(8, (i) => line(svg`M${i * 18 - 63} -84V-58`, '#C98F48', 3)) + homely(40, -28, -18), FINISH),
    solid(path('M-70 2Q-62 -34 0 -36Q62 -34 70 2Q0 14 -70 2Z', ['#FFEAB8', '#D9A050']), line('M-50 -6Q-40 -28 0 -34M50 -6Q40 -28 0 -34M-66 -2Q0 10 66 -2', '#A8703A', 3.4), LID),
  ],
  teapot: [
    solid(path('M56 -22Q84 -30 84 -70L104 -78Q110 -10 56 -2Z', ['#FFFFFF', '#BFDDF2']), '', { border: 3.6 }) +
      solid(path('M-50 -88Q-90 -52 -70 -12Q-62 0 -44 0H44Q62 0 70 -12Q90 -52 50 -88Z', ['#FFFFFF', '#E0F0FA', '#A8CCE8']) + box(-58, -98, 116, 16, 8, '#3D8FC8'),
        paw(-44, -54, 26, '#3D8FC8') + line('M-74 -12Q0 6 74 -12', '#3D8FC8', 5) + homely(42, -46, -2), FINISH),
    solid(path('M-56 2Q-50 -30 0 -32Q50 -30 56 2Q0 12 -56 2Z', ['#FFFFFF', '#BFDDF2']) + disc(0, -36, 9, '#3D8FC8'), line('M-50 -2Q0 8 50 -2', '#3D8FC8', 5), LID),
  ],
  cup: [
    solid(path('M-64 -96H64L50 0H-50Z', ['#FFFFFF', '#F2DCD0']) + box(-70, -102, 140, 15, 7, '#FFF8EA'),
      path('M-66 -84H66L62 -56H-62Z', '#E8413C') + path('M-54 -16H54L50 0H-50Z', '#E8413C') + paw(-26, -68, 24, '#FFF3D9') + homely(32, -36, -10), FINISH),
    solid(path('M-68 4Q-40 -14 0 -12Q50 -12 74 -30Q76 -8 60 4Q0 16 -68 4Z', ['#FFF8EA', '#E8D0B8']), path('M40 -16Q58 -20 74 -30Q74 -14 64 -4Z', '#E8413C'), LID),
  ],
  clay: [
    solid(path('M-68 -90Q-80 -30 -52 0H52Q80 -30 68 -90Z', ['#B36A8A', '#7A3F6A', '#55284F']) + box(-74, -98, 148, 17, 8, '#E0A0A8'),
      line('M-72 -64Q0 -52 72 -64', '#FFD9C0', 4, 'opacity="0.7"') + homely(38, -34, -14), FINISH),
    solid(path('M-72 2Q-62 -30 0 -32Q62 -30 72 2Q0 14 -72 2Z', ['#D98AA0', '#8A4A70']) + disc(0, -36, 9, '#E0A0A8'), '', LID),
  ],
};

/** Steam that carries a smell from a pot to the next nose: a wave that swells and thins out. */
function aroma(width: number, color: string): string {
  // One border of the band, from left to right in 31 points, so that both ends are included. A
  // negative k gives the upper border, a positive one the lower.
  const edge = (k: number): string[] => Array.from({ length: 31 }, (_, i) => {
    const at = i / 30;
    // The second term bends both borders alike, the first parts them and vanishes at the ends. In
    // the middle the bend is +22 and the swelling 15, so the borders lie at 7 and 37. The sine
    // under the power must not be negative, or the result is NaN; at stays within 0 and 1 and
    // keeps it so.
    return svg`${width * at} ${k * 15 * Math.sin(Math.PI * at) ** 0.7 - 22 * Math.sin(at * Math.PI * 3)}`;
  });
  // The lower border is walked backwards, so the outline goes round the band instead of crossing
  // itself. The white core uses half the swelling, but bends with the same wave.
  const wave = (k: number): string => `M${[...edge(-k), ...edge(k).reverse()].join('L')}Z`;
  return path(wave(1), color, 'opacity="0.5"') + path(wave(0.5), '#fff', 'opacity="0.6"');
}

const HILLS = [['#5A6AB0', '#44559C'], ['#41689E', '#31548A'], ['#2F6E8E', '#245A7C'], ['#2A7A7C', '#1E5F6A'], ['#2F8670', '#1D5F5C']] as const;

function hill([light, dark]: readonly [string, string], salt: number): Picture {
  // Runs from -10 to 730, past both sides of the picture, as the body does below its lower edge;
  // so the ink shows only along the top.
  const top = 'M-10 50Q100 6 230 34T480 28T730 34';
  // The salts are 0, 7, 14, 21, 28 and 40 for the hills, and y takes the salt 4 higher. No two of
  // these numbers coincide, so neither two hills nor x and y draw on the same one.
  const tufts = times(9, (i) => group(line('M-8 0Q-8 -12 -14 -18M0 0V-22M8 0Q8 -12 14 -18', shade(light, 0.25), 3), { x: between(i, salt, 20, 700), y: between(i, salt + 4, 130, 190) }));
  return {
    width: 720, height: 330, density: 1.25,
    body: path(`${top}V360H-10Z`, [light, dark], `stroke="${INK}" stroke-width="4"`) + line(top, '#fff', 4, 'opacity="0.3" transform="translate(0 5)"') + tufts + oval(102, 148, 74, 13, '#0F2A3A', 'opacity="0.4"'),
  };
}

const held = solid(box(-54, -20, 108, 40, 8, '#FFF3E0'), '', { border: 3, ink: '#C8281E' });
const puff = disc(-34, 6, 22, '#fff') + disc(-2, -10, 28, '#fff') + disc(32, 8, 20, '#fff') + disc(2, 18, 22, '#fff');

const HORIZON = 'M-10 466Q120 418 250 450T500 440T730 452';
/**
 * Drawn with 160 of extra height above 0 and then moved down by as much. The sky box ends at 480,
 * below the lowest point of the horizon, so nothing bare shows between sky and land.
 */
const sky: Picture = {
  width: 720, height: 1600, density: 1,
  body: group(box(0, -160, 720, 640, 0, ['#141A50', '#3F3F9E', '#9A66B8']) + path(`${HORIZON}V1660H-10Z`, ['#5A6AB0', '#2F6E8E', '#1D5F5C'], `stroke="${INK}" stroke-width="4"`) + line(HORIZON, '#fff', 4, 'opacity="0.3" transform="translate(0 5)"') + stars(70, 230) + moon(120, 128, 46), { y: 160 }),
};

/**
 * A quality's fill is either one colour or a list, of which the second is taken, so a list needs
 * at least two. The front hill overrides the height after the spread: its drawing is cut at 296,
 * not squeezed.
 */
export const NEIGHBOURS: Record<string, Picture> = under('friend/new_ui/neighbours/', {
  ...Object.fromEntries(Object.values(POTS).flatMap(([body, lid], index) => [
    [`pot${index}`, centred(216, 120, 108, 108, body)],
    [`lid${index}`, centred(160, 72, 80, 52, lid)],
  ])),
  ...Object.fromEntries(HILLS.map((colors, index) => [`hill${index}`, hill(colors, index * 7)])),
  ...Object.fromEntries(QUALITIES.map(({ fill }, quality) => [`aroma${quality}`, centred(330, 90, 5, 45, aroma(320, typeof fill === 'string' ? fill : (fill as readonly string[])[1]!))])),
  front: { ...hill(['#236468', '#16424C'], 40), height: 296 },
  sky,
  held: centred(120, 52, 60, 26, held),
  cooking: centred(124, 90, 62, 44, puff),
});
