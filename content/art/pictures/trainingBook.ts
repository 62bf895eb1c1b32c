/*
 * Draws the training book's folded page, the desk below it, and the footprints, stickers and notes
 * that go on it. The page stacks one panel for each entry of FOLDS and then paints the scenery
 * over the whole. Things that should look like stuck-on paper go through one helper that adds a
 * white rim and a shadow, while places not yet reached get a flat dashed outline instead. The
 * pictures are made once, when the module loads, and are collected under their names at the end.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, star, within } from '#content/art/draw/shapes';

/** A leporello that goes from day to night, and is filled with stickers. */

const WIDTH = 720;
/**
 * Height of one panel; four of them make a page of 900.
 */
const FOLD = 225;
const INK = '#3B2236';

type Fold = { sky: [string, string]; far: string; near: string };
const FOLDS: Fold[] = [
  { sky: ['#8FDCE8', '#C8F4D0'], far: '#9BE3B0', near: '#78D29E' },
  { sky: ['#FFE0A8', '#FFB08A'], far: '#FF9E7A', near: '#EC7C8C' },
  { sky: ['#E58FB4', '#A878D8'], far: '#9468C8', near: '#7F58B8' },
  { sky: ['#6A62C8', '#4A409E'], far: '#564CB2', near: '#453A98' },
];
/**
 * Inset of the paper at a crease, counted from the top: 34 at even ones, 8 at odd ones. A panel
 * ends with the inset of the next number, which is where its neighbour begins, so the zigzag sides
 * join without a step.
 */
const edge = (fold: number): number => (fold % 2 ? 8 : 34);

/** Paper cut out with its white rim; it throws a shadow on the page. */
function cutout(shape: string, detail = ''): string {
  // The shape is painted twice, first as the shadow and then as the paper above it. The opacity
  // sits on the surrounding group, so overlapping parts of the shadow do not darken each other.
  return `<g opacity="0.25" transform="translate(5 7)">${solid(shape, '', { border: 3, ink: '#2A0F3A' })}</g>${solid(shape, detail, { border: 4, ink: '#FFFFFF' })}`;
}

/**
 * Its foot is at the origin, so x and y say where the tree stands and scaling leaves it on the
 * ground. At scale 0.9 the crown reaches about 83 above that point.
 */
const tree = (x: number, y: number, scale: number, color: string): string => group(
  cutout(
    box(-6, -22, 12, 22, 2, '#A86A4A') + path('M0 -92C28 -92 40 -64 30 -52C44 -40 30 -18 0 -18C-30 -18 -44 -40 -30 -52C-40 -64 -28 -92 0 -92Z', color),
    disc(-10, -66, 9, shade(color, 0.3)),
  ), { x, y, scale });

const cottage = (x: number, y: number, scale: number, wall: string, roof: string): string => group(
  cutout(
    box(-34, -52, 68, 52, 2, wall) + path('M-46 -48Q-20 -56 0 -92Q20 -56 46 -48Z', roof),
    box(-22, -36, 16, 18, 3, '#FFF3B0') + box(6, -32, 18, 32, 8, shade(wall, -0.35)),
  ), { x, y, scale });

function fold({ sky, far, near }: Fold, index: number): string {
  const [top, low] = [index * FOLD, (index + 1) * FOLD];
  // For index 1 this runs from y 225, with an inset of 8, to y 450, with an inset of 34.
  const paper = `M${edge(index)} ${top}H${WIDTH - edge(index)}L${WIDTH - edge(index + 1)} ${low}H${edge(index + 1)}Z`;
  // The hills start at -20 and end at 760, beyond both sides of the page; the paper's outline cuts
  // them off later. The near range follows the far one so that it covers its foot.
  const hills = path(`M-20 ${low}V${low - 120}Q130 ${low - 190} 300 ${low - 96}Q500 ${low - 20} 760 ${low - 140}V${low}Z`, far) +
    path(`M-20 ${low}V${low - 50}Q130 ${low - 100} 340 ${low - 44}Q520 ${low} 760 ${low - 70}V${low}Z`, near);
  // Even folds list the dark tint first and the light one last, odd folds the reverse. Neighbours
  // therefore meet light to light or dark to dark, which makes the paper seem to bend at the
  // crease.
  const light = index % 2 ? ['#fff/0.3', '#fff/0/0.3', '#4A1A5A/0/0.6', '#4A1A5A/0.36'] : ['#4A1A5A/0.2', '#4A1A5A/0/0.3', '#fff/0/0.75', '#fff/0.3'];
  return path(paper, '#FFFDF5', `stroke="${INK}" stroke-width="6" stroke-linejoin="round"`) +
    within(paper, box(0, top, WIDTH, FOLD, 0, sky) + hills + box(0, top, WIDTH, FOLD, 0, light)) +
    line(`M${edge(index)} ${top}L${edge(index + 1)} ${low}M${WIDTH - edge(index)} ${top}L${WIDTH - edge(index + 1)} ${low}`, '#fff', 6);
}

