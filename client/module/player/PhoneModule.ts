import { PlayerModuleEventType as Event } from '#client/core/constant/moduleEvents';
import type { UploadAvatarStatus } from '#client/core/constant/platform';
import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { BaseModule } from '#client/extension/module/BaseModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import type * as Proto from '#client/proxy/proto/PlayerInfoProto';

/** What whoever has asked for a card gave along. */
type Context = any[];

type Events = {
  [Event.ExpUpdate]: [];
  [Event.LevelUp]: [];
  [Event.VipExpUpdate]: [];
  [Event.VipLevelUpdate]: [];
  [Event.PlayerInfoUpdate]: [];
  [Event.PlayerFightUpdate]: [];
  [Event.OnNewDayPush]: [];
  [Event.BindPhoneStatusUpdate]: [];
  [Event.BindPhoneQualificationUpdate]: [];
  [Event.uploadPhotoStatusUpdate]: [status: UploadAvatarStatus];
  [Event.LevelUpRewardPush]: [push: Proto.LevelUpRewardP_PlayerInfo_S2C];
  [Event.onPublicPlayerInfoR]: [card: Proto.PublicPlayerInfo_PlayerInfo_S2C, ...context: Context];
  [Event.onGetPublicPlayerDetailInfoR]: [card: Proto.PublicPlayerDetailInfo_PlayerInfo_S2C, ...context: Context];
  [Event.GetBasePlayerInfoRResponse]: Context;
  [Event.onMutilPublicPlayerInfoR]: Context;
  [Event.onGetPublicPlayerMasterInfoR]: Context;
  [Event.onGetPublicPlayerMastersRResponse]: Context;
  [Event.onGetPublicPlayerPetInfoR]: Context;
};

/** The part of the player's module that knows of his phone: whether it is bound, and what binding it would bring. */
export abstract class PhoneModule extends BaseModule<Events> {
  private _hasBindPhone = false;
  private _hasBindPhoneQualification = false;
  private _bindPhoneQConfig: Proto.GetBindPhoneCheckInfoR_PlayerInfo_S2C | null = null;
  private _cacheBindPhone = '';
  /** In seconds: who may not bind a phone yet may do so later. */
  private readonly _checkBindPhoneTime = 300;
  private readonly _checkBindPhoneQualificationSchel = this.needs.timer();

  get hasBindPhone(): boolean {
    return this._hasBindPhone;
  }

  set hasBindPhone(bound: boolean) {
    this._hasBindPhone = bound;
    this.dispatchEvent(Event.BindPhoneStatusUpdate);
    NoticeMgr.Ins.updateNotice(NoticeType.BindPhone1);
  }

  get hasBindPhoneQualification(): boolean {
    return this._hasBindPhoneQualification;
  }

  get bindPhoneRewards() {
    return this._bindPhoneQConfig?.rewards ?? [];
  }

  /** The number that is being bound: the player may leave the screen to read the message with the code. */
  set cacheBindPhone(phone: string) {
    this._cacheBindPhone = phone;
  }

  get cacheBindPhone(): string {
    return this._cacheBindPhone;
  }

  checkBindPhoneQualificationByServerData(reply: Proto.GetBindPhoneCheckInfoR_PlayerInfo_S2C): void {
    this._bindPhoneQConfig = reply;
    this._hasBindPhoneQualification = reply.qualified;
    this.hasBindPhone = reply.hasBindPhone;
    this.dispatchEvent(Event.BindPhoneQualificationUpdate);
    if (reply.qualified || reply.hasBindPhone) this.forgetPhoneCheck();
  }

  _checkBindPhoneQulificationRedNode(): boolean {
    return !this.hasBindPhone && this.hasBindPhoneQualification;
  }

  /** Asks the server while the deployment offers to bind phones. */
  protected checkPhone(): void {
    if (!SDKMgr.Ins.getPerformConfig(PerformType.BindPhoneKefu, '')) return;
    const ask = (): void => PlayerInfoProxy.Ins.GetBindPhoneCheckInfoRequest({});
    this._checkBindPhoneQualificationSchel.every(this._checkBindPhoneTime, ask);
    ask();
  }

  protected forgetPhoneCheck(): void {
    this._checkBindPhoneQualificationSchel.stop();
  }

  protected forgetPhoneQualification(): void {
    this.forgetPhoneCheck();
    this._bindPhoneQConfig = null;
    this._hasBindPhoneQualification = false;
  }
}
