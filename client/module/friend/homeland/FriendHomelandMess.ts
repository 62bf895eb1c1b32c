import { ConstLO } from '#client/config/ConstLO';
import { serverTime } from '#client/core/manager/TimerManager';
import type { List } from '#client/extension/basecore/List';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { cleanHome } from '#client/module/friend/cleanHome';
import { FriendEventType as Event } from '#client/module/friend/FriendEventType';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { FriendHomelandDishes } from '#client/module/friend/homeland/FriendHomelandDishes';
import type { DisturbInfoFriendS2CVo } from '#client/module/friend/types/FriendViewType';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { Disturb_Friend_C2S, FriendDisturbType_Friend_Enum as Mess, GetDisturbInfo_Friend_C2S } from '#client/proxy/proto/FriendProto';
import { HAM, MOST_MESS } from '#client/rules/friend';
import { escapeMarkup } from '#engine/text/markup';

type TroubleEff = { spine: GameSpine; arrive: string; messy: string; clean: string };

const SWEEPING = 2.5;

/** What visitors have left behind in a home, and what one can do about it, or add to it. */
export abstract class FriendHomelandMess extends FriendHomelandDishes {
  /** Seconds between two. */
  static readonly DisturbCD = 2;

  @child(CommonButtonComponent) accessor trouble_btn!: CommonButtonComponent;
  @child(GameButton) accessor touch_to_clean!: GameButton;
  @child(commonProgressBar) accessor environment_pro_bar!: commonProgressBar;
  @child(GameLabel) accessor lb_environment!: GameLabel;
  @child(GameSpine) accessor ui_cj_eff!: GameSpine;
  @child(GameSpine) accessor ui_cj2_eff!: GameSpine;
  @child(GameSpine) accessor ui_jiayuan_eff!: GameSpine;
  @child(GameSpine) accessor ui_ljt_eff!: GameSpine;
  protected troubleEffStore!: Record<Mess, TroubleEff>;

  override init(): void {
    super.init();
    this.troubleEffStore = {
      [Mess.Sofa]: { spine: this.ui_cj_eff, arrive: 'ui_cj', messy: 'ui_cj3', clean: 'ui_cj5_xf' },
      [Mess.Wall]: { spine: this.ui_cj2_eff, arrive: 'ui_cj2', messy: 'ui_cj4', clean: 'ui_cj5_xf2' },
      [Mess.Floor]: { spine: this.ui_jiayuan_eff, arrive: 'ui_jiayuan', messy: 'ui_jiayuan2', clean: 'ui_jiayuan3_ql' },
      [Mess.Wall2]: { spine: this.ui_ljt_eff, arrive: 'ui_ljt', messy: 'ui_ljt2', clean: 'ui_ljt_qj' },
    };
  }

  protected watchMess(): void {
    this.needs.tap(this.trouble_btn, this._onTroubleBtnTouchEndHandler);
    this.needs.tap(this.touch_to_clean, this._onTouchToCleanHandler);
    this.needs.listen(FriendModule.Ins, Event.DisturbInfoUpdate, (_type, [playerId]) => {
      this._updateTroubleInfo();
      if (playerId === this.params.playerId) this._updateTrouble();
      FriendModule.Ins.handleCacheDisturbOrClientReward(true);
    });
    this.needs.listen(FriendModule.Ins, Event.DisturbRResponse, (_type, [playerId, kind]) => {
      if (playerId !== this.params.playerId) return;
      this.#redraw();
      this._playTroubleEff(kind);
    });
    this.needs.listen(FriendModule.Ins, Event.ClearHomeRResponse, (_type, [playerId, cleared]) => {
      // The own home can be cleaned from others, where nothing of it is seen.
      if (playerId !== this.params.playerId) return void this.needs.nextFrame(() => FriendModule.Ins.handleCacheDisturbOrClientReward(true));
      this.#redraw();
      this._playClearTroubleEff(cleared);
    });
  }

  /** What waits for its effect is booked, whether or not it was seen to the end. */
  protected restMess(): void {
    for (const { spine } of Object.values(this.troubleEffStore)) spine.setCompleteListener(null);
    FriendModule.Ins.handleCacheDisturbOrClientReward(false);
  }

  protected _initTrouble(): void {
    for (const { spine } of Object.values(this.troubleEffStore)) {
      spine.setCompleteListener(null);
      spine.node.opacity = 0;
    }
    this.#showEnvironment(0);
    this.touch_to_clean.node.active = false;
    const request = new GetDisturbInfo_Friend_C2S({ playerId: this.params.playerId });
    FriendProxy.Ins.GetDisturbInfoRequest(request, [request]);
  }

