import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroTransformEventType } from '#client/module/heroTransform/HeroTransformEventType';
import { HeroTransformModule } from '#client/module/heroTransform/HeroTransformModule';
import { TaskModule } from '#client/module/task/TaskModule';
import { TransformHeroDefine } from '#client/proxy/define/TransformHeroDefine';
import { TaskType_Task_Enum } from '#client/proxy/proto/TaskProto';
import type * as Proto from '#client/proxy/proto/TransformHeroProto';

/** Heroes in the transform cabin. The caller's first value hears when it is done. */
@RefClass
export class TransformHeroProxy extends BaseProxy(TransformHeroDefine) {
  static get Ins() {
    return single(this);
  }

  GetTransformHeroInfoRResponse({ infos, tasks }: Proto.GetTransformHeroInfoR_TransformHero_S2C): void {
    HeroTransformModule.Ins.updateTransformInfos(infos);
    TaskModule.Ins.updateTasks(TaskType_Task_Enum.HeroTransform, tasks);
  }

  GetTransformingHeroInfoRResponse({ transformInfo }: Proto.GetTransformingHeroInfoR_TransformHero_S2C, args: unknown[]): void {
    HeroTransformModule.Ins.updateTransformInfo(transformInfo);
    HeroTransformModule.Ins.dispatchEvent(HeroTransformEventType.GetCurTransformHeroInfo, args);
  }

  TransformHeroRResponse({ transformInfo, hero, clientCost }: Proto.TransformHeroR_TransformHero_S2C, args: unknown[]): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    step(transformInfo, hero);
    tell(args);
  }

  TransformHeroPPush({ transformInfo, hero }: Proto.TransformHeroP_TransformHero_S2C): void {
    if (transformInfo.endDt) HeroTransformModule.Ins.updateTransformInfo(transformInfo);
    else step(transformInfo, hero);
    HeroTransformModule.Ins.dispatchEvent(HeroTransformEventType.TransformHeroInfoPush);
  }

  FinishTransformHeroRResponse({ hero }: Proto.FinishTransformHeroR_TransformHero_S2C, args: unknown[]): void {
    HeroModule.Ins.addHero(hero);
    HeroTransformModule.Ins.choose('');
    tell(args, HeroModule.Ins.getHero(hero.uuid));
  }

  ChooseTransformBuffRResponse({ transformInfo }: Proto.ChooseTransformBuffR_TransformHero_S2C, args: unknown[]): void {
    HeroTransformModule.Ins.updateTransformInfo(transformInfo);
    tell(args);
  }

  ResetTransformHeroBuffRResponse({ transformInfo, clientCost }: Proto.ResetTransformHeroBuffR_TransformHero_S2C, args: unknown[]): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    HeroTransformModule.Ins.updateTransformInfo(transformInfo);
    tell(args);
  }

  /** The new time comes as a push. */
  ReduceTransformingTimeByADRResponse({ err }: Proto.ReduceTransformingTimeByADR_TransformHero_S2C): void {
    if (err > 0) this._s.showError(this._m, 16, err);
  }
}

function step(info: Proto.TransformInfo_TransformHero_S2C, hero: Proto.TransformHeroR_TransformHero_S2C['hero']): void {
  const before = HeroTransformModule.Ins.infoOf(info.uuid);
  HeroModule.Ins.addHero(hero);
  HeroTransformModule.Ins.updateTransformInfo(info);
  HeroTransformModule.Ins.dispatchEvent(HeroTransformEventType.FinishTransformHero, before);
}

function tell([onDone]: unknown[], ...values: unknown[]): void {
  if (typeof onDone === 'function') onDone(...values);
}
