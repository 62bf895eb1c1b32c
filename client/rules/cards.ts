import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CardForLife, CardOfDays } from '#client/rules/activityContents';
import { serverDaysBetween } from '#client/rules/serverDate';

/** Also for a card of 30 days that is no month card. */
export const CARD_OF_30_DAYS = 2009;
/** All cards that pay by the day. */
export const CARDS = [Activity.MonthCard, Activity.MonthCard1009, Activity.WholeLifeCard, Activity.WholeLifeCard1092, CARD_OF_30_DAYS,
  Activity.FishingCard] as const;
const LIFELONG: readonly number[] = [Activity.WholeLifeCard, Activity.WholeLifeCard1092];

/** `buyDt`: 0 before it is bought. `giftDt`, `isGift`: today's reward is taken. */
export type CardData = { buyDt?: number; isBuy?: boolean; giftDt?: number; isGift?: boolean };
/** Seconds more until the bowl is full, and thousandths more of what it holds for certain. */
export type IdleBonus = { seconds: number; thousandths: number };
export const NO_BONUS: IdleBonus = { seconds: 0, thousandths: 0 };

export const isLifelong = (code: number): boolean => LIFELONG.includes(code);

/** The day of the purchase is a whole day; the clock of the server says when the next one begins. */
export function cardDaysLeft(days: number, buyDt = 0, now: number): number {
  return buyDt ? Math.max(0, days - serverDaysBetween(buyDt, now)) : 0;
}

/** Whether a card is the player's now. The second value of its configuration says for how many days. */
export function cardRuns(code: number, config: readonly unknown[], { isBuy, buyDt }: CardData, now: number): boolean {
  return isLifelong(code) ? Boolean(isBuy) : cardDaysLeft(Number(config[1]), buyDt, now) > 0;
}

/** What it brings at once, and every day. */
export function cardRewards(code: number, config: CardOfDays | CardForLife): { atOnce: RewardTriple[]; daily: RewardTriple[] } {
  if (isLifelong(code)) {
    const [, atOnce, , , daily] = config as CardForLife;
    return { atOnce, daily };
  }
  const [, , atOnce, daily] = config as CardOfDays;
  return { atOnce, daily };
}

/** What the card adds to idling while it runs; lifelong ones have it in an earlier place. */
export function cardBonus(code: number, config: readonly unknown[]): IdleBonus {
  const first = isLifelong(code) ? 2 : 4;
  return { seconds: Number(config[first]) || 0, thousandths: Number(config[first + 1]) || 0 };
}

/** Visits to the ancient ruins that a card of 30 days adds to every day. */
export const ruinsBonus = (config: readonly unknown[]): number => Number(config[6]) || 0;

export const bonusSum = (bonuses: readonly IdleBonus[]): IdleBonus =>
  bonuses.reduce(
    (sum, { seconds, thousandths }) => ({ seconds: sum.seconds + seconds, thousandths: sum.thousandths + thousandths }),
    NO_BONUS,
  );
