import { GameRichText } from '#client/extension/display/GameRichText';
import { shell } from '#client/extension/shell/shell';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { EMailType_Mail_Enum as Kind } from '#client/proxy/proto/MailProto';
import { itemsOf } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { dropLetters, lettersOf, sendLetter } from '#host/module/mail/letters';
import { Mail } from '#host/module/mail/Mail';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const BONE = 30000120;
const answers = Mail.handlers as Record<string, (player: Player, request: any) => object | void>;

test('all letters of a tab are emptied at once, each once, and the bag has what was in them', async () => {
  const read = vi.spyOn(answers, 'ReadMail');
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  const { game: host } = game.host.gameServer;
  const owned = () => [host.change(() => itemsOf(game.player)[BONE] ?? 0), BagModule.Ins.getItemNumByID(BONE)];
  host.change(() => {
    dropLetters(game.player, lettersOf(game.player).all);
    for (const num of [1, 2]) sendLetter(game.player, Kind.EMailTypeReward, [[3, BONE, num]]);
    sendLetter(game.player, Kind.EMailTypeFriendPet, [[3, BONE, 100]]);
  });
  await game.reload();
  await game.tap('gp_start');
  const [before] = owned();
  openView('MailMainPanel', UILayerType.View);
  await game.pass(1);
  const box = game.view('MailMainPanel');
  expect(box.items('list').length).toBe(2);
  for (const [tab, uuid, num] of [['常规邮件', '', 3], ['萌宠邮件', 'FriendPet', 103]] as const) {
    await box.tap(tab);
    await box.tap('btn_all');
    expect(read.mock.lastCall?.[1].uuid).toBe(uuid);
    UIMgr.Ins.close('CommonRewardView');
    await game.pass(1);
    expect(owned()).toEqual([before! + num, before! + num]);
    await box.tap('btn_all');
  }
  expect(read).toHaveBeenCalledTimes(2);
  await game.reload();
  await game.tap('gp_start');
  expect(owned()).toEqual([before! + 103, before! + 103]);
});

test('a letter of the game may lead to a page, one of a player is only text', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  const { game: host } = game.host.gameServer;
  const opened = vi.fn();
  shell.openWindow = opened;
  const show = async (kind: Kind, text: string, from?: number) => {
    host.change(() => sendLetter(game.player, kind, [], { text, from }));
    await game.pass(0.5);
    openView('MailDetailPanel', UILayerType.View, { uuid: lettersOf(game.player).all.at(-1)!.uuid });
    await game.pass(1);
    return game.view('MailDetailPanel').part('rt_content').node;
  };
  for (const address of ['https://example.com/a', 'javascript:alert(1)']) {
    const text = await show(Kind.EMailTypeSystem, `[公告](${address})`);
    game.touch(text.toWorld({ x: text.left + 12, y: text.top - 12 }));
    await game.pass(0.2);
  }
  expect(opened.mock.calls).toEqual([['https://example.com/a']]);
  const [robot] = game.player.realm.playerIds;
  const text = await show(Kind.EMailTypePersonalMessage, '<color=#ff0000>x</color>', robot);
  expect(text.getComponent(GameRichText)!.segments.map((segment) => segment.text)).toEqual(['<color=#ff0000>x</color>']);
  expect(lettersOf(game.player).all.at(-1)!.status).toBe(1);
});
