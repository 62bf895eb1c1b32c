/*
 * Holds ready-made drawings for skill effects, each a part with an area and a string of SVG. They
 * are built once when the module loads and carry no timing; whoever uses them adds the movement.
 * Shapes that differ just in colour come from a shared maker, such as `crystal` or `swirl`. What
 * matters for placing them is the origin: parts made by `standing` have it at their foot, those
 * made by `centred` in their middle, and the few written out by hand set their own area.
 */
import { solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import { disc, line, oval, path, star, svg, type Fill } from '#content/art/draw/shapes';
import { bar, centred } from '#content/art/effects/skills/marks';
import type { Part } from '#content/art/models/Part';

/** A part that stands on the ground: its origin is at the lower edge. */
export const standing = (width: number, height: number, body: string): Part => ({
  area: [-width / 2, -height, width, height + 8],
  body,
});

/**
 * Three tongues lie on top of each other, from red outside to nearly white inside. The foot is at
 * 0 and the tip at -120, so scaling the part makes it grow upwards from the ground. Its area runs
 * from -128 to 8, a little below the foot.
 */
export const FLAME = standing(
  84,
  128,
  solid(
    path('M0 0C-34 0 -40 -34 -24 -58C-20 -46 -12 -46 -10 -56C-14 -82 2 -104 12 -120C12 -98 38 -78 36 -40C34 -14 24 0 0 0Z', [
      '#FFA02E',
      '#E8352A',
    ]),
    path('M2 -2C-18 -2 -20 -26 -8 -42C-4 -32 4 -36 6 -52C20 -38 24 -4 2 -2Z', ['#FFE27A', '#FFC23A']) +
      path('M3 -3C-6 -3 -7 -14 -1 -21C6 -18 12 -5 3 -3Z', '#FFFBE0'),
  ),
);
/**
 * Just the fill varies; the pale facet on the left is half-transparent white, so it suits any
 * colour beneath it.
 */
const crystal = (fill: Fill): Part =>
  standing(
    52,
    124,
    solid(path('M-17 0L-20 -66L-4 -118L18 -74L16 0Z', fill), path('M-8 0L-10 -62L-4 -104L2 -64L2 0Z', '#fff', 'opacity="0.55"')),
  );
export const CRYSTAL = crystal(['#EFFCFF', '#5FB0F0']);
/**
 * The same outline as `CRYSTAL` in earth colours, so a change to the shape shows in both.
 */
export const SPIRE = crystal(['#C8A888', '#7A5A48']);
/**
 * One outline is painted three times, the broadest first: orange with a stroke of 14, yellow with
 * 5, then white without a stroke. The white one is also narrowed to 0.7, which leaves a yellow rim
 * around it. The origin is near the lower tip at 52, so the bolt strikes where the part is placed.
 */
export const LIGHTNING: Part = {
  area: [-60, -300, 120, 360],
  body: ['#F09A1E', '#FFF06A', '#FFFFFF']
    .map((color, i) =>
      path(
        'M22 -296L-30 -150H2L-34 -30H-8L-20 52L44 -74H14L46 -176H16L48 -296Z',
        color,
        `stroke="${color}" stroke-width="${[14, 5, 0][i]}" stroke-linejoin="round"${i === 2 ? ' transform="translate(3 -6) scale(0.7 0.98)"' : ''}`,
      ),
    )
    .join(''),
};
/** Round tongues of water that leap up all around. */
export const CROWN = standing(
  190,
  124,
  solid(
    [
      [-68, -64, 13, -24],
      [-40, -92, 15, -12],
      [0, -104, 17, 0],
      [40, -92, 15, 12],
      [68, -64, 13, 24],
    ]
      .map(([x, y, r, lean]) =>
        path(
          svg`M${x! * 0.55 - 16} 0Q${x! - lean! - r!} ${y! * 0.5} ${x! - r!} ${y!}A${r!} ${r!} 0 0 1 ${x! + r!} ${y!}Q${x! - lean! + r!} ${y! * 0.5} ${x! * 0.55 + 16} 0Z`,
          ['#D6F4FF', '#3D9BEA'],
        ),
      )
      .join('') + oval(0, -6, 64, 17, ['#8FD8FF', '#2F86E0']),
    [
      [-68, -64],
      [-40, -92],
      [0, -104],
      [40, -92],
      [68, -64],
    ]
      .map(([x, y]) => disc(x! - 4, y! - 3, 4.5, '#fff', 'opacity="0.9"'))
      .join('') + oval(0, -8, 44, 8, '#E8FAFF', 'opacity="0.7"'),
  ),
);
/**
 * Each row is one ring, given as y, half width and half height, from the wide top to the narrow
 * foot. The dark stroke of 15 has to come first, as the light one of 9 leaves 3 of it on either
 * side. Dashes are measured by the ring: a half width of 78 gives about 203 drawn and 70 open, so
 * small rings show the same pattern.
 */
const swirl = (light: string, dark: string): Part =>
  centred(
    190,
    [
      [-60, 78, 15],
      [-28, 62, 12],
      [2, 46, 10],
      [28, 32, 7],
      [50, 18, 5],
    ]
      .map(
        ([y, rx, ry]) =>
          oval(0, y!, rx!, ry!, 'none', svg`stroke="${dark}" stroke-width="15" opacity="0.85"`) +
          oval(0, y!, rx!, ry!, 'none', svg`stroke="${light}" stroke-width="9" stroke-dasharray="${rx! * 2.6} ${rx! * 0.9}"`),
      )
      .join(''),
  );
export const TWISTER = swirl('#FFFFFF', '#58BFA4');
export const DUST_DEVIL = swirl('#FFEFC8', '#C8924A');
/**
 * The two eyes are halves of a single path, mirrored about x 0, so a change on one side has to be
 * repeated with the opposite sign on the other.
 */
export const GRIN = centred(
  170,
  solid(
    path(
      'M0 -70C44 -70 66 -34 62 8C60 44 40 58 30 74C22 58 12 62 4 76C-6 60 -16 62 -24 74C-34 58 -60 46 -62 8C-66 -34 -44 -70 0 -70Z',
      ['#7A45C0', '#2A1248'],
    ),
    path('M-40 -20L-8 -8C-12 8 -34 8 -40 -20ZM40 -20L8 -8C12 8 34 8 40 -20Z', ['#FFF06A', '#FF9A2E']) +
      path('M-34 20L-22 30L-12 22L0 32L12 22L22 30L34 20C28 46 -28 46 -34 20Z', '#F6E8FF'),
    { light: 'litBig' },
  ),
);
/**
 * The discs overlap into one shape, and the lowest is painted last, in front of the others. The
 * skull belongs to the detail on top, and a little of the green shows through it.
 */
export const CLOUD = centred(
  190,
  solid(
    disc(-42, 12, 34, ['#C8F06A', '#6FB02E']) +
      disc(0, -14, 46, ['#D8F88A', '#6FB02E']) +
      disc(44, 10, 34, ['#B8E85A', '#5F9F2A']) +
      disc(0, 26, 40, ['#A8DC4A', '#5F9F2A']),
    emblem('death-skull', 0, 2, 56, '#3A5A1A', 'opacity="0.75"'),
  ),
);
/**
 * The round-jointed stroke in the fill's own colour turns nine star points into soft lobes and
 * adds 11 to the radius of 56. The loose drops reach 78 + 9 = 87 at most, inside the half width of
 * 95.
 */
export const BLOT = centred(
  190,
  solid(
    path(star(0, 0, 56, 9, 0.8), '#241E38', 'stroke="#241E38" stroke-width="22" stroke-linejoin="round"') +
      [
        [-74, -30, 11],
        [66, -46, 13],
        [78, 26, 9],
        [-62, 52, 9],
      ]
        .map(([x, y, r]) => disc(x!, y!, r!, '#241E38'))
        .join(''),
    disc(-20, -26, 9, '#fff', 'opacity="0.35"'),
    { ink: '#120E20' },
  ),
);
/**
 * Left and right mirror each other about x 0, but the shine is on the left alone, so mirroring the
 * part moves it to the other side.
 */
export const HEART = centred(
  170,
  solid(
    path('M0 66C-92 0 -64 -64 -28 -60C-10 -58 0 -42 0 -32C0 -42 10 -58 28 -60C64 -64 92 0 0 66Z', ['#FFB0CC', '#E8306E']),
    path('M-44 -26C-46 -40 -36 -48 -26 -48', 'none', 'stroke="#fff" stroke-width="9" stroke-linecap="round" opacity="0.85"'),
  ),
);
/**
 * Rings of sound around a common centre at the origin, opening towards the left. The largest
 * reaches 82 plus half its stroke of 11, so 87.5, just inside the half width of 90.
 */
export const WAVES: Part = centred(
  180,
  [34, 58, 82]
    .map((r, i) => {
      const way = svg`M${r * 0.64} ${-r * 0.77}A${r} ${r} 0 0 0 ${-r * 0.2} ${-r * 0.98}M${-r} 0`;
      // The end points lie at half the radius to the left and 0.87 of it up and down, which makes
      // a third of a circle through (-r, 0). For r = 82 they are (-41, -71.3) and (-41, 71.3).
      const arc = svg`M${-r * 0.5} ${-r * 0.87}A${r} ${r} 0 0 0 ${-r * 0.5} ${r * 0.87}`;
      // Strokes get thinner outwards, 15, 13, 11 below and 9, 7, 5 above, so 3 of the dark edge
      // remains on both sides of every arc. The middle arc alone is white.
      return way && line(arc, '#2F6FA8', 15 - i * 2) + line(arc, i % 2 ? '#FFFFFF' : '#8FE0F5', 9 - i * 2);
    })
    .join(''),
);
/**
 * The four drips hang to different depths, the longest to 74, so the area reaches down to 84. The
 * origin lies inside the mass, not at its upper edge.
 */
export const DRIP: Part = {
  area: [-74, -66, 148, 150],
  body: solid(
    path(
      'M-66 -40C-66 -62 66 -62 66 -40C68 -14 60 10 52 10C42 10 46 -8 36 -8C26 -8 30 50 18 50C6 50 12 4 0 4C-10 4 -8 74 -22 74C-36 74 -28 2 -40 2C-50 2 -48 26 -56 26C-66 26 -66 -20 -66 -40Z',
      ['#FFD84A', '#E8901E'],
    ),
    path('M-52 -36Q-20 -50 20 -48', 'none', 'stroke="#fff" stroke-width="7" stroke-linecap="round" opacity="0.8"'),
  ),
};
/** Brightest in its middle: whoever stands in it can still be seen. */
export const COLUMN: Part = {
  area: [-60, -170, 120, 340],
  body: [96, 68, 40, 18].map((width) => bar(['#FFFFFF/0', '#FFF1A6/0.3', '#FFFFFF/0.4'], width, 330).body).join(''),
};
