/*
 * Plays offers, gifts, group purchases and bounties on a test server, mostly with one player.
 * `meet` sets up the game and returns the helpers that the tests share: some act as the client,
 * some move the clock, some change the state directly. Orders go through the till, where ordering
 * and paying are two steps. `told` asks for the run anew each time, so it shows the state of that
 * moment.
 */
import { ActivityLO } from '#client/config/lo/ActivityLO';
import * as Proto from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { serverDaysBetween } from '#client/rules/serverDate';
import { goodsId } from '#content/tables/activity/activity';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, experience } from '#content/tables/values';
import { grant, itemsOf, pay } from '#host/game/booking';
import { achieved, did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { runOf } from '#host/module/activity/runs';
import { activityInfo } from '#host/module/activity/tell';
import { lettersOf } from '#host/module/mail/letters';
import { annPlays } from '#tests/annPlays';
import { TestPlayer } from '#tests/TestPlayer';
import { settled } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { EActivityType_Activity_Enum: Activity, CommonActivityInfoP_Activity_S2C: Told } = Proto;
const [HOUR, DAY] = [3600, 86_400];
const GIFT = { gift: 1 };

/**
 * The section is how far the player has come at the start. Tests that watch early offers or
 * milestones begin lower than 30.
 */
async function meet(section = 30) {
  const { server, ann, player } = await annPlays(section);
  const { control, till } = server.game.parts;
  const change = <T>(step: () => T): T => server.game.change(step);
  const pass = (time: object) => control.run('clock', time);
  const passSection = (sectionId: number, who = player) => change(() => {
    // Set before the deed is recorded, so that whoever hears of it already finds the new layer.
    // The layer is one ahead: passing section 85 makes it 86.
    who.state.riskLayer = sectionId + 1;
    achieved(who, Deed.HangUpSystemSection, sectionId);
  });
  const told = (code: number, who: Player = player) => JSON.parse(activityInfo(change(() => runOf(who, code)!)).info);
  // Gives the id of an order not yet paid, or null if it was refused, so a test can let time pass
  // before the payment.
  const order = (code: number, gift = GIFT.gift) => till!.order('ann', 1, goodsId(code, gift))?.id ?? null;
  // Orders and pays in one go. False means that the order was refused and nothing was paid.
  const buy = (code: number, gift?: number) => {
    const id = order(code, gift);
    if (id) till!.settle(id, true);
    return id !== null;
  };
  const operate = (code: number, values: object, who = ann) =>
    who.ask(new Proto.DoCommonOperation_Activity_C2S({ code, jsonArgs: JSON.stringify(values) }), Proto.DoCommonOperationR_Activity_S2C);
  /** 0 when it has worked. */
  const choose = async (code: number, values: object) => (await operate(code, values)).err ?? 0;
  // The error code, or 0 when the reward was paid.
  const claim = async (code: number, values: object = {}) =>
    (await ann.ask(new Proto.GetCommonReward_Activity_C2S({ code, jsonArgs: JSON.stringify(values) }), Proto.GetCommonRewardR_Activity_S2C)).err ?? 0;
  return { server, ann, player, control, till: till!, change, pass, passSection, told, order, buy, operate, choose, claim };
}

test('to somebody who plays on for three days one offer a day opens by itself, none before section 10 and none twice', async () => {
  const { ann, player, pass, passSection, change, operate } = await meet(1);
  const offers: string[][] = [];
  const look = async (day: number) => {
    // `splice(0)` empties the list while reading it, so each push is counted once, on the day it
    // came.
    for (const { info } of ann.pushes.splice(0).filter((push) => push instanceof Told)) {
      const { offer } = JSON.parse(info!.info);
      if (!offer) continue;
      (offers[day] ??= []).push(`${info!.code}/${offer}`);
      // Answers as a client that has shown the offer, so it doesn't stay unseen.
      await operate(info!.code, { seen: offer });
    }
  };
  // `entries` numbers the days 0, 1 and 2, and each has its own range of sections to pass.
  for (const [day, sections] of [[1, 50], [51, 95], [96, 140]].entries()) {
    for (let section = sections[0]!; section <= sections[1]!; section++) {
      passSection(section);
      change(() => did(player, Deed.HeroUpGradeTimes));
      await look(day);
      if (section < 10) expect(offers).toEqual([]);
    }
    await pass({ days: 1 });
    // Whatever the change of day itself brings belongs to the next day.
    await look(day + 1);
  }
  // One offer on each of the three days played. What the last night brought is under index 3 and
  // is left out here.
  expect(offers.slice(0, 3).map((each) => each.length)).toEqual([1, 1, 1]);
  const all = offers.flat();
  // A set drops repeats, so equal sizes mean that no gift of an activity came twice.
  expect(new Set(all).size).toBe(all.length);
});

test('who passes many milestones at once is offered the last gift, for a day, and still gets what he ordered in time', async () => {
  const { player, passSection, told, order, till, pass } = await meet(19);
  // Goes from section 19 to 85 in one step. Of the gifts passed on the way only 103 is on sale,
  // and 102 can't even be ordered.
  passSection(85);
  expect(Object.keys(told(Activity.PassGift).timeLimit)).toEqual(['103']);
  expect(order(Activity.PassGift, 102)).toBeNull();
  await pass({ seconds: 23 * HOUR });
  // Ordered after 23 hours and paid after 25, which is an hour past the end of the offer.
  const id = order(Activity.PassGift, 103)!;
  await pass({ seconds: 2 * HOUR });
  // By now a new order is refused, but the one placed in time has yet to be settled.
  expect(order(Activity.PassGift, 103)).toBeNull();
  const tickets = () => itemsOf(player)[ITEM.gashaponTicket] ?? 0;
  const before = tickets();
  till.settle(id, true);
  // Settling the same order twice must pay once: 10 tickets, and a single entry in `targeted`.
  till.settle(id, true);
  expect([tickets() - before, told(Activity.PassGift).targeted]).toEqual([10, [103]]);
});

test('a new level and a hero’s new star bring a gift; that of a star holds something of the hero', async () => {
  const { player, control, change, told, buy, choose } = await meet();
  await control.run('state', { account: 'ann', set: { level: 9 } });
  change(() => grant(player, [[2, 41000101, 1]]));
  change(() => grant(player, [experience(1_000_000)]));
  const [level] = told(Activity.TriggerGifts).giftL;
  // A gift for a level has no hero, hence the 0, although the player owns one. The second purchase
  // of the same gift is refused.
  expect([player.state.level > 15, level.hero, buy(Activity.TriggerGifts, level.code), buy(Activity.TriggerGifts, level.code)]).toEqual([true, 0, true, false]);
  // Reported as seen, the level's gift stays in the list when the next one arrives, so the star's
  // gift is the second entry below.
  await choose(Activity.TriggerGifts, { seen: level.code });
  change(() => grant(player, [[2, 41000204, 1]]));
  const [, star] = told(Activity.TriggerGifts).giftL;
  // The gift names the hero just granted, and its first reward is 30 pieces that go with this
  // hero.
  expect([star.hero, star.rewards[0]]).toEqual([41000204, [3, 30100002, 30]]);
});

test('a first recharge pays on three days; other offers follow it at once, and when it has paid', async () => {
  const { player, buy, claim, pass, change } = await meet();
  // An activity that hasn't begun for this player has no run, and `runOf` gives null.
  const runs = (code: number) => change(() => runOf(player, code)) !== null;
  expect([await claim(Activity.Newfirstrecharge, { code: 1 }), runs(Activity.CareerGift)]).toEqual([ErrorCode.NotNow, false]);
  // The first recharge can be bought once, and the next offer is there as soon as it is paid.
  expect([buy(Activity.Newfirstrecharge), buy(Activity.Newfirstrecharge), runs(Activity.CareerGift)]).toEqual([true, false, true]);
  for (const day of [1, 2, 3]) {
    // Asks for the following day first, which must fail. On the third day that is code 4, so the
    // test only wants some error and doesn't name one.
    expect([await claim(Activity.Newfirstrecharge, { code: day + 1 }) > 0, runs(Activity.FirstRecharge)]).toEqual([true, false]);
    expect([await claim(Activity.Newfirstrecharge, { code: day }), await claim(Activity.Newfirstrecharge, { code: day })]).toEqual([0, ErrorCode.AlreadyDone]);
    await pass({ days: 1 });
  }
  // The recharge that started it all doesn't count here: the first target stays closed until
  // something more is bought.
  expect([runs(Activity.FirstRecharge), await claim(Activity.FirstRecharge, { code: 1 })]).toEqual([true, ErrorCode.NotNow]);
  buy(Activity.CareerGift);
  expect([await claim(Activity.FirstRecharge, { code: 1 }), await claim(Activity.FirstRecharge, { code: 2 })]).toEqual([0, ErrorCode.NotNow]);
});

test('a special can be bought from its day on, also later', async () => {
  const { control, buy } = await meet();
  // Begun two days ago, so the specials of three days are open.
  await control.run('activity', { code: Activity.SmallGift, begins: -2 * DAY, lasts: 7 * DAY });
  // The fourth is a day too early. The third and the first can be had, the first one only once.
  expect([4, 3, 1, 1].map((gift) => buy(Activity.SmallGift, gift))).toEqual([false, true, true, false]);
});

test('of two who buy in the same moment the second one pays what the first one has made it cost', async () => {
  const { server, ann, player, control, change, told, operate, choose } = await meet();
  const bob = await new TestPlayer(server, 'bob').enter();
  const other = server.game.playerOf('bob', 1)!;
  // `money` is an array that starts at 0 while currencies start at 1, hence the - 1. Each has 99
  // diamonds, as much as the full price.
  for (const each of [player, other])
    change(() => Object.assign(each.state, { riskLayer: 30, money: each.state.money.with(Currency.EPropertyTypeDiamond - 1, 99) }));
  // The pairs say from how many purchases which price holds, in ten-thousandths: 8000 from 10 on,
  // 6000 from 50 on. The second entry costs nothing but needs 51 purchases.
  const content = [[1, [diamonds(99)], [diamonds(1)], 1, [[0, 10_000], [10, 8000], [50, 6000]]], [[2, [], [diamonds(5)], 1, 51, 0, '']]];
  await control.run('activity', { code: Activity.GroupBuying, begins: 0, lasts: 7 * DAY, content });
  change(() => told(Activity.GroupBuying));
  // Puts 49 purchases in place, one short of the step at 50. They bear the first player's id, yet
  // he can still buy, so his own limit isn't counted from this list.
  change(
    () => (player.realm.part('GroupBuying', () => ({ purchases: [] as object[] })).purchases.push(
      ...Array.from({ length: 49 }, () => ({ id: player.id, at: 0 })),
    )),
  );
  // 49 purchases are fewer than the 51 that this one asks for.
  expect(await choose(Activity.GroupBuying, { id: 2 })).toBe(ErrorCode.NotNow);
  // Both requests are under way before either is answered. The first one finds 49 purchases and
  // the second 50.
  const replies = await Promise.all([operate(Activity.GroupBuying, { id: 1 }), operate(Activity.GroupBuying, { id: 1 }, bob)]);
  // 80 per cent of 99 is 79.2 and 60 per cent is 59.4, both rounded up.
  expect(replies.map(({ clientCost }) => [...clientCost!.items][0]!.num)).toEqual([80, 60]);
  // The counts that are read below come by push, so the game has to tick and everything pending
  // has to settle first.
  server.game.tick(Infinity);
  await settled();
  const seen = [ann, bob].map(({ pushes }) => pushes.filter((push) => push instanceof Proto.TownInfoP_Activity_S2C).at(-1)!.info!.info);
  // 49 purchases and these two make 51, and both players must have been told so.
  expect(seen.map((info) => JSON.parse(info).buyCount)).toEqual([51, 51]);
  // The first offer is used up for him, while the second one has now reached its 51.
  expect([await choose(Activity.GroupBuying, { id: 1 }), await choose(Activity.GroupBuying, { id: 2 })]).toEqual([ErrorCode.LimitReached, 0]);
});

test('neighbours join in all through the week, and never leave', async () => {
  const { control, told, pass } = await meet();
  await control.run('activity', { code: Activity.GroupBuying, begins: 0, lasts: 7 * DAY });
  const counts: number[] = [];
  for (let day = 0; day < 7; day++) {
    // Read before the clock moves, so the first value is that of the opening day.
    counts.push(told(Activity.GroupBuying).buyCount);
    await pass({ seconds: DAY });
  }
  // A sorted copy that equals the original means the count has not dropped from one day to the
  // next. Equal neighbours would pass.
  expect(counts).toEqual(counts.toSorted((a, b) => a - b));
  expect([counts[0], counts[3]! > 15, counts[6]! > 40, counts[6]! <= 60]).toEqual([0, true, true, true]);
});

test('a bounty counts what was spent before it was chosen, pays each target once, and sends what was left', async () => {
  const { player, control, change, told, choose, claim, pass } = await meet();
  await pass({ days: 4 });
  // Takes the rows from the loaded table, so the test runs on the real targets with dates of its
  // own.
  const content = JSON.parse(ActivityLO.get(Activity.ConsumerReward)!.content);
  await control.run('activity', { code: Activity.ConsumerReward, begins: 0, lasts: 2 * DAY, content });
  const chosen = () => told(Activity.ConsumerReward);
  // 0 stands for no bounty chosen yet.
  expect(chosen().consumerRewardType).toBe(0);
  change(() => did(player, Deed.HighGashaponTimes, 20));
  // The choice is final: a different id is refused afterwards as well.
  expect([await choose(Activity.ConsumerReward, { id: 1 }), await choose(Activity.ConsumerReward, { id: 3 })]).toEqual([0, ErrorCode.AlreadyDone]);
  // The 20 draws made before the choice are counted in full.
  expect([chosen().consumerRewardType, chosen().tasks[0].key]).toEqual([1, 20]);
  // The same code asked for twice gives NotNow and not AlreadyDone, as 20 draws don't reach
  // another payment.
  expect([await claim(Activity.ConsumerReward, { code: 0 }), await claim(Activity.ConsumerReward, { code: 0 })]).toEqual([0, ErrorCode.NotNow]);
  change(() => did(player, Deed.HighGashaponTimes, 10));
  // The activity lasts two days, so three days take it past its end with the next target reached
  // but unclaimed.
  await pass({ days: 3 });
  change(() => runOf(player, Activity.ConsumerReward));
  const letter = lettersOf(player).all.findLast(({ key }) => key === EMailType_Mail_Enum.EMailTypeActivityExpiredItemReturn);
  // The letter brings only what the 10 later draws have earned, and not again what was claimed.
  expect(letter?.attachs).toEqual([[3, ITEM.gashaponTicket, 3]]);
});

test('bound 点券 count as spent, and the second bounty waits for its day', async () => {
  const { player, control, change, told, choose, pass, server } = await meet();
  await pass({ days: 4 });
  const openDays = serverDaysBetween(server.game.parts.servers.find(1)!.openTime, server.game.clock.now);
  const content = JSON.parse(ActivityLO.get(Activity.ConsumerReward2)!.content);
  // Moves the day of the first row to tomorrow, counted from the server's opening, so the test
  // doesn't depend on how old the server is.
  content[1][0][4] = openDays + 1;
  await control.run('activity', { code: Activity.ConsumerReward2, begins: 0, lasts: 30 * DAY, content });
  // Before that day nothing is told at all, and a choice is refused.
  expect([told(Activity.ConsumerReward2), await choose(Activity.ConsumerReward2, { id: 1 })]).toEqual([{}, ErrorCode.NotNow]);
  await pass({ seconds: DAY });
  await choose(Activity.ConsumerReward2, { id: 1 });
  change(() => {
    // Neither purse alone covers 100, so the payment must take 70 from one and 30 from the other.
    // The key of 100 then shows that both were counted.
    player.state.money[Currency.EPropertyTypeDiamond - 1] = 70;
    player.state.money[Currency.EPropertyTypeDiamond2 - 1] = 30;
    pay(player, [diamonds(100)]);
  });
  expect(told(Activity.ConsumerReward2).tasks[0].key).toBe(100);
});
