/*
 * Paints the evening fair and the separate pieces of the strength tester and its booth. `fair`
 * makes the whole background from helpers for wheel, houses and tents, in coordinates whose zero
 * lies `ABOVE` below the picture's upper edge, and shifts everything at the end. Board, puck and
 * bell are pictures of their own, so they can move against each other. What the functions return
 * is computed once, as the record at the end is filled.
 */
import { outlined } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import { emblem, thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, radiant, within, type Fill } from '#content/art/draw/shapes';

/** The fair in the evening, where the player's own character shows his strength. */

const WIDTH = 720;
/** Higher screens show more of the sky. */
const ABOVE = 420;
/**
 * Where the ground meets the town. Houses and tents reach a little below it, and the ground
 * painted later covers their feet.
 */
const GROUND = 466;
const DARK = '#3B2236';

/**
 * The legs go down 1.6 times the radius: for 128 at a height of 262 they end at 466.8, which is
 * the ground. Another radius needs another `y` to stand.
 */
function wheel(x: number, y: number, radius: number): string {
  const gondolas = Array.from({ length: 12 }, (_, i) => {
    // Twelve gondolas, 30 degrees apart; the added 0.13, about 7 degrees, keeps the spokes from
    // standing exactly upright or level.
    const angle = (i / 12) * Math.PI * 2 + 0.13;
    const [px, py] = [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
    const color = ['#FF6A5C', '#FFC24A', '#4FC7C0'][i % 3]!;
    // The gondola is moved to the rim but not turned, so it hangs upright wherever it is. Colours
    // repeat after three.
    return line(`M${x} ${y}L${px} ${py}`, '#6A44A4', 4) + group(path('M-15 2H15L11 20H-11Z', color) + path('M-18 2Q0 -16 18 2Z', '#FFF3D9'), { x: px, y: py });
  });
  // The rim is drawn twice: a plain ring, then a dashed one whose dashes of 1 with round ends look
  // like lamps, 16 apart.
  return (
    glow(x, y, radius * 1.5, '#FF9CC0', 0.5) + line(`M${x - radius * 0.6} ${y + radius * 1.6}L${x} ${y}L${x + radius * 0.6} ${y + radius * 1.6}`, '#5A3A94', 10) +
    disc(x, y, radius, 'none', 'stroke="#6A44A4" stroke-width="9"') +
    disc(x, y, radius, 'none', 'stroke="#FFE08A" stroke-width="5" stroke-dasharray="1 15" stroke-linecap="round"') +
    gondolas.join('') + disc(x, y, 14, '#FFC24A')
  );
}

function tent(x: number, y: number, width: number, height: number, color: string): string {
  const half = width / 2;
  // Height at which the curved roof turns into straight walls, a little below the middle of the
  // tent.
  const eaves = y - height * 0.46;
  const cloth = `M${x} ${y - height}Q${x - width * 0.2} ${y - height * 0.6} ${x - half} ${eaves}V${y}H${x + half}V${eaves}Q${x + width * 0.2} ${y - height * 0.6} ${x} ${y - height}Z`;
  // Three strips run from the peak to the foot, each a fifth of the width, with gaps just as wide
  // between them. For a width of 150 each is 30 wide, and the outer ones end at the corners.
  const stripes = [-2, 0, 2].map((i) => path(`M${x} ${y - height}L${x + (i - 0.5) * width * 0.2} ${y}H${x + (i + 0.5) * width * 0.2}Z`, color)).join('');
  // As wide at the foot as the middle strip and drawn over it, so the opening replaces its lower
  // part.
  const door = path(`M${x - width * 0.1} ${y}L${x} ${y - height * 0.36}L${x + width * 0.1} ${y}Z`, '#5A2458');
  return line(`M${x} ${y - height}V${y - height - 28}`, DARK, 3) + path(`M${x} ${y - height - 28}L${x + 26} ${y - height - 19}L${x} ${y - height - 10}Z`, color) +
    solid(path(cloth, '#FFF1DC'), within(cloth, stripes + door), { border: 2.6 });
}

function house(x: number, height: number): string {
  // Counted from 10 below the ground: a house of 70 has its top at 406 and its foot at 476. The
  // roof rises another 40 above that.
  const top = GROUND + 10 - height;
  const roof = `M${x - 10} ${top + 6}Q${x + 29} ${top - 4} ${x + 48} ${top - 40}Q${x + 67} ${top - 4} ${x + 106} ${top + 6}Z`;
  return box(x + 6, top, 84, height, 0, ['#7A4AA4', '#A8588F']) + path(roof, '#5F3A80') +
    [25, 56].map((at) => box(x + at, top + 24, 14, 19, 3, '#FFE08A')).join('');
}

function fair(): Picture {
  // Remainders scatter the stars without chance, so the sky is the same each time. They lie
  // between -400 and 69; the second one, for example, is at 173, -311.
  const stars = Array.from({ length: 44 }, (_, i) => disc((i * 173) % WIDTH, ((i * 89) % 470) - ABOVE + 20, 0.8 + (i % 3) * 0.7, '#fff', `opacity="${0.4 + (i % 4) * 0.15}"`));
  // The lines across lie at 490, 506, 536, 580 and 638. The growing gaps, together with the lines
  // that spread from 58 apart to 110, make the ground look flat and deep.
  const paving = Array.from({ length: 5 }, (_, i) => line(`M-10 ${490 + i * i * 7 + i * 9}H730`, '#5A2F70', 3, 'opacity="0.3"')).join('') +
    Array.from({ length: 15 }, (_, i) => line(`M${360 + (i - 7) * 58} ${GROUND}L${360 + (i - 7) * 110} 640`, '#5A2F70', 3, 'opacity="0.3"')).join('');
  const lanterns = Array.from({ length: 8 }, (_, i) => {
    const x = i * 78 + 8;
    // Follows the sag of the string by a parabola with its lowest point at 270: the lantern at 242
    // gets about 146, the first one at 8 gets 111. If the string's path changes, these numbers
    // have to change too.
    const y = 100 + 46 * (1 - ((x - 270) / 300) ** 2);
    return glow(x, y + 18, 42, '#FFC86A', 0.6) + thing('red-paper-lantern', x, y + 16, 40);
  });
  const body =
    box(0, -ABOVE, WIDTH, 700 + ABOVE, 0, ['#1B1650', '#2C2478', '#6A3FA8', '#D9609A', '#FFB27A']) + stars.join('') +
    glow(350, 420, 400, '#FFE3A8', 0.8) + wheel(170, 262, 128) +
    each([[-30, 70], [70, 56], [172, 78], [270, 60], [368, 72], [470, 58], [566, 80], [664, 64]], house) +
    tent(60, 482, 150, 150, '#E8483E') + tent(416, 476, 132, 118, '#3F9FB0') +
    box(0, GROUND, WIDTH, 260, 0, ['#B36A8A', '#8A4A86', '#5A3070']) + paving +
    oval(330, 566, 420, 110, radiant('#FFE3A8/0.9', '#FFC27A/0.4/0.5', '#FFC27A/0')) +
    line('M-10 96Q270 196 560 104', DARK, 3) + lanterns.join('');
  // The body is shifted down by `ABOVE`, so what was at zero lies 420 below the upper edge and the
  // extra sky fills the space over it.
  return { width: WIDTH, height: 720 + ABOVE, density: 1, body: group(body, { y: ABOVE }) };
}

/** The board of the strength tester, with a mark for each of a section's twenty levels. Its puck is a picture of its own. */
const [BOARD_WIDTH, BOARD_HEIGHT] = [140, 420];

function striker(): Picture {
  const middle = BOARD_WIDTH / 2;
  const board = `M${middle - 37} 410L${middle - 31} 12H${middle + 31}L${middle + 37} 410Z`;
  // There are 21 marks because zero has one as well. Level n lies at 388 - 17.4 * n, so level 10
  // is at 214 and level 20 at 40; whatever places the puck has to use the same scale. Every fifth
  // mark is longer and thicker.
  const marks = Array.from({ length: 21 }, (_, i) =>
    line(`M${middle - 25} ${388 - i * 17.4}H${middle - (i % 5 ? 14 : 2)}`, '#FFF3D9', i % 5 ? 3 : 5, 'opacity="0.9"')).join('');
  // Thirteen pairs, from 396 up to 24, set 48 to each side of the middle and so clear of the
  // board, which is at most 37 wide there.
  const bulbs = Array.from({ length: 13 }, (_, i) => [-1, 1].map((side) => {
    const [x, y] = [middle + side * 48, 396 - i * 31];
    return glow(x, y, 20, '#FFD27A', 0.8) + disc(x, y, 7.5, DARK) + disc(x, y, 5.5, '#FFF3B0');
  }).join('')).join('');
  return { width: BOARD_WIDTH, height: BOARD_HEIGHT, body: solid(path(board, ['#E8404E', '#B3306A', '#5A3FA8', '#2F74C0']), marks, { border: 4 }) + bulbs };
}

const puck: Picture = {
  width: 110, height: 60,
  body: glow(55, 30, 54, '#FFE9A0') + solid(box(15, 17, 80, 26, 12, ['#FFFFFF', '#FFE27A', '#FF9F1F']), '', { border: 3.4 }),
};

const GOLD: Fill = ['#FFF6A8', '#FFC12E', '#D98A12'];
const bell: Picture = {
  width: 140, height: 120,
  body: glow(70, 60, 68, '#FFE27A', 0.9) + group(
    disc(0, 34, 11, '#B8611A', `stroke="${DARK}" stroke-width="4"`) + solid(
      path('M-52 24Q-36 10 -33 -16Q-30 -48 0 -48Q30 -48 33 -16Q36 10 52 24Q0 40 -52 24Z', GOLD),
      line('M-37 6Q0 17 37 6', '#C9780E', 5) + line('M-20 -2Q-19 -32 -5 -36', '#fff', 6, 'opacity="0.85"'), { border: 3.6 },
    ), { x: 70, y: 62, turn: -9 }),
};

/** Points at the puck. */
const sign: Picture = {
  width: 200, height: 88,
  body: solid(path('M16 6H166L192 44L166 82H16Q4 82 4 70V18Q4 6 16 6Z', ['#FFB06A', '#F0662B']), line('M20 14H160', '#fff', 4, 'opacity="0.6"'), { border: 4, ink: '#6A240A' }),
};

/**
 * Inside this function `sign` is the name of an emblem and hides the picture of that name. The
 * hook is drawn first, so the cloth covers its lower end.
 */
function robe(color: string, sign: string): string {
  const cloth = path('M-12 -44L12 -44L38 -26L28 -6L22 -12L26 48H-26L-22 -12L-28 -6L-38 -26Z', color);
  return line('M0 -44V-54Q0 -62 7 -60', '#C8D6EA', 4) + solid(cloth, emblem(sign, 0, 12, 30, '#fff', 'opacity="0.85"'), { border: 3 });
}

/** The costumes hang in reach. */
const rack: Picture = {
  width: 180, height: 190,
  body: oval(90, 180, 84, 10, '#2A0F3A', 'opacity="0.35"') + solid(line('M24 176V14H156V176M8 176H40M140 176H172', '#C98A52', 9)) +
    each([[50, '#9A5A2E', 'shield'], [130, '#E8708A', 'hearts'], [90, '#7C4FC0', 'star-formation']], (x, color, name) => group(robe(color, name), { x, y: 78, scale: 1.1 })),
};

/** The front of the booth. */
function awning(): Picture {
  // The strips are 56 wide and start at -4, so the outline at both ends falls outside the picture.
  // The last one begins at 724, past the width of 720.
  const strips = Array.from({ length: 14 }, (_, i) => path(`M${i * 56 - 4} 0H${i * 56 + 52}V34A28 24 0 0 1 ${i * 56 - 4} 34Z`, i % 2 ? '#FFF8EA' : '#EE4C3C')).join('');
  return { width: WIDTH, height: 64, body: solid(strips, box(0, 0, WIDTH, 9, 0, '#fff', 'opacity="0.4"'), { border: 4 }) };
}

/** Notched at both ends, like the tickets of all fairs. */
function ticket(): Picture {
  const paper = 'M3 3H323V18A10 10 0 0 0 323 38V51H3V38A10 10 0 0 0 3 18Z';
  // The same shape lies 3 lower in a darker tone and shows as the thickness of the paper.
  const body = path(paper, '#D9A66A', 'transform="translate(0 3)"') + path(paper, ['#FFFBF0', '#FFEFD0'], 'stroke="#E2B681" stroke-width="2.5"') +
    line('M62 9V46', '#E2B681', 3, 'stroke-dasharray="1 8"');
  return { width: 326, height: 57, body };
}

/**
 * The shadow stays at 100 whatever `y` is, so a smaller `y` lifts a prize off the counter without
 * moving its shadow.
 */
const PRIZES: [name: string, x: number, y: number, size: number, turn: number][] = [
  ['balloon', 44, 42, 74, -8], ['teddy-bear', 122, 58, 88, 0], ['tropical-fish', 212, 66, 62, 0], ['lollipop', 284, 58, 78, 10], ['wrapped-gift', 364, 62, 76, 0],
  ['yo-yo', 444, 60, 66, -8], ['crown', 520, 68, 70, 6], ['rocket', 598, 54, 82, 0],
];
/** On the counter while it is nearly empty: whoever strikes harder wins them. */
const prizes: Picture = {
  width: 652, height: 124,
  body: each(PRIZES, (name, x, y, size, turn) => oval(x, 100, size * 0.4, 7, '#7A4A24', 'opacity="0.3"') + outlined(name, size, { x, y, turn })) +
    solid(box(4, 100, 644, 18, 8, ['#E8A868', '#B06A36']), line('M16 105H636', '#FFE3B0', 3, 'opacity="0.8"'), { border: 3 }),
};

/**
 * The functions are called here, while the module loads, so the constants they read must be
 * declared above this record.
 */
export const FAIR: Record<string, Picture> = {
  'summoner/new_ui/prizes': prizes,
  'summoner/new_ui/fair': fair(),
  'summoner/new_ui/striker': striker(),
  'summoner/new_ui/puck': puck,
  'summoner/new_ui/bell': bell,
  'summoner/new_ui/sign': sign,
  'summoner/new_ui/rack': rack,
  'summoner/new_ui/awning': awning(),
  'summoner/new_ui/ticket': ticket(),
};
