/*
 * Runs the resource update and shows how it goes. Opening it fills in placeholders and starts
 * RGMgr with the current resource version; from then on the view only reacts to the manager's
 * events, which bring the text, the percentage and the size to show. A failure leaves the screen
 * standing with its retry button, which hands the work back to the manager.
 */
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { updateText } from '#client/core/hotUpdate/RGLanguageText';
import { RGEventType, RGMgr } from '#client/core/manager/RGMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { LoginMgr } from '#client/module/login/LoginMgr';
import { logoPicture } from '#client/module/login/logo';
import { SplashScreenView } from '#client/module/login/views/SplashScreenView';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { Node } from '#engine/Node';

/** Updates an app before the login. Only the new version leads on from here. */
@RefClass
export class RGView extends BaseView {
  override skinName = 'login/prefabs/view/rg/RGView';
  @child(Node) accessor updateGroup!: Node;
  @child(commonProgressBar) accessor updateProgressBar!: commonProgressBar;
  @child(GameLabel) accessor percentText!: GameLabel;
  @child(GameLabel) accessor sizeText!: GameLabel;
  @child(GameLabel) accessor updateInfo!: GameLabel;
  @child(GameLabel) accessor cur_version_lb!: GameLabel;
  @child(GameButton) accessor retryBtn!: GameButton;
  @child(GameLabel) accessor Label!: GameLabel;
  @child(GameSprite) accessor sp_logo!: GameSprite;
  /** Runs along the bar for as long as files arrive. */
  @child(GameSpine) accessor runner!: GameSpine;

  override init(): void {
    this.Label.string = updateText('重试');
    this.sp_logo.source = logoPicture();
  }

  override initRunData(): void {
    LoginMgr.Ins.watch.rest();
    // The splash screen may still cover this view, which takes LoginView's place as the first
    // screen here.
    SplashScreenView.end();
    const { packageVer, resourceVer } = AgentConfig.Ins;
    this.updateInfo.string = updateText('检查中. . .');
    // Package and resource version in one label, so 1.2 and 34 read "1.2_34".
    this.cur_version_lb.string = `${packageVer}_${resourceVer}`;
    this.#showProgress(0, '---');
    this.updateGroup.active = true;
    // Comes last so that whatever the update reports replaces the placeholders above instead of
    // being overwritten by them.
    RGMgr.Ins?.startUpdate(resourceVer);
  }

  override addEvents(): void {
    const manager = RGMgr.Ins;
    // The manager can be missing, and then there is nothing to listen to or to retry.
    if (!manager) return;
    this.needs.listen(manager, RGEventType.RGFail, this._onFail);
    this.needs.listen(manager, RGEventType.RGSuccess, this._onSuccess);
    this.needs.listen(manager, RGEventType.RGProgression, this._onProgression);
    this.needs.tap(this.retryBtn, () => manager._retry());
  }

  _onFail(_type: RGEventType, [text]: [string]): void {
    this.updateInfo.string = text;
    // Swaps the running animation for another loop, as nothing arrives any more. The next progress
    // event after a retry sets it running again.
    this.runner.play('daiji', true);
  }

  _onSuccess(_type: RGEventType, [text]: [string]): void {
    // Only the message changes; bar and figures keep their last state.
    this.updateInfo.string = text;
  }

  /**
   * The percentage runs from 0 to 100, not from 0 to 1; the size arrives as finished text.
   */
  _onProgression(_type: RGEventType, [percent, size]: [number, string]): void {
    this.updateInfo.string = updateText('正在获取中...');
    this.#showProgress(percent, size);
    this.runner.play('paobu', true);
  }

  #showProgress(percent: number, size: string): void {
    const { updateProgressBar: bar, runner } = this;
    // The bar takes a fraction, so 25 percent becomes 0.25.
    bar.curValue = percent / 100;
    // Measured from the middle of the bar. At a width of 600, 0 percent gives -300, 25 percent
    // gives (0.25 - 0.5) * 600 = -150, and 100 percent gives 300.
    runner.node.x = (percent / 100 - 0.5) * bar.node.width;
    this.percentText.string = `${percent}%`;
    this.sizeText.string = size;
  }
}
