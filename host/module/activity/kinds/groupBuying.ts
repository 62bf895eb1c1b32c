/*
 * Sells a group gift whose price follows the number of purchases in the town, and further gifts
 * that open when enough have been made. Players' purchases lie in a list shared by the realm,
 * those of the neighbours are computed from the clock, and both count together. How often a player
 * has had a gift is kept in his own `targeted`. Gifts with goods go through `sells` and `sold`,
 * the others through `operate`.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { priceAt, ratioAt, type GroupBuyingConfig } from '#client/rules/groupBuying';
import { seeded } from '#client/rules/random';
import type { Entry } from '#host/game/booking';
import { demand } from '#host/game/Refusal';
import { robotIds } from '#host/game/robots';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { tellTown } from '#host/module/activity/tell';
import { numberIn } from '#host/module/activity/tools';
import { infoOf } from '#host/module/player/cards';

/** Of those whom nobody plays: so many have lived here from the start, and each buys once. */
const NEIGHBOURS = 60;
const HEADS = 3;

type Purchase = { id: number; at: number };
type Data = { targeted: Record<number, number> };
type Shared = Omit<Run<Data>, 'data'>;

/** What players have bought together; it begins anew with the activity. */
function purchasesOf({ player: { realm }, startDt }: Shared): Purchase[] {
  // The list is valid for the `startDt` stored beside it. Callers push into the returned array, so
  // it has to be the shared one and not a copy.
  const shared = realm.part('GroupBuying', () => ({ startDt, purchases: [] as Purchase[] }));
  if (shared.startDt !== startDt) Object.assign(shared, { startDt, purchases: [] });
  return shared.purchases;
}

/** The neighbours come all through the days of the activity, each at his own moment: nothing has to run for it. */
function neighbours({ player: { game, state }, startDt, endDt }: Shared): Purchase[] {
  // The seed is made of id and start, so each call finds the same moment and nothing is stored. In
  // a run of 8 days a draw of 0.25 puts the purchase after 2 days, and it counts from then on.
  return robotIds(game, state.serverId).slice(0, NEIGHBOURS)
    .map((id) => ({ id, at: startDt + seeded(id + startDt)() * (endDt - startDt) }))
    .filter(({ at }) => at > startDt && at <= game.clock.now);
}

const countOf = (run: Shared): number => purchasesOf(run).length + neighbours(run).length;

/** The more of the town join in, the less the gift costs, and the more others open. */
export const groupBuying = activityKind({
  codes: [Activity.GroupBuying],
  fresh: (): Data => ({ targeted: {} }),
  town(run) {
    const { game } = run.player;
    const all = [...purchasesOf(run), ...neighbours(run)].sort((one, other) => other.at - one.at);
    // A Set keeps the first place of each id, so sorting comes before it: purchases by A, B and A
    // again show A and B, yet `buyCount` is 3.
    const latest = [...new Set(all.map(({ id }) => id))].slice(0, HEADS);
    return { buyCount: all.length, baseInfos: latest.map((id) => infoOf(game.player(id)!)) };
  },
  operate(run, asked) {
    const { config, data, player } = run;
    const [group, further] = config;
    const id = numberIn(asked, 'id');
    // Taken before the new purchase is added: the buyer pays the price for those who came before
    // him, not for himself as well.
    const count = countOf(run);
    if (id !== group[0]) {
      const gift = further.find(([each, , , , , goods]) => each === id && !goods);
      demand(gift, ErrorCode.BadValue);
      demandLeft(run, gift, count >= gift[4]);
      data.targeted[id] = (data.targeted[id] ?? 0) + 1;
      return { costs: gift[1], rewards: gift[2] };
    }
    const [, [[type, code, full]], rewards, , tiers] = group as [number, [Entry], Entry[], number, GroupBuyingConfig[0][4]];
    demandLeft(run, group, true);
    data.targeted[id] = (data.targeted[id] ?? 0) + 1;
    // Only the group gift is entered here; buying a further gift doesn't bring the price down.
    purchasesOf(run).push({ id: player.id, at: player.game.clock.now });
    tellTown(run);
    return { costs: [[type, code, priceAt(full, ratioAt(tiers, count))]], rewards };
  },
  // Checks and names the rewards without counting anything; the count rises in `sold`.
  sells(run, id) {
    const gift = run.config[1].find(([each, , , , , goods]) => each === id && goods);
    demand(gift, ErrorCode.BadValue);
    demandLeft(run, gift, countOf(run) >= gift[4]);
    return { rewards: gift[2] };
  },
  sold: ({ data: { targeted } }, id) => void (targeted[id] = (targeted[id] ?? 0) + 1),
});

/**
 * With a limit of 2, counts of 0 and 1 pass and 2 is refused. Nothing is written here, so the
 * callers raise the count themselves.
 */
function demandLeft({ data }: Run<Data>, [id, , , limit]: readonly [number, unknown, unknown, number, ...unknown[]], isOpen: boolean): void {
  demand(isOpen, ErrorCode.NotNow);
  demand((data.targeted[id] ?? 0) < limit, ErrorCode.LimitReached);
}
