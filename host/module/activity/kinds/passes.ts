/*
 * Turns a player's progress in a season into levels, with rewards on a free and a paid track. For
 * most passes hears sets the points as the distance from start; levelOf turns points into a level,
 * by one rule for the campaign, one for the honour pass and one for the rest. freeTo and paidTo
 * mark how far each track has been paid out, and due collects what lies between the marks and the
 * level. claim moves the marks, while ended pays whatever is still due.
 */
import { HonorOrderLevelLO } from '#client/config/lo/HonorOrderLevelLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { passLevels, sectionsOf, stretchFrom, type Pass, type PassConfig, type Stretch } from '#client/rules/passes';
import type { Entry } from '#host/game/booking';
import { deedsOf } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { unfetchedPoints } from '#host/module/activity/kinds/honorTasks';
import { numberIn } from '#host/module/activity/tools';

const PASSES = [
  Activity.HangUpSystemWarOrder,
  Activity.ChampionWarOrder,
  Activity.ModuleWarOrder,
  Activity.TrialBossOrder,
  Activity.ExperienceWarOrder,
  Activity.ExperienceWarOrder2,
  Activity.ExperienceWarOrder3,
  Activity.HonorOrder,
] as const;
/** What fills a pass: how often, or how far, since its season began. The honour pass has its challenges. */
const FILLED_BY: Readonly<Record<number, Deed>> = {
  [Activity.HangUpSystemWarOrder]: Deed.HangUpSystemSection,
  [Activity.ChampionWarOrder]: Deed.ChampionLayer,
  [Activity.ModuleWarOrder]: Deed.ArenaChallengeTimes,
  [Activity.TrialBossOrder]: Deed.TrialBossTimes,
  [Activity.ExperienceWarOrder]: Deed.MixTask,
  [Activity.ExperienceWarOrder2]: Deed.MixTask,
  [Activity.ExperienceWarOrder3]: Deed.MixTask,
};

/** `start`: how far the player was with the deed; `points`: how far he has come since; `extra`: levels that he has bought. */
type Data = { start: number; points: number; extra: number; isPurchase: boolean; freeTo: number; paidTo: number };
type Season = Run<Data, Pass>;

/**
 * The campaign counts one less than riskLayer. The honour pass has no entry in FILLED_BY, so it
 * starts from 0.
 */
const reached = (player: Player, code: number): number =>
  code === Activity.HangUpSystemWarOrder ? player.state.riskLayer - 1 : deedsOf(player)[FILLED_BY[code]!] ?? 0;

const stretchesOf = ({ config }: Season) => config as Stretch[];
/**
 * stretchFrom counts from 1, hence the - 1. Only start decides, so the stretch stays the same all
 * season, whatever points are added.
 */
const stretchOf = (run: Season): Stretch => stretchesOf(run)[stretchFrom(run.data.start, stretchesOf(run)) - 1]!;

/** The campaign's pass tells its levels with the data: they depend on where the player was. */
function levelsOf(run: Season) {
  return passLevels(run.code, run.config, run.code === Activity.HangUpSystemWarOrder ? { rewardsConfs: confsOf(run) } : {});
}

function confsOf(run: Season): [number, Entry[], Entry[]][] {
  const stretch = stretchOf(run);
  return sectionsOf(stretch).map((section, index) => [section, ...stretch[2][index]!]);
}

function levelOf(run: Season): number {
  const { points, start, extra } = run.data;
  switch (run.code) {
    case Activity.HangUpSystemWarOrder:
      // With sections 10, 15, 20 and 25, start 12 and points 8, he stands at 20 and only 15 and 20
      // count: level 2.
      return sectionsOf(stretchOf(run)).filter((section) => section > start && section <= start + points).length;
    case Activity.HonorOrder:
      return HonorOrderLevelLO.store.getValues().filter(({ exp }) => exp <= points).length;
  }
  const [, step, levels] = run.config as PassConfig;
  // With step 10, 37 points and 2 bought levels this is 3 + 2 = 5, but never more than the pass
  // has.
  return Math.min(levels.length, Math.floor(points / step) + extra);
}

/** All that is due on both tracks. */
function due(run: Season, level = levelOf(run)): Entry[] {
  const { freeTo, paidTo, isPurchase } = run.data;
  const levels = levelsOf(run);
  // With freeTo 3, paidTo 0 and level 5, a buyer gets the free rewards of levels 4 and 5 and the
  // paid ones of levels 1 to 5.
  return [...levels.slice(freeTo, level).flatMap(({ free }) => free), ...(isPurchase ? levels.slice(paidTo, level).flatMap(({ paid }) => paid) : [])];
}

/** Levels that fill up with what the player does in a season. */
export const passes = activityKind({
  codes: PASSES,
  fresh: ({ player, code }): Data => ({ start: reached(player, code), points: 0, extra: 0, isPurchase: false, freeTo: 0, paidTo: 0 }),
  told(run) {
    const { points, isPurchase, freeTo, paidTo, start } = run.data;
    const state = { level: levelOf(run), points, isPurchase, freeTo, paidTo };
    if (run.code !== Activity.HangUpSystemWarOrder) return state;
    return { ...state, orderCode: stretchFrom(start, stretchesOf(run)), rewardsConfs: confsOf(run) };
  },
  hears({ code, data, player }, deed) {
    if (FILLED_BY[code] !== deed) return false;
    // Noted as it happens: what the player does after the season counts for the next one.
    data.points = reached(player, code) - data.start;
    return true;
  },
  claim(run) {
    // Must be collected before the marks move, as due reads them.
    const rewards = addedUp(due(run));
    const level = levelOf(run);
    const { data } = run;
    demand(level > data.freeTo || (data.isPurchase && level > data.paidTo), ErrorCode.NotNow);
    data.freeTo = level;
    // Without a purchase paidTo stays put, so buying later still opens the paid track from level
    // 1.
    if (data.isPurchase) data.paidTo = level;
    return { rewards };
  },
  /** Levels for those who can't wait. */
  operate(run, asked) {
    const [, , levels, costs] = run.config as PassConfig;
    const num = numberIn(asked, 'num');
    demand(run.code !== Activity.HangUpSystemWarOrder && run.code !== Activity.HonorOrder && costs?.length && num > 0, ErrorCode.BadValue);
    // At level 8 of 10, 2 more can be bought and 3 are refused.
    demand(levelOf(run) + num <= levels.length, ErrorCode.LimitReached);
    run.data.extra += num;
    return { costs: costs.map(([type, code, each]): Entry => [type, code, each * num]) };
  },
  sells(run) {
    demand(!run.data.isPurchase, ErrorCode.AlreadyDone);
    const levels = levelsOf(run);
    const level = levelOf(run);
    // paidTo is still 0 before the purchase, so the paid rewards are listed from the first level
    // up to the present one. At level 3 of 12, unused is 0.75.
    return { rewards: [], late: levels.slice(0, level).flatMap(({ paid }) => paid), unused: 1 - level / levels.length };
  },
  sold: ({ data }) => void (data.isPurchase = true),
  mail: EMailType_Mail_Enum.EMailTypeHonorOrderRewards,
  ended(run) {
    // Added first, so that due counts the levels these points still bring.
    if (run.code === Activity.HonorOrder) run.data.points += unfetchedPoints(run);
    return addedUp(due(run));
  },
});
