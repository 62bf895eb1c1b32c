import { readManifest, type HotUpdateManifest, type UpdateAsset } from '#client/core/hotUpdate/HotUpdateManifest';
import type { UpdateFolder } from '#client/core/hotUpdate/UpdateFolder';
import { HttpMgr } from '#client/core/http/HttpMgr';
import type { NativeShell } from '#client/extension/shell/NativeShell';
import { isFilePath } from '#client/extension/utils/outsideText';
import { unzipSync } from 'fflate';

const DOWNLOADS_AT_ONCE = 6;

export enum UpdateStep {
  NoLocalManifest,
  /** The remote manifest didn't arrive, or can't be followed. */
  NoRemoteManifest,
  UpToDate,
  Progress,
  FileFailed,
  /** All others have arrived. */
  SomeFailed,
  /** The next start opens the new version. */
  Finished,
}

export interface UpdateNews {
  step: UpdateStep;
  /** In bytes, of what this update has to bring. */
  downloaded: number;
  total: number;
  error?: unknown;
}

type Asset = UpdateAsset & { name: string };

/** Gathers the files of another version. */
export class HotUpdater {
  onNews: ((news: UpdateNews) => void) | null = null;
  /** 0 when the installed version (first) is as good as the remote one. */
  compareVersions = (installed: string, remote: string): number => (installed === remote ? 0 : -1);
  verifyFile: (path: string, asset: UpdateAsset) => boolean = () => true;
  localManifest: HotUpdateManifest | null = null;
  #remote: HotUpdateManifest | null = null;
  #failed: Asset[] = [];
  /** To move to the game's folder. */
  #files: string[] = [];
  #downloaded = 0;
  #total = 0;
  #busy = false;

  constructor(private readonly native: NativeShell, private readonly folder: UpdateFolder) {}

  async update(): Promise<void> {
    // Whoever has begun this may only now start to listen.
    await null;
    const local = this.localManifest;
    if (!local) return this.#tell(UpdateStep.NoLocalManifest);
    try {
      const { version } = JSON.parse(await this.#read(local.remoteVersionUrl)) as HotUpdateManifest;
      if (this.compareVersions(local.version, version) === 0) return this.#tell(UpdateStep.UpToDate);
      this.#remote = readManifest(await this.#read(local.remoteManifestUrl));
    } catch (error) {
      return this.#tell(UpdateStep.NoRemoteManifest, error);
    }
    const assets = Object.entries(this.#remote.assets).map(([name, asset]) => ({ ...asset, name }));
    this.#failed = assets.filter(({ name, md5 }) => local.assets[name]?.md5 !== md5);
    this.#total = this.#failed.reduce((total, { size }) => total + size, 0);
    this.#downloaded = 0;
    this.#files = [];
    return this.downloadFailedAssets();
  }

  /** Nothing happens while files are on their way. */
  async downloadFailedAssets(): Promise<void> {
    if (this.#busy || !this.#remote) return;
    this.#busy = true;
    const waiting = this.#failed.splice(0);
    const work = async () => {
      for (let asset = waiting.pop(); asset; asset = waiting.pop()) await this.#bring(asset);
    };
    await Promise.all(Array.from({ length: DOWNLOADS_AT_ONCE }, work));
    this.#busy = false;
    if (this.#failed.length) return this.#tell(UpdateStep.SomeFailed);
    this.#complete(this.#remote);
  }

  async #bring(asset: Asset): Promise<void> {
    const file = this.folder.waiting(asset.name);
    let arrived = 0;
    const progress = (bytes: number) => {
      this.#downloaded += bytes - arrived;
      arrived = bytes;
      this.#tell(UpdateStep.Progress);
    };
    try {
      // An earlier start may have got this far.
      if (!this.native.fileExists(file) || !this.verifyFile(file, asset)) {
        const address = this.#remote!.packageUrl + (asset.path ?? asset.name).split('/').map(encodeURIComponent).join('/');
        await this.native.download(HttpMgr.Ins.secure(address), file, progress);
        if (!this.verifyFile(file, asset)) {
          this.native.remove(file);
          throw new Error('the file is damaged');
        }
      }
      this.#files.push(...(asset.compressed ? this.#unpack(asset.name) : [asset.name]));
      progress(asset.size);
    } catch (error) {
      progress(0);
      this.#failed.push(asset);
      this.#tell(UpdateStep.FileFailed, error);
    }
  }

  /** Answers what was in the archive. */
  #unpack(archive: string): string[] {
    const files = Object.entries(unzipSync(this.native.readBytes(this.folder.waiting(archive)))).filter(([name]) => !name.endsWith('/'));
    const folder = archive.replace(/[^/]*$/, '');
    return files.map(([name, content]) => {
      if (!isFilePath(name)) throw new Error(`${archive} holds a file outside its folder: ${name}`);
      this.native.write(this.folder.waiting(folder + name), content);
      return folder + name;
    });
  }

  #complete(remote: HotUpdateManifest): void {
    const manifest = { ...remote, packageVersion: this.localManifest!.packageVersion };
    try {
      this.folder.makeReady({ manifest, files: this.#files });
    } catch (error) {
      return this.#tell(UpdateStep.SomeFailed, error);
    }
    this.localManifest = manifest;
    this.#tell(UpdateStep.Finished);
  }

  async #read(address: string): Promise<string> {
    const path = this.folder.remoteManifestPath;
    await this.native.download(HttpMgr.Ins.secure(address), path, () => {});
    return this.native.readText(path);
  }

  #tell(step: UpdateStep, error?: unknown): void {
    this.onNews?.({ step, error, downloaded: this.#downloaded, total: this.#total });
  }
}
