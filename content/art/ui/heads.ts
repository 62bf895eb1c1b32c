/*
 * Builds the small pictures that go on or around a player's head and offers them by name in
 * `HEAD_PIECES`. They are composed once, when the module loads, from parts drawn around their own
 * middle and then moved into place.
 */
import { solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';

/** What hangs on a player's head: a lantern that burns while he is there, and swords while he fights. */
function presence(paper: [string, string], light = ''): Picture {
  const body = solid(
    oval(0, 0, 13, 12, paper) + box(-6, -16, 12, 5, 2, GOLD) + box(-6, 11, 12, 5, 2, GOLD),
    oval(0, 0, 5, 12, '#fff', 'opacity="0.45"'),
  );
  // The glow comes first so that it lies behind the lantern; 28 is the middle of the 56 wide
  // picture.
  return { width: 56, height: 56, body: (light && glow(28, 28, 28, light, 0.9)) + group(body, { x: 28, y: 28 }) };
}

/** A frame around a head of 88 × 88. */
const around = (body: string): Picture => ({ width: 132, height: 132, body: group(body, { x: 66, y: 66 }) });

/**
 * Each angle and its mirror image, ten leaves in all, with gaps at the top and the bottom.
 */
const LEAVES = [36, 64, 92, 120, 150].flatMap((turn) => [turn, -turn]);
const leaf = (turn: number) => {
  const angle = (turn * Math.PI) / 180;
  const blade = solid(path('M0 4C-10 -4 -9 -20 0 -28C9 -20 10 -4 0 4Z', '#5FC06A'), line('M0 0V-20', '#2F8F52', 2), { border: 2 });
  // Angles run clockwise from the top, hence sine for x and minus cosine for y. The extra 40
  // degrees tilt the blade: the leaf at 92 sits at about 51, 1.7 and is turned by 132.
  return group(blade, { x: Math.sin(angle) * 51, y: -Math.cos(angle) * 48, turn: turn + (turn > 0 ? 40 : -40) });
};

const LAMPS: [x: number, y: number, color: string][] = [[-50, -26, '#FF5A4A'], [-31, 26, '#FFB02E'], [31, 26, '#FF5A4A'], [50, -26, '#FFB02E']];
const lamp = (x: number, y: number, color: string) =>
  glow(x, y, 22, '#FFB45A', 0.9) + solid(oval(x, y, 10.5, 9.5, color), oval(x, y, 4, 9.5, '#fff', 'opacity="0.4"'), { border: 2 });

export const HEAD_PIECES: Record<string, Picture> = {
  presence_online: presence(['#E6FFB0', '#5FD03A'], '#9CFF6A'),
  presence_away: presence(['#C9C2D6', '#8F86A8']),
  presence_fights: {
    width: 56, height: 56,
    body: disc(28, 28, 17, '#3B2236') + disc(28, 28, 14, ['#FF9E8C', '#E0342E']) + emblem('crossed-swords', 28, 28, 21),
  },
  around_leaves: around(LEAVES.map(leaf).join('')),
  around_lamps: around(line('M-54 -36Q0 88 54 -36', '#8A3A10', 4) + each(LAMPS, lamp)),
};
