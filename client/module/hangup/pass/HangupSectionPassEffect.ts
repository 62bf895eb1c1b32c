/*
 * Plays one animation without a loop and closes itself at the second one-second tick.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';

const SECONDS = 2;

/** Clouds close over the old chapter and open on the new one. */
@RefClass
export class HangupSectionPassEffect extends BaseView {
  override skinName = 'hangup/prefabs/view/hangup_section_pass_effect';
  override isPlayDefaultCloseSound = false;
  @child(GameSpine) accessor model!: GameSpine;
  private _cd = SECONDS;

  override initRunData(): void {
    // Starts afresh for each run: from a leftover 0 the next tick would give -1, and the test for
    // exactly 0 would never be met.
    this._cd = SECONDS;
    this.model.play('ui_gc', false, true);
  }

  override addEvents(): void {
    this.needs.every(1, () => {
      if (--this._cd === 0) this.close();
    });
  }
}
