/** Where a bone is moved from its place at rest. */
export interface Offset {
  x?: number;
  y?: number;
  /** Degrees, clockwise. */
  turn?: number;
  scaleX?: number;
  scaleY?: number;
}

/** How a movement runs on to the next key; `smooth` unless told otherwise. */
export type Ease = 'smooth' | 'in' | 'out' | 'line' | 'jump';

export type Key = [at: number, offset: Offset, ease?: Ease];

export interface Tint {
  /** 0 to 1. */
  alpha: number;
  color?: string;
}

export interface Action {
  seconds: number;
  loop?: boolean;
  /** Slow and without aim: it may begin anywhere, so that those who stand side by side don't breathe and blink as one. */
  calm?: true;
  bones: Record<string, Key[]>;
  slots?: Record<string, [at: number, tint: Tint, ease?: Ease][]>;
  /** Which variant a slot shows from a moment on; '' is its own picture, 'nothing' none. */
  shows?: Record<string, [at: number, variant: string][]>;
  events?: [at: number, name: string][];
}
