import { AgentMgr } from '#client/core/agent/AgentMgr';
import { GameMgr } from '#client/core/manager/GameMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { shell } from '#client/extension/shell/shell';
import { clock } from '#client/extension/time/clock';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { hasCommunityWeb } from '#client/module/common/communityWeb';

const hasLounge = (): boolean => ZoneUtils.Ins.area === ZoneType.KR && Boolean(shell.settings.pages?.naver);

/** Outlives the panel: opening it again is no way around the pause. */
class LastTry {
  static get Ins() {
    return single(this);
  }
  /** In ms. */
  time = 0;
}

/** Says when the chosen server opens. The player tries again, or closes it and chooses another one. */
@RefClass
export class WaitServerOpenPanel extends BasePanel {
  override skinName = 'login/prefabs/view/login/waitServerOpenPanel';
  override isClickMaskerToClose = false;
  @child(GameLabel) accessor lb_content!: GameLabel;
  @child(GameLabel) accessor lb_tips!: GameLabel;
  @child(GameButton) accessor btn_retry!: GameButton;
  @child(GameButton) accessor btn_img!: GameButton;
  /** Seconds between two tries. */
  _cd = 5;
  readonly #countdown = this.needs.timer();

  static get _lastTapTime(): number {
    return LastTry.Ins.time;
  }

  static set _lastTapTime(time: number) {
    LastTry.Ins.time = time;
  }

  override init(): void {
    this.#showHint(0);
  }

  override initRunData(): void {
    const opening = new Date(GameMgr.Ins.changeLocalTime(AgentMgr.Ins.serverOpenInfo.openTime) * 1000);
    const [month, day] = [opening.getMonth() + 1, opening.getDate()];
    this.lb_content.string = i18n`${opening.getFullYear()}年${month}月${day}日${opening.getHours()}点`;
    this.btn_img.node.active = hasLounge() || hasCommunityWeb();
  }

  override addEvents(): void {
    this.needs.tap(this.btn_retry, this._onBtnRetryTap);
    this.needs.tap(this.btn_img, this._onGo);
    let seconds = this.#mayTry ? 0 : this._cd - Math.floor(this.#sinceLastTry / 1000);
    this.#showHint(seconds);
    if (seconds <= 0) return;
    this.#countdown.every(1, () => {
      this.#showHint(--seconds);
      if (seconds <= 0) this.#countdown.stop();
    });
  }

  _onBtnRetryTap(): void {
    if (!this.#mayTry) return PopMgr.Ins.show(i18n('点击频繁， 请稍后重试'));
    AgentMgr.Ins.getServerList();
    WaitServerOpenPanel._lastTapTime = clock.now();
    this.close();
  }

  _onGo(): void {
    if (hasLounge()) SDKMgr.Ins.sdk.openURL(shell.settings.pages!.naver!);
    else named('CommonModule')?.goToCommunityWeb();
  }

  get #sinceLastTry(): number {
    return clock.now() - WaitServerOpenPanel._lastTapTime;
  }

  get #mayTry(): boolean {
    return this.#sinceLastTry > this._cd * 1000;
  }

  #showHint(seconds: number): void {
    this.lb_tips.string = seconds > 0 ? i18n`进入游戏失败，请稍后重试(${seconds}秒)` : i18n('点击空白区域进入游戏');
  }
}
