/*
 * Draws the parts of a two-house street as strings of SVG markup and collects them, with sizes, in
 * one record of pictures. Small helpers return markup, the pictures join it with +, and whatever
 * is joined later covers what came before. Everything is worked out once while the module loads,
 * so a constant must stand above the code that uses it during loading. The strip of eaves is
 * shared by the wide street and the near view, and the irregular places of the bricks come from
 * plain arithmetic.
 */
import { solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, star, within, type Fill } from '#content/art/draw/shapes';

/** Two houses look at each other across a roof: whoever is matched throws his shutters open. */

const [WIDTH, HEIGHT] = [720, 1600];
/** The roof between the houses. */
const ROOF = 800;

/**
 * Only whole rows of 46 are laid, so the wall never runs past `to`: from 60 to 760 gives floor(700
 * / 46) = 15 rows. A span shorter than 46 gives an empty string.
 */
function bricks(from: number, to: number, color: string): string {
  const rows = Array.from({ length: Math.floor((to - from) / 46) }, (_, row) => [0, 1, 2, 3].map((place) => {
    // Steps of 7 and 5 modulo 11 scatter the bricks without chance: row 0 gives 0, 5, 10 and 4 for
    // its four places.
    const at = (row * 7 + place * 5) % 11;
    // Values above 6 leave bare wall. Otherwise the value sets both shift and width: 5 in place 1
    // puts a brick at x = 190 + 70 - 20 = 240, 54 + 2 * 12 = 78 wide. No brick reaches the next
    // place, since the furthest ends 128 after its own start and the next begins at 170 or later.
    return at > 6 ? '' : box(place * 190 + at * 14 - 20, from + row * 46 + 8, 54 + (at % 3) * 12, 24, 6, color, 'opacity="0.3"');
  }).join(''));
  return rows.join('');
}

/** Somebody is asleep there. */
const asleep = (x: number, y: number, dark: string): string =>
  solid(box(x - 44, y - 54, 88, 108, 8, dark), box(x - 36, y - 46, 72, 92, 4, '#1B1440') + line(`M${x} ${y - 46}V${y + 46}M${x - 36} ${y}H${x + 36}`, dark, 7), { border: 3 });

/**
 * The second row is shifted by half a tile, 26, so its joints fall under the middle of the tiles
 * above. Fifteen columns are needed because the first row starts at -26: the last tile there runs
 * from 702 to 754 and closes the 720.
 */
const tiles = Array.from({ length: 15 }, (_, column) => [0, 1].map((row) =>
  path(`M${column * 52 - 26 + row * 26} ${ROOF - 26 + row * 34}h52v18q-26 30 -52 0Z`, ['#7CC4EE', '#3E8FCB'], 'stroke="#24588E" stroke-width="3"')).join('')).join('');

/**
 * Drawn in the street's coordinates around ROOF, from 756 to 860. Whoever uses it elsewhere has to
 * move it, as the near view does.
 */
const eaves = box(0, ROOF - 44, WIDTH, 18, 0, '#A8DDF8') + tiles + box(0, ROOF + 44, WIDTH, 16, 0, ['#FFE08A', '#E8A33A']);

/**
 * The eaves come last because they hide the seam at 800 where the two walls meet. The bricks keep
 * clear of them, stopping by 760 above and starting at 890 below.
 */
const street: Picture = {
  width: WIDTH,
  height: HEIGHT,
  density: 1,
  body: box(0, 0, WIDTH, ROOF, 0, ['#3E1450', '#8E2C62', '#A8386A']) + bricks(60, ROOF - 40, '#F0839A') + glow(360, 420, 380, '#FFB0A0', 0.5) + asleep(70, 330, '#6A2A6A') + asleep(652, 250, '#6A2A6A') +
    box(0, ROOF, WIDTH, HEIGHT - ROOF, 0, ['#1F4A94', '#2F6CB2', '#1C3E7C']) + bricks(ROOF + 90, HEIGHT - 40, '#7FBCEB') + glow(360, 1140, 380, '#A8E0FF', 0.5) + asleep(74, 1010, '#1C3E7C') + asleep(652, 1100, '#1C3E7C') + eaves,
};

/** The player's own house from near by; its windows are set in by the screen. */
const [NEAR, NEAR_ROOF] = [1.45, 114];
/**
 * The group enlarges the eaves and puts them back in place: x = 720 * (1 - 1.45) / 2 = -162 keeps
 * the middle at 360, and y = 114 - 800 * 1.45 = -1046 brings the old 800 to 114. Their lower edge
 * then lies at about 201, so the bricks begin at 240.
 */
