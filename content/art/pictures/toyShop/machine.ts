/*
 * Draws the parts from which a claw machine is put together, along with its tokens and the star
 * jar. Parts that come in several versions go through a function that takes colours or a state,
 * such as crown, back or bulb; the rest are constants. Things that have to enclose something are
 * split into separate pictures, as with the two halves of the jar, so that other pictures can go
 * between them. The toys come from STUFFED, and the final record gives every picture its full
 * path.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, ring, star, within, type Fill } from '#content/art/draw/shapes';
import { twinkle } from '#content/art/figures/pieces';
import { STUFFED } from '#content/art/pictures/toyShop/stuffed';
import { paw } from '#content/art/pictures/town';
import { scatter, times } from '#content/art/scenes/chance';

// The claw machines of the toy shop: a cabinet with a crown of light bulbs, a window, and a flap for what falls.

const DARK = '#3B2236';
/**
 * Shared by the rim of the crowns, the rim of the flap, the spark and the tokens, so a change here
 * recolours all of them. The stars in the jar have their own colours.
 */
const GOLD: Fill = ['#FFF0A0', '#FFC02E', '#E08A12'];

/**
 * Spreads count wedges evenly around (x, y), the first pointing right. Each is 0.2 radians wide
 * whatever the count, so up to 31 stay apart and more would overlap. The function does not clip:
 * crown cuts the result to its board, while back lets the rays run past its edges.
 */
const beams = (x: number, y: number, count: number, reach: number, color: string, opacity: number): string => times(count, (i) => {
  const end = (turn: number): string => `${Math.round(x + Math.cos(turn) * reach)} ${Math.round(y + Math.sin(turn) * reach)}`;
  const turn = (i / count) * Math.PI * 2;
  return path(`M${x} ${y}L${end(turn - 0.1)}L${end(turn + 0.1)}Z`, color, `opacity="${opacity}"`);
});

/** Stretches. */
const cabinet: Picture = {
  width: 160, height: 260, insets: [64, 64, 64, 64],
  body: box(0, 0, 160, 260, 44, DARK) + box(7, 7, 146, 246, 38, '#8E1F62') + box(7, 7, 146, 238, 38, ['#FF9AC8', '#F0569A', '#C2347F']) +
    line('M20 52V200', '#fff', 7, 'opacity="0.45"') + line('M50 15H110', '#fff', 5, 'opacity="0.6"'),
};

/** Crowns the cabinet; the name of the machine stands on it. */
function crown(light: Fill, ray: string): Picture {
  // The gold outline, about 18 wider than the board at the sides and 14 deeper at the bottom. What
  // the board leaves uncovered shows as the rim, so the two curves have to be changed together.
  const edge = 'M6 206V108Q8 74 54 68Q170 58 212 38Q290 0 368 38Q410 58 526 68Q572 74 574 108V206Z';
  // Used twice, as the filled field and as the clip for the rays, which keeps them off the gold
  // rim. A reach of 320 from (290, 126) is enough, since the lower corners are about 274 away.
  const board = 'M24 192V114Q26 90 60 86Q180 76 224 56Q290 26 356 56Q400 76 520 86Q554 90 556 114V192Z';
  return {
    width: 580, height: 214, density: 1.5,
    body: solid(path(edge, GOLD) + path(board, light), within(board, beams(290, 126, 18, 320, ray, 0.22)), { border: 5, light: 'litHead' }),
  };
}

/** Three stars for the top of a crown. */
function stars(fill: Fill): Picture {
  // Stroke and highlight scale with the size: at 40 the stroke is 10 wide, and the highlight has
  // radius 5 and sits 8.8 to the left and 11.2 above the centre.
  const one = (x: number, y: number, size: number): string => solid(
    path(star(x, y, size, 5, 0.56), fill, `stroke="#FFB02E" stroke-width="${size / 4}" stroke-linejoin="round"`),
    disc(x - size * 0.22, y - size * 0.28, size / 8, '#fff'), { border: 4 },
  );
  // The large star comes last so that it lies over the small ones where they meet.
  return { width: 180, height: 112, body: one(36, 72, 24) + one(144, 72, 24) + one(90, 54, 40) };
}

