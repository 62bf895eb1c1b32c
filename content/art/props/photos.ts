import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, path } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { times } from '#content/art/scenes/chance';

/** What a team is photographed before, 200 × 134; whoever stands there comes over it. */
const view = (colors: string[]) => box(0, 0, 200, 134, 0, colors) + box(0, 104, 200, 30, 0, '#2A0F3A', 'opacity="0.18"');

const MOUNTS: Record<string, string> = {
  card:
    solid(box(-10, -10, 220, 186, 5, '#FFFDF6'), '', { border: 3 }) + view(['#8FD0F0', '#D9F5E0', '#A8DC6C']) +
    group(box(-38, -11, 76, 22, 2, '#FFD96A', 'opacity="0.85"') + line('M-30 -4H30', '#fff', 2, 'opacity="0.5"'), { x: 100, y: -12, turn: -4 }),
  frame:
    line('M40 -16L100 -44L160 -16', '#E8C07A', 4) + disc(100, -44, 6, GOLD) +
    solid(box(-16, -16, 232, 166, 12, GOLD), box(-5, -5, 210, 144, 4, '#8A4B12'), { border: 3.4, light: 'litHead' }) + view(['#7A4AA8', '#D9749A', '#FFCF8A']),
  stall: solid(box(-12, -6, 224, 160, 8, ['#B3703E', '#7A4528']), '', { border: 3.4 }) + view(['#FFE9A8', '#FFB46A', '#E8806A']),
};

/** Lies over the team, where there is something before it. */
const FRONTS: Record<string, string> = {
  stall:
    solid(times(8, (i) => path(`M${i * 28 - 12} -18h28v26a14 11 0 0 1 -28 0Z`, i % 2 ? '#FFF8EA' : '#3D9FF0')), '', { border: 2.8 }) +
    solid(box(-18, 126, 236, 24, 6, ['#FFE3B0', '#D98F55']), '', { border: 3 }),
};

/** The middle of the photo is the middle of the picture. */
export const photo = (mount: string, isFront = false): Picture =>
  ({ width: 252, height: 240, body: group((isFront ? FRONTS : MOUNTS)[mount]!, { x: 26, y: 53 }) });
