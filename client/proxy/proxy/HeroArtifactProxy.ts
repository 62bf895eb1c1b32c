/*
 * Passes the server's lists of toys to `HeroArtifactModule`. The answer to the first question sets
 * the list up through `initArtifacts`; pushes and the answers to putting on and taking off go
 * through `updateArtifacts` instead.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroArtifactDefine } from '#client/proxy/define/HeroArtifactDefine';
import type * as Proto from '#client/proxy/proto/HeroArtifactProto';
import { BaseProxy } from '#client/proxy/proxy/BaseProxy';

/** The toys. */
@RefClass
export class HeroArtifactProxy extends BaseProxy(HeroArtifactDefine) {
  static get Ins() { return single(this); }

  GetHeroArtifactInfoRResponse({ heroArtifactList }: Proto.GetHeroArtifactInfoR_HeroArtifact_S2C): void {
    HeroArtifactModule.Ins.initArtifacts(heroArtifactList);
  }

  HeroArtifactInfoPPush({ heroArtifactList }: Proto.HeroArtifactInfoP_HeroArtifact_S2C): void {
    HeroArtifactModule.Ins.updateArtifacts(heroArtifactList);
  }

  PutOnHeroArtifactRResponse({ heroArtifactList }: Proto.PutOnHeroArtifactR_HeroArtifact_S2C): void {
    HeroArtifactModule.Ins.updateArtifacts(heroArtifactList);
    // Sent after the update, so that whoever listens finds the new list in the module and not the
    // old one.
    HeroArtifactModule.Ins.dispatchEvent(HeroArtifactEventType.ArtifactPutOnAndDown);
  }

  /**
   * The same event as for putting on: a listener can't tell from its type which of the two has
   * happened, and has to look at the toys.
   */
  PutDownHeroArtifactRResponse({ heroArtifactList }: Proto.PutDownHeroArtifactR_HeroArtifact_S2C): void {
    HeroArtifactModule.Ins.updateArtifacts(heroArtifactList);
    HeroArtifactModule.Ins.dispatchEvent(HeroArtifactEventType.ArtifactPutOnAndDown);
  }
}
