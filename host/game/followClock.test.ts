/*
 * Plays a host whose clock runs ahead by mistake and is then put right, and checks by a player's
 * requests, by records and by planned events that nothing is stuck, paid twice or moved off its
 * date. Each test has a `pass` that moves the clock and ticks at once, so that the host can notice
 * the jump before the next step. The order of the steps matters: what was planned before a jump
 * has to keep its time, and what was noted after it has to come back with the clock.
 */
import { TaskLO } from '#client/config/lo/TaskLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MakeGashapon_Gashapon_C2S, MakeGashaponR_Gashapon_S2C } from '#client/proxy/proto/GashaponProto';
import { GetHangUpRewards_HangUpSystem_C2S, GetHangUpRewardsR_HangUpSystem_S2C } from '#client/proxy/proto/HangUpSystemProto';
import { EMailType_Mail_Enum, ReadMail_Mail_C2S, ReadMailR_Mail_S2C } from '#client/proxy/proto/MailProto';
import { GetShopInfo_Shop_C2S, GetShopInfoR_Shop_S2C, RefreshGoods_Shop_C2S, RefreshGoodsR_Shop_S2C, ShopType_Shop_Enum } from '#client/proxy/proto/ShopProto';
import { GetTaskAllReward_Task_C2S, GetTaskAllRewardR_Task_S2C, TaskType_Task_Enum } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { goodsId } from '#content/tables/activity/activity';
import { grant } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { GameServer } from '#host/game/GameServer';
import { runOf } from '#host/module/activity/runs';
import { seasonOf } from '#host/module/guildWar/war';
import { sendLetter } from '#host/module/mail/letters';
import { annPlays } from '#tests/annPlays';
import { hostParts, stateFolder } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

/**
 * In seconds. A month is far more than the ten minutes that `followClock` lets pass unnoticed, and
 * less than the 90 days beyond which it takes no number for a time.
 */
const [HOUR, MONTH] = [3600, 30 * DAY_SECONDS];
const TICKET = 30001013;
/** Two of the day's tasks. */
const [FIRST, SECOND] = [10002, 10003];

beforeAll(loadContent);

test.each([{ restarts: false }, { restarts: true }])(
  'a clock that was a month ahead and is set right holds nothing up, and nothing is paid twice (the host restarts: $restarts)',
  async ({ restarts }) => {
    const folder = stateFolder();
    // Both are replaced when the host restarts. The helpers below read them anew at each call, and
    // so go on with the new host.
    let { server, ann } = await annPlays(60, folder);
    const pass = (seconds: number) => {
      server.game.clock.move(seconds);
      server.game.tick(Infinity);
    };
    const income = async () => {
      const { err, clientReward } = await ann.ask(new GetHangUpRewards_HangUpSystem_C2S(), GetHangUpRewardsR_HangUpSystem_S2C);
      return err || clientReward.items[0]!.num;
    };
    // Each request tells how many draws came before it, so this rises after every one that
    // succeeded.
    let draws = 0;
    /** Answers whether it was free. */
    const draw = async () => {
      const { err, clientCost } = await ann.ask(new MakeGashapon_Gashapon_C2S({ entry: 1, times: 1, total: draws }), MakeGashaponR_Gashapon_S2C);
      expect(err).toBeUndefined();
      draws++;
      return clientCost.items.length === 0;
    };
    const goods = async () => {
      const { shopInfo } = await ann.ask(new GetShopInfo_Shop_C2S({ type: ShopType_Shop_Enum.ShopTypeRefresh }), GetShopInfoR_Shop_S2C);
      // The ids become one string, so that two stocks can be compared with `===`.
      return { goods: [...shopInfo.buyRecords].map(({ id }) => id).join(), ...shopInfo };
    };
    const refresh = async () =>
      (await ann.ask(new RefreshGoods_Shop_C2S({ type: ShopType_Shop_Enum.ShopTypeRefresh, isFree: true }), RefreshGoodsR_Shop_S2C)).err;
    const tasks = async () => (await ann.ask(new GetTaskAllReward_Task_C2S({ type: TaskType_Task_Enum.Daily }), GetTaskAllRewardR_Task_S2C)).err;
    const accomplish = (code: number) => {
      // Reports the last target number in one go; `did` adds it to what the player has done
      // before.
      const { subType, target } = TaskLO.get(code)!;
      server.game.change(() => did(server.game.playerOf('ann', 1)!, subType, target!.at(-1)!));
    };
    const write = () => server.game.change(() => sendLetter(server.game.playerOf('ann', 1)!, EMailType_Mail_Enum.EMailTypeReward, [[1, 1, 5]]));
    const letters = async () => [...(await ann.ask(new ReadMail_Mail_C2S({ uuid: '' }), ReadMailR_Mail_S2C)).uuids].length;

    // Draws that aren't free have to succeed too, and two of those below cost something.
    server.game.change(() => grant(server.game.playerOf('ann', 1)!, [[3, TICKET, 9]]));
    pass(HOUR);
    const hourly = await income();
    expect(await draw()).toBe(true);
    accomplish(FIRST);
    expect(await tasks()).toBeUndefined();
    pass(MONTH);
    write();
    await income();
    // `refresh` answers undefined as long as it works, so this goes on until the free ones are
    // used up and an error comes.
    while (!(await refresh()));
    expect([await draw(), await draw()]).toEqual([true, false]);
    const ahead = await goods();
    expect(await letters()).toBeGreaterThan(0);
    accomplish(FIRST);
    expect(await tasks()).toBeUndefined();

    // The new host opens the same folder without the moves made above, so the time noted last lies
    // in its future. Without a restart the clock has to be moved back by hand.
    if (restarts) {
      server = new GameServer(hostParts(folder));
      ann = await new TestPlayer(server, 'ann').enter();
    } else pass(-MONTH);
    // Income was last collected at a wrong time L. Set back by L - now it becomes now, so nothing
    // has gathered yet, but nothing waits for a month either. The free draw stays used, and no
    // letter is left to read.
    expect([await income(), await draw(), await letters()]).toEqual([ErrorCode.NotNow, false, 0]);
    // The day that began by mistake counts as today, and its first task is paid already.
    expect(await tasks()).toBe(ErrorCode.NotNow);
    accomplish(SECOND);
    expect([await tasks(), await tasks()]).toEqual([undefined, ErrorCode.NotNow]);
    write();
    expect([await letters(), await letters()]).toEqual([1, 0]);
    const { renewDt, freeRefreshDt } = await goods();
    expect(renewDt - server.game.clock.now).toBeLessThan(DAY_SECONDS);
    expect(await refresh()).toBe(ErrorCode.LimitReached);
    expect(freeRefreshDt - server.game.clock.now).toBeLessThanOrEqual(6 * HOUR);
    pass(HOUR);
    // Exactly one hour after the clock was set right there is as much as after the first hour, so
    // the income counts from that moment.
    expect(await income()).toBe(hourly);
    pass(6 * HOUR);
    expect(await refresh()).toBeUndefined();
    pass(DAY_SECONDS);
    expect([(await goods()).goods === ahead.goods, await draw()]).toEqual([false, true]);
    expect(await tasks()).toBeUndefined();
  },
);

