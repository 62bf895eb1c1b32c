import { ActivityLO } from '#client/config/lo/ActivityLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { Content } from '#tools/content/check/Content';

type Row = readonly [number, ...unknown[]];

/** They begin with a chance, a hero or a place at the till. */
const UNNUMBERED: readonly number[] = [Activity.HangUpSystemWarOrder, Activity.OverseasRecruit, Activity.IWD_IntimacyGift];

/** Rows are numbered upwards: where two numbers have changed places, that ends. */
export function* unorderedRows(content: Content): Generator<string> {
  for (const { code, content: text, editions } of content.rows(ActivityLO)) {
    if (UNNUMBERED.includes(code)) continue;
    for (const list of [JSON.parse(text || '[]'), ...(editions ?? [])].flatMap(listsIn)) {
      const wrong = list.find(([number], index) => index > 0 && number <= list[index - 1]![0]);
      if (wrong) yield `ActivityLO ${code}, content: ${JSON.stringify(wrong)} isn't numbered upwards`;
    }
  }
}

/** Not a reward, which is three numbers, and not one with its chance. */
const isRow = (value: unknown): value is Row => Array.isArray(value) && typeof value[0] === 'number' && value.flat().some((each) => typeof each !== 'number');

function listsIn(value: unknown): Row[][] {
  if (typeof value !== 'object' || value === null) return [];
  const inner = Object.values(value).flatMap(listsIn);
  return Array.isArray(value) && value.length > 1 && value.every(isRow) ? [value, ...inner] : inner;
}
