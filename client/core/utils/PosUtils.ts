import { single } from '#client/extension/basecore/Single';

export type Position = { x: number; y: number; z: number };

class PooledPosition implements Position {
  x = 0;
  y = 0;
  z = 0;
  free = false;
}

/** Positions for the drawing of battles, which needs many of them for a moment. */
export class PosUtils {
  static get Ins() {
    return single(this);
  }

  readonly #free: PooledPosition[] = [];

  /** A copy of the source: in the target, or else in a pooled vector that the caller gives back. */
  impl(source?: { x: number; y: number; z?: number } | null, target?: Position | null): Position {
    return this.implXYZ(source?.x ?? 0, source?.y ?? 0, source?.z ?? 0, target);
  }

  implXYZ(x: number, y: number, z: number, target?: Position | null): Position {
    const position = target ?? this.#take();
    position.x = x;
    position.y = y;
    position.z = z;
    return position;
  }

  recover(position: Position): void {
    if (!(position instanceof PooledPosition) || position.free) return;
    position.free = true;
    this.#free.push(position);
  }

  #take(): PooledPosition {
    const position = this.#free.pop() ?? new PooledPosition();
    position.free = false;
    return position;
  }
}
