/*
 * Turns the config and the player's data of a pass into one common shape and derives from it what
 * screens and notices need. passOf comes first: it levels out the two kinds of config, with and
 * without stretches, and yields null while info or data is missing. passRows, isPassDue and
 * passProgress start from it and each have an answer for null. No state is kept here, so each call
 * reflects the current data.
 */
import { HonorOrderLevelLO } from '#client/config/lo/HonorOrderLevelLO';
import type { RewardTriple } from '#client/config/RewardList';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import type { Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CodesOf } from '#client/rules/activityContents';
import { hasStretches, passLevels, type PassConfig } from '#client/rules/passes';

/** A level as its row shows it: `status` and `rewards` are those of the bought track, `ext` has those of everybody. */
export type PassLevelRowVo = {
  id: number;
  status: Status;
  rewards: RewardTriple[];
  activityCode: number;
  btnFunc: (row: PassLevelRowVo) => void;
  /** `isEnd`: nothing comes behind this row. */
  ext: { status: Status; rewards: RewardTriple[]; isPurchase: boolean; isEnd?: 1; isHere?: boolean };
};

export type PassCode = CodesOf<PassConfig> | Activity.HangUpSystemWarOrder | Activity.HonorOrder;

/** These say where they end. */
const WITH_TERMINUS: readonly number[] = [Activity.ChampionWarOrder, Activity.ModuleWarOrder, Activity.TrialBossOrder];

export function passOf(code: PassCode) {
  const info = ActivityModule.Ins.getInfo(code);
  const data = ActivityModule.Ins.getData(code);
  if (!info || !data) return null;
  const { config } = info;
  const levels = passLevels(code, config, data);
  if (hasStretches(config)) {
    // orderCode counts from 1, so 3 picks config[2]; 0 or a missing value falls back to the first
    // stretch.
    const stretch = config[(data.orderCode || 1) - 1]!;
    return { data, stretch, goods: stretch[0], step: 1, oldPrice: stretch[1], levels, levelCosts: [] };
  }
  // The third entry is skipped. Defaults fill in for a short config, and a stretch of null tells
  // the two kinds apart later on.
  const [goods, step = 1, , levelCosts = [], oldPrice = 0] = config;
  return { data, stretch: null, goods, step, oldPrice, levels, levelCosts };
}

export function passRows(code: PassCode, btnFunc: (row: PassLevelRowVo) => void): PassLevelRowVo[] {
  const pass = passOf(code);
  if (!pass) return [];
  const { level, freeTo, paidTo, isPurchase } = pass.data;
  // Taken is checked before reached. With takenTo 3 and level 5, indexes 0 to 2 are received, 3
  // and 4 available, and 5 onwards unavailable. For the paid track isOpen is the purchase, so
  // unbought levels stay unavailable.
  const statusOf = (index: number, takenTo: number, isOpen = true): Status =>
    index < takenTo ? Status.RECEIVED : index < level && isOpen ? Status.AVAILABLE : Status.UNAVAILABLE;
  const rows = pass.levels.map(({ id, free, paid }, index): PassLevelRowVo => ({
    id,
    status: statusOf(index, paidTo, isPurchase),
    rewards: paid,
    activityCode: code,
    btnFunc,
    ext: { status: statusOf(index, freeTo), rewards: free, isPurchase, isHere: index === Math.max(level - 1, 0) },
  }));
  const nothing = { status: Status.UNAVAILABLE, rewards: [] };
  // Carries no rewards and can't be claimed; isEnd makes the row use its terminus ground and leave
  // out the level number.
  const end: PassLevelRowVo = { id: 0, ...nothing, activityCode: code, btnFunc, ext: { ...nothing, isPurchase, isEnd: 1 } };
  return WITH_TERMINUS.includes(code) ? [...rows, end] : rows;
}

/** Something is reached and not taken. */
export function isPassDue(code: PassCode): boolean {
  const pass = passOf(code);
  if (!pass) return false;
  const { level, freeTo, paidTo, isPurchase } = pass.data;
  // A free level counts only if it really has rewards, while on the bought track being above
  // paidTo is enough. If all free levels are taken, the slice is empty and gives false.
  return pass.levels.slice(freeTo, level).some(({ free }) => free.length) || (isPurchase && level > paidTo);
}

/**
 * One claim without values is enough, since a pass is fetched as a whole and not level by level.
 */
export const duePass = (code: PassCode): Claim[] => (isPassDue(code) ? [{ values: {} }] : []);

/** On the way to the next level. */
export function passProgress(code: PassCode): { have: number; need: number } {
  const pass = passOf(code);
  // A need of 1 rather than 0 keeps the ratio of the two defined.
  if (!pass) return { have: 0, need: 1 };
  const { data: { level, points }, step, levels } = pass;
  // Progress here is counted in sections, one less than the current: section 41 gives 40. The
  // index is zero-based, so levels[level] is the next level; behind the last one the stretch's own
  // goal is used.
  if (pass.stretch) return { have: (HangUpModule.Ins.challengeInfo?.sectionId ?? 1) - 1, need: levels[level]?.id ?? pass.stretch[3] };
  // The next level's exp is the goal; at the last level the lookup stays there instead of running
  // past the end.
  if (code === Activity.HonorOrder) return { have: points, need: HonorOrderLevelLO.get(Math.min(level + 1, levels.length))?.exp ?? 1 };
  // Points run on across levels, so the remainder is what counts: 250 points with a step of 100
  // show 50 of 100. At the last level the bar is shown full instead.
  return level >= levels.length ? { have: step, need: step } : { have: points % step, need: step };
}
