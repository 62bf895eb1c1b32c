/*
 * Builds a magpie from separate body, wing and head pictures, along with the sky, moon, lamps,
 * lanterns and the carpet that crosses the birds. framed puts the origin at the centre of a
 * picture, and the BIRD paths share that origin, so the parts fit when their centres coincide. The
 * constellation joins the same paths, so a change to BIRD alters both forms. The export gathers
 * short names first and then puts one folder in front of them all.
 */
import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, within } from '#content/art/draw/shapes';
import { houses } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** Magpies with flat backs: the wings beat below, so that others can walk on them. The carpet runs between body and head. */
const BIRD = {
  tail: 'M-40 -8L-98 -26Q-108 -18 -100 -10L-40 12Z',
  body: 'M-50 -8Q-10 -18 40 -14Q66 -4 56 14Q30 34 -6 26Q-36 18 -50 -8Z',
  wing: 'M22 2Q16 40 -26 62Q-22 50 -32 50Q-24 38 -36 34Q-20 20 -20 -2Z',
  head: 'M30 -20C28 -48 52 -58 70 -50C88 -42 92 -20 80 -6C66 8 34 6 30 -20Z',
};
const [LIGHT, DARK] = ['#5A74E0', '#2E3A9A'];
const INK = '#1B1440';
const GOLD = ['#FFE89A', '#FFB321'] as const;

/**
 * The body is drawn around 0, 0, so it can reach half the width and half the height before the
 * picture ends.
 */
const framed = (width: number, height: number, body: string): Picture => ({ width, height, body: group(body, { x: width / 2, y: height / 2 }) });
/**
 * The tail goes first, so the body covers its root. The white belly is an oval larger than the
 * space it has, and within trims it to the body.
 */
const body = framed(230, 150, solid(path(BIRD.tail, ['#7FB0FF', '#3E5AC8']), line('M-46 0L-94 -16', '#CFE4FF', 3.4, 'opacity="0.7"')) +
  solid(path(BIRD.body, [LIGHT, DARK]), within(BIRD.body, oval(14, 26, 46, 24, '#FFFFFF')), { border: 3 }));
/**
 * The upper edge of the wing lies by the centre of the frame and the rest hangs below, so a turn
 * about the centre moves it like a hinge at the shoulder.
 */
const wing = framed(130, 130, solid(path(BIRD.wing, ['#6A86F0', '#3442A8']), path('M14 12Q4 36 -22 50Q-10 28 -10 8Z', '#fff', 'opacity="0.95"'), { border: 3 }));
/**
 * Same size as the body, so the two overlay without an offset. The beak is painted before the
 * head, which covers its base. Open or winking, just the eye differs.
 */
const head = (winks: boolean): Picture => framed(230, 150,
  solid(path('M82 -30L108 -18L80 -12Z', '#FFB02E'), line('M84 -21L100 -19', '#B5620A', 2.4), { border: 2.8 }) +
    solid(path(BIRD.head, [LIGHT, DARK]) + path('M48 -50Q40 -66 28 -64Q36 -58 36 -46Z', LIGHT), oval(72, -14, 12, 9, '#fff') + oval(56, -12, 8, 5, '#FF7F9A', 'opacity="0.75"'), { border: 3 }) +
    (winks ? line('M58 -28Q64 -36 70 -28', '#fff', 4) : disc(65, -29, 7.6, '#fff') + disc(67, -28.5, 4.6, INK) + disc(65.4, -30.6, 1.6, '#fff')));

/** Carried in the beak by whoever has brought him to that lantern. */
const lamp = (color: string): Picture => framed(100, 110,
  glow(0, 0, 50, color, 0.8) + solid(line('M0 -24V-12', '#FFC02E', 3) + oval(0, 4, 15, 16, ['#FFFFFF', color]) + box(-7, -14, 14, 5, 2, GOLD) + box(-7, 18, 14, 5, 2, GOLD), '', { border: 2.6 }));

/**
 * A star with four points: the curves bend to within 2 of the centre, which pinches the sides. For
 * 14, 30 and size 17 the points are 14, 13 and 31, 30 and 14, 47 and -3, 30.
 */
const twinkle = (x: number, y: number, size: number): string =>
  path(`M${x} ${y - size}Q${x + 2} ${y - 2} ${x + size} ${y}Q${x + 2} ${y + 2} ${x} ${y + size}Q${x - 2} ${y + 2} ${x - size} ${y}Q${x - 2} ${y - 2} ${x} ${y - size}Z`, '#fff');
/**
 * Stars on and near the outline of the bird. Even positions get size 17 and odd ones 13, so the
 * outermost points reach -117 and 119, just inside the 240 of the frame. A star set further out
 * would be cut.
 */
const DOTS = [[-100, -18], [-34, 52], [14, 30], [106, -18], [62, -54], [-42, -8]] as const;
/** A bird that hasn't come yet. */
const constellation = framed(240, 160,
  group(path(`${BIRD.tail}${BIRD.body}${BIRD.wing}${BIRD.head}M80 -30L106 -18L78 -12Z`, '#4A4FA8', 'stroke="#DCEBFF" stroke-opacity="0.5" stroke-width="2"'), { opacity: 0.9 }) + DOTS.map(([x, y], i) => twinkle(x, y, i % 2 ? 13 : 17)).join(''));
/**
 * The icon named by the caller is added last and apart from the outlined lantern, so it lies on
 * top of it.
 */
