/*
 * Takes what the server answers or pushes about the campaign and hands it on. Progress, hang-up
 * state, turret and emoji go to `HangUpModule`, while rewards and costs go to `EntityDataParser`.
 * Where a reply brings both, the module is updated first and the goods are booked after it. The
 * handlers hold nothing back for themselves, so what they have received is to be looked for in
 * those two.
 */
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { i18n } from '#client/core/i18n/i18n';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangUpSystemDefine } from '#client/proxy/define/HangUpSystemDefine';
import type * as Proto from '#client/proxy/proto/HangUpSystemProto';
import { BaseProxy } from '#client/proxy/proxy/BaseProxy';

/** The campaign. */
@RefClass
export class HangUpSystemProxy extends BaseProxy(HangUpSystemDefine) {
  static get Ins() { return single(this); }

  GetHangUpSystemInfoRResponse({ challengeInfo }: Proto.GetHangUpSystemInfoR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateChallengeInfo(challengeInfo);
  }

  GetHangUpInfoRResponse({ hangUpInfo }: Proto.GetHangUpInfoR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateHangupInfo(hangUpInfo);
  }

  /**
   * Comes unasked, but replaces the same state as the answer above, so the two may arrive in
   * either order and the later one counts.
   */
  PushHangUpInfoPPush({ hangUpInfo }: Proto.PushHangUpInfoP_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateHangupInfo(hangUpInfo);
  }

  GetHangUpRewardsRResponse({ hangUpInfo, clientReward }: Proto.GetHangUpRewardsR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateHangupInfo(hangUpInfo);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  GetADHangUpRewardsRResponse({ hangUpInfo, clientReward }: Proto.GetADHangUpRewardsR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateHangupInfo(hangUpInfo);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  DealBattleResultRResponse({ challengeInfo, clientReward }: Proto.DealBattleResultR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateChallengeInfo(challengeInfo);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  DealOfflineHangUpRResponse({ challengeInfo, clientReward }: Proto.DealOfflineHangUpR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateChallengeInfo(challengeInfo);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  GetAchievementRewardsRResponse({ challengeInfo, clientReward }: Proto.GetAchievementRewardsR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateChallengeInfo(challengeInfo);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  /**
   * The only reply here that costs something: null stands in the place of the reward, and the cost
   * goes second.
   */
  UseTurretRResponse({ challengeInfo, clientCost }: Proto.UseTurretR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateChallengeInfo(challengeInfo);
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
  }

  /**
   * The whole reply is passed on, `err` and all, not a single field of it.
   */
  RequestStartTurretRResponse(reply: Proto.RequestStartTurretR_HangUpSystem_S2C): void {
    HangUpModule.Ins.updateTurretInfo(reply);
  }

  ChangeEmojiRResponse({ emoji }: Proto.ChangeEmojiR_HangUpSystem_S2C): void {
    // Before the hang-up info has come there is nothing to write the emoji into. It is then
    // dropped here, but the event and the message below still follow.
    if (HangUpModule.Ins.hangupInfo) HangUpModule.Ins.hangupInfo.emoji = emoji;
    HangUpModule.Ins.dispatchEvent(HangUpModuleEventType.EmojiChanged);
    // An emoji of 0 means that it was taken off, so the player reads 卸下成功; any other number gives
    // 使用成功.
    MsgUtils.addMidMsg(i18n(emoji ? '使用成功' : '卸下成功'));
  }

  ActivateEmojiRResponse({ activatedEmoji }: Proto.ActivateEmojiR_HangUpSystem_S2C): void {
    HangUpModule.Ins.onUpdateActivityEmoji(activatedEmoji);
  }
}
