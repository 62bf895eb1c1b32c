/*
 * Builds the six fishing backdrops and a small postcard cut from each of them. The helpers return
 * pieces of SVG text, GROUNDS joins these into a shore and a deep with colours for every place,
 * and scenery stacks them with light, foam and glints into one tall picture. postcard then shrinks
 * and clips that same finished picture, so a change to a ground shows in both. All of it is
 * computed once, when the module loads, and leaves through GROUND_PICTURES.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, ring, star, svg, within, type Fill } from '#content/art/draw/shapes';
import { MORE, WIDTH } from '#content/art/places/Place';
import { coral, seaweed } from '#content/art/places/growth';
import { cloudAt, houses, moon, stars } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** The water begins here on a screen of 1280, whose lower part belongs to the tackle box. */
const SURFACE = 480;
/**
 * The line around which the edge of the bed sways: the curve in scenery runs between about 963 and
 * 1026. Plants are rooted 10 to 20 below it and stones end 26 below it, roughly following those
 * dips.
 */
const BED = 1000;

/**
 * Describes one place by its colours and by SVG text that is already put together. Within shore
 * and deep, what is joined later lies in front.
 */
type Ground = {
  sky: readonly string[];
  /** Above the water, and what stands on its bed. */
  shore: string;
  water: readonly string[];
  foam: string;
  bed: readonly [string, string];
  /**
   * Painted over the water and the bed. The pond keeps its lily pads here, although they float at
   * 492 to 506, because the water would cover them if they were part of the shore.
   */
  deep: string;
  /**
   * Strength of the light shafts where they enter the water. It is 0.3 when left out, and the
   * grounds that set it go from 0.16 in the darkest place to 0.45 in the icy one.
   */
  beams?: number;
};

/**
 * Gives an open path of equal arcs that each end at the height where they began. A quadratic curve
 * reaches only half the offset of its control point, so a high of 20 makes dips of 10 below y. A
 * step of 62 needs ceil(780 / 62) = 13 arcs, which run from -20 to 786. Since the path is left
 * open, scenery can both stroke it and close it into the filled foam.
 */
const wave = (y: number, step: number, high: number): string => svg`M-20 ${y}` + svg`q${step / 2} ${high} ${step} 0`.repeat(Math.ceil(780 / step));

/**
 * Draws in coordinates whose 0 is MORE below the top of the picture, so the sky may start at -MORE
 * and the water ends at 1280 + MORE. The last group moves everything down by MORE, which is why
 * the height holds it twice.
 */
function scenery({ sky, shore, water, foam, bed, deep, beams = 0.3 }: Ground): Picture {
  // Five shafts, each 70 wide at the surface and 140 wide at the bottom, leaning left. The i * 16
  // makes the later ones lean less: the left edge of the first moves by 200, that of the last by
  // 136. They end 60 below BED, where the bed painted afterwards hides their ends.
  const light = [60, 200, 350, 490, 620].map((x, i) => path(svg`M${x} ${SURFACE}H${x + 70}L${x - 60 + i * 16} ${BED + 60}H${x - 200 + i * 16}Z`, [`${foam}/${beams}`, `${foam}/0`])).join('');
  // Specks between 560 and BED. Each property gets another second number for between, so that
  // place, size and opacity do not share one.
  const motes = times(30, (i) => disc(between(i, 11, 0, WIDTH), between(i, 23, 560, BED), between(i, 5, 2, 6), foam, svg`opacity="${between(i, 3, 0.12, 0.45)}"`));
  const glints = times(12, (i) => box(between(i, 7, 0, 660), between(i, 17, 506, 560), between(i, 29, 30, 80), 4, 2, foam, 'opacity="0.45"'));
  // The order is the depth. The water starts 6 above SURFACE and covers whatever of the shore or
  // sky reaches below that, so the shore needs no exact lower edge. The bed comes after the light,
  // deep stands in front of the bed, and the foam line runs over deep, so it also crosses things
  // that float at the surface.
  const body =
    box(0, -MORE, WIDTH, SURFACE + 30 + MORE, 0, sky) + shore +
    box(0, SURFACE - 6, WIDTH, 1280 + MORE - SURFACE + 6, 0, water) + light +
    path(`M-10 ${BED + 20}Q120 ${BED - 40} 260 ${BED + 6}T520 ${BED - 10}T730 ${BED + 10}V${1280 + MORE}H-10Z`, bed) + deep + motes +
    path(`${wave(SURFACE, 62, 20)}V520H-20Z`, [`${foam}/0.8`, `${foam}/0`]) + line(wave(SURFACE, 62, 20), '#F6FFFD', 7) + glints;
  return { width: WIDTH, height: 1280 + MORE * 2, density: 1, body: group(body, { y: MORE }) };
}

