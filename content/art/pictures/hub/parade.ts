/*
 * Draws a night street, a dragon in separate parts and the pieces of a page around them, as SVG
 * strings built once at load. Single pictures are constants, while things that come in several
 * states or colours go through a function that takes the colours and returns a Picture. The
 * dragon's body and bones have the same canvas and follow the same joints, so their paths must be
 * changed together.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, star, svg, within, type Fill } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { garland } from '#content/art/scenes/borders';
import { between, scatter, times } from '#content/art/scenes/chance';

/** The parade dragon grows by a piece every day, and the score burns along a fuse from firework to firework. */

const houses = (y: number, width: number, height: number, fill: Fill, count: number, salt: number): string => times(count, (i) => {
  // Houses stand width + 2 apart, the first at x -60. A height of 110 varies between 77 and 132.
  const [x, tall] = [i * (width + 2) - 60, height * between(i, salt, 0.7, 1.2)];
  const windows = times(2, (w) => box(x + width * (0.2 + w * 0.36), y - tall + 34, width * 0.16, 18, 3, '#FFE08A', `opacity="${scatter(i, salt + w) > 0.35 ? 1 : 0.25}"`));
  // The wall reaches 30 below y. The road, painted over it from y 520 down, hides the lower end in
  // both rows, which stand at 500 and 540.
  return path(svg`M${x - 12} ${y - tall}Q${x + width * 0.3} ${y - tall - 12} ${x + width / 2} ${y - tall - 46}Q${x + width * 0.7} ${y - tall - 12} ${x + width + 12} ${y - tall}Z`, fill) + box(x, y - tall, width, tall + 30, 0, fill) + windows;
});
/**
 * Painted from far to near: sky, two rows of houses, garland, road, then confetti on top. The road
 * gets its depth from seven long lines that are 130 apart at y 520 and 420 apart at the bottom,
 * and from cross lines whose gaps grow from 36 to 48 and 62.
 */
const street: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, 620, 0, ['#1F1A6A', '#5A2F9A', '#C04A92', '#FF9A6A']) + times(40, (i) => disc(between(i, 1, 0, WIDTH), between(i, 2, 0, 260), between(i, 3, 1, 2.6), '#fff', 'opacity="0.7"')) +
    glow(440, 380, 360, '#FFD98A', 0.7) + houses(500, 104, 110, ['#5A3494', '#8A4A9A'], 8, 5) + houses(540, 132, 90, ['#3E2478', '#6A3A88'], 7, 9) + garland([200, 200], [740, 236], 34, 6, 0.9) +
    box(0, 520, WIDTH, HEIGHT - 520, 0, ['#3F8FA8', '#2A5A94', '#2A2F7A', '#221A5A', '#1A1448']) + times(7, (i) => line(svg`M${360 + (i - 3) * 130} 520L${360 + (i - 3) * 420} ${HEIGHT}`, '#1E2A6A', 4, 'opacity="0.35"')) +
    [548, 584, 632, 694].map((y) => box(0, y, WIDTH, 4, 0, '#1E2A6A', 'opacity="0.3"')).join('') +
    times(46, (i) => group(box(-5, -8, 10, 16, 2, ['#FFD04A', '#FF6A8A', '#5AD9F0', '#8CF07A', '#fff'][i % 5]!), { x: between(i, 21, 10, 710), y: between(i, 22, 30, 330), turn: between(i, 23, 0, 180), scale: between(i, 24, 0.5, 1) })),
};

/**
 * Drawn for the right eye; side -1 moves it to x -38 and mirrors it, so lid and pupil are
 * symmetrical about the nose.
 */
const eye = (side: number): string => group(
  solid(disc(0, 0, 29, '#fff'), disc(3, 3, 17, '#2C1426') + disc(-3, -4, 6, '#fff') + disc(8, 9, 3, '#fff'), { border: 3.4 }) +
    solid(path('M-32 -2Q-28 -34 2 -34Q28 -32 32 -6Q2 -24 -32 -2Z', '#2FB5A0'), line('M-24 -14Q0 -32 24 -16', '#BFF5E0', 4), { border: 3 }),
  { x: side * 38, y: -26, scaleX: side },
);
const fluff = (side: number): string =>
  group(solid(path('M-34 6C-44 -10 -28 -22 -18 -14C-14 -30 8 -30 10 -16C24 -26 40 -12 30 2C22 12 -22 16 -34 6Z', '#FFFDF4'), '', { border: 3 }), { x: side * 42, y: -64, scaleX: side, turn: side * 14 });
