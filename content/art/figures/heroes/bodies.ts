/** Bodies that only one hero has. */
import { solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, path } from '#content/art/draw/shapes';
import { arm } from '#content/art/figures/body/arms';
import { dress } from '#content/art/figures/body/Dress';
import { creature, on } from '#content/art/figures/creature';
import type { Face } from '#content/art/figures/Face';
import type { Figure } from '#content/art/figures/Figure';
import type { Animal } from '#content/art/figures/head/Animal';
import { head } from '#content/art/figures/head/head';
import { jellyfishHead, octopusHead, SHELL, snailHead } from '#content/art/figures/heroes/portraits';
import { HELD } from '#content/art/figures/held/held';
import { flask, water } from '#content/art/figures/pieces';

/**
 * The face here is handed to creature when the figure is built; the face to draw at a given moment
 * arrives later as now.
 */
interface Look {
  head: Animal;
  face: Face;
}

/**
 * Starts and ends at y 0, so the frill hangs from its joint and swings about its top edge.
 */
const FRILL =
  'M-9 0C-20 10 -8 20 -19 31C-27 42 -10 46 -16 60C-18 70 -8 76 0 70C8 74 14 64 8 54C20 46 8 36 17 27C24 16 8 10 9 0Z';

/** A gown of strands and frills below a bell: each hangs from a joint at its upper end. */
export function jellyfish({ head: look, face }: Look): Figure {
  // Length stretches the curve downward but leaves its sideways swing alone, so short strands look
  // more curled.
  const strand = (x: number, turn: number, length: number, color: string, width: number) => {
    // For length 78 the curve first crosses back to x 0 at y 59.3 and ends at 12,73.3.
    const wave = `M0 0C-16 ${length * 0.3} 16 ${length * 0.5} 0 ${length * 0.76}C-8 ${length * 0.9} 2 ${length * 1.04} 12 ${length * 0.94}`;
    // The bead repeats the end point of wave; change one and the bead comes off the strand.
    const body = solid(line(wave, color, width) + disc(12, length * 0.94, width * 0.85, '#FFE98A'));
    // Strands left of the middle are mirrored, so the tips on the two sides curl opposite ways.
    return on('tail', x, -92, body, { turn, scaleX: x < 0 ? -1 : 1 });
  };
  // Built once and hung four times below, with different turns and scales.
  const frill = solid(
    path(FRILL, ['#FFE3FA', '#D9A0FF', '#9A6AE8']),
    line('M0 4C-7 18 5 26 -2 40Q-5 52 -3 62', '#8A4FD0', 2.8),
  );
  const lace = [-50, -34, -17, 0, 17, 34, 50];
  // The row bends up towards its ends: at x 50 or -50 a bead sits 6 higher than the one in the
  // middle.
  const row = (y: number, radius: number, color: string) =>
    lace.map((x) => disc(x, y - Math.abs(x) * 0.12, radius, color)).join('');
  const drops = each(
    [
      [-78, -96, 0.32],
      [-66, -20, 0.24],
      [84, -112, 0.3],
      [74, -136, 0.2],
    ],
    (x, y, scale) => group(water(), { x, y, scale }),
  );
  // Of these parts only the head uses now. The extra drop is joined to the last frill's markup, so
  // it moves with that frill.
  const figure = creature({ face, flies: true }, (now) => [
    strand(-46, 26, 78, '#6FB0FF', 6.5),
    strand(-26, 12, 92, '#A98AF5', 7),
    strand(26, -12, 92, '#A98AF5', 7),
    strand(46, -26, 78, '#6FB0FF', 6.5),
    on('clawB', -26, -90, frill, { turn: 30 }),
    on('tail', 0, -90, frill, { turn: -6, scale: 1.12 }),
    on('tail', 4, -90, frill, { turn: 14, scale: 0.9 }),
    on('clawF', 26, -90, frill + group(water(), { y: 74, turn: 48, scale: 1.05 }), { turn: -54 }),
    on('trunk', 0, -86, solid(row(-8, 12, '#D9ECFF'), row(-5, 3.4, '#8FB8FF'))),
    on('head', 0, -96, group(head(look, now), { y: -34, scale: 0.9 })),
    on('trail', 0, -86, drops),
  ]);
  // The portrait follows the spread so that it replaces whatever portrait creature may have set.
  return { ...figure, portrait: (now) => jellyfishHead(look, now) };
}

/**
 * Both arm paths start at 0,0, the joint. This one sinks to about y 28 and curls at the tip;
 * RAISED ends above the joint, at 28,-26.
 */
const LYING = 'M0 0C4 18 14 30 32 28C46 26 46 12 36 12';
const RAISED = 'M0 0C18 16 40 10 42 -12C44 -26 34 -32 28 -26';

