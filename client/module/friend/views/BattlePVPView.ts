import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BattleReplayView } from '#client/module/battle/views/BattleReplayView';

/** A friendly duel. Nothing hangs on it, so the player may leave at any time. */
@RefClass
export class BattlePVPView extends BattleReplayView {}