/**
 * The turn takes the sign of side as well, 8 degrees on the right and -8 on the left, or the pair
 * would not be symmetrical.
 */
const horn = (side: number): string =>
  group(solid(path('M-12 10C-20 -22 -6 -58 22 -74C16 -50 30 -48 36 -58C36 -34 18 -20 14 8Z', GOLD), line('M-6 -6L12 -10M-4 -24L12 -28', '#B36A0A', 3), { border: 3.4 }), { x: side * 44, y: -84, scaleX: side, turn: side * 8 });
const SKULL = 'M-84 -24C-88 -84 -44 -104 0 -104C44 -104 88 -84 84 -24C90 -6 104 8 100 28C92 52 44 56 0 56C-44 56 -92 52 -100 28C-104 8 -90 -6 -84 -24Z';
/**
 * Parts are stacked from the mane forward, in coordinates around the middle of the face, which the
 * outer group puts at 140, 180. The skull comes after jaw and teeth and covers their upper ends;
 * nose, eyes, brows and jewel follow it.
 */
const dragon: Picture = {
  width: 280, height: 340, density: 2,
  body: group(
    solid(times(13, (i) => {
      // Thirteen tufts cover three quarters of an oval: tuft 0 is at -225 degrees, lower left,
      // tuft 6 at the top, tuft 12 at 45 degrees, lower right. The gap at the bottom is left for
      // the jaw.
      const angle = (i / 12) * Math.PI * 1.5 - Math.PI * 1.25;
      return disc(Math.cos(angle) * 96, Math.sin(angle) * 88 - 6, 25, i % 2 ? '#FF9A2E' : '#FFD04A');
    }), '', { border: 4, light: 'litHead' }) + horn(-1) + horn(1) +
      solid(path('M-74 34Q0 60 74 34Q82 112 0 116Q-82 112 -74 34Z', ['#FFC23A', '#F0802A']), '', { border: 4, light: 'litHead' }) + path('M-62 40Q0 62 62 40Q64 92 0 96Q-64 92 -62 40Z', '#6A0F2E') + oval(0, 82, 34, 14, '#FF7F8E') +
      [-44, -22, 0, 22, 44].map((x) => path(svg`M${x - 9} 46L${x} ${62 - Math.abs(x) * 0.08}L${x + 9} 46Z`, '#fff')).join('') +
      solid([-58, -36, -12, 12, 36, 58].map((x) => {
        // Distance from the middle shortens the beard: the tip is at y 140 for x 12 and at 117 for
        // x 58.
        const near = Math.abs(x);
        return path(svg`M${x - 14} ${100 - near * 0.2}Q${x - 4} ${134 - near * 0.3} ${x} ${146 - near * 0.5}Q${x + 12} ${130 - near * 0.3} ${x + 14} ${100 - near * 0.2}Z`, '#FFFDF4');
      }).join(''), '', { border: 3 }) +
      solid(path(SKULL, ['#FF7A5A', '#E0304A', '#B01A3E']), path('M-100 26C-92 52 -44 56 0 56C44 56 92 52 100 26Q50 40 0 40Q-50 40 -100 26Z', '#FFC23A') + oval(-70, 12, 16, 9, '#FFB0A0', 'opacity="0.6"') + oval(70, 12, 16, 9, '#FFB0A0', 'opacity="0.6"'), { border: 4.4, light: 'litBig' }) +
      solid(oval(-20, 18, 21, 15, '#2FB5A0') + oval(20, 18, 21, 15, '#2FB5A0') + oval(0, 10, 19, 17, '#4FD9C0'), disc(-20, 20, 5, '#0F5A5A') + disc(20, 20, 5, '#0F5A5A') + oval(-6, 2, 7, 4, '#fff', 'opacity="0.7"'), { border: 3 }) +
      eye(-1) + eye(1) + fluff(-1) + fluff(1) + solid(disc(0, -74, 21, GOLD), disc(0, -74, 13, '#E8FBFF') + disc(0, -74, 6, '#3FA9D0'), { border: 3.4 }) +
      solid(line('M-96 20C-126 14 -134 44 -120 60', '#FFD04A', 7) + line('M96 20C126 14 134 44 120 60', '#FFD04A', 7), '', { border: 3 }),
    { x: 140, y: 180 },
  ),
};

