/*
 * Lets lit lanterns bring rewards into a box at a steady pace, worked out when somebody looks and
 * not by a timer. Telling, claiming, lighting and ending go through `gather`, which brings the box
 * up to date first. `since` marks where the unfinished interval began, and `turns` goes on
 * counting after the box is emptied.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { broughtBy, lanternInUse, type LanternConfig, type LanternData, type LanternTold } from '#client/rules/events/lanterns';
import type { Deeds } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { deedsNow, numberIn, progressSince } from '#host/module/activity/tools';

/** `since`: from when on the next reward is being gathered. `turns`: how many there have been. */
type Data = LanternData & { start: Deeds; since: number; turns: number };
type River = Run<Data, LanternConfig>;

const amountOf = ({ player, data }: River): number => progressSince(player, data.start, Deed.RechargeMoney);

/** Lights what has been recharged for, and puts into the box what has fallen due until now. */
function gather(run: River): void {
  const { player, config, data, endDt } = run;
  // Nothing is gathered past the end; an `endDt` of 0 sets no such bound.
  const now = endDt ? Math.min(player.game.clock.now, endDt) : player.game.clock.now;
  // Filling comes before lighting, so that a new lantern has no effect on time that has already
  // passed.
  fill(config, data, now);
  for (const [code, , , , , , , recharge] of config[1]) {
    if (recharge && amountOf(run) >= recharge && !data.cdCodeL.includes(code)) light(data, code, now);
  }
}

function fill(config: LanternConfig, data: Data, now: number): void {
  const best = lanternInUse(config, data.cdCodeL);
  if (!best) return;
  const [[full], [, , cd]] = [config, best];
  // A span of 3600 at 600 for each reward gives 6 places; with 4 in the box there is room for 2.
  // Another lantern may change the number of places, hence the lower bound of 0.
  const room = Math.max(0, Math.floor(full / cd) - data.rewards.length);
  const due = Math.floor(Math.max(0, now - data.since) / cd);
  for (let i = 0; i < Math.min(due, room); i++) data.rewards.push(broughtBy(config, data.cdCodeL, data.turns++));
  // With room to spare, 1500 passed at 600 each bring two rewards and move `since` by 1200, so the
  // other 300 count towards the next. Once the box is full, surplus time is dropped.
  data.since = due >= room ? now : data.since + due * cd;
}

function light(data: Data, code: number, now: number): void {
  // The first lantern starts the clock, otherwise the dark time before it would bring rewards too.
  if (!data.cdCodeL.length) data.since = now;
  data.cdCodeL.push(code);
}

/** Lanterns on the river gather ice cream by the clock, until the box is full. */
export const lanterns = activityKind({
  codes: [Activity.LanternPray],
  fresh: ({ player, startDt }): Data => ({ rewards: [], cdCodeL: [], start: deedsNow(player), since: startDt, turns: 0 }),
  told(run): LanternTold {
    gather(run);
    const { rewards, cdCodeL, since } = run.data;
    const config = run.config;
    const best = lanternInUse(config, cdCodeL);
    const hasRoom = best !== null && rewards.length < Math.floor(config[0] / best[2]);
    return { rewards, cdCodeL, amount: amountOf(run), nextDt: hasRoom ? since + best[2] : 0 };
  },
  hears: (_run, deed) => deed === Deed.RechargeMoney,
  claim(run) {
    gather(run);
    // Empties the stored box and keeps its contents for the reply; an empty box is refused.
    const rewards = run.data.rewards.splice(0);
    demand(rewards.length, ErrorCode.NotNow);
    return { rewards: addedUp(rewards) };
  },
  operate(run, asked) {
    const lantern = run.config[1].find(([code]) => code === numberIn(asked, 'code'));
    const cost = lantern?.[6];
    demand(lantern && cost && asked.operType === 1, ErrorCode.BadValue);
    gather(run);
    // Asked after `gather`, which may just have lit this very lantern for recharging.
    demand(!run.data.cdCodeL.includes(lantern[0]), ErrorCode.AlreadyDone);
    light(run.data, lantern[0], run.player.game.clock.now);
    return { costs: [cost] };
  },
  ended(run) {
    gather(run);
    return addedUp(run.data.rewards);
  },
});
