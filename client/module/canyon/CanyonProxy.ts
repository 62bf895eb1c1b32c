import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { ServerRewardList } from '#client/core/entity/ServerRewardList';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { CanyonEventType } from '#client/module/canyon/CanyonEventType';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { CommonModule } from '#client/module/common/CommonModule';
import { CanyonDefine } from '#client/proxy/define/CanyonDefine';
import type * as Proto from '#client/proxy/proto/CanyonProto';

type State = Proto.GetCanyonInfoR_Canyon_S2C;

/** The journey through the canyon. */
@RefClass
export class CanyonProxy extends BaseProxy(CanyonDefine) {
  static get Ins() {
    return single(this);
  }

  GetCanyonInfoRResponse(reply: State): void {
    take(reply);
  }

  /** The battle comes by itself, and what follows from it when the player has seen it. */
  ChallengeRResponse(): void {}

  DealBattleResultRResponse(reply: State): void {
    take(reply, false);
    CanyonModule.Ins.battleSettled(reply.clientReward);
  }

  SweepRResponse({ canyonInfo, clientReward }: State, [asked]: [{ sweepStageNum?: number }?]): void {
    CanyonModule.Ins.update(canyonInfo);
    const rewards = new ServerRewardList();
    for (const parser of EntityDataParser.Ins.getRewardFromSClientReward(clientReward).parsers) rewards.addParser(parser);
    const settle = (): void => {
      CommonModule.Ins.removeListener(CommonModuleEventType.CloseCommonRewardView, settle, this);
      CanyonProxy.Ins.DealSweepBuffRequest();
    };
    if (rewards.length) {
      const sweepTip = i18n`扫荡结束，共通关${asked?.sweepStageNum ?? 0}关，获得以下奖励`;
      openView('CommonRewardView', UILayerType.View, { entityList: rewards.rewardList, sweepTip });
      CommonModule.Ins.addListener(CommonModuleEventType.CloseCommonRewardView, settle, this);
    } else settle();
    rewards.handleClientReward(false);
    PopMgr.Ins.show(i18n('扫荡成功'));
    CanyonModule.Ins.dispatchEvent(CanyonEventType.SweepRResponse);
  }

  ChooseBuffRResponse(reply: State): void {
    take(reply);
  }

  ReceiveRewardsRResponse(reply: State): void {
    take(reply, false);
    CanyonModule.Ins.showPrizes(reply.clientReward);
  }

  BuyCountRResponse(reply: State): void {
    take(reply);
  }

  EnterIntoRResponse(reply: State): void {
    take(reply);
    CanyonModule.Ins.setOut();
  }

  FixHeroRResponse({ canyonInfo }: State): void {
    CanyonModule.Ins.update(canyonInfo);
  }

  DealSweepBuffRResponse(reply: State): void {
    take(reply);
    CanyonModule.Ins.offerGifts();
  }

  ChooseBuffByOneKeyRResponse(reply: State): void {
    const known = CanyonModule.Ins.buffList.length;
    take(reply);
    openView('CanyonBuffRewardView', UILayerType.View, { gifts: CanyonModule.Ins.buffList.slice(known) });
  }

  PushStageInfoPPush({ stageInfo }: Proto.PushStageInfoP_Canyon_S2C): void {
    CanyonModule.Ins.stageInfo = stageInfo;
  }

  /** The gifts to choose from come with the state of the journey. */
  PushBuffPoolPPush(): void {}
}

function take({ canyonInfo, clientReward, clientCost }: State, shows = true): void {
  EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, shows);
  CanyonModule.Ins.update(canyonInfo);
}
