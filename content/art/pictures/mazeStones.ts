/*
 * Draws the parts of a maze's board: stones in three states, the gate with its lamps, playing
 * pieces, dangers, and the ways down. What comes in variants is made by a function of its state,
 * such as the kind of a stone or the number of lit lamps; the rest are fixed pictures. Everything
 * is computed once on loading and collected under full path names at the end. Within a picture the
 * order of the terms is the order of depth, with glows mostly at the back.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import { emblem, thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, within, type Fill } from '#content/art/draw/shapes';

/** The maze is a board: stones that lie in the dark, in reach, or open, and pieces that stand on them. */

const [WIDTH, HEIGHT] = [190, 190];
/**
 * The middle of a stone's face. It lies above the middle of the picture, which leaves room below
 * for the stone's side.
 */
const [X, Y] = [WIDTH / 2, 84];
/**
 * The colours stand in the order in which stone takes them apart: upper and lower end of the face,
 * then the side. The keys are also the kinds that stone accepts, so a new kind starts here.
 */
const COLORS = { open: ['#FFE9BE', '#E8BE86', '#8A5A4A'], near: ['#8FF0DC', '#3FA9AE', '#1A5C72'], far: ['#7E7BD6', '#5250A8', '#2A2866'] } as const;

function stone(kind: keyof typeof COLORS): Picture {
  const [top, low, edge] = COLORS[kind];
  // A closed stone is raised by 12 and an open one has sunk. The side stays where it is and the
  // face alone moves: its lower edge lies at 119 when closed and at 131 when open, above a side
  // that ends at 143, so 24 or 12 units of the side show. The ink behind grows by the same 12 and
  // keeps its lower edge at 147, so stones of all kinds stand on one line.
  const up = kind === 'open' ? 0 : 12;
  // Worked out for an open stone too, but added to the picture for the closed ones alone. It moves
  // up with the face.
  const paw = emblem('paw', X, Y - up + 1, 46, kind === 'near' ? '#E6FFF8' : '#A3A0F0', `opacity="${kind === 'near' ? 0.95 : 0.6}"`);
  return {
    width: WIDTH, height: HEIGHT,
    body: (kind === 'near' ? glow(X, Y, 92, '#5CF5D8', 0.7) : '') + box(X - 57, Y - 49 - up, 114, 112 + up, 24, INK) + box(X - 53, Y - 30, 106, 89, 20, edge) +
      box(X - 53, Y - 45 - up, 106, 92, 20, [top, low]) + line(`M${X - 34} ${Y - 40 - up}H${X + 34}`, '#FFFFFF', 4, `opacity="${kind === 'far' ? 0.3 : 0.8}"`) +
      (kind === 'near' ? box(X - 45, Y - 37 - up, 90, 76, 14, 'none', 'stroke="#E6FFF8" stroke-width="3" stroke-dasharray="8 9" stroke-linecap="round" opacity="0.8"') : '') +
      (kind === 'open' ? '' : paw),
  };
}

/** Where the board ends, its rock hangs into the deep. */
const cliff: Picture = { width: 120, height: 90, body: path('M8 0H112L100 44L82 34L64 78L44 42L24 52Z', ['#5A3A4E', '#15143F']) };
/**
 * Two prints of the same paw, one further up and to the right, both turned by 20, so they read as
 * a walk in that direction. A path that leads elsewhere has to turn the whole picture.
 */
const steps: Picture = { width: 90, height: 80, body: group(emblem('paw', 0, 0, 22, '#B3805A', 'opacity="0.6"'), { x: 30, y: 50, turn: 20 }) + group(emblem('paw', 0, 0, 22, '#B3805A', 'opacity="0.6"'), { x: 58, y: 26, turn: 20 }) };
/** Gold that comes through the cracks. */
const shine: Picture = { width: 170, height: 150, body: group(glow(75, 30, 70, '#FFC83A', 0.9) + box(25, 44, 100, 9, 4, '#FFF3A8') + each([[116, 44, 9], [40, 50, 6]], (x, y, size) => path(`M${x} ${y - size * 1.6}L${x + size * 0.4} ${y}L${x} ${y + size * 1.6}L${x - size * 0.4} ${y}ZM${x - size * 1.6} ${y}L${x} ${y - size * 0.4}L${x + size * 1.6} ${y}L${x} ${y + size * 0.4}Z`, '#FFFFFF')), { x: 10, y: 45 }) };

