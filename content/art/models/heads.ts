import { thing } from '#content/art/draw/icons';
import { own } from '#content/art/draw/own';
import { line, oval, svg } from '#content/art/draw/shapes';

/**
 * Animals of which there are only pictures from nose to tail: where their head lies and along which line it is cut off,
 * in the 32 by 32 of the picture. A body of our own then carries it, as with everybody else.
 */
type Cut = [area: [left: number, top: number, width: number, height: number], outline: string, repaint?: Repaint];
/** Another animal's picture in other colours, or this one's own with a few changed. */
interface Repaint {
  from?: string;
  colors: Record<string, string>;
}

const ALL = 'M0 0H32V32H0Z';

const CUTS: Record<string, Cut> = {
  'black-cat': [
    [2, 5, 28, 25],
    ALL,
    {
      from: 'cat-face',
      colors: { ffb02e: '635994', ff822d: '533566', ff6723: 'c9bfe6', '402a32': 'ffd23e', bb1d80: '2b1b3a', f70a8d: 'ff9fc0' },
    },
  ],
  bat: [
    [2, 2, 27, 28],
    ALL,
    { from: 'fox', colors: { ff822d: '7b4b42', ff6723: 'ff9a9b', ffdea7: 'a56953', 212121: '2b1b22' } },
  ],
  eagle: [[2, 9.5, 11.5, 9], 'M0 9H9.5Q14 10 14 14Q14 18.5 8 18.5Q5 18 4.5 16L3 18H0Z', { colors: { a56953: 'd3d3d3' } }],
  owl: [[5, 2, 22, 14.5], 'M0 0H32V11Q27 16.5 16 16.5Q5 16.5 0 11Z'],
  gorilla: [[2.5, 2, 10, 11.5], 'M0 0H12.5V7Q12.5 13.5 8 13.5H0Z'],
  deer: [[2, 2, 11.5, 15], 'M0 0H14.5V8H10.5L12 12Q11 16.5 8 17Q5 16.5 5 12H0Z'],
  rhinoceros: [[2, 12, 11, 11], 'M0 10H9.5V13.8H11Q15 18 11 23H0Z'],
  otter: [[2, 9.5, 10.5, 8.5], 'M0 8H13V13.5Q12.5 16 9 16.3L7 17.6Q1.5 17.6 1 15Z'],
  penguin: [[7, 2.3, 18, 12.2], 'M0 0H32V10Q25 14.5 16 14.5Q7 14.5 0 10Z'],
  leopard: [[2, 8, 10, 10], 'M0 6H11.3V12.5Q12 18 8 18.3Q4 18 0 17Z'],
  swan: [[1, 3, 11.5, 14], 'M0 0H13V12Q11.5 17 8 17Q3 16 3 14H0Z'],
  octopus: [[4.5, 3, 23, 20], 'M0 0H32V17Q26 23 16 23Q6 23 0 17Z'],
  flamingo: [[5, 2, 9, 9], 'M0 0H15V5L9 10.5Q6 12 4 10V0Z'],
  kangaroo: [[2, 3, 10, 10.5], 'M0 0H13V6H9.2V11.5Q8.5 13.5 7 13.5Q5 13.5 5 11.5V10H0Z'],
  chipmunk: [[2, 3, 12, 13], 'M0 0H13.6V9L15 11Q14.5 16 10 16.2Q4 16 0 14Z'],
  hedgehog: [[2, 8, 20, 18.6], 'M0 7H20Q24 16 20 26.6H0Z'],
  parrot: [[4, 2, 12.3, 10.3], 'M0 0H17V8Q15 12.3 10 12.3Q5 12.3 3 9.5Z'],
  dolphin: [[5, 2, 15, 11], 'M0 0H14Q20.5 2 20 8Q19 13 14 13Q9 12.5 4 11Z'],
  goat: [[2, 4, 12, 13], 'M0 0H17V10H11.6L12 12.8Q11 17.5 8 17.5Q6 17 5.3 13.5L5 15.5H3V13H0Z'],
  badger: [[2, 14, 11, 8], 'M0 12H12Q14.5 17 12.5 20.5Q11 22.5 7 22H0Z'],
  beaver: [[2, 3, 14, 10.2], 'M0 0H16V6Q17 11 11 12Q10 13.2 8 13.2H0Z'],
  'baby-chick': [[2, 4, 16.7, 14.5], 'M0 0H18.5V10Q19 18.5 11 18.5Q4 18.5 3 12H0Z'],
  turtle: [[2.5, 4, 27, 24], ALL],
  duck: [[2, 2, 13, 13], 'M0 0H16V8L12 15H5L6 11H0Z'],
};

/** The turtle's picture hides all but its nose; it looks at us instead. */
const TURTLE =
  oval(16, 16, 13.5, 12, '#C3EF3C') +
  oval(16, 9.5, 10.5, 5, '#A6D62B') +
  oval(10.5, 14.5, 1.5, 2.1, '#1C1C1C') +
  oval(21.5, 14.5, 1.5, 2.1, '#1C1C1C') +
  line('M11 20.5Q16 24.5 21 20.5', '#4E7A12', 1.4);

/** How much of the given size a head may fill. */
const WIDTH = 0.92;
const HEIGHT = 0.84;

/** A head around x and y, or standing on them; nothing when the picture is a head already. */
export function cutHead(name: string, x: number, y: number, size: number, anchor: 'middle' | 'bottom' = 'middle'): string | null {
  const cut = own(CUTS, name);
  if (!cut) return null;
  const [[left, top, width, height], outline, { from = name, colors } = { colors: {} }] = cut;
  const scale = size * Math.min(WIDTH / width, HEIGHT / height);
  const base = top + height * (anchor === 'middle' ? 0.5 : 1);
  const place = svg`translate(${x} ${y}) scale(${-scale} ${scale}) translate(${-left - width / 2} ${-base})`;
  const picture = (name === 'turtle' ? TURTLE : thing(from, 16, 16, 32)).replace(
    /(?<=fill="#)\w+/g,
    (color) => colors[color] ?? color,
  );
  const clip = `<clipPath id="head_${name}"><path d="${outline}"/></clipPath>`;
  return `${clip}<g transform="${place}"><g clip-path="url(#head_${name})">${picture}</g></g>`;
}
