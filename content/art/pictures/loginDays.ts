/*
 * Draws the calendar for daily logins: a leaf in two states, and a wide booth with a sunset
 * harbour behind an awning. Both are built back to front, and the table at the end gives them
 * their keys.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, line, path } from '#content/art/draw/shapes';
import { times } from '#content/art/scenes/chance';

/** A leaf of the calendar, on two rings. */
function leaf(isDue: boolean): Picture {
  // The due leaf differs in paper, header and a glow behind it; size and shape are the same, so
  // either fits the same spot.
  const colors = isDue ? ['#FFFDF2', '#FFE08A'] : ['#FFFDF6', '#EAD9BC'];
  return {
    width: 128, height: 148,
    body: (isDue ? glow(64, 80, 84, '#FFE27A', 0.9) : '') + solid(box(6, 14, 116, 128, 12, colors), box(6, 14, 116, 34, 10, isDue ? '#F0662B' : '#9A5A6A'), { border: 3 }) +
      [36, 92].map((x) => line(`M${x} 8V24`, INK, 9) + line(`M${x} 8V24`, '#D9E2F0', 5)).join(''),
  };
}

/** The harbour's ticket office: the ferry waits behind its window. */
function booth(): Picture {
  const [width, height] = [720, 214];
  // The water starts at 146 and covers the sky's lower part. The hull, from 118 to 172, straddles
  // that line, so the ferry seems to float.
  const sea = box(0, 0, width, height, 0, ['#1B2A6A', '#4A5AA8', '#E0927A']) + glow(560, 74, 90, '#FFF0C8', 0.8) + disc(560, 74, 26, '#FFF6D8') +
    box(0, 146, width, 70, 0, ['#3A6AA8', '#22427A']) + [[60, 166], [300, 176], [470, 162], [640, 182]].map(([x, y]) => line(`M${x} ${y}h54`, '#BFE0FF', 4, 'opacity="0.5"')).join('');
  const ferry = solid(path('M236 118H500L474 172H262Z', ['#E8483A', '#A8243A']) + box(284, 76, 150, 44, 8, ['#FFF6E0', '#F0D8A8']) + box(372, 42, 30, 36, 5, '#3D6FD0'), box(372, 50, 30, 8, 0, '#fff'), { border: 3.4 }) +
    [304, 340, 376, 412].map((x) => solid(disc(x, 98, 9, '#8FD6FF'), '', { border: 2.4 })).join('');
  // Fifteen strips, each 50 wide and 50 apart, run from -16 to 734 and so overlap both sides of
  // the 720. The arc goes from right to left, which makes the scallop hang down, 18 below the
  // straight edge.
  const cloth = times(15, (i) => path(`M${i * 50 - 16} 0H${i * 50 + 34}V30A25 18 0 0 1 ${i * 50 - 16} 30Z`, i % 2 ? ['#FFFDF4', '#FFE9CC'] : ['#4FA0F0', '#2F6FCF']));
  // The awning is added last and hangs in front of the sky and the ferry.
  return { width, height, density: 1.5, body: sea + ferry + solid(cloth, '', { border: 3 }) };
}

export const LOGIN_DAYS: Record<string, Picture> = {
  'activity/new_ui/401/ui/qckh_img_tbkuang1': leaf(true), 'activity/new_ui/401/ui/qckh_img_tbkuang': leaf(false),
  'activity/new_ui/401/ui/booth': booth(),
};
