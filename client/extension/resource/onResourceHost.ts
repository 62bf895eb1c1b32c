import { shell } from '#client/extension/shell/shell';

/** The address of a file on the resource host, which may have a folder there for the game; null where there is no such host. */
export function onResourceHost(path: string): string | null {
  const host = shell.agent?.RemoteResHost;
  return host ? `${host.replace(/\/+$/, '')}/${path}` : null;
}