function page(): Picture {
  // Positions count from the top of the whole page, not of a fold. They don't follow a change of
  // FOLD, so a tree at y 440 would then stand on another panel.
  const scenery =
    disc(630, 60, 38, '#FFE27A', 'stroke="#fff" stroke-width="6"') +
    each([[82, 214, 0.9, '#4FBF8A'], [660, 212, 0.8, '#3EA878'], [330, 440, 0.84, '#F2903E'], [640, 436, 0.8, '#F2B13E'], [66, 664, 0.8, '#B86ACB'], [500, 660, 0.7, '#8A6ADA']], tree) +
    each([[300, 90, 0.7, '#FFE9C4', '#E8483E'], [70, 428, 0.9, '#FFF3D9', '#3D8FE0'], [646, 630, 0.9, '#FF9EB0', '#8A52DE'], [330, 880, 0.8, '#9A8AE8', '#3FA9AE'], [640, 876, 0.9, '#8A7ADA', '#E8483E']], cottage) +
    each([[60, 720], [420, 706], [560, 770], [250, 760], [690, 800], [120, 850]], (x, y) => path(star(x, y, 11, 4, 0.3), '#FFF3C4'));
  return { width: WIDTH, height: FOLD * FOLDS.length, density: 1, body: FOLDS.map(fold).join('') + scenery };
}

/** Below the book. */
function desk(): Picture {
  const boards = Array.from({ length: 9 }, (_, i) => line(`M${i * 90} 0V1680`, '#2F1840', 4, 'opacity="0.5"')).join('');
  return { width: WIDTH, height: 1680, density: 1, body: box(0, 0, WIDTH, 1680, 0, ['#6A3F5E', '#4A2A58']) + boards };
}

/** A footprint, golden where the summoner has been. */
function step(fill: [string, string], ink: string): Picture {
  const toes = each([[-9, -7], [-3, -13], [5, -13], [11, -7]], (x, y) => oval(x, y, 3.6, 4.6, fill));
  // The shift centres sole and toes: they span -12.6 to 14.6 across, which becomes 4.4 to 31.6 and
  // leaves room for the ink within 36.
  return { width: 36, height: 36, body: group(solid(oval(1, 4, 9, 7.5, fill) + toes, '', { border: 2, ink }), { x: 17, y: 20 }) };
}

/**
 * Each key is both the emblem's name and the end of a picture name, so a new entry needs an emblem
 * called the same and adds two pictures.
 */
const SIGN_COLORS: Record<string, string> = { broadsword: '#F2603E', hearts: '#E5477F', shield: '#3D8FE0', bullseye: '#8A52DE' };

/** What a place gives: a bright sticker once it is learned, before that only its print. */
function attributeSticker(sign: string, isPrint: boolean): Picture {
  const gleam = group(oval(0, 0, 20, 9, '#fff', 'opacity="0.35"'), { x: -13, y: -22, turn: -28 });
  // The print goes without the cutout, so it has neither shadow nor white rim and looks flat on
  // the page.
  const body = isPrint
    ? disc(0, 0, 40, '#FFF8EA', 'stroke="#7A6A92" stroke-width="4" stroke-dasharray="9 8"') + emblem(sign, 0, 0, 52, '#A79ABA')
    : cutout(disc(0, 0, 40, SIGN_COLORS[sign]!), gleam) + emblem(sign, 0, 0, 54);
  // Set a little left of and above the middle, because the shadow falls 5 to the right and 7 down:
  // 49 + 40 + 7 = 96 stays within 104.
  return { width: 104, height: 104, body: group(body, { x: 50, y: 49 }) };
}

/** What teaches a skill has a sticker with spikes. */
function skillSticker(isPrint: boolean): Picture {
  // The notches go in to 0.87 of the radius, about 50 of 58, so the spikes stay short and leave a
  // broad middle free.
  const shape = star(0, 0, 58, 14, 0.87);
  const body = isPrint ? path(shape, '#FFF8EA', 'stroke="#7A6A92" stroke-width="4" stroke-dasharray="9 8"') : cutout(path(shape, ['#FFE27A', '#FFB321']));
  return { width: 136, height: 136, body: group(body, { x: 66, y: 65 }) };
}

/** A note that sticks out of the book. */
function note(color: string): Picture {
  // The lower right corner is rounded off while the shadow beneath keeps its full corner, so the
  // paper seems to lift there.
  const paper = path('M-64 -40H64V32Q62 42 50 44H-64Z', [shade(color, 0.35), color], `stroke="${shade(color, -0.5)}" stroke-width="4" stroke-linejoin="round"`);
  return { width: 140, height: 112, body: group(path('M-64 -40H64V44H-64Z', '#2A0F3A', 'opacity="0.3" transform="translate(4 7)"') + paper + box(-26, -52, 52, 22, 2, '#fff', 'opacity="0.65"'), { x: 68, y: 58 }) };
}

export const TRAINING_BOOK: Record<string, Picture> = {
  'summoner/new_ui/page': page(),
  'summoner/new_ui/desk': desk(),
  'summoner/new_ui/step': step(['#FFF3B0', '#FFB321'], '#8A4A10'),
  'summoner/new_ui/step_to_come': step(['#FFFDF5', '#E4DAF0'], '#7A6A92'),
  /** Lies below every skill's sticker. */
  'summoner/new_ui/auto/zjpy_img_gongji': { width: 104, height: 104, body: glow(52, 52, 50, '#FFFDF5', 0.9) },
  'summoner/new_ui/skill_sticker': skillSticker(false),
  'summoner/new_ui/skill_print': skillSticker(true),
  ...Object.fromEntries(Object.keys(SIGN_COLORS).flatMap((sign) => [
    [`summoner/new_ui/auto/destinyAttrs/${sign}`, attributeSticker(sign, false)],
    [`summoner/new_ui/auto/destinyAttrs/${sign}2`, attributeSticker(sign, true)],
  ])),
  'summoner/new_ui/note_yellow': note('#FFD45A'),
  'summoner/new_ui/note_blue': note('#7FD0F5'),
};
