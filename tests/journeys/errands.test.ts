import { CrystalTowerTargetLO } from '#client/config/lo/CrystalTowerTargetLO';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { isWorthTaking } from '#client/module/hangup/offline/bowl';
import { reachedGoals } from '#client/module/hangup/sectionGoal';
import { errands } from '#client/module/main/errands';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum as Kind } from '#client/proxy/proto/MailProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { enter, guildsOf } from '#host/module/guild/guilds';
import { campaignOf } from '#host/module/hangup/progress';
import { dropLetters, isUnread, lettersOf, sendLetter } from '#host/module/mail/letters';
import { late } from '#tests/inMemory';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

test('one tap fetches what waits, and what that completes; then its place stays empty for a while, and letters that hold nothing are left to read', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { game: town } = game.host.gameServer;
  town.change(() => {
    campaignOf(game.player).hangUpLGDt -= 3600;
    // Enough for a single prize.
    game.player.state.money[Currency.EPropertyTypeCrystalTower - 1] = CrystalTowerTargetLO.get(1)!.costs.triples[0]![2];
    dropLetters(game.player, lettersOf(game.player).all);
    enter(guildsOf(game.player.realm).find((guild) => guild.members.length < 15)!, game.player);
    sendLetter(game.player, Kind.EMailTypeReward, [[1, 1, 5]]);
    sendLetter(game.player, Kind.EMailTypePersonalMessage, [], { text: '早上好', from: 10001 });
  });
  await game.reload();
  SocketMgr.Ins.transport = late(SocketMgr.Ins.transport, 0.2);
  await game.tap('gp_start');
  await game.pass(1);
  const waits = (): boolean[] =>
    [
      ...[Activity.DailySignIn, Activity.TimeLimitGift].map((code) => NoticeType.makeActivityType(code)),
      NoticeType.GuildSignIn,
      NoticeType.Task_Main,
      NoticeType.handBookEntryRedpoint,
    ].map((notice) => NoticeMgr.Ins.isOn(notice)).concat(reachedGoals().length > 0, isWorthTaking());
  const place = (): number => game.view('HangUpView').part('gp_right_first_one').node.children.length;
  expect([waits().indexOf(false), errands().length > 1, place()]).toEqual([-1, true, 1]);
  game.messages.length = 0;
  await game.tap('一键领取');
  await game.pass(2);
  expect(game.messages).not.toContain('已经完成过了');
  expect([waits().indexOf(true), errands().length, place()]).toEqual([-1, 0, 0]);
  await game.pass(8);
  expect(place()).toBe(1);
  expect(lettersOf(game.player).all.filter(isUnread).map(({ key }) => key)).toEqual([Kind.EMailTypePersonalMessage]);
});
