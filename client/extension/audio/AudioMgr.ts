/*
 * Keeps one player for the music and a list each for sounds and voices, all taken from the pool
 * and given back when they end, fail or are stopped. Requests are turned into paths under the
 * folders from `init`, which has to run before anything is heard. Whether a voice with the focus
 * is in its list decides both the volume of the music and whether a sound may begin, so each
 * change to such voices is followed by a fade of the music to the volume that then holds.
 */
import { AudioEventType } from '#client/extension/audio/AudioEventType';
import { AudioPlayer } from '#client/extension/audio/AudioPlayer';
import { List } from '#client/extension/basecore/List';
import { Mathf } from '#client/extension/basecore/Mathf';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener, type EventHandler } from '#client/extension/eventListener/Listener';
import { PoolMgr } from '#client/extension/pool/PoolMgr';

import { Timer } from '#client/extension/time/Timer';
const BGM_RETRIES = 3;
const BGM_RETRY_SECONDS = 5;
const DUCKING_SECONDS = 0.5;

export type AudioSettings = { bgmEnabled: boolean; soundEnabled: boolean; bgmVolume: number; soundVolume: number };

/**
 * Music, one piece at a time; short sounds; and voices. While a voice with the focus speaks, the music steps back and
 * no other sound begins.
 */
@RefClass
export class AudioMgr extends Listener {
  static get Ins() {
    return single(this);
  }

  private _isInit = false;
  private _bgmRootPath = '';
  private _soundRootPath = '';
  private _voiceRootPath = '';
  private _defaultBgmPath = '';
  /** The last music asked for, also when none may play. */
  private _bgmPath = '';
  private _bgmVolume = 1;
  private _soundVolume = 1;
  private _voiceVolume = 1;
  private _bgmEnabled = true;
  private _soundEnabled = true;
  private _bgmVolumeWhenPlayVoice = 0.3;
  private _bgmVolumeWhenPlayVoiceFadeTime = DUCKING_SECONDS;
  private readonly _fadeTime = 1.5;
  private _bgmPlayer: AudioPlayer | null = null;
  private readonly _soundStore = new List<AudioPlayer>();
  /**
   * A voice is listed from the request on, also while it loads, so one with the focus holds back
   * sounds before it is heard.
   */
  private readonly _voiceStore = new List<AudioPlayer>();
  private readonly _retryBgmTimer = new Timer();
  #bgmFailures = 0;

  init(bgmFolder: string, soundFolder: string, settings: AudioSettings): void {
    this._bgmRootPath = bgmFolder;
    this._soundRootPath = `${soundFolder}common/`;
    this._voiceRootPath = `${soundFolder}voices/`;
    this._bgmEnabled = settings.bgmEnabled;
    this._soundEnabled = settings.soundEnabled;
    this._bgmVolume = settings.bgmVolume;
    this._soundVolume = settings.soundVolume;
    this._bgmVolumeWhenPlayVoiceFadeTime = DUCKING_SECONDS;
    this._isInit = true;
    // Music asked for before this call was merely noted, and starts now.
    if (this._bgmPath) this.playBgm(this._bgmPath);
  }

  setDefaultBgm(name: string): void {
    this._defaultBgmPath = name;
  }

  // --- music

  playBgm(name: string): void {
    // A new request gets all its retries again. The retries themselves call `#startBgm` directly,
    // or the count would never run out.
    this.#bgmFailures = 0;
    this.#startBgm(name);
  }

  stopBgm(playDefault = false): void {
    if (playDefault) this.playBgm(this._defaultBgmPath);
    else this._bgmPlayer?.stop();
  }

  pauseBgm(): void {
    this._bgmPlayer?.pause();
  }

  resumeBgm(): void {
    // Stopped music is not paused and stays silent here.
    if (this._bgmPlayer?.isPaused) this._bgmPlayer.resume();
  }

  get bgmVolume(): number {
    return this._bgmVolume;
  }

