import { logger } from '#client/extension/log/logger';
import { assets } from '#engine/assets/assets';
import { pictureKey } from '#engine/assets/Manifest';

/**
 * Finds the assets outside the bundles. Their file names carry a digest of the content, so that a browser may keep
 * them for ever; a map, one per version of the game, leads from the plain path to that name.
 */
export class VmExtAssetManager {
  private _baseDir = 'ext-res';
  private _versionFilePath = 'version.json';
  #hashed = new Map<string, string>();
  #reading: Promise<void> | null = null;

  /** The folder or address below which the files lie. */
  get baseDir(): string {
    return this._baseDir;
  }

  set baseDir(folder: string | undefined) {
    this._baseDir = folder ?? this._baseDir;
  }

  init(_reserved?: undefined, baseDir?: string, versionFilePath = this._versionFilePath): void {
    this.baseDir = baseDir;
    this._versionFilePath = versionFilePath;
    this.#reading = this.initVersion();
  }

  /** Without a map the plain names are used. */
  async initVersion(versionFilePath = this._versionFilePath, attempts = 2): Promise<void> {
    try {
      const map = (await assets.json(this.#below(versionFilePath))) as Record<string, string>;
      this.#hashed = new Map(Object.entries(map).flatMap(([path, hashed]) => [[path, hashed], [pictureKey(path), hashed]]));
    } catch (error) {
      if (attempts > 1) return this.initVersion(versionFilePath, attempts - 1);
      logger.warn(`the version map ${versionFilePath} can't be read`, error);
    }
  }

  /** Where the file lies; a picture is also found without its file type or by another one. */
  async resolve(path: string): Promise<string> {
    await this.#reading;
    const hashed = this.#hashed.get(path) ?? this.#hashed.get(pictureKey(path));
    return hashed ? this.#below(hashed) : path;
  }

  #below(path: string): string {
    return this._baseDir ? `${this._baseDir}/${path}` : path;
  }
}

const place = globalThis as { Velmorra?: { extAssetMgr?: VmExtAssetManager } };
export const extAssetMgr = new VmExtAssetManager();
(place.Velmorra ??= {}).extAssetMgr = extAssetMgr;
