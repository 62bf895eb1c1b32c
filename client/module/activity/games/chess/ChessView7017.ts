/*
 * Joins the chess board to the boss, the score and the clock around it. The board is given the
 * boss node and two callbacks: a strike comes back as damage, which raises the score and plays the
 * blow, and the end of the game calls finish. A new play clears the score and returns the run the
 * board begins, while a repeating timer reads the seconds and the feared piece from the board's
 * game.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { countUp } from '#client/extension/moments/countUp';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActView337DamageComp } from '#client/module/activity/games/chess/ActView337DamageComp';
import { ChessBoard } from '#client/module/activity/games/chess/ChessBoard';
import { GameActivityView } from '#client/module/activity/games/GameActivityView';
import type { ChessModule } from '#client/rules/runs/chess/ChessModule';
import type { Run } from '#client/rules/runs/Run';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

const CODE = 7017;

/** Three alike leave the board and strike the boss behind it. */
@RefClass
export class ChessView7017 extends GameActivityView {
  /**
   * Evaluated while the object is being built, so an override of GetPrefabPath can't rely on
   * fields of its own class: they aren't set yet.
   */
  override skinName = `activity/prefabs/views/chess/${this.GetPrefabPath()}`;
  @child(ChessBoard) accessor board!: ChessBoard;
  @child(Node) accessor boss!: Node;
  @child(GameSpine) accessor heroModel!: GameSpine;
  @child(ActView337DamageComp) accessor damage!: ActView337DamageComp;
  @child(Node) accessor blow!: Node;
  @child(GameLabel) accessor lb_score!: GameLabel;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(GameSprite) accessor feared!: GameSprite;
  #struck = 0;
  /**
   * No rounded time equals -1, so the first call of #showTime writes the label.
   */
  #seconds = -1;

  GetPrefabPath(): string {
    return 'ChessView';
  }

  override addEvents(): void {
    super.addEvents();
    this.board.boss = this.boss;
    this.board.onStruck = (damage) => this.#hit(damage);
    this.board.onOver = () => this.finish();
    this.needs.every(0.1, () => this.#showTime());
  }

  /**
   * A board without a game gets one from seed 0, paused at once, so that pieces are on show while
   * nobody plays. A board that has a game keeps it.
   */
  protected override rest(): void {
    this.lb_score.string = i18n`${this.#struck}分`;
    // Others than those with whom he will play.
    if (!this.board.game) this.board.begin(0).isPaused = true;
    this.#showTime();
  }

  protected override play(seed: number): Run<ChessModule> {
    this.#struck = 0;
    this.lb_score.string = i18n`${0}分`;
    return this.board.begin(seed);
  }

  #hit(damage: number): void {
    // Has to come before the sum is raised: with 120 struck and 30 dealt, the label counts from
    // 120 to 150.
    countUp(this.lb_score, this.#struck, this.#struck + damage, (value) => i18n`${value}分`);
    this.#struck += damage;
    this.damage.data = damage;
    // The tween below ends at opacity 0, so each blow must be made visible and small again.
    Object.assign(this.blow, { active: true, scale: 0.4, opacity: 255 });
    tween(this.blow).to(0.08, { scale: 1.1 }).to(0.16, { opacity: 0 }).start();
    this.heroModel.play('shouji', false, true);
    this.needs.later(0.6, () => void this.heroModel.play('daiji', true));
  }

  #showTime(): void {
    const { secondsLeft = 60, feared = 0 } = this.board.game ?? {};
    this.feared.source = `activity/new_ui/chess/piece_${feared}`;
    // Rounded up, so 12.3 shows as 13 and 0 appears only when no time is left. The label is
    // written only when this number changes.
    const seconds = Math.ceil(secondsLeft);
    if (seconds === this.#seconds) return;
    this.#seconds = seconds;
    this.lb_time.string = i18n`${seconds}秒`;
  }
}

@RegisterActConfig(CODE)
export class ActConfig7017 implements ActConfig {
  view = ChessView7017;
  standsAlone = true;
}
