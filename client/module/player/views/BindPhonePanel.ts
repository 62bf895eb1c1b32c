import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { isPhoneNumber } from '#client/rules/player';
import { TextInput } from '#engine/TextInput';

/** In seconds, between one message with a code and the next. */
const CODE_INTERVAL = 60;

/** Binds the player's phone: the code that comes to it proves that it is his. */
@RefClass
export class BindPhonePanel extends BasePanel {
  override skinName = 'player/prefabs/view/bindPhonePanel';
  override isClickMaskerToClose = false;
  @child(TextInput) accessor et_name!: TextInput;
  @child(TextInput) accessor et_phone!: TextInput;
  @child(TextInput) accessor et_code!: TextInput;
  @child(CommonButtonComponent) accessor btn_sendCode!: CommonButtonComponent;
  @child(GameButton) accessor btn_bind!: GameButton;
  @child(ListView) accessor list_rewards!: ListView;
  /** Seconds until another code can be asked for. */
  #wait = 0;

  override addEvents(): void {
    this.needs.tap(this.btn_sendCode, this.#sendCode);
    this.needs.tap(this.btn_bind, this.#bind);
    this.needs.every(1, () => this.#countDown(this.#wait - 1));
  }

  override updateView(): void {
    this.et_phone.string = PlayerModule.Ins.cacheBindPhone;
    this.list_rewards.dataProvider = [...PlayerModule.Ins.bindPhoneRewards];
  }

  #sendCode(): void {
    const phone = this.et_phone.string.trim();
    if (this.#wait > 0) return;
    if (!isPhoneNumber(phone)) return PopMgr.Ins.show(i18n('请输入手机号'));
    PlayerModule.Ins.cacheBindPhone = phone;
    PlayerInfoProxy.Ins.GetBindPhoneCheckInfoRequest({ phone });
    this.#countDown(CODE_INTERVAL);
  }

  #countDown(seconds: number): void {
    this.#wait = Math.max(0, seconds);
    this.btn_sendCode.string = this.#wait ? i18n`${this.#wait}秒` : i18n('获取验证码');
    this.btn_sendCode.grayEffect.enabled = this.#wait > 0;
  }

  #bind(): void {
    const [name, phone, code] = [this.et_name, this.et_phone, this.et_code].map((input) => input.string.trim()) as [string, string, string];
    if (!name) PopMgr.Ins.show(i18n('请输入姓名'));
    else if (!isPhoneNumber(phone)) PopMgr.Ins.show(i18n('请输入手机号'));
    else if (!code) PopMgr.Ins.show(i18n('请输入验证码'));
    else PlayerInfoProxy.Ins.SureBindPhoneSuccessRequest({ name, phone, code });
  }
}
