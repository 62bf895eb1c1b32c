import { LoginStageType } from '#client/core/agent/LoginStageType';
import { PerformType } from '#client/core/constant/platform';
import { LoadingProcessTips } from '#client/core/constant/screen';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { Node } from '#engine/Node';

/** How full the bar is when a stage is over. */
const PROGRESS: Partial<Record<LoginStageType, number>> = {
  [LoginStageType.InitGame]: 0.1,
  [LoginStageType.DoLogin]: 0.2,
  [LoginStageType.DoRegister]: 0.2,
  [LoginStageType.StartLogin]: 0.35,
  [LoginStageType.CollectLoginServer]: 0.5,
  [LoginStageType.PreLoadGameRes]: 0.6,
  [LoginStageType.LoadConfig]: 0.85,
  [LoginStageType.GetGameData]: 1,
};

/** A screen with a bar that says how far the login has come. */
export abstract class LoadingBarView extends BaseView {
  @child(Node) accessor loadingBarInfo!: Node;
  @child(Node) accessor bar!: Node;
  @child(GameLabel) accessor percentText!: GameLabel;
  @child(GameLabel) accessor tipText!: GameLabel;
  _progress = 0;
  /** Of the full bar. */
  _initWidth = 0;
  /** Where the bar is going, and in how many seconds it is there. */
  _toEndProgress = 0.1;
  _toEndTime = 0;
  _completeDelayTime = 0.5;

  override init(): void {
    this._initWidth = this.bar.width;
    this.updateProcessBar(0);
  }

  startProgress(): void {
    UpdateMgr.Ins.addLateUpdateHandler(this);
    this.needs.add(() => UpdateMgr.Ins.removeLateUpdateHandler(this));
  }

  stopProgress(): void {
    this.percentText.node.opacity = 0;
    UpdateMgr.Ins.removeLateUpdateHandler(this);
  }

  onLateUpdate(seconds: number): void {
    if (this._toEndTime <= 0) return;
    const part = Math.min(1, seconds / this._toEndTime);
    this._toEndTime -= seconds;
    this.updateProcessBar(this._progress + (this._toEndProgress - this._progress) * part);
  }

  updateProcessBar(value: number): void {
    this._progress = Math.min(1, value);
    this.percentText.node.opacity = 255;
    this.bar.width = this._progress * this._initWidth;
    this.percentText.string = `${Math.floor(this._progress * 100)}%`;
  }

  updateProcessTip(stage: LoginStageType): void {
    const tip = LoadingProcessTips[stage];
    if (tip) this.tipText.string = i18n(tip);
    this._toEndProgress = Math.max(this._progress, PROGRESS[stage] ?? 0);
    this._toEndTime = this._completeDelayTime;
  }

  protected showBar(): void {
    this.loadingBarInfo.active = !SDKMgr.Ins.getPerformConfig(PerformType.isShenhe, 0);
  }
}
