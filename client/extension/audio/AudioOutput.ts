import type { SoundInfo } from '#engine/assets/Manifest';

/** What sounds are played with: the page brings one that is heard. */
export interface AudioOutput {
  /** `read` loads the file, for those who need more than its length. */
  open(info: SoundInfo, read: () => Promise<Uint8Array>): Promise<Recording>;
}

export interface Recording {
  play(start: PlaybackStart): Playback;
  destroy(): void;
}

export type PlaybackStart = { volume: number; isLoop: boolean; onEnd: () => void };

/** Worth nothing any more once it has ended or was stopped. */
export interface Playback {
  volume: number;
  isPaused: boolean;
  stop(): void;
}
