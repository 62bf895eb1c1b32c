import type { Face } from '#content/art/figures/Face';

/** What a drawing hangs on; the movements know all of them (`models/joints.ts`). */
export type Joint =
  | 'trunk'
  | 'head'
  /** Follows the head's movements by half: caps, crowns, lids. */
  | 'top'
  | 'armF'
  | 'armB'
  /** Short arms, fins and claws, which can't swing far. */
  | 'clawF'
  | 'clawB'
  | 'weapon'
  | 'second'
  | 'legF'
  | 'legB'
  /** The legs of those who have many. */
  | 'stepF'
  | 'stepB'
  | 'wheel'
  | 'ground'
  | 'tail'
  | 'trail'
  | 'back'
  | 'wingF'
  | 'wingB';

/** A drawing on a joint, which lies at x, y; 0, 0 is the ground between the feet, y points down. */
export interface Limb {
  bone: Joint;
  x: number;
  y: number;
  /** The joint is its 0, 0. */
  body: string;
  /** At rest, in degrees. */
  turn?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
}

/** How a figure fights: with a blade, a shield, something that shoots, magic, or all of its body. */
export type Moves = 'slash' | 'bash' | 'shoot' | 'cast' | 'body';

export interface Figure {
  moves: Moves;
  /** It hovers, and needs no legs to get about. */
  flies: boolean;
  size: number;
  /** When nothing happens. */
  face: Face;
  /** In the order in which they are drawn. */
  limbs(face: Face): Limb[];
  /** Its head for a frame, where that differs from the one it carries. */
  portrait?(face: Face): string;
}
