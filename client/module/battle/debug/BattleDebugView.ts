import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/prefab/child';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { BaseView } from '#client/extension/ui/BaseView';
import '#client/module/battle/debug/BattleDebug';

/** For those who write skills: `game.openView('BattleDebugView')` in the browser's console. */
@RefClass
export class BattleDebugView extends BaseView {
  override skinName = 'battle/prefabs/debug/battle_debug';
  @child(GameButton) accessor btn_close!: GameButton;

  override addEvents(): void {
    this.needs.tap(this.btn_close, this.close);
  }
}

declare module '#client/extension/basecore/ByName' {
  interface ByName {
    BattleDebugView: BattleDebugView;
  }
}