const lantern = (icon: string): Picture => framed(130, 130,
  glow(0, 0, 62, '#9AC0FF', 0.5) + solid(oval(0, 0, 31, 29, ['#8FA0E0', '#5A62B0']) + box(-14, -35, 28, 8, 3, '#B9C4F2') + box(-14, 27, 28, 8, 3, '#B9C4F2'), '', { border: 3 }) + thing(icon, 0, 0, 38));

/**
 * One line up the sky, from beyond the left edge at the bottom to 520, 220.
 */
const STREAM = 'M-40 1120C120 1060 620 1090 700 940C740 820 40 860 20 720C10 580 500 630 640 490C700 430 600 310 520 220';
/**
 * Seven strokes of the stream, from 230 down to 25 wide, lie on each other at 0.045 opacity. The
 * rim shows one of them and the middle all seven, about 0.28 together, which gives a soft edge
 * without a blur. The stars follow, and the ground and houses come last to cover the stream's
 * lower end.
 */
const sky: Picture = {
  width: 720, height: 1600, density: 1,
  body:
    box(0, 0, 720, 1600, 0, ['#151748', '#2A2A7E', '#5A3F9E', '#C86A9A', '#FFB08A']) + [230, 195, 160, 125, 90, 55, 25].map((width, i) => line(STREAM, ['#8FC6FF', '#B9A8FF', '#FFD9F6'][i % 3]!, width, 'opacity="0.045"')).join('') +
    times(180, (i) => disc(between(i, 3, 0, 720), between(i, 5, 20, 1080), between(i, 7, 0.8, 3), ['#fff', '#BFE0FF', '#FFD9F0'][i % 3]!, `opacity="${between(i, 11, 0.25, 1).toFixed(2)}"`)) +
    box(0, 1160, 720, 440, 0, ['#3A2A6A', '#221A4E']) + hazy(houses(1170, 104, 192, ['#4A347E', '#3A2A6A'], '#FFD36A', 8, -40), 0.6),
};
/**
 * The glow of 228 almost fills the 230 from the centre to the edge, so it fades out before the
 * frame cuts it.
 */
const moon = framed(460, 460,
  glow(0, 0, 228, '#FFF0B0', 0.9) + solid(disc(0, 0, 96, ['#FFFBE0', '#FFE39A']), disc(-34, 30, 16, '#F2C874', 'opacity="0.6"') + disc(44, 40, 11, '#F2C874', 'opacity="0.6"') + disc(40, -40, 14, '#F2C874', 'opacity="0.5"'), { border: 4, light: 'litBig' }));
const scroll = framed(330, 116,
  solid(path('M-154 -26Q-154 -48 -128 -48H128Q154 -48 154 -26L138 26Q134 44 110 44H-110Q-134 44 -138 26Z', ['#FF8A6A', '#E8324E', '#B01F44']) + box(-104, -56, 208, 14, 6, GOLD) + box(-94, 38, 188, 12, 6, GOLD),
    line('M-90 -40Q-104 -2 -84 36M90 -40Q104 -2 84 36', '#FFC83A', 3, 'opacity="0.7"'), { border: 4, light: 'litHead' }));

/** The carpet from each bird to the next, the first from the edge, on a screen of 720 × 1280. */
const ROAD = [
  'M-30 774C60 774 70 774 84 776', 'M84 776C140 782 180 792 250 792', 'M250 792C300 792 360 786 416 780', 'M416 780C480 772 530 760 578 746', 'M578 746C690 700 720 580 600 574L566 572',
  'M566 572C500 574 440 596 372 600', 'M372 600C300 602 250 590 196 584', 'M196 584C20 570 10 430 84 420', 'M84 420C150 414 200 404 266 400', 'M266 400C330 396 380 386 430 376',
];
/**
 * The window of the screen that the carpet pictures show, 340 to 820. The road keeps between 376
 * and 792, so even its 25 wide stroke fits; a new stretch has to stay inside as well.
 */
const [ROAD_TOP, ROAD_HEIGHT] = [340, 480];
/**
 * ROAD is in screen coordinates, and the shift by -ROAD_TOP brings it into the picture, so y = 792
 * becomes 452. Placed at ROAD_TOP, the pictures join, because a stretch starts where the one
 * before it ended. The three strokes leave bands of 3.5 on both sides.
 */
const carpet = (road: string): Picture => ({ width: 720, height: ROAD_HEIGHT, density: 1.3, body: group(line(road, INK, 25) + line(road, '#FFC83A', 18) + line(road, '#E8324E', 11), { y: -ROAD_TOP }) });

/**
 * The ten stretches become carpet_0 to carpet_9 in walking order, so the order of ROAD matters.
 * The last map adds the folder to the key and leaves the picture as it is.
 */
export const MAGPIES: Record<string, Picture> = Object.fromEntries(Object.entries({
  sky, moon, scroll, body, wing, head_0: head(false), head_1: head(true), constellation,
  lamp_1: lamp('#F2486A'), lamp_2: lamp('#9C62EC'), lamp_3: lamp('#3D9FF0'), lamp_4: lamp('#4FBF35'),
  lantern_1: lantern('wrapped-gift'), lantern_2: lantern('scroll'), lantern_3: lantern('shopping-bags'), lantern_4: lantern('four-leaf-clover'),
  ...Object.fromEntries(ROAD.map((road, i) => [`carpet_${i}`, carpet(road)])),
}).map(([name, picture]) => [`activity/new_ui/348/${name}`, picture]));
