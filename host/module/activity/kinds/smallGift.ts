/*
 * Sells gifts by the day, where a gift's place in `config` is the day it opens: index 0 on the
 * first day, index 1 on the next.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { serverDaysBetween } from '#client/rules/serverDate';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';

/** One special a day. Who has missed a day still finds it. */
export const smallGift = activityKind({
  codes: [Activity.SmallGift],
  fresh: (): { targeted: number[] } => ({ targeted: [] }),
  sells({ player, config, startDt, data: { targeted } }, wanted) {
    const day = config.findIndex(([gift]) => gift === wanted);
    // An unknown gift gives -1, which would pass the comparison with the days below, so it has to
    // be refused first.
    demand(day >= 0, ErrorCode.BadValue);
    demand(day <= serverDaysBetween(startDt, player.game.clock.now), ErrorCode.NotNow);
    demand(!targeted.includes(wanted), ErrorCode.AlreadyDone);
    return { rewards: config[day]![2] };
  },
  sold: ({ data }, gift) => void data.targeted.push(gift),
});
