import { serverTime } from '#client/core/manager/TimerManager';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { listOf } from '#client/module/activity/base/listOf';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { ActivityContents } from '#client/rules/activityContents';
import type { StateOf } from '#client/rules/activityStates';

/** The activities that offer gifts for a while, each until its own moment. */
export type OfferCode =
  | Activity.NewRole
  | Activity.NewRole1016
  | Activity.LanternNewRole
  | Activity.NoRechargeGift
  | Activity.CareerGift
  | Activity.PassGift
  | Activity.TriggerGifts;
/** A gift as its activity has it. */
export type OfferOf<Code extends OfferCode> = ActivityContents[Code][number];
type Ending = readonly [gift: number, endDt: number];

/** They tell in several ways until when their gifts can be had. */
function endingsOf(data: StateOf<OfferCode>): Ending[] {
  if ('timeLimit' in data) return Object.entries(data.timeLimit).map(([gift, { endDt }]): Ending => [Number(gift), endDt]);
  return listOf<Ending | { code: number; dt: number }>(data.giftL).map((each): Ending => ('code' in each ? [each.code, each.dt] : each));
}

export function offerOf<Code extends OfferCode>(code: Code, gift: number): OfferOf<Code> | undefined {
  return listOf<OfferOf<Code>>(ActivityModule.Ins.getInfo<OfferCode>(code)?.config).find(([each]) => each === gift);
}

/** Those that the player may still buy, in the server's order. */
export function giftsLeft(code: OfferCode): Ending[] {
  const data = ActivityModule.Ins.getData(code);
  const now = serverTime();
  return data ? endingsOf(data).filter(([gift, endDt]) => endDt > now && !listOf(data.targeted).includes(gift) && offerOf(code, gift)) : [];
}

export const hasGiftsLeft = (code: OfferCode): boolean => giftsLeft(code).length > 0;
