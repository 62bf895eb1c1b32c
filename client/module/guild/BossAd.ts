import { ConstLO } from '#client/config/ConstLO';
import { ADV_FUNTION_NAME_TO_KEY, PerformType } from '#client/core/constant/platform';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { GuildModule } from '#client/module/guild/GuildModule';
import { Node } from '#engine/Node';

export const BOSS_AD = 'GuildTranscriptChallenge';
/** The main button makes room for the offer. */
const ASIDE = 35;

/** A further challenge for whoever watches something. */
export class BossAd {
  @child(Node) accessor _btn_ad_box!: Node;
  @child(GameButton) accessor _btn_ad!: GameButton;
  @child(GameLabel) accessor _btn_adv_label!: GameLabel;
  @child(GameLabel) accessor _lb_ad1!: GameLabel;
  @child(GameLabel) accessor _lb_ad2!: GameLabel;
  @child(Node) accessor _bottomBtnsLayoutNode!: Node;

  constructor(readonly root: Node) {}

  /** Every second, and when the counters have changed. */
  _updateAdv(): void {
    const isOffered = SDKMgr.Ins.getPerformConfig<number>(PerformType.AdvFunction, 0) === 1;
    this._btn_ad_box.active = isOffered;
    this._bottomBtnsLayoutNode.x = isOffered ? ASIDE : 0;
    if (!isOffered) return;
    const { left, wait } = this;
    const isCooling = wait > 0 && left > 0;
    this._btn_adv_label.string = `(${left}/${this._advMaxTimes})`;
    this._btn_ad.grayEffect.enabled = wait > 0 || left <= 0 || GuildModule.Ins.isLastBossKilled();
    this._lb_ad1.string = left > 0 ? i18n('观看后可获得额外挑战次数') : i18n('今日观看次数已用完');
    this._lb_ad2.node.parent!.opacity = isCooling ? 255 : 0;
    this._lb_ad2.string = isCooling ? i18n`${TimerManager.Ins.getFormatBySecond3(wait)}后可继续观看` : '';
  }

  watch(): void {
    if (GuildModule.Ins.isLastBossKilled()) PopMgr.Ins.show(i18n('所有首领都被打败了'));
    else if (this.left <= 0) PopMgr.Ins.show(i18n('今日次数已用完'));
    else if (this.wait > 0) PopMgr.Ins.show(i18n('正在冷却中，请稍后'));
    else SDKMgr.Ins.playAds({ ad_position: BOSS_AD, ad_key: ADV_FUNTION_NAME_TO_KEY[BOSS_AD] });
  }

  get left(): number {
    return this._advMaxTimes - (GuildModule.Ins.guildTranscriptInfo?.watchedAdNum ?? 0);
  }

  get wait(): number {
    return (GuildModule.Ins.guildTranscriptInfo?.watchAdTime ?? 0) + this._advCd - serverTime();
  }

  get _advMaxTimes(): number {
    return ConstLO.json<[number, number]>('GuildTranscriptAdTimes')![0];
  }

  /** In seconds, between two films. */
  get _advCd(): number {
    return ConstLO.json<[number, number]>('GuildTranscriptAdTimes')![1];
  }
}
