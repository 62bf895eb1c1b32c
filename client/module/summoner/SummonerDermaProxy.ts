import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerSkinModule } from '#client/module/summoner/SummonerSkinModule';
import { SummonerDermaDefine } from '#client/proxy/define/SummonerDermaDefine';
import type * as Proto from '#client/proxy/proto/SummonerDermaProto';

/** The skins of the summoner. */
@RefClass
export class SummonerDermaProxy extends BaseProxy(SummonerDermaDefine) {
  static get Ins() {
    return single(this);
  }

  GetSummonerDermasRResponse({ codes }: Proto.GetSummonerDermasR_SummonerDerma_S2C): void {
    SummonerSkinModule.Ins.initSkins(codes);
  }

  ActiveSummonerDermaRResponse({ code, info, clientCost }: Proto.ActiveSummonerDermaR_SummonerDerma_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    SummonerModule.Ins.updateInfo(info);
    SummonerSkinModule.Ins.addSkin(code);
  }

  PutOnSummonerDermaRResponse({ info }: Proto.PutOnSummonerDermaR_SummonerDerma_S2C): void {
    SummonerModule.Ins.updateInfo(info);
    SummonerSkinModule.Ins.announcePutOn();
  }

  ActivateSummonerDermaHandbookRResponse({ pages }: Proto.ActivateSummonerDermaHandbookR_SummonerDerma_S2C): void {
    HandBookModule.Ins.updatePages(pages);
  }
}
