/*
 * Turns a sound listed in the manifest into an asset around a recording that the current output
 * opens, and destroys the recording together with the asset.
 */
import type { AudioOutput, Recording } from '#client/extension/audio/AudioOutput';
import { SilentOutput } from '#client/extension/audio/SilentOutput';
import { Asset, type Loader } from '#engine/assets/Asset';

/** A loaded sound or piece of music. */
export class AudioClip extends Asset {
  /** Set once, before anything loads. */
  static output: AudioOutput = new SilentOutput();

  private constructor(
    path: string,
    readonly recording: Recording,
  ) {
    super(path);
  }

  static async load(path: string, loader: Loader): Promise<AudioClip> {
    const info = loader.manifest.sounds[path];
    if (!info) throw new Error('there is no such sound');
    // The file is handed over as a function, so an output that needs no more than the length loads
    // nothing.
    return new AudioClip(path, await this.output.open(info, () => loader.bytes(info.file)));
  }

  override destroy(): void {
    this.recording.destroy();
  }
}
