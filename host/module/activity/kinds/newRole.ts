import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { PEACE, type FirstDaysGift } from '#client/rules/offers';
import { serverDaysBetween } from '#client/rules/serverDate';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { offer, offerSeen } from '#host/module/activity/offers';

/** So long a gift of the first days can be had: the next one comes before it goes. */
const LASTS = 48 * 3600;
type Data = { giftL: [gift: number, endDt: number][]; targeted: number[] };
type FirstDays = Run<Data, FirstDaysGift[]>;

/** One for each day, as soon as he has come so far that he knows what it's good for. */
function offerToday(run: FirstDays): boolean {
  const { player, config, startDt, endDt, data: { giftL } } = run;
  const { now } = player.game.clock;
  const [gift] = config[serverDaysBetween(startDt, now)] ?? [];
  if (gift === undefined || player.state.riskLayer <= PEACE || giftL.some(([code]) => code === gift)) return false;
  giftL.push([gift, Math.min(now + LASTS, endDt)]);
  offer(run, gift);
  return true;
}

const isDaily = ({ code }: Pick<Run, 'code'>): boolean => code === Activity.NewRole;

/** Gifts for newcomers: first one a day, then some that lie side by side. */
export const newRole = activityKind({
  codes: [Activity.NewRole, Activity.NewRole1016, Activity.LanternNewRole],
  fresh: (run): Data => ({ giftL: isDaily(run) ? [] : run.config.map(([gift]) => [gift, run.endDt]), targeted: [] }),
  hears: (run, deed) => deed === Deed.HangUpSystemSection && isDaily(run) && offerToday(run),
  newDay(run) {
    if (isDaily(run)) offerToday(run);
  },
  sells({ player, config, data: { giftL, targeted } }, gift) {
    demand(!targeted.includes(gift), ErrorCode.AlreadyDone);
    demand(giftL.some(([code, endDt]) => code === gift && endDt > player.game.clock.now), ErrorCode.NotNow);
    return { rewards: config.find(([code]) => code === gift)![3] };
  },
  sold: ({ data }, gift) => void data.targeted.push(gift),
  operate: offerSeen,
});
