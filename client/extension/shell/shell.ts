import { browserReminder, type DeviceReminder } from '#client/extension/shell/deviceReminder';
import type { DeploymentSettings, LaunchRecord } from '#client/extension/shell/LaunchRecord';
import type { NativeShell } from '#client/extension/shell/NativeShell';
import type { PageSdk } from '#client/extension/shell/PageSdk';
import type { VersionReply } from '#client/proxy/proto/HttpProto';

/** The program around the game. */
export interface Shell {
  agent: LaunchRecord | null;
  /** The version reply, when the page has fetched it already. */
  remoAgent: VersionReply | null;
  settings: DeploymentSettings;
  /** What stands in the address of the page. */
  urlKV: Readonly<Record<string, string>>;
  pageSdk: PageSdk | null;
  /** Null in the browser. */
  native: NativeShell | null;
  protocol: string;
  /** Calls back when the page lets the player log in. */
  loadMain(next: () => void): void;
  /** Calls back when all screens are there: most aren't needed at the start. */
  loadLaterScreens(next: () => void): void;
  fetch(address: string): Promise<Response>;
  restart(): void;
  exit(): void;
  openWindow(address: string): void;
  /** Lays a page of the same host over the game until the player has answered there, or closed it: then the answer is empty. */
  showPage(address: string, answered: (answer: string) => void): void;
  /** Answers whether the page allowed it. */
  copyText(text: string): boolean;
  /** The result ends the listening. */
  onVisibility(hidden: () => void, shown: () => void): () => void;
  /** The device has a network again. The result ends the listening. */
  onLine(back: () => void): () => void;
  /** Null where the device has no way to speak up. */
  reminder: DeviceReminder | null;
  onKeyDown(pressed: (event: { keyCode: number }) => void): void;
  /** Errors that nothing in the program has caught. */
  onError(failed: (message: string) => void): void;
}

interface Page {
  agent?: LaunchRecord;
  remoAgent?: VersionReply;
  settings?: DeploymentSettings;
  platformSdk?: PageSdk;
  nativeShell?: NativeShell;
  loadMain?: (next: () => void) => void;
  location?: Location;
}
const page = globalThis as Page;

/** A page of the browser. An app, and each test, puts its own members in their place. */
export const shell: Shell = {
  agent: page.agent ?? null,
  remoAgent: page.remoAgent ?? null,
  settings: page.settings ?? { signKey: '', clientPassword: '', deviceId: '' },
  urlKV: Object.fromEntries(new URLSearchParams(page.location?.search)),
  pageSdk: page.platformSdk ?? null,
  native: page.nativeShell ?? null,
  protocol: page.location?.protocol ?? '',
  loadMain: (next) => (page.loadMain ? page.loadMain(next) : next()),
  loadLaterScreens: (next) => next(),
  fetch: (address) => fetch(address),
  restart: () => (shell.native ? shell.native.restart() : location.reload()),
  exit: () => window.close(),
  openWindow: (address) => void window.open(address, '_blank', 'noopener'),
  showPage,
  copyText,
  onVisibility: (hidden, shown) => {
    const changed = () => (document.hidden ? hidden() : shown());
    document.addEventListener('visibilitychange', changed);
    return () => document.removeEventListener('visibilitychange', changed);
  },
  onLine: (back) => {
    window.addEventListener('online', back);
    return () => window.removeEventListener('online', back);
  },
  reminder: browserReminder(),
  onKeyDown: (pressed) => window.addEventListener('keydown', pressed),
  onError: (failed) => {
    window.addEventListener('error', ({ message }) => failed(message));
    window.addEventListener('unhandledrejection', ({ reason }) => failed(String(reason)));
  },
};

function showPage(address: string, answered: (answer: string) => void): void {
  const frame = document.createElement('iframe');
  const cross = document.createElement('button');
  const done = (answer: string): void => {
    window.removeEventListener('message', listen);
    frame.remove();
    cross.remove();
    answered(answer);
  };
  const listen = ({ source, data }: MessageEvent): void => {
    if (source === frame.contentWindow && typeof data === 'string') done(data);
  };
  window.addEventListener('message', listen);
  frame.src = address;
  frame.style.cssText = 'position:fixed;inset:0;width:100%;height:100%;border:0;z-index:10';
  cross.textContent = '×';
  cross.style.cssText = 'position:fixed;top:12px;right:12px;width:48px;height:48px;border:0;border-radius:50%;font:bold 32px/1 sans-serif;z-index:11';
  cross.onclick = () => done('');
  document.body.append(frame, cross);
}

/** The clipboard of `navigator` is closed to pages that come without encryption, such as from a host in the same house. */
function copyText(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  field.readOnly = true;
  field.style.cssText = 'position:fixed;opacity:0';
  document.body.append(field);
  field.select();
  field.setSelectionRange(0, text.length);
  const copied = document.execCommand('copy');
  field.remove();
  return copied;
}
