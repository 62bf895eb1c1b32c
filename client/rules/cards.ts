import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CardForLife, CardOfDays } from '#client/rules/activityContents';
import { serverDaysBetween } from '#client/rules/serverDate';

/** Also for a card of 30 days that is no month card. */
export const CARD_OF_30_DAYS = 2009;
/** All cards that pay by the day. */
export const CARDS = [Activity.MonthCard, Activity.MonthCard1009, Activity.WholeLifeCard, Activity.WholeLifeCard1092, CARD_OF_30_DAYS,
  Activity.FishingCard] as const;
export type CardCode = (typeof CARDS)[number];
/** As its activity has it. */
export type Card = CardOfDays | CardForLife;

/** `buyDt`: 0 before it is bought. `giftDt`, `isGift`: today's reward is taken. */
export type CardData = { buyDt?: number; isBuy?: boolean; giftDt?: number; isGift?: boolean };
/** Seconds more until the bowl is full, and thousandths more of what it holds for certain. */
export type IdleBonus = { seconds: number; thousandths: number };
export const NO_BONUS: IdleBonus = { seconds: 0, thousandths: 0 };

/** What a card brings. `days`: how long it lasts, null for life. One that is free is everybody's. */
export type CardTerms = IdleBonus & { goods: number; days: number | null; isFree: boolean; atOnce: RewardTriple[]; daily: RewardTriple[]; ruins: number };

/** Its row may end early, and hold anything where a card has no rewards. */
export function termsOf(code: CardCode, card: Card): CardTerms {
  const isFree = code === Activity.WholeLifeCard1092;
  if (isFree || code === Activity.WholeLifeCard) {
    const [goods, atOnce, seconds = 0, thousandths = 0, daily] = card as CardForLife;
    return { goods, days: null, isFree, atOnce: atOnce || [], daily: daily || [], seconds, thousandths, ruins: 0 };
  }
  const [goods, days, atOnce, daily, seconds = 0, thousandths = 0, ruins = 0] = card as CardOfDays;
  return { goods, days: days ?? 30, isFree, atOnce: atOnce || [], daily: daily || [], seconds, thousandths, ruins };
}

/** The day of the purchase is a whole day; the clock of the server says when the next one begins. */
export function cardDaysLeft(days: number, buyDt = 0, now: number): number {
  return buyDt ? Math.max(0, days - serverDaysBetween(buyDt, now)) : 0;
}

/** Whether a card is the player's now. */
export function cardRuns({ days, isFree }: CardTerms, { isBuy, buyDt }: CardData, now: number): boolean {
  return days === null ? isFree || Boolean(isBuy) : cardDaysLeft(days, buyDt, now) > 0;
}

export const bonusSum = (bonuses: readonly IdleBonus[]): IdleBonus =>
  bonuses.reduce(
    (sum, { seconds, thousandths }) => ({ seconds: sum.seconds + seconds, thousandths: sum.thousandths + thousandths }),
    NO_BONUS,
  );
