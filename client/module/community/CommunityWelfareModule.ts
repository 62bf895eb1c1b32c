import { REWARD_STATUS } from '#client/core/constant/reward';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event } from '#client/module/activity/ActivityModuleEventType';
import { COMMUNITY, isSent, isThere, signInRows } from '#client/module/community/communityData';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';

const { COMMUNITY_WELFARE_ENTRANCE: ENTRANCE, COMMUNITY_WELFARE_SIGN: SIGN } = NoticeType;

/** Says when the community has something for the player: a full cup, or thanks for his first visit. */
@MVCRegister
export class CommunityWelfareModule extends BaseModule {
  static get Ins() {
    return single(this);
  }

  override onEnterGame(): void {
    NoticeMgr.Ins.registerCB(SIGN, () => isThere() && signInRows().some(({ status }) => status === REWARD_STATUS.AVAILABLE), this, Module.Mail);
    NoticeMgr.Ins.registerCB(ENTRANCE, () => isThere() && !isSent(Mail.EMailTypeCommunityWelfare1), this, Module.Mail);
    NoticeMgr.Ins.setChildType(ENTRANCE, SIGN);
    this.needs.listen(ActivityModule.Ins, Event.DATA_UPDATE, this.#changed);
  }

  #changed(_type: Event, [code]: [code: number]): void {
    if (code === COMMUNITY) { for (const notice of [SIGN, ENTRANCE]) NoticeMgr.Ins.updateNotice(notice); }
  }
}
