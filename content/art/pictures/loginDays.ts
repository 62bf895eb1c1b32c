import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, glow, line } from '#content/art/draw/shapes';

/** A leaf of the calendar, on two rings. */
function leaf(isDue: boolean): Picture {
  const colors = isDue ? ['#FFFDF2', '#FFE08A'] : ['#FFFDF6', '#EAD9BC'];
  return {
    width: 128, height: 148,
    body: (isDue ? glow(64, 80, 84, '#FFE27A', 0.9) : '') + solid(box(6, 14, 116, 128, 12, colors), box(6, 14, 116, 34, 10, isDue ? '#F0662B' : '#9A5A6A'), { border: 3 }) +
      [36, 92].map((x) => line(`M${x} 8V24`, INK, 9) + line(`M${x} 8V24`, '#D9E2F0', 5)).join(''),
  };
}

export const LOGIN_DAYS: Record<string, Picture> = {
  'activity/new_ui/401/ui/qckh_img_tbkuang1': leaf(true), 'activity/new_ui/401/ui/qckh_img_tbkuang': leaf(false),
};
