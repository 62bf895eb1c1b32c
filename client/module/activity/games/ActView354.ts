/*
 * Joins the snake game to the frame that `GameActivityView` gives to events with runs. The base
 * class asks for a run through `play` and for a still picture through `rest`. The game reports
 * back through `onShow`, which updates the score and the bar, and through `onOver`, which leads to
 * `finish`.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { GameActivityView } from '#client/module/activity/games/GameActivityView';
import { SnakeMain } from '#client/module/gameHall/snake/SnakeMain';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { Run } from '#client/rules/runs/Run';
import type { Snake } from '#client/rules/runs/snake/Snake';
import { PARADE } from '#client/rules/runs/snake/SnakeSetting';

/** A dragon dances over the square, and grows with each bun. */
@RefClass
export class ActView354 extends GameActivityView {
  override skinName = 'activity/prefabs/views/354/ActView354';
  @child(SnakeMain) accessor game!: SnakeMain;
  @child(GameLabel) accessor lb_score!: GameLabel;
  @child(GameLabel) accessor lb_next!: GameLabel;
  @child(commonProgressBar) accessor bar_next!: commonProgressBar;

  /**
   * The score last written, so that the labels change only when it does. A first score of 0
   * differs from -1 and is therefore drawn.
   */
  #shown = -1;

  override addEvents(): void {
    super.addEvents();
    // Each of the day's runs counts.
    this.game.reStartBtn.node.active = false;
    this.game.onShow = (game) => this.#showScore(game);
    this.game.onOver = () => this.finish();
  }

  /** Also under a finger that still lies on the stick. */
  protected override rest(): void {
    // Begins a run and pauses it at once, just to have a board to look at. The base class doesn't
    // keep this run, so it is never handed in.
    this.play(this.runs.seed).isPaused = true;
  }

  protected override play(seed: number): Run<Snake> {
    return this.game.begin(PARADE, seed);
  }

  #showScore({ score }: Snake): void {
    if (score === this.#shown) return;
    this.#shown = score;
    const marks = this.tiers.map(([mark]) => mark);
    // The tiers go from low to high, so `find` gives the nearest mark above the score. With marks
    // of 100 and 300, a score of 150 gives 300 and a bar at 0.5. Beyond the last mark that mark
    // stays and the bar is capped at 1. Without tiers `next` is 0, and the check below avoids
    // dividing by it.
    const next = marks.find((mark) => mark > score) ?? marks.at(-1) ?? 0;
    this.lb_score.string = i18n`${score}分`;
    this.lb_next.string = i18n`${next}分`;
    this.bar_next.curValue = next ? Math.min(1, score / next) : 0;
  }
}

@RegisterActConfig(Activity.GluttonousSnake)
export class ActConfig354 implements ActConfig {
  view = ActView354;
  standsAlone = true;
}
