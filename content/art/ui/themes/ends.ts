import { paw } from '#content/art/pictures/town';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, group, line, path, star } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import type { ThemeName } from '#content/art/ui/themes/themes';

/** What looks out behind the title. Drawn for the right side: 0, 0 is the upper right corner of the title's plate. */
interface Ends {
  /** How far it reaches beyond the plate, above it and below its upper edge. */
  beyond: number;
  above: number;
  below: number;
  body: string;
}

const leaf = (turn: number, length: number, color: string) =>
  group(path(`M0 4Q${-length * 0.42} ${-length * 0.4} 0 ${-length}Q${length * 0.42} ${-length * 0.4} 0 4Z`, color), { turn });

const tassel =
  line('M0 -34V0', '#FFC02E', 4.6) +
  solid(disc(0, 5, 8.5, GOLD) + path('M-9 14H9L12 56Q0 61 -12 56Z', '#FFC83A'), line('M-6 21L-7 53M0 21V55M6 21L7 53', '#B57D1E', 2), { border: 2.6 });

export const ENDS = {
  guild: {
    beyond: 46, above: 6, below: 96,
    body: group(
      solid(path('M-32 0H34V88L1 66L-32 88Z', ['#4F9BF0', '#1F57B0']) + box(-37, -5, 76, 11, 5, GOLD), paw(3, 38, 32, '#DCEBFF'), { border: 3.2 }),
      { x: 3, y: 4 },
    ),
  },
  night: {
    beyond: 62, above: 60, below: 60,
    body:
      line('M-26 -60V6M36 -60V10', '#FFE0A0', 3, 'opacity="0.8"') +
      solid(path(star(36, 30, 22, 5, 0.5), GOLD, 'stroke="#FFC02E" stroke-width="4" stroke-linejoin="round"'), disc(30, 24, 2.6, '#fff'), { border: 2.8 }),
  },
  festival: {
    beyond: 40, above: 0, below: 112,
    body:
      group(tassel, { x: 20, y: 46 }) +
      path('M-10 20Q32 12 32 41Q32 70 -10 62Z', GOLD, 'stroke="#8A3A10" stroke-width="5"'),
  },
  meadow: {
    beyond: 62, above: 16, below: 84,
    body: group(solid(leaf(34, 62, '#5DB04E') + leaf(100, 62, '#4B9A45') + leaf(68, 72, '#78C45A'), '', { border: 2.8 }), { x: -12, y: 46 }),
  },
  water: {
    beyond: 58, above: 0, below: 88,
    body: group(
      solid(
        path('M-12 27C7 42 49 32 54 13C66 2 61 -17 46 -20C42 -37 17 -39 5 -29L-12 -22Z', ['#FFF6EE', '#FFC2B8']),
        line('M-10 2L51 10M-10 0L44 -17M-10 -5L20 -32M-10 7L32 29', '#E88A92', 4),
        { border: 3 },
      ),
      { y: 42 },
    ),
  },
} satisfies Partial<Record<ThemeName, Ends>>;

/** Below the plate, so that it never shows a gap. */
const UNDER = 40;

/** Both ends with a stretch between them that nobody sees. */
export function titleEnds(name: keyof typeof ENDS): Picture {
  const { beyond, above, below, body }: Ends = ENDS[name];
  const end = UNDER + beyond;
  const width = end * 2 + 16;
  const right = group(body, { x: width - beyond, y: above });
  const left = group(body, { x: beyond, y: above, scaleX: -1 });
  return { width, height: above + below, insets: [end, 0, end, 0], body: each([[left], [right]], (side) => side) };
}

/** What grows along the upper rim of a panel, repeated; the rim lies 22 below its top. */
export const RIMS = {
  meadow: {
    width: 88, height: 34,
    body: solid(
      Array.from({ length: 9 }, (_, i) => {
        const height = 14 + ((i * 7) % 10);
        return group(path(`M-4.500 3Q-2 ${-height * 0.6} 0 ${-height}Q3 ${-height * 0.5} 4.500 3Z`, i % 3 ? '#5DB04E' : '#83CC5E'), { x: 5 + i * 9.7, y: 29, turn: ((i * 23) % 30) - 15 });
      }).join(''),
      '', { border: 1.8, ink: '#2F6327' },
    ),
  },
  water: {
    width: 64, height: 34,
    body:
      path('M0 32V21Q16 4 32 21Q48 4 64 21V32Z', ['#F2FFFC', '#8FE6E2']) +
      line('M0 21Q16 4 32 21Q48 4 64 21', '#0E3560', 3) + line('M0 32H64', '#0E3560', 3),
  },
} satisfies Partial<Record<ThemeName, Picture>>;