/** Eight arms, each a joint at the head's rim; the front ones hold the experiments. */
export function octopus({ head: look, face }: Look): Figure {
  // The suckers are placed by hand and chosen by comparing the path with LYING. Any other path
  // gets the set for RAISED, so a third pose needs its own branch.
  const tentacle = (d: string) => {
    const suckers: [number, number][] =
      d === LYING
        ? [
            [12, 24],
            [24, 31],
            [38, 26],
          ]
        : [
            [16, 13],
            [32, 7],
            [45, -8],
          ];
    return solid(
      line(d, look.fur, 16),
      each(suckers, (x, y) => disc(x, y, 3.2, look.light)),
    );
  };
  // The flask comes before the arm, so the curled tip is painted over it and seems to grip it.
  const holding = (color: string, turn: number, scale = 0.95) =>
    group(flask(color), { x: 34, y: -34, turn, scale }) + tentacle(RAISED);
  // Four arms hold flasks and four lie down. Left arms reuse the same paths with scaleX -1. The
  // last one is listed after the head, apart from the other raised arms.
  const figure = creature({ face }, (now) => [
    on('clawB', -26, -50, holding('#5DD96A', 0), { scaleX: -1 }),
    on('clawB', -34, -68, holding('#FFB02E', 14), { turn: -7, scaleX: -1 }),
    on('clawF', 34, -68, holding('#3DB0F5', 10), { turn: -11 }),
    on('stepB', -22, -38, tentacle(LYING), { scaleX: -1 }),
    on('stepF', 22, -38, tentacle(LYING)),
    on('head', 0, -52, group(head(look, now), { y: -30, scale: 0.84 })),
    on('stepB', -9, -42, tentacle(LYING), { turn: 8, scaleX: -1 }),
    on('stepF', 9, -42, tentacle(LYING), { turn: -6 }),
    on('clawF', 26, -50, holding('#E85AB4', 11, 1.2)),
  ]);
  // octopusHead draws its own arms, so edits to LYING or RAISED do not reach the portrait.
  return { ...figure, portrait: (now) => octopusHead(look, now) };
}

/** The house is one part, the foot another; only the neck is quick. */
export function snail({ head: look, face, main }: Look & { main: string }): Figure {
  const { fur, light } = look;
  // The neck belongs to this shape: it rises to y -56 between x 20 and 54, right below the head's
  // joint at 40,-62. Moving the head means reshaping the neck.
  const foot = solid(
    path('M-74 0C-70 -14 -40 -18 -6 -18C14 -18 16 -40 20 -56H54C60 -30 62 0 40 0Z', fur),
    path('M-74 0C-50 -6 -10 -6 20 -8L50 -10L44 2H-74Z', light),
  );
  // SHELL also serves the portrait, so an edit there shows in both. The door lies outside the
  // scaled group and keeps its own size.
  const house =
    group(SHELL, { scale: 0.9 }) + solid(box(-34, -8, 24, 24, 12, '#FFE38A'), line('M-22 -8V16M-34 5H-10', '#8A4B2A', 3));
  const pack = solid(
    box(-18, -20, 30, 40, 9, '#4FA34B') + box(-22, -32, 38, 14, 7, '#F2B134'),
    box(-12, 0, 18, 13, 4, '#2F7A34') + line('M-12 -32V-18M6 -32V-18', '#8A5634', 3),
  );
  // The house is raised 32 above its joint, so it rocks about a point near its base. The pack is a
  // trunk part like the foot, not tied to the house. The arm follows the pole in the list and
  // takes its colours from main and fur.
  const figure = creature({ face }, (now) => [
    on('trunk', 0, 0, foot),
    on('back', -22, -20, group(house, { y: -32 })),
    on('trunk', 18, -42, pack, { turn: -6 }),
    on('head', 40, -62, group(head(look, now), { y: -22, scale: 0.7 })),
    on('weapon', 44, -25, HELD.hike(), { turn: 50, scale: 0.85 }),
    on('armF', 44, -46, arm(dress({ trade: 'tank', main, fur })), { turn: -36, scale: 0.85 }),
  ]);
  return { ...figure, portrait: (now) => snailHead(look, now) };
}

/** He hangs from nothing at all; everybody else is the wrong way up. */
export const hanging = (figure: Figure): Figure => ({
  ...figure,
  flies: true,
  portrait: undefined,
  // Flips the limbs about y -84: a joint at -50 goes to -118, one at 0 to -168. Mirroring reverses
  // rotation, hence the negated turn, with a missing turn read as 0. scaleY is set outright, so a
  // limb's own value is lost, and hanging a figure twice does not bring it upright again.
  limbs: (face) => figure.limbs(face).map((limb) => ({ ...limb, y: -168 - limb.y, turn: -(limb.turn ?? 0), scaleY: -1 })),
});
