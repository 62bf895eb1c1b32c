/*
 * Composes six small night and indoor scenes, each one string of shapes on a canvas of 454 by 400,
 * and turns them into framed pictures keyed by path. Helpers supply what recurs: a posed figure,
 * its shadow, a starry sky, a moon, the letters of sleep. Within a scene, joining order is
 * painting order, and much depends on it, since figures are hidden behind quilts, sills and
 * hoppers just by being painted earlier. Shapes may run past the canvas, because framed clips each
 * scene to a rounded outline before it strokes the border.
 */
import { outlined } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { frozen, type Face } from '#content/art/figures/Face';
import type { Joint } from '#content/art/figures/Figure';
import { posed, visage } from '#content/art/figures/still';
import { between, scatter, times } from '#content/art/scenes/chance';

/** Each empty list tells in one small scene why it is empty. */

const [WIDE, TALL] = [454, 400];
/**
 * Taken from the second parameter of group, so it follows that function when its options change.
 */
type Place = Parameters<typeof group>[1];
/**
 * Poses a figure by name, turning the joints listed in turns, and then sets it at its place.
 * Figures come without their weapon unless isBare is false. In ring, shadow and figure share y
 * 376: the place is where the feet stand, not the middle of the body.
 */
const somebody = (name: string, face: Face, place: Place, turns: Partial<Record<Joint, number>> = {}, isBare = true): string =>
  frozen(group(posed(figureOf(name), turns, face, { weapon: !isBare }), place));
/**
 * Has to be joined before the figure that casts it. Scale matches the figure's size: 1.6 gives a
 * half width of 70.4 and a half height of 14.4.
 */
const shadow = (x: number, y: number, scale: number): string => oval(x, y, 44 * scale, 9 * scale, '#150E2E', 'opacity="0.35"');
/**
 * Fills the whole canvas, so it must open the scene; joined later it would cover what is already
 * there. Stars stay within the upper 210, above the ground of the scenes.
 */
const night = (colors: readonly string[]): string => box(0, 0, WIDE, TALL, 0, colors) + times(22, (i) => disc(between(i, 1, 0, WIDE), between(i, 2, 0, 210), between(i, 3, 0.8, 2.4), '#fff', 'opacity="0.7"'));
/**
 * Glow and craters are all fractions of the radius, so the moon can be any size. With radius 74
 * the glow reaches 207.2 and the right crater sits 22.2 across and 14.8 up.
 */
const moon = (x: number, y: number, radius: number): string => glow(x, y, radius * 2.8, '#FFF0B8', 0.8) + disc(x, y, radius, ['#FFFBE0', '#FFE3A0']) + disc(x + radius * 0.3, y - radius * 0.2, radius * 0.16, '#EFCB86') + disc(x - radius * 0.3, y + radius * 0.3, radius * 0.22, '#EFCB86');
/**
 * Two letters, the second smaller and further up. Each is stroked in ink 9 wide and then in white
 * 4.5 wide on the same line, which leaves an outline of 2.25 on both sides. The first traces as M0
 * 0h17l-17 17h17.
 */
const sleepy = (x: number, y: number, scale = 1): string =>
  group([[0, 0, 17], [20, -26, 12]].map(([dx, dy, size]) => line(`M${dx} ${dy}h${size}l${-size!} ${size}h${size}`, INK, 9) + line(`M${dx} ${dy}h${size}l${-size!} ${size}h${size}`, '#fff', 4.5)).join(''), { x, y, scale });
const CALM: Face = { mood: 'calm', mouth: 'flat' };

