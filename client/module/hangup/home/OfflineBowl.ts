import { ConstLO } from '#client/config/ConstLO';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { child } from '#client/extension/prefab/child';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { EventSubView } from '#client/extension/ui/SubView';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangupPathUtils } from '#client/module/hangup/HangupPathUtils';
import { Node } from '#engine/Node';

/** How full the bowl looks. */
enum Stage {
  Unknown,
  Empty,
  First,
  Half,
  Much,
  Full,
}

const ANIMATIONS: Readonly<Record<Stage, string>> = {
  [Stage.Unknown]: '',
  [Stage.Empty]: '',
  [Stage.First]: 'ui_goupen_01',
  [Stage.Half]: 'ui_goupen_02',
  [Stage.Much]: 'ui_goupen_03',
  [Stage.Full]: 'ui_goupen_03',
};
const HALF = 600;
const MUCH = 1800;

/** The dog's bowl with what gathers while the player is away. */
export class OfflineBowl extends EventSubView {
  @child(GameLabel) accessor lb_reward_cd!: GameLabel;
  @child(GameSpine) accessor sp_icon1!: GameSpine;
  @child(Node) accessor img_bowl!: Node;
  @child(Node) accessor img_icon_full!: Node;
  private _offlineTimer = 0;
  private _iconFlag = Stage.Unknown;

  updateOfflineRewardCD(): void {
    const info = HangUpModule.Ins.hangupInfo;
    const { hangUpLGDt = 0, hangUpLimit = 0 } = info ?? {};
    const elapsed = serverTime() - hangUpLGDt;
    const isFull = info !== null && hangUpLimit < elapsed;
    this.img_icon_full.active = isFull;
    this.#fill(info ? stageOf(elapsed, isFull) : Stage.Unknown);
    if (info) this.lb_reward_cd.string = TimerManager.Ins.getFormatBySecond1(isFull ? hangUpLimit : elapsed);
    if (!info || isFull) this.clearOfflineTimer();
    else this._offlineTimer ||= TimeMgr.Ins.callInterval(1, this.updateOfflineRewardCD, this);
  }

  clearOfflineTimer(): void {
    TimeMgr.Ins.remove(this._offlineTimer);
    this._offlineTimer = 0;
  }

  #fill(stage: Stage): void {
    if (stage === this._iconFlag) return;
    this._iconFlag = stage;
    const animation = ANIMATIONS[stage];
    this.img_bowl.active = !animation;
    this.sp_icon1.source = animation && HangupPathUtils.getPath(`new_spine/ui_goupen_01/${animation}`);
    if (animation) this.sp_icon1.play(animation, true);
  }
}

function stageOf(elapsed: number, isFull: boolean): Stage {
  if (isFull) return Stage.Full;
  if (elapsed >= MUCH) return Stage.Much;
  if (elapsed >= HALF) return Stage.Half;
  return elapsed >= ConstLO.number('HangUpSystemCD') ? Stage.First : Stage.Empty;
}
