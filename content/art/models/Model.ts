import type { Action } from '#content/art/models/Action';
import type { Rig } from '#content/art/models/Part';

/** A rig with its movements; dressed differently, it has one rig for each skin. */
export interface Model {
  rig: Rig;
  /** All joints that its movements know. The rig has only some of them, and shares nothing but the movements with its build. */
  joints?: Rig;
  actions: Record<string, Action>;
  skins?: Record<string, Rig>;
  /** Pixels for one design unit; 2 unless told otherwise, less than wished for where the sheet would get too large. */
  density?: number;
  /** Models that draw the same parts share a picture of this name. */
  sheet?: string;
}