test('after a clock that was a day ahead for most of a day, what happened meanwhile is past, and what was planned before keeps its time', async () => {
  const { server: { game }, player } = await annPlays(60);
  const pass = (hours: number) => {
    game.clock.move(hours * HOUR);
    game.tick(Infinity);
  };
  // `followClock` finds times by the names of their fields: it would leave alone `startDt`,
  // `begins` and whatever starts with `day`.
  const times = (name: string): Record<string, number> => player.part(name, () => ({}));
  const { now } = game.clock;
  game.change(() => Object.assign(times('Plans'), { oldDt: now + 20 * HOUR }));
  pass(24);
  game.change(() => Object.assign(times('Plans'), { lastDt: now + 24 * HOUR, newDt: now + 44 * HOUR }));
  // The clock is now at hour 41, counted from `now`. This jump of 17 hours is noted as well, but
  // the longer one of 24 is kept with its plans.
  pass(17);
  // Back to hour 17. Only the jump of 24 hours is long enough to be the one undone, and `oldDt`
  // was known before it, so hour 20 stays. The other two lie after hour 17 and lose 24 hours: 24
  // becomes 0, and 44 becomes 20.
  pass(-24);
  expect(game.change(() => times('Plans'))).toEqual({ oldDt: now + 20 * HOUR, lastDt: now, newDt: now + 20 * HOUR });
});

test('a clock that was five hours ahead on a Sunday night moves no season, and what was bought in the next one is there when it begins', async () => {
  const { server: { game }, player } = await annPlays(200);
  const pass = (seconds: number) => {
    game.clock.move(seconds);
    game.tick(Infinity);
  };
  // Stops three hours before the next week begins. The clock then goes to two hours after that
  // moment, and back again.
  pass(game.clock.week + 7 * DAY_SECONDS - 3 * HOUR - game.clock.now);
  const monday = game.clock.now + 3 * HOUR;
  pass(5 * HOUR);
  // Looks the run up anew each time, because the clock decides which season's it is.
  const seasonPass = () => game.change(() => runOf(player, Activity.ModuleWarOrder)!);
  const { till } = game.parts;
  till!.settle(till!.order('ann', 1, goodsId(Activity.ModuleWarOrder, 1))!.id, true);
  expect(seasonPass()).toMatchObject({ startDt: monday, data: { isPurchase: true } });
  pass(-5 * HOUR);
  // `startDt` is a date of the calendar and isn't set back with the clock. Otherwise the run that
  // was paid for would begin five hours before Monday, and the last check would miss it.
  expect(seasonPass()).toMatchObject({ startDt: monday - 7 * DAY_SECONDS, data: { isPurchase: false } });
  // At the wrong hour this evening was already over. It is planned for two hours before Monday
  // again, since `planDates` replaces a date that is later than the next one by the clock.
  const evening = game.parts.store.get<{ at: number }>('SELECT at FROM events WHERE name = ?', 'an evening in the arena')!.at;
  expect([evening, seasonOf(game).begins]).toEqual([monday - 2 * HOUR, monday]);
  pass(4 * HOUR);
  expect(seasonPass()).toMatchObject({ startDt: monday, data: { isPurchase: true } });
});
