/*
 * Paints the forum's pages: the tea house with its guests, the parade, the call for friends, and
 * the walls, shelves, cups and signs around them. Figures are posed and frozen into strings, then
 * placed by their feet with group, mostly over a shadow of matching scale. The small builders are
 * called from the larger scenes, and the record at the end calls them all when the module loads.
 * Later strings cover earlier ones, which is how guests come to sit behind a table.
 */
import { alone, outlined, tick, under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { plate } from '#content/art/draw/plate';
import { box, disc, each, glow, group, line, oval, path, radiant, type Fill } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen, type Face } from '#content/art/figures/Face';
import type { Joint } from '#content/art/figures/Figure';
import { posed } from '#content/art/figures/still';
import { houses, moon, stars } from '#content/art/places/sky';
import { garland } from '#content/art/scenes/borders';
import { between, times } from '#content/art/scenes/chance';
import { BUTTONS, type ButtonColor } from '#content/art/ui/palette';

/** The forum is the tea house at the corner: one visit, one cup. */

const [WIDTH, HEIGHT] = [720, 580];
/**
 * Partial, so that a pose names just the joints it moves.
 */
type Turns = Partial<Record<Joint, number>>;

/** With empty hands; `turns` moves his limbs. */
const guest = (name: string, turns: Turns, face: Face): string => frozen(posed(figureOf(name), turns, face));

/**
 * Two wisps, the second 20 * size to the right and shorter. The t command mirrors the curve before
 * it, which bends each wisp into an S. At size 1.1 the first rises 61.6 units, the second 48.4.
 */
const steam = (x: number, y: number, size = 1): string =>
  line(`M${x} ${y}q${-12 * size} ${-14 * size} 0 ${-28 * size}t0 ${-28 * size}M${x + 20 * size} ${y + 3}q${-10 * size} ${-11 * size} 0 ${-22 * size}t0 ${-22 * size}`, '#fff', 5 * size, 'opacity="0.7"');

const town = (): string => stars(40, 300) + houses(300, 92, 90, ['#4A3A86', '#6A4A8E'], '#FFD36A', 9, -30);

/** What he talks about. */
const said = (x: number, y: number, about: string, side: number): string =>
  solid(box(x - 44, y - 36, 88, 70, 24, '#FFFDF4') + path(`M${x - 10 + side * 14} ${y + 30}L${x + side * 30} ${y + 56}L${x + 12 + side * 14} ${y + 30}Z`, '#FFFDF4'), '', { border: 3 }) + thing(about, x, y, 50);

function teaHouse(): Picture {
  // The ribs start 32 apart at the ridge and end 41 apart at the eaves, so they fan out: the first
  // leans from 138 to 70, the last from 586 to 644.
  const roof = solid(path('M-10 208Q60 190 110 118H610Q660 190 730 208Q360 232 -10 208Z', ['#3FA89A', '#1F6878']),
    times(15, (i) => line(`M${138 + i * 32} 126L${70 + i * 41} 208`, '#164E5E', 4, 'opacity="0.5"')), { border: 4.4 });
  // The walls begin at 196, above the eaves, and the roof is painted later to cover that edge.
  const room = solid(box(40, 196, 640, 370, 10, ['#C8643E', '#8A3A34']), '', { border: 4 }) + box(64, 226, 592, 330, 12, ['#FFE9A8', '#F5A85A', '#C86A44']) +
    oval(360, 360, 320, 190, radiant('#FFFBE0/0.9', '#FFE9A0/0.35/0.6', '#FFE9A0/0'));
  // The pair on the right is mirrored with scaleX -1, so the two pairs turn towards each other.
  // Their feet are at 536, below the table's upper edge at 506, and the table hides them. The cast
  // keeps each row a tuple; without it the mixed values would not fit the callback's parameters.
  const guests = each([
    ['hero_16', 118, 0.98, 1, { mood: 'keen' }], ['hero_45', 250, 1.04, 1, { mood: 'happy' }],
    ['hero_38', 470, 1.04, -1, { mood: 'happy', mouth: 'grin' }], ['hero_24', 602, 1, -1, { mood: 'wink', mouth: 'grin' }],
  ] as [string, number, number, number, Face][], (who, x, size, scaleX, face) => group(guest(who, { armF: -50, armB: 24 }, face), { x, y: 536, scale: size * 1.34, scaleX }));
  const lamps = each([[84], [636]], (x) => glow(x, 262, 90, '#FF9A5A', 0.9) + line(`M${x} 214V236`, '#5A2A34', 4) + outlined('red-paper-lantern', 62, { x, y: 264 }));
  const table = solid(path('M70 506H650L690 566H30Z', ['#FFE3B8', '#D08A50']), line('M96 522H624', '#A85E34', 3, 'opacity="0.4"'), { border: 4 });
  const bowls = each([[176, '#7FD0E8'], [270, '#F2889A'], [452, '#8AD07A'], [548, '#F2B84A']], (x, color) =>
    solid(path(`M${x - 22} 508H${x + 22}Q${x + 20} 540 ${x} 540Q${x - 20} 540 ${x - 22} 508Z`, ['#FFFFFF', color]), oval(x, 510, 17, 4, '#A8623A'), { border: 3 }));
  // The last number tips the bubble's tail to the speaker's side: at x 186 with -1 the tip lands
  // at 156, towards the guest at 118; at 560 with 1 it lands at 590, towards the one at 602. A
  // guest who moves needs his bubble moved too.
  const talk = said(186, 300, 'newspaper', -1) + said(330, 288, 'wrapped-gift', -1) + said(430, 296, 'crossed-swords', 1) + said(560, 300, 'red-envelope', 1);
  // The order carries the depth: the table goes over the guests, the steam behind the teapot, the
  // bowls in front.
  return { width: WIDTH, height: HEIGHT, body: town() + room + roof + lamps + guests + talk + table + steam(350, 452, 1.1) + outlined('teapot', 92, { x: 360, y: 500 }) + bowls };
}

