import { ActivityModule } from '#client/module/activity/ActivityModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum as Kind } from '#client/proxy/proto/MailProto';
import { enter, guildsOf } from '#host/module/guild/guilds';
import { dropLetters, isUnread, lettersOf, sendLetter } from '#host/module/mail/letters';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

test('one tap fetches what waits in activities, letters, tasks and the guild; a letter that holds nothing stays to be read', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { game: town } = game.host.gameServer;
  town.change(() => {
    dropLetters(game.player, lettersOf(game.player).all);
    enter(guildsOf(game.player.realm).find((guild) => guild.members.length < 15)!, game.player);
    sendLetter(game.player, Kind.EMailTypeReward, [[1, 1, 5]]);
    sendLetter(game.player, Kind.EMailTypePersonalMessage, [], { text: '早上好', from: 10001 });
  });
  await game.reload();
  await game.tap('gp_start');
  const waits = (): boolean[] =>
    [
      ...[Activity.DailySignIn, Activity.TimeLimitGift].map((code) => NoticeType.makeActivityType(code)),
      NoticeType.GuildSignIn,
      NoticeType.Task_Main,
    ].map((notice) => NoticeMgr.Ins.isOn(notice));
  expect([waits(), ActivityModule.Ins.claims.length > 1]).toEqual([[true, true, true, true], true]);
  await game.tap('一键领取');
  await game.pass(2);
  expect([waits(), ActivityModule.Ins.claims.length]).toEqual([[false, false, false, false], 0]);
  expect(lettersOf(game.player).all.filter(isUnread).map(({ key }) => key)).toEqual([Kind.EMailTypePersonalMessage]);
});
