import { hotUpdateDir } from '#client/core/hotUpdate/UpdateFolder';
import { logger } from '#client/extension/log/logger';
import type { NativeShell } from '#client/extension/shell/NativeShell';

/** The bundles that a small package leaves outside. An update may have brought a newer list than the package's own. */
export function readBundleList(native: NativeShell, version: string): string[] {
  const name = `src/exclude_bundle.${version}.json`;
  const updated = `${hotUpdateDir(native)}/${name}`;
  const found = native.fileExists(updated);
  const path = found ? updated : name;
  logger.log(found ? 'exclude_bundle文件：' : 'exclude_bundle包内文件：', path);
  try {
    const text = native.readText(path);
    if (text) logger.log('加载成功', text);
    return JSON.parse(text) as string[];
  } catch {
    return [];
  }
}
