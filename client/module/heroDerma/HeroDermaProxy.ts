import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDermaModule } from '#client/module/heroDerma/HeroDermaModule';
import { HeroDermaDefine } from '#client/proxy/define/HeroDermaDefine';
import type * as Proto from '#client/proxy/proto/HeroDermaProto';

/** The skins of the heroes. */
@RefClass
export class HeroDermaProxy extends BaseProxy(HeroDermaDefine) {
  static get Ins() {
    return single(this);
  }

  GetDermaInfosRResponse({ dermas }: Proto.GetDermaInfosR_HeroDerma_S2C): void {
    HeroDermaModule.Ins.addDermas(dermas);
  }

  DermaInfoPPush({ dermas }: Proto.DermaInfoP_HeroDerma_S2C): void {
    HeroDermaModule.Ins.addDermas(dermas, true);
  }

  ActiveDermaRResponse({ derma, hero, clientCost }: Proto.ActiveDermaR_HeroDerma_S2C, [onDone]: unknown[]): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    HeroModule.Ins.addHero(hero);
    HeroDermaModule.Ins.addDermas([derma], true);
    if (typeof onDone === 'function') onDone();
  }

  PutOnDermaRResponse({ hero }: Proto.PutOnDermaR_HeroDerma_S2C): void {
    HeroModule.Ins.addHero(hero);
  }

  PutDownDermaRResponse({ hero }: Proto.PutDownDermaR_HeroDerma_S2C): void {
    HeroModule.Ins.addHero(hero);
  }

  ActivateDermaHandbookRResponse({ pages }: Proto.ActivateDermaHandbookR_HeroDerma_S2C): void {
    HandBookModule.Ins.updatePages(pages);
  }
}