/**
 * The cord goes from 24 to 14 above the centre and so just meets the body, whose top is 15 above
 * it. Whoever hangs a lantern has to put its centre a little over 20 below the rope.
 */
const lantern = (x: number, y: number, color: string): string =>
  glow(x, y, 46, color, 0.7) + line(`M${x} ${y - 24}V${y - 14}`, '#5A2F3A', 3) + solid(oval(x, y, 12, 15, [color, '#E0603E']), line(`M${x - 5} ${y - 12}Q${x - 9} ${y} ${x - 5} ${y + 12}M${x + 5} ${y - 12}Q${x + 9} ${y} ${x + 5} ${y + 12}`, '#A83A3A', 1.6), { border: 2 });
/**
 * The control point lies 2 * sag down because the curve only goes half as far. The lanterns follow
 * with sag * 4 * part * (1 - part), which is 0 at the ends and sag in the middle, plus 22 for the
 * cord. With y 372, sag 16 and 8 lanterns, the first has part 0.0625 and hangs at x 45, y about
 * 396.5. Colours repeat in turn, so the list must not be empty.
 */
const chain = (y: number, sag: number, count: number, colors: readonly string[]): string =>
  line(`M-20 ${y}Q360 ${y + sag * 2} 740 ${y - 20}`, '#4A2A50', 3.4) +
  times(count, (i) => { const part = (i + 0.5) / count; return lantern(part * 720, y - part * 20 + sag * 4 * part * (1 - part) + 22, colors[i % colors.length]!); });

/**
 * The y is absolute, not an offset from the bed, so a caller that passes its own has to start from
 * BED.
 */
const grass = (x: number, y = BED + 16, scale = 0.62): string => group(seaweed, { x, y, scale });
const reef = (x: number, y = BED + 16, scale = 0.6): string => group(coral, { x, y, scale });
/**
 * The height follows from the width while the foot stays at BED + 26: a stone 90 wide passes 0.42
 * * 90, about 38, above BED in its middle.
 */
const stone = (x: number, wide: number, colors: Fill): string =>
  solid(path(svg`M${x} ${BED + 26}Q${x + wide * 0.1} ${BED - wide * 0.4} ${x + wide * 0.5} ${BED - wide * 0.42}Q${x + wide * 0.95} ${BED - wide * 0.36} ${x + wide} ${BED + 26}Z`, colors), '', { border: 3, ink: '#14284A' });

/**
 * The outline starts at the centre, goes out to the left, round over the top and the bottom, and
 * closes back to the centre. The two left ends differ in height, at -0.05 and +0.07 of the width,
 * and that leaves the notch of a lily leaf.
 */
const pad = (x: number, y: number, wide: number, color = '#5FB85A'): string =>
  solid(path(svg`M${x} ${y}L${x - wide * 0.5} ${y - wide * 0.05}Q${x - wide * 0.4} ${y - wide * 0.2} ${x} ${y - wide * 0.2}Q${x + wide * 0.52} ${y - wide * 0.18} ${x + wide * 0.52} ${y}Q${x + wide * 0.4} ${y + wide * 0.16} ${x} ${y + wide * 0.16}Q${x - wide * 0.3} ${y + wide * 0.15} ${x - wide * 0.44} ${y + wide * 0.07}Z`, color), '', { border: 2.4, ink: '#2A5A3A' });
