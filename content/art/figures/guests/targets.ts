/*
 * Draws targets that have no fighter's body: crystal hearts, a castle and a nesting doll. Each is
 * made by creature from a first expression and a function that turns a Face into a list of parts,
 * and on files every part under a name such as 'trunk' or 'trail'. The figures stand on y 0 and
 * grow upwards into negative y. Within a part the strings are joined in paint order, so a face
 * must come after the body it sits on, and a costume after the face.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { creature, on } from '#content/art/figures/creature';
import type { Face } from '#content/art/figures/Face';
import type { Figure } from '#content/art/figures/Figure';
import { look } from '#content/art/figures/look';
import { form, leaf, pair, twinkle } from '#content/art/figures/pieces';

/** The five crystals: one drawing, each with a face and a costume of its own. They sing when touched. */
const crystal = (color: string, worn: string) => (face: Face) => [
  on(
    'trail',
    0,
    -64,
    twinkle(-50, -40, 9) +
      twinkle(52, -26, 7) +
      twinkle(-44, 34, 6) +
      line('M56 -58v-16l12 -4v14', '#fff', 4) +
      disc(52, -57, 5, '#fff') +
      disc(64, -63, 5, '#fff'),
  ),
  on(
    'trunk',
    0,
    -12,
    form(
      'M0 0L-48 -46Q-62 -66 -50 -86Q-36 -106 -12 -98L2 -88L14 -98Q38 -106 52 -86Q62 -66 48 -46Z',
      color,
      path('M0 0L-48 -46L-22 -58L2 -88L28 -58L48 -46Z', '#fff', 'opacity=".2"') +
        path('M0 0L-22 -58L28 -58Z', '#fff', 'opacity=".22"') +
        path('M-50 -86Q-36 -106 -12 -98L2 -88L-22 -58L-56 -64Z', '#fff', 'opacity=".38"') +
        path('M0 0L28 -58L48 -46Z', shade(color, -0.5), 'opacity=".3"') +
        line('M-22 -58L2 -88L28 -58ZL0 0L28 -58', '#fff', 2, 'opacity=".5"'),
    ) +
      look(face, 3, -62, 1, { iris: shade(color, -0.3) }) +
      worn,
  ),
];

/**
 * The costumes from here on use the crystal's own coordinates. These leaves all spring from (2,
 * -88), the notch at the top of the heart; if the outline changes, that point has to follow. The
 * upright leaf comes last and covers the roots of the other two.
 */
const SPROUT = solid(leaf(2, -88, -48, 1.5, '#7ED957') + leaf(2, -88, 48, 1.5, '#7ED957') + leaf(2, -88, 0, 1.3, '#B8F28A'));
/**
 * The control points at y -138 lift the band to -120 in the middle, clear of the crystal's two
 * humps. The cups are painted after it and cover its ends at y -66, as they reach from -80 to -44.
 */
const HEADPHONES =
  solid(line('M-56 -66C-60 -138 64 -138 60 -66', '#FFF3DF', 8)) + pair(solid(box(-10, -18, 20, 36, 9, '#FF5C8A')), 58, -62);
/**
 * Both loops end in the point (2, -98), and the disc on that point hides the joint. The bow is
 * mirrored around x 2, not 0: -36 on the left answers 40 on the right.
 */
const BOW = solid(
  path('M2 -98L-36 -124Q-48 -98 -34 -76ZM2 -98L40 -124Q52 -98 38 -76Z', '#FF8FD0') + disc(2, -98, 10, '#FFD23E'),
);
/**
 * The loose ends are a solid of their own, painted before the band, so that the band covers the
 * place where they begin.
 */
const HEADBAND =
  solid(path('M46 -86L84 -104L74 -88L86 -72L48 -76Z', '#E8302F')) +
  solid(path('M-56 -88Q0 -74 56 -88L58 -74Q0 -60 -58 -74Z', '#E8302F'), disc(2, -74, 5, '#fff'));
/**
 * The middle point rises to y -136, the outer ones to -128. Like the bow it is mirrored around x
 * 2, in line with the notch of the heart.
 */
const CROWN = solid(
  path('M-32 -88L-40 -128L-16 -110L2 -136L20 -110L44 -128L36 -88Q2 -78 -32 -88Z', GOLD),
  disc(2, -98, 6, '#3DB0F5'),
);

/**
 * crystal is called once for each heart and returns the drawing function; the colour it gets also
 * sets the iris and the dark facet, so a new heart needs one colour only. On the nesting doll the
 * petals are translated first and rotated second in the transform. That turns each petal around
 * the flower's centre at (0, -24); the other way round they would scatter around the doll's foot.
 */
