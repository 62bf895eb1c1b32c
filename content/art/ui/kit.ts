/*
 * Builds the parts of the user interface, such as panels, buttons, tabs and switches, as `Picture`
 * values with a size, SVG markup and often insets. The insets run left, top, right, bottom and
 * mark the rims around the part that stretches, so they have to change along with radius, border
 * and edge. Most shapes come from `plate` or a few stacked discs, with marks and highlights added
 * last so that they lie on top. The functions keep no state, and the same arguments give the same
 * picture.
 */
import { shade } from '#content/art/draw/color';
import type { Picture } from '#content/art/draw/Picture';
import { plate, type Plate } from '#content/art/draw/plate';
import { box, disc, line, outline as rim, oval, path, star, type Fill } from '#content/art/draw/shapes';
import { BUTTONS, CREAM, OUTLINE, OUTLINE_DARK, QUALITIES, type ButtonColor, type ButtonColors } from '#content/art/ui/palette';

export function panel(fill: Fill = CREAM, outline = OUTLINE, edge = OUTLINE_DARK, seam = '#E2AE6C'): Picture {
  // The colours change from rim to rim only where most of the picture lies between them, in the part that stretches.
  const height = 220;
  const shine = { opacity: 0.9, depth: 4 };
  const ground = plate({
    width: 96,
    height,
    radius: 34,
    border: 7,
    fill,
    line: outline,
    edge: { color: edge, depth: 10 },
    shine,
  });
  // The seam lies 15 inside at the top and the sides. At the bottom it leaves 25, because 10 of
  // that belong to the edge.
  const stitched = rim(15, 15, 66, height - 40, 21, seam, 2.5, 'opacity="0.75"');
  // The lower inset is 10 larger for the depth of the edge. Of the 220, 126 remain to stretch.
  return { width: 96, height, insets: [42, 42, 42, 52], body: ground + stitched };
}

/**
 * The parameter `line` hides the imported function of that name here, so strokes cannot be drawn
 * in this body without renaming it.
 */
const title = (fill: Fill, line: string): string =>
  plate({ width: 72, height: 82, radius: 24, border: 6, fill, line, shine: { opacity: 0.75, depth: 3 }, gloss: 0.22 });

/** The plate that bears the name of a screen. */
export function titlePlate(fill: Fill = ['#FFB06A', '#F0662B'], outline = '#7A2E12'): Picture {
  return { width: 72, height: 82, insets: [30, 30, 30, 30], body: title(fill, outline) };
}

/** What looks out behind the plate of a title: the folded ends of its ribbon. */
export function ribbon(fill = '#AC4A1F', outline = '#7A2E12'): Picture {
  // Two ends mirrored around x = 71, the middle of 142, each with a notch 21 from its outer side.
  const ends = 'M3 3H66V57H3L21 30ZM139 3H76V57H139L121 30Z';
  const body =
    path(ends, fill, `stroke="${outline}" stroke-width="5" stroke-linejoin="round"`) + path('M54 3H88V57H54Z', outline);
  // Only the 26 in the middle stretch sideways, so the notches keep their shape.
  return { width: 142, height: 60, insets: [58, 0, 58, 0], body };
}

function roundButton(edge: string, fill: Fill, mark: string): Picture {
  // The lowest disc sits 3 deeper than the two above it, which shows as a thick lower edge and
  // reaches exactly to 72. Marks are drawn for a face centred on 36, 35.
  const button = disc(36, 38, 34, edge) + disc(36, 35, 34, '#fff') + disc(36, 35, 28.5, fill);
  return { width: 72, height: 72, body: button + oval(36, 23, 18, 9, '#fff', 'opacity="0.3"') + mark };
}

export function close(): Picture {
  return roundButton('#8A1F16', ['#FF9A8A', '#E3402F'], line('M26 25L46 45M46 25L26 45', '#fff', 8));
}

/** Explains a screen. */
export function help(): Picture {
  const mark = line('M27 27Q27 17 36 17Q46 17 46 26Q46 32 36 37V42', '#fff', 7) + disc(36, 52, 4.4, '#fff');
  return roundButton('#1D4F88', ['#8FD6FF', '#3B8FE6'], mark);
}

/** Begins something anew: two arrows run after each other. */
export function again(): Picture {
  const half = 'M9 22A16 16 0 0 1 36 15M38 6V18H26';
  // Half a turn around the middle makes the second arrow out of the first.
  const both = (color: string, width: number): string => [0, 180].map((turn) => `<g transform="rotate(${turn} 24 24)">${line(half, color, width)}</g>`).join('');
  // Both wide dark arrows come before both coloured ones. Outlining them one at a time would let
  // the second outline cut into the first arrow. The rim is (11 - 5.5) / 2 = 2.75 wide.
  return { width: 48, height: 48, body: both(OUTLINE, 11) + both('#FF9A3A', 5.5) };
}

/** Leads to more of something. */
export function more(): Picture {
  return roundButton('#286B1E', ['#A4EE82', '#3FA62B'], line('M36 22V48M23 35H49', '#fff', 9));
}

