import type { Picture } from '#content/art/draw/Picture';
import { roleOf } from '#content/art/models/cast';
import { creature, portrait } from '#content/art/models/creature';
import { stand } from '#content/art/models/pose';

/** The head alone, to lie on a frame. */
export function head(name: string): Picture {
  return { width: 120, height: 120, density: 1.5, body: portrait(roleOf(name).look.head, 120) };
}

/** The whole character, standing. */
export function bust(name: string): Picture {
  return { ...stand(creature(roleOf(name)), 360, 420), density: 1.5 };
}