const frontage: Picture = {
  width: WIDTH,
  height: HEIGHT,
  density: 1,
  body: box(0, 0, WIDTH, NEAR_ROOF, 0, ['#8E2C62', '#A8386A']) + box(0, NEAR_ROOF, WIDTH, HEIGHT - NEAR_ROOF, 0, ['#1F4A94', '#2F6CB2', '#2A5CA2', '#1C3E7C']) +
    bricks(240, HEIGHT, '#7FBCEB') + glow(360, 420, 400, '#A8E0FF', 0.5) + group(eaves, { x: (WIDTH * (1 - NEAR)) / 2, y: NEAR_ROOF - ROOF * NEAR, scale: NEAR }),
};

/**
 * Each row starts 38 further left, which makes the joints slant. Eight columns are needed for the
 * third row, which begins at -106 and ends at 718.
 */
const SLABS = [0, 1, 2].flatMap((row) => Array.from({ length: 8 }, (_, column): [number, number] => [column * 104 - 30 - row * 38, 38 + row * 42]));
/** Where the wall ends and one walks. */
const pavement: Picture = {
  width: WIDTH,
  height: 146,
  density: 1,
  body: box(0, 10, WIDTH, 136, 0, ['#5A4A94', '#33285E']) + each(SLABS, (x, y) => box(x, y, 96, 34, 9, '#8A78C8', 'opacity="0.4"')) + box(0, 6, WIDTH, 22, 0, '#2A1F4E') + box(0, 9, WIDTH, 14, 0, ['#E8D4F4', '#A48CCB']),
};

/**
 * Serves both as the pane's outline and as the clip for the light, so the two can't drift apart.
 * Inside this module `open` and `window` mean these constants and not the browser's globals.
 */
const open = 'M20 250V120A120 112 0 0 1 260 120V250Z';
/** Warm light falls out of an open window. */
const window: Picture = {
  width: 280,
  height: 260,
  body: solid(path(open, '#FFE9B8'), within(open, box(0, 0, 280, 260, 0, ['#FFFBE8', '#FFD98A']) + glow(140, 150, 120, '#FFFFFF', 0.9)), { border: 7, ink: '#5A2A3A' }),
};

/**
 * The slat heights are wrapped in arrays of one because `each` hands the items of every entry to
 * the callback as its arguments.
 */
const shutter = (fill: Fill, dark: string): Picture => ({
  width: 132,
  height: 250,
  body: solid(box(8, 8, 116, 234, 12, fill), each([[44], [84], [124], [164], [204]], (y) => box(24, y - 10, 84, 16, 6, dark, 'opacity="0.45"')), { border: 5 }),
});

const bush = (x: number): string => disc(x, 26, 22, ['#7CCB5A', '#3F8F3A']) + disc(x + 16, 20, 4, '#FFD1E0');
/**
 * The bushes are drawn first, so the box, whose rim is at 32, covers their lower part. Their
 * centres run from 34 to 34 + 14 * 35 = 524, and with a radius of 22 they end at 546, level with
 * the rim.
 */
const flowerBox = (fill: Fill): Picture => ({
  width: 560,
  height: 140,
  body: Array.from({ length: 15 }, (_, i) => bush(34 + i * 35)).join('') + solid(path('M14 32H546L530 126H30Z', fill), box(28, 40, 504, 22, 10, '#FFFFFF', 'opacity="0.2"'), { border: 5 }),
});

/**
 * The order matters: the position plus one becomes the stage in the picture's key, so an entry put
 * in between renames all that follow.
 */
const METALS: [Fill, string][] = [
  [['#E8B488', '#A8683A'], '#5E3418'], [['#F4F8FC', '#A9B8C8'], '#4E6076'], [['#FFE99A', '#E8A02C'], '#7E4A10'], [['#C8F4EC', '#4FB8A8'], '#1C6258'],
  [['#C4E6FF', '#4F9CF0'], '#1E4C94'], [['#E8C8FF', '#9A5CE8'], '#4A2290'], [['#FFB8A0', '#E83A4A'], '#7A1024'],
];
const SHIELD = 'M60 8Q88 24 112 20V70Q108 112 60 136Q12 112 8 70V20Q32 24 60 8Z';
/**
 * The inner line is the same shield at 0.87, moved by 8 and 9 so that it stays centred: 60 * 0.87
 * + 8 is about 60. Stages 5 to 7 also get a star, which lies outside `solid` and therefore brings
 * its own stroke.
 */
const badge = ([fill, dark]: [Fill, string], stage: number): Picture => ({
  width: 120,
  height: 144,
  body: solid(path(SHIELD, fill), group(path(SHIELD, 'none', `stroke="${dark}" stroke-width="4" opacity="0.5"`), { x: 8, y: 9, scale: 0.87 }) + emblem('paw', 60, 66, 62, '#FFFFFF'), { border: 5, ink: dark }) +
    (stage > 4 ? path(star(60, 12, 20, 5, 0.5), '#FFE27A', `stroke="${dark}" stroke-width="4"`) : ''),
});

