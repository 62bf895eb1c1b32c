import { HeroLO } from '#client/config/lo/HeroLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { HeroProfessionType_Hero_Enum } from '#client/proxy/proto/HeroProto';
import { bookStages, type BookPage } from '#client/rules/handBook';

/** In the order in which the cards stand. */
export enum HandBookItemState {
  CanCollect,
  Collected,
  NotOwned,
}

/** A card of the hand book. It shows the star whose points wait, or the last one that was collected. */
export type HandBookEntry = {
  /** `EEntityType_Common_Enum` */
  type: number;
  family: number;
  /** The row of that star. */
  code: number;
  /** The player has had it at least once. */
  get: boolean;
  handBookState: HandBookItemState;
  color: number;
  /** Of heroes only. */
  profession?: HeroProfessionType_Hero_Enum;
  starLevel: number;
  hasStars: boolean;
  starPoint: number;
  /** Of so many stars the points have been collected. */
  claimed: number;
};

export function entryOf(type: number, family: number, { reached, claimed }: BookPage): HandBookEntry {
  const stages = bookStages(type, family);
  const shown = reached > claimed ? claimed : Math.max(0, claimed - 1);
  const { code, star, points } = stages[shown] ?? stages.at(-1)!;
  return {
    type,
    family,
    code,
    get: reached > 0,
    handBookState: reached > claimed ? HandBookItemState.CanCollect : claimed ? HandBookItemState.Collected : HandBookItemState.NotOwned,
    color: EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)!.color,
    profession: type === Kind.EEntityTypeHero ? HeroLO.get(code)!.profession : undefined,
    starLevel: star,
    hasStars: stages.length > 1,
    starPoint: points,
    claimed,
  };
}

/** What waits comes first, then what is finished, then what is missing; the finest first in each. */
export function defaultSortFunc(a: HandBookEntry, b: HandBookEntry): number {
  return a.handBookState - b.handBookState || b.color - a.color;
}
