import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Entry } from '#host/game/booking';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { addTimes, numberIn, timesOf, type Bought } from '#host/module/activity/tools';

type Gift = [id: number, rewards: Entry[], costs: Entry[], limit: number, title: string];

/** Gifts that cost something of the game, so many of each. The first activity has them in tabs. */
export const pricedGifts = activityKind<{ targeted: Bought[] }>({
  codes: [Activity.DiamondGifts2, Activity.DiamondGifts],
  fresh: () => ({ targeted: [] }),
  operate({ code, config, data: { targeted } }, asked) {
    const gifts: Gift[] = code === Activity.DiamondGifts2 ? config.flatMap(([tab]: [Gift[]]) => tab) : config;
    const gift = gifts.find(([id]) => id === asked.id);
    const num = asked.num === undefined ? 1 : numberIn(asked, 'num');
    demand(gift && num > 0, ErrorCode.BadValue);
    const [id, rewards, costs, limit] = gift;
    demand(timesOf(targeted, id) + num <= limit, ErrorCode.LimitReached);
    addTimes(targeted, id, num);
    const times = (entries: Entry[]) => entries.map(([type, item, each]): Entry => [type, item, each * num]);
    return { costs: times(costs).filter(([, , each]) => each > 0), rewards: times(rewards) };
  },
});
