import { single } from '#client/extension/basecore/Single';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';

export type PopMessage = { text: string; place: 'float' | 'middle' | 'top' };

/** Short floating messages, drawn by `PopMsgView`. */
export class PopMgr {
  static get Ins() {
    return single(this);
  }

  #waiting: PopMessage[] = [];

  show(text: string): void {
    this.#add({ text, place: 'float' });
  }

  /** Below the upper edge: it hides nothing that is opening. */
  greet(text: string): void {
    this.#add({ text, place: 'top' });
  }

  /** In the middle of the screen. */
  addMidMsg(text: string): void {
    this.#add({ text, place: 'middle' });
  }

  /** For the view, which is opened again for each message: what has come since it took the last ones. */
  take(): PopMessage[] {
    return this.#waiting.splice(0);
  }

  #add(message: PopMessage): void {
    this.#waiting.push(message);
    if (!openView('PopMsgView', UILayerType.Post)) this.#waiting = [];
  }
}
