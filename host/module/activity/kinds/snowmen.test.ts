/*
 * Throws snowballs as a client would and follows what comes of them. The first test goes through
 * building, both kinds of claim, the change of day and the ranking. The second lets the activity
 * run out with a reward unclaimed and looks for it among the letters.
 */
import * as Proto from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { GetCommonRank_Ranking_C2S, GetCommonRankR_Ranking_S2C, RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { grant } from '#host/game/booking';
import { runOf } from '#host/module/activity/runs';
import { activityInfo } from '#host/module/activity/tell';
import { lettersOf } from '#host/module/mail/letters';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const code = Proto.EActivityType_Activity_Enum.BeachDiaoBao;

test('ten balls make a snowman who sells ice from the next morning on; the rest goes to the next place, and all of it counts', async () => {
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN);
  await server.game.parts.control.run('activity', { code, begins: 0, lasts: 500_000 });
  // Thirteen balls pay for a throw of 3 and one of 10. The next single ball fails for want of
  // balls, while 11 and 0 are refused for the number itself.
  server.game.change(() => grant(player, [item(ITEM.snowball, 13)]));
  const build = async (times: number) =>
    (await ann.ask(new Proto.DoCommonOperation_Activity_C2S({ code, jsonArgs: JSON.stringify({ times }) }), Proto.DoCommonOperationR_Activity_S2C)).err ?? 0;
  const claim = async (values: object) =>
    (await ann.ask(new Proto.GetCommonReward_Activity_C2S({ code, jsonArgs: JSON.stringify(values) }), Proto.GetCommonRewardR_Activity_S2C)).err ?? 0;
  const told = () => JSON.parse(activityInfo(server.game.change(() => runOf(player, code)!)).info);
  expect([await build(3), await build(10), await build(1), await build(11), await build(0)]).toEqual([0, 0, ErrorCode.NotEnough, ErrorCode.BadValue,
    ErrorCode.BadValue]);
  // The 13 balls fill the first land with 10 and leave 3 on the second. The 1 at the end of the
  // first land says that a snowman finished today has no ice to give yet. The throw refused with
  // NotEnough has left no ball behind.
  expect([told().landInfo, told().points]).toEqual([[[1, 10, 1], [2, 3, 0]], 180]);
  // Without a code the claim is for ice, which is not ready today. Code 1 pays once, and code 2
  // asks for more than the 180 points reached.
  expect([await claim({}), await claim({ code: 1 }), await claim({ code: 1 }), await claim({ code: 2 })]).toEqual([ErrorCode.NotNow, 0, ErrorCode.AlreadyDone,
    ErrorCode.NotNow]);
  await server.game.parts.control.run('clock', { days: 1 });
  // After one night the ice can be fetched, and only once that day.
  expect([await claim({}), await claim({})]).toEqual([0, ErrorCode.NotNow]);
  const { list } = await ann.ask(new GetCommonRank_Ranking_C2S({ rankType: Ranking.RankingTypeNewZoneBeachRank, subType: 0 }), GetCommonRankR_Ranking_S2C);
  expect(list!.selfRank!.key).toBe(180);
});

test('what so many points bring comes by letter to whoever has not fetched it', async () => {
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN);
  const { control } = server.game.parts;
  await control.run('activity', { code, begins: 0, lasts: 1000 });
  server.game.change(() => grant(player, [item(ITEM.snowball, 10)]));
  await ann.ask(new Proto.DoCommonOperation_Activity_C2S({ code, jsonArgs: '{"times":10}' }), Proto.DoCommonOperationR_Activity_S2C);
  // The activity lasts 1000 seconds, so this goes well past its end without anything having been
  // claimed.
  await control.run('clock', { seconds: 2000 });
  server.game.change(() => runOf(player, code));
  // The letter holds the reward for points and no ice, because the snowman was finished on the
  // same day and had not opened yet.
  expect(lettersOf(player).all.filter(({ key }) => key === Mail.EMailTypeActivityExpiredItemReturn).map(({ attachs }) => attachs)).toEqual([goldBags(1)]);
});
