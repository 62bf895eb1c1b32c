/*
 * Takes one request from its path to its end: `playPath` loads the clip, `#loaded` keeps it and
 * `#begin` starts a playback, with a fade if one was asked for. `_isPlaying` tells what is wanted
 * and `#playback` what exists, so stopping or pausing during the load works, and `resume` can
 * begin later from the kept clip. Players are pooled, so `recover` has to undo whatever a use has
 * left behind.
 */
import { AudioClip } from '#client/extension/audio/AudioClip';
import { AudioEventType } from '#client/extension/audio/AudioEventType';
import type { Playback } from '#client/extension/audio/AudioOutput';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { Listener } from '#client/extension/eventListener/Listener';
import { PoolMgr, type Poolable } from '#client/extension/pool/PoolMgr';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { tween, type Tween } from '#engine/tween';

/** Plays one sound or piece of music. Its events carry the player. */
@RefClass
export class AudioPlayer extends Listener implements Poolable {
  private _path = '';
  private _isLoop = false;
  /** Already while the clip loads. */
  private _isPlaying = false;
  private _isPaused = false;
  private _loadId = 0;
  private _volume = 1;
  private _fadeTime = 0;
  private _lowOtherVolume = false;
  #clip: AudioClip | null = null;
  #playback: Playback | null = null;
  #fade: Tween<AudioPlayer> | null = null;
  /** Where a fade leads to. */
  #volumeToReach = 1;

  init(): void {}

  impl(): void {}

  recover(): void {
    this.stop();
    this.clearListeners();
    // A load still under way must not deliver its clip to the next user of this player.
    ResourceManager.sInstance.stopLoad(this._loadId);
    this._loadId = 0;
    // This gives back the hold that `#loaded` took on the clip.
    if (this.#clip) ResourceManager.sInstance.uncacheAsset(this.#clip);
    this.#clip = null;
    this._path = '';
    this._isLoop = false;
    this._lowOtherVolume = false;
  }

  playPath(path: string, volume: number, isLoop = false, fadeInSeconds = 0): void {
    this._path = path;
    this._isLoop = isLoop;
    this._fadeTime = fadeInSeconds;
    this._isPlaying = true;
    this.volume = volume;
    this._loadId = ResourceManager.sInstance.load(path, AudioClip, (_error, clip) => this.#loaded(clip));
  }

  get path(): string {
    return this._path;
  }

  get isPlaying(): boolean {
    return this._isPlaying;
  }

  get isPaused(): boolean {
    return this._isPaused;
  }

  /** The other sounds make room for this one. */
  get lowOtherVolume(): boolean {
    return this._lowOtherVolume;
  }

  set lowOtherVolume(low: boolean) {
    this._lowOtherVolume = low;
  }

  /** Setting it ends a fade. */
  get volume(): number {
    return this._volume;
  }

  set volume(volume: number) {
    this.clearFade();
    // Kept apart from the current volume, so that `stop` can tell where an interrupted fade was
    // going.
    this.#volumeToReach = volume;
    this.fadeVolume = volume;
  }

  /** What a fade moves. */
  get fadeVolume(): number {
    return this._volume;
  }

  set fadeVolume(volume: number) {
    this._volume = volume;
    if (this.#playback) this.#playback.volume = volume;
  }

  /** The next `resume` begins from the start. */
  stop(): void {
    this._isPlaying = false;
    this._isPaused = false;
    this.#playback?.stop();
    this.#playback = null;
    // A fade from 0 to 0.6 that is stopped at 0.2 leaves 0.6, so the next start is not stuck at
    // the volume in between.
    this.volume = this.#volumeToReach;
  }

  pause(): void {
    // What was stopped or has ended does not become paused, so a later `resumeBgm` of the manager
    // leaves it silent.
    if (!this._isPlaying) return;
    this._isPlaying = false;
    this._isPaused = true;
    if (this.#playback) this.#playback.isPaused = true;
  }

  resume(): void {
    if (this._isPlaying) return;
    this._isPlaying = true;
    this._isPaused = false;
    // Without a playback the kept clip begins from its start. Without a clip either, the load is
    // still running and `#loaded` will begin it.
    if (this.#playback) this.#playback.isPaused = false;
    else if (this.#clip) this.#begin(this.#clip);
  }

  /** Where nothing is heard yet, or any more, the fade ends at once. */
  fadeTo(seconds: number, volume: number, recoverWhenDone = false): void {
    this.clearFade();
    this.#volumeToReach = volume;
    const isHeard = this.#playback !== null && this._isPlaying;
    if (!isHeard) this.fadeVolume = volume;
    // This also ends the case above, where the volume has just been set: a player that is not
    // heard fades out, and goes to the pool if asked, within this call.
    if (volume === this._volume) return this.#fadeDone(recoverWhenDone);
    this.#fade = tween<AudioPlayer>(this)
      .to(seconds, { fadeVolume: volume })
      .call(() => this.#fadeDone(recoverWhenDone))
      .start();
  }

  fadein(): void {
    // Read before the next line sets it to 0, since this is where the fade has to lead.
    const volume = this._volume;
    this.fadeVolume = 0;
    this.fadeTo(this._fadeTime, volume);
  }

  fadeout(recoverWhenDone = true): void {
    // By default the player is in the pool afterwards, so the caller must let go of it.
    this.fadeTo(this._fadeTime, 0, recoverWhenDone);
  }

  clearFade(): void {
    this.#fade?.stop();
    this.#fade = null;
  }

  #fadeDone(recover: boolean): void {
    this.#fade = null;
    // Listeners are told before the player is given back, because `recover` clears them.
    this.dispatchEvent(AudioEventType.FadeDone, this);
    if (recover) PoolMgr.Ins.recover(this);
  }

  #loaded(clip: AudioClip | null): void {
    this._loadId = 0;
    if (!clip) {
      this._isPlaying = false;
      this.dispatchEvent(AudioEventType.LoadFailed, this);
      return;
    }
    ResourceManager.sInstance.cacheAsset(clip);
    this.#clip = clip;
    // If it was stopped or paused during the load, the clip just waits for `resume`.
    if (this._isPlaying) this.#begin(clip);
  }

  #begin({ recording }: AudioClip): void {
    const onEnd = (): void => {
      // By now this player may play something else.
      if (this.#playback === playback) this.#ended();
    };
    const playback = recording.play({ volume: this._volume, isLoop: this._isLoop, onEnd });
    this.#playback = playback;
    // The fade time is kept, so music that begins again after a stop fades in again; sounds have 0
    // and start at full volume.
    if (this._fadeTime) this.fadein();
  }

  #ended(): void {
    // The clip stays, so `resume` can play it once more until the player is recovered.
    this.#playback = null;
    this._isPlaying = false;
    this.dispatchEvent(AudioEventType.Finished, this);
  }
}
