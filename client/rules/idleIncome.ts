import { HangUpLO } from '#client/config/lo/HangUpLO';
import { VipLO } from '#client/config/lo/VipLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import type { IdleBonus } from '#client/rules/cards';
import { addedUp } from '#client/rules/entries';
import { drawn, seeded } from '#client/rules/random';

const HOUR = 3600;
/** One thing is found in every span of so many seconds. */
const SPAN_OF_FIND = HOUR / 2;
const WHOLE = 10_000;

/** An advertisement brings the income of so many seconds at once. */
export const AD_SECONDS = 2 * HOUR;

/** What makes idling better: the VIP level, and all cards that run. */
export type IdleBoost = { vipLevel: number; cards: IdleBonus };

/** How long income gathers before the bowl is full, in seconds. */
export function idleLimit({ vipLevel, cards }: IdleBoost): number {
  return VipLO.get(vipLevel)!.hangUpHours * HOUR + cards.seconds;
}

/** What gathers at a section in so many seconds, without what is drawn by lot. */
export function idleIncome(sectionId: number, seconds: number): RewardTriple[] {
  const hourly = HangUpLO.get(sectionId)!.hangUpRewards.entites;
  return [...hourly].flatMap(({ type, code, num }) => {
    const gathered = Math.floor((num * seconds) / HOUR);
    return gathered ? [[type, code, gathered] as const] : [];
  });
}

/** The same with what makes idling better. */
function steadyIncome(sectionId: number, seconds: number, { vipLevel, cards }: IdleBoost): RewardTriple[] {
  const { hangUpGold } = VipLO.get(vipLevel)!;
  return idleIncome(sectionId, seconds).map(([type, code, num]) => {
    const share = WHOLE + cards.thousandths * 10 + (isGold(type, code) ? hangUpGold : 0);
    return [type, code, Math.floor((num * share) / WHOLE)];
  });
}

export function goldIncome(sectionId: number, seconds: number, boost: IdleBoost): RewardTriple[] {
  return steadyIncome(sectionId, seconds, boost).filter(([type, code]) => isGold(type, code));
}

/**
 * All that gathers at a section in so many seconds. The seed decides what the team finds on its way: so the player sees
 * beforehand what he will get.
 */
export function gathered(sectionId: number, seconds: number, seed: number, boost: IdleBoost): RewardTriple[] {
  const random = seeded(seed);
  const drops = HangUpLO.get(sectionId)!.drops ?? [];
  const finds = Array.from({ length: Math.ceil(seconds / SPAN_OF_FIND) }, (_, span): RewardTriple[] => {
    // Somewhere within its span, so that who often looks into the bowl finds as much as others.
    const isThere = (span + random()) * SPAN_OF_FIND <= seconds;
    const find = drawn(drops, ([, , , weight]) => weight, random);
    return find && isThere ? [[find[0], find[1], find[2]]] : [];
  });
  return addedUp([...steadyIncome(sectionId, seconds, boost), ...finds.flat()]);
}

function isGold(type: number, code: number): boolean {
  return type === Kind.EEntityTypeMoney && code === Currency.EPropertyTypeGold;
}
