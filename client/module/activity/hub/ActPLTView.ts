/*
 * Shows the poster of one entrance with its effect and the time left, and leads on to an activity
 * there. initRunData stores the entrance and target before anything else, because the countdown
 * and the button read them later.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { showTimeLeft } from '#client/module/activity/base/showTimeLeft';

type Poster = { entrance: number; effect: string; jumpCode: number };

/** Invites to a festival, once a day. */
@RefClass
export class ActPLTView extends BasePanel {
  override skinName = 'activity/prefabs/views/ActPLTView';
  @child(GameButton) accessor btn_go!: GameButton;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(GameSpine) accessor sp_main!: GameSpine;
  private entrance = 0;
  private jumpCode = 0;
  private readonly timer = this.needs.timer();

  override initRunData({ entrance, effect, jumpCode }: Poster): void {
    Object.assign(this, { entrance, jumpCode });
    // Belongs to one showing: each initRunData starts with a fresh flag and a fresh listener, set
    // before play so that no event is missed.
    let hasLoop = false;
    // It enters once; from its first event on it repeats.
    this.sp_main.setEventListener((track, { data }) => {
      if (hasLoop || !data.name) return;
      hasLoop = true;
      // With the first named event at 1.5 seconds, later rounds start from 1.5 and skip the entry
      // before it.
      track.animationStart = track.time;
    });
    this.sp_main.source = `ext_ui/activity/texiao/${effect}/${effect}`;
    this.sp_main.play(effect, true);
    showTimeLeft(this.timer, this.lb_time, () => ActivityModule.Ins.getEntranceEndDt(this.entrance));
  }

  override addEvents(): void {
    this.needs.tap(this.btn_go, this._onBtnGoTap);
  }

  override removeEvents(): void {
    this.sp_main.setEventListener(null);
  }

  _onBtnGoTap(): void {
    this.close();
    const activities = ActivityModule.Ins.getActivityImgByEntrance(this.entrance);
    // A target that isn't listed gives way to the first activity of the entrance; with none at
    // all, the panel just closes.
    const { id } = activities.find((each) => each.id === this.jumpCode) ?? activities[0] ?? {};
    if (id !== undefined) ActivityModule.Ins.openViewByCode(id);
  }
}
