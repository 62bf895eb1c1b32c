import { RefClass } from '#client/extension/basecore/RefDecorator';
import { logger } from '#client/extension/log/logger';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { assets } from '#engine/assets/assets';
import { Model } from '#engine/assets/Model';
import { Skeleton } from '#engine/Skeleton';
import type { Track } from '#engine/skeleton/Track';

/** Raised on the node when its model has come. */
export const SPINE_LOAD_COMPLETE = 'loadComplete';
export const SPINE_LOW_DIR = '0.24/';
export const SPINE_HEIGHT_DIR = '1/';

export enum MODEL_QUALITY {
  NORMAL = 1,
  LOW,
  HIGH,
}
const FOLDERS = { [MODEL_QUALITY.NORMAL]: '', [MODEL_QUALITY.LOW]: SPINE_LOW_DIR, [MODEL_QUALITY.HIGH]: SPINE_HEIGHT_DIR };

/** Shows a living model by its path: heroes, enemies, effects. What it's asked to play before the model is there plays then. */
@RefClass
export class GameSpine extends Skeleton {
  /** Played again and again until something else is asked for. */
  defaultAnimation = '';
  qualityLevel = MODEL_QUALITY.NORMAL;
  private _source = '';
  private _action = '';
  private _isLoop = false;
  private _dirty = false;
  private _loaderId = 0;
  #missing = false;
  private _loadCompletedHandle: (() => void) | null = null;

  get source(): string {
    return this._source;
  }

  set source(path: string) {
    if (path === this._source) return;
    this._source = path;
    this.clearTracks();
    if (!this._dirty) queueMicrotask(() => this.load());
    this._dirty = true;
  }

  get action(): string {
    return this._action;
  }

  /** What plays, or would play by itself. */
  get animation(): string {
    return this._action || this.defaultAnimation;
  }

  get isLoaded(): boolean {
    return this.model !== null && !this.#isLoading;
  }

  /** The same action is not begun anew unless forced to. `mix`: seconds in which the former one passes into it. */
  play(name: string, loop = false, force = false, mix = 0): Track | null {
    if (this.#isLoading || !(this.model || this.#missing)) {
      this._action = name;
      this._isLoop = loop;
      return null;
    }
    if (!name || (!force && name === this._action && loop === this._isLoop)) return null;
    const before = this._action;
    this._action = name;
    this._isLoop = loop;
    if (this.model && !this.hasAction(name)) logger.error(`模型${this._source}找不到对应动画${name}`);
    return this.playTrack(name, loop, before ? mix : 0);
  }

  /** Plays an action once, from its beginning, and tells when it is over. */
  playThen(name: string, done: () => void): void {
    this.setCompleteListener(() => {
      this.setCompleteListener(null);
      done();
    });
    this.play(name, false, true);
  }

  /** Empties it for another use. */
  reset(): void {
    this.clearTracks();
    this.stopLoad();
    this._action = '';
    this._isLoop = false;
    this.source = '';
  }

  /** Called once each model has come and stands there. */
  setLoadCompletedHandle(handler: (() => void) | null): void {
    this._loadCompletedHandle = handler;
  }

  removeLoadCompletedHandle(): void {
    this._loadCompletedHandle = null;
  }

  protected override onDestroy(): void {
    this.stopLoad();
    super.onDestroy();
  }

  get #isLoading(): boolean {
    return this._dirty || this._loaderId > 0;
  }

  private load(): void {
    this._dirty = this.#missing = false;
    this.stopLoad();
    if (!this.isValid) return;
    if (!this._source) {
      this.setModel(null);
      return;
    }
    const path = this.texturedPath();
    // What is there already is seen in this very frame.
    const ready = assets.find(Model, path);
    if (ready) return this.#show(ready);
    this._loaderId = ResourceManager.sInstance.load(path, Model, (_error, model) => {
      this._loaderId = 0;
      this.#show(model);
    });
  }

  #show(model: Model | null): void {
    this.#missing = !model;
    if (model) this.setModel(model);
    else this.showNeutral();
    this.play(this.animation, this._action ? this._isLoop : true, true);
    this.node.emit(SPINE_LOAD_COMPLETE);
    this._loadCompletedHandle?.();
  }

  /** Some models have their pictures in several qualities, each in a folder of its own. */
  private texturedPath(): string {
    const path = this._source.replace(/[^/]*$/, (name) => FOLDERS[this.qualityLevel] + name);
    return path in assets.manifest.models ? path : this._source;
  }

  private stopLoad(): void {
    if (this._loaderId) ResourceManager.sInstance.stopLoad(this._loaderId);
    this._loaderId = 0;
  }
}
