import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The version that apps update to: the last one that was released into this build. */
export function releasedVersion(buildDir = ''): string | undefined {
  try {
    return (JSON.parse(readFileSync(join(buildDir, 'update/version.manifest'), 'utf8')) as { version: string }).version;
  } catch {
    return undefined;
  }
}
