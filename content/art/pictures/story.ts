import { under } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { across, box, glow, group, line, path, svg, within, type Fill } from '#content/art/draw/shapes';
import { burning } from '#content/art/effects/opening/lampion';
import { night as town } from '#content/art/effects/opening/places';
import { between, times } from '#content/art/scenes/chance';

const GOLD: Fill = ['#FFF0A0', '#FFC02E', '#E08A12'];
const PAPER = 'M44 30Q360 6 676 30V238Q360 262 44 238Z';

/** The paper of a long lantern between its two red ends. */
function paper(): Picture {
  const ribs = times(9, (i) => line(svg`M${360 + (i - 4) * 70} 14Q${360 + (i - 4) * 78} 134 ${360 + (i - 4) * 70} 254`, '#D9A05A', 3) ).replaceAll('<path', '<path opacity="0.22"');
  const end = (x: number): string =>
    solid(box(x - 17, 20, 34, 228, 12, ['#FF7A5A', '#C92A3E', '#8E1738']) + box(x - 20, 16, 40, 18, 7, GOLD) + box(x - 20, 234, 40, 18, 7, GOLD), '', { border: 3.4 }) +
    line(svg`M${x} 254v14M${x - 6} 270v14M${x} 272v18M${x + 6} 270v14`, '#FFC02E', 4);
  const body = solid(path(PAPER, ['#FFFDF2', '#FFE9BE']), within(PAPER, ribs), { border: 4, light: 'litHead' });
  return { width: 720, height: 296, density: 1.5, body: body + end(40) + end(680) };
}

/** Lies on the paper, between its ends, on the side of who speaks; the other side is in his shadow. */
const light: Picture = {
  width: 640, height: 236, density: 1,
  body: within('M23 17Q320 -6 617 17V218Q320 242 23 218Z', box(0, -10, 640, 260, 0, across('#C9853A/0.42', '#E8B470/0.12/0.5', '#FFFFFF/0/0.6', '#FFFFFF/0.85'))),
};

const arrow: Picture = { width: 44, height: 40, body: solid(path('M7 11H37L22 31Z', '#FF8A2E', 'stroke="#FF8A2E" stroke-width="6" stroke-linejoin="round"'), '', { border: 3 }) };

/** Night falls over whatever place lies below, darker towards the edges. */
const night: Picture = {
  width: 720, height: 1700, density: 0.5,
  body: box(0, 0, 720, 1700, 0, ['#070A2C/0.94', '#141A5C/0.66/0.3', '#2A2A9A/0.48/0.52', '#120E38/0.8']),
};

/** The others listen from behind it. */
function wall(): Picture {
  const bricks = times(22, (i) => box((i % 2 ? 14 : -30) + Math.floor(i / 11) * 96, 52 + (i % 11) * 54, 84, 42, 6, 'none', 'stroke="#2A2E74" stroke-width="3" opacity="0.7"'));
  const stones = path('M-10 660V26H214L226 56V660Z', ['#4A50A8', '#23265E']);
  return { width: 236, height: 640, density: 1, body: solid(stones + box(-10, 8, 242, 30, 8, '#6A70C8'), bricks, { border: 3.4 }) };
}

/** Falls on who speaks. */
const spot: Picture = { width: 300, height: 300, density: 1, body: glow(150, 150, 150, '#FFC26A', 0.8) };

/** Ropes with empty hooks; the lanterns of the town hang where the thief stands, on the right. */
const ropes = (isLit: boolean): Picture => ({
  width: 720, height: 260, density: 1,
  body: times(2, (row) => {
    const at = (x: number): number => 30 + row * 66 + 34 * Math.sin((x / 720) * Math.PI);
    const rope = Array.from({ length: 19 }, (_, i) => svg`${i * 42 - 20} ${at(i * 42 - 20)}`).join('L');
    const hooks = times(9, (i) => {
      const x = 40 + i * 80 + row * 38;
      if (!isLit || x < 470) return line(svg`M${x} ${at(x)}v12q0 8 -8 6`, '#7A80C8', 4.5);
      return glow(x, at(x) + 30, 60, '#FFB45A', 0.5) + group(burning(i + row).body, { x, y: at(x) + 34, scale: between(i, row, 0.7, 0.9) });
    });
    return line(`M${rope}`, '#0B0D2E', 4) + hooks;
  }),
});

export const STORY: Record<string, Picture> = {
  ...under('guide/story/', { paper: paper(), paper_light: light, arrow, night, spot, wall: wall(), ropes: ropes(false), ropes_lit: ropes(true), black: { width: 8, height: 8, body: box(0, 0, 8, 8, 0, '#05061C') } }),
  'guide/opening/night': town,
};
