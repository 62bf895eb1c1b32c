/*
 * Sells gifts that can be bought once each, for two activities that differ in when they begin for
 * a player. `since` finds that moment, either from his first pack or from the date kept in his
 * `Luck` part. `sells` checks a wish against `targeted`, and `sold` adds to that list once the
 * gift is bought.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { PEACE } from '#client/rules/offers';
import { serverDaysBetween } from '#client/rules/serverDate';
import { deedsOf } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { firstPack } from '#host/module/activity/kinds/newFirstRecharge';
import { offer, offerSeen } from '#host/module/activity/offers';

/** Somebody who has bought nothing by his third day is lucky, from then on. */
const THIRD = 2;
type Data = { giftL: { code: number; dt: number }[]; targeted: number[]; isOffered: boolean };

function luckBegan(player: Player): number {
  const luck = player.part('Luck', () => ({ since: 0 }));
  const { state, game: { clock } } = player;
  // Created on day 0, he has a difference of 2 on his third day. A recharge sum that is absent and
  // one that is 0 both count as nothing bought.
  const isDue = serverDaysBetween(state.createDt, clock.now) >= THIRD && state.riskLayer > PEACE && !deedsOf(player)[Deed.RechargeMoney];
  // Written once and then kept: a later recharge makes `isDue` false, but the date stays and the
  // offer does not vanish.
  if (!luck.since && isDue) luck.since = clock.now;
  return luck.since;
}

/** One gift, once: after the first recharge, or for somebody who needs none. */
export const singleOffers = activityKind({
  codes: [Activity.CareerGift, Activity.NoRechargeGift],
  since: (player, code) => (code === Activity.CareerGift ? firstPack(player)?.lDt ?? 0 : luckBegan(player)),
  fresh: ({ config, endDt }): Data => ({ giftL: config.map(([code]) => ({ code, dt: endDt })), targeted: [], isOffered: false }),
  newDay(run) {
    // `||=` asks `offer` again each new day until it says yes, and not after that. Once something
    // is bought the question is dropped.
    if (run.code === Activity.NoRechargeGift && !run.data.targeted.length) run.data.isOffered ||= offer(run, run.config[0]![0]);
  },
  sells({ config, data: { targeted } }, wanted) {
    const gift = config.find(([code]) => code === wanted);
    demand(gift, ErrorCode.BadValue);
    demand(!targeted.includes(wanted), ErrorCode.AlreadyDone);
    return { rewards: gift[3] };
  },
  sold: ({ data }, gift) => void data.targeted.push(gift),
  operate: offerSeen,
});
