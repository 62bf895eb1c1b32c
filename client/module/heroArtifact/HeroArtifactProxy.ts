import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroArtifactDefine } from '#client/proxy/define/HeroArtifactDefine';
import type * as Proto from '#client/proxy/proto/HeroArtifactProto';

/** The toys. */
@RefClass
export class HeroArtifactProxy extends BaseProxy(HeroArtifactDefine) {
  static get Ins() {
    return single(this);
  }

  GetHeroArtifactInfoRResponse({ heroArtifactList }: Proto.GetHeroArtifactInfoR_HeroArtifact_S2C): void {
    HeroArtifactModule.Ins.initArtifacts(heroArtifactList);
  }

  HeroArtifactInfoPPush({ heroArtifactList }: Proto.HeroArtifactInfoP_HeroArtifact_S2C): void {
    HeroArtifactModule.Ins.updateArtifacts(heroArtifactList);
  }

  PutOnHeroArtifactRResponse({ heroArtifactList }: Proto.PutOnHeroArtifactR_HeroArtifact_S2C): void {
    HeroArtifactModule.Ins.updateArtifacts(heroArtifactList);
    HeroArtifactModule.Ins.dispatchEvent(HeroArtifactEventType.ArtifactPutOnAndDown);
  }

  PutDownHeroArtifactRResponse({ heroArtifactList }: Proto.PutDownHeroArtifactR_HeroArtifact_S2C): void {
    HeroArtifactModule.Ins.updateArtifacts(heroArtifactList);
    HeroArtifactModule.Ins.dispatchEvent(HeroArtifactEventType.ArtifactPutOnAndDown);
  }

  UpGradeHeroArtifactRResponse(reply: Proto.UpGradeHeroArtifactR_HeroArtifact_S2C): void {
    pay(reply);
    HeroArtifactModule.Ins.dispatchEvent(HeroArtifactEventType.ToyUpGrade, [reply]);
  }

  UpSectionHeroArtifactRResponse(reply: Proto.UpSectionHeroArtifactR_HeroArtifact_S2C): void {
    HeroArtifactModule.Ins.updateArtifacts(reply.heroArtifactList);
    HeroArtifactModule.Ins.dispatchEvent(HeroArtifactEventType.ToyUpSection, [reply]);
  }

  /** The caller's first value hears with the toy. */
  UpStarHeroArtifactRResponse(reply: Proto.UpStarHeroArtifactR_HeroArtifact_S2C, [onDone]: unknown[]): void {
    pay(reply);
    if (typeof onDone === 'function') onDone(reply.heroArtifactList[0]);
  }

  HeroArtifactRollbackPreviewRResponse(reply: Proto.HeroArtifactRollbackPreviewR_HeroArtifact_S2C): void {
    HeroArtifactModule.Ins.dispatchEvent(HeroArtifactEventType.ToyResetPre, reply);
  }

  HeroArtifactRollbackRResponse({ heroArtifactList, clientReward, clientCost }: Proto.HeroArtifactRollbackR_HeroArtifact_S2C): void {
    HeroArtifactModule.Ins.updateArtifacts(heroArtifactList);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, true, null, { isReturn: true });
    HeroArtifactModule.Ins.dispatchEvent(HeroArtifactEventType.ToyResetSuccsee);
  }

  ActivateHeroArtifactHandbookRResponse({ pages }: Proto.ActivateHeroArtifactHandbookR_HeroArtifact_S2C): void {
    HandBookModule.Ins.updatePages(pages);
  }
}

function pay({ heroArtifactList, clientCost }: Pick<Proto.UpStarHeroArtifactR_HeroArtifact_S2C, 'heroArtifactList' | 'clientCost'>): void {
  EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
  HeroArtifactModule.Ins.updateArtifacts(heroArtifactList);
}
