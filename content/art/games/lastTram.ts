/*
 * Draws the platform, the tram and its passengers as SVG text when the module loads. Tram, rims
 * and the covers for a single window all take their places from seatX and their outline from pane,
 * so they fit when laid over each other. A passenger exists as a card, a rider and a glad rider,
 * made from the same animal and numbered by its place in ANIMALS.
 */
import { INK, solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, svg } from '#content/art/draw/shapes';
import { ANIMALS, animalHead, faceCard, type AnimalName } from '#content/art/games/animals';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

/** The last tram: its passengers wait as cards on a mat like a paw. Pictures here count from the middle of the screen. */

const TOP = 160;
/**
 * Drawn around zero, so that pawMat can grow it from its middle.
 */
const PAD = 'M0 -130C70 -130 120 -60 190 -10C290 60 262 236 150 236C90 236 60 214 0 214C-60 214 -90 236 -150 236C-262 236 -290 60 -190 -10C-120 -60 -70 -130 0 -130Z';
/**
 * The pad and the toes each grow around their own middle, so a larger mat beneath a smaller one
 * shows as a rim. With 1.03 under 0.97 the toes are about 84.5 and 79.5 wide from the middle, a
 * rim of 5.
 */
const pawMat = (grow: number, color: string): string =>
  group(path(PAD, color), { x: 360, y: 604 + TOP, scaleX: 1.03 * grow, scaleY: 0.94 * grow }) +
  each([[92, 420, -22], [250, 294, -6], [470, 294, 6], [628, 420, 22]], (x, y, turn) => group(oval(0, 0, 82 * grow, 112 * grow, color), { x, y: y + TOP, turn }));
const roofs = times(9, (i) => {
  // Starts from -30 to 674 in steps of 88; the last house ends at 758, past the right edge.
  const [x, tall] = [i * 88 - 30, between(i, 5, 40, 78)];
  // The wall begins higher by tall and is longer by tall, so it ends at 212 + TOP whatever its
  // height: with tall = 50 it runs from 316 to 372. The platform, painted later from 356 on, hides
  // the feet.
  return path(svg`M${x - 8} ${206 + TOP - tall}L${x + 42} ${176 + TOP - tall}L${x + 92} ${206 + TOP - tall}Z`, '#4A2458') + box(x, 206 + TOP - tall, 84, tall + 6, 0, i % 2 ? '#6A2E74' : '#8A3A78') +
    times(2, (w) => box(x + 16 + w * 34, 222 + TOP - tall, 18, 22, 3, '#FFD98A', `opacity="${scatter(i, w) > 0.3 ? 0.95 : 0.3}"`));
});
/**
 * The cross lines move apart by 29, 51, 73 and so on, and the long ones spread from 78 to 132
 * apart, which makes the floor seem to come nearer. The mat is painted three times: a faint shadow
 * 12 lower, the rim, then the smaller inside.
 */
const station: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, 200 + TOP, 0, ['#2A1A68', '#3A2478', '#A8488A', '#FF9A7A']) + roofs + box(0, 196 + TOP, WIDTH, 1300, 0, ['#B8587E', '#8A3E74', '#5A2A66']) + box(0, 196 + TOP, WIDTH, 8, 0, '#FFC9A0', 'opacity="0.8"') +
    times(8, (i) => line(`M0 ${230 + TOP + i * i * 11 + i * 18}H720`, '#5A1E56', 3, 'opacity="0.3"')) + times(11, (i) => line(`M${360 + (i - 5) * 78} ${204 + TOP}L${360 + (i - 5) * 132} ${900 + TOP}`, '#5A1E56', 3, 'opacity="0.3"')) +
    group(pawMat(1.03, '#4A1C52'), { y: 12, opacity: 0.4 }) + pawMat(1.03, '#FFB09A') + pawMat(0.97, '#E8748A') +
    box(0, 1096 + TOP, WIDTH, 400, 0, ['#3A2458', '#24143E']) + line(`M0 ${1104 + TOP}H720`, '#C9B9E8', 6),
};

/**
 * The tram is drawn for this number. An eighth seat would have its middle at 744, outside the
 * width of 720, so seatX has to change along with it.
 */
export const SEATS = 7;
const seatX = (seat: number): number => 72 + seat * 96;
/**
 * 80 wide around x and from 54 to 142 high, which leaves 16 between neighbours.
 */
const pane = (x: number): string => svg`M${x - 40} 142V68Q${x - 40} 54 ${x - 26} 54H${x + 26}Q${x + 40} 54 ${x + 40} 68V142Z`;
/** Its windows are 96 apart; who sits there is drawn behind the rims. */
const tram: Picture = {
  width: 720, height: 260,
  body: oval(360, 244, 350, 14, '#1A0A2E', 'opacity="0.5"') + each([[120], [220], [500], [600]], (x) => solid(disc(x, 220, 25, '#4A3A6A'), disc(x, 220, 11, '#B9B0D0') + disc(x, 220, 4, INK))) +
    solid(path('M50 32Q60 4 100 4H620Q660 4 670 32Z', ['#FFF6DC', '#F2CF9A'])) +
    solid(path('M14 198V60Q14 30 48 30H672Q706 30 706 60V198Z', ['#F2584A', '#D8384A', '#A8244A']), box(14, 154, 692, 14, 0, '#FFE9C0') + line('M40 38H680', '#FFC0A8', 5, 'opacity="0.8"'), { border: 4, light: 'litHead' }) +
    times(SEATS, (seat) => path(pane(seatX(seat)), ['#FFF0C0', '#FFC46A'], `stroke="${INK}" stroke-width="6"`)) + disc(34, 182, 12, INK) + disc(34, 182, 8.5, '#FFF3A8') + glow(20, 182, 60, '#FFF3A8', 0.8),
};
/**
 * As large as the tram and without fill: laid at the same corner, it covers the edges of whoever
 * sits inside and leaves the rest visible.
 */
