import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroDermaLO } from '#client/config/lo/HeroDermaLO';
import { HeroHandbookLO } from '#client/config/lo/HeroHandbookLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroStarHandbookLO } from '#client/config/lo/HeroStarHandbookLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { MagicalType_Magical_Enum } from '#client/proxy/proto/MagicalProto';
import { nextStar } from '#client/rules/heroGrowth';
import { MAGICAL_STARS, STAR_COLOR } from '#client/rules/magical';

/** What a star of an entry is worth, and the row that shows it. */
export type BookStage = { readonly code: number; readonly star: number; readonly points: number };
/** Stages that the player has reached, and those whose points he has collected. */
export type BookPage = { reached: number; claimed: number };

/** An entry stands for a family: its stars are stages, counted from 1. What has no stars has a single stage. */
type Chapter = {
  families(): number[];
  stages(family: number): BookStage[];
  /** `star` counts where it isn't part of the code. */
  placeOf(code: number, star: number): readonly [family: number, stage: number];
};

const CHAPTERS: { readonly [kind: number]: Chapter } = {
  [Kind.EEntityTypeHero]: {
    families: () => [...HeroHandbookLO.store.getKeys()],
    stages: (family) =>
      chain(HeroHandbookLO.get(family)?.code, nextStar)
        .map((code) => ({ code, star: HeroLO.get(code)!.initStar, points: HeroLO.get(code)!.starPoint })),
    placeOf: (code) => [HeroLO.get(code)!.subType, HeroLO.get(code)!.initStar],
  },
  [Kind.EEntityTypeHeroArtifact]: {
    families: () => HeroArtifactLO.store.getValues().filter(({ sectionLevel, isShow }) => sectionLevel === 1 && isShow === 1).map(({ subType }) => subType),
    stages: (family) =>
      chain(
        HeroArtifactLO.store.find(({ subType, sectionLevel }) => subType === family && sectionLevel === 1)?.code,
        (code) => HeroArtifactLO.get(code)!.nextCode,
      ).map((code) => ({ code, star: HeroArtifactLO.get(code)!.sectionLevel, points: HeroArtifactLO.get(code)!.starPoint })),
    placeOf: (code) => [HeroArtifactLO.get(code)!.subType, HeroArtifactLO.get(code)!.sectionLevel],
  },
  [Kind.EEntityTypeMagical]: {
    families: () => MagicalLO.store.getValues().filter(({ type }) => type === MagicalType_Magical_Enum.Normal).map(({ code }) => code),
    stages(code) {
      const magical = MagicalLO.get(code);
      if (magical?.type !== MagicalType_Magical_Enum.Normal) return [];
      const stars = magical.color >= STAR_COLOR ? MAGICAL_STARS : 0;
      return Array.from({ length: 1 + stars }, (_, star) => ({ code, star, points: magical.starPoint }));
    },
    placeOf: (code, star) => [code, 1 + star],
  },
  [Kind.EEntityTypeDerma]: skins(HeroDermaLO),
  [Kind.EEntityTypeSummonerDerma]: skins(SummonerDermaLO),
};

function skins(table: typeof HeroDermaLO | typeof SummonerDermaLO): Chapter {
  return {
    families: () => [...table.store.getKeys()],
    stages(code) {
      const skin = table.get(code);
      return skin ? [{ code, star: 0, points: skin.starPoint }] : [];
    },
    placeOf: (code) => [code, 1],
  };
}

function chain(first: number | undefined, next: (code: number) => number | null): number[] {
  const codes: number[] = [];
  for (let code: number | null = first ?? null; code; code = next(code)) codes.push(code);
  return codes;
}

/** What the hand book lists of a kind. */
export function bookFamilies(kind: number): number[] {
  return CHAPTERS[kind]?.families() ?? [];
}

/** In order; none for what the hand book doesn't list. */
export function bookStages(kind: number, family: number): BookStage[] {
  return CHAPTERS[kind]?.stages(family) ?? [];
}

/** Where something belongs, and the stage that it has reached. */
export function bookPlace(kind: number, code: number, star = 0): readonly [family: number, stage: number] {
  return CHAPTERS[kind]?.placeOf(code, star) ?? [code, 1];
}

/** What the collected stages of an entry are worth together. */
export function bookPoints(kind: number, family: number, claimed: number): number {
  return bookStages(kind, family).slice(0, claimed).reduce((sum, { points }) => sum + points, 0);
}

/** How many rewards a score has earned. */
export function earnedRewards(score: number): number {
  return HeroStarHandbookLO.store.getValues().filter(({ starPoint }) => starPoint <= score).length;
}
