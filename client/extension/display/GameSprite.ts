import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { isWebAddress } from '#client/extension/utils/outsideText';
import { assets } from '#engine/assets/assets';
import { neutralFrame, SpriteFrame } from '#engine/assets/SpriteFrame';
import { Sprite } from '#engine/Sprite';

/** Shows a picture of the game or of the web. */
@RefClass
export class GameSprite extends Sprite {
  private _source = '';
  private _scale = 1;
  private _dirtyFlag = false;
  private _loaderId = 0;

  /** A path, a web address or the data of a picture; empty shows nothing. */
  override get source(): string {
    return this._source;
  }

  override set source(source: string) {
    if (source && source === this._source) return;
    this._source = source;
    if (!this._dirtyFlag) queueMicrotask(() => this.load());
    this._dirtyFlag = true;
    // What is there already shows in this very frame.
    const ready = assets.find(SpriteFrame, source);
    if (ready || !source) this.load();
  }

  /** The size of the node, as a part of its own. */
  get scale(): number {
    return this._scale;
  }

  set scale(scale: number) {
    this._scale = scale;
    this.node.scale = scale;
  }

  get isFlipX(): boolean {
    return this.flipX;
  }

  set isFlipX(flip: boolean) {
    this.flipX = flip;
  }

  protected override onDestroy(): void {
    this.stopLoad();
    super.onDestroy();
  }

  private load(): void {
    if (!this._dirtyFlag || !this.isValid) return;
    this._dirtyFlag = false;
    this.stopLoad();
    const source = this._source;
    const ready = assets.find(SpriteFrame, source);
    if (ready || !source) return this.updateSpriteFrameAndRefCount(ready);
    const show = (_error: unknown, frame: unknown): void => {
      this._loaderId = 0;
      this.updateSpriteFrameAndRefCount(frame instanceof SpriteFrame ? frame : neutralFrame());
    };
    const manager = ResourceManager.sInstance;
    if (/\.php|data:image\//.test(source)) this.loadByPage(source);
    else if (isWebAddress(source)) this._loaderId = manager.loadRemote(source, { ext: '.png' }, show);
    else this._loaderId = manager.loadSpriteFrame(source, show);
  }

  /** Pictures that a script makes, or that come as data. This can't be stopped, only ignored. */
  private async loadByPage(source: string): Promise<void> {
    const frame = await assets.load(SpriteFrame, source).catch(neutralFrame);
    if (source === this._source && this.isValid) this.updateSpriteFrameAndRefCount(frame);
  }

  private updateSpriteFrameAndRefCount(frame: SpriteFrame | null): void {
    this.frame = frame;
  }

  private stopLoad(): void {
    if (this._loaderId) ResourceManager.sInstance.stopLoad(this._loaderId);
    this._loaderId = 0;
  }
}
