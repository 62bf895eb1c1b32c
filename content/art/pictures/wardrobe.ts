import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, each, group, line, oval, path, radiant, within } from '#content/art/draw/shapes';

/** Where heroes dress up. */

const [WIDTH, HEIGHT] = [612, 420];

/** A robe on its hanger; around the hook. */
function robe(color: string, trim: string): string {
  const cloth = path('M-16 22L16 22L46 44L34 70L26 62L30 168H-30L-26 62L-34 70L-46 44Z', color);
  const detail = line('M0 24V168M-30 158H30', trim, 6);
  return line('M0 22V8Q0 -2 8 0', '#8C97A8', 4) + solid(cloth, detail, { border: 3.5 });
}

function room(): Picture {
  const stripes = Array.from({ length: 13 }, (_, i) => box(i * 48, 0, 24, 330, 0, '#fff', 'opacity="0.12"')).join('');
  const wall = box(0, 0, WIDTH, 330, 0, ['#F9C6B8', '#F2A6A6']) + stripes + box(0, 308, WIDTH, 24, 0, '#FFF1E2');
  const boards = Array.from({ length: 6 }, (_, i) => line(`M${i * 130 - 60} 420L${i * 90 + 80} 332`, '#8E5530', 3, 'opacity="0.5"')).join('');
  const floor = box(0, 330, WIDTH, 90, 0, ['#C98252', '#A9643A']) + boards;
  const rail = line('M20 62H172', '#8A5A3A', 9) + each(
    [['#5B8FE0', '#FFE27A', 48], ['#E85A6A', '#FFF1D6', 100], ['#62B36A', '#FFE27A', 150]],
    (color, trim, x) => group(robe(color, trim), { x, y: 66 }),
  );
  const mirror = solid(oval(532, 186, 56, 118, ['#FFD76A', '#E0962A']), oval(532, 186, 43, 104, ['#DDF5FF', '#9FD3F0']), { border: 4 }) +
    line('M510 150L548 112M512 178L562 128', '#fff', 7, 'opacity="0.8"');
  const rug = oval(306, 378, 190, 32, '#8E2F4F') + oval(306, 375, 178, 27, ['#F07A8E', '#D9526E']) + oval(306, 375, 140, 19, 'none', 'stroke="#FFD9B0" stroke-width="4"');
  const light = oval(306, 190, 230, 210, radiant('#FFFBE8/0.9', '#FFF0C8/0.5/0.5', '#FFF0C8/0'));
  const corners = `M26 0H${WIDTH - 26}A26 26 0 0 1 ${WIDTH} 26V${HEIGHT - 26}A26 26 0 0 1 ${WIDTH - 26} ${HEIGHT}H26A26 26 0 0 1 0 ${HEIGHT - 26}V26A26 26 0 0 1 26 0Z`;
  return { width: WIDTH, height: HEIGHT, body: within(corners, wall + floor + rail + mirror + light + rug) };
}

/** Around the chosen one. */
const frame: Picture = {
  width: 166, height: 232,
  body: box(5, 5, 156, 222, 20, 'none', 'stroke="#3B2236" stroke-width="9"') + box(5, 5, 156, 222, 20, 'none', 'stroke="#FFE05A" stroke-width="5"'),
};

export const WARDROBE: Record<string, Picture> = { 'heroDerma/new_ui/room': room(), 'heroDerma/new_ui/frame': frame };
