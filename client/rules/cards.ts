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

export const isForLife = (card: Card): card is CardForLife => Array.isArray(card[1]);

/** How long a card lasts, in days. */
export const validityOf = ([, days]: CardOfDays): number => days ?? 30;

/** The day of the purchase is a whole day; the clock of the server says when the next one begins. */
export function cardDaysLeft(days: number, buyDt = 0, now: number): number {
  return buyDt ? Math.max(0, days - serverDaysBetween(buyDt, now)) : 0;
}

/** Whether a card is the player's now. */
export function cardRuns(card: Card, { isBuy, buyDt }: CardData, now: number): boolean {
  return isForLife(card) ? Boolean(isBuy) : cardDaysLeft(validityOf(card), buyDt, now) > 0;
}

/** What it brings at once, and every day. */
export function cardRewards(card: Card): { atOnce: RewardTriple[]; daily: RewardTriple[] } {
  if (isForLife(card)) {
    const [, atOnce, , , daily] = card;
    return { atOnce, daily };
  }
  const [, , atOnce, daily] = card;
  return { atOnce, daily };
}

/** What the card adds to idling while it runs. */
export function cardBonus(card: Card): IdleBonus {
  if (isForLife(card)) return { seconds: card[2], thousandths: card[3] };
  return { seconds: card[4] ?? 0, thousandths: card[5] ?? 0 };
}

/** Visits to the ancient ruins that a card of 30 days adds to every day. */
export const ruinsBonus = (card: Card): number => (isForLife(card) ? 0 : card[6] ?? 0);

export const bonusSum = (bonuses: readonly IdleBonus[]): IdleBonus =>
  bonuses.reduce(
    (sum, { seconds, thousandths }) => ({ seconds: sum.seconds + seconds, thousandths: sum.thousandths + thousandths }),
    NO_BONUS,
  );
