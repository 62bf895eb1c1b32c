import { PerformType } from '#client/core/constant/platform';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ChatModule } from '#client/module/chat/ChatModule';
import { MailProxy } from '#client/module/mail/MailProxy';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import type { BaseInfo_GameDef_S2C as BaseInfo } from '#client/proxy/proto/GameDefProto';
import { LONGEST_LETTER } from '#client/rules/mail';
import { TextInput } from '#engine/TextInput';

/** A sheet of paper for another player. */
@RefClass
export class MailPrivateSendPanel extends BasePanel {
  override skinName = 'mail/prefabs/mailPrivateSendPanel';
  override isClickMaskerToClose = false;
  @child(PlayerHeadDataComponent) accessor playerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(TextInput) accessor input!: TextInput;
  @child(GameButton) accessor btn_send!: GameButton;
  data!: BaseInfo;
  #isSending = false;

  override init(): void {
    this.input.maxLength = LONGEST_LETTER;
    this.playerHead.clickHead = false;
  }

  override addEvents(): void {
    this.needs.tap(this.btn_send, this.#send);
  }

  override initRunData(receiver: BaseInfo): void {
    this.data = receiver;
    this.#isSending = false;
    this.playerHead.data = { baseInfo: receiver };
    this.lb_name.string = receiver.name;
  }

  #send(): void {
    const text = this.input.string;
    if (!text) return PopMgr.Ins.show(i18n('请输入内容'));
    if (this.#isSending) return;
    PlayerModule.Ins.checkTextVaild(text, () => {
      this.#isSending = true;
      ChatModule.Ins.sensitiveCheck(text, (error, _passed, checked) => this.#checked(error, checked), []);
    }, PerformType.CheckTextValid);
  }

  /** The text stays until the letter is on its way. */
  #checked(error: string, text: string): void {
    this.#isSending = false;
    if (error) return PopMgr.Ins.show(i18n('请求失败，请重试'));
    const { playerId } = this.data;
    MailProxy.Ins.AddPersonalMailRequest({ playerId, content: JSON.stringify([text]) }, [() => this.#sent()]);
  }

  #sent(): void {
    this.input.string = '';
    this.close();
  }
}
