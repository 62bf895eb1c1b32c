import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ClassUtils } from '#client/extension/basecore/ClassUtils';
import { named } from '#client/extension/basecore/RefDecorator';
import { ModuleMgr } from '#client/extension/module/ModuleMgr';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleMgr } from '#client/module/battle/BattleMgr';

/** Features that developers find in the page beside the framework, as far as they are there. */
const FEATURES = ['CommonModule', 'NoticeMgr', 'GMModule', 'GuideModule', 'BattleEffectPool', 'NodeObjectFactory'] as const;

/** Puts them into the page, where the platform allows it. */
export function openDebugRegistry(): void {
  if (!SDKMgr.Ins.getPerformConfig(PerformType.DebugOpen, 0)) return;
  for (const type of [UIMgr, ModuleMgr, TimeMgr, BattleMgr]) addDebug(ClassUtils.getClassName(type), type.Ins);
  addDebug('ClassUtils', ClassUtils);
  for (const name of FEATURES) addDebug(name, named(name));
}

export function addDebug(name: string, thing: unknown): void {
  const page = globalThis as { debug?: Record<string, unknown> };
  (page.debug ??= {})[name] = thing;
}