/**
 * One petal, turned around its foot at 0, 0. The outer pair comes first and the upright petal
 * last, so that the middle lies on top.
 */
const lotus = (x: number, y: number, scale: number): string => group(solid(
  each([[-58, '#F48AB8'], [58, '#F48AB8'], [-30, '#FFB0D0'], [30, '#FFB0D0'], [0, '#FFD6E8']], (turn, color) => group(path('M0 0C-20 -18 -18 -44 0 -60C18 -44 20 -18 0 0Z', color), { turn })), '', { border: 2.4, ink: '#8A3A6A' }), { x, y, scale });
/**
 * Six arcs of 140 run from -20 to 820. Their ends stay within 0.3 of high above y while the
 * control points rise by 0.5 to 1.2 of it, which gives crests with low saddles between them. For y
 * 390 and high 90 the saddles lie between 363 and 390. The foot at SURFACE + 20 disappears behind
 * the water.
 */
const hill = (y: number, high: number, colors: Fill, salt: number): string =>
  path(`M-20 ${SURFACE + 20}V${y}${times(6, (i) => svg`Q${i * 140 + 40} ${y - high * between(i, salt, 0.5, 1.2)} ${i * 140 + 120} ${y - high * between(i, salt + 3, 0, 0.3)}`)}V${SURFACE + 20}Z`, colors);

/**
 * The sign is drawn in screen coordinates and does not move with x, so it has to be placed by hand
 * around x + 61, 438, the middle of the window. The awning reaches from x - 12 to x + 134; stalls
 * 142 apart therefore overlap by 4, and the later one lies in front. Its stripes widen from 14 to
 * 20 and fan out from steps of 28 to steps of 37.
 */
const stall = (x: number, awning: string, sign: string): string =>
  glow(x + 60, 430, 110, '#FFC86A', 0.55) +
  solid(box(x, 392, 122, 92, 4, ['#8A4A3A', '#5A2A3A']), box(x + 10, 418, 102, 40, 4, '#FFD98A') + sign, { border: 3 }) +
  solid(path(`M${x - 12} 396L${x + 6} 352H${x + 116}L${x + 134} 396Z`, awning), times(4, (i) => path(`M${x + 6 + i * 28} 352h14L${x + 6 + i * 37} 396h-20Z`, '#FFF3DC')), { border: 3 });

/**
 * Drawn at its final place, so moving it takes a group around it.
 */
const ship = solid(
  path('M420 470C430 420 470 400 500 404L690 372L700 470Z', ['#8A5A44', '#4A2F3A']) + path('M560 396L548 214L562 212L580 392Z', '#7A4A3A') + path('M650 380L646 280L656 280L664 378Z', '#7A4A3A'),
  path('M470 420L680 388V398L474 430ZM460 446L690 420V428L462 456Z', '#3A2230', 'opacity="0.5"') + path('M560 240Q610 250 612 296Q586 286 566 320Z', '#E8DCC8') + path('M514 420h18v14h-18ZM560 412h18v14h-18Z', '#FFD98A'), { border: 4 });
/**
 * The coins stay outside solid and bring their own stroke, which is thinner than an outline around
 * the chest would be.
 */
const chest = group(solid(path('M-44 0V-30Q-44 -56 -18 -58H22Q46 -56 46 -30V0Z', ['#C9803E', '#7A4528']), box(-44, -34, 90, 8, 0, '#FFD25E') + box(-8, -40, 18, 20, 4, '#FFE98A') + box(-32, -58, 7, 58, 0, '#FFD25E') + box(28, -58, 7, 58, 0, '#FFD25E')) +
  each([[-60, 2], [60, 4], [72, -4], [-74, 6]], (x, y) => disc(x, y, 7, '#FFE27A', 'stroke="#A8641A" stroke-width="2"')), { x: 560, y: BED + 6 });

