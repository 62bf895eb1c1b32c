/*
 * Turns a drawn fish into a model with three bones. Tail and fin hang from the body, so its
 * bobbing carries them along, and each part sits in a slot named like its bone. The two looping
 * actions address the bones by those same names.
 */
import { group } from '#content/art/draw/shapes';
import { FIN, JOINT } from '#content/art/fish/Fish';
import { FISH } from '#content/art/fish/roster';
import type { Action } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import { wave } from '#content/art/models/moves/keys';

const swim: Action = {
  seconds: 2.4,
  loop: true,
  calm: true,
  bones: {
    tail: wave(2.4, 3, { scaleX: 0.55 }, { scaleX: 1.05 }),
    fin: wave(2.4, 3, { turn: -10 }, { turn: 16 }, 0.2),
    body: wave(2.4, 1, { y: -3, turn: -2 }, { y: 3, turn: 2 }),
  },
};

/** On the hook, and not pleased about it. */
const struggle: Action = {
  seconds: 0.7,
  loop: true,
  bones: {
    tail: wave(0.7, 3, { scaleX: 0.35, turn: -10 }, { scaleX: 1.1, turn: 10 }),
    fin: wave(0.7, 4, { turn: -30 }, { turn: 30 }),
    body: wave(0.7, 2, { turn: -11 }, { turn: 11, scaleX: 1.04, scaleY: 0.96 }),
  },
};

/** `fish_boot` */
export function fishModel(name: string): Model {
  // Cuts off the first five characters unchecked, so `fish_boot` looks up `boot`. A name without
  // an entry in `FISH` throws here, as `!` does nothing at run time.
  const { tail = '', body, fin = '' } = FISH[name.slice('fish_'.length)]!;
  const part = (bone: string, markup: string) => ({ name: bone, bone, part: { body: group(markup, {}) } });
  return {
    rig: {
      build: name,
      bones: [{ name: 'body', x: 0, y: 0 }, { name: 'tail', parent: 'body', ...JOINT }, { name: 'fin', parent: 'body', ...FIN }],
      slots: [part('tail', tail), part('body', body), part('fin', fin)],
      width: 160,
      height: 120,
    },
    actions: { daiji: swim, zhengzha: struggle },
    density: 3,
  };
}