export const TARGETS = {
  'green-heart': creature({ face: { mood: 'happy', mouth: 'smile' } }, crystal('#2BD07A', SPROUT)),
  'blue-heart': creature({ face: { mood: 'closed', mouth: 'ow' } }, crystal('#3D8FF5', HEADPHONES)),
  'purple-heart': creature({ face: { mood: 'wink', mouth: 'cat' } }, crystal('#9A5CF0', BOW)),
  'orange-heart': creature({ face: { mood: 'fierce', mouth: 'shout' } }, crystal('#FF9A2B', HEADBAND)),
  'red-heart': creature({ face: { mood: 'calm', mouth: 'grin' } }, crystal('#F5405A', CROWN)),
  /** The harder one hits, the more it answers. */
  'japanese-castle': creature({ face: { mood: 'calm', mouth: 'ow' }, size: 1.15 }, (face) => {
    // y is the line of the eaves, w half the width and h the rise to the ridge. Points across are
    // fractions of w, so roofs of different widths keep their shape: roof(-82, 66, 18) reaches
    // from x -66 to 66 and has its ridge at y -100, 39.6 to either side. The ribs stop at y + 4,
    // just inside the lower edge at y + 6.
    const roof = (y: number, w: number, h: number) =>
      solid(
        path(
          `M${-w} ${y}Q${-w * 0.8} ${y - 4} ${-w * 0.6} ${y - h}H${w * 0.6}Q${w * 0.8} ${y - 4} ${w} ${y}Q${w * 0.9} ${y + 8} ${w * 0.8} ${y + 6}H${-w * 0.8}Q${-w * 0.9} ${y + 8} ${-w} ${y}Z`,
          '#3D5FB0',
        ),
        line(
          `M${-w * 0.5} ${y - h + 2}L${-w * 0.62} ${y + 4}M${-w * 0.2} ${y - h + 2}L${-w * 0.24} ${y + 4}M${w * 0.2} ${y - h + 2}L${w * 0.24} ${y + 4}M${w * 0.5} ${y - h + 2}L${w * 0.62} ${y + 4}`,
          '#2A4488',
          3,
        ),
      );
    // Built from the ground up, with neighbours overlapping by two units so that no gap opens: the
    // base ends at -30 and the wall begins at -28, the lower ridge lies at -100 and the storey
    // above starts at -98, its top at -124 is covered by eaves at -122. Moving one storey means
    // moving all above it. The curved lines at both sides come last, as a part of their own.
    return [
      on(
        'trunk',
        0,
        0,
        solid(
          path('M-58 0L-46 -30H46L58 0Z', '#A9A3B5'),
          line('M-50 -14H50M-20 -30V-15M18 -30V-15M-34 -14V0M0 -14V0M34 -14V0', '#7F7890', 3),
        ) +
          solid(box(-42, -82, 84, 54, 3, '#FFF8EA')) +
          look(face, 4, -64, 0.94, { iris: '#E8413C' }),
      ),
      on(
        'top',
        0,
        0,
        roof(-82, 66, 18) +
          solid(
            box(-28, -124, 56, 26, 2, '#FFF8EA'),
            box(-16, -118, 10, 14, 1, '#FFC53A') + box(8, -118, 10, 14, 1, '#FFC53A'),
          ) +
          roof(-122, 48, 20) +
          solid(
            path('M-8 -140L0 -160L8 -140Z', GOLD) +
              path('M-28 -140Q-38 -150 -30 -162Q-24 -150 -16 -142ZM28 -140Q38 -150 30 -162Q24 -150 16 -142Z', GOLD),
          ),
      ),
      on(
        'trunk',
        0,
        -70,
        line('M64 -14Q74 0 64 14M76 -22Q92 0 76 22M-64 -14Q-74 0 -64 14M-76 -22Q-92 0 -76 22', '#fff', 5, 'opacity=".75"'),
      ),
    ];
  }),
  /** Thirty years of beatings and never cross: she only comes back up. */
  'nesting-dolls': creature({ face: { mood: 'happy', mouth: 'smile' } }, (face) => [
    on(
      'trunk',
      0,
      0,
      form(
        'M0 -130C30 -130 42 -108 38 -84C36 -74 54 -56 54 -36C54 -12 30 0 0 0C-30 0 -54 -12 -54 -36C-54 -56 -36 -74 -38 -84C-42 -108 -30 -130 0 -130Z',
        '#E8287B',
        path('M-60 -60Q0 -40 60 -60V-44Q0 -24 -60 -44Z', '#FFC02E') +
          path('M-60 -16Q0 0 60 -16V10H-60Z', '#8C1F6A') +
          [0, 72, 144, 216, 288].map((a) => oval(0, -8, 6, 8, '#fff', `transform="translate(0 -24) rotate(${a})"`)).join('') +
          disc(0, -24, 5, '#FFC02E') +
          line('M-36 -26q10 -10 18 0M36 -26q-10 -10 -18 0', '#8FE36A', 4),
      ) +
        form(
          'M4 -116C26 -116 32 -98 30 -86C28 -72 16 -66 4 -66C-10 -66 -24 -72 -26 -86C-26 -98 -18 -116 4 -116Z',
          '#FFE0BD',
          path('M-30 -120H40V-102Q20 -104 4 -114Q-12 -104 -30 -100Z', '#7A4A2A'),
        ) +
        look(face, 4, -92, 0.7, { iris: '#E8287B' }) +
        group(solid(box(-15, -6, 30, 12, 5, '#FFF3DF') + box(-6, -15, 12, 30, 5, '#FFF3DF'), '', { border: 1.6 }), {
          x: -30,
          y: -64,
          turn: 30,
          scale: 0.7,
        }) +
        solid(path('M-36 -110Q0 -132 38 -110L38 -120Q0 -144 -36 -120Z', '#FFF8EA'), disc(2, -126, 5, '#E8413C')) +
        solid(path('M-34 -116L-56 -128L-50 -114L-58 -104Z', '#FFF8EA'), '', { border: 1.8 }),
    ),
  ]),
} satisfies Record<string, Figure>;
