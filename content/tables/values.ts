/*
 * Builds the [type, code, count] triples that the content tables use for rewards and costs, so
 * that callers need not know the enums behind them. What the middle number means depends on the
 * first: a kind of property for money, a kind of experience, or the code of a thing.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EExpType_Exp_Enum } from '#client/proxy/proto/ExpProto';
import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';

/** Short ways to write rewards and costs. */
export function gold(num: number): RewardTriple {
  return [EEntityType_Common_Enum.EEntityTypeMoney, EPropertyType_Property_Enum.EPropertyTypeGold, num];
}

export function diamonds(num: number): RewardTriple {
  return [EEntityType_Common_Enum.EEntityTypeMoney, EPropertyType_Property_Enum.EPropertyTypeDiamond, num];
}

export function fishMoney(num: number): RewardTriple {
  return [EEntityType_Common_Enum.EEntityTypeMoney, EPropertyType_Property_Enum.EPropertyTypeFishGoldMoney, num];
}

export function item(code: number, num: number): RewardTriple {
  return [EEntityType_Common_Enum.EEntityTypeItem, code, num];
}

export function experience(num: number): RewardTriple {
  return [EEntityType_Common_Enum.EEntityTypeExp, EExpType_Exp_Enum.EExpTypeRole, num];
}

export function toy(code: number, num: number): RewardTriple {
  return [EEntityType_Common_Enum.EEntityTypeHeroArtifact, code, num];
}

/**
 * Takes no number, because the count is fixed at 1.
 */
export function hero(code: number): RewardTriple {
  return [EEntityType_Common_Enum.EEntityTypeHero, code, 1];
}

/** 1 to the given number. */
export function steps(last: number, first = 1): number[] {
  // Both ends are included: steps(5, 3) gives 3, 4, 5. With `last` below `first` the list is
  // empty.
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}