const ring = night(['#1D1B56', '#4A3A92', '#8A5AA8']) + path('M204 0H236L410 392H30Z', ['#FFF6D0/0.6', '#FFF6D0/0.04']) + path('M0 330H454V430H0Z', ['#7A5AB8', '#4A3484']) + line('M0 330H454', '#C9A8F0', 4, 'opacity="0.7"') +
  [196, 244, 292].map((y, i) => line(`M30 ${y}Q227 ${y + 10} 424 ${y}`, INK, 13) + line(`M30 ${y}Q227 ${y + 10} 424 ${y}`, ['#FF6A6A', '#FFF3DC', '#5AA8F5'][i]!, 7)).join('') +
  [30, 424].map((x) => solid(box(x - 13, 160, 26, 190, 8, ['#FFD76A', '#D98A12']) + disc(x, 156, 16, ['#FF8A7A', '#D0284A']), '', { border: 3.6 })).join('') +
  shadow(196, 376, 1.6) + somebody('hero_17', CALM, { x: 186, y: 376, scale: 1.5 }, {}, false) + group(thing('spider-web', 0, 0, 124), { x: 352, y: 232, turn: 8 }) + line('M352 240V306', '#fff', 2.4) + group(outlined('spider', 44), { x: 352, y: 322 });

const QUILT = 'M28 300Q120 262 227 282Q334 262 426 300L440 430H14Z';
/**
 * The quilt picks with (i * 2 + row * 3) % 5: row 0 goes 0, 2, 4, 1, 3 and row 1 starts 3, 0, 2. A
 * step right adds 2 and a step down adds 3, so neither neighbour ever repeats a colour. The 5 is
 * written out there, so it has to change along with the length of this list.
 */
const PATCHES = ['#D0485A', '#3F6FC8', '#E8A03A', '#4F9E7A', '#8A5AC0'];
/**
 * Painted from back to front: window, moonlight, headboard, pillows, sleepers, quilt. The sleepers
 * are whole figures standing at y 366, and it is the quilt painted over them that puts them to
 * bed. The second is mirrored with scaleX -1. The quilt's outline serves both as fill and as clip
 * for the patches, and odd rows are shifted by 8 so that the seams don't line up.
 */
const bed = box(0, 0, WIDE, TALL, 0, ['#24306E', '#44508E']) +
  solid(box(150, 26, 154, 118, 12, '#8A5634'), box(160, 36, 134, 98, 6, ['#1A2260', '#5A5AB0']) + disc(262, 66, 17, '#FFF3C4') + line('M227 36V134M160 84H294', '#8A5634', 7), { border: 3.6 }) + path('M160 134L60 430H330L294 134Z', ['#DDE6FF/0.26', '#DDE6FF/0']) +
  solid(box(22, 168, 410, 130, 36, ['#D98F55', '#8A4F2A']), box(44, 188, 366, 90, 22, '#6A3A20', 'opacity="0.35"'), { border: 4.4 }) +
  [128, 326].map((x) => solid(path(`M${x - 84} 214Q${x - 96} 268 ${x - 84} 308H${x + 84}Q${x + 96} 268 ${x + 84} 214Q${x} 200 ${x - 84} 214Z`, ['#FFFFFF', '#D6DEF6']), '', { border: 3.6 })).join('') +
  somebody('hero_4', { mood: 'closed', mouth: 'flat' }, { x: 134, y: 366, scale: 1.34 }) + somebody('hero_42', { mood: 'closed', mouth: 'ow' }, { x: 326, y: 366, scale: 1.34, scaleX: -1 }) +
  solid(path(QUILT, '#B3405A'), within(QUILT, times(5, (row) => times(8, (i) => box(i * 60 - 8 + (row % 2) * 8, 262 + row * 44, 60, 44, 0, PATCHES[(i * 2 + row * 3) % 5]!) + box(i * 60 - 3 + (row % 2) * 8, 267 + row * 44, 50, 34, 5, 'none', 'stroke="#fff" stroke-width="2" stroke-dasharray="5 5" opacity="0.45"')))) + line('M28 302Q120 264 227 284Q334 264 426 302', '#fff', 12), { border: 4, light: 'litHead' }) +
  sleepy(200, 142) + sleepy(388, 140, 0.8);

/**
 * Drawn around the origin, so scale and turn act about its middle. The darker triangle is the fold
 * underneath and shares its edges with the white shape.
 */
