import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, outline, path, radiant, star, svg } from '#content/art/draw/shapes';
import { thing } from '#content/art/draw/icons';
import { times } from '#content/art/scenes/chance';

// What greets whoever comes back: stamps on a parcel, leaves of a calendar and boards of a parade.

const PITCH = 17;

/** Its rim is torn along the holes. */
function stamp(width: number, height: number, colors: readonly string[], isDue = false): Picture {
  const holes = times(Math.floor(width / PITCH), (i) => disc(i * PITCH + 9, 5, 5.4, '#B4783E') + disc(i * PITCH + 9, height - 5, 5.4, '#B4783E')) +
    times(Math.floor(height / PITCH), (i) => disc(5, i * PITCH + 9, 5.4, '#B4783E') + disc(width - 5, i * PITCH + 9, 5.4, '#B4783E'));
  const [x, y] = [width / 2, height / 2];
  const rays = times(12, (i) => group(path(`M-14 0L14 0L${width * 0.2} -${width}L-${width * 0.2} -${width}Z`, '#fff', 'opacity="0.14"'), { x, y, turn: i * 30 }));
  const clip = `clip${width}${isDue}`;
  const face = `<clipPath id="${clip}"><rect x="18" y="18" width="${width - 36}" height="${height - 36}"/></clipPath>`;
  return {
    width, height,
    body: (isDue ? glow(x, y, width * 0.62, '#FFF0A0', 0.9) : '') + box(4, 4, width - 8, height - 8, 2, isDue ? '#FFFDF0' : '#F3E8D2', `stroke="${INK}" stroke-width="3"`) + holes +
      face + `<g clip-path="url(#${clip})">${box(18, 18, width - 36, height - 36, 0, colors) + rays}</g>` + outline(18, 18, width - 36, height - 36, 0, INK, 2.5),
  };
}

/** A leaf of the calendar, on two rings. */
function leaf(isDue: boolean): Picture {
  const colors = isDue ? ['#FFFDF2', '#FFE08A'] : ['#FFFDF6', '#EAD9BC'];
  return {
    width: 128, height: 148,
    body: (isDue ? glow(64, 80, 84, '#FFE27A', 0.9) : '') + solid(box(6, 14, 116, 128, 12, colors), box(6, 14, 116, 34, 10, isDue ? '#F0662B' : '#9A5A6A'), { border: 3 }) +
      [36, 92].map((x) => line(`M${x} 8V24`, INK, 9) + line(`M${x} 8V24`, '#D9E2F0', 5)).join(''),
  };
}

/** A board of paper scales on a stick, or only its frame as long as its day hasn't come. */
function board(colors: readonly string[], isChosen = false): Picture {
  const scales = times(12, (i) => line(svg`M${8 + (i % 4) * 22 + (i > 3 && i < 8 ? 11 : 0)} ${34 + Math.floor(i / 4) * 16}a11 10 0 0 0 22 0`, '#fff', 2.5, 'opacity="0.35"'));
  const flames = isChosen ? solid(path('M12 26Q8 6 24 2Q22 14 34 20Q38 2 54 0Q50 14 62 20Q70 4 84 4Q78 16 86 26Z', ['#FFD24A', '#F0662B']), '', { border: 3 }) : '';
  return { width: 98, height: 132, body: box(44, 76, 11, 56, 3, '#A8683C', `stroke="${INK}" stroke-width="3"`) + flames + solid(path('M6 26Q50 16 92 26L94 78Q50 90 4 78Z', colors), scales, { border: 3.4 }) };
}

/** Between two sticks, carried by somebody below the screen. */
function banner(colors: readonly string[], rim: string): Picture {
  return {
    width: 690, height: 128,
    body: [14, 676].map((x) => box(x - 6, 4, 12, 122, 4, ['#D99A5A', '#A8683C'], `stroke="${INK}" stroke-width="3"`) + disc(x, 8, 9, ['#FFE27A', '#E89A2A'], `stroke="${INK}" stroke-width="3"`)).join('') +
      solid(path('M20 14Q180 4 345 12T670 10L668 116Q500 124 345 117T22 118Z', colors), line('M26 26Q180 16 345 24T664 22M28 106Q180 112 345 105T662 104', rim, 3), { border: 3 }),
  };
}

const [DULL, BRIGHT] = [['#7FB4F0', '#4A7AC8'], ['#FFC25A', '#F0762B']];
const STAMP = 'activity/new_ui/12/ui/qrqd_img_wpk';
const BOARD = 'activity/new_ui/407/auto';
export const LOGIN_DAYS: Record<string, Picture> = {
  [`${STAMP}1`]: stamp(190, 190, DULL), [`${STAMP}2`]: stamp(190, 190, BRIGHT, true),
  [`${STAMP}3`]: stamp(600, 196, ['#B89AF0', '#7A5AC8']), [`${STAMP}4`]: stamp(600, 196, BRIGHT, true),
  'activity/new_ui/401/ui/qckh_img_tbkuang1': leaf(true), 'activity/new_ui/401/ui/qckh_img_tbkuang': leaf(false),
  [`${BOARD}/qtkh_img_yeqian1`]: board(['#FFF3A0', '#FFB92A'], true), [`${BOARD}/qtkh_img_yeqian2`]: board(['#8A7AE8', '#5A46B8']), [`${BOARD}/qtkh_img_yeqian3`]: board(['#FF7A5A', '#D92E44']),
  [`${BOARD}/renwu_img_list1`]: banner(['#FFFAF0', '#F5E2C8'], '#E8C8A0'), [`${BOARD}/renwu_img_list2`]: banner(['#FFF3B0', '#FFCF5A'], '#F0A52E'),
  'activity/new_ui/12/parcel': {
    width: 680, height: 760, body: solid(path('M40 4H640L676 60V756H4V60Z', ['#E8B478', '#B4783E']), path('M4 60L40 4H640L676 60Z', '#F0C890') + box(290, 4, 100, 56, 0, '#FFF0D0', 'opacity="0.5"'), { border: 5 }) + disc(340, 30, 1, radiant('#fff', '#fff')),
  },
};
