import { readManifest, type HotUpdateManifest } from '#client/core/hotUpdate/HotUpdateManifest';
import type { NativeShell } from '#client/extension/shell/NativeShell';

/** A complete update: what has to move into the folder, and the manifest that then describes it. */
interface ReadyUpdate {
  manifest: HotUpdateManifest;
  files: string[];
}

export function hotUpdateDir({ writablePath }: NativeShell): string {
  return `${(writablePath || '/').replace(/\/?$/, '/')}hotUpdateDir`;
}

/**
 * The files that updates have brought. The next update gathers beside them, so that the running version stays whole.
 * `ready` is written last and in one step: from then on the next start moves everything over, however often it is
 * interrupted.
 */
export class UpdateFolder {
  readonly _storagePath: string;
  readonly _hotDirProjectManifestPath: string;
  readonly #next: string;
  readonly #ready: string;

  constructor(private readonly native: NativeShell) {
    this._storagePath = hotUpdateDir(native);
    this._hotDirProjectManifestPath = `${this._storagePath}/project.manifest`;
    this.#next = `${this._storagePath}.next`;
    this.#ready = `${this.#next}/ready`;
  }

  /** Null before the first update. */
  get manifest(): HotUpdateManifest | null {
    return this.native.fileExists(this._hotDirProjectManifestPath) ? readManifest(this.native.readText(this._hotDirProjectManifestPath)) : null;
  }

  /** Never leaves half a manifest behind. */
  writeManifest(manifest: HotUpdateManifest): void {
    this.#write(this._hotDirProjectManifestPath, manifest);
  }

  /** Where the manifest of the next version arrives. */
  get remoteManifestPath(): string {
    return `${this.#next}/remote.manifest`;
  }

  /** Where a file of the next version waits. */
  waiting(name: string): string {
    return `${this.#next}/files/${name}`;
  }

  makeReady(update: ReadyUpdate): void {
    this.#write(this.#ready, update);
  }

  /** Puts a complete update in place, if there is one. */
  finish(): void {
    const { native } = this;
    if (!native.fileExists(this.#ready)) return;
    const { manifest, files } = JSON.parse(native.readText(this.#ready)) as ReadyUpdate;
    const kept = new Set([...files, ...Object.keys(manifest.assets)]);
    for (const name of Object.keys(this.manifest?.assets ?? {})) if (!kept.has(name)) native.remove(`${this._storagePath}/${name}`);
    for (const name of files) if (native.fileExists(this.waiting(name))) native.move(this.waiting(name), `${this._storagePath}/${name}`);
    this.writeManifest(manifest);
    native.remove(this.#ready);
    native.remove(this.#next);
  }

  /** Leaves the game as it is in the package. Without its manifest the rest counts for nothing, should it stay behind. */
  clear(): void {
    this.native.remove(this._hotDirProjectManifestPath);
    this.native.remove(this._storagePath);
    this.native.remove(this.#next);
  }

  #write(path: string, content: object): void {
    this.native.write(`${path}.new`, JSON.stringify(content));
    this.native.move(`${path}.new`, path);
  }
}
