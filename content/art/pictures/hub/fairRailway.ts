/*
 * Draws the pieces of a winding railway and the mountains behind it. Straight rails and bends come
 * from one track function, so their layers have the same widths where they meet, and PITCH and BED
 * fix where the ends lie. Rail, bend, platform and lamp come in a lit and an unlit version of
 * equal size, to be exchanged without a shift. The landscape is stacked from far to near out of
 * translucent shapes, with no ground of its own.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, radiant, svg } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

/** Rising targets: a mountain railway above the fair winds from stop to stop. */

/** From stop to stop, and how thick the track is. */
const PITCH = 152;
/**
 * The height of a straight piece and the width of the lit glow. The ink edge is 40 wide, which
 * leaves 2 of glow on either side.
 */
const BED = 44;

/** Two rails on their sleepers, seen from above; golden where the wagon has been. */
function track(d: string, isLit: boolean): string {
  // A dash of 7 and a gap of 12 repeat after 19, exactly the width of a straight rail, so rails
  // laid end to end keep their sleepers evenly spaced.
  const sleepers = (width: number, color: string): string => line(d, color, width, 'stroke-dasharray="7 12" style="stroke-linecap:butt"');
  // Flat ends, so that no cap sticks out over the next piece. As a style it outranks a linecap
  // attribute.
  const butt = 'style="stroke-linecap:butt"';
  // One path stroked again and again, narrower each time. Of the coloured 17 the ink of 10 leaves
  // 3.5 on each side: those are the rails. The last two strokes bring back ground and sleepers
  // between them.
  return (isLit ? line(d, '#FFC65A', BED, `opacity="0.3" ${butt}`) : '') + line(d, INK, 40, butt) + line(d, '#33244F', 33, butt) + sleepers(33, '#8A6A5A') +
    line(d, isLit ? '#7A3F10' : INK, 22, butt) + line(d, isLit ? '#FFD95A' : '#9F93CE', 17, butt) + line(d, INK, 10, butt) + line(d, '#33244F', 7, butt) + sleepers(7, '#8A6A5A');
}
const rail = (isLit: boolean): Picture => ({ width: 19, height: BED, body: track(svg`M0 ${BED / 2}H19`, isLit) });
/**
 * A half circle with a radius of 76, bulging to the right. Its ends lie 22 from the top and the
 * bottom, the midline of a rail, and are one PITCH apart. A bend to the left has to be mirrored.
 */
const bend = (isLit: boolean): Picture => ({
  width: PITCH / 2 + BED / 2, height: PITCH + BED,
  body: track(svg`M0 ${PITCH + BED / 2}A${PITCH / 2} ${PITCH / 2} 0 0 0 0 ${BED / 2}`, isLit),
});

const platform = (fill: readonly string[]): Picture => ({
  width: 488, height: 22, body: solid(box(3, 3, 482, 16, 6, fill), line('M12 6.500H476', '#fff', 3, 'opacity="0.5"'), { border: 2.8 }),
});

/**
 * The group puts the foot of the post at 75, 164. Lit or not, the shapes are the same; colours and
 * glow differ.
 */
const lamp = (isLit: boolean): Picture => ({
  width: 150, height: 170, density: 1.5,
  body: (isLit ? glow(75, 80, 74, '#FFD27A') : '') + group(solid(
    box(-3.5, -72, 7, 72, 3, isLit ? '#8A5634' : '#5E5288') + path('M-13 -98H13L8 -70H-8Z', isLit ? ['#FFFBE0', '#FFC24A'] : '#6A5F9C') +
      path('M-19 -96Q0 -116 19 -96Z', isLit ? '#E0483E' : '#544A84'), '', { border: 2.6 },
  ), { x: 75, y: 164 }),
});

const paw = (x: number, y: number, color: string): string =>
  oval(x, y + 4, 7, 6, color) + each([[-9, -2], [-3.5, -8], [3.5, -8], [9, -2]], (dx: number, dy: number) => disc(x + dx, y + dy, 3, color));

/** The way ends below a banner among fireworks. */
const goal: Picture = {
  width: 200, height: 190, density: 1.5,
  body: glow(100, 110, 95, '#FF9CC8', 0.7) + times(9, (i) => {
    // Nine sparks fan out from about 14 to 166 degrees, evenly about the vertical. The minus turns
    // them upwards, as y grows downwards.
    const angle = -Math.PI * (0.08 + i * 0.105);
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    return line(svg`M${100 + x * 46} ${104 + y * 40}L${100 + x * 66} ${104 + y * 58}`, ['#FFE27A', '#FF8AB8', '#8FE9FF'][i % 3]!, 5);
  }) + solid(box(56, 94, 8, 86, 3, GOLD) + box(136, 94, 8, 86, 3, GOLD), '', { border: 2.8 }) +
    solid(path('M48 82H152V118Q100 134 48 118Z', ['#FF7A8A', '#D0284A']), paw(100, 104, '#FFF3D9'), { border: 3 }),
};