/**
 * The stars go from large to small, or the largest would hide the others. They are drawn around 0,
 * 0 and then flattened: 180 * 0.68 is about 122, which fits the 140 above the centre.
 */
const burst: Picture = {
  width: 400,
  height: 280,
  body: glow(200, 140, 190, '#FFF0B0', 1) + group(path(star(0, 0, 180, 14, 0.6), '#FF7A1F') + path(star(0, 0, 150, 14, 0.6), '#FFD23E') + path(star(0, 0, 116, 11, 0.64, 9), '#FFF8DA'), { x: 200, y: 140, scaleY: 0.68 }),
};

/** On the window-sill. */
const basket: Picture = {
  width: 190,
  height: 150,
  body: solid(path('M20 60H170L152 138Q95 150 38 138Z', ['#E8B070', '#A86A34']), line('M28 84H162M32 108H158', '#7A4618', 4, 'opacity="0.5"'), { border: 5 }) +
    oval(95, 60, 76, 14, '#7A4618') + disc(66, 50, 17, ['#FFF0A0', '#FFB82E'], 'stroke="#9A5A10" stroke-width="4"') + disc(100, 42, 19, ['#FFF0A0', '#FFB82E'], 'stroke="#9A5A10" stroke-width="4"') + disc(132, 52, 16, ['#FFF0A0', '#FFB82E'], 'stroke="#9A5A10" stroke-width="4"') +
    line('M30 58Q95 -40 160 58', '#8A5424', 9),
};

/**
 * The odd row is lighter and shifted by 14 to look woven. The blocks ignore the slanting sides of
 * the basket, so they have to be clipped to its front.
 */
const weave = Array.from({ length: 15 }, (_, column) => [0, 1, 2].map((row) =>
  box(34 + column * 37 - row * 3 + (row % 2) * 14, 172 + row * 26, 30, 18, 8, row % 2 ? '#F2C488' : '#8A5028', 'opacity="0.4"')).join('')).join('');
/**
 * Both the cloth's outline and the clip for its stripes. The stripes are translucent, so they
 * darken where they cross and make a check.
 */
const CLOTH = 'M36 66Q300 26 564 66Q592 112 584 168H16Q8 112 36 66Z';
/** The same from near by: what has gathered lies on its cloth, and the front has room for a line. */
const basketOpen: Picture = {
  width: 600,
  height: 270,
  body: line('M70 90Q300 -66 530 90', '#3B2236', 26) + line('M70 90Q300 -66 530 90', '#C98046', 17) + line('M70 86Q300 -70 530 86', '#F2C488', 4) +
    solid(path(CLOTH, ['#FFF6E4', '#FFE0C4']), within(CLOTH, Array.from({ length: 9 }, (_, i) => box(20 + i * 66, 20, 30, 160, 0, '#FF8A7A', 'opacity="0.35"')).join('') + box(0, 62, 600, 26, 0, '#FF8A7A', 'opacity="0.35"') + box(0, 116, 600, 26, 0, '#FF8A7A', 'opacity="0.35"')), { border: 5 }) +
    solid(path('M12 166H588L556 248Q300 272 44 248Z', ['#E8B070', '#A86A34']), within('M12 166H588L556 248Q300 272 44 248Z', weave), { border: 5 }) +
    solid(box(6, 156, 588, 22, 11, ['#FFD9A0', '#C98046']), '', { border: 4 }),
};

/**
 * The badge keys are built from METALS: index 0 becomes `qualifying/new_ui/stage1`, index 6
 * `stage7`.
 */
export const QUALIFYING: Record<string, Picture> = {
  'qualifying/new_ui/street': street,
  'qualifying/new_ui/frontage': frontage,
  'qualifying/new_ui/pavement': pavement,
  'qualifying/new_ui/window': window,
  'qualifying/new_ui/shutter_red': shutter(['#F2685A', '#C23A48'], '#6A1424'),
  'qualifying/new_ui/shutter_teal': shutter(['#4FC4BC', '#22868E'], '#0E4A54'),
  'qualifying/new_ui/box_red': flowerBox(['#E85A50', '#A82C3C']),
  'qualifying/new_ui/box_teal': flowerBox(['#3FB0A8', '#1C6E7A']),
  'qualifying/new_ui/burst': burst,
  'qualifying/new_ui/basket': basket,
  'qualifying/new_ui/basket_open': basketOpen,
  ...Object.fromEntries(METALS.map((metal, index) => [`qualifying/new_ui/stage${index + 1}`, badge(metal, index + 1)])),
};