/**
 * The road's upper edge is written twice, once in the filled shape and once as the pale line, and
 * both must change together. The kerb runs from -10 to 730 so that its outlined ends fall outside
 * the picture.
 */
const street = (): string =>
  town() + box(0, 296, WIDTH, 284, 0, ['#8A5A9A', '#6E4688']) + path('M-10 580V452Q200 420 380 440T730 400V580Z', ['#D9A0B0', '#8A5488']) + line('M-10 452Q200 420 380 440T730 400', '#FFD9C8', 7) +
  solid(box(-10, 560, 740, 17, 4, ['#D9A8C0', '#7E5290']), '', { border: 3 });
const shadow = (x: number, y: number, size: number): string => oval(x, y, 46 * size, 9 * size, '#2A1638', 'opacity="0.35"');
/**
 * The step must be a whole number from 0 up, since it also picks the face by step % 3. Odd steps
 * swap the legs and swing both arms by 50, so neighbours with consecutive steps do not walk in
 * time.
 */
const walker = (who: string, x: number, y: number, scale: number, step: number): string => {
  const [one, other] = step % 2 ? [-26, 24] : [22, -24];
  const faces: Face[] = [{ mood: 'happy', mouth: 'cat' }, { mood: 'calm', mouth: 'grin' }, { mood: 'wink', mouth: 'cat' }];
  return shadow(x, y, scale) + group(guest(who, { armF: -60 + (step % 2) * 50, armB: -20 + (step % 2) * 50, legF: one, legB: other }, faces[step % 3]!), { x, y, scale });
};
/**
 * Odd pieces are strips and even ones are discs. As the colour is i % 4, strips get just the
 * second and fourth colour, discs the first and third.
 */
const confetti = (from: number, to: number): string =>
  times(26, (i) => group(i % 2 ? box(-6, -4, 12, 8, 2, COLORS[i % 4]!) : disc(0, 0, 5, COLORS[i % 4]!), { x: between(i, 3, from, to), y: between(i, 5, 150, 380), turn: i * 47 }));
/**
 * Declared below confetti, which is fine as long as confetti runs later; a call during loading
 * above this line would throw.
 */
const COLORS = ['#FFD23E', '#FF6F8F', '#6FD0FF', '#8FE07A'];

