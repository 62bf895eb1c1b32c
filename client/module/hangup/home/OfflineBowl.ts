/*
 * Shows how long offline rewards have been gathering, as a time label and as a bowl that looks
 * fuller by stages. Each second and on every InfoUpdate, updateOfflineRewardCD works out the
 * elapsed time, stageOf turns it into a stage, and #fill changes the display only if the stage is
 * a new one.
 */
import { ConstLO } from '#client/config/ConstLO';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { SubView } from '#client/extension/ui/SubView';
import { HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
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

/**
 * Much and Full share an animation; what tells them apart is img_icon_full.
 */
const ANIMATIONS: Readonly<Record<Stage, string>> = {
  [Stage.Unknown]: '',
  [Stage.Empty]: '',
  [Stage.First]: 'ui_goupen_01',
  [Stage.Half]: 'ui_goupen_02',
  [Stage.Much]: 'ui_goupen_03',
  [Stage.Full]: 'ui_goupen_03',
};
/**
 * Both thresholds are in seconds, like the elapsed time: ten minutes and thirty minutes.
 */
const HALF = 600;
const MUCH = 1800;

/** The dog's bowl with what gathers while the player is away. */
export class OfflineBowl extends SubView {
  @child(GameLabel) accessor lb_reward_cd!: GameLabel;
  @child(GameSpine) accessor sp_icon1!: GameSpine;
  @child(Node) accessor img_bowl!: Node;
  @child(Node) accessor img_icon_full!: Node;
  private _iconFlag = Stage.Unknown;

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.root.getComponent(GameButton)!, () => openView('HangupOfflineRewardView'));
    needs.listen(HangUpModule.Ins, Event.InfoUpdate, this.updateOfflineRewardCD);
    needs.every(1, this.updateOfflineRewardCD);
    this.updateOfflineRewardCD();
  }

  updateOfflineRewardCD(): void {
    const info = HangUpModule.Ins.hangupInfo;
    const { hangUpLGDt = 0, hangUpLimit = 0 } = info ?? {};
    const elapsed = serverTime() - hangUpLGDt;
    // Full only once the limit is passed: with a limit of 7200, 7200 seconds is not yet full and
    // 7201 is, after which the label stays at 7200. The check for null keeps the zero defaults
    // from counting as a full bowl.
    const isFull = info !== null && hangUpLimit < elapsed;
    this.img_icon_full.active = isFull;
    this.#fill(info ? stageOf(elapsed, isFull) : Stage.Unknown);
    if (info) this.lb_reward_cd.string = TimerManager.Ins.getFormatBySecond1(isFull ? hangUpLimit : elapsed);
  }

  #fill(stage: Stage): void {
    // The update runs every second; without this return the looping animation would be started
    // over each time.
    if (stage === this._iconFlag) return;
    this._iconFlag = stage;
    const animation = ANIMATIONS[stage];
    this.img_bowl.active = !animation;
    this.sp_icon1.source = animation && HangupPathUtils.getPath(`new_spine/ui_goupen_01/${animation}`);
    if (animation) this.sp_icon1.play(animation, true);
  }
}

/**
 * Tested from the highest stage down, so the first match wins: 900 seconds gives Half, 1800 gives
 * Much. Being full comes before the thresholds, so a limit below HALF still leads to Full.
 */
function stageOf(elapsed: number, isFull: boolean): Stage {
  if (isFull) return Stage.Full;
  if (elapsed >= MUCH) return Stage.Much;
  if (elapsed >= HALF) return Stage.Half;
  return elapsed >= ConstLO.number('HangUpSystemCD') ? Stage.First : Stage.Empty;
}