/** What one sees behind the toys. */
function back(colors: Fill, ray: string): Picture {
  // The size of the inner frame in pane, which begins 8 in from the edge of a 604 by 470 picture.
  // Put 8 to the right and 8 down, the back fills that frame exactly.
  const [width, height] = [588, 454];
  const rail = box(0, 0, width, 26, 0, DARK) + box(0, 5, width, 12, 0, ['#E6EEFA', '#8C9FC0']);
  // The second argument of scatter keeps across, down and size independent of one another. The
  // offset of 40 holds the centres below the rail, which takes up the top 26.
  const lights = times(24, (i) => twinkle(scatter(i, 1) * width, 40 + scatter(i, 2) * 300, 4 + scatter(i, 3) * 7, '#fff'));
  return {
    width, height, density: 1.5,
    body: box(0, 0, width, height, 0, colors) + beams(330, 200, 16, 620, ray, 0.14) + glow(330, 200, 230, ray, 0.7) + `<g opacity="0.6">${lights}</g>` + rail +
      oval(width / 2, height + 10, 380, 150, '#2A0F4A', 'opacity="0.45"'),
  };
}

/** The pane with its frame. */
const pane: Picture = {
  width: 604, height: 470, density: 1.5,
  body: box(4, 4, 596, 462, 30, 'none', `stroke="${DARK}" stroke-width="8"`) + box(8, 8, 588, 454, 26, 'none', 'stroke="#FFE27A" stroke-width="4"') +
    path('M60 12H150L12 280V120Z', '#fff', 'opacity="0.16"') + path('M170 12H196L12 380V330Z', '#fff', 'opacity="0.1"') + path('M592 190V370L500 458H430Z', '#fff', 'opacity="0.1"'),
};

/**
 * Both states have the same size and the same socket, so swapping one for the other moves nothing.
 * The socket has radius 11 in a picture of 64, which leaves the space around it for the glow of
 * the lit one.
 */
const bulb = (isOn: boolean): Picture => ({
  width: 64, height: 64,
  body: (isOn ? glow(32, 32, 32, '#FFE27A', 1) : '') + disc(32, 32, 11, DARK) + disc(32, 32, 8.4, isOn ? ['#FFFFFF', '#FFD23E'] : ['#8A6AB0', '#5A3E86']),
});

/**
 * The face lies 7 higher than the dark disc beneath it, and the strip left showing at the bottom
 * reads as the thickness of the button. The sign is stroked twice, 15 wide in the dark tone and
 * then 9 in white, which leaves an edge of 3 on either side. A sign should be centred on (49, 45),
 * the middle of the face.
 */
function knob([light, fill, dark]: [string, string, string], sign: string): Picture {
  return {
    width: 98, height: 102,
    body: disc(49, 53, 48, DARK) + disc(49, 52, 43.5, dark) + disc(49, 45, 43, [light, fill]) + oval(49, 24, 26, 11, '#fff', 'opacity="0.5"') +
      line(sign, dark, 15) + line(sign, '#fff', 9),
  };
}

/** The number in it glows by itself. */
const display: Picture = {
  width: 156, height: 104,
  body: box(0, 0, 156, 104, 26, DARK) + box(5, 5, 146, 94, 21, ['#1A0C3A', '#32186A']) + glow(78, 52, 74, '#FFB02E', 0.5),
};

/** Stretches. */
const desk: Picture = {
  width: 96, height: 120, insets: [36, 36, 36, 36],
  body: box(0, 0, 96, 120, 30, DARK) + box(5, 5, 86, 110, 25, ['#6A3AAC', '#3A1C70']) + line('M32 12H64', '#D9A6FF', 3, 'opacity="0.8"'),
};

