import { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { Winnings } from '#client/module/activity/events/Winnings';
import { GameHallEventType, GameHallModule } from '#client/module/gameHall/GameHallModule';
import { MiniGameProxy } from '#client/module/gameHall/MiniGameProxy';
import { MiniGameResultView, type GameResult } from '#client/module/gameHall/views/MiniGameResultView';
import type { EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';
import type { LevelGame } from '#client/rules/runs/hall';
import type { Run } from '#client/rules/runs/Run';

/** Seconds in which one sees what has happened. */
const GLANCE = 0.9;

/** A game that is played level by level. A subclass draws it in `begin`, and says `over` at its end. */
export abstract class HallGameView extends BaseView {
  override isOpaque = true;
  protected abstract readonly type: Game;
  level = 1;
  readonly #glance = this.needs.timer();
  /** Runs after a defeat. */
  readonly #sigh = this.needs.timer();
  readonly #winnings = new Winnings();
  /** In tenths of a second, that of the last win. */
  #time = 0;

  /** Shows the level as it begins. */
  protected abstract begin(): void;

  override initRunData({ level }: { level: number }): void {
    this.level = level;
  }

  override addEvents(): void {
    this.needs.listen(GameHallModule.Ins, GameHallEventType.Passed, (_type, [reply]) => {
      this.#winnings.hold(reply);
      // He has left another game just now.
      if (reply.record.type !== this.type) return this.#winnings.take();
      this.#time = reply.time;
      if (!this.#glance.isSet) this.#showWin();
    });
    this.needs.add(() => this.#winnings.take());
  }

  override updateView(): void {
    this.begin();
  }

  /** Who has lost needn't wait to be told so; who has won sees first what it has brought. */
  protected restart(): void {
    this.#sigh.stop();
    if (!this.#glance.isSet) this.begin();
  }

  /** Only a level that was won is worth telling the host. It counts from now on, also for somebody who doesn't wait for the result. */
  protected over({ game, record }: Run<LevelGame>): void {
    if (!game.hasWon) return this.#sigh.later(GLANCE, () => this.#showResult(false));
    this.#glance.later(GLANCE, () => this.#showWin());
    this.needs.answer(() => MiniGameProxy.Ins.PassMiniGameRequest({ type: this.type, level: this.level, inputs: record }), this.close);
  }

  #showWin(): void {
    if (!this.#winnings.areHeld) return;
    this.#showResult(true, { time: this.#time, rewards: this.#winnings.items });
    this.#winnings.take(false);
  }

  #showResult(hasWon: boolean, won: Pick<GameResult, 'time' | 'rewards'> = {}): void {
    const hasNext = hasWon && this.level < GameHallModule.Ins.getMiniGameMaxConfigLevelByType(this.type);
    const next = (): void => {
      this.level++;
      this.begin();
    };
    UIMgr.Ins.open(MiniGameResultView, UILayerType.View, { hasWon, ...won, again: () => this.begin(), ...(hasNext && { next }), leave: () => this.close() });
  }
}