/**
 * The snow goes up along the same slopes and over the same rounded tip, then returns in a zigzag
 * between 0.58 and 0.72 of the height. Both paths repeat the points at 0.46, 0.5 and 0.54 of the
 * width, and these must stay equal or the tip shows through. With a high of 240 the snow begins
 * 149 above the water.
 */
const mountain = (x: number, wide: number, high: number): string =>
  path(svg`M${x} ${SURFACE}L${x + wide * 0.46} ${SURFACE - high}Q${x + wide * 0.5} ${SURFACE - high - 12} ${x + wide * 0.54} ${SURFACE - high}L${x + wide} ${SURFACE}Z`, ['#BFD4F8', '#7A94D0']) +
  path(svg`M${x + wide * 0.3} ${SURFACE - high * 0.62}L${x + wide * 0.46} ${SURFACE - high}Q${x + wide * 0.5} ${SURFACE - high - 12} ${x + wide * 0.54} ${SURFACE - high}L${x + wide * 0.7} ${SURFACE - high * 0.62}L${x + wide * 0.6} ${SURFACE - high * 0.72}L${x + wide * 0.5} ${SURFACE - high * 0.58}L${x + wide * 0.4} ${SURFACE - high * 0.72}Z`, '#FFFFFF');
/**
 * Rises 128 from its foot before scaling. Each t mirrors the bend before it, so the plume sways
 * right, left and right again.
 */
const steam = (x: number, y: number, scale: number): string => group(line('M0 0q18 -20 0 -44t0 -44t0 -40', '#fff', 16, 'opacity="0.34"'), { x, y, scale });
const floe = (x: number, y: number, wide: number): string =>
  solid(path(svg`M${x} ${y}L${x + 16} ${y - 14}H${x + wide - 20}L${x + wide} ${y}L${x + wide - 16} ${y + 12}H${x + 20}Z`, ['#FFFFFF', '#A8D4F4']), '', { border: 2.6, ink: '#3A6AA0' });

/**
 * Looks to the right, with the lamp in front of its nose. To turn one round, the last ground draws
 * it at 0, 0 and leaves its place to an outer group with scaleX -1; an x given inside that group
 * would be mirrored too and throw it off to the left.
 */
const lampFish = (x: number, y: number, scale: number, color: string): string =>
  group(glow(30, -18, 40, color, 0.9) + path('M26 0C14 -16 -8 -16 -18 -2L-32 -13V13L-18 2C-8 16 14 16 26 0Z', '#1A1440') + line('M10 -10Q20 -28 30 -20', '#1A1440', 3) + disc(30, -18, 5, color) + disc(13, -3, 2.6, color), { x, y, scale });

/**
 * The position in this list becomes the number in the picture names, so a ground put in between
 * renames all that follow. The course in stream.ts is laid out for six.
 */
