/*
 * Puts the jump game into an activity view and shows its score. `rest` brings the stage to a
 * standstill and hands the game its setting, and `play` then starts a run from a seed. While the
 * run lasts, the game reports back through `onShow`, and a changed score goes to the label and the
 * prizes.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import type { ActivityModuleEventType as Event } from '#client/module/activity/ActivityModuleEventType';
import { GameActivityView } from '#client/module/activity/games/GameActivityView';
import { ScorePrizes } from '#client/module/activity/games/ScorePrizes';
import { JumpViewComp, JumpViewGameState } from '#client/module/activity/jump/JumpViewComp';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { GameOfJumps } from '#client/rules/runs/eventRuns';
import type { Jump } from '#client/rules/runs/jump/Jump';
import type { Run } from '#client/rules/runs/Run';

/** A frog leaps from bed to bed over the sleeping town. */
@RefClass
export class ActView71 extends GameActivityView<Activity.UltimateJump> {
  override skinName = 'activity/prefabs/views/ActView71';
  override readonly code = Activity.UltimateJump;
  @child(GameSprite) accessor _bg_111!: GameSprite;
  @child(JumpViewComp) accessor game!: JumpViewComp;
  @child(GameLabel) accessor lb_score!: GameLabel;
  @child(ScorePrizes) accessor prizes!: ScorePrizes;
  allConfig: GameOfJumps | null = null;
  /** The highest score that is paid. */
  totleMark = 0;

  override initRunData(): void {}

  protected override rest(): void {
    // Without info and data nothing is set up, and the game keeps the setting it had.
    if (!this.info || !this.data) return;
    this._bg_111.source = 'activity/new_ui/71/ui/zdpd_bg_tyt';
    this.allConfig = this.info.config;
    // Tiers ending in a pair with 120 in second place give 120; an empty list gives 0.
    this.totleMark = this.allConfig[0].at(-1)?.[1] ?? 0;
    this.game.outGame();
    this.updateInfo();
    // Has to come before `play`, because `begin` builds its game from the setting stored here.
    this.game.game_start(this.allConfig[1], () => this.finish());
    // The game calls this at every frame it draws, so the score is compared with the one the
    // prizes already hold, and label and prizes change only when it differs.
    this.game.onShow = ({ score }) => void (score !== this.prizes.data.score && this.#showScore(score));
    this.game.gameType = JumpViewGameState.over;
  }

  override onDataUpdate(_type: Event, [code]: [code: number]): void {
    if (code === this.code) this.myUpdata();
  }

  myUpdata(): void {
    this.updateTimes();
  }

  updateInfo(): void {
    this.updateTimes();
    this.#showScore(0);
  }

  protected override play(seed: number): Run<Jump> {
    return this.game.begin(seed);
  }

  #showScore(score: number): void {
    this.lb_score.string = i18n`${score}分`;
    // The score kept in here is also what `onShow` compares with, so it must be set along with the
    // label.
    this.prizes.data = { tiers: this.tiers, score, best: this.runs.hGrade };
  }
}

@RegisterActConfig(Activity.UltimateJump)
export class ActConfig71 implements ActConfig {
  view = ActView71;
  standsAlone = true;
}
