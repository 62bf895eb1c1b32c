import { ConstLO } from '#client/config/ConstLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import type { Draft } from '#client/module/activity/races/ActView34Item';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { announced, type Trailer } from '#client/rules/races';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const POSTERS = 'activity/new_ui/34';
/** Of the poster, and how much of it is painted at least and at most. */
const [WIDTH, LEAST, MOST] = [624, 0.24, 0.92];

/** The poster of what comes next is still being painted: the nearer the day, the more colour. */
@RefClass
export class ActView34 extends ActivityBaseView {
  override skinName = 'activity/prefabs/views/ActView34';
  override code: number = Activity.ActivityPreview;
  @child(GameSprite) accessor bg_img!: GameSprite;
  @child(GameSprite) accessor img_sketch!: GameSprite;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor lb_sketch!: GameLabel;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(ListView) accessor rewardList!: ListView;
  @child(ListView) accessor list_drafts!: ListView<Draft>;
  /** The part that has its colours, its ragged edge, and the painter. */
  @child(Node) accessor gp_paint!: Node;
  @child(Node) accessor gp_title!: Node;
  @child(Node) accessor img_edge!: Node;
  @child(Node) accessor gp_painter!: Node;
  readonly title_Arr = [i18n('宝箱派对'), i18n('竞速狂欢'), i18n('招募盛宴')];
  /** Which of those to come the player looks at: the next one, unless he says otherwise. */
  #chosen = 0;

  override initRunData(params?: { activityCode?: number }): void {
    super.initRunData(params);
    this.#chosen = 0;
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tapItem(this.list_drafts, (_node, index) => {
      this.#chosen = index;
      this.updateView();
    });
    this.needs.every(1, this.updateLb);
  }

  override removeEvents(): void {
    stopTweens(this);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this.updaNew(this.updateActPreBtn());
    this.list_drafts.dataProvider = this.#trailer[4].map((_kind, turn) => {
      const { kind } = this.#turn(turn);
      const days = Math.floor((this.#turn(turn).until - this.#now) / DAY_SECONDS);
      return { poster: `${POSTERS}/${this.#trailer[4][kind]![0]}`, name: this.title_Arr[kind]!, days, isChosen: turn === this.#chosen, isNext: turn === 0 };
    });
    this.updateLb();
  }

  /** Shows what is announced so many days from now. */
  updaNew(days: number): void {
    const { kind } = announced(this.#trailer, this.#now, days);
    const [picture, rewards] = this.#trailer[4][kind]!;
    this.bg_img.source = `${POSTERS}/${picture}`;
    this.img_sketch.source = `${POSTERS}/${picture}_sketch`;
    this.lb_title.string = this.lb_sketch.string = this.title_Arr[kind]!;
    this.rewardList.dataProvider = GeneralConfig.convertRewardList(rewards);
    const share = 1 - (this.#turn(this.#chosen).until - this.#now) / (this.#trailer[1] * DAY_SECONDS);
    stopTweens(this);
    this.painted = 0;
    this.img_edge.active = this.gp_painter.active = !this.#chosen;
    if (!this.#chosen) tween<ActView34>(this).to(0.9, { painted: LEAST + (MOST - LEAST) * Math.max(0, share) }, easing.quadOut).start();
  }

  /** How much of the poster has its colours. */
  get painted(): number {
    return this.gp_paint.width / WIDTH;
  }

  set painted(share: number) {
    this.gp_paint.width = this.gp_title.width = WIDTH * share;
    this.img_edge.x = WIDTH * (share - 0.5) - this.img_edge.width / 2;
    this.gp_painter.x = Math.min(WIDTH * (share - 0.5) + 60, WIDTH / 2 - 100);
  }

  /** In days from now. */
  private updateActPreBtn(): number {
    return this.#chosen * this.#trailer[1];
  }

  private updateLb(): void {
    const left = this.#turn(this.#chosen).until - this.#now;
    this.lb_time.string = TimerManager.Ins.getFormatBySecond2(left);
    // The next one has begun.
    if (left === this.#trailer[1] * DAY_SECONDS) this.updateView();
  }

  #turn(turn: number) {
    return announced(this.#trailer, this.#now, turn * this.#trailer[1]);
  }

  get #now(): number {
    return TimerManager.Ins.getServerTime();
  }

  get #trailer(): Trailer {
    return ConstLO.json<Trailer>('ActivityTrailer')!;
  }
}

@RegisterActConfig(Activity.ActivityPreview)
export class ActConfig34 implements ActConfig {
  view = ActView34;
  fillsScreen = true;
}
