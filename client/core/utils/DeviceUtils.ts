import { CLIENT_TYPE } from '#client/core/constant/platform';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { shell } from '#client/extension/shell/shell';
import { DESIGN_HEIGHT, screen } from '#engine/screen';

const SYSTEMS: [RegExp, string][] = [
  [/iPhone|iPad|iPod/, 'iOS'],
  [/Android/, 'Android'],
  [/Windows/, 'Windows'],
  [/Mac/, 'OS X'],
  [/Linux/, 'Linux'],
];
const BROWSERS: [RegExp, string][] = [
  [/MicroMessenger/, 'wechat'],
  [/Edg/, 'edge'],
  [/Firefox/, 'firefox'],
  [/Chrome/, 'chrome'],
  [/Safari/, 'safari'],
];

function recognise(kinds: [RegExp, string][], other: string): string {
  const agent = globalThis.navigator?.userAgent ?? '';
  return kinds.find(([pattern]) => pattern.test(agent))?.[1] ?? other;
}

/** What the game runs on. */
@RefClass
export class DeviceUtils {
  static get Ins(): DeviceUtils {
    return single(this);
  }

  /** Kept free for the title bar of a mini-game platform. */
  readonly xyxBarHeight = 80;

  get IsNative(): boolean {
    return shell.native !== null;
  }

  get IsHtml5(): boolean {
    return !this.IsNative;
  }

  get IsPC(): boolean {
    return !['iOS', 'Android'].includes(this.getOs());
  }

  /** One of the mini-game platforms. */
  get IsXyx(): boolean {
    return shell.agent?.clientType === CLIENT_TYPE.Xyx;
  }

  getOs(): string {
    return recognise(SYSTEMS, 'Unknown');
  }

  getBrowser(): string {
    return recognise(BROWSERS, 'unknown');
  }

  get statusBarHeight(): number {
    return screen.safeTop;
  }

  /** Shrinks what is drawn for the design's height on a lower screen. */
  additionScale(): number {
    return Math.min(1, screen.visibleHeight / DESIGN_HEIGHT);
  }
}
