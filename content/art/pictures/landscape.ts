import { shade } from '#content/art/draw/color';
import { disc, glow, gradient, group, line, oval, path, star, stops, svg, type Fade } from '#content/art/draw/shapes';

/** What covers the ground of a place. */
export type Cover = 'tuft' | 'stone' | 'plank' | 'wave' | 'tile';

export const WIDTH = 720;
/** Taller than the design space: on tall screens more sky and more ground come into view. */
export const HEIGHT = 1600;
export const HORIZON = 630;
/** Where everybody fights; nothing there may catch the eye. */
const ARENA = { top: 760, bottom: 1130 };

/** A number from 0 to 1 that looks random and is always the same for the same arguments. */
function scatter(i: number, salt: number): number {
  const mixed = Math.imul(Math.imul(i * 7919 + salt, 0x45d9f3b) ^ 0x2c1b3c6d, 0x297a2d39);
  return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
}

const each = (count: number, draw: (i: number) => string): string => Array.from({ length: count }, (_, i) => draw(i)).join('');

/** A colour that thins out downwards, like mist between two rows of hills. */
function fading(id: string, color: string, from: number, to: number): { def: string; paint: string } {
  const colors = stops([0, color, from], [1, color, to]);
  return { def: `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${colors}</linearGradient>`, paint: `url(#${id})` };
}

const RIDGES = {
  round: [
    'M0 560Q90 430 210 500Q300 380 430 500Q540 400 640 470Q690 440 720 450V700H0Z',
    'M0 600Q70 470 190 540Q290 430 400 540Q510 430 620 520Q680 560 720 600V700H0Z',
    'M0 640Q90 560 240 600Q400 520 540 590Q640 560 720 610V720H0Z',
  ],
  sharp: [
    'M0 540L60 450L120 500L230 360L330 500L400 430L480 500L590 370L680 490L720 450V700H0Z',
    'M0 590L90 470L150 530L260 420L370 560L470 450L560 540L650 460L720 560V700H0Z',
    'M0 640L110 560L220 610L360 540L500 610L620 550L720 610V720H0Z',
  ],
  flat: ['M0 520H720V700H0Z', 'M0 556H720V700H0Z', 'M0 596H720V720H0Z'],
};
export type Ridge = keyof typeof RIDGES;

/** Three rows of hills, the farther the paler, with mist between them. */
export function hills(shape: Ridge, [far, near]: [far: string, near: string], air: string): string {
  const [last, middle, front] = RIDGES[shape] as [string, string, string];
  const mist = fading('mist', air, 0, 0.55);
  const veil = mist.def + path('M0 440H720V640H0Z', mist.paint);
  const rim = shape === 'flat' ? '' : line(front.replace(/V720H0Z$/, ''), shade(near, 0.18), 5, 'opacity="0.7"');
  return path(last, far, 'opacity="0.45"') + path(middle, far) + veil + path(front, near) + rim + woods(shape, near);
}

/** Crowns of far trees along the foot of the hills. */
function woods(shape: Ridge, near: string): string {
  if (shape === 'flat') return '';
  const color = shade(near, -0.14);
  return each(26, (i) => {
    const x = i * 29 + scatter(i, 31) * 20;
    const size = 9 + scatter(i, 47) * 13;
    if (scatter(i, 3) < 0.3) return '';
    if (shape === 'round') return disc(x, 634, size, color);
    return path(svg`M${x - size * 0.6} 640L${x} ${628 - size * 1.3}L${x + size * 0.6} 640Z`, color);
  });
}

const EDGE = 'M0 634Q180 612 370 628Q560 642 720 618V1600H0Z';
/** Swells of the ground; each hides the foot of the one behind it. */
const SWELLS = [
  'M0 716Q200 668 420 706Q600 736 720 700V1600H0Z',
  'M0 862Q160 826 330 850Q560 884 720 826V1600H0Z',
  'M0 1140Q240 1066 460 1110Q620 1140 720 1096V1600H0Z',
  'M0 1330Q200 1270 420 1316Q600 1350 720 1290V1600H0Z',
];

export function ground(fill: Fade, cover: Cover | undefined, color: string, flat: boolean): string {
  const [top, bottom] = typeof fill === 'string' ? [fill, fill] : fill;
  const edge = flat ? `M0 ${HORIZON}H${WIDTH}V${HEIGHT}H0Z` : EDGE;
  const light = fading('swell', shade(top, 0.28), 0.42, 0);
  const swells = flat ? '' : light.def + SWELLS.map((swell) => path(swell, light.paint)).join('');
  const base = gradient([top, bottom]);
  return base.def + path(edge, base.paint) + swells + (cover ? COVERS[cover](color, top) : '') + clearing(top);
}

/** Soft light where the fight takes place. */
function clearing(top: string): string {
  const light = stops([0, shade(top, 0.5), 0.4], [0.6, shade(top, 0.5), 0.22], [1, shade(top, 0.5), 0]);
  return `<radialGradient id="clearing">${light}</radialGradient>` + oval(WIDTH / 2, 930, 400, 190, 'url(#clearing)');
}

/** What grows or lies at both sides of the view and gives it a frame. */
function frame(draw: () => string): string {
  return each(9, (i) => {
    const depth = i / 9;
    const inwards = scatter(i, 61) * 26;
    const y = 700 + depth * 600 + scatter(i, 83) * 50;
    return group(draw(), { x: i % 2 ? WIDTH - inwards : inwards, y, scale: 0.6 + depth * 0.9 });
  });
}

