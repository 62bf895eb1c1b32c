import { group, type Place } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import type { Face, Mood } from '#content/art/figures/Face';
import { fighter, type Dressed, type Fighter } from '#content/art/figures/fighter';
import type { Figure, Joint } from '#content/art/figures/Figure';
import { still } from '#content/art/figures/still';
import type { Part } from '#content/art/models/Part';

interface Pose extends Place {
  /** Angles as in `Fighter`. */
  rest?: Fighter['rest'];
  mood?: Mood;
  mouth?: string;
  /** Without what he carries in his hands. */
  bare?: true;
  /** What lies over the head, such as a raised arm. */
  over?: Joint[];
}

/** A hero in the pose of one moment, standing on the origin. */
export function actor(name: string, { rest, mood, mouth, bare, over = [], ...place }: Pose = {}): Part {
  const known = figureOf(name);
  const figure = 'look' in known ? dressed(known as Dressed, rest, bare) : known;
  const face: Face = { mood: mood ?? figure.face.mood, mouth: mouth ?? figure.face.mouth };
  const limbs: Figure['limbs'] = (now) => {
    const all = figure.limbs(now);
    return [...all.filter(({ bone }) => !over.includes(bone)), ...all.filter(({ bone }) => over.includes(bone))];
  };
  return { body: group(still({ ...figure, limbs }, face), place) };
}

const dressed = ({ look }: Dressed, rest: Fighter['rest'], bare?: true): Figure =>
  fighter({ ...look, rest: { ...look.rest, ...rest }, ...(bare && { weapon: undefined, second: undefined }) });
