import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import type { ActivityModuleEventType as Event, ActivityReply, ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { Winnings } from '#client/module/activity/events/Winnings';
import { ActRewardShowView } from '#client/module/activity/games/ActRewardShowView';
import { ActView337EndView } from '#client/module/activity/games/ActView337EndView';
import type { RewardShowRowVo } from '#client/module/activity/games/RewardShowRowVo';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { AttemptsComponent } from '#client/pieces/item/AttemptsComponent';
import type { GameCode } from '#client/rules/activityContents';
import { RUNS_A_DAY, type RunResult, scoreTiers, type RunsData, type ScoreTier } from '#client/rules/runs/eventRuns';
import type { Run, ScoreGame } from '#client/rules/runs/Run';
import { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';

/** Seconds from the end of a run to its result. */
const GLANCE = 1.2;

/**
 * An event with a small game that is played for points, a few runs a day. Between the runs a panel shows how the player
 * stands. A subclass draws the game in `play`, and says `finish` when it's over.
 */
export abstract class GameActivityView<Code extends GameCode = GameCode> extends ActivityBaseView<Code> {
  override isOpaque = true;
  @child(Node) accessor game_info!: Node;
  @child(GameLabel) accessor lb_best!: GameLabel;
  @child(AttemptsComponent) accessor attempts!: AttemptsComponent;
  @child(GameButton) accessor btn_start!: GameButton;
  @child(GameButton) accessor btn_rewards!: GameButton;
  @child(GameButton) accessor btn_help!: GameButton;
  /** What the scores pay, the lowest first. Like `runs` it is kept while a run goes on for longer than its event. */
  protected tiers: readonly ScoreTier[] = [];
  protected runs: RunsData = { hGrade: 0, score: 0, times: 0, seed: 0 };
  /** While the last blow is still on its way. */
  readonly _gameEndTimeOut = this.needs.timer();
  #run: Run<ScoreGame> | null = null;
  readonly #winnings = new Winnings();

  /** Begins a run with this seed. */
  protected abstract play(seed: number): Run<ScoreGame>;

  /** Shows the game as it lies below the panel. */
  protected abstract rest(): void;

  /** From the start of a run to its result the panel is away. */
  protected get _playing(): boolean {
    return !this.game_info.active;
  }

  protected set _playing(isPlaying: boolean) {
    this.game_info.active = !isPlaying;
  }

  protected get runsLeft(): number {
    return this.info ? Math.max(0, RUNS_A_DAY - this.runs.times) : 0;
  }

  protected override get isBusy(): boolean {
    return this._playing;
  }

  override addEvents(): void {
    super.addEvents();
    this._playing = false;
    // Nobody plays before he has begun.
    this.needs.on(this.game_info, TouchType.Start, (touch: Touch) => touch.keep());
    this.needs.tap(this.btn_help, this.showHelp);
    this.needs.tap(this.btn_start, () => this.startRun());
    this.needs.tap(this.btn_rewards, () => this._openRewardview());
    for (const event of [UIEventType.Open, UIEventType.Close]) this.needs.listen(UIMgr.Ins, event, this.#pause);
    this.needs.add(() => this.#leave());
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this.updateTimes();
    if (!this._playing) this.rest();
  }

  override onDataUpdate(type: Event, data: [code: number]): void {
    this.onDataUpdate1017(type, data);
  }

  onDataUpdate1017(_type: Event, [code]: [code: number]): void {
    if (code === this.code) this.updateTimes();
  }

  updateTimes(): void {
    this.runs = { ...this.runs, ...this.data };
    if (this.info) this.tiers = scoreTiers(this.info.config);
    this.attempts.data = { left: this.runsLeft, most: RUNS_A_DAY };
    this.lb_best.string = this.runs.hGrade ? i18n`最高${this.runs.hGrade}分` : i18n('还没有成绩');
  }

  startRun(): void {
    if (!this.runsLeft) return PopMgr.Ins.show(this.#left);
    this._playing = true;
    this.#run = this.play(this.runs.seed);
  }

  /** It counts from now on, also for somebody who doesn't wait for the result. */
  protected finish(): void {
    this._gameEndTimeOut.later(GLANCE, this.#showResult);
    this.needs.answer(() => this.#handIn(), () => {
      this.stopTimeOut();
      this._playing = false;
    });
  }

  stopTimeOut(): void {
    this._gameEndTimeOut.stop();
  }

  /** The host plays it again, and says what it was worth. */
  #handIn(): void {
    const result: RunResult = { seed: this.runs.seed, record: this.#run!.record };
    this.#run = null;
    this.operate(result);
  }

  /** A run that is left is over: else one could throw away all that go badly. */
  #leave(): void {
    this.#winnings.take();
    if (this.#run?.record) this.#handIn();
    this.#run = null;
  }

  override onCloseTap(): void {
    if (!this.#run?.record) return this.close();
    CommonModule.Ins.showCommonTip({
      commonTips: i18n('现在离开，这一局就按目前的得分结算。'),
      clickCB: ({ type }) => type === TipsAnswer.Confirm && this.close(),
    });
  }

  /** While help or a question lies over the game. */
  #pause(): void {
    if (this.#run) this.#run.isPaused = UIMgr.Ins.isCovered(this);
  }

  override commonOperationHandle(_type: Event, [[request], reply]: [[ActivityRequest], ActivityReply]): void {
    if (request.code !== this.code || !ActivityModule.Ins.takeReply(reply)) return;
    this.#winnings.hold(reply);
    if (!this._gameEndTimeOut.isSet) this.#showResult();
  }

  #showResult(): void {
    if (!this.#winnings.areHeld) return;
    this._playing = false;
    const { score, hGrade } = this.runs;
    UIMgr.Ins.open(ActView337EndView, UILayerType.View, {
      score,
      stars: Math.ceil((this.tiers.filter(([mark]) => mark <= score).length / this.tiers.length) * 3),
      best: hGrade,
      left: this.#left,
      rewards: this.#winnings.items,
      again: this.runsLeft ? () => this.startRun() : null,
    });
    this.#winnings.take(false);
    this.rest();
  }

  get #left(): string {
    const { runsLeft } = this;
    if (!this.info) return i18n('活动已结束');
    return runsLeft ? i18n`今天还剩${runsLeft}次` : i18n('今天的次数用完了，明天再来吧');
  }

  _openRewardview(): void {
    const { hGrade } = this.runs;
    const rows = this.tiers.map(([score, rewards]): RewardShowRowVo => {
      const isReached = hGrade >= score;
      return {
        leftString: i18n`${score}分`,
        rewDataList: rewards.map(([type, code, num]) => ({ type, code, num })),
        rightString: isReached ? '已领取' : '未达成',
        showGetNode: isReached,
      };
    });
    UIMgr.Ins.open(ActRewardShowView, UILayerType.View, rows);
  }
}
