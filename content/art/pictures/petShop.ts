/*
 * Builds the pictures of a pet shop screen as SVG markup: wall, awning, shelf, lucky cat, waving
 * arm, ticket, counter and small icons. Each builder makes strings of shapes around a handy origin
 * and joins them with a width and height. Later strings paint over earlier ones, so the order of
 * joining is the order of depth. The table at the end calls the builders once, when the module
 * loads, and files the results under asset keys.
 */
import { alone } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, radiant, star, within, type Fill } from '#content/art/draw/shapes';
import { lantern } from '#content/art/pictures/lantern';

/** Where heroes are drawn: a lucky cat of porcelain with a belly full of lanterns. */

const GOLD: Fill = ['#FFF08A', '#FFB92A', '#D9820C'];
const WHITE: Fill = ['#FFFDF6', '#FFF1DA'];
const [WIDTH, HEIGHT] = [720, 1680];

function shop(): Picture {
  const paws = Array.from({ length: 84 }, (_, i) => {
    // Six paws to a row make 14 rows, and odd rows shift by half the 130 step so that the pattern
    // staggers. Paw 8 is in row 1, column 2, at x 36 + 260 + 65 = 361 and y 232.
    const row = Math.floor(i / 6);
    return emblem('paw', 36 + (i % 6) * 130 + (row % 2) * 65, 120 + row * 112, 34, '#5FD0C8', 'opacity="0.16"');
  }).join('');
  const beams = Array.from({ length: 18 }, (_, i) => {
    // Beams start 20 degrees apart and spread 0.09 radians to each side, about 10 degrees in all,
    // so gaps are nearly as wide as beams. The length of 1100 is about the distance from (360,
    // 640) to the bottom corners. Beam 0 ends at (1456, 541) and (1456, 739).
    const angle = (i / 18) * Math.PI * 2;
    const end = (at: number) => `${Math.round(360 + Math.cos(at) * 1100)} ${Math.round(640 + Math.sin(at) * 1100)}`;
    return path(`M360 640L${end(angle - 0.09)}L${end(angle + 0.09)}Z`, '#FFF6D0', 'opacity="0.1"');
  }).join('');
  const light = oval(360, 680, 540, 560, radiant('#FFF6C8', '#FFE08A/0.65/0.4', '#FFD98A/0'));
  const floor = box(0, 1060, WIDTH, HEIGHT - 1060, 0, ['#0B2A40/0', '#0B2A40/0.8/0.3', '#0B2A40/0.95']);
  return { width: WIDTH, height: HEIGHT, density: 1, body: box(0, 0, WIDTH, HEIGHT, 0, ['#1F8A94', '#1B6F86', '#16506E']) + paws + light + beams + floor };
}

function awning(): Picture {
  const cloth = Array.from({ length: 10 }, (_, i) => {
    const x = i * 72;
    // Ten strips of 72 fill the width of 720. Each starts above the picture, which keeps its top
    // edge out of sight, and ends in a half ellipse that reaches y 106 + 30 = 136, inside the
    // height of 150.
    return path(`M${x} -10H${x + 72}V106A36 30 0 0 1 ${x} 106Z`, i % 2 ? '#FFF8EA' : '#F2698F');
  }).join('');
  return { width: 720, height: 150, density: 1.5, body: solid(cloth, box(0, 88, 720, 6, 0, '#7A1438', 'opacity="0.25"'), { border: 4 }) };
}

const shelf: Picture = {
  width: 124, height: 40,
  body: solid(box(4, 4, 116, 20, 4, '#C9783E'), box(4, 4, 116, 7, 2, '#FFC98A'), { border: 3 }),
};

/** Ears that stick out of a lantern hint at who is inside. */
function ears(color: string, inner: string): string {
  // One ear is drawn and then mirrored: side -1 flips its shape, its offset and its tilt together.
  return [-1, 1].map((side) => group(
    solid(path('M-14 14Q-16 -22 4 -34Q18 -18 16 14Z', color), path('M-5 10Q-6 -12 4 -20Q11 -8 9 10Z', inner)),
    { x: side * 24, y: -46, turn: side * 14, scaleX: side },
  )).join('');
}

/**
 * Positions are in the cat's coordinates, where the bowl has its centre at (0, -66) and a radius
 * of 152. The lantern at (96, 34) lies about 139 from that centre, so the bowl's edge cuts it.
 */
