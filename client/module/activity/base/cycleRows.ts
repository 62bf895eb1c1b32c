import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { i18n } from '#client/extension/i18n/i18n';
import type { ActivityData, ActivityInfo } from '#client/module/activity/ActivityModuleEventType';
import { byStatus, type ActivityRow } from '#client/module/activity/base/ActivityRow';
import { listOf } from '#client/module/activity/base/listOf';
import type { CodesOf, Errands } from '#client/rules/activityContents';

type Code = CodesOf<Errands>;

/** Tasks come in rounds: the next one shows when all of a round are claimed. Progress counts from where the last one has ended for the same deed. */
export function cycleRows({ code: activityCode, config: [cycles, tasks] }: ActivityInfo<Code>, data: ActivityData<Code>, btnFunc: (row: ActivityRow) => void) {
  const perCycle = tasks.length / cycles || 0;
  const records = new Map(listOf(data.tasks).map((record) => [record.code, record]));
  const tasksOf = (cycle: number) => tasks.slice(cycle * perCycle, (cycle + 1) * perCycle);
  let done = 0;
  while (done < cycles && tasksOf(done).every(([code]) => records.get(code)?.targeted)) done++;
  const before = tasks.slice(0, Math.min(done, cycles - 1) * perCycle);
  const rows = tasksOf(Math.min(done, cycles - 1)).map(([id, [target], rewards, deed, title]): ActivityRow => {
    const base = before.findLast(([, , , counted]) => counted === deed)?.[1][0] ?? 0;
    const record = records.get(id);
    const progress = Math.min(record?.key ?? 0, target);
    const status = record && progress >= target ? (record.targeted ? Status.RECEIVED : Status.AVAILABLE) : Status.UNAVAILABLE;
    // Whoever hasn't begun stands at 0, wherever the last round has ended.
    const shown = status === Status.RECEIVED ? {} : { key: Math.max(0, progress - base), max: target - base };
    return { activityCode, id, title: i18n(title || '未配置标题'), status, rewards, btnFunc, ...shown };
  });
  return { done, cycles, rows: rows.sort((one, other) => byStatus(one, other)) };
}
