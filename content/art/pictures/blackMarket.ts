import { INK, solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, outline, oval, path, radiant, star, within } from '#content/art/draw/shapes';
import { frozen, type Face } from '#content/art/figures/Face';
import { head } from '#content/art/figures/head/head';
import { HEADS } from '#content/art/figures/head/heads';

/** The black market: a raccoon opens his coat, and the goods hang in its lining. Everything hangs from the upper rim. */

const GOLD = '#F2B134';
const PAPER = ['#FFF8E2', '#FFDFA0'];
const BROWN = '#7B4A24';
const [WIDTH, HEIGHT] = [720, 1680];
/** What the coat hangs from lies so far below the upper rim of its pictures. */
const COAT_HEIGHT = 1420;

function alley(): Picture {
  const tones = ['#3A2F6E', '#423578', '#352A66', '#483A80'];
  const bricks = Array.from({ length: 39 }, (_, row) => Array.from({ length: 9 }, (_wall, i) =>
    box(i * 88 - (row % 2) * 44 - 8, row * 44, 82, 38, 6, tones[(row * 7 + i * 5 + (row * i) % 3) % tones.length]!)).join('')).join('');
  const light = oval(360, 230, 440, 330, radiant('#FFE7A8/0.8', '#E88AC0/0.35/0.5', '#8A52DE/0'));
  return { width: WIDTH, height: HEIGHT, density: 1, body: box(0, 0, WIDTH, HEIGHT, 0, '#251C50') + bricks + light };
}

const fedora = solid(
  path('M-40 -30C-44 -76 -20 -84 -4 -74C10 -86 42 -78 40 -30Z', ['#5A4A8A', '#3A2C62']) +
    path('M-78 -20C-60 -42 60 -44 80 -22C60 -8 -56 -6 -78 -20Z', ['#5A4A8A', '#33265A']),
  path('M-42 -44Q0 -56 42 -44L41 -31Q0 -44 -41 -31Z', GOLD), { border: 2.6, light: 'litHead' },
);

const neckerchief = solid(
  path('M-14 44L-40 74L-18 72L-12 86L4 50ZM14 44L40 74L18 72L12 86L-4 50Z', '#D9901E') +
    path('M-44 22Q0 58 44 22L48 42Q0 74 -48 42Z', GOLD) + disc(0, 52, 9, GOLD),
);

function dealer(face: Face): Picture {
  const body = neckerchief + frozen(head(HEADS.raccoon, face)) + group(fedora, { x: 3, y: -6, turn: -4 });
  return { width: 270, height: 290, body: group(body, { x: 135, y: 146, scale: 1.5 }) };
}

/** As long as any screen is high: what stands on the lower rim covers its end. */
function lining(): Picture {
  const cloth = `M300 8Q200 2 112 36Q40 66 22 160Q8 440 6 ${COAT_HEIGHT + 20}H714Q712 440 698 160Q680 66 608 36Q520 2 420 8Z`;
  const threads = Array.from({ length: 15 }, (_, i) => line(`M${i * 52 - 4} 0V${COAT_HEIGHT}`, '#B46AC0', 2, 'opacity="0.28"')).join('');
  const seams = line(`M248 40V${COAT_HEIGHT}M472 40V${COAT_HEIGHT}`, '#32144E', 5, 'opacity="0.45"');
  const light = oval(360, 300, 330, 420, radiant('#FFB0E0/0.28', '#FFB0E0/0'));
  return {
    width: WIDTH, height: COAT_HEIGHT, density: 1.5,
    body: solid(path(cloth, ['#8A3F8F', '#6A2F86', '#4A2370', '#3A1A5E']), within(cloth, threads + seams + light), { border: 5, light: 'litBig' }),
  };
}

/** Holds the left edge of the coat. */
const paw = solid(
  path('M-346 178C-330 164 -290 166 -282 180C-278 190 -284 196 -290 198C-278 200 -276 216 -288 219C-278 222 -280 238 -294 241C-312 246 -334 246 -346 238Z', '#7A8194'),
  line('M-312 198H-290M-312 219H-288', '#3B3F52', 4) + oval(-318, 180, 18, 5, '#fff', 'opacity="0.4"'), { border: 4, light: 'litHead' },
);

/** The left half of what he wears outside: shoulder, sleeve and seam, with the paw that holds it open. */
function sleeve(): Picture {
  const cloth = path(`M-338 126Q-352 420 -350 ${COAT_HEIGHT}L-314 ${COAT_HEIGHT}Q-326 420 -296 150Z`, ['#D9A066', '#9A6438']) +
    path('M-60 -26L-128 -4L-250 26Q-326 60 -338 150L-290 170Q-276 96 -210 74L-96 40Z', ['#E8B47A', '#A86E40']);
  const buttons = Array.from({ length: 7 }, (_, i) => disc(-333, 330 + i * 150, 9, '#5A3413')).join('');
  const seam = line(`M-330 200Q-340 440 -332 ${COAT_HEIGHT}`, '#FFE0A8', 3, 'stroke-dasharray="9 8"');
  const body = solid(cloth, seam + buttons, { border: 4, light: 'litHead' }) + paw;
  return { width: 360, height: COAT_HEIGHT, density: 1.5, body: group(body, { x: 360, y: 34 }) };
}