const PILE: [x: number, y: number, scale: number, quality: number, ears: string, turn: number][] = [
  [-96, 34, 0.9, 4, '#E8782E', -10], [0, 66, 0.94, 3, '', 6], [96, 34, 0.9, 5, '#F2D6E4', 12], [-116, -52, 0.8, 3, '#3A3344', -16],
  [116, -50, 0.8, 2, '#5B4A9C', 16], [-50, -36, 0.96, 7, '', 8], [52, -30, 0.98, 6, '#D98A4E', -6], [0, -112, 0.84, 4, '#F0A53A', -10],
];

function face(): string {
  // Only the left ear is kept here; the right one is written out in the head path as its mirror
  // image, run backwards. A change to one must be made to the other and to the pink insides.
  const ear = 'C-146 -120 -142 -200 -118 -200C-96 -196 -78 -156 -60 -120';
  const head = `M-128 -34${ear}Q0 -140 60 -120C78 -156 96 -196 118 -200C142 -200 146 -120 128 -34C134 40 78 76 0 76C-78 76 -134 40 -128 -34Z`;
  const earsInside = path('M-116 -92C-124 -140 -118 -172 -112 -172C-102 -168 -90 -142 -80 -116Z', '#FF9C9C') +
    path('M116 -92C124 -140 118 -172 112 -172C102 -168 90 -142 80 -116Z', '#FF9C9C');
  // The patch is drawn larger than the head and clipped to its outline, so it follows the edge
  // exactly.
  const patch = within(head, path('M-150 -210H-18Q-10 -60 -60 -24Q-110 0 -150 -20Z', '#FFA53A'));
  const eyes = line('M-72 -14Q-50 -42 -28 -14', '#3B2236', 9) + line('M28 -14Q50 -42 72 -14', '#3B2236', 9);
  const mouth = path('M-30 26Q0 78 30 26Z', '#B8283E') + oval(0, 50, 14, 8, '#FF8F9C') + line('M-34 22Q-16 34 0 20Q16 34 34 22', '#3B2236', 6);
  const cheeks = oval(-82, 18, 20, 13, '#FFB3B3', 'opacity="0.8"') + oval(82, 18, 20, 13, '#FFB3B3', 'opacity="0.8"');
  const nose = path('M-13 4H13Q8 18 0 18Q-8 18 -13 4Z', '#F0648A');
  const whiskers = line('M-96 8L-150 0M-96 22L-148 30M96 8L150 0M96 22L148 30', '#C9A58A', 4);
  return solid(path(head, WHITE), patch + earsInside + eyes + mouth + cheeks + nose, { border: 5, light: 'litBig' }) + whiskers;
}

function cat(): Picture {
  const body = 'M-126 -250C-214 -210 -246 -110 -232 -10C-224 66 -150 96 0 96C150 96 224 66 232 -10C246 -110 214 -210 126 -250Z';
  // Two half circles, because an SVG arc that ends where it starts draws nothing.
  const bowl = 'M-152 -66A152 152 0 0 1 152 -66A152 152 0 0 1 -152 -66Z';
  // Ears come before their lantern, which then covers their roots. A row without an ear colour
  // gets the lantern alone.
  const pile = each(PILE, (x, y, scale, quality, color, turn) =>
    group((color && ears(color, '#FFC9C9')) + lantern(quality), { x, y, scale, turn }));
  const rim = oval(0, -66, 152, 152, radiant('#FFFFFF/0', '#FFFFFF/0/0.86', '#8A3A1A/0.4'));
  const gleam = path('M-116 -118C-96 -168 -52 -194 -10 -196C-50 -178 -80 -150 -96 -106Z', '#fff', 'opacity="0.8"');
  const glass = path(bowl, radiant('#FFFBE0', '#FFE9A8/1/0.6', '#F5A552')) + within(bowl, pile + rim) + gleam;
  const bulbs = Array.from({ length: 10 }, (_, i) => {
    // The half step keeps the bulbs in mirrored pairs, with none at the very bottom. Bulb 0 sits
    // at 108 degrees, near (-52, 94), and bulb 9 at 72 degrees, near (52, 94). The radius of 168
    // is midway between the glass at 152 and the gold ring at 184.
    const angle = ((i + 0.5) / 10 + 0.25) * Math.PI * 2;
    const [x, y] = [Math.cos(angle) * 168, Math.sin(angle) * 168 - 66];
    return disc(x, y, 11, '#3B2236') + disc(x, y, 8, '#FFFBD0') + glow(x, y, 30, '#FFE27A', 0.8);
  }).join('');
  const collar =
    solid(path('M-136 -262Q0 -212 136 -262L140 -234Q0 -180 -140 -234Z', '#E8303E'), line('M-130 -246Q0 -198 130 -246', '#FFC02E', 5), { border: 4 }) +
    solid(disc(0, -214, 27, GOLD), disc(0, -206, 6, '#8A4B12') + line('M0 -206V-190M-24 -220Q0 -210 24 -220', '#8A4B12', 4.5), { border: 4 });
  const stand = solid(
    path('M-236 70H236L254 134H-254Z', ['#F0484A', '#A8182E']) + box(-262, 128, 524, 26, 8, GOLD),
    line('M-222 84H222', '#FFC02E', 6), { border: 4, light: 'litHead' },
  );
  const paws = [-148, 148].map((x) =>
    solid(oval(x, 76, 60, 36, '#FFF9EE'), line(`M${x - 14} 66V86M${x + 14} 66V86`, '#E2B8A0', 5), { border: 5, light: 'litHead' })).join('');
  // The ring reaches y 118 and must follow the stand, which begins at 70, to lie in front of it.
  // The chin comes down to -242, over the body's top at -250, and the collar is then laid across
  // the join.
  const whole =
    solid(path(body, WHITE), '', { border: 5, light: 'litBig' }) + stand + solid(disc(0, -66, 184, GOLD), '', { border: 4 }) + glass + bulbs +
    group(face(), { y: -318 }) + collar + paws;
  return { width: 560, height: 720, body: group(whole, { x: 280, y: 550 }) };
}

