import { MinigameLO } from '#client/config/lo/MinigameLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { SnakeMain } from '#client/module/gameHall/snake/SnakeMain';
import { HallGameView } from '#client/module/gameHall/views/HallGameView';
import { EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';
import type { Snake } from '#client/rules/runs/snake/Snake';
import type { SnakeLevel } from '#client/rules/runs/snake/SnakeSetting';

/** The dragon dance of the hall: each level wants him a little longer. */
@RefClass
export class MiniSnakeGameView extends HallGameView {
  override skinName = 'MiniSnakeGame/prefabs/miniSnakeGameView';
  protected override readonly type = Game.Snake;
  @child(SnakeMain) accessor game!: SnakeMain;
  @child(GameLabel) accessor lb_level!: GameLabel;
  @child(GameLabel) accessor lb_goal!: GameLabel;
  @child(GameLabel) accessor lb_time!: GameLabel;
  #shown = -1;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.game.reStartBtn, this.restart);
    this.game.onShow = (game) => this.#showTime(game);
    this.game.onOver = (run) => this.over(run);
  }

  protected override begin(): void {
    const snake = MinigameLO.find(this.type, this.level)!.setting as SnakeLevel;
    this.lb_level.string = i18n`第${this.level}关`;
    this.lb_goal.string = snake.isSolid ? i18n`长到${snake.goal}节，别碰自己` : i18n`长到${snake.goal}节`;
    this.game.begin(snake, snake.seed);
  }

  #showTime({ secondsLeft }: Snake): void {
    const seconds = Math.ceil(secondsLeft);
    if (seconds === this.#shown) return;
    this.#shown = seconds;
    this.lb_time.string = `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
  }
}
