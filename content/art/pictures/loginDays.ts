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

const [DULL, BRIGHT] = [['#7FB4F0', '#4A7AC8'], ['#FFC25A', '#F0762B']];
const STAMP = 'activity/new_ui/12/ui/qrqd_img_wpk';
export const LOGIN_DAYS: Record<string, Picture> = {
  [`${STAMP}1`]: stamp(190, 190, DULL), [`${STAMP}2`]: stamp(190, 190, BRIGHT, true),
  [`${STAMP}3`]: stamp(600, 196, ['#B89AF0', '#7A5AC8']), [`${STAMP}4`]: stamp(600, 196, BRIGHT, true),
  'activity/new_ui/401/ui/qckh_img_tbkuang1': leaf(true), 'activity/new_ui/401/ui/qckh_img_tbkuang': leaf(false),
  'activity/new_ui/12/parcel': {
    width: 680, height: 760, body: solid(path('M40 4H640L676 60V756H4V60Z', ['#E8B478', '#B4783E']), path('M4 60L40 4H640L676 60Z', '#F0C890') + box(290, 4, 100, 56, 0, '#FFF0D0', 'opacity="0.5"'), { border: 5 }) + disc(340, 30, 1, radiant('#fff', '#fff')),
  },
};