/**
 * The number lit counts from the left: with 2 the lamps at x 70 and 100 burn and the one at 130 is
 * dark, with 0 none does. The distance from the middle index lowers the outer two by 10, to y 36
 * against 26, so that they follow the arch of the gate. A glow comes after its own disc and so
 * lies over it.
 */
const lamps = (lit: number): string => each([[0], [1], [2]], (index) => {
  const [x, y] = [70 + index * 30, 26 + Math.abs(index - 1) * 10];
  return disc(x, y, 12, INK) + disc(x, y, 8.5, index < lit ? '#FFE27A' : '#5A4A8A') + (index < lit ? glow(x, y, 30, '#FFE27A') : '');
});
/** It shows what it still wants: a lamp for each key. */
const gate = (lit: number): Picture => ({
  width: 200, height: 180,
  body: glow(100, 84, 98, '#C98AFF') +
    solid(path('M42 166V80Q44 18 100 16Q156 18 158 80V166Z', ['#B9A8E8', '#7A62BC']), line('M42 110H60M42 138H60M158 110H140M158 138H140M60 44L72 56M140 44L128 56', '#4A3A8A', 4), { border: 4, light: 'litHead' }) +
    path('M62 166V88Q64 48 100 46Q136 48 138 88V166Z', ['#F6D8FF', '#B05AF2', '#5A1FA8'], `stroke="${INK}" stroke-width="5"`) + emblem('star-swirl', 100, 108, 66, '#FFFFFF', 'opacity="0.55"') + lamps(lit),
});

/**
 * A flat cylinder: the side is drawn first in a darker shade, and its arc has the radii 46 and 15
 * of the oval on top, so both meet at x 9 and 101. Radii changed in one place must change in the
 * other. Nothing but the colour tells one piece from another.
 */
const piece = (color: string): Picture => ({
  width: 110, height: 56,
  body: solid(path('M9 20V32A46 15 0 0 0 101 32V20Z', shade(color, -0.3)) + oval(55, 20, 46, 15, color), oval(55, 20, 34, 10, 'none', 'stroke="#FFFFFF" stroke-width="3" opacity="0.6"'), { border: 3.5 }),
});
/**
 * The colour may be a gradient as well as a plain one, since it goes straight to the disc.
 */
const swords = (color: Fill): Picture => ({ width: 56, height: 56, body: solid(disc(28, 28, 21, color), emblem('crossed-swords', 28, 28, 28, '#FFFFFF'), { border: 3 }) });
/**
 * From back to front: the glow, two logs crossed at 14 degrees either way around one point, and
 * the flames, which hide the place where the logs cross.
 */
const fire: Picture = {
  width: 130, height: 120,
  body: glow(65, 60, 60, '#FFB04A') + solid(group(box(-36, -6, 72, 13, 6, '#8A5634'), { x: 65, y: 94, turn: 14 }) + group(box(-36, -6, 72, 13, 6, '#A86A3C'), { x: 65, y: 94, turn: -14 }), '', { border: 3 }) +
    solid(thing('fire', 65, 54, 66), '', { border: 3 }),
};

