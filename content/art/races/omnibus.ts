/*
 * Draws one vehicle from the front in two coats of paint, along with the panes and the sill that
 * go with it. `bus` stacks its parts from back to front: wheels, mirrors, body, roof, sign,
 * headlamps and number plate. They are drawn in coordinates that begin lower down, and the outer
 * group lifts the whole by 124. Whatever is passed as `roof` goes inside that group, so `cream`
 * has to use the same unlifted coordinates as the body, whose top is at y = 166.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, path, type Fill } from '#content/art/draw/shapes';
import { times } from '#content/art/scenes/chance';

/** All who help a guild ride one omnibus, on the beach an ice-cream van. `roof` lies behind the sign with the guild's name. */
const bus = (paint: Fill, roof = ''): Picture => ({
  width: 720, height: 1140, density: 1.5,
  body: group(
    solid(box(92, 1130, 108, 118, 22, '#54446E') + box(520, 1130, 108, 118, 22, '#54446E'), times(5, (i) => line(`M98 ${1196 + i * 11}H194M526 ${1196 + i * 11}H622`, '#2A1A3E', 5)), { border: 5 }) +
      solid(
        line('M60 392Q30 380 26 340M660 392Q690 380 694 340', '#FFD23E', 9) + box(8, 286, 36, 66, 14, '#A8242F') + box(676, 286, 36, 66, 14, '#A8242F'),
        box(14, 293, 24, 52, 9, '#BFE6FF') + box(682, 293, 24, 52, 9, '#BFE6FF'), { border: 4 },
      ) +
      solid(
        path('M52 1170V286Q52 170 168 166H552Q668 170 668 286V1170Q668 1186 650 1186H70Q52 1186 52 1170Z', paint),
        line('M76 300Q76 196 172 190', '#fff', 8, 'opacity="0.5"') + box(52, 1062, 616, 12, 0, '#FFD23E'), { border: 5, light: 'litBig' },
      ) +
      roof +
      solid(box(150, 186, 420, 86, 20, '#2A1A3A'), times(9, (i) => disc(176 + i * 46, 198, 3.5, '#FFD76A') + disc(176 + i * 46, 260, 3.5, '#FFD76A')), { border: 4 }) +
      [140, 580].map((x) => glow(x, 1124, 62, '#FFF0A8') + solid(disc(x, 1124, 32, ['#FFFBE0', '#FFD76A']), disc(x - 8, 1114, 8, '#fff'), { border: 4 })).join('') +
      solid(box(262, 1098, 196, 54, 12, '#FFFDF2'), '', { border: 4 }),
    { y: -124 },
  ),
});

/** Cream runs down from the roof, with sprinkles on it. */
const cream = solid(
  path('M54 290Q52 170 168 166H552Q668 170 666 290Q664 322 640 322Q616 322 614 296Q610 276 590 280Q576 284 572 296Q560 304 546 302Q530 300 520 298Q506 296 492 300H240Q214 296 210 330Q206 366 180 366Q154 366 152 326Q148 296 126 300Q108 304 108 322Q104 342 82 340Q56 336 54 290Z', ['#FFFDF4', '#FFD9E4']),
  times(14, (i) => line(i % 2 ? 'M0 0l12 6' : 'M0 0l10 -8', ['#FF7FA8', '#5FC9E8', '#FFC93C'][i % 3]!, 6, `transform="translate(${i < 7 ? 70 + (i % 3) * 24 : 590 + (i % 3) * 22} ${196 + (i % 7) * 16})"`)),
  { border: 5 },
);

/**
 * The 528 by 98 pane keeps 16 free at the left and right and 6 or 8 above and below, where its
 * border finds room. The bright line from 40 to 520 ends short of the rounded corners.
 */
const pane = (fill: Fill): Picture => ({
  width: 560, height: 112,
  body: solid(box(16, 6, 528, 98, 20, fill), line('M40 14H520', '#fff', 5, 'opacity="0.7"') , { border: 4 }),
});

/**
 * `bus` and `pane` run while this table is being built, so `cream` must already have its value
 * above it; moved below, it would throw on loading. The two vehicles have the same size and
 * outline, so one can take the other's place without a new layout.
 */
export const OMNIBUS: Record<string, Picture> = {
  'activity/new_ui/race/omnibus': bus(['#FF7A6A', '#D8302F', '#A81F2F']),
  'activity/new_ui/race/ice_van': bus(['#A6F0E4', '#4FC4C9', '#2E93AE'], cream),
  'activity/new_ui/race/window': pane(['#FFF6CE', '#FFD27A']),
  'activity/new_ui/race/window_own': pane(['#D6F1FF', '#8FCBFA']),
  'activity/new_ui/race/sill': { width: 560, height: 24, body: solid(box(8, 5, 544, 14, 7, ['#FFE3A0', '#D98A3A']), '', { border: 3 }) },
};
