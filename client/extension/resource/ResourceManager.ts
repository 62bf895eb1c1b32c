/*
 * Loads assets by path through one `ResourceLoader` and lets go of those that have had no
 * references for the cache time. The constructor hooks into `assets` and `prefabs`, so whatever
 * these load is located and tracked here too. A loaded asset enters `_dynamicAssets` with the time
 * from which it counts as idle; `cacheAsset` and `uncacheAsset` move its reference count, and a
 * repeated check compares the two. That check starts with `init`, so before it nothing is
 * released.
 */
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProfiler } from '#client/extension/profiler/BaseProfiler';
import { isExternal } from '#client/extension/resource/externalPaths';
import { onResourceHost } from '#client/extension/resource/onResourceHost';
import { ResourceLoader, LoadPriorityType, type Done } from '#client/extension/resource/ResourceLoader';
import { extAssetMgr } from '#client/extension/resource/Velmorra-asset-manager';
import { wholeScreen } from '#client/extension/resource/wholeScreen';
import { shell } from '#client/extension/shell/shell';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { Timer } from '#client/extension/time/Timer';
import { prefabs } from '#client/extension/ui/prefabs';
import { isWebAddress } from '#client/extension/utils/outsideText';
import type { Asset, AssetType } from '#engine/assets/Asset';
import { assets } from '#engine/assets/assets';
import { BufferAsset } from '#engine/assets/files';
import type { Manifest } from '#engine/assets/Manifest';
import { SpriteFrame } from '#engine/assets/SpriteFrame';

/** A folder of assets: the first part of every path. */
export type Bundle = { name: string; address: string };

/**
 * Loads everything by path. Whoever keeps an asset calls `cacheAsset`, and `uncacheAsset` when done with it;
 * what nobody keeps goes after a while.
 */
@RefClass
export class ResourceManager extends BaseProfiler {
  static get sInstance() {
    return single(this);
  }

  /** Bundles that the package doesn't hold. */
  bundleOutside: string[] = [];
  /** In ms. */
  private _dynamicAssetCacheTime = 3000;
  private _dynamicAssetCheckStep = 1000;
  private readonly _dynamicAssets = new Dictionary<string, Asset>();
  /**
   * The time in ms since which an asset has had no references. Being weak, the map doesn't hold a
   * released asset in memory.
   */
  readonly #idleSince = new WeakMap<Asset, number>();
  readonly #loader = new ResourceLoader();
  readonly #bundles = new Map<string, Bundle>();
  readonly #check = new Timer();

  constructor() {
    super();
    assets.onLoaded = (asset) => {
      this._dynamicAssets.setValue(asset.key, asset);
      // The time starts with loading, so an asset that nobody ever keeps goes as well.
      this.#idleSince.set(asset, TimeMgr.Ins.timestamp);
    };
    // An external file gets its name from the version map first; the place is then worked out from
    // that name.
    assets.locate = async (file) => this.#place(isExternal(file) ? await extAssetMgr.resolve(file) : file);
    prefabs.load = (path, done) => {
      // A view waits for its prefab, hence the priority that passes the limit of requests. The
      // function given back drops the callback.
      const id = this.#loader.add(() => wholeScreen(path), (error, prefab) => done(error, prefab?.root ?? null), LoadPriorityType.View);
      return () => this.stopLoad(id);
    };
    Object.assign(globalThis, { _a_r: () => this });
  }

  get maxRequestCountSimultaneously(): number {
    return this.#loader.maxRequestCountSimultaneously;
  }

  set maxRequestCountSimultaneously(count: number) {
    this.#loader.maxRequestCountSimultaneously = count;
  }

  /**
   * Takes seconds and keeps ms. With 60 and 5 an idle asset goes between 60 and about 65 seconds
   * after its last use, depending on when the next check falls.
   */
  init(cacheSeconds: number, checkSeconds: number): void {
    this._dynamicAssetCacheTime = cacheSeconds * 1000;
    this._dynamicAssetCheckStep = checkSeconds * 1000;
    this.#check.every(checkSeconds, () => this.#releaseIdle());
  }

  /** `done` is called later and once, unless the load is stopped. The id given back is above 0. */
  load<T extends Asset>(path: string, type: AssetType<T>, done: Done<T>, priority = LoadPriorityType.Other): number {
    return this.#loader.add(() => assets.load(type, path), done, priority);
  }

