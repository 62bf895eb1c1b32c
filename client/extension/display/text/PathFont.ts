/*
 * Loads a font by path for the text that owns it and keeps the cache count in step. Setting the
 * path queues one load for the end of the running code; when the font arrives, it replaces the
 * former one. The owner must call `release` when it is destroyed.
 */
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { Font } from '#engine/assets/Font';

type TextWithFont = { font: Font | null; useSystemFont: boolean };

/** The font of a text, named by its path. However often that changes at once, only the last one is loaded. */
export class PathFont {
  private _source = '';
  private _dirtyFlag = false;
  private _loaderId = 0;

  constructor(private readonly text: TextWithFont) {}

  get source(): string {
    return this._source;
  }

  set source(path: string) {
    if (path === this._source) return;
    this._source = path;
    if (!this._dirtyFlag) queueMicrotask(() => this.load());
    this._dirtyFlag = true;
  }

  stopLoad(): void {
    if (this._loaderId) ResourceManager.sInstance.stopLoad(this._loaderId);
    this._loaderId = 0;
  }

  release(): void {
    this.stopLoad();
    this.change(null);
    // A load still queued finds the path empty and stops.
    this._source = '';
  }

  private load(): void {
    this._dirtyFlag = false;
    // The font already in use stays when the path is emptied.
    if (!this._source || this.text.useSystemFont) return;
    this.stopLoad();
    // Cuts the ending off: `fonts/last.ttf` is loaded as `fonts/last`.
    const path = this._source.split('.ttf')[0]!.split('.fnt')[0]!;
    this._loaderId = ResourceManager.sInstance.load(path, Font, (_error, font) => {
      this._loaderId = 0;
      if (font) this.change(font);
    });
  }

  private change(font: Font | null): void {
    // Each font set here is counted once, so the former one is given back before it is replaced.
    if (this.text.font) ResourceManager.sInstance.uncacheAsset(this.text.font);
    if (font) ResourceManager.sInstance.cacheAsset(font);
    this.text.font = font;
  }
}