/** Behind the boards, from the head on: as much of it shows as there are days. */
const SPINE = 'M110 30C20 50 -10 130 62 186L162 160L260 146L358 172L456 192L554 182L652 164';
/**
 * The highlight repeats the joints of SPINE 20 higher, so it stays inside the stroke, which
 * reaches 31 to either side of the line.
 */
const body: Picture = { width: WIDTH, height: 250, density: 1.5, body: solid(line(SPINE, '#E0304A', 62), line('M62 166L162 140L260 126L358 152L456 172L554 162L652 144', '#FF9A7A', 8), { border: 4, light: 'litHead' }) };
/**
 * Two rails, 22 above and 22 below the joints of SPINE. That is within the width of the body, so a
 * body laid over them hides them.
 */
const bones: Picture = { width: WIDTH, height: 250, density: 1.5, body: line('M62 164L162 138L260 124L358 150L456 170L554 160L652 142', '#C2925A', 5) + line('M62 208L162 182L260 168L358 194L456 214L554 204L652 186', '#C2925A', 5) };

/** Of paper scales; a lit one has a mane of flames. */
const SLEEVE = 'M-50 -34Q0 -50 50 -34Q56 0 50 36Q0 50 -50 36Q-56 0 -50 -34Z';
function board([light, low, dark]: readonly [string, string, string], isChosen = false): Picture {
  // Three rows of five arcs; the middle row shifts by 13, half an arc, so that the scales
  // interlock like tiles.
  const scales = [-30, -10, 10].flatMap((y, row) => [-52, -26, 0, 26, 52].map((x) => line(svg`M${x + (row % 2) * 13 - 13} ${y - 6}Q${x + (row % 2) * 13} ${y + 14} ${x + (row % 2) * 13 + 13} ${y - 6}`, dark, 3, 'opacity="0.38"')));
  const flames = [-30, 2, 34].map((x) => path(`M${x - 18} -34Q${x - 14} -62 ${x + 8} -66Q${x} -50 ${x + 16} -34Z`, isChosen ? '#FF6A3A' : '#FFC23A')).join('');
  const sleeve = solid(flames, '', { border: 3 }) + solid(path(SLEEVE, [light, low]), within(SLEEVE, scales.join('') + path('M-60 24Q0 40 60 24V60H-60Z', isChosen ? '#FFF6D0' : '#FFD27A')), { border: 3.4, light: 'litHead' });
  // The canvas is the same in both states, so one can replace the other in place. At scale 1.14
  // the highest flame ends at 88 - 66 * 1.14, about y 13, still inside.
  return { width: 132, height: 150, body: (isChosen ? glow(66, 84, 66, '#FFE27A') : '') + group(sleeve, { x: 66, y: 88, scale: isChosen ? 1.14 : 0.96 }) };
}

/** Between two sticks; whoever carries it stands beside the screen. */
function banner(fill: readonly string[], rim: string): Picture {
  const cloth = 'M26 10Q182 -2 352 8T678 10V122Q512 134 352 126T26 124Z';
  const stick = (x: number): string => solid(box(x - 6, 2, 12, 136, 5, '#C98A46') + disc(x, 8, 9, GOLD), '', { border: 3 });
  const fist = (x: number, fur: string): string => solid(disc(x, 64, 14, fur), line(`M${x - 7} 58h13M${x - 7} 65h13M${x - 7} 72h11`, INK, 2.4, 'opacity="0.5"'), { border: 3 });
  // The cloth covers the sticks and the fists come last, so the hands seem to hold them from the
  // front. The rim lines are clipped with the outline of the cloth.
  return {
    width: 704, height: 140,
    body: stick(20) + stick(684) + solid(path(cloth, fill), within(cloth, line('M22 20Q182 8 352 18T682 20M22 115Q192 115 352 117T682 113', rim, 3, 'opacity="0.8"')), { border: 4 }) + fist(16, '#FF9A2B') + fist(688, '#A3A9BA'),
  };
}