  loadSpriteFrame(path: string, done: Done<SpriteFrame>): number {
    return this.load(path, SpriteFrame, done);
  }

  loadList<T extends Asset>(paths: readonly string[], type: AssetType<T>, done: Done<T[]>): number {
    // The whole list is one request and takes one place. If one path fails, `done` gets the error
    // and no list; otherwise the assets stand in the order of `paths`.
    return this.#loader.add(() => Promise.all(paths.map((path) => assets.load(type, path))), done);
  }

  /** Loads from the network. `ext` says what it is where the address doesn't. */
  loadRemote(address: string, { ext }: { ext?: string }, done: Done<SpriteFrame | BufferAsset>): number {
    // `ext` wins over the address. The ending must be the very last part: an address ending in
    // `.png?v=2` is loaded as bytes unless `ext` says `.png`.
    const type: AssetType<SpriteFrame | BufferAsset> = /\.(png|jpe?g|webp)$/.test(ext ?? address) ? SpriteFrame : BufferAsset;
    return this.#loader.add(async () => {
      // Thrown inside the request, so that the caller hears of it through `done` and not as an
      // exception.
      if (!isWebAddress(address)) throw new Error(`${address} is no web address`);
      return assets.load(type, address);
    }, done);
  }

  /** Missing ones are logged; they stop nobody. */
  preload<T extends Asset>(paths: readonly string[], type: AssetType<T>, done: () => void, priority = LoadPriorityType.Other): void {
    // `allSettled` waits for every path and doesn't reject, so `done` comes whether or not some
    // are missing.
    this.#loader.add(() => Promise.allSettled(paths.map((path) => assets.load(type, path))), () => done(), priority);
  }

  stopLoad(id: number): void {
    // A load that is already running goes on, and its asset is still tracked; just the callback is
    // left out.
    this.#loader.stop(id);
  }

  cacheAsset(asset: Asset): void {
    asset.references++;
  }

  uncacheAsset(asset: Asset): void {
    // The first condition keeps a surplus call from pushing the count below 0. The idle time
    // starts anew when the last user leaves.
    if (asset.references > 0 && --asset.references === 0) this.#idleSince.set(asset, TimeMgr.Ins.timestamp);
  }

  loadBundle(name: string, done: Done<Bundle>): void {
    const known = this.#bundles.get(name);
    // A known bundle is answered before this call returns; the first time the answer comes later,
    // through the loader.
    if (known) return done(null, known);
    this.#loader.add(async () => {
      if (!hasBundle(assets.manifest, name)) throw new Error(`there is no bundle "${name}"`);
      const bundle = { name, address: this.#place(name) };
      this.#bundles.set(name, bundle);
      return bundle;
    }, done);
  }

  freeMemory(): number {
    return 0;
  }

  /** A small package leaves some bundles on the resource host. */
  #place(path: string): string {
    // Compares the first part of the path, `chat` for `chat/two.webp`, so a bare bundle name works
    // too.
    const isOutside = shell.agent?.isSmallPkg && this.bundleOutside.includes(path.split('/')[0]!);
    // Without an address on the host the path stays as it is.
    return (isOutside && onResourceHost(`assets/${path}`)) || path;
  }

  /**
   * An asset in use loses its idle time, one without such a time gets the present one and so a
   * full cache time, and one that has been idle long enough is released.
   */
  #releaseIdle(): void {
    const now = TimeMgr.Ins.timestamp;
    for (const asset of this._dynamicAssets.getValues()) {
      if (asset.references > 0) this.#idleSince.delete(asset);
      else if (!this.#idleSince.has(asset)) this.#idleSince.set(asset, now);
      else if (now - this.#idleSince.get(asset)! >= this._dynamicAssetCacheTime) {
        this._dynamicAssets.remove(asset.key);
        assets.release(asset);
      }
    }
  }
}

function hasBundle({ pictures, sounds, models }: Manifest, name: string): boolean {
  // The slash keeps a bundle `bag` from being found in a path like `bags/one`.
  return [pictures, sounds, models].some((list) => Object.keys(list).some((path) => path.startsWith(`${name}/`)));
}
