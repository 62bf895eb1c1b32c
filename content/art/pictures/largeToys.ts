/*
 * Turns the name of a toy into a square picture of 480 by 480. The racing car and the snowman are
 * drawn here around their own origins, with the ground near y 0, and are then scaled and moved
 * into the square. Their drawings are put together once while the module loads; largeToy looks
 * them up and sends every other name to outlined.
 */
import { outlined } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, oval, path, within } from '#content/art/draw/shapes';
import { paw } from '#content/art/pictures/town';
import { times } from '#content/art/scenes/chance';

/** Toys as large as those who play with them. */

const SIZE = 480;
const GOLD = ['#FFF3B0', '#FFC83A', '#E08A12'];

/**
 * Drawn around the origin, then moved, so that the spokes can turn about the hub. Parts follow the
 * radius: at 62 a spoke runs from 37.2 to 6.2 from the centre, its outer end inside the gold disc
 * of 40.9 and its inner end under the hub of 13.6. Spoke width, shine and border stay fixed at any
 * radius.
 */
const wheel = (x: number, y: number, radius: number): string => group(solid(
  disc(0, 0, radius, ['#5A5470', '#2E2840']),
  disc(0, 0, radius * 0.66, ['#FFF6D0', '#FFC83A', '#D98A1A']) + times(6, (i) => group(box(-4, -radius * 0.6, 8, radius * 0.5, 4, '#A8601A'), { turn: i * 60 + 12 })) +
    disc(0, 0, radius * 0.22, '#F2483C') + line(`M${-radius * 0.72} ${-radius * 0.42}A${radius * 0.84} ${radius * 0.84} 0 0 1 ${-radius * 0.2} ${-radius * 0.81}`, '#fff', 6, 'opacity="0.5"'),
  { border: 5, light: 'litHead' }), { x, y });

/**
 * Serves as the painted shape and as the outline for the stripes, which run past both ends of the
 * car, so a change here moves both. The dip to y -138 between x -60 and 30 is the seat.
 */
const BODY = 'M-262 -92Q-274 -158 -206 -170L-128 -178Q-112 -140 -60 -138H30Q52 -138 62 -168Q180 -166 252 -112Q278 -92 264 -64H-246Q-260 -70 -262 -92Z';
/** Wound up by the key in its tail; there is room for one who drives. */
const racer =
  group(
    solid(box(-7, -64, 14, 70, 5, '#F0B83A')) + solid(
      path('M0 -62C-14 -96 -84 -118 -88 -72C-88 -34 -20 -48 0 -62C20 -48 88 -34 88 -72C84 -118 14 -96 0 -62Z', GOLD) + disc(0, -66, 15, GOLD),
      oval(-54, -74, 15, 12, '#8A4A0A') + oval(54, -74, 15, 12, '#8A4A0A') + line('M-70 -92Q-58 -102 -42 -96', '#fff', 5, 'opacity="0.8"'), { border: 4.6, light: 'litHead' }),
    { x: -212, y: -158, scale: 1.04, turn: -16 }) +
  solid(path(BODY, ['#FF7A62', '#EE3A3E', '#B81E38']),
    within(BODY, path('M-280 -118H290V-94H-280Z', '#FFF6E0') + path('M-280 -70H290V-60H-280Z', '#7A1030', 'opacity="0.5"') +
      line('M116 -138V-76M132 -136V-76M148 -132V-76', '#7A1030', 6, 'opacity="0.6"')) +
      disc(-18, -104, 36, '#FFF6E0', 'stroke="#7A1030" stroke-width="4"') + paw(-18, -102, 46, '#EE3A3E'), { border: 5.4, light: 'litBig' }) +
  solid(path('M66 -166L44 -232Q92 -226 104 -162Z', ['#E6FBFF', '#8AD4F0']), line('M62 -216L76 -176', '#fff', 5), { border: 4 }) +
  solid(disc(262, -98, 17, ['#FFFFFF', '#FFE27A']), '', { border: 4 }) + wheel(-176, -58, 62) + wheel(176, -54, 56);

/** Stuffed, with seams. */
const snowman =
  solid(line('M-66 -110L-128 -150M-112 -140L-122 -172M66 -110L122 -158', '#8A5634', 12), '', { border: 4 }) +
  solid(disc(0, -76, 80, ['#FFFFFF', '#E3EDFA', '#B9CCE8']), line('M0 -150V-6', '#93A8D2', 3.4, 'stroke-dasharray="9 8"') + [-112, -80, -48].map((y) => disc(0, y, 8, '#3D6AB8')).join(''), { border: 5, light: 'litBig' }) +
  solid(disc(0, -196, 62, ['#FFFFFF', '#E9F1FC', '#C4D5EE']), '', { border: 5, light: 'litBig' }) +
  solid(path('M-66 -160Q0 -118 66 -160L70 -132Q0 -92 -70 -132ZM30 -130L62 -132L70 -62L38 -64Z', ['#FF8A7A', '#E0344A']), line('M42 -84L66 -82M42 -100L64 -100', '#FFF3D0', 5), { border: 4.4 }) +
  [-22, 22].map((x) => disc(x, -204, 8, INK) + disc(x - 2, -207, 2.6, '#fff')).join('') + solid(path('M-4 -194L50 -182L-2 -174Z', '#FF8A2E')) + line('M-22 -168Q-4 -156 16 -164', INK, 4) +
  oval(-40, -184, 10, 6, '#FF7FA0', 'opacity="0.6"') + oval(44, -196, 8, 6, '#FF7FA0', 'opacity="0.5"') +
  solid(path('M-58 -232Q0 -256 58 -232L48 -308Q0 -324 -48 -308Z', ['#5A8AE8', '#2A4FA8']) + oval(0, -236, 82, 16, ['#4A78D8', '#2A4490']), path('M-56 -254Q0 -272 56 -254L58 -238Q0 -256 -58 -238Z', '#FFC83A'), { border: 5 });

/** Drawn for this size; all others come from the picture set. */
const OWN: Partial<Record<string, string>> = {
  'racing-car': group(racer, { x: 256, y: 350, scale: 0.76 }),
  snowman: group(snowman, { x: 240, y: 468, scale: 1.4 }),
};

/**
 * A name missing from OWN is drawn around the middle with 440 of the 480, which leaves 20 on each
 * side for the outline.
 */
export const largeToy = (name: string): Picture => ({
  width: SIZE, height: SIZE, density: 1.5, body: OWN[name] ?? outlined(name, 440, { x: SIZE / 2, y: SIZE / 2 }, 5),
});
