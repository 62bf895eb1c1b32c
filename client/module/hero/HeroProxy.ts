import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDefine } from '#client/proxy/define/HeroDefine';
import type { Hero_GameDef_S2C, SClientCost_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type * as Proto from '#client/proxy/proto/HeroProto';

type Growth = { hero: Hero_GameDef_S2C; clientCost: SClientCost_GameDef_S2C };

/** The player's heroes. The caller's first value hears of a growth step, with the hero before and after it. */
@RefClass
export class HeroProxy extends BaseProxy(HeroDefine) {
  static get Ins() {
    return single(this);
  }

  GetHeroInfoRResponse({ heros }: Proto.GetHeroInfoR_Hero_S2C): void {
    HeroModule.Ins.initHeroes(heros);
  }

  GetHeroCommonInfoRResponse({ info }: Proto.GetHeroCommonInfoR_Hero_S2C): void {
    HeroModule.Ins.updateCommonInfo(info);
    HandBookModule.Ins.updatePages(info.handBook);
    HandBookModule.Ins.updateRewards(info.handBookRewards);
  }

  GetHeroLastestInfoRResponse({ heros }: Proto.GetHeroLastestInfoR_Hero_S2C): void {
    HeroModule.Ins.addHeroes(heros);
  }

  HeroInfoPPush({ heros }: Proto.HeroInfoP_Hero_S2C): void {
    HeroModule.Ins.addHeroes(heros);
  }

  GetHeroPutOnInfoRResponse({ heros }: Proto.GetHeroPutOnInfoR_Hero_S2C): void {
    HeroModule.Ins.updateFormation(heros);
  }

  HeroPutOnRResponse({ heros }: Proto.HeroPutOnR_Hero_S2C): void {
    HeroModule.Ins.updateFormation(heros);
  }

  HeroPutDownRResponse({ heros }: Proto.HeroPutDownR_Hero_S2C): void {
    HeroModule.Ins.updateFormation(heros);
  }

  HeroChangeFormationRResponse({ heros }: Proto.HeroChangeFormationR_Hero_S2C): void {
    HeroModule.Ins.updateFormation(heros);
  }

  HeroUpGradeRResponse(reply: Proto.HeroUpGradeR_Hero_S2C, args: unknown[]): void {
    grow(reply, args);
  }

  HeroUpSectionRResponse(reply: Proto.HeroUpSectionR_Hero_S2C, args: unknown[]): void {
    grow(reply, args);
  }

  HeroUpStarRResponse(reply: Proto.HeroUpStarR_Hero_S2C, args: unknown[]): void {
    grow(reply, args);
    NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.Character, reply);
  }

  AwakeHeroRResponse(reply: Proto.AwakeHeroR_Hero_S2C, args: unknown[]): void {
    grow(reply, args);
  }

  HeroRollbackRResponse({ hero, clientReward, clientCost }: Proto.HeroRollbackR_Hero_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost);
    HeroModule.Ins.addHero(hero);
  }

  HeroRollbackPreviewRResponse(reply: Proto.HeroRollbackPreviewR_Hero_S2C, [onPreview]: unknown[]): void {
    if (typeof onPreview === 'function') onPreview(reply);
  }

  HandBookInfoPPush({ pages }: Proto.HandBookInfoP_Hero_S2C): void {
    HandBookModule.Ins.updatePages(pages);
  }

  GetHeroStarHandBookRewardRResponse({ id, clientReward }: Proto.GetHeroStarHandBookRewardR_Hero_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
    HandBookModule.Ins.updateRewards(id);
  }

  GetHeroStarHandBookPointRResponse({ pages }: Proto.GetHeroStarHandBookPointR_Hero_S2C): void {
    HandBookModule.Ins.updatePages(pages);
  }
}

function grow({ hero, clientCost }: Growth, [onGrown]: unknown[]): void {
  const before = HeroModule.Ins.getHero(hero.uuid);
  EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
  HeroModule.Ins.addHero(hero);
  if (typeof onGrown === 'function') onGrown(before, HeroModule.Ins.getHero(hero.uuid));
}
