/*
 * Hands a text to the pop-up manager for its middle messages.
 */
import { PopMgr } from '#client/extension/pop/PopMgr';

export class MsgUtils {
  static addMidMsg(text: string): void {
    PopMgr.Ins.addMidMsg(text);
  }
}
