import { i18n } from '#client/extension/i18n/i18n';
import type { TaskVo } from '#client/module/task/TaskVo';
import { TaskType_Task_Enum } from '#client/proxy/proto/TaskProto';

/** What the toast says of an achievement. */
export type TaskAchievePopInfoVo = { titleStr: string; descStr: string; curValue: number; maxValue: number };

/** Short ways need no word on half of them. */
const WORTH_A_WORD = 10;

/** There is a toast at the half and at the end. `before` is what was done until now, as far as that is known. */
export function achievementNews({ config, key: curValue, target: maxValue, isDone }: TaskVo, before = curValue): TaskAchievePopInfoVo[] {
  if (config.type !== TaskType_Task_Enum.SecondAchievement) return [];
  const isHalf = maxValue >= WORTH_A_WORD && before * 2 < maxValue && curValue * 2 >= maxValue;
  if (isDone) return [{ titleStr: i18n('相册又多了一张！'), descStr: config.desc, curValue, maxValue }];
  return isHalf ? [{ titleStr: i18n('照片洗到一半了'), descStr: i18n`${config.desc}，已经${curValue}啦`, curValue, maxValue }] : [];
}

/** What has come while the player was elsewhere is told as one. */
export function summedUp(news: readonly TaskAchievePopInfoVo[]): TaskAchievePopInfoVo | undefined {
  const done = news.filter(({ curValue, maxValue }) => curValue >= maxValue);
  if (done.length < 2) return done[0] ?? news.at(-1);
  return { ...done[0]!, titleStr: i18n`相册又多了${done.length}张！`, descStr: done.map(({ descStr }) => descStr).join(i18n('、')) };
}
