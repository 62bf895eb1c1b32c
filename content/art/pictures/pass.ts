/*
 * Draws the parts of a player's card and gathers them under one path: the head with its slot,
 * strap, photos, label, collar, tag and buckle. The parts are separate pictures, so their sizes
 * have to suit each other. Both photos come from one function that shows a piece of the same scene
 * at different scales.
 */
import { under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, path, svg, within } from '#content/art/draw/shapes';
import { scene } from '#content/art/pictures/scenes';

// A player's card is a pass on a lanyard.

const paw = (x: number, y: number, size: number, turn: number, opacity = 1): string =>
  group(emblem('paw', 0, 0, size), { x, y, turn, opacity });

/** The head of the pass, with the slot that it hangs from. */
function head(): Picture {
  const band = 'M0 34Q0 0 34 0H612Q646 0 646 34V96H0Z';
  const body = within(band, box(0, 0, 646, 96, 0, ['#FFB06A', '#F0662B']) + paw(60, 50, 78, -14, 0.24) + paw(556, 58, 60, 12, 0.22)) +
    box(0, 92, 646, 5, 0, '#8A3412') + box(279, 8, 88, 20, 10, '#5A2410');
  return { width: 646, height: 98, body };
}

/**
 * The ribbons mirror each other around 70 and cross; the lighter one is painted second and lies in
 * front. Its paws step 12 to the left as they go down, to follow its slant. The clasp comes last
 * because it hides both lower ends at 146.
 */
const strap: Picture = {
  width: 140, height: 200,
  body:
    path('M6 0H54L84 146H56Z', '#2A62C0', `stroke="${INK}" stroke-width="5"`) +
    path('M134 0H86L56 146H84Z', ['#5FB0F5', '#2F74D0'], `stroke="${INK}" stroke-width="5"`) +
    [24, 66, 106].map((y, i) => paw(103 - i * 12, y, 24, 14)).join('') +
    solid(box(44, 134, 52, 28, 9, ['#FFFFFF', '#A9B8D0']) + box(59, 156, 22, 40, 9, ['#E8EEF8', '#8C9FC0']), '', { border: 3.4 }),
};

const tape = (x: number, y: number, turn: number): string =>
  group(path('M-44 -13L-38 -8L-44 -2L-38 4L-44 13H44L38 8L44 2L38 -4L44 -13Z', '#8FE0D0', 'opacity="0.88"'), { x, y, turn });

/** A photo with a part of the town behind whoever stands there. */
function photo(width: number, height: number, foot: number, place: string, scale: number): string {
  const frame = svg`M12 12H${width - 12}V${height - foot}H12Z`;
  const ground = scene(place);
  // Centres the scene and puts its height of 630 at six tenths of the window's lower edge. For the
  // portrait that edge is 256 - 46 = 210, so y is 126 - 226.8 = -100.8, and 630 at scale 0.36
  // lands on 126 again.
  const view = group(ground.body, { x: width / 2 - (ground.width * scale) / 2, y: (height - foot) * 0.6 - 630 * scale, scale });
  return box(3, 8, width - 2, height - 6, 10, '#8A5A2A', 'opacity="0.35"') + box(0, 0, width, height - 4, 10, '#fff') + within(frame, view);
}

/**
 * The photo is 4 lower than its picture, since its shadow ends 2 below the height passed in, here
 * at 258 of 260.
 */
const portrait: Picture = { width: 220, height: 260, body: photo(220, 256, 46, 'market', 0.36) + tape(34, 14, -38) };
const team: Picture = { width: 608, height: 262, body: photo(608, 258, 16, 'market', 0.84) };

/** A strip of coloured paper with a word. */
const label: Picture = { width: 130, height: 46, body: group(box(-62, -19, 124, 38, 4, '#8FE0D0'), { x: 65, y: 23, turn: -4 }) };

/** Whose pet the player is: the collar goes around the pass, the tag shows the master. */
const collar: Picture = {
  width: 692, height: 76,
  body:
    box(16, 62, 660, 12, 0, '#8A5A2A', 'opacity="0.3"') +
    solid(path('M4 4H688V60H4Z', ['#F2684A', '#9A1F34']), line('M14 13H678M14 51H678', '#FFD9A0', 3, 'stroke-dasharray="12 9"'), { border: 4 }),
};
const tag: Picture = {
  width: 116, height: 132,
  body: solid(disc(58, 14, 11, ['#FFE27A', '#F0A020']) + disc(58, 76, 52, ['#FFE27A', '#F0A020']), '', { border: 4 }) + disc(58, 76, 42, ['#A9DDFF', '#5AABF5']),
};

const buckle: Picture = { width: 150, height: 104, body: solid(box(3, 3, 144, 98, 26, ['#FFE27A', '#E89A1C']), box(12, 12, 126, 80, 18, '#8A3412'), { border: 3 }) };

export const PASS = under('player/new_ui/pass/', { head: head(), strap, portrait, team, label, collar, tag, buckle });