/** A lid in the street, and light that comes up from below. */
const hatch: Picture = {
  width: 680, height: 420,
  body: path('M196 250L110 0H510L424 250Z', ['#7FF5E0/0', '#7FF5E0/0.55']) + solid(oval(310, 300, 250, 84, ['#6A5FB8', '#3A3080']), '', { border: 6 }) +
    oval(310, 292, 200, 62, ['#0F0C38', '#2FA9B8']) + solid(each([[262], [344]], (x) => box(x, 170, 14, 150, 5, ['#F0C080', '#C88A48'])) + each([[196], [234], [272]], (y) => box(262, y, 96, 11, 4, ['#F0C080', '#C88A48'])), '', { border: 3 }) +
    oval(310, 332, 190, 26, '#2FA9B8', 'opacity="0.35"') +
    solid(group(oval(0, 0, 118, 66, ['#8A80D8', '#5A4FA8']), { x: 540, y: 300, turn: -24 }), group(emblem('paw', 0, 0, 70, '#C8C0F8', 'opacity="0.8"'), { x: 540, y: 300, turn: -24 }), { border: 5 }),
};

/**
 * The point given is the middle of a spike's foot: for 26, 62 the tip is at y 30 and the foot
 * spans x 17 to 35, over a dark hole slightly lower. The two front ones, at y 84, stand last in
 * the list because their tips reach up to 52 and have to cover the feet of those behind.
 */
const spikes = each([[26, 62], [50, 40], [74, 62], [38, 84], [62, 84]], (x, y) => oval(x, y + 3, 13, 6, '#5A3A2A') + solid(path(`M${x - 9} ${y}L${x} ${y - 32}L${x + 9} ${y}Z`, ['#F2F6FF', '#8A94B8']), '', { border: 2.6 }));
const trap: Picture = { width: 100, height: 100, body: spikes };

/** Down into the shaft, from the street above to what shines below. */
const SHAFT = 'M30 4H590Q616 4 616 30V340Q616 366 590 366H30Q4 366 4 340V30Q4 4 30 4Z';
/**
 * A rung lies 54 to the right of the one before and 27 lower, the same slope of one half that the
 * two rails have, so the ends stay on the rails all the way down: the first ends at 86, 190,
 * exactly on the lower rail. Change the slope in both places or the rungs drift off.
 */
const rungs = each([[0], [1], [2], [3], [4], [5], [6], [7], [8], [9]], (index) => line(`M${72 + index * 54} ${142 + index * 27}L${86 + index * 54} ${190 + index * 27}`, '#C88A48', 10));
/**
 * The rails are drawn after the rungs and cover their ends. Both run on past the lower edge, where
 * the clip to the shaft cuts them. The pairs of yellow ovals come before the ladder, so it passes
 * in front of them. The rim is stroked once more outside the clip, as the clip would take away the
 * outer half of its line.
 */
const ladder: Picture = {
  width: 620, height: 370,
  body: within(SHAFT, box(0, 0, 620, 370, 0, ['#4A3F98', '#1B1A58', '#0F4A6A']) + glow(590, 340, 240, '#3FE0D0') + glow(40, 20, 200, '#FFE9AE', 0.8) +
    each([[60, 300], [470, 60], [520, 96]], (x, y) => oval(x - 8, y, 5, 7, '#FFE27A') + oval(x + 8, y, 5, 7, '#FFE27A')) + rungs + solid(line('M20 112L620 412M34 164L634 464', '#F0B870', 13), '', { border: 3 })) +
    path(SHAFT, 'none', 'stroke="#8D84E0" stroke-width="5"'),
};

/**
 * These names carry their whole path. A gate has four pictures, from gate_0 to gate_3, one for
 * each count its three lamps can show; whoever picks one has to stay within that range.
 */
export const MAZE_STONES: Record<string, Picture> = {
  'maze/ui/stone_open': stone('open'),
  'maze/ui/stone_near': stone('near'),
  'maze/ui/stone_far': stone('far'),
  'maze/ui/cliff': cliff,
  'maze/ui/hatch': hatch,
  'maze/ui/ladder': ladder,
  'maze/ui/steps': steps,
  'maze/ui/shine': shine,
  ...Object.fromEntries([0, 1, 2, 3].map((lit) => [`maze/ui/gate_${lit}`, gate(lit)])),
  'maze/ui/piece_own': piece('#F2483C'),
  'maze/ui/piece_guard': piece('#8A52DE'),
  'maze/ui/swords': swords('#E8413C'),
  'maze/ui/fire': fire,
  'maze/ui/trap': trap,
};
