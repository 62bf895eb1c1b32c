/*
 * Turns progress in a deed into a one-day chance to buy a gift. hears records the gift's end in
 * timeLimit and offers it, sells checks that end, and sold puts the gift in targeted, which bars a
 * second purchase.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { MILESTONES, type GiftType } from '#client/rules/offers';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { deedsOf } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { offer, offerSeen } from '#host/module/activity/offers';

const LASTS = DAY_SECONDS;
type Data = { timeLimit: Record<number, { endDt: number; giftType: GiftType }>; targeted: number[] };

/** Whoever gets past a milestone is offered its gift for a day. Who passes many at once gets that of the last one. */
export const passGifts = activityKind({
  codes: [Activity.PassGift],
  fresh: (): Data => ({ timeLimit: {}, targeted: [] }),
  hears(run, deed, before) {
    const { player, config, data } = run;
    const reached = deedsOf(player)[deed]!;
    // Only goals crossed by this very change count: from 4 to 12 with goals 5, 10 and 15, the
    // first two are passed and the gift for 10 is offered. findLast goes by position, so the goals
    // of a type must rise in the config.
    const passed = config.findLast(([, , , , type, goal]) => MILESTONES[type] === deed && goal > before && goal <= reached);
    if (!passed) return false;
    const [gift, , , , giftType] = passed;
    data.timeLimit[gift] = { endDt: player.game.clock.now + LASTS, giftType };
    offer(run, gift);
    return true;
  },
  sells({ player, config, data: { timeLimit, targeted } }, gift) {
    demand(!targeted.includes(gift), ErrorCode.AlreadyDone);
    // A gift that was never offered counts as ended at 0 and is refused here.
    demand((timeLimit[gift]?.endDt ?? 0) > player.game.clock.now, ErrorCode.NotNow);
    return { rewards: config.find(([id]) => id === gift)![3] };
  },
  sold: ({ data }, gift) => void data.targeted.push(gift),
  operate: offerSeen,
});