  set bgmVolume(volume: number) {
    const clamped = Mathf.clamp(volume, 0, 1);
    if (clamped === this._bgmVolume) return;
    this._bgmVolume = clamped;
    // From here on the fade around voices depends on the volume: 0.12 seconds at 0.6, until `init`
    // sets half a second again.
    this._bgmVolumeWhenPlayVoiceFadeTime = 0.2 * clamped;
    // While a voice has the focus this keeps the music low: with 0.3 set for voices, a new volume
    // of 0.8 is not heard until the voice ends.
    if (this._bgmPlayer) this._bgmPlayer.volume = this.#bgmVolumeNow;
    this.dispatchEvent(AudioEventType.BgmVolumeUpdate);
  }

  get bgmEnabled(): boolean {
    return this._bgmEnabled;
  }

  set bgmEnabled(enabled: boolean) {
    if (enabled === this._bgmEnabled) return;
    // This has to come before `playBgm`, which starts nothing while the music is off.
    this._bgmEnabled = enabled;
    if (enabled) this.playBgm(this._bgmPath || this._defaultBgmPath);
    else this.stopBgm();
  }

  get bgmVolumeWhenPlayVoice(): number {
    return this._bgmVolumeWhenPlayVoice;
  }

  set bgmVolumeWhenPlayVoice(volume: number) {
    this._bgmVolumeWhenPlayVoice = Mathf.clamp(volume, 0, 1);
  }

  // --- sounds

  playSound(name: string): void {
    // A sound refused here is dropped, not played later.
    if (!this._isInit || !this._soundEnabled || this.hasFocusVoice()) return;
    this.#play(this._soundStore, this.getSoundPath(name), this._soundVolume, this.#soundEnded);
  }

  stopSound(): void {
    // The loop goes over a copy, because `#remove` takes players out of the list itself.
    for (const player of [...this._soundStore]) this.#remove(this._soundStore, player);
  }

  get soundVolume(): number {
    return this._soundVolume;
  }

  set soundVolume(volume: number) {
    this._soundVolume = Mathf.clamp(volume, 0, 1);
    for (const player of this._soundStore) player.volume = this._soundVolume;
  }

  /** Voices follow it too. */
  get soundEnabled(): boolean {
    return this._soundEnabled;
  }

  set soundEnabled(enabled: boolean) {
    if (enabled === this._soundEnabled) return;
    this._soundEnabled = enabled;
    if (!enabled) this.stopAllSound();
    this.dispatchEvent(AudioEventType.SoundEnableupdate);
  }

  // --- voices

  /** A name is the folder of the voice language, "/", and the file name. */
  playVoice(name: string, stopOthers = true, focus = false): void {
    if (!this._isInit || !this._soundEnabled) return;
    if (stopOthers) this.stopVoice();
    if (focus) this.stopSound();
    const player = this.#play(this._voiceStore, this.getVoicePath(name), this._voiceVolume, this.#voiceEnded);
    // The flag has to be set before `#fadeBgm`, which finds the volume by looking for a voice that
    // has it. If `stopVoice` above has just begun to bring the music back, the new fade replaces
    // that one.
    player.lowOtherVolume = focus;
    if (focus) this.#fadeBgm();
  }

  stopVoice(): void {
    // This takes the way of a voice that has ended, so the music comes back here too; `#remove`
    // alone would leave it low.
    for (const player of [...this._voiceStore]) this.#voiceEnded(AudioEventType.Finished, [player]);
  }

  hasFocusVoice(): boolean {
    return this._voiceStore.some((player) => player.lowOtherVolume);
  }

  get voiceVolume(): number {
    return this._voiceVolume;
  }

  set voiceVolume(volume: number) {
    this._voiceVolume = Mathf.clamp(volume, 0, 1);
    for (const player of this._voiceStore) player.volume = this._voiceVolume;
  }

  // --- everything

  stopAllSound(): void {
    this.stopSound();
    this.stopVoice();
  }

