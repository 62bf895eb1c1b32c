import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { shell } from '#client/extension/shell/shell';

export enum NativeCallerEventType {
  /** The platform has sent something. */
  Received,
}

/** The bridge to the platform of the app around the game. */
export class NativeCaller extends Listener<{ [NativeCallerEventType.Received]: [text: string] }> {
  static get Ins() {
    return single(this);
  }

  constructor() {
    super();
    if (shell.native) shell.native.onAnswer = (text) => this.dispatchEvent(NativeCallerEventType.Received, text);
  }

  call(command: string): void {
    if (shell.native) shell.native.call(command);
    else this.logError('there is no app around the game', command);
  }
}