/**
 * Shared by the flap and its rim so that both pictures line up at the sides. The boxes inside use
 * fixed numbers, so a new size here has to be carried over to them.
 */
const [FLAP_WIDTH, FLAP_HEIGHT] = [300, 92];
/** Behind whatever lies in it. */
const flap: Picture = {
  width: FLAP_WIDTH, height: FLAP_HEIGHT,
  body: box(2, 8, 296, 82, 24, DARK) + box(8, 14, 284, 70, 18, ['#2E0F5A', '#8A3A9A']) + within('M8 14H292V84H8Z', glow(150, 84, 140, '#FFE27A', 0.9)),
};
const flapRim: Picture = {
  width: FLAP_WIDTH, height: 24, body: box(3, 3, 294, 18, 9, GOLD, `stroke="${DARK}" stroke-width="5"`) + line('M16 9H284', '#fff', 3, 'opacity="0.7"'),
};

const paws: Picture = { width: 90, height: 84, body: paw(45, 46, 62, '#FFC2DE') };

/** Filled with stars by each grab. The stars lie between its two halves. */
const jarBack: Picture = {
  width: 112, height: 124,
  body: path('M18 30H94Q108 44 108 66V96Q108 120 84 120H28Q4 120 4 96V66Q4 44 18 30Z', ['#6A4FC0', '#3A2A86'], `stroke="${DARK}" stroke-width="6"`),
};
/**
 * Repeats the outline of jarBack, so the two must be changed together. It is nearly transparent to
 * let the stars show through, and it alone has the lid, which thus covers whatever lies between
 * the halves.
 */
const jarFront: Picture = {
  width: 112, height: 124,
  body: path('M18 30H94Q108 44 108 66V96Q108 120 84 120H28Q4 120 4 96V66Q4 44 18 30Z', '#CFE6FF', 'opacity="0.16"') +
    line('M16 62V92Q16 104 24 108', '#fff', 7, 'opacity="0.75"') + line('M92 46Q98 54 98 64', '#fff', 5, 'opacity="0.6"') +
    solid(box(14, 8, 84, 24, 10, ['#FF9AC8', '#E8488E']), line('M24 15H80', '#fff', 4, 'opacity="0.7"'), { border: 4 }),
};
/** As many stars as fill it; the screen shows the lower part of them. */
const jarStars: Picture = {
  width: 100, height: 86,
  body: times(34, (i) => {
    // Rows of six are stacked from the bottom up, 13 apart, and odd rows are shifted by 7 to sit
    // in the gaps. Star 8, for example, is the third in the second row: x = 14 + 29 + 7 - 4 = 46
    // and y = 76 - 13 = 63. The 34 stars make five full rows and one of four.
    const [x, y] = [14 + (i % 6) * 14.5 + (Math.floor(i / 6) % 2) * 7 - 4, 76 - Math.floor(i / 6) * 13];
    return path(star(x, y, 10, 5, 0.55, scatter(i, 4) * 2), ['#FFF3A0', '#FFC02E'], 'stroke="#B8650E" stroke-width="2.4" stroke-linejoin="round"');
  }),
};
const spark: Picture = {
  width: 48, height: 48,
  body: glow(24, 24, 24, '#FFE27A', 0.9) + solid(path(star(24, 25, 15, 5, 0.55), GOLD, 'stroke="#FFC02E" stroke-width="3" stroke-linejoin="round"'), '', { border: 2.4 }),
};