/** Its colour is that of the activity, so it comes white. */
const wagon: Picture = {
  width: 130, height: 70,
  body: solid(path('M10 14H120L113 56H17Z', ['#FFFFFF', '#F0F0F0', '#C4C4C4']), '', { border: 3.4 }),
};
/**
 * On the wagon's canvas size, so that the two can lie on each other. Kept apart, the gold is not
 * coloured along with the white body.
 */
const undercarriage: Picture = {
  width: 130, height: 70,
  body: solid(box(7, 8, 116, 11, 5, GOLD), '', { border: 3 }) + each([[35], [95]], (x: number) => solid(disc(x, 56, 11, GOLD), disc(x, 56, 4.5, '#8A4B12'), { border: 3 })),
};

/** Shades only: the page's colours shine through. */
const HEIGHT = 820;
const ridge = (base: number, rise: number, salt: number, opacity: number): string => {
  // Nine arcs of 90 reach to 810. The control point sits 22 into each, not in the middle, so the
  // hills lean. The second draw uses another salt to be independent of the first.
  const tops = times(9, (i) => svg`Q${i * 90 + 22} ${base - rise * between(i, salt, 0.3, 1.2)} ${i * 90 + 90} ${base + between(i, salt + 9, -12, 14)}`);
  // Closed along the picture's foot, so that nearer ridges lie over farther ones and darken them.
  return path(`M0 ${HEIGHT}V${base}${tops}V${HEIGHT}Z`, '#120A30', `opacity="${opacity}"`);
};
/**
 * Drawn in full white and faded later as one group, so crossing spokes don't show up brighter.
 */
const wheel = times(12, (i) => {
  const angle = (i / 12) * Math.PI * 2 + 0.1;
  const [x, y] = [486 + Math.cos(angle) * 196, 372 + Math.sin(angle) * 196];
  // The cabin is placed at the rim point without being turned, so it hangs upright wherever it is
  // on the wheel.
  return line(svg`M486 372L${x} ${y}`, '#fff', 4) + box(x - 13, y, 26, 22, 8, '#fff') + disc(x, y, 5.5, ['#FFD76A', '#FF9CB8', '#8FE9FF'][i % 3]!);
}) + line('M486 372L388 666M486 372L584 666', '#fff', 11) + disc(486, 372, 196, 'none', 'stroke="#fff" stroke-width="8"') + disc(486, 372, 160, 'none', 'stroke="#fff" stroke-width="4"');
const town = times(11, (i) => {
  // Houses stand 70 apart but are 72 wide, so there is no slit between them.
  const [x, tall] = [i * 70 - 20, between(i, 5, 40, 84)];
  // Four windows in two columns and two rows: w % 2 gives the column, half of w rounded down the
  // row. A window shines when its scattered number exceeds 0.4.
  return path(svg`M${x - 6} ${730 - tall}L${x + 30} ${706 - tall}L${x + 66} ${730 - tall}V760H${x - 6}Z`, '#1A1038') +
    times(4, (w) => box(x + 10 + (w % 2) * 26, 738 - tall + Math.floor(w / 2) * 22, 11, 13, 2, '#FFD76A', `opacity="${scatter(i, w + 2) > 0.4 ? 0.95 : 0.2}"`));
});
/**
 * Stars lie at heights from 130 to 480. The order is from far to near: the last ridge is painted
 * after the town and veils the feet of the houses.
 */
const mountain: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: times(40, (i) => disc(scatter(i, 3) * WIDTH, between(i, 7, 130, 480), between(i, 9, 0.8, 2.4), '#fff', `opacity="${between(i, 4, 0.25, 0.8).toFixed(2)}"`)) +
    group(wheel, { opacity: 0.13 }) + ridge(390, 90, 1, 0.18) + ridge(540, 80, 2, 0.3) + group(town, { opacity: 0.8 }) + ridge(710, 46, 3, 0.6),
};

export const FAIR_RAILWAY: Record<string, Picture> = {
  'activity/new_ui/hub/mountain': mountain,
  'activity/new_ui/hub/rail': rail(false),
  'activity/new_ui/hub/rail_lit': rail(true),
  'activity/new_ui/hub/bend': bend(false),
  'activity/new_ui/hub/bend_lit': bend(true),
  'activity/new_ui/hub/platform': platform(['#9C8CD4', '#63549F']),
  'activity/new_ui/hub/platform_lit': platform(['#FFD9A0', '#C07C42']),
  'activity/new_ui/hub/lamp': lamp(false),
  'activity/new_ui/hub/lamp_lit': lamp(true),
  'activity/new_ui/hub/goal': goal,
  'activity/new_ui/hub/wagon': wagon,
  'activity/new_ui/hub/undercarriage': undercarriage,
  'activity/new_ui/hub/due': { width: 640, height: 180, density: 1, body: oval(320, 90, 318, 88, radiant('#FFE9A0/0.9', '#FFE9A0/0.22/0.6', '#FFE9A0/0')) },
};
