/** One drawn piece of a model; its origin is the joint it turns around. */
export interface Part {
  /** The area that the drawing fills: left, top, width, height. Measured when it isn't told. */
  area?: [x: number, y: number, width: number, height: number];
  body: string;
}

export interface Bone {
  name: string;
  parent?: string;
  x: number;
  y: number;
  angle?: number;
}

/** A part on a bone. Slots are drawn in their order. */
export interface Slot {
  name: string;
  bone: string;
  part: Part;
  /** What it can show instead, by name. */
  variants?: Record<string, Part>;
  /** 0 to 1. */
  alpha?: number;
  /** Shows nothing until an action does. */
  hidden?: true;
}

/** Everything about a model but its movements. y points down, the origin lies between the feet. */
export interface Rig {
  /** Models of one build have the same bones and areas and share their skeleton, unless they have a body of their own. */
  build: string;
  bones: Bone[];
  slots: Slot[];
  width: number;
  height: number;
}