/** It waves for luck. */
function arm(): Picture {
  const sleeve = line('M40 270Q84 180 56 82', '#FFF9EE', 82);
  const detail = emblem('paw', 56, 76, 56, '#FF8FA0') + line('M16 134Q56 150 94 128', '#E8303E', 12);
  return { width: 150, height: 330, body: solid(sleeve, detail, { border: 5, light: 'litBig' }) };
}

/** Pays for a draw. */
function ticket(): Picture {
  // The arcs at both sides run with sweep 0, which bends them inward as notches; sweep 1 would
  // turn them into bumps.
  const edge = 'M-52 -30H52V-12A12 12 0 0 0 52 12V30H-52V12A12 12 0 0 0 -52 -12Z';
  const detail = box(-52, -30, 104, 7, 0, '#fff', 'opacity="0.35"') + line('M27 -24V24', '#fff', 4, 'stroke-dasharray="5 7"') +
    emblem('paw', -14, 1, 42);
  const body = solid(path(edge, ['#FF9A4A', '#F0602E']), detail, { border: 5 });
  return { width: 120, height: 120, density: 1.5, body: group(body, { x: 60, y: 60, turn: -8, scale: 1.06 }) };
}

/** Behind a lantern that is about to open. */
const burst: Picture = {
  width: 300, height: 300,
  body: glow(150, 150, 148, '#FFE9A0', 1) + path(star(150, 150, 116, 14, 0.72, 0.2), '#FFF3B8', 'opacity="0.9"'),
};

/** On which the other shop's sign stands, too. */
const counter: Picture = {
  width: 720, height: 112, density: 1,
  body: box(-10, 4, 740, 120, 0, ['#9A5B32', '#6E3B1E'], 'stroke="#3B2236" stroke-width="6"') + box(0, 8, 720, 5, 0, '#C98A58'),
};

/**
 * The face serves twice, full size on the cat and as a small icon here. At scale 0.33 its whiskers
 * span 0.5 to 99.5 of the 100 units, so wider whiskers would be cut off.
 */
export const PET_SHOP: Record<string, Picture> = {
  'gacha/new_ui/shop/wall': shop(),
  'gacha/new_ui/shop/awning': awning(),
  'gacha/new_ui/shop/shelf': shelf,
  'gacha/new_ui/shop/cat': cat(),
  'gacha/new_ui/shop/arm': arm(),
  'gacha/new_ui/shop/burst': burst,
  'shuzhi/item_ticket': ticket(),
  'gacha/new_ui/shop/counter': counter,
  'gacha/new_ui/shop/pets': { width: 100, height: 100, body: group(face(), { x: 50, y: 67, scale: 0.33 }) },
  'gacha/new_ui/shop/toys': alone('teddy-bear', 100),
  'gacha/new_ui/shop/preview': alone('magnifying-glass-tilted-left', 64),
};
