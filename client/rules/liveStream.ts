import type { RewardTriple } from '#client/config/RewardList';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { seeded } from '#client/rules/random';

/** `price`: the full one. From 10 on the `discount` is none, below it so many hundredths are paid. `limit`: for the whole stream. */
export type LiveOffer = readonly [id: number, thing: RewardTriple, price: RewardTriple, discount: number, limit: number];
/** Every so many hours somebody brings so many other offers. */
export type LiveConfig = readonly [hours: number, count: number, offers: readonly LiveOffer[]];
/** Who has bought something, and what flew over the stage for it. */
export type LiveRecord = { at: number; gift: number; info: BaseInfo_GameDef_S2C };
/** `watching`: how many. */
export type LiveData = { bought: Record<number, number>; records: LiveRecord[]; watching: number };

const NO_DISCOUNT = 10;
export const isReduced = ([, , , discount]: LiveOffer): boolean => discount < NO_DISCOUNT;
export function livePrice(offer: LiveOffer): RewardTriple {
  const [, , [type, code, full], discount] = offer;
  return [type, code, isReduced(offer) ? Math.ceil((full * discount) / 100) : full];
}

/** From a kiss to a rocket: the price from which each is sent. */
const GIFTS = [0, 10, 40, 120, 300];
export const giftFor = ([, , num]: RewardTriple): number => GIFTS.findLastIndex((from) => num >= from);

const secondsOf = ([hours]: LiveConfig): number => hours * 3600;
const shiftAt = (config: LiveConfig, startDt: number, now: number): number => Math.floor((now - startDt) / secondsOf(config));
/** When others come. */
export const nextOffersAt = (config: LiveConfig, startDt: number, now: number): number => startDt + (shiftAt(config, startDt, now) + 1) * secondsOf(config);

/** What is sold at this moment, the same for everybody. */
export function offersAt(config: LiveConfig, startDt: number, now: number): LiveOffer[] {
  const [, count, offers] = config;
  const random = seeded(startDt + shiftAt(config, startDt, now) * 7919);
  const left = [...offers];
  return Array.from({ length: Math.min(count, offers.length) }, () => left.splice(Math.floor(random() * left.length), 1)[0]!);
}

/** The one that lures. */
export const bestOf = (offers: readonly LiveOffer[]): LiveOffer | undefined => offers.find(isReduced) ?? offers[0];
