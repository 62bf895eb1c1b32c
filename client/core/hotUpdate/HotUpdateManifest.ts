import { isFilePath, isPathPart, isWebAddress } from '#client/extension/utils/outsideText';

export interface UpdateAsset {
  /** Of what is downloaded, as is the digest. */
  size: number;
  md5: string;
  /** An archive, whose files belong beside it. */
  compressed?: boolean;
  /** Where it lies below `packageUrl`, when it has another name there than in the game. */
  path?: string;
}

/** What a version of the game consists of. */
export interface HotUpdateManifest {
  version: string;
  /** What all addresses of the update begin with. */
  packageUrl: string;
  remoteManifestUrl: string;
  remoteVersionUrl: string;
  /** Folders of the update that are searched beside it. */
  searchPaths?: string[];
  assets: Record<string, UpdateAsset>;
  /** The version in the package, which has all files that no update has changed. */
  packageVersion?: string;
}

/** Throws for one that must not be followed. */
export function readManifest(text: string): HotUpdateManifest {
  const manifest = JSON.parse(text) as HotUpdateManifest;
  const { packageUrl, assets, searchPaths = [] } = manifest;
  demand(isWebAddress(packageUrl), 'packageUrl', packageUrl);
  demand(isPathPart(manifest.version), 'version', manifest.version);
  for (const path of searchPaths) demand(isFilePath(path), 'search path', path);
  for (const [name, { size, md5 }] of Object.entries(assets)) {
    demand(isFilePath(name), 'name', name);
    demand(Number.isSafeInteger(size) && size >= 0 && /^[\da-f]{32}$/.test(md5), 'size or digest', name);
  }
  return manifest;
}

function demand(isSound: boolean, what: string, value: string): void {
  if (!isSound) throw new Error(`the manifest has no sound ${what}: ${value}`);
}
