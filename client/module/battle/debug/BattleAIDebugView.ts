import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseView } from '#client/extension/ui/BaseView';
import '#client/module/battle/debug/BattleAIDebug';

/** For those who write enemies: `game.openView('BattleAIDebugView')` in the browser's console. */
@RefClass
export class BattleAIDebugView extends BaseView {
  override skinName = 'battle/prefabs/debug/battle_ai_debug';
}
