import { PathFont } from '#client/extension/display/text/PathFont';
import { authoredText } from '#client/extension/i18n/i18n';
import type { Font } from '#engine/assets/Font';
import type { Component } from '#engine/Component';

type Text = abstract new (...values: any[]) => Component & { string: string; font: Font | null };

/** What plain texts and those with colours have in common: what the prefab says appears in the player's language, and a path names the font. */
export function WrittenText<T extends Text>(Base: T) {
  abstract class Written extends Base {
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
  return Written;
}
