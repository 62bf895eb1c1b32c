/** Heads for frames, of heroes who are known by more than their face. */
import { solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, path } from '#content/art/draw/shapes';
import type { Face } from '#content/art/figures/Face';
import type { Animal } from '#content/art/figures/head/Animal';
import { head } from '#content/art/figures/head/head';
import { flask, pair } from '#content/art/figures/pieces';

type Portrait = (look: Animal, face: Face) => string;

/** A bell with all its ribbons. */
export const jellyfishHead: Portrait = (look, face) => {
  const ribbon = (x: number, color: string, length: number) =>
    solid(
      line(`M${x} 18q-15 ${length * 0.25} 0 ${length * 0.5}t0 ${length * 0.5}`, color, 13) + disc(x, 18 + length, 9, '#FFE98A'),
    );
  return (
    ribbon(-40, '#B48CF0', 58) +
    ribbon(40, '#B48CF0', 58) +
    ribbon(-20, '#FF8FD0', 78) +
    ribbon(20, '#FF8FD0', 78) +
    ribbon(0, '#8FF0E8', 64) +
    head(look, face)
  );
};

/** Arms curl up on both sides, and one has brought its experiment. */
export const octopusHead: Portrait = (look, face) => {
  const curl = (d: string, suckers: [number, number][]) =>
    solid(
      line(d, look.fur, 17),
      each(suckers, (x, y) => disc(x, y, 3.8, look.light)),
    );
  const raised = curl('M24 30C50 52 84 36 80 6C78 -10 60 -10 60 4', [
    [50, 41],
    [68, 34],
    [78, 18],
    [74, -2],
  ]);
  const lying = curl('M14 34C20 64 50 74 66 62C76 52 62 42 54 50', [
    [22, 52],
    [36, 63],
    [54, 66],
  ]);
  return (
    group(flask('#3FE07A'), { x: 74, y: -26, turn: 12, scale: 1.15 }) +
    pair(raised, 0, 0) +
    pair(lying, 0, 0) +
    head(look, face) +
    pair(
      curl('M6 40C4 58 14 74 28 76', [
        [7, 54],
        [14, 67],
      ]),
      0,
      0,
    )
  );
};

/** A shell with a roof on top. */
export const SHELL =
  solid(
    disc(0, 0, 56, ['#FF9A6A', '#D9573A', '#9A2F3A']),
    line('M46 32C22 64 -44 48 -42 0C-40 -40 16 -44 24 -8C30 22 -16 28 -18 2C-18 -12 0 -14 2 -2', '#FFD98A', 8),
    { light: 'litHead', border: 2.8 },
  ) +
  solid(
    box(18, -82, 13, 26, 2, '#FFE3B0') + path('M-52 -34L0 -84L54 -32Q0 -58 -52 -34Z', '#4FA34B'),
    line('M-30 -47L0 -74L32 -45', '#2F7A34', 3.4),
  );

/** Never without the house. */
export const snailHead: Portrait = (look, face) =>
  group(SHELL, { x: -30, y: -8 }) + group(head(look, face), { x: 30, y: 24, scale: 0.86 });

/** The neck is half of a flamingo. */
export const flamingoHead: Portrait = (look, face) =>
  solid(line('M-22 10C-70 20 -66 60 -24 62C2 64 8 76 4 92', look.fur, 21), line('M-52 34Q-54 52 -26 55', look.light, 4)) +
  head(look, face);