const bush = (color: string): string =>
  oval(0, 2, 62, 9, '#20301E', 'opacity="0.18"') +
  disc(-30, -14, 20, shade(color, -0.2)) +
  disc(30, -12, 18, shade(color, -0.2)) +
  disc(0, -24, 28, shade(color, -0.1)) +
  disc(-8, -32, 15, color);

const boulder = (soil: string): string =>
  oval(0, 2, 56, 9, '#101018', 'opacity="0.2"') +
  path('M-48 2L-40 -24L-16 -42L16 -38L42 -18L48 2Z', shade(soil, -0.34)) +
  path('M-48 2L-40 -24L-16 -42L6 -26L-2 2Z', shade(soil, -0.2)) +
  path('M-40 -24L-16 -42L16 -38L6 -26Z', shade(soil, 0.1));

/** Small things: dense along the rims, none where the fighters stand. Nearer ones are larger. */
function strew(count: number, salt: number, draw: (i: number) => string): string {
  return each(count, (i) => {
    const depth = (i + scatter(i, salt)) / count;
    const x = scatter(i + 1, salt + 400) * WIDTH;
    const y = HORIZON + 34 + depth * 900;
    const calm = y > ARENA.top && y < ARENA.bottom && x > 90 && x < WIDTH - 90;
    return calm ? '' : group(draw(i), { x, y, scale: 0.5 + depth * 0.8 });
  });
}

const TUFT = 'M0 0Q-8 -16 -14 -18Q-4 -16 0 -6Q1 -20 4 -26Q6 -12 6 -6Q12 -16 20 -16Q12 -10 10 0Z';
const PETALS = ['#FFFFFF', '#FFE27A', '#FFB7CF'];

const COVERS: Record<Cover, (color: string, soil: string) => string> = {
  tuft: (color) =>
    strew(64, 211, () => path(TUFT, color)) +
    strew(40, 877, (i) => {
      const petals = each(5, (leaf) => disc(Math.sin(leaf * 1.2566) * 5, Math.cos(leaf * 1.2566) * 5, 3.6, PETALS[i % 3]!));
      return line('M0 4V16', color, 3) + petals + disc(0, 0, 3, i % 3 === 1 ? '#F28A3A' : '#FFC93C');
    }) +
    frame(() => bush(color)),
  stone: (color, soil) =>
    strew(52, 211, (i) => {
      const width = 12 + scatter(i, 9) * 16;
      return (
        oval(0, 3, width, width * 0.5, '#000', 'opacity="0.12"') +
        oval(0, 0, width, width * 0.46, color) +
        oval(-width * 0.2, -width * 0.12, width * 0.6, width * 0.2, '#fff', 'opacity="0.22"')
      );
    }) +
    frame(() => boulder(soil)),
  wave: (color) =>
    each(30, (i) => {
      const depth = i / 30;
      const length = 30 + depth * 40 + scatter(i, 5) * 24;
      const x = scatter(i, 613) * (WIDTH + 200) - 200;
      const y = HORIZON + 24 + depth ** 1.4 * 900;
      const swing = length * 0.12;
      const crest = svg`M${x} ${y}q${length / 2} ${-swing * 2} ${length} 0t${length} 0t${length} 0`;
      return line(crest, color, 3 + depth * 6, 'opacity="0.8"');
    }),
  plank: (color) => rays(13, color) + each(26, (i) => joint(i, color)),
  tile: (color) => rays(11, color) + rows(color),
};

/** Lines that run together in the distance. */
function rays(count: number, color: string): string {
  return each(count, (i) => {
    const side = (i - (count - 1) / 2) / count;
    return line(svg`M${WIDTH / 2 + side * 900} ${HORIZON}L${WIDTH / 2 + side * 3600} ${HEIGHT}`, color, 4, 'opacity="0.8"');
  });
}

const row = (i: number) => HORIZON + 14 + i * i * 9 + i * 14;

function rows(color: string): string {
  return each(10, (i) => line(svg`M0 ${row(i)}H${WIDTH}`, color, 2 + i * 0.4, 'opacity="0.8"'));
}

/** The short line where one plank ends and the next begins. */
function joint(i: number, color: string): string {
  const y = row(scatter(i, 5) * 9);
  const depth = (y - HORIZON) / (HEIGHT - HORIZON);
  const width = (900 + depth * 2700) / 13;
  const lane = Math.floor(scatter(i, 15) * 12) - 6;
  const x = WIDTH / 2 + lane * width;
  return line(svg`M${x} ${y}h${width}`, color, 3, 'opacity="0.8"');
}

/** Rock hangs from above, and crystals shine in it. */
export function ceiling(color: string): string {
  const spikes = each(9, (i) => {
    const width = 60 + scatter(i, 71) * 50;
    const reach = 90 + scatter(i, 17) * 190 + Math.abs(i - 4) * 34;
    const tip = svg`L${i * 84 + 10} ${160 + reach}`;
    return path(svg`M${i * 84 - width} 120${tip}L${i * 84 + width} 120Z`, i % 2 ? color : shade(color, -0.2));
  });
  const lights = each(6, (i) => glow(60 + i * 124, 250 + scatter(i, 5) * 260, 46, i % 2 ? '#7DE3FF' : '#C79BFF', 0.55));
  return lights + spikes + path('M0 0H720V130Q540 170 360 140Q180 170 0 130Z', shade(color, -0.3));
}

/** Twinkles in a dark sky. */
export function stars(): string {
  return each(60, (i) =>
    path(
      star(scatter(i + 3, 389) * WIDTH, scatter(i + 7, 571) * 560, 3 + (i % 4) * 1.6, 4, 0.3),
      '#fff',
      `opacity="${0.4 + (i % 5) * 0.12}"`,
    ),
  );
}
