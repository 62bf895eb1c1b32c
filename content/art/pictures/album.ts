/*
 * Composes the pictures of a photo album: the photos themselves, and the page, cover, rosette,
 * paper prints and strips of tape around them. A photo is a shrunken scene with props and figures
 * on top, and the table `PHOTOS` says who stands where. Pictures from the pet shop and the sky
 * lanterns are reused as parts. Nearly everything is built once while the module loads, so a name
 * that cannot be found shows up then and not when the album is opened.
 */
import { under } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import { emblem, thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, star, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { still } from '#content/art/figures/still';
import { PET_SHOP } from '#content/art/pictures/petShop';
import { scene } from '#content/art/pictures/scenes';
import { SKY_LANTERNS } from '#content/art/pictures/skyLanterns';
import { HORIZON, WIDTH } from '#content/art/scenes/air';

/** The achievements are an album: each chain is a moment that somebody has photographed. */

const PHOTO = { width: 292, height: 172 };
/** Where those who pose have their feet. */
const FOOT = 158;

/** `size` 1 fills the height of the photo. */
type Sitter = [name: string, x: number, size?: number, up?: number];

/**
 * `up` raises the feet above the common line: 26 puts them at 158 - 26 = 132, which reads as
 * standing further back.
 */
const sitter = ([name, x, size = 1, up = 0]: Sitter): string => group(still(figureOf(name)), { x, y: FOOT - up, scale: size });
/**
 * The icon is built around the origin and then turned and moved, so it turns about its own middle.
 * The border goes down as the size goes up: 76.8 / size gives about 1.7 at 46 and 0.7 at 112.
 */
const prop = (name: string, x: number, y: number, size: number, turn = 0): string =>
  group(solid(thing(name, 0, 0, size), '', { border: (2.4 * 32) / size }), { x, y, turn });

function photo(place: string, sitters: Sitter[], props = ''): Picture {
  const { width, height } = PHOTO;
  const scale = 0.52;
  // The scaled middle of the scene lands on the middle of the photo, and its horizon on y 112
  // whatever the scale, because `HORIZON * scale` is taken off. The feet at 158 are thus 46 below
  // the horizon, on the ground.
  const land = group(scene(place).body, { x: width / 2 - (WIDTH * scale) / 2, y: 112 - HORIZON * scale, scale });
  // Props lie behind all sitters, and sitters overlap in the order of their list. The clip cuts
  // off what the scene and the figures have beyond the photo.
  return { ...PHOTO, density: 1.5, body: within(`M0 0H${width}V${height}H0Z`, land + props + sitters.map(sitter).join('')) };
}

const sparkle = (x: number, y: number, size: number): string => path(star(x, y, size, 4, 0.3), '#FFF6C0');
/**
 * Without this key in `PET_SHOP` the access to `body` throws while the module loads. The same goes
 * for the lanterns below.
 */
const cat = group(PET_SHOP['gacha/new_ui/shop/cat']!.body, { x: 62, y: -14, scale: 0.3 });

/**
 * Each row is x, y, scale and the number of the paper. Moving the lantern by -75 first makes its
 * point (75, 75) the centre, so it shrinks around the spot given and not towards a corner.
 */
const sky = [[62, 60, 0.62, 1], [230, 48, 0.74, 2], [262, 116, 0.42, 3], [24, 122, 0.36, 2], [146, 18, 0.34, 3]].map(([x, y, scale, paper]) =>
  group(group(SKY_LANTERNS[`rune/new_ui/lit_${paper}`]!.body, { x: -75, y: -75 }), { x: x!, y: y!, scale: scale! })).join('');

/**
 * The keys become picture names in `ALBUM`. Those at the back have to be listed first, as in
 * `friends`: three raised by 26, then two in front of them.
 */
const PHOTOS: Record<string, Picture> = {
  road: photo('meadow', [['hero_40', 112], ['hero_56', 216, 0.8]]),
  muscles: photo('dojo', [['hero_17', 146, 0.98]]),
  star: photo('theatre', [['hero_31', 146, 0.92]], glow(146, 90, 120, '#FFF3B0', 0.9) + sparkle(66, 54, 20) + sparkle(228, 44, 26) + sparkle(244, 100, 14)),
  friends: photo('town', [['hero_24', 50, 0.8, 26], ['hero_5', 244, 0.8, 26], ['hero_2', 146, 0.86, 26], ['hero_26', 98, 0.74], ['hero_47', 198, 0.74]]),
  luck: photo('market', [['hero_41', 232, 0.86]], cat),
  tower: photo('city', [['hero_22', 132, 0.96]], prop('trophy', 236, 108, 76, 8)),
  armour: photo('home', [['hero_19', 146, 0.96]]),
  crystal: photo('stars', [['hero_12', 100, 1]], glow(214, 100, 80, '#BDE8FF', 0.9) + prop('gem-stone', 214, 112, 78, -8) + sparkle(252, 62, 16)),
  toys: photo('factory', [['hero_54', 196, 0.96]], prop('teddy-bear', 96, 112, 92, -6)),
  fist: photo('arena', [['summoner_1', 92, 1]], prop('collision', 214, 88, 112) + prop('oncoming-fist', 206, 92, 62, 8)),
  party: photo('beach', [['hero_37', 90, 0.96], ['hero_38', 204, 0.96]]),
  calendar: photo('mill', [['hero_53', 146, 1.06]]),
  team: photo('garden', [['hero_39', 52, 0.82], ['hero_43', 118, 0.82], ['hero_36', 182, 0.82], ['hero_40', 244, 0.86]]),
  strength: photo('throne', [['hero_10', 100, 0.94], ['hero_11', 206, 0.94]]),
  puzzle: photo('manor', [['hero_27', 116, 0.96]], prop('puzzle-piece', 224, 100, 84, 12) + prop('puzzle-piece', 30, 48, 46, -24)),
  lanterns: photo('stars', [['hero_25', 146, 0.9]], sky),
  dress: photo('theatre', [['hero_5_skin_1', 92, 0.9], ['hero_12_skin_1', 206, 0.94]]),
  captain: photo('garden', [['summoner_1', 146, 1]], prop('sports-medal', 236, 62, 54, 10)),
};

/** A page with its edge of holes, under which the next ones lie. */
function page(): Picture {
  const [width, height] = [720, 1500];
  // Rows lie at 24, 74 and so on to 1474. As the height is 30 times 50, a page set directly below
  // would go on at 1524 in the same rhythm.
  const grid = Array.from({ length: 30 }, (_, i) => line(`M0 ${i * 50 + 24}H${width}`, '#E2C594', 2, 'opacity="0.45"')).join('') +
    Array.from({ length: 15 }, (_, i) => line(`M${i * 50 + 10} 0V${height}`, '#E2C594', 2, 'opacity="0.45"')).join('');
  const doodles = [[80, 250], [640, 480], [90, 800], [630, 1120]].map(([x, y], i) =>
    emblem(i % 2 ? 'flat-paw-print' : 'paw-heart', x!, y!, 90, '#E8B87A', 'opacity="0.35"')).join('');
  return { width, height, density: 1, body: box(0, 0, width, height, 0, ['#FFF3D9', '#F8DFB4']) + grid + doodles };
}

/** The cover that is folded back over the upper edge: checked cloth with a seam. */
function cover(): Picture {
  const [width, height] = [720, 420];
  // Stripes of 20 with gaps of 20 in both directions make the check. Where two cross, the white
  // adds up to 1 - 0.87 * 0.87, about 0.24.
  const stripes = Array.from({ length: 18 }, (_, i) => box(i * 40, 0, 20, height, 0, '#fff', 'opacity="0.13"')).join('') +
    Array.from({ length: 11 }, (_, i) => box(0, i * 40, width, 20, 0, '#fff', 'opacity="0.13"')).join('');
  const seam = line(`M0 ${height - 24}H${width}`, '#FFE9C4', 4, 'stroke-dasharray="16 11"');
  // The shadow starts at y 408 and the cloth ends at 414, so a strip of 6 stays visible below the
  // edge.
  return {
    width, height, density: 1.5,
    body: box(0, height - 12, width, 12, 0, '#6A3A1A', 'opacity="0.3"') + box(0, 0, width, height - 6, 0, ['#D8503E', '#B8384A']) + stripes + seam,
  };
}

/** The level stands in a rosette. */
function rosette(): Picture {
  const ribbons = solid(path('M-34 30L-52 92L-26 80L-10 98L0 40L10 98L26 80L52 92L34 30Z', ['#5ABEFF', '#2A74D0']), '', { border: 3.4 });
  const pleats = solid(path(star(0, 0, 72, 18, 0.86), ['#8FDCFF', '#2F86E0']), '', { border: 3.4 });
  // The name `disc` is taken by the imported function. A constant of that name here would hide it
  // and fail in its own first call.
  const disc2 = solid(disc(0, 0, 48, ['#FFF6B8', '#FFC12E']), disc(0, 0, 40, '#FFFBEA'), { border: 3 });
  return { width: 156, height: 184, body: group(ribbons + pleats + disc2, { x: 78, y: 78 }) };
}

/**
 * The shadow sits 3 to the right and 7 below the paper. Paper 314 wide leaves a margin of 11 on
 * either side of a photo of 292.
 */
const print = (edge: string, fill: [string, string]): Picture => ({
  width: 324, height: 340,
  body: box(6, 10, 314, 326, 6, '#8A5A2A', 'opacity="0.3"') + box(3, 3, 314, 326, 6, fill, `stroke="${edge}" stroke-width="2"`),
});

/**
 * The position gives the name, `tape_0` to `tape_2`, so new colours belong at the end if the
 * existing names are to keep theirs.
 */
const TAPES = ['#8FE0D0', '#FFC27A', '#F7A8C4'];
const tape = (color: string): Picture => ({
  width: 112, height: 40,
  body: group(path('M-50 -14L-44 -9L-50 -3L-44 3L-50 14H50L44 8L50 2L44 -4L50 -14Z', color, 'opacity="0.9"') + line('M-40 0H40', '#fff', 5, 'opacity="0.35" stroke-dasharray="1 14"'), { x: 56, y: 20, turn: -4 }),
});

/**
 * Later entries win: a photo called `page` or `cover` would be replaced by the picture below it.
 * `dark` takes its size from `PHOTO`, so it fits the same place.
 */
export const ALBUM = under('task/new_ui/album/', {
  ...PHOTOS,
  dark: { ...PHOTO, density: 1, body: box(0, 0, PHOTO.width, PHOTO.height, 0, ['#2E2236', '#4A2E3A']) + oval(146, 86, 120, 60, '#6A4450', 'opacity="0.35"') },
  page: page(),
  cover: cover(),
  rosette: rosette(),
  print_1: print('#E8D8BC', ['#FFFFFF', '#FFFAF0']),
  print_2: print('#E0A020', ['#FFF9D8', '#FFE9A0']),
  ...Object.fromEntries(TAPES.map((color, i) => [`tape_${i}`, tape(color)])),
});
