import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { giftFor, livePrice, offersAt, type LiveConfig, type LiveData, type LiveRecord } from '#client/rules/liveStream';
import { seeded } from '#client/rules/random';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { robotIds } from '#host/game/robots';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { tellTown } from '#host/module/activity/tell';
import { numberIn } from '#host/module/activity/tools';
import { infoOf } from '#host/module/player/cards';

/** Of those whom nobody plays so many look in, and each buys something now and then. */
const [NEIGHBOURS, PURCHASES, SHOWN] = [60, 4, 8];

type Data = { bought: Record<number, number> };
type Stream = Run<Data, LiveConfig>;
type Purchase = { id: number; at: number; gift: number };

/** What players have sent to the stage; it begins anew with the stream. */
function purchasesOf({ player: { realm }, startDt }: Stream): Purchase[] {
  const shared = realm.part('LiveStream', () => ({ startDt, purchases: [] as Purchase[] }));
  if (shared.startDt !== startDt) Object.assign(shared, { startDt, purchases: [] });
  return shared.purchases;
}

/** The others come at moments of their own: nothing has to run for it. */
function neighbours({ player: { game, state }, config, startDt, endDt }: Stream): Purchase[] {
  return robotIds(game, state.serverId).slice(0, NEIGHBOURS).flatMap((id) => {
    const random = seeded(id + startDt);
    return Array.from({ length: PURCHASES }, (): Purchase => {
      const at = Math.floor(startDt + random() * (endDt - startDt));
      const offers = offersAt(config, startDt, at);
      return { id, at, gift: giftFor(livePrice(offers[Math.floor(random() * offers.length)]!)) };
    });
  }).filter(({ at }) => at <= game.clock.now);
}

function recordsOf(run: Stream): LiveRecord[] {
  const latest = [...purchasesOf(run), ...neighbours(run)].sort((one, other) => other.at - one.at).slice(0, SHOWN);
  return latest.map(({ id, at, gift }) => ({ at, gift, info: infoOf(run.player.game.player(id)!) }));
}

/** Whoever is there at this moment. */
function watchersOf({ game, realm, state }: Player): number {
  const neighbours = robotIds(game, state.serverId).slice(0, NEIGHBOURS).map((id) => game.player(id)!);
  return realm.players.length + neighbours.filter(({ awaySince }) => !awaySince).length;
}

/** Somebody sells from a stage; with each purchase a gift flies over it, and everybody sees who has sent it. */
export const liveStream = activityKind({
  codes: [Activity.LiveRefreshShop],
  fresh: (): Data => ({ bought: {} }),
  town: (run): Omit<LiveData, 'bought'> => ({ records: recordsOf(run), watching: watchersOf(run.player) }),
  operate(run, asked) {
    const { player, config, startDt, data: { bought } } = run;
    const { now } = player.game.clock;
    const id = numberIn(asked, 'id');
    const offer = offersAt(config, startDt, now).find(([each]) => each === id);
    demand(offer, ErrorCode.NotNow);
    const [, thing, , , limit] = offer;
    demand((bought[id] ?? 0) < limit, ErrorCode.LimitReached);
    const price = livePrice(offer);
    bought[id] = (bought[id] ?? 0) + 1;
    const purchases = purchasesOf(run);
    purchases.push({ id: player.id, at: now, gift: giftFor(price) });
    purchases.splice(0, purchases.length - SHOWN);
    tellTown(run);
    return { costs: [price], rewards: [thing] };
  },
});
