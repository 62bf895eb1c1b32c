import { serverTime } from '#client/core/manager/TimerManager';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import type { ActivityData } from '#client/module/activity/ActivityModuleEventType';
import { listOf } from '#client/module/activity/base/listOf';
import type { Offer } from '#client/rules/offers';

type Ending = readonly [gift: number, endDt: number];

/** Activities tell in several ways until when their gifts can be had. */
function endingsOf({ giftL, timeLimit = {} }: ActivityData): Ending[] {
  const listed = listOf<Ending | { code: number; dt: number }>(giftL).map((each): Ending => ('code' in each ? [each.code, each.dt] : each));
  const limited = Object.entries(timeLimit as Record<string, { endDt: number }>).map(([gift, { endDt }]): Ending => [Number(gift), endDt]);
  return [...listed, ...limited];
}

export function offerOf<Row extends Offer = Offer>(code: number, gift: number): Row | undefined {
  return listOf<Row>(ActivityModule.Ins.getInfo(code)?.config).find(([each]) => each === gift);
}

/** Those that the player may still buy, in the server's order. */
export function giftsLeft(code: number): Ending[] {
  const data = ActivityModule.Ins.getData(code) ?? {};
  const now = serverTime();
  return endingsOf(data).filter(([gift, endDt]) => endDt > now && !listOf<number>(data.targeted).includes(gift) && offerOf(code, gift));
}

export const hasGiftsLeft = (code: number): boolean => giftsLeft(code).length > 0;
