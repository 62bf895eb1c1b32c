import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { idleIncome } from '#client/rules/idleIncome';
import { DAY_SECONDS } from '#client/rules/serverDate';

/** The campaign sections behind which there is room for one more pet. */
export const PET_SLOTS = [70, 90, 160, 240, 280] as const;
/** What a fight for a pet, or for freedom, takes. */
export const CATCH_POWER = 5;
/** In seconds: a job ends after this time, and pay gathers for so long until somebody fetches it. */
export const [JOB, PURSE] = [3 * DAY_SECONDS, 12 * 3600];
/** A pet earns this part of what he would find idling. */
const SHARE = 1 / 20;

export const slotsAt = (sectionId: number): number => PET_SLOTS.filter((slot) => sectionId > slot).length;

/** What a pet who has got as far as that section earns in so many seconds: gold, or nothing yet. */
export function wage(sectionId: number, seconds: number): RewardTriple[] {
  const span = Math.min(Math.max(seconds, 0), PURSE);
  return idleIncome(sectionId, span).flatMap(([type, code, num]): RewardTriple[] => {
    const isGold = type === Kind.EEntityTypeMoney && code === Currency.EPropertyTypeGold;
    const part = Math.floor(num * SHARE);
    return isGold && part > 0 ? [[type, code, part]] : [];
  });
}
