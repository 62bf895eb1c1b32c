/*
 * Opens the screens of several activities with records that lack most of their fields, and looks
 * for screens that stay shut or show broken text. For each record the host first starts the
 * activity, then the sparse info is fed straight to ActivityModule, and the view is opened by its
 * code. Findings gather in wrong, so one run names all activities that fail.
 */
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/** How little a server may tell of an activity: what is 0 or empty is missing, or an empty list is an empty object. */
const RECORDS: [code: number, info: object, content?: object][] = [
  [Activity.RechargeTargetDay, {}],
  [Activity.OpenServerRecharge, {}],
  [Activity.GroupBuying, {}],
  [Activity.BeachDiaoBao, { landInfo: {}, taken: {} }],
  [Activity.LanternPray, {}],
  [Activity.LanternExtremeBattle, {}],
  [Activity.LimitTimeRanking, { scores: {} }],
  [Activity.NanGuaDeng, { gameJarShow: [[101]], zMap: {} }],
  [Activity.OverseasRecruit, {}, { t_pool: [] }],
  [Activity.GluttonousSnake, {}, [null, [[10, 1, []]]]],
  [Activity.NewRole, { giftL: [[1, 4_000_000_000]] }, [[1, 1, 0, []]]],
  [Activity.FishingCard, {}, [1]],
  [Activity.MonthCard, {}, [1, 30]],
  [Activity.WholeLifeCard, {}, [1]],
];

test('screens of activities open however little is told of them, and write no nonsense', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const wrong: string[] = [];
  for (const [code, info, content] of RECORDS) {
    // Began 60 s ago and lasts a day of 86400 s, so the activity is running when its screen opens.
    await game.host.control.run('activity', { code, content, begins: -60, lasts: 86_400 });
    await game.pass(0.3);
    // Has to come after the host's own news of the activity, which would otherwise replace the
    // sparse info. It takes info as JSON text.
    ActivityModule.Ins.onData({ code, info: JSON.stringify(info) });
    // As after the last draw from overseas: else there is no way to the ship.
    ActivityModule.Ins.setRuntimeData(code, { isOpted: true });
    HomeMoments.Ins.clear();
    ActivityModule.Ins.openViewByCode(code, { giftCode: 1 });
    await game.pass(0.7);
    const open = UIMgr.Ins.shownOn(UILayerType.View);
    if (!open.length) wrong.push(`${code} stays shut`);
    // The game written as a string has its texts in quotes, so the pattern catches a label such as
    // "Lv.NaN" but no word outside quotes.
    for (const [text] of String(game).matchAll(/"[^"]*(NaN|undefined)[^"]*"/g)) wrong.push(`${code} says ${text}`);
    // Without this a screen left from one record would count as open for the next and hide that it
    // stayed shut.
    for (const { name } of open) UIMgr.Ins.close(name);
  }
  expect(wrong).toEqual([]);
});
