import { ADV_FUNTION_NAME_TO_KEY, PerformType, type ADV_FUNTION_NAME } from '#client/core/constant/platform';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { Node } from '#engine/Node';

/** An advertisement that adds to the reward. Who owns its place hears when it has been watched. */
export interface RewardAdConfig {
  advWatchMaxTimes: number;
  /** Seconds between two. */
  advWatchCd: number;
  ad_position: ADV_FUNTION_NAME;
  /** The source text beside the button. */
  advTipsTxt: string;
  getCurAdvWatchTimes(): number;
  /** By the server's clock, in seconds. */
  getLastWatchAdvDt(): number;
}

/** The offer below the rewards. */
export class RewardAd {
  @child(Node) accessor btn_ad_box!: Node;
  @child(GameButton) accessor btn_ad!: GameButton;
  @child(GameLabel) accessor btn_adv_label!: GameLabel;
  @child(GameLabel) accessor lb_ad1!: GameLabel;
  @child(GameLabel) accessor lb_ad2!: GameLabel;
  config: RewardAdConfig | undefined;

  constructor(readonly root: Node) {}

  /** Every second, and when the counters have changed. */
  update(): void {
    const { config } = this;
    const isOffered = config !== undefined && SDKMgr.Ins.getPerformConfig<number>(PerformType.AdvFunction, 0) === 1 && this.#left > 0;
    this.btn_ad_box.active = isOffered;
    if (!isOffered) return;
    const wait = this.#wait;
    this.btn_adv_label.string = `(${this.#left}/${config.advWatchMaxTimes})`;
    this.btn_ad.grayEffect.enabled = wait > 0;
    this.lb_ad1.string = i18n(config.advTipsTxt);
    this.lb_ad2.string = wait > 0 ? i18n`${TimerManager.Ins.getFormatBySecond3(wait)}后可继续观看` : '';
  }

  watch(): void {
    const { config } = this;
    if (!config) return;
    if (this.#left <= 0) PopMgr.Ins.show(i18n('今日次数已用完'));
    else if (this.#wait > 0) PopMgr.Ins.show(i18n('正在冷却中，请稍后'));
    else SDKMgr.Ins.playAds({ ad_position: config.ad_position, ad_key: ADV_FUNTION_NAME_TO_KEY[config.ad_position] });
  }

  get #left(): number {
    return this.config!.advWatchMaxTimes - this.config!.getCurAdvWatchTimes();
  }

  get #wait(): number {
    return this.config!.getLastWatchAdvDt() + this.config!.advWatchCd - serverTime();
  }
}
