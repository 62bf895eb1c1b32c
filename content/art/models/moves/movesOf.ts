/*
 * Puts together the named actions of one figure from how it moves and whether it flies. Some
 * entries are built by a call, while `sleep`, `dance` and `flinch` are handed out as they are, so
 * changing one of those objects changes it for everybody.
 */
import type { Moves } from '#content/art/figures/Figure';
import type { Action } from '#content/art/models/Action';
import { BLOWS } from '#content/art/models/moves/blows';
import { cheer } from '#content/art/models/moves/cheer';
import { dance } from '#content/art/models/moves/dance';
import { collapse, fall, flinch } from '#content/art/models/moves/fall';
import { glide, leap, run } from '#content/art/models/moves/run';
import { skill } from '#content/art/models/moves/skill';
import { sleep } from '#content/art/models/moves/sleep';
import { breathe, hover } from '#content/art/models/moves/stand';
import { strike } from '#content/art/models/moves/strike';
import { sulk } from '#content/art/models/moves/sulk';

const GAITS = {
  paobu: { seconds: 0.56, stride: 38, lean: 7 },
  paobu2: { seconds: 0.44, stride: 44, lean: 11 },
  walk: { seconds: 0.84, stride: 24, lean: 3 },
};
/**
 * Heights for `leap`, which negates them into y. The names must match GAITS, since `gait` looks up
 * both by one name.
 */
const LEAPS = { paobu: 20, paobu2: 24, walk: 10 };

function gait(name: keyof typeof GAITS, moves: Moves, flies: boolean): Action {
  // Flying comes first: a flier with moves 'body' glides too, and its leap height is not read.
  if (flies) return glide(GAITS[name]);
  return moves === 'body' ? leap(GAITS[name], LEAPS[name]) : run(GAITS[name]);
}

/** Everything that anyone asks a figure to do. Features rely on these names, on the lengths and on the moments of the blows. */
export function movesOf(moves: Moves, flies: boolean): Record<string, Action> {
  // In `siwang` a flier sinks by 34, while a 'body' mover that does not fly flattens at its own
  // height.
  return {
    daiji: flies ? hover : breathe,
    shuijiao: sleep,
    jusang: sulk(flies),
    paobu: gait('paobu', moves, flies),
    paobu2: gait('paobu2', moves, flies),
    walk: gait('walk', moves, flies),
    gongji: strike(moves, 0, BLOWS.gongji),
    gongji2: strike(moves, 1, BLOWS.gongji2),
    gongji3: strike(moves, 2, BLOWS.gongji3),
    jineng: skill(moves),
    cheer: cheer(moves, flies),
    wudao: dance,
    shouji: flinch,
    siwang: moves === 'body' || flies ? collapse(flies ? 34 : 0) : fall,
  };
}
