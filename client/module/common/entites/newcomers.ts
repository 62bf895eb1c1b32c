import { HeroLO } from '#client/config/lo/HeroLO';
import { named } from '#client/extension/basecore/RefDecorator';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

/** Where somebody new introduces himself. Rewards wait behind them. */
export const INTRODUCTIONS = ['HeroGetView', 'toyGetView'] as const;

/** `name` tells one from another: all heroes of a family are one. */
export type Newcomer = { code: number; name: string; view: (typeof INTRODUCTIONS)[number] };

/** Heroes of families that the player hasn't had yet come in person, and so do the toys that are worth it. */
export function newcomersAmong(rewards: readonly { type: number; code: number }[]): Newcomer[] {
  const codesOf = (kind: number): number[] => rewards.filter(({ type }) => type === kind).map(({ code }) => code);
  const heroes = HeroModule.Ins.getHeroInfoRequestDone ? codesOf(EEntityType_Common_Enum.EEntityTypeHero) : [];
  const toys = codesOf(EEntityType_Common_Enum.EEntityTypeHeroArtifact).filter((code) => named('HeroArtifactModule')?.isWorthShowing(code));
  return [
    ...heroes.filter((code) => !HeroModule.Ins.hasHeroBySubType(familyOf(code))).map((code): Newcomer => ({
      code,
      name: `hero ${familyOf(code)}`,
      view: 'HeroGetView',
    })),
    ...toys.map((code): Newcomer => ({ code, name: `toy ${code}`, view: 'toyGetView' })),
  ];
}

const familyOf = (hero: number): number => HeroLO.get(hero)?.subType ?? 0;
