import { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { GameHallEventType, GameHallModule } from '#client/module/gameHall/GameHallModule';
import { MiniGameProxy } from '#client/module/gameHall/MiniGameProxy';
import { MiniGameResultView } from '#client/module/gameHall/views/MiniGameResultView';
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

  /** Shows the level as it begins. */
  protected abstract begin(): void;

  override initRunData({ level }: { level: number }): void {
    this.level = level;
  }

  override addEvents(): void {
    this.needs.listen(GameHallModule.Ins, GameHallEventType.Passed, (_type, [{ record, clientReward, time }]) => {
      if (record.type === this.type) this.#showResult(true, { time, rewards: [...clientReward?.items ?? []] });
    });
  }

  override updateView(): void {
    this.begin();
  }

  /** Only a level that was won is worth telling the host. */
  protected over(run: Run<LevelGame>): void {
    this.needs.later(GLANCE, () => {
      if (!run.game.hasWon) return this.#showResult(false);
      this.needs.answer(() => MiniGameProxy.Ins.PassMiniGameRequest({ type: this.type, level: this.level, inputs: run.record }), this.close);
    });
  }

  #showResult(hasWon: boolean, won: { time?: number; rewards?: { type: number; code: number; num: number }[] } = {}): void {
    const hasNext = hasWon && this.level < GameHallModule.Ins.getMiniGameMaxConfigLevelByType(this.type);
    const next = (): void => {
      this.level++;
      this.begin();
    };
    UIMgr.Ins.open(MiniGameResultView, UILayerType.View, { hasWon, ...won, again: () => this.begin(), ...(hasNext && { next }), leave: () => this.close() });
  }
}
