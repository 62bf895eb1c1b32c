/*
 * Draws the pieces of a stamp album, from the desk and the stretching book down to stamps, labels,
 * letters and a large postcard, and exports them keyed by image path. Stamp and postcard share the
 * perforated outline, and the ground and frame of a stamp share one inner size. Pictures with
 * insets are meant to be stretched, so their ornaments have to stay within those margins. Layers
 * are joined as strings, the lowest first.
 */
import { solid } from '#content/art/draw/finish';
import { emblem, thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { across, box, disc, each, glow, group, line, outline, path, radiant, ring, svg, within, type Fill } from '#content/art/draw/shapes';
import { scene } from '#content/art/pictures/scenes';
import { HORIZON, WIDTH } from '#content/art/scenes/air';

/** The hand book is a stamp collection: every pet has its stamp, and who has it takes its postmark. */

const GOLD = '#E9B95A';
const LEATHER: Fill = ['#2F7A78', '#1C4F58'];
const PAGE: Fill = ['#33434A', '#26333B'];

/** The desk on which the book lies, in the light of a lamp, with the post of the day. */
function desk(): Picture {
  const [width, height] = [720, 1680];
  // Planks are 100 wide at a step of 104, and the seam at i * 104 + 102, 4 wide, fills the gap
  // between them. Seven planks reach 724, just past the edge, so six seams are enough.
  const planks = Array.from({ length: 7 }, (_, i) => box(i * 104, 0, 100, height, 0, i % 2 ? ['#A4673C', '#8A5230'] : ['#AE7044', '#925834'])).join('') +
    Array.from({ length: 6 }, (_, i) => line(`M${i * 104 + 102} 0V${height}`, '#5E341C', 4, 'opacity="0.6"')).join('');
  // Rows hold name, x, y, size and turn. The border is divided by the size, so it goes from 84 /
  // 150 = 0.56 to about 0.65 at size 130.
  const post = each([['envelope', 60, 210, 150, -14], ['love-letter', 648, 222, 130, 12], ['envelope', 110, 1560, 170, 10], ['magnifying-glass-tilted-left', 640, 1540, 170, -6]] as [string, number, number, number, number][],
    (name, x, y, size, turn) => group(solid(thing(name, 0, 0, size), '', { border: 84 / size }), { x, y, turn }));
  return {
    width, height, density: 1,
    body: planks + box(0, 0, width, height, 0, radiant('#fff/0', '#3A1A2A/0.1/0.5', '#2A1030/0.55')) + glow(360, 300, 460, '#FFE6A0', 0.55) + post,
  };
}

/** Stretches: leather with brass corners, and a dark page in it. */
function book(): Picture {
  // The insets must stay larger than the brass corners, or these are distorted when the book is
  // stretched. A corner reaches 3 + 46 = 49 from the top and the sides; at the bottom, where the
  // leather stops at 190, it reaches 200 - 144 = 56.
  const [width, height] = [200, 200];
  const corner = path('M0 0H46Q20 20 0 46Z', ['#FFE29A', '#C98A2E'], 'stroke="#7A4A14" stroke-width="2"');
  // Drawn once for the upper left, then turned in quarter steps about its own tip. The clip in the
  // body trims the tips to the rounded edge of the leather.
  const corners = each([[3, 3, 0], [197, 3, 90], [197, 190, 180], [3, 190, 270]] as [number, number, number][], (x, y, turn) => group(corner, { x, y, turn }));
  // The leather ends 10 above the bottom but 3 from the other sides, which leaves a thicker dark
  // rim below.
  const leather = box(0, 0, width, height, 20, '#0E2A33') + box(3, 3, width - 6, height - 13, 18, LEATHER) +
    outline(10, 10, width - 20, height - 27, 12, GOLD, 2, 'stroke-dasharray="7 6" opacity="0.75"');
  const page = box(17, 17, width - 34, height - 41, 8, '#F3DDB0') + box(20, 20, width - 40, height - 47, 7, PAGE);
  return { width, height, body: leather + within('M3 23Q3 3 23 3H177Q197 3 197 23V170Q197 190 177 190H23Q3 190 3 170Z', corners) + page, insets: [52, 52, 52, 60] };
}

/** The page that is turned. */
const leaf = (): Picture => ({
  width: 120, height: 120, insets: [30, 30, 30, 30],
  body: box(0, 0, 120, 120, 7, PAGE) + box(0, 0, 120, 120, 7, across('#fff/0.02', '#fff/0.2/0.6', '#000/0.3')),
});

/**
 * Sets the scale of the perforation: a bite is 1.4 of it wide, and the count aims at one bite per
 * 2.4 of it.
 */
const TOOTH = 9;
/** The outline of a stamp, with a bite for each hole. */
function perforated(width: number, height: number): string {
  // Returns one edge as relative path steps: a gap, then count times a bite and a gap. For a
  // length of 200 the count is round(192 / 21.6) = 9 and the gap (200 - 9 * 12.6) / 10 = 8.66, so
  // the parts add up to exactly 200. A very short edge gets no bite and becomes a straight line.
  const bites = (length: number, along: string): string => {
    const count = Math.round((length - 8) / (TOOTH * 2.4));
    const gap = (length - count * TOOTH * 1.4) / (count + 1);
    // Unit direction of the edge; a word outside these four would fail at the destructuring.
    const [dx, dy] = { right: [1, 0], down: [0, 1], left: [-1, 0], up: [0, -1] }[along]!;
    const step = (far: number): string => svg`l${dx! * far} ${dy! * far}`;
    // The radius is half the width of the bite, so the arc is a half circle. Its sweep flag of 0
    // turns it inwards because the outline runs clockwise; drawn the other way round, the bites
    // would become bumps.
    return `${step(gap)}${(svg`a${TOOTH * 0.7} ${TOOTH * 0.7} 0 0 0 ${dx! * TOOTH * 1.4} ${dy! * TOOTH * 1.4}` + step(gap)).repeat(count)}`;
  };
  // Steps are relative, so this order matters: right, down, left and up lead back to the start,
  // where Z closes the outline.
  return `M0 0${bites(width, 'right')}${bites(height, 'down')}${bites(width, 'left')}${bites(height, 'up')}Z`;
}

function stamp(): Picture {
  const [width, height] = [208, 270];
  // Leaves room for the offsets: the shadow, 200 by 260 and moved by 6 and 8, ends at 206 and 268,
  // inside the picture.
  const shape = perforated(width - 8, height - 10);
  return {
    width, height,
    body: group(path(shape, '#0C1418', 'opacity="0.45"'), { x: 6, y: 8 }) + group(path(shape, ['#FFFDF4', '#F6EAD0']), { x: 3, y: 3 }),
  };
}

/**
 * Shared by ground and frame so that both cover the same area. The rays in ground reach 190 from
 * 90, 96, well past the farthest corner at about 132, and are therefore clipped to this size.
 */
const INNER = { width: 180, height: 186 };
/** Grey: the card tints it, and its effect brings it to light. */
const ground = (): Picture => ({
  ...INNER,
  body: box(0, 0, INNER.width, INNER.height, 6, ['#6C6C6C', '#4E4E4E']) +
    Array.from({ length: 9 }, (_, i) => path(`M90 96L${90 + 190 * Math.cos((i * 2 * Math.PI) / 9)} ${96 + 190 * Math.sin((i * 2 * Math.PI) / 9)}L${90 + 190 * Math.cos(((i + 0.5) * 2 * Math.PI) / 9)} ${96 + 190 * Math.sin(((i + 0.5) * 2 * Math.PI) / 9)}Z`, '#fff', 'opacity="0.13"')).map((ray) => within(`M0 0H${INNER.width}V${INNER.height}H0Z`, ray)).join(''),
});
/**
 * The outer line is 5 wide and centred 3 from the edge, so it still fits with half a unit to
 * spare.
 */
const frame = (): Picture => ({ ...INNER, body: outline(3, 3, INNER.width - 6, INNER.height - 6, 5, '#fff', 5) + outline(9, 9, INNER.width - 18, INNER.height - 18, 3, '#fff', 1.5) });

/** Rubber and ink: it lies over the edge of the stamp. */
function postmark(): Picture {
  // All is drawn around the origin and moved by half afterwards, so the turn goes about the centre
  // of the mark.
  const size = 96;
  const half = size / 2;
  const red = '#D93A3A';
  return {
    width: size, height: size,
    body: group(disc(0, 0, half - 3, '#FFF6E4', 'opacity="0.94"') + ring(0, 0, half - 5, red, 5) + ring(0, 0, half - 13, red, 2) +
      emblem('flat-paw-print', 0, -14, 34, red), { x: half, y: half, turn: -10 }),
  };
}

/** The clear strip that holds a row of stamps. */
const strip = (): Picture => ({
  width: 224, height: 44,
  body: box(0, 0, 224, 44, 0, ['#D8F0F4/0.3', '#D8F0F4/0.1']) + line('M0 1H224', '#EAFBFF', 2, 'opacity="0.65"') + path('M30 0H74L56 44H12Z', '#fff', 'opacity="0.1"') + path('M150 0H166L148 44H132Z', '#fff', 'opacity="0.1"'),
});

/** A ribbon that hangs out of the book. */
function bookmark(fill: Fill, edge: string): Picture {
  const [width, height] = [160, 104];
  // The lower edge is notched: its middle ends at 84 and its tips at 96. The stitches stop at 82,
  // above the notch.
  const shape = 'M4 0H156V96L80 84L4 96Z';
  return { width, height, body: solid(path(shape, fill), line('M13 0V82M147 0V82', '#fff', 2.5, 'opacity="0.6" stroke-dasharray="8 7"'), { border: 3, ink: edge }) };
}

/** A note at a place whose stamp is missing. */
const tag = (): Picture => ({
  width: 176, height: 38,
  body: box(0, 0, 176, 38, 8, '#1E2A30', 'opacity="0.86"') + outline(3, 3, 170, 32, 6, '#8FB7BC', 1.5, 'stroke-dasharray="6 5"'),
});

/** Stretches: a paper label on the page. */
const label = (): Picture => ({
  width: 60, height: 60, insets: [20, 20, 20, 20],
  body: box(0, 2, 60, 58, 10, '#0C1418', 'opacity="0.4"') + box(0, 0, 60, 57, 10, '#C98A2E') + box(2.5, 2.5, 55, 52, 8, ['#FFF8E4', '#F6E2B6']) + outline(7, 7, 46, 43, 5, '#D9A650', 1.5),
});

/** A letter with a wax seal; the open one shows that something was in it. */
function letter(isOpen: boolean): Picture {
  // The paper is the same in both states, but its place in the stack is not: an open flap stands
  // behind it, a closed one lies on it. The seal is added last, so it covers the tip of the closed
  // flap.
  const paper = box(4, 24, 96, 56, 6, ['#FFF8E4', '#F2DDB0']);
  const flap = isOpen ? path('M4 30L52 2L100 30Z', ['#E8CE98', '#F6E6C0']) : path('M4 26H100L52 60Z', ['#FFFDF2', '#F0DBB0']);
  const seal = isOpen ? '' : solid(disc(52, 52, 13, ['#FF7A5A', '#C8322E']), emblem('flat-paw-print', 52, 52, 17, '#FFE2C8'), { border: 2 });
  return { width: 104, height: 84, body: isOpen ? solid(flap + paper, line('M8 28L52 56L96 28', '#D9B878', 3)) : solid(paper + flap, line('M8 78L40 52M96 78L64 52', '#D9B878', 3)) + seal };
}

const chosen = (): Picture => ({ width: 124, height: 124, body: box(2, 2, 120, 120, 14, '#FFE9A8', 'opacity="0.8"') + outline(3, 3, 118, 118, 13, '#F09A2C', 4) });

/** Wide and with a view: whoever is looked at stands before it. */
function postcard(): Picture {
  const [width, height] = [616, 430];
  const scale = 0.86;
  // Puts the horizon at y 250 and centres the scene on the card, whatever the scale. The shift of
  // -22, -20 below all but cancels the 21, 20 that moves the clipped view into the card, so the
  // scene keeps this position.
  const land = group(scene('garden').body, { x: (width - WIDTH * scale) / 2, y: 250 - HORIZON * scale, scale });
  return {
    width, height, density: 1.5,
    body: group(path(perforated(width - 8, height - 10), '#8A5A2A', 'opacity="0.4"'), { x: 5, y: 8 }) +
      group(path(perforated(width - 8, height - 10), '#FFFDF4'), { x: 3, y: 2 }) +
      group(within(`M0 0H${width - 44}V${height - 46}H0Z`, group(land, { x: -22, y: -20 })), { x: 21, y: 20 }),
  };
}

/**
 * The bookmarks go under a shared tab path instead of handBook, told apart by the digit at the
 * end.
 */
const COMMON = 'resources/new_ui/common/tab/common_btn_tjyeqian';
export const STAMP_BOOK: Record<string, Picture> = {
  'handBook/new_ui/desk': desk(),
  'handBook/new_ui/book': book(),
  'handBook/new_ui/leaf': leaf(),
  'handBook/new_ui/stamp': stamp(),
  'handBook/new_ui/ground': ground(),
  'handBook/new_ui/frame': frame(),
  'handBook/new_ui/postmark': postmark(),
  'handBook/new_ui/strip': strip(),
  'handBook/new_ui/label': label(),
  'handBook/new_ui/tag': tag(),
  'handBook/new_ui/letter_open': letter(true),
  'handBook/new_ui/letter_closed': letter(false),
  'handBook/new_ui/chosen': chosen(),
  'handBook/new_ui/postcard': postcard(),
  [`${COMMON}1`]: bookmark(['#FF8F6A', '#E2483E'], '#6E1F1C'),
  [`${COMMON}2`]: bookmark(['#5FA8A4', '#35777C'], '#17404A'),
};
