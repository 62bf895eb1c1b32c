import { startHost } from '#host/main';
import { stateFolder } from '#tests/hostParts';
import { release } from '#tools/release';
import { cpSync, mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { onTestFinished } from 'vitest';

/** What the game consists of, by the names under which it asks for it. */
export type Version = { version: string; files: Record<string, string | Uint8Array> };

/** A host that has released these versions, and a device on which the app was installed with the first of them. */
export async function releases(...versions: Version[]) {
  const folder = stateFolder();
  const buildDir = join(folder, 'build');
  const device = join(folder, 'device');
  const options = { stateDir: join(folder, 'state'), buildDir };
  let host = await startHost(options);
  onTestFinished(() => host.close());
  const port = Number(new URL(host.address).port);
  for (const { version, files } of versions) {
    rmSync(join(buildDir, 'web'), { recursive: true, force: true });
    mkdirSync(join(buildDir, 'assets'), { recursive: true });
    writeFiles(join(buildDir, 'web'), files);
    await release(version, `${host.address}/update/`, buildDir);
    renameSync(join(buildDir, 'app'), join(folder, version));
  }
  const install = ({ version }: Version): void => {
    rmSync(join(device, 'package'), { recursive: true, force: true });
    cpSync(join(folder, version), join(device, 'package'), { recursive: true });
  };
  install(versions[0]!);
  return {
    device,
    buildDir,
    install,
    stopHost: () => host.close(),
    startHost: async () => void (host = await startHost({ ...options, port })),
  };
}

function writeFiles(folder: string, files: Version['files']): void {
  for (const [name, content] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, name)), { recursive: true });
    writeFileSync(join(folder, name), content);
  }
}
