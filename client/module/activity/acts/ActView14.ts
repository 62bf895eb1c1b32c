import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { GameHttp } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import { httpParameters } from '#client/core/http/HttpMgr';
import { parseReply } from '#client/core/http/readReply';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { CodeResult } from '#client/rules/community';
import { TextInput } from '#engine/TextInput';

/** In seconds, between two requests. */
const LOCK = 3;
const NO_SERVER = '连接不上服务器,请稍后重试';
const MESSAGES: Record<number, string> = {
  [CodeResult.Unknown]: '兑换码不存在或者失效',
  [CodeResult.Done]: '兑换成功',
  [CodeResult.UsedByPlayer]: '已兑换过该兑换码',
  [CodeResult.BatchTaken]: '您已领取过该批次兑换码',
  [CodeResult.TooManyTries]: NO_SERVER,
  5: NO_SERVER,
  [CodeResult.VipTooLow]: 'vip等级不符合',
  7: NO_SERVER,
  [CodeResult.UsedByOther]: '兑换码已使用',
  [CodeResult.Malformed]: '无效兑换码',
};

/** The cloakroom: whoever has the number gets the parcel. */
@RefClass
export class ActView14 extends BasePanel {
  override skinName = 'activity/prefabs/views/ActView14';
  @child(TextInput) accessor _editBox!: TextInput;
  @child(CommonButtonComponent) accessor _btn_ope!: CommonButtonComponent;
  /** Runs while another request would be too early. */
  readonly lockTimer = this.needs.timer();

  override addEvents(): void {
    this.needs.tap(this._btn_ope, this.onbtnTap);
  }

  onbtnTap(): void {
    if (this.lockTimer.isSet) return PopMgr.Ins.show(i18n('请求中，请稍后再试'));
    const text = this._editBox.string;
    if (text === '') return PopMgr.Ins.show(i18n('请输入内容'));
    this._lockBtn();
    const parameters = httpParameters({
      action: 'get_code',
      player_id: String(PlayerModule.Ins.playerInfo?.playerId ?? 0),
      code_id: text.replace(' ', ''),
      platform: AgentConfig.Ins.AGENT_CODE,
      area: String(AgentMgr.Ins.selectServer?.s_id ?? 0),
      user_id: AgentMgr.Ins.suid,
    });
    GameHttp.Ins.get(HostType.ExchangeCode, parameters, (error, reply) => this.#answered(error ? null : parseReply<{ success?: number }>(reply)));
  }

  _lockBtn(): void {
    this.lockTimer.later(LOCK);
  }

  _unlockBtn(): void {
    this.lockTimer.stop();
  }

  /** Who has heard nothing may try again at once, with what he has typed. */
  #answered(reply: { success?: number } | null): void {
    PopMgr.Ins.show(i18n(MESSAGES[reply?.success ?? -1] ?? '兑换失败'));
    if (!this.root?.isValid) return;
    if (reply?.success === undefined) this._unlockBtn();
    else this._editBox.string = '';
  }
}
