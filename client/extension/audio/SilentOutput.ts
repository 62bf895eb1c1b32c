import type { AudioOutput, Playback, PlaybackStart, Recording } from '#client/extension/audio/AudioOutput';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { Timer } from '#client/extension/time/Timer';
import type { SoundInfo } from '#engine/assets/Manifest';

/** Plays nothing, but takes its time: what waits for the end of a sound goes on as it would in the page. */
export class SilentOutput implements AudioOutput {
  async open({ seconds }: SoundInfo): Promise<Recording> {
    return { play: (start) => new SilentPlayback(seconds, start), destroy() {} };
  }
}

class SilentPlayback implements Playback {
  volume: number;
  #left: number;
  #since = 0;
  readonly #end = new Timer();

  constructor(seconds: number, private readonly start: PlaybackStart) {
    this.volume = start.volume;
    this.#left = seconds;
    this.isPaused = false;
  }

  get isPaused(): boolean {
    return this.#since === 0;
  }

  set isPaused(paused: boolean) {
    if (paused === this.isPaused) return;
    const now = TimeMgr.Ins.timestamp;
    if (paused) this.#left -= (now - this.#since) / 1000;
    this.#since = paused ? 0 : now;
    if (paused) this.#end.stop();
    else if (!this.start.isLoop) this.#end.later(this.#left, this.start.onEnd);
  }

  stop(): void {
    this.#end.stop();
  }
}
