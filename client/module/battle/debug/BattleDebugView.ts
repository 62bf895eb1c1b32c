import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseView } from '#client/extension/ui/BaseView';
import '#client/module/battle/debug/BattleDebug';

/** For those who write skills: `game.openView('BattleDebugView')` in the browser's console. */
@RefClass
export class BattleDebugView extends BaseView {
  override skinName = 'battle/prefabs/debug/battle_debug';
}
