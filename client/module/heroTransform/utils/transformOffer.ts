import type { HeroTransformLO } from '#client/config/lo/HeroTransformLO';
import type { Hero } from '#client/module/hero/types/Hero';
import type { TransformInfo_TransformHero_S2C as TransformInfo } from '#client/proxy/proto/TransformHeroProto';
import { isBreakThrough, nextTransform, transformStages } from '#client/rules/heroTransform';

/** What the big button of the cabin does next, with its source text. */
export type TransformOffer = { act: 'choose' | 'buff' | 'hurry' | 'charge' | 'wash' | 'finish'; text: string };

export function transformOffer(hero: Hero | null, info: TransformInfo | null): TransformOffer {
  if (!hero || !info) return { act: 'choose', text: '选择宠物' };
  if (info.endDt) return { act: 'hurry', text: '加 速' };
  if (waitingStage(info)) return { act: 'buff', text: '挑选本领' };
  const step = nextTransform(info.transformLevel);
  if (!step) return { act: 'finish', text: '出舱亮相' };
  return isBreakThrough(step) ? { act: 'wash', text: '开始改造' } : { act: 'charge', text: '充 电' };
}

/** The first stage, from 1 on, after which nothing was chosen yet; 0 if there is none. */
export function waitingStage({ transformLevel, buffs }: TransformInfo): number {
  for (let stage = 1; stage <= transformStages(transformLevel); stage++) if (!buffs[stage - 1]) return stage;
  return 0;
}

/** What a step adds to those before it. */
export function gainsOf(step: HeroTransformLO, before: HeroTransformLO | null): { type: number; gain: number }[] {
  const had = new Map(before?.attr ?? []);
  return (step.attr ?? []).map(([type, value]) => ({ type, gain: value - (had.get(type) ?? 0) })).filter(({ gain }) => gain > 0);
}
