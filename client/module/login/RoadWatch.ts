import { SDKMgr } from '#client/core/utils/SDKMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { Timer } from '#client/extension/time/Timer';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { MaintainedTipsDialogView } from '#client/module/login/views/MaintainedTipsDialogView';

/** In seconds. */
const PATIENCE = 15;
/** For what is large: some players have a slow line. */
export const SLOW_LOAD = 60;

/** Where the road goes on by itself nothing may take for ever: after a while the player hears of it and can begin anew. */
export class RoadWatch {
  readonly #timer = new Timer();
  #isTold = false;

  /** A step begins; whatever was said of the last one is settled. */
  step(seconds = PATIENCE): void {
    this.rest();
    this.#timer.later(seconds, () => this.tell(i18n('网络连接失败，请确认您的网络环境良好后再重新连接')));
  }

  /** Nothing is waited for: it's the player's turn, or the game stands. */
  rest(): void {
    this.#timer.stop();
    if (this.#isTold) UIMgr.Ins.close(MaintainedTipsDialogView);
    this.#isTold = false;
  }

  /** Who would rather wait gets more time. */
  tell(tipStr: string): void {
    this.#timer.stop();
    this.#isTold = true;
    // Above the greeting, which stays when the start screen can't come.
    UIMgr.Ins.open(MaintainedTipsDialogView, UILayerType.Post, {
      tipStr,
      isClickMaskerToClose: false,
      comfirmCB: () => SDKMgr.Ins.sdk.restart(),
      cancelCB: () => this.step(),
    });
  }
}