const plane = (x: number, y: number, scale: number, turn: number): string => group(solid(path('M-34 4L34 -16L6 18L-2 6Z', ['#FFFFFF', '#DCE6F8']), path('M34 -16L-2 6L6 18Z', '#A9B9DA'), { border: 2.6 }), { x, y, scale, turn });
/**
 * The thrower is clipped at y 270 and the window box, from 248 to 292, then covers the cut. The
 * clip is 260 wide, far more than the window, so that the raised arm can reach out of it. The
 * dashed flight ends at 258, 176, where the flying plane at 272, 188 takes over. Two more lie on
 * the ledge, whose top is at y 256, and four on the street; they come after the street because it
 * would cover them.
 */
const alley = night(['#1B1F5E', '#4A3F92', '#B0608E']) + solid(box(-20, -20, 168, 470, 0, ['#E8926A', '#A8506A']), '', { border: 4 }) + solid(box(284, -20, 200, 470, 0, ['#8A6AC0', '#54408C']), '', { border: 4 }) + glow(80, 180, 150, '#FFD27A', 0.9) +
  solid(box(18, 112, 112, 142, 10, '#7A4528'), box(28, 122, 92, 122, 4, ['#FFF3B0', '#FFB93E']), { border: 3.4 }) + within('M0 0H260V270H0Z', somebody('hero_40', { mood: 'happy', mouth: 'shout' }, { x: 84, y: 300, scale: 1.16 }, { armF: -112 })) +
  solid(box(4, 248, 142, 44, 8, ['#D98F55', '#8A4F2A']), '', { border: 3.4 }) + [22, 52, 84, 116].map((x, i) => solid(disc(x, 246, 11, ['#FF8AB0', '#FFE27A', '#fff', '#FF8A6A'][i]!), disc(x, 246, 4, '#D98A12'), { border: 2.2 })).join('') +
  [302, 372].map((x) => solid(box(x, 128, 66, 130, 8, ['#4FA8A0', '#2A6E78']), times(6, (i) => line(`M${x + 11} ${146 + i * 19}H${x + 55}`, '#174A54', 5)), { border: 3.4 })).join('') + solid(box(294, 256, 154, 20, 6, ['#C9A8F0', '#7A5AB0']), '', { border: 3.4 }) +
  line('M150 186Q206 118 258 176', '#fff', 4, 'stroke-dasharray="3 13" opacity="0.8"') + plane(272, 188, 1, 20) + box(0, 364, WIDE, 46, 0, ['#5A4890', '#32265E']) + line('M0 364H454', '#B79AE0', 4, 'opacity="0.7"') +
  plane(318, 246, 0.84, -8) + plane(372, 248, 0.8, 12) + plane(322, 380, 0.9, 24) + plane(384, 382, 0.9, -16) + plane(356, 366, 0.84, 168) + plane(248, 382, 0.8, 10);

/**
 * Everything but the background sits in a group shifted by -34 and -10, so a thing written at x
 * 240 appears at 206. The face comes before the hopper, which hides its lower part, and the two
 * paws come after it to grip the rim. The crank ends at 372, 286, towards the turned arms of the
 * figure at the right. The dotted trail leads from the machine's opening to the butterfly.
 */
