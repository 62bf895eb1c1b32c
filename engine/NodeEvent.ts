import type { Node } from '#engine/Node';

/** An event that climbs from its node to the root until somebody stops it. */
export class NodeEvent {
  stopped = false;

  constructor(
    readonly type: string,
    readonly target: Node,
    readonly data: unknown,
  ) {}

  stop(): void {
    this.stopped = true;
  }
}
