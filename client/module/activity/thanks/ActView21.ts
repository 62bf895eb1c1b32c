import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { PlayerModuleEventType as PlayerEvent } from '#client/core/constant/moduleEvents';
import { PerformType } from '#client/core/constant/platform';
import { BTN_COLOR } from '#client/core/constant/screen';
import { GameHttp } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import { httpParameters } from '#client/core/http/HttpMgr';
import { parseReply } from '#client/core/http/readReply';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig, type Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { listOf } from '#client/module/activity/base/listOf';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { ContentOf } from '#client/rules/activityContents';
import { Node } from '#engine/Node';

const CODE = Activity.UserNameRecharge;
type CheckReply = { code?: number; content?: { bound?: boolean; tmp_account?: boolean } };

const isClaimed = (code: number): boolean => {
  return listOf(ActivityModule.Ins.getData(CODE)?.targeted).includes(code);
};

/** Who leaves his number gets his lantern back when he loses it, and a present at once. */
@RefClass
export class ActView21 extends ActivityBaseView<typeof CODE> {
  override skinName = 'activity/prefabs/views/ActView21';
  override readonly code = CODE;
  @child(ListView) accessor _rewardList!: ListView;
  @child(CommonButtonComponent) accessor _buyBtn!: CommonButtonComponent;
  @child(Node) accessor _lb_finish!: Node;
  _curCfg: ContentOf<typeof CODE>[0] | null = null;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._buyBtn, this._onCliclBuyBtn);
    this.needs.listen(SDKMgr.Ins, SDKMgrEvents.bindPhoneDone, this.clickCallBakc);
    this.needs.listen(PlayerModule.Ins, PlayerEvent.BindPhoneStatusUpdate, this.clickCallBakc);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this._curCfg = this.info?.config[0] ?? null;
    if (!this._curCfg) return;
    this._rewardList.dataProvider = GeneralConfig.convertRewardList(this._curCfg[2]);
    if (!isClaimed(this._curCfg[0]) && SDKMgr.Ins.getPerformConfig(PerformType.BindPhone, true)) this.#check();
    this.#showButton();
  }

  clickCallBakc(): void {
    NoticeMgr.Ins.updateNotice(NoticeType.makeActivityType(CODE), CODE);
    this.#showButton();
  }

  _onCliclBuyBtn(): void {
    if (!this._curCfg) return;
    const [code] = this._curCfg;
    if (isClaimed(code)) MsgUtils.addMidMsg(i18n('已领取'));
    else if (PlayerModule.Ins.hasBindPhone) this.claim({ code, num: 1 });
    else if (['test', 'stable'].includes(AgentConfig.Ins.AGENT_CODE)) MsgUtils.addMidMsg(i18n('绑定成功'));
    else SDKMgr.Ins.sdk.cmd({ type: 'BindPhone' }, (answer) => SDKMgr.Ins.jscb('BindPhone', answer));
  }

  #check(): void {
    const { qvgid, suid, loginExtData } = AgentMgr.Ins;
    const parameters = httpParameters({ action: 'Vrek_checkUserApi', client_id: qvgid, user_id: suid, timestamp: String(loginExtData.timestamp ?? '') });
    GameHttp.Ins.get(HostType.Center, parameters, (error, text) => {
      const reply = error ? null : parseReply<CheckReply>(text);
      // Who can't be asked has said nothing.
      if (reply) PlayerModule.Ins.hasBindPhone = this.#isBound(reply);
    });
  }

  #isBound({ code, content }: CheckReply): boolean {
    if (code !== 0) {
      this.log('获取绑定状态失败:', code);
      return false;
    }
    if (ZoneUtils.Ins.area === ZoneType.JA) return content ? content.bound || !content.tmp_account : false;
    return Boolean(content?.bound);
  }

  #showButton(): void {
    const isDone = this._curCfg !== null && isClaimed(this._curCfg[0]);
    this._lb_finish.active = isDone;
    this._buyBtn.color = isDone ? BTN_COLOR.GRAY : BTN_COLOR.YELLOW;
    this._buyBtn.string = isDone ? i18n('已领取') : PlayerModule.Ins.hasBindPhone ? i18n('领取奖励') : i18n('前往绑定');
  }
}

@RegisterActConfig(CODE)
export class ActConfig21 implements ActConfig {
  view = ActView21;
  moduleInfo = {
    claims(): Claim[] {
      const code = ActivityModule.Ins.getInfo(CODE)?.config[0][0];
      return PlayerModule.Ins.hasBindPhone && code !== undefined && !isClaimed(code) ? [{ values: { code, num: 1 } }] : [];
    },
  };
}
