/*
 * Builds the pictures of the hall as SVG text, once, when the module loads, and gives them out by
 * path in one record. The console comes in parts whose sizes agree, so that a screen picture fits
 * between lid and glass. A game in SCREENS has one Shot, a ground and a scene drawn for 436 by
 * 420; square, wide and cartridge make three views from it, so a scene has to look right in all
 * three. The shots borrow finished pieces from the games' own modules, which must therefore be
 * loaded before this one.
 */
import { INK, solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { animalHead, faceCard, type AnimalName } from '#content/art/games/animals';
import { DRAGON_DANCE } from '#content/art/games/dragon';
import { bee, cabbageDog, lampRope, sweat } from '#content/art/games/garden';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

/** The hall of games: a console as large as a house, played by jumping on its keys. */

const house = (i: number): string => {
  // With i from 0 to 7 this gives -40 to 702. The last house ends at 802, so the row runs past
  // both sides of a street whose middle is at 360.
  const x = i * 106 - 40;
  const top = 640 + scatter(i, 3) * 160;
  // Two columns and three rows: w = 5 is column 1, row 2, at x + 60 and top + 158. The seed i * 7
  // + w keeps the houses apart, since one house uses six seeds (0 to 5, then 7 to 12), and so
  // their lights differ.
  const windows = times(6, (w) => box(x + 18 + (w % 2) * 42, top + 34 + Math.floor(w / 2) * 62, 22, 28, 4, '#FFD36A', `opacity="${scatter(i * 7 + w, 5) > 0.4 ? 0.9 : 0.2}"`));
  // The roof reaches 8 below the top of the wall, and the wall is painted over it, so no gap
  // shows. The walls are 480 high: one that starts at 640 ends at 1120, hidden by the ground that
  // street paints from 1040 down.
  return path(svg`M${x - 10} ${top + 8}L${x + 50} ${top - 56}L${x + 110} ${top + 8}Z`, '#3A2468') + box(x, top, 100, 480, 0, i % 2 ? ['#4A2E7E', '#3A2468'] : ['#6A3F94', '#4A2E7E']) + windows;
};
/**
 * Painted from back to front: sky, stars, houses, ground, light. The stars take a different second
 * number for x, y and size, so that the three vary independently.
 */
const street: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#1A1A5E', '#4A2E8A', '#8A4A9A', '#3A1E5E']) + times(60, (i) => disc(scatter(i, 1) * WIDTH, between(i, 2, 0, 560), between(i, 4, 1, 2.8), '#fff', 'opacity="0.7"')) +
    times(8, house) + box(0, 1040, WIDTH, 560, 0, ['#5A3480', '#2E1A52']) + glow(360, 660, 470, '#8AF0E0', 0.5),
};

/**
 * The cord ends at 52, behind the upper gold cap (43 to 53), which is painted after it.
 */
const lamp: Picture = {
  width: 200, height: 180,
  body: glow(100, 90, 90, '#FFB45A', 0.85) + line('M100 0V52', '#1A1038', 4) +
    solid(oval(100, 90, 48, 42, ['#FF8A5A', '#F2483C', '#C42440']) + box(80, 43, 40, 10, 4, GOLD) + box(80, 127, 40, 10, 4, GOLD), oval(100, 90, 24, 41, '#FFC46A', 'opacity="0.35"'), { border: 3 }),
};

/**
 * Shared by lid and glass. The lid paints its dark screen at 32, 34, and the glass belongs on that
 * same spot. The frame in the glass is 10 thick, which leaves a hole of 436 by 420, exactly the
 * size that square makes.
 */
const [SCREEN_WIDTH, SCREEN_HEIGHT] = [456, 440];
const lid: Picture = {
  width: 520, height: 590,
  body: solid(box(8, 8, 504, 574, 48, ['#8AECD6', '#3FBFB4', '#1F8A92']), line('M60 22H460', '#fff', 6, 'opacity="0.7"'), { border: 4.5, light: 'litBig' }) + box(32, 34, SCREEN_WIDTH, SCREEN_HEIGHT, 34, '#1A1038'),
};
/** Lies over the corners of what the screen shows. */
const glass: Picture = {
  width: SCREEN_WIDTH, height: SCREEN_HEIGHT,
  body: path(`M0 0H${SCREEN_WIDTH}V${SCREEN_HEIGHT}H0ZM36 10Q10 10 10 36V${SCREEN_HEIGHT - 36}Q10 ${SCREEN_HEIGHT - 10} 36 ${SCREEN_HEIGHT - 10}H${SCREEN_WIDTH - 36}Q${SCREEN_WIDTH - 10} ${SCREEN_HEIGHT - 10} ${SCREEN_WIDTH - 10} ${SCREEN_HEIGHT - 36}V36Q${SCREEN_WIDTH - 10} 10 ${SCREEN_WIDTH - 36} 10Z`, '#1A1038', 'fill-rule="evenodd" clip-path="url(#rim)"') +
    path('M18 42Q18 18 42 18H168L58 262H18Z', '#fff', 'opacity="0.12"'),
};
// The frame refers to this shape by the id rim, so both names must stay the same. It rounds the
// outer corners by 34, like the dark screen of the lid; without it the square corners of the frame
// would stick out.
glass.body = `<clipPath id="rim"><rect x="0" y="0" width="${SCREEN_WIDTH}" height="${SCREEN_HEIGHT}" rx="34"/></clipPath>${glass.body}`;

