import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { LimitedGift } from '#client/rules/activityContents';
import { ErrorCode } from '#client/rules/ErrorCode';
import { watchAd } from '#host/game/advertisements';
import { demand } from '#host/game/Refusal';
import { meets } from '#host/game/unlocks';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { addTimes, numberIn, timesOf, type Bought } from '#host/module/activity/tools';

type Data = { giftL: Bought[] };

/** A gift that the player may have (again): he meets its conditions, and hasn't had it too often. */
function due({ player, config, data, code: activity }: Run<Data, LimitedGift[]>, wanted: number): LimitedGift {
  const gift = config.find(([code]) => code === wanted);
  demand(gift, ErrorCode.BadValue);
  const [code, , , limit, , , conditions] = gift;
  demand(activity === Activity.TimeLimitGift7006 || !conditions?.length || meets(player, conditions), ErrorCode.Locked);
  demand(timesOf(data.giftL, code) < limit, ErrorCode.LimitReached);
  return gift;
}

/** Gifts that one can have so many times: for money, for an advertisement, or for nothing. */
export const limitedGifts = activityKind({
  codes: [Activity.TimeLimitGift, 8006, 9006, Activity.LanternTimeLimitGift, Activity.TimeLimitGift7006],
  fresh: (): Data => ({ giftL: [] }),
  claim(run, asked) {
    const [code, goods, rewards, , , , , byAd] = due(run, numberIn(asked, 'code'));
    demand(!goods, ErrorCode.NotEnough);
    if (byAd) watchAd(run.player, 'DailyGiftActivityReward');
    addTimes(run.data.giftL, code);
    return { rewards };
  },
  sells: (run, gift) => ({ rewards: due(run, gift)[2] }),
  sold: ({ data }, gift) => addTimes(data.giftL, gift),
});
