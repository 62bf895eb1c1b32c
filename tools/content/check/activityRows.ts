import { ActivityLO } from '#client/config/lo/ActivityLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { PricedGift } from '#client/rules/activityContents';
import type { Content } from '#tools/content/check/Content';

type Row = readonly [number, ...unknown[]];

/** They begin with a chance, a hero or a place at the till. */
const UNNUMBERED: readonly number[] = [Activity.HangUpSystemWarOrder, Activity.OverseasRecruit, Activity.IWD_IntimacyGift];

/** Columns of an activity that look alike to the compiler, and have changed places in a row. */
export function* turnedRows(content: Content): Generator<string> {
  for (const { code, content: text, editions } of content.rows(ActivityLO)) {
    for (const list of [JSON.parse(text || '[]'), ...(editions ?? [])].flatMap(listsIn)) {
      const unnumbered = list.find(([number], index) => index > 0 && number <= list[index - 1]![0]);
      if (unnumbered && !UNNUMBERED.includes(code)) yield `ActivityLO ${code}, content: ${JSON.stringify(unnumbered)} isn't numbered upwards`;
      const [, , [price] = []] = list.find(isPriced) ?? [];
      const turned = price && list.filter(isPriced).find(([, rewards]) => rewards.some((reward) => isSame(reward, price)));
      if (turned) yield `ActivityLO ${code}, content: ${JSON.stringify(turned)} gives what others cost`;
    }
  }
}

const isThing = (value: unknown): value is RewardTriple => Array.isArray(value) && value.length === 3 && value.every((each) => typeof each === 'number');
const isPriced = (row: Row): row is PricedGift => [1, 2].every((column) => isThing([row[column]].flat(1)[0])) && typeof row[4] === 'string';
const isSame = ([type, code]: RewardTriple, [otherType, otherCode]: RewardTriple): boolean => type === otherType && code === otherCode;

/** Not a reward, which is three numbers, and not one with its chance. */
const isRow = (value: unknown): value is Row => Array.isArray(value) && typeof value[0] === 'number' && value.flat().some((each) => typeof each !== 'number');

function listsIn(value: unknown): Row[][] {
  if (typeof value !== 'object' || value === null) return [];
  const inner = Object.values(value).flatMap(listsIn);
  return Array.isArray(value) && value.length > 1 && value.every(isRow) ? [value, ...inner] : inner;
}
