import { RefClass } from '#client/extension/basecore/RefDecorator';
import { authoredText } from '#client/extension/i18n/i18n';
import { PathFont } from '#client/extension/display/text/PathFont';
import { Label } from '#engine/Label';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    GameLabel: GameLabel;
  }
}

/** Every plain text of a screen. What the prefab says appears in the player's language. */
@RefClass
export class GameLabel extends Label {
  /** Keeps the text as it was written, and the fonts of the device. */
  useSystemFont = false;
  readonly #pathFont = new PathFont(this);

  /** Path of the font, empty for the usual ones. */
  get source(): string {
    return this.#pathFont.source;
  }

  set source(path: string) {
    this.#pathFont.source = path;
  }

  protected override onLoad(): void {
    if (this.useSystemFont) this.source = '';
    else this.string = authoredText(this.string);
    super.onLoad();
  }

  protected override onDestroy(): void {
    this.#pathFont.release();
    super.onDestroy();
  }

  stopLoad(): void {
    this.#pathFont.stopLoad();
  }
}
