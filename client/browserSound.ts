import { readRecording } from '#client/browserVorbis';
import type { AudioOutput, Playback, PlaybackStart, Recording } from '#client/extension/audio/AudioOutput';
import type { SoundInfo } from '#engine/assets/Manifest';
import { Sound, sound, type IMediaInstance } from '@pixi/sound';

/**
 * What the player hears. A page may sound only after the first touch: music that was asked for before begins then,
 * short sounds are left out, as they would all come at once.
 */
export class BrowserSound implements AudioOutput {
  constructor() {
    // The window may lose the focus while the game is still seen.
    sound.disableAutoPause = true;
    document.addEventListener('visibilitychange', () => {
      sound.context.paused = document.hidden;
    });
  }

  async open(_info: SoundInfo, read: () => Promise<Uint8Array>): Promise<Recording> {
    const source = await readRecording(await read());
    return new Promise((done, fail) => {
      const loaded = (error: Error, clip?: Sound): void => (clip ? done(new BrowserRecording(clip)) : fail(error));
      Sound.from({ source, preload: true, loaded });
    });
  }
}

class BrowserRecording implements Recording {
  constructor(private readonly source: Sound) {}

  play({ volume, isLoop, onEnd }: PlaybackStart): Playback {
    if (!isLoop && sound.context.audioContext.state !== 'running') {
      queueMicrotask(onEnd);
      return { volume, isPaused: false, stop() {} };
    }
    return new BrowserPlayback(this.source.play({ volume, loop: isLoop, complete: onEnd }) as IMediaInstance);
  }

  destroy(): void {
    this.source.destroy();
  }
}

class BrowserPlayback implements Playback {
  constructor(private readonly instance: IMediaInstance) {}

  get volume(): number {
    return this.instance.volume;
  }

  set volume(volume: number) {
    this.instance.volume = volume;
  }

  get isPaused(): boolean {
    return this.instance.paused;
  }

  set isPaused(paused: boolean) {
    this.instance.paused = paused;
  }

  stop(): void {
    this.instance.stop();
  }
}
