/*
 * Fights in the daily ruins with a hero strong enough to win or too weak, and checks what a fight
 * costs and pays. `enter` builds a new game each time, so the weak hero starts with all challenges
 * of the day.
 */
import { DailyFortressChapterLO } from '#client/config/lo/DailyFortressChapterLO';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import * as Proto from '#client/proxy/proto/DailyFortressProto';
import { isOpenOn } from '#client/rules/dailyFortress';
import { ErrorCode } from '#client/rules/ErrorCode';
import { diamondsOf } from '#client/rules/income';
import { serverWeekday } from '#client/rules/serverDate';
import { grant } from '#host/game/booking';
import { heroesOf, rosterOf } from '#host/module/hero/heroes';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

async function enter(level: number) {
  const played = await annPlays(EVERYTHING_OPEN);
  const { server, player, ann } = played;
  const chapters = server.game.change(() => {
    player.state.riskLayer = 40;
    grant(player, [[EEntityType_Common_Enum.EEntityTypeHero, 41000101, 1], ...diamondsOf(100)]);
    const [hero] = heroesOf(player).all;
    Object.assign(hero!, { level, sectionLevel: 5 });
    rosterOf(player).formation[0] = hero!.uuid;
    const weekday = serverWeekday(server.game.clock.now);
    // Takes the first chapter that is open today and the first that is shut. On a day with all of
    // them open there is no shut one, hence the `?.` below and the `if` in the last test.
    return [true, false].map((isOpen) => DailyFortressChapterLO.store.getValues().find((chapter) => isOpenOn(chapter, weekday) === isOpen));
  });
  const fight = (code: number) => ann.ask(new Proto.ChallengeFortress_DailyFortress_C2S({ code }), Proto.ChallengeFortressR_DailyFortress_S2C);
  return { ...played, fight, open: chapters[0]!.stages![0]!, shut: chapters[1]?.stages![0] };
}

test('a won stage takes a challenge and pays, its first prize once; a lost one takes none', async () => {
  const { fight, open, ann } = await enter(200);
  const wins = [await fight(open), await fight(open), await fight(open)];
  expect(wins.map(({ info }) => info.cTimes)).toEqual([2, 1, 0]);
  // Adds up the amounts of everything won. The first win also has the first prize, so it must be
  // larger; the second and third hold just the common reward and must be equal.
  const kinds = wins.map(({ clientReward }) => [...clientReward!.items].reduce((sum, { num }) => sum + num, 0));
  expect([kinds[0]! > kinds[1]!, kinds[1] === kinds[2]]).toEqual([true, true]);
  expect(await fight(open)).toEqual({ err: ErrorCode.LimitReached });
  // `buyCount` is the number bought before this, 0 here. With none left, the bought one makes
  // `cTimes` 1, and the next win uses it.
  const buy = new Proto.BuyFortressTimes_DailyFortress_C2S({ num: 1, buyCount: 0 });
  expect((await ann.ask(buy, Proto.BuyFortressTimesR_DailyFortress_S2C)).info).toMatchObject({ cTimes: 1, hBuyTimes: 1 });
  expect((await fight(open)).info.cTimes).toBe(0);

  const weak = await enter(1);
  // The lost fight leaves all three challenges.
  expect((await weak.fight(weak.open)).info.cTimes).toBe(3);
});

test('a gate is shut on other days, and a layer to those who are not that far', async () => {
  const { fight, open, shut } = await enter(200);
  // Five stages further on, the required layer is beyond the player's 40, though the gate is open
  // today.
  expect(await fight(open + 5)).toEqual({ err: ErrorCode.NotNow });
  if (shut) expect(await fight(shut)).toEqual({ err: ErrorCode.NotNow });
});
