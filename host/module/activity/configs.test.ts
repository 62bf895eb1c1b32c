/*
 * Checks `configOf` against the real tables: that editions take turns from one period to the next,
 * and that item rewards grow with the section while diamonds stay the same.
 */
import { ActivityLO } from '#client/config/lo/ActivityLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { periodOf } from '#client/rules/activityDates';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { configOf } from '#host/module/activity/configs';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const BADGE = 30001001;
const anchors = { opening: 0, player: 0, milestone: 0 };

test('three times in a row an activity asks for something else and pays something else', () => {
  for (const code of [Activity.DailyCommonTask2, Activity.SdBlessing, Activity.ConsumerReward]) {
    const row = ActivityLO.get(code)!;
    const starts = new Set<number>();
    // Goes day by day from a fixed noon. Days of one period share a start, which the set keeps
    // once, so the loop ends at the third period.
    for (let now = Date.parse('2026-01-05T12:00:00+08:00') / 1000; starts.size < 3; now += DAY_SECONDS) {
      const period = periodOf(row.dates, anchors, now);
      if (period) starts.add(period.startDt);
    }
    // Section 0 keeps growth out of it, so only the edition can make the three texts differ.
    expect(new Set([...starts].map((start) => JSON.stringify(configOf(row, start, 0)))).size, row.productName).toBe(3);
  }
});

test('badges for an errand are more at a later section, diamonds are not', () => {
  const row = ActivityLO.get(Activity.DailyCommonTask)!;
  // Growth goes in steps of 10 sections, so 50 and 250 are used as they are. Start 0 gives turn 0,
  // the row's own content, for both.
  const [early, late] = [50, 250].map((section) => {
    const [, [errand]] = configOf(row, 0, section) as [number, [[number, [number], [number, number, number][]]]];
    return Object.fromEntries(errand[2].map(([, code, num]) => [code, num]));
  }) as [Record<number, number>, Record<number, number>];
  expect(late[BADGE]! / early[BADGE]!).toBeGreaterThan(3);
  expect(late[1]).toBe(early[1]);
});