  stopAll(): void {
    this.stopBgm();
    this.stopAllSound();
  }

  pauseAll(): void {
    // Sounds and voices are given up rather than paused, so `resumeAll` brings back nothing but
    // the music.
    this.stopAllSound();
    this.pauseBgm();
  }

  resumeAll(): void {
    this.resumeBgm();
  }

  vibrateShort(): void {
    this.dispatchEvent(AudioEventType.VibrateShort);
  }

  getBgmPath(name: string): string {
    return this._bgmRootPath + name;
  }

  getSoundPath(name: string): string {
    return this._soundRootPath + name;
  }

  getVoicePath(name: string): string {
    return this._voiceRootPath + name;
  }

  #startBgm(name: string): void {
    // Noted even if nothing may play yet: `init` and `bgmEnabled` start it from here later.
    this._bgmPath = name;
    if (!this._isInit || !this._bgmEnabled) return;
    this._retryBgmTimer.stop();
    const path = this.getBgmPath(name);
    const former = this._bgmPlayer;
    // The same piece keeps its player: it plays on if it sounds, continues if it was paused and
    // begins anew if it was stopped.
    if (former?.path === path) return former.resume();
    // The former player goes back to the pool by itself when its fade is done, so it needs no
    // list. Meanwhile both pieces are heard.
    former?.fadeout();
    const player = PoolMgr.Ins.impl(AudioPlayer);
    this._bgmPlayer = player;
    player.addListener(AudioEventType.LoadFailed, this.#bgmFailed, this);
    player.playPath(path, this.#bgmVolumeNow, true, this._fadeTime);
  }

  #bgmFailed(_type: AudioEventType, [player]: AudioPlayer[]): void {
    PoolMgr.Ins.recover(player!);
    // A player that has been replaced must neither clear the present one nor start a retry.
    if (player !== this._bgmPlayer) return;
    this._bgmPlayer = null;
    // Failures one to three lead to another try and the fourth ends it, so a piece is tried four
    // times in all.
    if (++this.#bgmFailures > BGM_RETRIES) return;
    this._retryBgmTimer.later(BGM_RETRY_SECONDS, () => this.#startBgm(this._bgmPath));
  }

  /** A voice never makes the music louder. */
  get #bgmVolumeNow(): number {
    // With 0.3 set for voices, music at 0.6 falls to 0.3, while music at 0.1 stays at 0.1.
    return this.hasFocusVoice() ? Math.min(this._bgmVolumeWhenPlayVoice, this._bgmVolume) : this._bgmVolume;
  }

  #fadeBgm(): void {
    if (this._bgmEnabled) this._bgmPlayer?.fadeTo(this._bgmVolumeWhenPlayVoiceFadeTime, this.#bgmVolumeNow);
  }

  #play(store: List<AudioPlayer>, path: string, volume: number, ended: EventHandler): AudioPlayer {
    const player = PoolMgr.Ins.impl(AudioPlayer);
    store.add(player);
    player.addListener(AudioEventType.Finished, ended, this);
    // A failed load ends a sound just as its finish does. Otherwise a voice with the focus that
    // cannot be loaded would stay listed and keep the music low and the sounds out.
    player.addListener(AudioEventType.LoadFailed, ended, this);
    player.playPath(path, volume);
    return player;
  }

  #remove(store: List<AudioPlayer>, player: AudioPlayer): void {
    store.remove(player);
    PoolMgr.Ins.recover(player);
  }

  #soundEnded(_type: AudioEventType, [player]: AudioPlayer[]): void {
    this.#remove(this._soundStore, player!);
  }

  #voiceEnded(_type: AudioEventType, [player]: AudioPlayer[]): void {
    // Read this first: giving the player back clears the flag.
    const hadFocus = player!.lowOtherVolume;
    this.#remove(this._voiceStore, player!);
    // With two such voices the end of the first changes nothing; the end of the second brings the
    // music back.
    if (hadFocus && !this.hasFocusVoice()) this.#fadeBgm();
  }
}