const mill = box(0, 0, WIDE, TALL, 0, ['#5A3A4E', '#9A5A52']) + oval(230, 210, 260, 210, radiant('#FFE3A0/0.6', '#FFD08A/0.2/0.55', '#FFD08A/0')) + path('M0 342H454V430H0Z', ['#8A5236', '#5A3020']) + line('M0 342H454', '#E0A870', 5, 'opacity="0.8"') + group(
  shadow(240, 388, 2.9) + solid(box(150, 268, 180, 116, 18, ['#6FB0C8', '#2F6A8A']), box(168, 316, 144, 52, 10, '#123A54') + line('M166 284H314', '#fff', 5, 'opacity="0.6"'), { border: 4.6, light: 'litBig' }) +
    group(frozen(visage(figureOf('hero_48'), { mood: 'calm', mouth: 'ow' })), { x: 240, y: 132, scale: 1.2 }) + solid(path('M118 188H362L292 270H188Z', ['#FFD76A', '#E09A2A', '#A8641A']) + box(108, 176, 264, 22, 11, ['#FFF0A8', '#F0B030']), '', { border: 4.4, light: 'litHead' }) +
    [186, 294].map((x) => solid(box(x - 15, 170, 30, 24, 11, '#C6C6D6'), line(`M${x - 5} 182V192M${x + 5} 182V192`, '#8A8AA0', 2.6), { border: 2.8 })).join('') + line('M330 326H372V286', INK, 17) + line('M330 326H372V286', '#D6DEEE', 9) +
    somebody('hero_51', { mood: 'closed', mouth: 'ow' }, { x: 414, y: 388, scale: 1.06, scaleX: -1 }, { armF: -104, armB: -84 }) + group(thing('spider-web', 0, 0, 60), { x: 196, y: 340, opacity: 0.75 }) + group(outlined('butterfly', 52), { x: 84, y: 250, turn: -18 }) +
    line('M168 344Q120 346 108 310Q100 286 112 272', '#FFF3DC', 3.4, 'stroke-dasharray="3 11" opacity="0.85"'), { x: -34, y: -10 });

/**
 * The landscape is painted in full, and the walls afterwards leave an opening from x 64 to 390,
 * part of which the door leaf covers. The wanderer is the same kind of figure as the sleeper, but
 * at scale 0.48 against 1.12, which sets him far off on the road; his legs are turned -30 and 28
 * for a stride. Floor, mat and sleeper come last, as the nearest things.
 */
const doormat = night(['#1F2A6E', '#5A5AB0', '#F09AA0']) + moon(330, 70, 34) + path('M0 250Q120 190 250 226T454 206V430H0Z', '#4F6FB0') + path('M0 300Q150 238 300 276T454 262V430H0Z', '#3F8A7A') +
  path('M150 430Q290 366 196 322Q112 290 186 262Q232 246 206 222L218 222Q262 246 214 268Q152 292 250 328Q366 370 290 430Z', '#FFE3B0', 'opacity="0.9"') + glow(206, 214, 74, '#FFE08A') + somebody('hero_28', { mood: 'happy', mouth: 'grin' }, { x: 208, y: 238, scale: 0.48, scaleX: -1 }, { legF: -30, legB: 28 }, false) +
  solid(path('M-20 -20H64V450H-20ZM390 -20H480V450H390Z', ['#C9784E', '#8A4432']), '', { border: 4.4 }) + solid(path('M64 0H104V404L64 430Z', ['#3F9A8E', '#1F5E66']), disc(92, 226, 7, GOLD), { border: 3.6 }) + path('M0 352H454V430H0Z', ['#B5704A', '#7A4030']) +
  solid(path('M132 358H356L380 394H108Z', ['#E8A860', '#B06A34']), box(150, 364, 188, 24, 4, 'none', 'stroke="#7A4528" stroke-width="3" stroke-dasharray="8 6"'), { border: 3.6 }) + shadow(398, 388, 1.1) + somebody('hero_25', { mood: 'closed', mouth: 'flat' }, { x: 380, y: 392, scale: 1.12, scaleX: -1 }) + sleepy(302, 254, 0.9);

/**
 * The outline of someone absent, centred on x 342. The seesaw's plank, turned by -17 about 222,
 * 314, brings the foot of its right handle to about 342, 269, just where this outline ends at 262.
 * A different turn or pivot would leave it hanging in the air or sunk into the plank.
 */
const BUNNY = 'M312 262C300 236 306 214 320 206C306 190 308 168 322 160C312 138 312 112 320 110C330 110 332 136 332 152C338 150 346 150 350 152C350 136 354 110 364 110C372 112 370 140 362 160C376 168 378 190 364 206C378 214 384 236 372 250Z';
/**
 * Each house uses scatter(i, 3) for the eaves as well as the ridge, so they move together and the
 * ridge stays 24 above the eaves. Houses are 60 wide in steps of 62, and odd ones are darker. The
 * turned plank drops on the left to about 44, 368, and that is why the figure sits at 62, 374 with
 * both legs turned forward. The dashed outline is painted last, so it stays visible over the moon
 * and the plank.
 */
