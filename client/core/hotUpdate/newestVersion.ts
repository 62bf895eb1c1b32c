import { readManifest, type HotUpdateManifest } from '#client/core/hotUpdate/HotUpdateManifest';
import { hotUpdateDir, UpdateFolder } from '#client/core/hotUpdate/UpdateFolder';
import { localStore } from '#client/core/userCache/localStore';
import { logger } from '#client/extension/log/logger';
import type { NativeShell } from '#client/extension/shell/NativeShell';

const SEARCH_PATHS = 'HotUpdateSearchPaths';
export const PACKAGE_MANIFEST = 'src/project.manifest';

/**
 * Runs in an app before anything else of the game, which may be older or newer than this script: from here on the
 * newest complete version is found. An update for the package that was installed before would mix with the new one.
 */
export function openNewestVersion(native: NativeShell): void {
  const folder = new UpdateFolder(native);
  try {
    if (folder.manifest?.packageVersion !== readManifest(native.readText(PACKAGE_MANIFEST)).version) folder.clear();
    folder.finish();
  } catch (error) {
    logger.error('the update is broken, the game starts as it was installed', error);
    folder.clear();
  }
  native.searchPaths = unique([...savedPaths(), ...native.searchPaths]);
  // The device may have lost what was saved, or never got it.
  const { manifest } = folder;
  if (manifest) searchFirst(native, manifest);
}

/** Puts the folders of the update before all others, at later starts too. */
export function searchFirst(native: NativeShell, { searchPaths = [] }: HotUpdateManifest): void {
  const folders = ['', ...searchPaths.map((path) => `${path}/`)].map((path) => `${hotUpdateDir(native)}/${path}`);
  native.searchPaths = unique([...folders, ...native.searchPaths]);
  localStore.set(SEARCH_PATHS, JSON.stringify(native.searchPaths));
}

function savedPaths(): string[] {
  try {
    return JSON.parse(localStore.get(SEARCH_PATHS) ?? '[]') as string[];
  } catch {
    return [];
  }
}

function unique(paths: string[]): string[] {
  return [...new Set(paths)];
}
