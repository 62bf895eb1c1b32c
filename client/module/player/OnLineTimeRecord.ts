import { GameOnLineTimeRecordEvent } from '#client/core/nodeRecord/milestones';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { Timer } from '#client/extension/time/Timer';

/** Both in seconds. */
const OnLineTimeRecordIntervalTime = 60;
const LAST_MILESTONE = GameOnLineTimeRecordEvent.gameTime.at(-1)! * 60;

/** Counts how long the player has been in the game, for as long as there are milestones left. */
export class OnLineTimeRecord {
  /** In seconds. */
  count = 0;
  readonly #timer = new Timer(this);

  start(): void {
    if (this.count <= LAST_MILESTONE) this.#timer.every(OnLineTimeRecordIntervalTime, this.#step);
  }

  stop(): void {
    this.#timer.stop();
  }

  #step(): void {
    this.count += OnLineTimeRecordIntervalTime;
    if (this.count > LAST_MILESTONE) this.stop();
    else NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.GameOlineTime, this.count);
  }
}
