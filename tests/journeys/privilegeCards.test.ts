import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { bonusLines, cardButton, cardOf } from '#client/module/activity/cards/cardState';
import { DailyFortressModule } from '#client/module/dailyFortress/DailyFortressModule';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { bowlContents } from '#client/module/hangup/offline/bowl';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import type { Card } from '#client/rules/cards';
import { CARD_OF_30_DAYS, cardDaysLeft, termsOf } from '#client/rules/cards';
import { serverDayStart } from '#client/rules/serverDate';
import { goodsId } from '#content/tables/activity/activity';
import { ITEM } from '#content/tables/items/codes';
import { diamonds } from '#content/tables/values';
import { itemsOf } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import { lettersOf } from '#host/module/mail/letters';
import { hostParts, stateFolder } from '#tests/hostParts';
import { payAtOnce } from '#tests/payAtOnce';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const [HOUR, DAY] = [3600, 86_400];

async function enter(parts = hostParts()) {
  const game = await play({ account: 'late game', parts });
  payAtOnce(game);
  await game.tap('gp_start');
  const buy = async (code: number) => {
    ActivityModule.Ins.openViewByCode(code);
    await game.tap(cardButton(code).string);
    UIMgr.Ins.close('CommonRewardView');
    await game.pass(1);
  };
  return { game, buy };
}

test.each(['Asia/Tokyo', 'America/New_York', 'UTC'])('the day of the purchase is the first of thirty, also in %s', (zone) => {
  const [before, midnight] = [process.env.TZ, serverDayStart(1_700_000_000) + DAY];
  process.env.TZ = zone;
  const left = [0, 29 * DAY - 1, 29 * DAY].map((later) => cardDaysLeft(30, midnight - 60, midnight + later));
  process.env.TZ = before;
  expect(left).toEqual([29, 1, 0]);
});

test('a month card makes nights longer and richer, as long as it runs', async () => {
  const { game, buy } = await enter();
  const content: Card = [goodsId(Activity.MonthCard, 1), 30, [], [[1, 1, 60]], 7200, 100];
  await game.host.control.run('activity', { code: Activity.MonthCard, content });
  expect(bonusLines(termsOf(Activity.MonthCard, content))).toEqual(['挂机时间上限增加2小时', '挂机狗粮收益增加10%']);
  const night = async () => {
    await game.host.control.run('clock', { seconds: 15 * HOUR });
    await game.pass(3);
    await game.reload();
    await game.tap('gp_start');
    return [HangUpModule.Ins.hangupInfo!.hangUpLimit / HOUR, bowlContents().find(([type]) => type === 1)![2]] as const;
  };
  const [usual, gold] = await night();
  await buy(Activity.MonthCard);
  const [longer, richer] = await night();
  expect([usual, longer, (richer / 14 / (gold / 12)).toFixed(3)]).toEqual([12, 14, '1.100']);
  await game.host.control.run('clock', { days: 31 });
  expect([await night(), cardOf(Activity.MonthCard)!.runs, cardButton(Activity.MonthCard).string]).toEqual([[12, gold], false, '30元']);
});

test('who has the card of the ruins may dig once more, at once', async () => {
  const { buy } = await enter();
  const before = DailyFortressModule.Ins.cTimes;
  await buy(CARD_OF_30_DAYS);
  expect([before, DailyFortressModule.Ins.cTimes]).toEqual([3, 4]);
});

test('the fishing card is sold at the pond, and brings bait and lunch every day', async () => {
  const { game } = await enter();
  openView('FishingMainView', UILayerType.FullScreen);
  await game.pass(1);
  await game.tap('钓鱼卡');
  await game.view('ActView1109').tap('30元');
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  const before = itemsOf(game.player)[ITEM.baits[0]!] ?? 0;
  await game.view('ActView1109').tap('领 取');
  expect([itemsOf(game.player)[ITEM.baits[0]!]! - before, cardButton(Activity.FishingCard).string]).toEqual([5, '已领取']);
});

test('a fishing card that doesn’t say for how long lasts thirty days', async () => {
  const { game, buy } = await enter();
  await game.host.control.run('activity', { code: Activity.FishingCard, content: [goodsId(Activity.FishingCard, 1), null, [], [diamonds(1)]] satisfies Card });
  ActivityModule.Ins.openViewByCode(Activity.FishingCard);
  await game.pass(1);
  const view = game.view('ActView1109');
  const offered = [view.label('_days'), view.shows('_days')];
  await buy(Activity.FishingCard);
  expect([offered, view.label('_reday'), view.shows('_days')]).toEqual([['30', true], '30', false]);
});

test('who buys the lifelong card at the bowl is offered no more time there', async () => {
  const { game, buy } = await enter();
  openView('HangupOfflineRewardView');
  await game.pass(1);
  const bowl = game.view('HangupOfflineRewardView');
  const isOffered = bowl.shows('btn_buyTime');
  await buy(Activity.WholeLifeCard);
  expect([isOffered, bowl.shows('btn_buyTime')]).toEqual([true, false]);
});

test('the lifelong card writes every day, also about those on which the host was off', async () => {
  const folder = stateFolder();
  const { game, buy } = await enter(hostParts(folder));
  await buy(Activity.WholeLifeCard);
  await game.host.control.run('clock', { days: 1 });
  const parts = hostParts(folder);
  const server = new GameServer(parts);
  await parts.control.run('clock', { days: 2 });
  server.game.tick(Infinity);
  const player = server.game.playerOf('ann', 1)!;
  const letters = lettersOf(player).all.filter(({ key, text }) => key === EMailType_Mail_Enum.EMailTypeMonthCardReward && !text);
  expect(letters.map(({ attachs }) => attachs)).toEqual(Array(3).fill([diamonds(60)]));
});
