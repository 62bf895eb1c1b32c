import { under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, line, path } from '#content/art/draw/shapes';

const WOOD = ['#D89A5C', '#A8682F'] as const;

/** An arm of the signpost, nailed to its post at the left third. */
function arm(): Picture {
  const board = path('M14 8H432L472 44L432 80H14L22 44Z', WOOD);
  const grain =
    line('M40 26H300M330 24H410M34 62H200M240 66H400', '#8A5226', 2.5, 'opacity="0.45"') +
    each([[44, 44], [404, 44]], (x, y) => disc(x, y, 5, '#6E4322') + disc(x - 1, y - 1.5, 2, '#E8C79A'));
  return { width: 480, height: 92, body: solid(board, grain, { border: 4, light: 'litHead' }) };
}

/** It stands behind the arms and ends in a lamp's knob. */
const post: Picture = {
  width: 480, height: 90, insets: [0, 30, 0, 30],
  body:
    box(118, 8, 40, 90, 8, INK) + box(122, 12, 32, 90, 5, ['#9A6234', '#9A6234']) + line('M130 30V90', '#7A4A22', 3, 'opacity="0.6"') +
    disc(138, 14, 14, INK) + disc(138, 14, 10, ['#FFE27A', '#FFB321']),
};

const go: Picture = { width: 40, height: 40, body: line('M14 8L27 20L14 32', INK, 13) + line('M14 8L27 20L14 32', '#FFF3D9', 7) };

export const PERSONAL_PICTURES = under('resources/new_ui/', { 'signpost/arm': arm(), 'signpost/post': post, 'signpost/go': go });