const seesaw = night(['#23246A', '#5F4AA0', '#F0889A']) + moon(346, 168, 74) + times(9, (i) => path(svg`M${i * 62 - 24} 322V${276 - scatter(i, 3) * 20}L${i * 62 + 6} ${252 - scatter(i, 3) * 20}L${i * 62 + 36} ${276 - scatter(i, 3) * 20}V322Z`, i % 2 ? '#4A3A8A' : '#6A4A94') + box(i * 62, 288, 11, 13, 2, '#FFD76A')) +
  path('M0 316Q227 296 454 316V430H0Z', ['#5FAE72', '#2F7060']) + group(glow(0, 150, 110, '#FFD27A') + solid(box(-4, 170, 9, 170, 4, '#5A4A7A') + path('M-24 116H24L16 172H-16Z', ['#FFFBE0', '#FFC24A']) + path('M-34 118Q0 84 34 118Z', '#E0483E'), '', { border: 3.4 }), { x: 164, y: -10 }) +
  oval(220, 382, 190, 14, '#173A3A', 'opacity="0.45"') + solid(path('M190 380L222 314L254 380Z', ['#FF8A6A', '#C8304A']), '', { border: 4 }) +
  group(solid(box(-186, -9, 372, 20, 9, ['#FFE08A', '#E09A2A']), times(6, (i) => path(`M${-150 + i * 58} -9h22l-8 20h-22Z`, '#E0483E', 'opacity="0.75"')), { border: 4 }) + line('M128 -8V-38M112 -38H144', INK, 12) + line('M128 -8V-38M112 -38H144', '#9FE0F0', 6), { x: 222, y: 314, turn: -17 }) +
  somebody('hero_54', { mood: 'calm', mouth: 'ow' }, { x: 62, y: 374, scale: 1.24 }, { armF: -60, legF: -60, legB: -60 }) + path(BUNNY, '#6A4A94', 'fill-opacity="0.16" stroke="#5A3A84" stroke-width="5" stroke-dasharray="11 9" stroke-linecap="round"');

/**
 * With the sizes filled in it starts M34 0H420Q454 0 454 34V366, a rectangle with corners of 34.
 * It is both the clip and the border's path, so the two can't drift apart.
 */
const FRAME = `M34 0H${WIDE - 34}Q${WIDE} 0 ${WIDE} 34V${TALL - 34}Q${WIDE} ${TALL} ${WIDE - 34} ${TALL}H34Q0 ${TALL} 0 ${TALL - 34}V34Q0 0 34 0Z`;
/**
 * The picture is 10 larger than the scene and the scene is moved by 5, because half of the 7 wide
 * border, 3.5, lies outside the outline and would be cut off otherwise. The border is stroked
 * after clipping and so covers the cut edge.
 */
const framed = (scene: string): Picture => ({
  width: WIDE + 10, height: TALL + 10, density: 1.5,
  body: group(within(FRAME, scene) + path(FRAME, 'none', `stroke="${INK}" stroke-width="7"`) + box(6, 6, WIDE - 12, TALL - 12, 28, 'none', 'stroke="#fff" stroke-width="2.400" opacity="0.28"'), { x: 5, y: 5 }),
});

/**
 * The keys become the last part of the asset paths, so renaming one renames its picture. These
 * strings are still unclipped: walls and floors in them reach beyond the canvas, and whoever uses
 * them directly has to clip them.
 */
export const SCENES = { ring, bed, alley, mill, doormat, seesaw };
/**
 * Goes through SCENES, so a scene added there gets its framed picture without further work.
 */
export const EMPTY_SCENES: Record<string, Picture> = Object.fromEntries(Object.entries(SCENES).map(([name, scene]) => [`resources/ui/empty/${name}`, framed(scene)]));
