import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { welcomeBack } from '#client/module/hangup/offline/welcomeBack';
import { receiveLoot, receiveReward } from '#client/module/hangup/receiveReward';
import { HangUpSystemDefine } from '#client/proxy/define/HangUpSystemDefine';
import type * as Proto from '#client/proxy/proto/HangUpSystemProto';

/** The campaign. */
@RefClass
export class HangUpSystemProxy extends BaseProxy(HangUpSystemDefine) {
  static get Ins() {
    return single(this);
  }

  constructor() {
    super();
    this.hearRefusals('DealBattleResultR');
  }

  GetHangUpSystemInfoRResponse({ challengeInfo }: Proto.GetHangUpSystemInfoR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateChallengeInfo(challengeInfo);
    HangUpModule.Ins.goOn();
  }

  GetHangUpInfoRResponse({ hangUpInfo }: Proto.GetHangUpInfoR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateHangupInfo(hangUpInfo);
  }

  PushHangUpInfoPPush({ hangUpInfo }: Proto.PushHangUpInfoP_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateHangupInfo(hangUpInfo);
  }

  /** The first argument hears when the bowl is empty; the second says that the player has looked at it already. */
  GetHangUpRewardsRResponse({ hangUpInfo, clientReward }: Proto.GetHangUpRewardsR_HangUpSystem_S2C, [taken, wasSeen]: unknown[]): void {
    HangUpModule.Ins.updateHangupInfo(hangUpInfo);
    (taken as (() => void) | undefined)?.();
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null, !wasSeen);
  }

  GetADHangUpRewardsRResponse({ hangUpInfo, clientReward }: Proto.GetADHangUpRewardsR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateHangupInfo(hangUpInfo);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  /** The player has nothing to mend in a battle that the server doesn't accept: it isn't shown to him. */
  DealBattleResultRResponse(reply: Proto.DealBattleResultR_HangUpSystem_S2C): void {
    if (reply.err > 0) return HangUpModule.Ins.onBattleRefused();
    const { sectionId, round } = HangUpModule.Ins.challengeInfo!;
    const wasShown = HangUpModule.Ins.isBossBattle(sectionId, round);
    HangUpModule.Ins.onBattleDealt(reply);
    if (wasShown || reply.challengeInfo.sectionId !== sectionId) receiveReward(reply.clientReward);
    else if (reply.clientReward) receiveLoot(reply.clientReward);
  }

  DealOfflineHangUpRResponse(reply: Proto.DealOfflineHangUpR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateChallengeInfo(reply.challengeInfo);
    welcomeBack(reply);
  }

  GetAchievementRewardsRResponse({ challengeInfo, clientReward }: Proto.GetAchievementRewardsR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateChallengeInfo(challengeInfo);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  UseTurretRResponse({ challengeInfo, clientCost }: Proto.UseTurretR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateChallengeInfo(challengeInfo);
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
  }

  RequestStartTurretRResponse(reply: Proto.RequestStartTurretR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateTurretInfo(reply);
  }

  ChangeEmojiRResponse({ emoji }: Proto.ChangeEmojiR_HangUpSystem_S2C): void {
    if (HangUpModule.Ins.hangupInfo) HangUpModule.Ins.hangupInfo.emoji = emoji;
    HangUpModule.Ins.onChangedEmoji();
    HangUpModule.Ins.dispatchEvent(HangUpModuleEventType.EmojiChanged);
    MsgUtils.addMidMsg(i18n(emoji ? '使用成功' : '卸下成功'));
  }

  ActivateEmojiRResponse({ activatedEmoji }: Proto.ActivateEmojiR_HangUpSystem_S2C): void {
    HangUpModule.Ins.onUpdateActivityEmoji(activatedEmoji);
  }
}