const GROUNDS: Ground[] = [
  { // The pier at the lane: the town's lanterns on the other side.
    sky: ['#1B2468', '#3F3F9E', '#9A5FB8', '#FF9F8A'], water: ['#3FC0C8', '#1F7FA8', '#1F4A88', '#1B2A60'], foam: '#BFF5E8', bed: ['#4A6AA0', '#2A3A70'],
    shore: stars(60, 300) + moon(548, 176, 62) + cloudAt(190, 250, 0.8, 0.35) + hazy(houses(SURFACE + 6, 78, 78, ['#4A3A8F', '#7A4F96'], '#FFD36A', 10, -30), 0.8) + chain(372, 16, 8, ['#FFB35A', '#FF7A8A', '#FFD98A']),
    deep: grass(40) + grass(684, BED + 20, 0.7) + stone(480, 90, ['#5A7AA8', '#34507F']) + reef(620, BED + 20, 0.5),
  },
  { // The lotus pond on a green morning.
    sky: ['#8FD6E8', '#C9F0DC', '#FFF3C8'], water: ['#7FD8B8', '#3F9F94', '#2A6F7C', '#1F4A60'], foam: '#E8FFE4', bed: ['#6A8A5A', '#3A5A4A'], beams: 0.42,
    shore: glow(520, 240, 260, '#FFFBD8', 0.9) + disc(520, 240, 46, '#FFFDE8') + hazy(hill(390, 90, ['#A8DCC0', '#8FCBB0'], 4), 1.4) + hill(440, 70, ['#7FC08A', '#5FA878'], 9) +
      solid(line('M690 480Q660 380 700 270', '#7A5A3A', 22), '', { border: 3 }) + times(12, (i) => line(svg`M${700 - i * 12} ${270 + (i % 3) * 8}q${-18 - i} ${60 + between(i, 5, 0, 40)} ${-8 - i * 2} ${130 + between(i, 8, 0, 60)}`, i % 2 ? '#6FC05A' : '#8FD86A', 7, 'opacity="0.85"')) + cloudAt(180, 210, 1, 0.8),
    deep: grass(60, BED + 16, 0.8) + grass(650, BED + 18, 0.8) + grass(520, BED + 10, 0.5) + stone(250, 70, ['#8AA07A', '#5A705A']) +
      pad(560, 492, 130) + pad(668, 506, 100, '#4FA85A') + pad(404, 500, 90, '#6FC86A') + lotus(610, 488, 0.9) + lotus(420, 496, 0.6),
  },
  { // Stalls along the river, and what they drop.
    sky: ['#24123F', '#5A1F5A', '#B83A5A', '#FF8A4A'], water: ['#C05A6A', '#6A3F84', '#3A2A6A', '#24184A'], foam: '#FFDCC0', bed: ['#6A4A80', '#3A2A5A'],
    shore: stars(40, 220) + hazy(houses(SURFACE - 20, 96, 130, ['#3A1F4A', '#5A2F5A'], '#FFB84A', 8, -40), 1) + stall(300, '#F2603C', disc(360, 438, 13, '#FF9A6A')) + stall(442, '#3FA38A', disc(502, 438, 13, '#FFFFFF') + disc(502, 438, 6, '#FF7AA0')) + stall(584, '#E8A02A', box(632, 426, 26, 22, 4, '#8A4A2A')) + chain(300, 20, 9, ['#FFD25E', '#FF7A5A', '#FFB0A0']),
    deep: stone(40, 80, ['#8A6AA0', '#5A4480']) + grass(660, BED + 18, 0.7) + group(solid(path('M-40 0H40L30 -34H-30Z', ['#F4F0FF', '#B8A8D8']), line('M-34 -20H34', '#E0405A', 5)), { x: 500, y: BED + 6, turn: -12 }) + line(`M420 ${BED + 8}l50 -26M430 ${BED + 14}l52 -20`, '#D9A86A', 5),
  },
  { // A ship that meant to stay for a night.
    sky: ['#2A4A8A', '#5F7FC0', '#F4B08A', '#FFD98A'], water: ['#4FB8C0', '#2A7A9A', '#1F4F7C', '#14305A'], foam: '#DFFAF0', bed: ['#D9B07A', '#8A6A5A'],
    shore: glow(250, 420, 260, '#FFF0B0', 0.9) + disc(250, 440, 56, ['#FFF8D8', '#FFD27A']) + cloudAt(150, 200, 1, 0.6) + cloudAt(560, 130, 0.8, 0.5) + hazy(hill(450, 26, ['#6F7FB0', '#5A6A9C'], 2), 1) + ship +
      each([[120, 300], [180, 270], [80, 250]], (x, y) => line(`M${x - 14} ${y - 6}q7 -8 14 0q7 -8 14 0`, '#3A3A5A', 4)),
    deep: chest + reef(70, BED + 20, 0.8) + grass(664, BED + 20, 0.8) + group(solid(line('M0 0V-70M-30 -20Q0 12 30 -20M-16 -56H16', '#8A94A8', 12), '', { border: 3 }), { x: 360, y: BED + 2, turn: 24 }),
  },
  { // Half of it boils, half of it is frozen.
    sky: ['#14285A', '#2F5F9A', '#7FC0D8', '#E8F8FF'], water: ['#A8E8F4', '#5FB0DC', '#2F6FB0', '#1F4484'], foam: '#FFFFFF', bed: ['#BFD8F0', '#6A8AC0'], beams: 0.45,
    shore: stars(50, 200) + `<g opacity="0.7">${path('M-20 140Q160 40 340 130T740 90V190Q560 220 360 210T-20 250Z', ['#7FFFC8/0', '#7FFFC8/0.7', '#9A8AFF/0'])}</g>` + mountain(-80, 330, 190) + mountain(180, 300, 240) + mountain(420, 380, 170) +
      steam(420, 470, 1.1) + steam(470, 476, 0.8) + steam(368, 478, 0.7) + floe(560, 486, 150) + floe(390, 492, 84),
    deep: stone(30, 110, ['#D9EEFF', '#8AB0E0']) + stone(600, 90, ['#E8F6FF', '#9ABEE8']) + grass(520, BED + 16, 0.6) +
      times(9, (i) => ring(between(i, 41, 380, 470), 620 + i * 40, between(i, 13, 4, 10), '#fff', 2.4, 'opacity="0.7"')),
  },
  { // Nobody has touched its floor, and some say that somebody looks back.
    sky: ['#05081F', '#14184A', '#2A2A7A', '#4A4AA8'], water: ['#2A4A8A', '#14245A', '#0A1238', '#050820'], foam: '#8FB8FF', bed: ['#0F1638', '#050820'], beams: 0.16,
    shore: stars(140, 460) + glow(360, 330, 300, '#7A8AFF', 0.4) + path('M-20 330Q200 200 420 260T740 120V170Q560 260 420 310T-20 400Z', ['#BFC8FF/0', '#BFC8FF/0.22', '#BFC8FF/0']) + moon(160, 150, 40) + path(star(560, 190, 13, 4, 0.24), '#fff') + path(star(470, 120, 9, 4, 0.24), '#fff'),
    deep: lampFish(120, 760, 1.1, '#7FFFE0') + lampFish(640, 690, 0.8, '#FF9AE0') + group(lampFish(0, 0, 0.9, '#FFE98A'), { x: 600, y: 900, scaleX: -1 }) +
      each([[250, 905], [322, 905]], (x, y) => glow(x, y, 40, '#FFE27A', 0.5) + oval(x, y, 17, 11, '#FFE98A') + oval(x + 3, y, 4, 10, '#0A1238')) +
      times(16, (i) => disc(between(i, 61, 20, 700), between(i, 71, 700, BED), between(i, 19, 2, 4), ['#7FFFE0', '#FF9AE0', '#FFE98A'][i % 3]!, 'opacity="0.8"')),
  },
];

