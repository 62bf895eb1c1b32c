import type { AudioOutput, Playback, PlaybackStart, Recording } from '#client/extension/audio/AudioOutput';
import { TimeMgr } from '#client/extension/time/TimeMgr';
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
  #timer = 0;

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
    TimeMgr.Ins.remove(this.#timer);
    if (!paused && !this.start.isLoop) this.#timer = TimeMgr.Ins.callLater(this.#left, this.start.onEnd);
  }

  stop(): void {
    TimeMgr.Ins.remove(this.#timer);
  }
}
