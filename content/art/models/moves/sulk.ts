import type { Action } from '#content/art/models/Action';
import { wave } from '#content/art/models/moves/keys';
import { breathe, hover } from '#content/art/models/moves/stand';

/** Has lost: the head hangs, nobody smiles, and now and then he sighs. */
export function sulk(flies: boolean): Action {
  const stand = flies ? hover : breathe;
  const { seconds } = stand;
  return {
    ...stand,
    bones: { ...stand.bones, head: wave(seconds, 2, { x: 1, y: 2, turn: 7 }, { x: 2, y: 4, turn: 12 }) },
    shows: {
      eyes: [[0, ''], [1.4, 'closed'], [2.6, ''], [3.9, 'closed'], [4.1, '']],
      mouth: [[0, 'flat'], [1.6, 'ow'], [2.3, 'flat']],
    },
  };
}