/**
 * The dark shape reaches down to 436 and the light one over it only to 406, so a front edge 30
 * thick stays visible. The group moves everything 20 to the right because the outline goes below
 * zero on the left.
 */
const deck: Picture = {
  width: 760, height: 450,
  body: group(solid(path('M82 6H638L722 376Q728 436 690 436H30Q-8 436 -2 376Z', '#17707E'), '', { border: 4 }) + path('M82 6H638L722 366Q728 406 690 406H30Q-8 406 -2 366Z', ['#2FA9A8', '#5AD0C0', '#8AECD6']) +
    line('M24 380Q30 392 48 392H672Q690 392 696 380', '#E6FFF6', 5, 'opacity="0.8"') + path('M170 12H550L600 210H120Z', ['#CFFFF0/0.5', '#CFFFF0/0']), { x: 20, y: 4 }),
};
const hinge: Picture = { width: 380, height: 52, body: solid(box(6, 6, 368, 40, 20, ['#1F8A92', '#17707E', '#0E5A66']), line('M30 15H350', '#8AECD6', 4, 'opacity="0.7"'), { border: 4 }) };
const paw = (color: string): Picture => ({ width: 40, height: 40, body: emblem('paw', 20, 20, 34, color) });

const ARROW = 'M-54 -24H6V-54L66 0L6 54V24H-54Z';
/** Lies on the deck, pressed flat by the view, with a thick edge. */
const arrowKey: Picture = (() => {
  // A wide stroke in the rim colour with round joins softens the corners of the sharp arrow.
  const shape = (fill: string | string[], rim: string): string => path(ARROW, fill, `stroke="${rim}" stroke-width="18" stroke-linejoin="round"`);
  // Wider and lower than drawn, as if seen at a slant. The shift y is not scaled: the shadow and
  // the side at 26 lie at 92, the face at 66, and the difference shows as thickness.
  const flat = (body: string, y: number): string => group(body, { x: 110, y: 66 + y, scaleX: 1.36, scaleY: 0.86 });
  return {
    width: 220, height: 170,
    body: flat(path(ARROW, '#0E4A5A', 'stroke="#0E4A5A" stroke-width="44" stroke-linejoin="round" opacity="0.4"'), 26) + flat(solid(shape('#A84312', '#A84312'), '', { border: 5 }), 26) +
      flat(solid(shape(['#FFC46A', '#FA7A2C'], '#FF9A3E'), line('M-50 -23H12V-42', '#FFF0C4', 7), { border: 4 }), 0),
  };
})();

// --- what the screen shows

interface Shot { colors: readonly string[]; scene: string }
const shot = (colors: readonly string[], scene: string): Shot => ({ colors, scene });
/**
 * Uses the scene as drawn and cuts off what goes beyond the frame, so scenes may run over their
 * edges.
 */
const square = ({ colors, scene }: Shot): Picture => ({ width: 436, height: 420, body: within('M0 0H436V420H0Z', box(0, 0, 436, 420, 0, colors) + scene) });
/** On the machine that prints the levels. */
const wide = ({ colors, scene }: Shot): Picture => ({
  width: 546, height: 330, body: within('M0 0H546V330H0Z', box(0, 0, 546, 330, 0, colors) + group(scene, { x: 99, y: -6, scale: 0.8 })),
});

/**
 * The curve of the lamp rope as 43 points, close enough together to look round when joined by
 * straight lines.
 */
const ARC = Array.from({ length: 43 }, (_, i): [number, number] => {
  // From 190 degrees at i = 0 down to 24 at i = 42, turned into radians.
  const angle = ((190 - (i * 166) / 42) * Math.PI) / 180;
  // An ellipse around 218, 380. The sine is subtracted because y grows downwards: the rope starts
  // near 31, 425, below the square frame, and ends near 392, 273.
  return [218 + Math.cos(angle) * 190, 380 - Math.sin(angle) * 262];
});
/**
 * The ground runs from -130 to 566 for the sake of wide, which shows the scene from about -124 to
 * 559. Cut down to 436, it would leave bare sides there. The lamps hang at i = 2, 7 and so on up
 * to 42, nine in all.
 */
const savedDog = shot(['#14606E', '#2E9A88', '#A8DC9A'], glow(218, 252, 240, '#FFF3B0', 0.7) + group(cabbageDog(), { x: 218, y: 300, scale: 1.4 }) + group(sweat, { x: 218, y: 250, scale: 1.4 }) +
  path('M-130 402Q218 366 566 402V430H-130Z', '#7A4A3A', `stroke="${INK}" stroke-width="4"`) + lampRope(`M${ARC.map(([x, y]) => svg`${x} ${y}`).join('L')}`, ARC.filter((_, i) => i % 5 === 2)) +
  group(bee(), { x: 66, y: 74, scale: 1.05, turn: 30 }) + group(bee(), { x: 376, y: 70, scaleX: -1.05, scaleY: 1.05, turn: -30 }));