  get #mess(): DisturbInfoFriendS2CVo | null {
    return FriendModule.Ins.getDisturbInfoByPlayerId(this.params.playerId);
  }

  #redraw(): void {
    this._updateTroubleInfo();
    this._updateTrouble();
  }

  _updateTroubleInfo(): void {
    this.#showEnvironment(this.#mess?.disturbInfo?.enviromentHp ?? 0);
  }

  #showEnvironment(value: number): void {
    const most = ConstLO.number('FriendEnviromentHpMax');
    this.environment_pro_bar.init(value, most);
    this.lb_environment.string = `${value}/${most}`;
  }

  _updateTrouble(): void {
    const kinds = this.#mess?.beDisturbFlagDic;
    this.touch_to_clean.node.active = (kinds?.length ?? 0) > 0;
    for (const [kind, { spine, messy }] of Object.entries(this.troubleEffStore)) {
      const isThere = kinds?.contains(Number(kind) as Mess) === true;
      spine.node.opacity = isThere ? 255 : 0;
      if (isThere) this.#play(spine, messy, true);
    }
  }

  #play(spine: GameSpine, action: string, loop = false, speed = 1): void {
    spine.timeScale = speed;
    spine.play(action, loop, !loop);
  }

  _playTroubleEff(kind: Mess | 0): void {
    const effect = kind ? this.troubleEffStore[kind] : undefined;
    if (!effect) return;
    const { spine, arrive, messy } = effect;
    spine.node.opacity = 255;
    spine.timeScale = 1;
    spine.playThen(arrive, () => {
      this.#play(spine, messy, true);
      FriendModule.Ins.handleCacheDisturbOrClientReward(true);
    });
  }

  /** One after the other, the last one first. */
  _playClearTroubleEff(kinds: List<Mess>): void {
    const effect = this.troubleEffStore[kinds.pop()!] as TroubleEff | undefined;
    if (!effect) return;
    const { spine, clean } = effect;
    spine.node.opacity = 255;
    spine.timeScale = SWEEPING;
    spine.playThen(clean, () => {
      spine.node.opacity = 0;
      FriendModule.Ins.handleCacheDisturbOrClientReward(true);
      this._playClearTroubleEff(kinds);
    });
  }

  _onTroubleBtnTouchEndHandler(): void {
    if (this.isOwnHome) return PopMgr.Ins.show(i18n('不能捣乱自己的家园'));
    const mess = this.#mess;
    if (!mess) return;
    if (mess.beDisturbFlagDic.length >= MOST_MESS) return PopMgr.Ins.show(i18n`该家园已被破坏${MOST_MESS}次,无法继续破坏`);
    if (mess.disturbInfo?.enviromentHp === 0) return PopMgr.Ins.show(i18n('TA环境度为零，无法捣乱'));
    const pause = serverTime() - FriendModule.Ins.lastDisturb;
    if (pause < FriendHomelandMess.DisturbCD) return PopMgr.Ins.show(i18n('捣乱过于频繁，请稍后再捣乱'));
    const cost = ConstLO.number('FriendDisturbUsePower');
    if (!FriendModule.Ins.isPowerEnough(cost)) return;
    const { playerId } = this.params;
    CommonModule.Ins.showCommonTip({
      source: 'ToCleanTips',
      cb: true,
      cost: [[...HAM, cost]],
      costTips: (price) => i18n`花费${price}，对${escapeMarkup(this.own_name_lb.string)}家园进行捣乱吗？`,
      clickCB: ({ type }) => {
        if (type !== TipsAnswer.Confirm) return;
        const request = new Disturb_Friend_C2S({ playerId });
        FriendProxy.Ins.DisturbRequest(request, [request]);
        FriendModule.Ins.lastDisturb = serverTime();
      },
    });
  }

  _onTouchToCleanHandler(): void {
    const mess = this.#mess?.beDisturbFlagDic;
    if (!mess?.length) return;
    const cost = ConstLO.number('FriendClearHomeUsePower');
    if (!FriendModule.Ins.isPowerEnough(cost)) return;
    if (this.isOwnHome) return cleanHome();
    if (mess.getValues().every((visitor) => visitor === this.ownId)) return PopMgr.Ins.show(i18n('无法清理修复被您捣乱的家园'));
    const { playerId } = this.params;
    FriendProxy.Ins.ClearHomeRequest({ playerId }, [playerId]);
  }
}
