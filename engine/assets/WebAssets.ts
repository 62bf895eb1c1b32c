import type { AssetSource } from '#engine/assets/AssetSource';
import type { Manifest } from '#engine/assets/Manifest';
import { ImageSource, type TextureSource } from 'pixi.js';

/** In ms. Only a few files load at a time: some that never come would keep all others waiting. */
const PATIENCE = 60_000;

/** On a slow line many of the game's pictures at a time would all be late: those that were asked for first come first. */
const AT_ONCE = 3;

/** Assets of the page, from the folder that the build has written. */
export class WebAssets implements AssetSource {
  readonly blind = false;
  readonly #waiting: (() => void)[] = [];
  #coming = 0;

  private constructor(
    private readonly folder: string,
    readonly manifest: Manifest,
  ) {}

  static async open(folder: string): Promise<WebAssets> {
    const response = await request(`${folder}/manifest.json`);
    return new WebAssets(folder, (await response.json()) as Manifest);
  }

  async picture(address: string, density: number): Promise<TextureSource> {
    return new ImageSource({
      resource: await this.#read(address),
      resolution: density,
      alphaMode: 'premultiply-alpha-on-upload',
      autoGenerateMipmaps: true,
      // Between two sizes the nearer one will do: to mix them reads each picture twice.
      mipmapFilter: 'nearest',
    });
  }

  async json(address: string): Promise<unknown> {
    return (await request(this.#url(address))).json();
  }

  async bytes(address: string): Promise<Uint8Array> {
    return new Uint8Array(await (await request(this.#url(address))).arrayBuffer());
  }

  #read(address: string): Promise<ImageBitmap | HTMLImageElement> {
    if (/^data:|\.php/.test(address)) return readImage(address);
    const url = this.#url(address);
    // Other hosts may never answer.
    return url === address ? readBitmap(url) : this.#inTurn(() => readBitmap(url));
  }

  async #inTurn<T>(read: () => Promise<T>): Promise<T> {
    if (this.#coming === AT_ONCE) await new Promise<void>((go) => this.#waiting.push(go));
    else this.#coming++;
    try {
      return await read();
    } finally {
      const next = this.#waiting.shift();
      if (next) next();
      else this.#coming--;
    }
  }

  #url(address: string): string {
    return /^(https?:|data:)/.test(address) ? address : `${this.folder}/${address}`;
  }
}

async function request(url: string): Promise<Response> {
  const response = await fetch(url, { signal: AbortSignal.timeout(PATIENCE) });
  if (!response.ok) throw new Error(`${url} answers ${response.status}`);
  return response;
}

async function readBitmap(url: string): Promise<ImageBitmap> {
  const response = await request(url);
  return createImageBitmap(await response.blob());
}

/** The page itself reads pictures that are data or come from a script. */
async function readImage(address: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.src = address;
  await image.decode();
  return image;
}