/** Buys one grab. */
function token(ring1: Fill, edge: string): Picture {
  // This disc of radius 50 shows only as a rim of 12 around the face, which has radius 38 and is
  // filled with ring1.
  const shape = disc(60, 60, 50, GOLD);
  // The ring goes over the joint between rim and face, and the gleam comes last so that it lies on
  // top of both.
  const face = disc(60, 60, 38, ring1) + ring(60, 60, 38, edge, 4) + path(star(60, 61, 26, 5, 0.54), '#FFE98A', 'stroke="#FFE98A" stroke-width="6" stroke-linejoin="round"') +
    group(oval(0, 0, 14, 6, '#fff', 'opacity="0.75"'), { x: 38, y: 30, turn: -40 });
  return { width: 120, height: 120, density: 1.5, body: solid(shape, face, { border: 5, light: 'litHead' }) };
}

/** Holds the parts of a label together. */
const seam: Picture = { width: 480, height: 8, body: line('M4 4H476', '#C98A58', 3.5, 'stroke-dasharray="12 10"') };

/**
 * The toys are drawn around the origin, so they are moved to about the middle of the picture. The
 * parameter type lets the compiler reject a name that STUFFED does not have.
 */
const toy = (name: keyof typeof STUFFED): Picture => ({ width: 150, height: 140, body: group(STUFFED[name](), { x: 75, y: 72 }) });

/**
 * Keys are full paths here, because the pictures belong to several folders. Entries that differ
 * only in colour call the same function, so a change of shape reaches all of them.
 */
export const TOY_MACHINE: Record<string, Picture> = {
  'toyMaker/bg/wanjun_img_putong02': back(['#2A4FB0', '#3F8FE0', '#8FDCF0'], '#E8FBFF'),
  'toyMaker/bg/wanjun_img_gaoji02': back(['#3A2A9A', '#7A4AD0', '#E078D0'], '#FFE9FF'),
  'toyMaker/new_ui/wanjun_img_putong01': crown(['#3F8FE0', '#1F4FA8'], '#C8F0FF'),
  'toyMaker/new_ui/wanjun_img_gaoji01': crown(['#8A3AD0', '#4A1F8A'], '#E0B0FF'),
  'toyMaker/new_ui/wanjun_img_putong03': stars(['#FFFFFF', '#C8E4FF']),
  'toyMaker/new_ui/wanjun_img_gaoji03': stars(['#FFF6B0', '#FFD23E']),
  'toyMaker/new_ui/machine/crown': crown(['#E8407A', '#9A1F6A'], '#FFC8E0'),
  'toyMaker/new_ui/machine/cabinet': cabinet,
  'toyMaker/new_ui/machine/pane': pane,
  'toyMaker/new_ui/machine/bulb_on': bulb(true),
  'toyMaker/new_ui/machine/bulb_off': bulb(false),
  'toyMaker/new_ui/machine/less': knob(['#8FDCFF', '#3D9FF0', '#1D5FB8'], 'M33 45H65'),
  'toyMaker/new_ui/machine/more': knob(['#FF9A8A', '#F0464E', '#A3183C'], 'M33 45H65M49 29V61'),
  'toyMaker/new_ui/machine/display': display,
  'toyMaker/new_ui/machine/desk': desk,
  'toyMaker/new_ui/machine/flap': flap,
  'toyMaker/new_ui/machine/flap_rim': flapRim,
  'toyMaker/new_ui/machine/paw': paws,
  'toyMaker/new_ui/machine/jar_back': jarBack,
  'toyMaker/new_ui/machine/jar_front': jarFront,
  'toyMaker/new_ui/machine/jar_stars': jarStars,
  'toyMaker/new_ui/machine/star': spark,
  'toyMaker/new_ui/machine/duck': toy('duck'),
  'toyMaker/new_ui/machine/octopus': toy('octopus'),
  'toyMaker/new_ui/machine/bear': toy('bear'),
  'toyMain/new_ui/seam': seam,
  'shuzhi/item_toy-token': token(['#6FC4FF', '#2A6FD8'], '#E0F6FF'),
  'shuzhi/item_senior-toy-token': token(['#C86AF0', '#7A30C0'], '#FFF3B0'),
};
