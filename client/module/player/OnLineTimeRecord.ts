import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { TimeMgr } from '#client/extension/time/TimeMgr';

/** In seconds. */
const STEP = 60;
const LAST_MILESTONE = 240 * 60;

/** Counts how long the player has been in the game, for as long as there are milestones left. */
export class OnLineTimeRecord {
  /** In seconds. */
  count = 0;
  #timer = 0;

  start(): void {
    this.stop();
    if (this.count <= LAST_MILESTONE) this.#timer = TimeMgr.Ins.callInterval(STEP, this.#step, this);
  }

  stop(): void {
    TimeMgr.Ins.remove(this.#timer);
    this.#timer = 0;
  }

  #step(): void {
    this.count += STEP;
    if (this.count > LAST_MILESTONE) this.stop();
    else NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.GameOlineTime, this.count);
  }
}
