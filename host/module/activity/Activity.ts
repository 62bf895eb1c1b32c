/*
 * Answers the client's requests about activities and passes on to them what happens in the game.
 * Claims and operations share one path through `answer`: find the run and its kind, let the kind
 * decide the outcome, book it, then tell the client. Deeds and new days go the other way, from the
 * game to the runs they may concern. What differs between activities is reached through optional
 * methods of their kind, so each is looked for before it is called.
 */
import { ActivityLO } from '#client/config/lo/ActivityLO';
import { ActivityDefine } from '#client/proxy/define/ActivityDefine';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { grant, pay } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand, unused } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import type { Asked, Outcome } from '#host/module/activity/ActivityKind';
import { earn } from '#host/module/activity/earnings';
import { raceRankings } from '#host/module/activity/races/rankings';
import { demandRun, kindOf, runOf, runsOf } from '#host/module/activity/runs';
import { activityInfo, activityList, tellActivity } from '#host/module/activity/tell';

/** It may arrive while he is away. */
const PAYMENT = [Deed.RechargeMoney, Deed.RechargeTimes];

/** All that comes and goes with the calendar. What the activities have in common happens here, the rest in `kinds/`. */
export const Activity = serverModule(ActivityDefine, {
  GetActivityList: (player) => ({ list: activityList(player) }),
  GetActivityStartDt(player, { code = 0 }) {
    const run = runOf(player, code);
    demand(run, ErrorCode.NotNow);
    return { code, startDt: run.startDt };
  },
  GetCommonActivityInfo(player, { code = 0 }) {
    const run = runOf(player, code);
    demand(run, ErrorCode.NotNow);
    return { info: activityInfo(run) };
  },
  GetCommonActivityInfoList(player, { codes = [] }) {
    // No codes at all means every running activity. A code that isn't running is just missing from
    // the answer.
    const wanted = new Set(codes);
    return { infos: runsOf(player).filter(({ code }) => !wanted.size || wanted.has(code)).map(activityInfo) };
  },
  GetCommonDetailInfo(player, { code }) {
    const { kind, run } = demandRun(player, code);
    demand(kind.detail, ErrorCode.BadValue);
    return { info: JSON.stringify(kind.detail(run)) };
  },
  GetActivityImgList: unused,

  GetCommonReward: (player, { code, jsonArgs }) => answer(player, 'claim', code, jsonArgs),
  DoCommonOperation: (player, { code, jsonArgs }) => answer(player, 'operate', code, jsonArgs),
}, {
  rankings: raceRankings,
  // Whatever a player does from now on may count.
  enter: (player) => void runsOf(player),
  newDay(player) {
    for (const run of runsOf(player)) {
      const { newDay } = kindOf(run.code)!;
      newDay?.(run);
      if (newDay) tellActivity(run);
    }
  },
  deed(player, deed, before) {
    // Deeds of a player who isn't in the game are dropped, except payments.
    if (!player.game.sessionOf(player)?.inGame && !PAYMENT.includes(deed)) return;
    earn(player, deed, before).forEach(tellActivity);
    for (const { code } of ActivityLO.store.getValues()) {
      // `hears` is looked for first, so no run is fetched for kinds that don't listen to deeds.
      const kind = kindOf(code);
      const run = kind?.hears && runOf(player, code);
      if (run && kind.hears!(run, deed, before)) tellActivity(run);
    }
  },
});

export function answer(player: Player, how: 'claim' | 'operate', code?: number, jsonArgs = '') {
  const { kind, run } = demandRun(player, code);
  const carryOut = kind[how];
  demand(carryOut, ErrorCode.BadValue);
  // The kind only names costs and rewards; booking them is left to the lines below. Costs go
  // first, so a reward can't help to pay for itself.
  const { costs = [], rewards = [], drawn }: Outcome = carryOut(run, askedOf(jsonArgs));
  const clientCost = pay(player, costs);
  const clientReward = grant(player, rewards);
  tellActivity(run);
  // Compared with undefined, so that a drawn 0, false or null still reaches the client.
  return { clientCost, clientReward, ...(drawn !== undefined && { drawn: JSON.stringify(drawn) }) };
}

/**
 * Empty text counts as no arguments. Malformed JSON becomes null and is refused together with
 * numbers, strings and a literal null. Arrays pass, and the fields stay `unknown`, so each kind
 * has to check what it reads.
 */
function askedOf(text: string): Asked {
  if (!text) return {};
  let asked: unknown;
  try {
    asked = JSON.parse(text);
  } catch {
    asked = null;
  }
  demand(asked && typeof asked === 'object', ErrorCode.BadValue);
  return asked as Asked;
}
