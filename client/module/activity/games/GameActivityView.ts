import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import type { ActivityModuleEventType as Event, ActivityReply, ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { ActRewardShowView } from '#client/module/activity/games/ActRewardShowView';
import { ActView337EndView } from '#client/module/activity/games/ActView337EndView';
import type { RewardShowRowVo } from '#client/module/activity/games/RewardShowRowVo';
import { AttemptsComponent } from '#client/pieces/item/AttemptsComponent';
import { RUNS_A_DAY, type RunResult, type RunsData } from '#client/rules/runs/eventRuns';
import type { Run, ScoreGame } from '#client/rules/runs/Run';
import { Node } from '#engine/Node';

export type ScoreTier = readonly [score: number, rewards: readonly RewardTriple[]];

/**
 * An event with a small game that is played for points, a few runs a day. Between the runs a panel shows how the player
 * stands. A subclass draws the game in `play`, and says `finish` when it's over.
 */
export abstract class GameActivityView extends ActivityBaseView {
  override isOpaque = true;
  @child(Node) accessor game_info!: Node;
  @child(GameLabel) accessor lb_best!: GameLabel;
  @child(AttemptsComponent) accessor attempts!: AttemptsComponent;
  @child(GameButton) accessor btn_start!: GameButton;
  @child(GameButton) accessor btn_rewards!: GameButton;
  @child(GameButton) accessor btn_help!: GameButton;

  /** Begins a run with this seed. */
  protected abstract play(seed: number): void;

  /** What the scores pay, the lowest first: the second element of the activity's config, unless the subclass has it otherwise. */
  protected get tiers(): readonly ScoreTier[] {
    const rows = (this.info?.config?.[1] ?? []) as [score: number, place: number, rewards: RewardTriple[]][];
    return rows.map(([score, , rewards]) => [score, rewards]);
  }

  protected get runs(): RunsData {
    return { hGrade: 0, score: 0, times: 0, seed: 0, ...this.data };
  }

  protected get runsLeft(): number {
    return Math.max(0, RUNS_A_DAY - this.runs.times);
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_help, this.showHelp);
    this.needs.tap(this.btn_start, () => this.startRun());
    this.needs.tap(this.btn_rewards, () => this._openRewardview());
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this.game_info.active = true;
    this.updateTimes();
  }

  override onDataUpdate(type: Event, data: [code: number]): void {
    this.onDataUpdate1017(type, data);
  }

  onDataUpdate1017(_type: Event, [code]: [code: number]): void {
    if (code === this.code) this.updateTimes();
  }

  updateTimes(): void {
    this.attempts.data = { left: this.runsLeft, most: RUNS_A_DAY };
    this.lb_best.string = this.runs.hGrade ? i18n`最高${this.runs.hGrade}分` : i18n('还没有成绩');
  }

  startRun(): void {
    if (!this.runsLeft) return PopMgr.Ins.show(i18n('今天的次数用完了，明天再来吧'));
    this.game_info.active = false;
    this.play(this.runs.seed);
  }

  /** The host plays it again, and says what it was worth. */
  protected finish(run: Run<ScoreGame>): void {
    const result: RunResult = { seed: this.runs.seed, record: run.record };
    this.needs.answer(() => this.operate(result), () => (this.game_info.active = true));
  }

  override commonOperationHandle(_type: Event, [[request], reply]: [[ActivityRequest], ActivityReply]): void {
    if (request.code !== this.code || !ActivityModule.Ins.takeReply(reply)) return;
    this.game_info.active = true;
    const { score, hGrade } = this.runs;
    const stars = Math.ceil((this.tiers.filter(([mark]) => mark <= score).length / this.tiers.length) * 3);
    EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, reply.clientCost, false);
    UIMgr.Ins.open(ActView337EndView, UILayerType.View, {
      score,
      stars,
      best: hGrade,
      runsLeft: this.runsLeft,
      rewards: [...reply.clientReward?.items ?? []],
      again: () => this.startRun(),
    });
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
