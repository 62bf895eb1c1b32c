/*
 * Shows a message with a confirm and a cancel choice and hands the answer to the callbacks of
 * whoever opened it. The tips come in through initRunData, and each button ends in #answer, which
 * closes the dialog before it calls back.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BtnEventType } from '#client/extension/display/GameBtn/BtnEventType';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameRichText } from '#client/extension/display/GameRichText';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';

export interface MaintainedTips {
  tipStr: string;
  comfirmCB?: () => void;
  cancelCB?: () => void;
  /** A tap beside the dialog closes it, unless this is false. */
  isClickMaskerToClose?: boolean;
}

/** Says why the way into the game ends here for now. */
@RefClass
export class MaintainedTipsDialogView extends BasePanel {
  override skinName = 'login/prefabs/view/login/MaintainedTipsDialogView';
  @child(GameRichText) accessor lbWithImage!: GameRichText;
  @child(GameButton) accessor btn_confirm!: GameButton;
  @child(GameButton) accessor btn_cancle!: GameButton;
  @child(GameButton) accessor btn_close!: GameButton;
  #tips: MaintainedTips = { tipStr: '' };

  override initRunData(tips: MaintainedTips): void {
    this.#tips = tips;
    this.lbWithImage.string = tips.tipStr;
    // Only an explicit false keeps the dialog open on a tap beside it; leaving the field out
    // counts as true.
    this.isClickMaskerToClose = tips.isClickMaskerToClose ?? true;
  }

  override addEvents(): void {
    this.needs.listen(this.btn_confirm, BtnEventType.OnTouchEnd, () => this._onConfirm());
    this.needs.listen(this.btn_cancle, BtnEventType.OnTouchEnd, () => this._onCancel());
    // The close button counts as a cancel, so cancelCB runs for it too.
    this.needs.listen(this.btn_close, BtnEventType.OnTouchEnd, () => this._onCancel());
  }

  override updateView(tips: MaintainedTips): void {
    this.#tips = tips;
  }

  _onConfirm(): void {
    this.#answer('comfirmCB');
  }

  _onCancel(): void {
    this.#answer('cancelCB');
  }

  #answer(name: 'comfirmCB' | 'cancelCB'): void {
    // Closing first lets the callback open this dialog again without the new one being closed
    // right after.
    this.close();
    const callback = this.#tips[name];
    // Makes the answer count once: a second tap during closing finds no callback. The entry is
    // deleted from the very object passed in, so that object can't be used for a second opening
    // with the same callbacks.
    delete this.#tips[name];
    callback?.();
  }
}
