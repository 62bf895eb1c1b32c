import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { child } from '#client/extension/prefab/child';
import { BattleBaseWidget } from '#client/module/battle/widgets/BattleBaseWidget';
import type { BattleData } from '#client/rules/battle/BattleData';
import { easing } from '#engine/easing';
import { stopTweens, tween } from '#engine/tween';

/** The board with the round, over the middle of the battle. */
@RefClass
export class BattleWidget1 extends BattleBaseWidget {
  @child(GameLabel) accessor lb_round!: GameLabel;
  @child(GameLabel) accessor lb_maxRound!: GameLabel;
  #round = 0;

  override onBattleDataChanged({ round, maxRound }: BattleData): void {
    this.lb_round.string = String(Math.max(round, 1));
    this.lb_maxRound.string = maxRound > 0 ? `/${maxRound}` : '';
    if (round > this.#round && round > 1) this.#pop();
    this.#round = round;
  }

  #pop(): void {
    const { node } = this.lb_round;
    stopTweens(node);
    tween(node).to(0.08, { scale: 1.4 }).to(0.2, { scale: 1 }, easing.backOut).start();
  }
}
