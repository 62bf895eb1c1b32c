import { PopMgr } from '#client/extension/pop/PopMgr';
import { Timer } from '#client/extension/time/Timer';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';

/** However long a screen forgets about it, the player can touch again after this time. */
const LONGEST = 30;

/** Something on the screen is under way and mustn't be disturbed: whoever touches is told so. */
export class TouchBlock {
  readonly #timer = new Timer(this);

  set(isBlocked: boolean, reason = ''): void {
    this.end();
    if (!isBlocked) return;
    this.#touches?.block(this, () => reason && PopMgr.Ins.show(reason));
    this.#timer.later(LONGEST, this.end);
  }

  end(): void {
    this.#timer.stop();
    this.#touches?.unblock(this);
  }

  get #touches() {
    return UIMgr.Ins.getLayer(UILayerType.View).world?.touches;
  }
}