/** To follow means to walk behind somebody: the last place in the parade is free. */
function parade(): Picture {
  // A figure's silhouette with its origin at the feet, like the real figures, so the free place
  // can be set down with the same x, y and scale.
  const outline = 'M-40 -6C-52 -40 -44 -64 -36 -74C-66 -96 -56 -150 0 -150C56 -150 66 -96 36 -74C44 -64 52 -40 40 -6Z';
  const free = group(path(outline, '#FFF3C0', 'opacity="0.2"') + line(outline, '#FFE98A', 5, 'stroke-dasharray="12 10"'), { x: 66, y: 530, scale: 1.08 });
  // Dividing x by 85 gives the steps 2, 3, 4 and 5 for 164, 244, 332 and 420, so the walkers
  // alternate their legs. Moving one by half a place can break that rhythm.
  const friends = each([['hero_54', 164, 530, 1.06], ['hero_26', 244, 526, 1], ['hero_39', 332, 528, 1.08], ['hero_55', 420, 522, 1.04]] as [string, number, number, number][],
    (who, x, y, scale) => walker(who, x, y, scale, Math.round(x / 85)));
  // Goes past guest, because guest has no way to hand on the weapon option.
  const leader = shadow(534, 524, 1.36) + group(frozen(posed(figureOf('hero_45'), { armF: -80, armB: 30, legF: -20, legB: 20 }, { mood: 'happy', mouth: 'grin' }, { weapon: true })), { x: 534, y: 524, scale: 1.36 });
  return { width: WIDTH, height: HEIGHT, body: moon(560, 190, 54) + street() + garland([-20, 128], [740, 128], 40, 8, 1) + glow(550, 420, 210, '#FFD27A', 0.7) + free + friends + leader + confetti(380, 710) };
}

/** He calls, and friends come running. */
function call(): Picture {
  const leader = shadow(170, 530, 1.5) + group(frozen(posed(figureOf('hero_45'), { armF: -80, armB: 30 }, { mood: 'happy', mouth: 'grin' }, { weapon: true })), { x: 170, y: 530, scale: 1.5 });
  // Only the figures are mirrored, to face the caller on the left; the shadows are symmetrical and
  // stay outside that group.
  const friends = each([['hero_5', 430, 500, 1.02], ['hero_24', 530, 534, 1.12], ['hero_1', 640, 510, 1.06]] as [string, number, number, number][],
    (who, x, y, scale) => shadow(x, y, scale) + group(guest(who, { armF: -120, armB: 40, legF: -26, legB: 24 }, { mood: 'happy', mouth: 'grin' }), { x, y, scale, scaleX: -1 }));
  return { width: WIDTH, height: HEIGHT, body: moon(120, 170, 44) + street() + garland([-20, 120], [740, 120], 40, 8, 1) + glow(250, 420, 240, '#FFD27A', 0.7) + friends + said(440, 300, 'wrapped-gift', 1) + said(580, 290, 'red-heart', 1) + leader + confetti(300, 700) };
}

/** The sky over the street, down to where the signs hang. */
const dusk = (): Picture => ({ width: WIDTH, height: 1700, density: 0.5, body: box(0, 0, WIDTH, 1700, 0, ['#17164C', '#43358F', '#8A4F98', '#5A3470']) });

/** The wall behind the cups, and whoever pours. */
function wall(): Picture {
  // The nine lines below stand 90 apart, from 0 to 720, so the outer two lie on the picture's
  // edges.
  const [width, height] = [WIDTH, 1700];
  return {
    width, height, density: 1,
    body: box(0, 0, width, height, 0, ['#5A2E4C', '#8A4A4E', '#6A3448', '#3E2040']) + times(9, (i) => line(`M${i * 90} 0V${height}`, '#3A1A34', 4, 'opacity="0.4"')) +
      oval(360, 300, 460, 330, radiant('#FFD9A0/0.6', '#FFB86A/0.2/0.6', '#FFB86A/0')),
  };
}
/**
 * The parts are drawn in taller coordinates and then lifted by 210: the feet at 520 come to 310,
 * and the tea ends at 266 instead of 476. The tea is three strokes, dark border, brown and
 * highlight, laid before the pot so that its start is hidden.
 */
const pourer = (): Picture => ({
  width: 380, height: 340,
  body: group(group(guest('hero_32', { armF: -96, armB: 30 }, { mood: 'happy', mouth: 'grin' }), { x: 118, y: 520, scale: 1.96 }) +
    line('M300 398Q330 404 338 476', INK, 16) + line('M300 398Q330 404 338 476', '#C8743A', 10) + line('M303 399Q330 407 337 470', '#FFC98A', 3) +
    group(outlined('teapot', 104), { x: 252, y: 388, scaleX: -1, turn: 22 }), { y: -210 }),
});

