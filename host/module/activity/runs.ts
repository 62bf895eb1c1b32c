import { ActivityLO } from '#client/config/lo/ActivityLO';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import type { ContentOf } from '#client/rules/activityContents';
import { periodOf, type Period } from '#client/rules/activityDates';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { moduleOfActivity } from '#client/rules/unlock';
import { inOwnWords, owe } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import type { Realm } from '#host/game/Realm';
import { demand } from '#host/game/Refusal';
import { demandUnlocked, isUnlocked } from '#host/game/unlocks';
import { activities } from '#host/module/activity/activities';
import type { ActivityKind, Run } from '#host/module/activity/ActivityKind';
import { configOf } from '#host/module/activity/configs';

/** `section`: where the player was when it began. */
type Kept = Period & { section?: number; data: object };
/** What a tester has said of an activity, in place of its row. */
type Changed = { period?: Period | null; content?: string };

/** By the code of the activity. */
const keptOf = (player: Player) => player.collection<Kept>('Activity');
export const changesOf = (realm: Realm): Record<number, Changed> => realm.part('ActivityChanges', () => ({}));

let kinds: ReadonlyMap<number, ActivityKind> | null = null;
/** Made when first asked for: the kinds themselves need this file. */
export const kindOf = (code: number): ActivityKind | undefined =>
  (kinds ??= new Map(activities.flatMap((kind) => kind.codes.map((each) => [each, kind] as const)))).get(code);

function configFor<Code extends number>(player: Player, code: Code, { startDt, section = 0 }: Pick<Kept, 'startDt' | 'section'>): ContentOf<Code> {
  const { content } = changesOf(player.realm)[code] ?? {};
  return (content ? JSON.parse(content) : configOf(ActivityLO.get(code)!, startDt, section)) as ContentOf<Code>;
}

/** What is kept of it, whether it still runs or not. */
export function lastRun(player: Player, code: number): Run | null {
  const last = keptOf(player).get(code);
  return last && { player, code, config: configFor(player, code, last), ...last };
}

/** The activity as it runs now, also while it's locked: what is done before counts. Null when it doesn't run. */
export function runOf<Code extends number>(player: Player, code: Code): Run<any, ContentOf<Code>> | null {
  const kind = kindOf(code);
  const row = ActivityLO.get(code);
  if (!kind || !row) return null;
  const change = changesOf(player.realm)[code];
  const period = change?.period === undefined ? dueAt(player, row, kind) : unlessOver(change.period, player.game.clock.now);
  const run = ({ startDt, endDt, section }: Omit<Kept, 'data'>) => ({ player, code, config: configFor(player, code, { startDt, section }), startDt, endDt });

  const kept = keptOf(player);
  const last = kept.get(code);
  if (last && last.startDt !== period?.startDt && (period || !isInOvertime(kind, last, player.game.clock.now))) {
    kept.delete(code);
    if (last.startDt > player.game.clock.now) setAside(player, code, last, row.dates?.from === 'milestone' ? period : null);
    else if (isUnlocked(player, moduleOfActivity(code))) {
      const rewards = addedUp(kind.ended?.({ ...run(last), data: last.data }) ?? []);
      owe(player, kind.mail ?? Mail.EMailTypeActivityExpiredItemReturn, rewards, [inOwnWords(row.productName)]);
    }
  }
  if (!period) return null;
  const begun = (): Kept => {
    const start = { ...period, section: player.state.riskLayer };
    return { ...start, data: kind.fresh(run(start)) };
  };
  const { data, section } = kept.get(code) ?? kept.set(code, begunEarly(player, code, period) ?? begun());
  return { ...run({ ...period, section }), data };
}

// --- what has begun while the clock was ahead by mistake, with all that was bought in it, waits for its day

const earlyOf = (player: Player) => player.collection<Kept>('ActivityAhead');
const earlyId = (code: number, { startDt }: Period): string => `${code} ${startDt}`;

/** A milestone has come nearer with the clock: then `instead` is when the activity runs by now. */
const setAside = (player: Player, code: number, early: Kept, instead: Period | null): void =>
  void earlyOf(player).set(earlyId(code, instead ?? early), { ...early, ...instead });

function begunEarly(player: Player, code: number, period: Period): Kept | null {
  const id = earlyId(code, period);
  const early = earlyOf(player).get(id);
  if (early) earlyOf(player).delete(id);
  return early;
}

/** Those that run now, locked ones too. */
export function runsOf(player: Player): Run[] {
  keptOf(player).fetch();
  return ActivityLO.store.getValues().flatMap(({ code }) => runOf(player, code) ?? []);
}

/** The player asks something of an activity: it must run, or have ended just now, and be open to him. */
export function demandRun(player: Player, code = 0): { kind: ActivityKind; run: Run } {
  const kind = kindOf(code);
  demand(kind, ErrorCode.BadValue);
  const run = runOf(player, code) ?? lastRun(player, code);
  demand(run, ErrorCode.NotNow);
  demandUnlocked(player, moduleOfActivity(code));
  return { kind, run };
}

const isInOvertime = ({ overtime = 0 }: ActivityKind, { endDt }: Period, now: number): boolean => endDt <= now && now < endDt + overtime;

const unlessOver = (period: Period | null, now: number): Period | null => (period?.endDt && period.endDt <= now ? null : period);

function dueAt(player: Player, { code, dates }: ActivityLO, kind: ActivityKind): Period | null {
  const { game, state } = player;
  const anchors = {
    opening: game.parts.servers.find(state.serverId)!.openTime,
    player: state.createDt,
    milestone: kind.since?.(player, code) ?? 0,
  };
  return periodOf(dates, anchors, game.clock.now);
}