/** Half of the closed coat: it hides the goods while they are exchanged. */
function flap(): Picture {
  const cloth = path(`M-20 60Q200 -10 372 10V${COAT_HEIGHT + 20}H-20Z`, ['#E8B47A', '#B87C48', '#9A6438']);
  const seam = line(`M340 20V${COAT_HEIGHT}`, '#FFE0A8', 4, 'stroke-dasharray="12 10"');
  const pocket = path('M70 420H260V600Q165 650 70 600Z', '#A86E40') + line('M84 434H246V592Q165 634 84 592Z', '#FFE0A8', 3, 'stroke-dasharray="9 8"') +
    path('M62 404H268V446H62Z', '#C98A54', 'stroke="#7B4A24" stroke-width="4"');
  return { width: 360, height: COAT_HEIGHT, density: 1, body: solid(cloth, seam + pocket, { border: 5, light: 'litBig' }) + group(paw, { x: 6, y: 40, scaleX: -1 }) };
}

/** In the lining, for what the other shops are about. */
const pocket: Picture = {
  width: 320, height: 236,
  body: solid(
    path('M12 20H308V172Q160 262 12 172Z', ['#9A4FA0', '#6A2F86']),
    line('M30 62V164Q160 238 290 164V62', '#FFD9F4', 4, 'opacity="0.6" stroke-dasharray="11 9"') +
      path('M4 12H316V48H4Z', '#B565B8', 'stroke="#32144E" stroke-width="4"') + disc(160, 30, 9, GOLD), { border: 5 },
  ),
};

/** He is called the third hand: it comes through a slit in the lining and has just sold what hung here. */
const thirdHand: Picture = {
  width: 170, height: 170,
  body:
    oval(85, 156, 50, 11, '#1E0A36', 'stroke="#C98AD9" stroke-width="3"') +
    solid(line('M76 156l18 -9l-18 -9l18 -9', '#C8D6EA', 7), '', { border: 3 }) +
    group(solid(box(-76, -30, 152, 58, 14, PAPER), outline(-70, -24, 140, 46, 10, BROWN, 2, 'opacity="0.5"'), { border: 4 }), { x: 85, y: 42, turn: -6 }) +
    solid(
      oval(85, 105, 26, 18, '#fff') + each([[-18], [-2], [14]], (x) => box(80 + x, 67, 13, 34, 6.5, '#fff')) + box(65, 117, 40, 11, 5, GOLD),
      line('M77 100v10M91 100v10', '#B9C8DE', 3), { border: 3 },
    ),
};

const tag: Picture = {
  width: 164, height: 60,
  body: solid(path('M8 30L26 6H156V54H26Z', PAPER), disc(25, 30, 5, BROWN), { border: 4, ink: BROWN }),
};

const sticker: Picture = {
  width: 84, height: 84,
  body: group(solid(path(star(0, 0, 37, 12, 0.84), ['#FF8A5A', '#E3263A']), '', { border: 3 }), { x: 42, y: 42 }),
};

const pin: Picture = { width: 24, height: 44, body: line('M12 12V42', '#E9D9FF', 3) + disc(12, 12, 8, INK) + disc(12, 12, 5.5, GOLD) };

const neon: Picture = {
  width: 250, height: 170,
  body:
    line('M54 0V70M198 0V60', '#1A1030', 5) +
    group(
      box(-108, -38, 216, 76, 18, INK) + box(-102, -32, 204, 64, 14, '#2A1250', 'stroke="#FF7FD0" stroke-width="4"') + glow(0, 0, 90, '#FF5AC0', 0.5),
      { x: 125, y: 100, turn: -4 },
    ),
};

/** What he says; the tail points at him. */
const speech: Picture = {
  width: 232, height: 128,
  body: solid(path('M22 8H212Q226 8 226 24V84Q226 100 212 100H48L6 120L20 88V24Q18 8 22 8Z', '#FFFBF0'), '', { border: 3.6 }),
};

const foot: Picture = { width: 720, height: 300, density: 1, body: box(0, 0, 720, 300, 0, ['#1A1030/0', '#1A1030/0.8/0.14', '#1A1030/0.94']) };

/** The light behind a thing, in the colour of its quality. */
const LIGHTS = ['#E6ECF2', '#9CF07A', '#6ABCFF', '#C08AFF', '#FFA84A', '#FF6A66', '#FFE060'];
const lights = Object.fromEntries(LIGHTS.map((color, index): [string, Picture] =>
  [`resources/new_ui/common/shop/common_img_shangpindi0${index + 1}`, { width: 200, height: 200, density: 1, body: glow(100, 100, 98, color, 0.9) }]));

/** What fits into a small bag: more than the one coin that stands for all gold. */
const change: Picture = {
  width: 120, height: 120, density: 2,
  body: each([[84, 44, 58], [36, 52, 62], [68, 82, 66]], (x, y, size) => solid(thing('coin', x, y, size), '', { border: 1.4 })),
};

export const BLACK_MARKET: Record<string, Picture> = {
  'shuzhi/item_loose-change': change,
  ...lights,
  'shop/new_ui/alley': alley(),
  'shop/new_ui/lining': lining(),
  'shop/new_ui/pocket': pocket,
  'shop/new_ui/sleeve': sleeve(),
  'shop/new_ui/flap': flap(),
  'shop/new_ui/third_hand': thirdHand,
  'shop/new_ui/tag': tag,
  'shop/new_ui/sticker': sticker,
  'shop/new_ui/pin': pin,
  'shop/new_ui/neon': neon,
  'shop/new_ui/speech': speech,
  'shop/new_ui/foot': foot,
  'shop/new_ui/dealer_wink': dealer({ mood: 'wink', mouth: 'grin' }),
  'shop/new_ui/dealer_happy': dealer({ mood: 'happy', mouth: 'shout' }),
  'shop/new_ui/dealer_keen': dealer({ mood: 'keen', mouth: 'flat' }),
  'shop/new_ui/dealer_sorry': dealer({ mood: 'hurt', mouth: 'ow' }),
};
