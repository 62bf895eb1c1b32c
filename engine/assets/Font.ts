import { Asset, type Loader } from '#engine/assets/Asset';

/** A font of the game's own, beside those that every text has. */
export class Font extends Asset {
  private constructor(
    path: string,
    readonly family: string,
  ) {
    super(path);
  }

  static async load(path: string, loader: Loader): Promise<Font> {
    const bytes = await loader.bytes(`${path}.woff2`);
    const family = path.replaceAll('/', '-');
    if (typeof FontFace !== 'undefined') document.fonts.add(await new FontFace(family, bytes as BufferSource).load());
    return new Font(path, family);
  }
}