/** A cup on its shelf; what it holds lies behind it. */
function cup(tones: Fill): Picture {
  const bowl = 'M-56 -34H56C56 14 34 36 0 36C-34 36 -56 14 -56 -34Z';
  // Takes the second tone for the handle, so tones must be a list of at least two colours although
  // Fill also allows a plain string. The handle comes before the bowl, which covers both its ends.
  const handle = `<path d="M50 -22C84 -30 88 16 40 16" fill="none" stroke="${(tones as string[])[1]}" stroke-width="11"/>`;
  return { width: 160, height: 84, body: group(solid(handle + path(bowl, tones), line('M-44 -20Q-42 10 -22 24', '#fff', 6, 'opacity="0.5"'), { border: 3.4 }), { x: 72, y: 42 }) };
}
/**
 * Its half-width of 56 is that of the cup's mouth. The centres are at 62, 17 here and at 72, 8
 * there, so the two meet when the rim is placed 10 further right and 9 higher than the cup.
 */
const rim = (): Picture => ({ width: 124, height: 34, body: oval(62, 17, 56, 13, '#3A2A58', `stroke="${INK}" stroke-width="3.4"`) });

/** Stretches: the shelf under the cups, and the sill with the prizes. */
const shelf = (): Picture => ({ width: 60, height: 26, insets: [14, 11, 14, 11], body: solid(box(2, 2, 56, 20, 8, ['#F2B878', '#A8623A']), '', { border: 3.4 }) });
/** Goes on beyond both ends. */
const board = (): Picture => ({ width: 60, height: 26, insets: [14, 11, 14, 11], body: solid(box(-20, 2, 100, 20, 8, ['#F2B878', '#A8623A']), '', { border: 3.4 }) });
const tag = (): Picture => ({ width: 60, height: 42, insets: [14, 16, 14, 16], body: solid(box(2, 2, 56, 34, 10, ['#FFF6DC', '#EBCB9A']), '', { border: 3 }) });
const wood: Fill = ['#E0A060', '#9A5A34'];
const beam = (): Picture => ({ width: WIDTH, height: 130, body: box(0, 10, WIDTH, 120, 0, ['#4A2C54', '#2A1838']) + solid(box(-10, 2, 740, 16, 6, wood), '', { border: 3 }) });

/** The tabs are signs that hang from the beam. */
const sign = (color: ButtonColor): Picture => {
  // Renamed to border because line is the drawing function used for the cords below.
  const { fill, line: border, edge } = BUTTONS[color];
  // Hides the module's own board within this function. The plate starts at 16 and the cords reach
  // 22, so it covers their ends.
  const board = plate({ width: 220, height: 76, radius: 20, fill, line: border, border: 4, edge: { color: edge, depth: 6 }, shine: { opacity: 0.5, depth: 4 } }, 0, 16);
  return { width: 220, height: 94, body: line('M40 0V22M180 0V22', '#FFE3A0', 5) + board };
};

/**
 * The red studs span 17 to 35 and 85 to 103 across and 15 to 33 down, inside the insets of 44 at
 * the sides and 36 at the top, so they are not stretched with the sheet.
 */
const paper = (): Picture => ({
  width: 120, height: 80, insets: [44, 36, 44, 30],
  body: solid(box(3, 3, 114, 72, 18, ['#FFFBEC', '#F6E2BC']), '', { border: 3.6 }) + each([[26], [94]], (x) => disc(x, 24, 9, '#A8263A') + disc(x - 2, 21, 3, '#fff', 'opacity="0.8"')),
});

export const TEA_HOUSE = {
  ...under('communityWelfare/new_ui/', {
    tea_house: teaHouse(), parade: parade(), call: call(), dusk: dusk(), wall: wall(), pourer: pourer(), rim: rim(), shelf: shelf(), board: board(), tag: tag(), beam: beam(), paper: paper(),
    'auto/shequfuli_img_qdk1': cup(['#8A7AB0', '#5E5088']), 'auto/shequfuli_img_qdk2': cup(['#8FCBFF', '#4FA8F0']), received: tick(56),
    'auto/shequfuli_btn_yq1': sign('yellow'), 'auto/shequfuli_btn_yq2': sign('purple'), 'auto/shequfuli_img_tz': alone('red-paper-lantern', 44),
  }),
};