/** A piece of paper that lies on the panel. */
export function card(fill: Fill = ['#FFFBF0', '#FFEFD0'], outline = '#E2B681', edge = '#D9A66A'): Picture {
  // The lower inset is 20 plus the 3 of the edge; a deeper edge needs a larger inset.
  return {
    width: 48,
    height: 51,
    insets: [20, 20, 20, 23],
    body: plate({ width: 48, height: 51, radius: 17, border: 3, fill, line: outline, edge: { color: edge, depth: 3 } }),
  };
}

/** Pressed into the panel. */
export function inset(fill: Fill = ['#E9CFA2', '#F1DAB2'], outline = '#D1AD78'): Picture {
  // Without an edge at the bottom it has no thickness, so all four insets are equal.
  return {
    width: 48,
    height: 48,
    insets: [20, 20, 20, 20],
    body: plate({ width: 48, height: 48, radius: 17, border: 3, fill, line: outline }),
  };
}

/** What somebody says; the tail lies over the rim. */
export function bubble(): Picture {
  const shape = { width: 80, height: 84, radius: 28, border: 6, fill: ['#FFFDF4', '#FFF3DA'], line: OUTLINE };
  return { width: 80, height: 84, insets: [34, 34, 34, 40], body: plate({ ...shape, edge: { color: OUTLINE_DARK, depth: 4 } }) };
}

/**
 * The light part has the first colour of the bubble's filling and is open at the bottom, with no
 * dark line there, so it merges with the bubble when laid over its upper rim. Change both colours
 * together.
 */
export const bubbleTail: Picture = {
  width: 52, height: 26,
  body: path('M2 26L26 2L50 26Z', OUTLINE) + path('M9 26L26 9.5L43 26Z', '#FFFDF4'),
};

export function button(color: ButtonColor | ButtonColors, height = 66): Picture {
  // Takes the name of a colour set or a set itself.
  const { fill, line: outline, edge } = typeof color === 'string' ? BUTTONS[color] : color;
  // Below 60 everything that makes up the rim shrinks in one step: radius 16 instead of 23, and
  // with it the width, 42 instead of 56.
  const small = height < 60;
  const radius = small ? 16 : 23;
  const shape = { width: radius * 2 + 10, height, radius, border: small ? 3 : 4 };
  const body = plate({
    ...shape,
    fill,
    line: outline,
    edge: { color: edge, depth: small ? 4 : 6 },
    shine: { opacity: 0.8, depth: small ? 2.5 : 3 },
    gloss: 0.26,
  });
  // Across, 6 always remain to stretch. Downwards the insets take `2 * radius + 10`, so a small
  // button must be higher than 42 to keep a middle; the default of 66 leaves 10.
  return { width: shape.width, height, insets: [radius + 2, radius + 2, radius + 2, radius + 8], body };
}

/** The plate below the icons of the home screen. */
export function tile(fill: Fill = ['#FFF6E2', '#FFD98F']): Picture {
  const body = plate({
    width: 72,
    height: 78,
    radius: 21,
    border: 4,
    fill,
    line: OUTLINE,
    edge: { color: '#69401F', depth: 6 },
    shine: { opacity: 0.95, depth: 3 },
    gloss: 0.35,
  });
  return { width: 72, height: 78, insets: [28, 28, 28, 34], body };
}

/** Ground of an item: the picture of the thing lies above it. */
export function frame(quality: number, size = 90): Picture {
  // A quality that `QUALITIES` does not hold throws here, since the assertion only silences the
  // type check.
  const { fill, line: outline } = QUALITIES[quality]!;
  // The measures of the drawing are given for a size of 90 and multiplied by this: at 45 the
  // radius is 9 and the border 1.5.
  const k = size / 90;
  const ring = quality === 8 ? '#F3CE6B' : '#fff';
  const radius = 18 * k;
  const ground = plate({
    width: size,
    height: size,
    radius,
    border: 3 * k,
    fill: ring,
    line: outline,
    edge: { color: shade(outline, -0.4), depth: 3 * k },
  });
  // Moved in by 6 at size 90, the field leaves 6 at the top and the sides but 9 at the bottom,
  // where 3 belong to the edge.
  const field = { width: size - 12 * k, height: size - 15 * k, radius: radius - 5 * k, border: 0, fill, line: '' };
  const inner = plate({ ...field, shine: { opacity: 0.55, depth: 2.5 * k }, gloss: 0.2 }, 6 * k, 6 * k);
  // Sparks begin at quality 7, while the golden ring belongs to 8 alone.
  const spark =
    quality > 6
      ? path(star(18 * k, 18 * k, 8 * k, 4, 0.35), '#fff', 'opacity="0.9"') +
        path(star(size - 17 * k, size - 21 * k, 6 * k, 4, 0.35), '#fff', 'opacity="0.7"')
      : '';
  return { width: size, height: size, insets: [26, 26, 26, 26], body: ground + inner + spark };
}