const FACES: [animal: AnimalName, x: number, y: number][] = [
  ['fox', 100, 120], ['panda', 218, 100], ['frog', 336, 120], ['cat', 160, 232], ['rabbit', 276, 232],
];
/**
 * Seven slots of 44, 52 apart, fill 40 to 396 and leave 16 free at both ends of the tray. The
 * first three are lighter.
 */
const cards = shot(['#5A2A6A', '#B05A7E', '#E8A08A'], glow(218, 180, 260, '#FFD9B0', 0.6) + FACES.map(([animal, x, y]) => group(faceCard(animal, { mood: 'happy', mouth: 'grin' }), { x, y, scale: 1.08 })).join('') +
  solid(box(24, 316, 388, 84, 26, ['#F2584A', '#C42440']), line('M40 328H396', '#fff', 5, 'opacity="0.6"'), { border: 4 }) + each([[0], [1], [2], [3], [4], [5], [6]], (i) => box(40 + i * 52, 338, 44, 42, 8, i < 3 ? '#FFF3B0' : '#FFE0D0', `stroke="${INK}" stroke-width="3"`)));

/**
 * The exclamation mark only quiets the type check. A name that DRAGON_DANCE lacks gives undefined,
 * and reading its body then throws while the module loads.
 */
const piece = (name: string): Picture => DRAGON_DANCE[`MiniSnakeGame/ui/auto/${name}`]!;
/**
 * Takes the middle of the piece, not its corner. A piece 80 wide at x = 210 and scale 1.3 starts
 * at 210 - 52 = 158.
 */
const placed = (name: string, x: number, y: number, scale = 1): string => group(piece(name).body, { x: x - (piece(name).width / 2) * scale, y: y - (piece(name).height / 2) * scale, scale });
/**
 * From the far end towards the head; later pieces cover earlier ones, so the order decides how
 * they overlap.
 */
const BODY: [number, number][] = [[408, 330], [376, 356], [336, 362], [298, 346], [272, 314], [262, 276], [256, 238]];
/**
 * The head has a back and a front part at the same place and scale, with the panda painted between
 * them. They must keep the same numbers, or the panda no longer looks out of the mask.
 */
const dragon = shot(['#3A2A7A', '#5A3A9A', '#2A1E5A'], glow(210, 200, 260, '#8A7AF0', 0.6) + each([[70, 90], [370, 110], [90, 350]], (x, y) => placed('tcs_img_baozi', x, y)) +
  BODY.map(([x, y], i) => placed(i % 2 ? 'tcs_img_sheshen1' : 'tcs_img_sheshen2', x, y, 1.1)).join('') + placed('tcs_img_shetou_hou', 210, 176, 1.3) +
  group(animalHead('panda', { mood: 'happy', mouth: 'grin' }), { x: 210, y: 210, scale: 0.9 }) + placed('tcs_img_shetou_qian', 210, 176, 1.3));

/** The games before and after wait behind the console. */
const cartridge = (picture: Picture, colors: readonly string[]): Picture => ({
  width: 230, height: 320,
  body: group(solid(box(-105, -150, 210, 300, 26, colors), line('M-60 -134H60M-60 -122H60', '#fff', 4, 'opacity="0.4"'), { border: 4, light: 'litHead' }) + box(-86, -104, 172, 216, 18, INK) +
    within('M-81 -99H81V107H-81Z', group(picture.body, { x: -108, y: -104, scale: 0.5 })) + box(-107, -152, 214, 304, 27, '#2A1A6E', 'opacity="0.24"'), { x: 115, y: 160 }),
});

/**
 * A new row here adds three pictures to the hall. The colours are for the cartridge case only; the
 * screen has its own in the shot.
 */
const SCREENS: [name: string, shot: Shot, colors: readonly string[]][] = [
  ['goat', savedDog, ['#8AD46A', '#3F9A52']], ['match3', cards, ['#FF7A6A', '#C42E4A']], ['snake', dragon, ['#FFD05A', '#E8862E']],
];

export const GAME_HALL: Record<string, Picture> = {
  'gameHall/ui/street': street,
  'gameHall/ui/lamp': lamp,
  'gameHall/ui/lid': lid,
  'gameHall/ui/glass': glass,
  'gameHall/ui/deck': deck,
  'gameHall/ui/hinge': hinge,
  'gameHall/ui/paw': paw('#0A3E4A'),
  'gameHall/ui/paw_on': paw('#FFE05A'),
  'gameHall/ui/key': arrowKey,
  ...Object.fromEntries(SCREENS.flatMap(([name, shown, colors]) => [
    [`gameHall/ui/screen_${name}`, square(shown)], [`gameHall/ui/wide_${name}`, wide(shown)], [`gameHall/ui/cartridge_${name}`, cartridge(square(shown), colors)],
  ])),
};