/** A prize is a firework on the fuse. */
function shell([light, low]: readonly [string, string]): Picture {
  // The pale disc of radius 31 nearly hides the middle of the band, which shows clearly just at
  // the sides, between 31 and 41.
  return { width: 100, height: 106, body: solid(disc(50, 48, 41, [light, low]) + box(39, 82, 22, 16, 4, '#C98A46'), path('M9 40H91V56H9Z', '#fff', 'opacity="0.22"') + disc(50, 48, 31, '#FFF8E4', 'opacity="0.92"'), { border: 3.4, light: 'litHead' }) };
}
const drum: Picture = {
  width: 120, height: 110,
  body: solid(path('M12 22H108V80Q60 100 12 80Z', ['#F0485A', '#A8183E']) + oval(60, 22, 50, 18, '#FFF3D9'), each([[22], [42], [60], [78], [98]], (x: number) => disc(x, 48, 4, '#FFD04A')), { border: 4, light: 'litHead' }),
};
const spark: Picture = {
  width: 100, height: 100, density: 1.5,
  body: glow(50, 50, 48, '#FFD04A') + path(star(50, 50, 30, 9, 0.42, 0.3), '#FF7A2E') + path(star(50, 50, 20, 9, 0.45), '#FFF3A0') + each([[70, 24, 5], [82, 42, 4], [76, 68, 4], [56, 16, 4]], (x: number, y: number, r: number) => disc(x, y, r, '#FFE27A')),
};
/**
 * Eight studs, 0.785 radians or 45 degrees apart, sit at radius 34, the middle of the red rim
 * between 30 and 38.
 */
const badge: Picture = {
  width: 84, height: 84,
  body: solid(disc(42, 42, 38, ['#F0485A', '#A8183E']), disc(42, 42, 30, '#FFF6E0') + times(8, (i) => disc(42 + Math.cos(i * 0.785) * 34, 42 + Math.sin(i * 0.785) * 34, 2.4, '#FFD04A')), { border: 3 }),
};

/** A tab hangs like a pennant. */
const pennant = (fill: readonly string[], rim: string): Picture => ({
  width: 220, height: 92, insets: [40, 16, 40, 30],
  body: solid(path('M4 4H216V74L190 88H30L4 74Z', fill), line('M14 13H206', '#fff', 4, 'opacity="0.6"'), { border: 3.6, ink: rim }),
});

const AUTO = 'activity/new_ui/407/auto';
export const PARADE: Record<string, Picture> = {
  'activity/new_ui/407/street': street,
  'activity/new_ui/407/dragon': dragon,
  'activity/new_ui/407/body': body,
  'activity/new_ui/407/bones': bones,
  'activity/new_ui/407/drum': drum,
  'activity/new_ui/407/spark': spark,
  'activity/new_ui/407/badge': badge,
  'activity/new_ui/407/shell': shell(['#FF9A8A', '#D9344E']),
  'activity/new_ui/407/shell_due': shell(['#FFF3A0', '#FFB92A']),
  'activity/new_ui/407/shell_burnt': shell(['#9A88B8', '#6A5A8C']),
  'activity/new_ui/407/pennant': pennant(['#8A6AD0', '#5A3AA8'], '#2E1A70'),
  'activity/new_ui/407/pennant_on': pennant(['#FFE27A', '#FFB321'], '#A8620F'),
  [`${AUTO}/qtkh_img_yeqian1`]: board(['#FFF3A0', '#FFB92A', '#A85A0A'], true),
  [`${AUTO}/qtkh_img_yeqian2`]: board(['#A88AF0', '#6A46C8', '#34187A']),
  [`${AUTO}/qtkh_img_yeqian3`]: board(['#FF7A5A', '#D92E44', '#8A1434']),
  [`${AUTO}/renwu_img_list1`]: banner(['#FFFBF0', '#F2DCC0'], '#D9A878'),
  [`${AUTO}/renwu_img_list2`]: banner(['#FFF6C0', '#FFD25A'], '#F0902A'),
};