/** Dark rounded ground of a number or a caption. */
export function pill(fill: Fill, outline: string, height = 38): Picture {
  // Half the height makes the ends full half circles. At 38 the insets are 20 each of a width of
  // 46, so 6 stretch; there are none above and below because the height is fixed.
  const radius = height / 2;
  return {
    width: height + 8,
    height,
    insets: [radius + 1, 0, radius + 1, 0],
    body: plate({ width: height + 8, height, radius, border: 2, fill, line: outline }),
  };
}

export function bar(fill: Fill, height = 16, rim = ''): Picture {
  const radius = height / 2;
  const shape = { width: height + 8, height, radius };
  // A plain string is a flat colour and gets no highlight; neither does a bar with a rim, which
  // `plate` draws instead.
  const shines = typeof fill !== 'string';
  const light = shines ? box(3, height * 0.16, shape.width - 6, height * 0.28, height * 0.14, '#fff', 'opacity="0.5"') : '';
  const body = rim ? plate({ ...shape, border: 2, fill, line: rim }) : box(0, 0, shape.width, height, radius, fill) + light;
  return { width: shape.width, height, insets: [radius + 1, 0, radius + 1, 0], body };
}

export function redDot(): Picture {
  const body =
    disc(11, 11, 11, '#fff') + disc(11, 11, 8.3, ['#FF7A6A', '#E8261E']) + disc(8.4, 8.2, 2.2, '#fff', 'opacity="0.8"');
  return { width: 22, height: 22, body };
}

export function tab(active: boolean): Picture {
  return tabOf(
    active
      ? { fill: ['#FFEC8F', '#FFB321'], line: '#9C5A12', shine: { opacity: 0.8, depth: 3 }, gloss: 0.26 }
      : { fill: ['#D9A876', '#BC8450'], line: OUTLINE, shine: { opacity: 0.4, depth: 3 }, gloss: 0.12 },
  );
}

/** Below a screen: a board of the menu's own wood, and the chosen one rises above the others. */
export function boardTab(active: boolean): Picture {
  // Both states fill the same 60 × 80 picture and end at the same bottom. The resting one merely
  // starts 10 lower, so switching does not move anything around it.
  const body = active
    ? box(0, 0, 60, 80, 20, '#7B4A24') + box(4, 4, 52, 72, 16, ['#FFE9A8', '#FFB02E']) + line('M18 8H42', '#fff', 4, 'opacity="0.8"')
    : box(0, 10, 60, 70, 16, '#4A2A14') + box(3, 13, 54, 64, 13, ['#8A5A34', '#6A4122']) + line('M18 17H42', '#FFD9A0', 3, 'opacity="0.3"');
  return { width: 60, height: 80, insets: [26, 30, 26, 26], body };
}

/**
 * Callers choose only colours and gloss; size, radius, border and insets are fixed here, so tabs
 * of different colours can replace each other.
 */
export function tabOf(colors: Pick<Plate, 'fill' | 'line' | 'shine' | 'gloss'>): Picture {
  return {
    width: 60,
    height: 60,
    insets: [26, 26, 26, 26],
    body: plate({ width: 60, height: 60, radius: 20, border: 4, ...colors }),
  };
}

export function toggle(on: boolean): Picture {
  const track = plate({
    width: 84,
    height: 44,
    radius: 22,
    border: 3,
    line: on ? '#2F7D24' : '#8C7C69',
    fill: on ? ['#6BCB4C', '#8BE067'] : ['#BFB2A0', '#D5CABA'],
  });
  // 62 is 84 - 22, so the knob keeps the same distance from either end.
  const knob = disc(on ? 62 : 22, 22, 16, ['#fff', '#F1E6D6'], `stroke="${on ? '#2F7D24' : '#8C7C69'}" stroke-width="2.5"`);
  return { width: 84, height: 44, body: track + knob };
}

export function checkbox(on: boolean): Picture {
  const ground = plate({ width: 44, height: 44, radius: 13, border: 4, fill: ['#FFF9EC', '#F8E6C6'], line: '#B98A55' });
  return { width: 44, height: 44, body: ground + (on ? line('M12 23L19 30L33 14', '#4FB336', 7) : '') };
}

export function knob(): Picture {
  return {
    width: 40,
    height: 40,
    body: disc(20, 20, 20, OUTLINE) + disc(20, 20, 16, ['#FFE27A', '#FFB321']) + disc(20, 16, 7, '#fff', 'opacity="0.55"'),
  };
}

export function arrow(direction: 'left' | 'right' | 'up' | 'down', fill: Fill = ['#FFE27A', '#FFB321']): Picture {
  // The shape below points right. In SVG y runs downwards and positive angles turn clockwise, so
  // 90 points down and 270 up.
  const turn = { right: 0, down: 90, left: 180, up: 270 }[direction];
  const shape = path(
    'M15 7L36 21.5Q39 24 36 26.5L15 41Q10 44 10 38V10Q10 4 15 7Z',
    fill,
    `stroke="${OUTLINE}" stroke-width="4" stroke-linejoin="round"`,
  );
  return { width: 48, height: 48, body: `<g transform="rotate(${turn} 24 24)">${shape}</g>` };
}