const rims: Picture = { width: 720, height: 260, body: times(SEATS, (seat) => path(pane(seatX(seat)), 'none', 'stroke="#FFF3D9" stroke-width="4"')) };
/**
 * Takes something drawn at seat 0 and moves it by -26, -48 into a small picture, where the pane
 * lies from 6 to 86 and from 6 to 94. The free 6 leaves room for the stroke. To cover seat 3, its
 * corner goes to 360 - 46 = 314 across and 48 down on the tram.
 */
const atWindow = (body: string): Picture => ({ width: 92, height: 100, body: group(body, { x: 46 - seatX(0), y: -48 }) });
/**
 * The same mark twice, 22 wide and then 12, which leaves a dark edge of 5 on both sides.
 */
const warning = atWindow(path(pane(seatX(0)), ['#FF9A8A', '#D8303A'], `stroke="${INK}" stroke-width="6"`) + line(`M${seatX(0)} 74V104M${seatX(0)} 122V123`, '#8A1420', 22) + line(`M${seatX(0)} 74V104M${seatX(0)} 122V123`, '#fff', 12));
/**
 * Slats at 72, 90, 108 and 126, ending 6 short of the sides of the pane.
 */
const shutter = atWindow(path(pane(seatX(0)), ['#8A7A9A', '#5E5072'], `stroke="${INK}" stroke-width="6"`) + times(4, (i) => line(`M${seatX(0) - 34} ${72 + i * 18}H${seatX(0) + 34}`, '#3A2A4E', 4)));

const card = (name: AnimalName): Picture => ({ width: 110, height: 124, body: group(faceCard(name), { x: 55, y: 58 }) });
/**
 * Has the size and the middle of card, so that one can take the place of the other without a jump.
 * The dark box reaches 14 further down and shows as the card's thickness.
 */
const hidden: Picture = {
  width: 110, height: 124,
  body: group(box(-50, -42, 100, 104, 20, '#4A2A6A') + solid(box(-50, -52, 100, 100, 20, ['#A88AE8', '#6A4AB8']), box(-40, -42, 80, 80, 13, 'none', 'stroke="#fff" stroke-width="3" stroke-dasharray="7 8" opacity="0.5"') + emblem('paw', 0, -2, 56, '#fff', 'opacity="0.75"'), { border: 3 }), { x: 55, y: 58 }),
};
/**
 * Without gladness undefined is passed on, which leaves the expression to animalHead.
 */
const rider = (name: AnimalName, isGlad: boolean): Picture => ({
  width: 92, height: 92, body: group(animalHead(name, isGlad ? { mood: 'happy', mouth: 'grin' } : undefined), { x: 46, y: 52, scale: 0.66 }),
});
/** Who holds hands goes only together. */
const hands: Picture = { width: 90, height: 40, body: solid(line('M10 20Q45 34 80 20', '#FFD23E', 10), '', { border: 3 }) + solid(path('M45 34C30 22 30 8 40 8Q45 8 45 14Q45 8 50 8C60 8 60 22 45 34Z', '#FF6A8A'), '', { border: 2.4 }) };

/**
 * The place in this list becomes the number in the picture names. Moving an animal within ANIMALS
 * changes which one card_0 or rider_0 shows.
 */
const names = Object.keys(ANIMALS) as AnimalName[];
/**
 * Three pictures per animal share one number, so a card and its rider are found by the same kind.
 */
export const LAST_TRAM: Record<string, Picture> = {
  'miniGameMatch3/ui/station': station,
  'miniGameMatch3/ui/tram': tram,
  'miniGameMatch3/ui/rims': rims,
  'miniGameMatch3/ui/warning': warning,
  'miniGameMatch3/ui/shutter': shutter,
  'miniGameMatch3/ui/hidden': hidden,
  'miniGameMatch3/ui/hands': hands,
  ...Object.fromEntries(names.flatMap((name, kind) => [
    [`miniGameMatch3/ui/card_${kind}`, card(name)], [`miniGameMatch3/ui/rider_${kind}`, rider(name, false)], [`miniGameMatch3/ui/glad_${kind}`, rider(name, true)],
  ])),
  ...Object.fromEntries([['out', 'exit-door'], ['undo', 'anticlockwise-rotation'], ['shuffle', 'card-random']].map(([name, sign]) => [`miniGameMatch3/ui/${name}`, { width: 60, height: 60, body: emblem(sign!, 30, 30, 54) }])),
};