/** What is seen of a ground on its postcard: the strip around the waterline. */
function postcard({ body }: Picture): Picture {
  // The scale shows about 704 by 448 of the big picture. The -142 in the last line makes the strip
  // begin 142 / 0.335, about 424, below its top. That top includes MORE, so changing MORE moves
  // the waterline on the postcards.
  const [wide, high, scale] = [236, 150, 0.335];
  const view = path(`M0 0H${wide}V${high}H0Z`, '#000');
  return { width: wide, height: high, density: 2, body: within(`M8 0H${wide - 8}Q${wide} 0 ${wide} 8V${high - 8}Q${wide} ${high} ${wide - 8} ${high}H8Q0 ${high} 0 ${high - 8}V8Q0 0 8 0Z`, view + group(body, { y: -142, scale })) };
}

/** `fishing/new_ui/ground_1` and `postcard_1` … in the order of the grounds. */
export const GROUND_PICTURES: Record<string, Picture> = Object.fromEntries(GROUNDS.flatMap((ground, index) => {
  // Built once and used twice: the postcard contains the whole body again and only clips it.
  const picture = scenery(ground);
  return [[`fishing/new_ui/ground_${index + 1}`, picture], [`fishing/new_ui/postcard_${index + 1}`, postcard(picture)]];
}));
