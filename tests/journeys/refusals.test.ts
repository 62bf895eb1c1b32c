import { BTN_COLOR } from '#client/core/constant/screen';
import { GrayEffect } from '#client/extension/display/GrayEffect';
import { shell } from '#client/extension/shell/shell';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { NoticeImg } from '#client/module/notice/NoticeImg';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ITEM } from '#content/tables/items/codes';
import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { grant, type Entry } from '#host/game/booking';
import { robotIds } from '#host/game/robots';
import { isUnlocked } from '#host/game/unlocks';
import { befriend } from '#host/module/friend/people';
import { found } from '#host/module/guild/guilds';
import { heroesOf } from '#host/module/hero/heroes';
import { Explorer } from '#tests/Explorer';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

/** Those who join in the first sections. */
const FIRST_FRIENDS = [41004001, 41005301, 41004701, 41005501, 41003901].map((code): Entry => [2, code, 1]);
/** What he can pay for isn't refused for another reason either. */
const WEALTH: Entry[] = [[1, 1, 20_000], [1, 2, 1_000_000], ...[ITEM.heroSection, ITEM.equipLevel, ITEM.equipSection].map((item): Entry => [3, item, 200])];
const SAVINGS: Entry[] = [[1, 1, 60], [1, 2, 400]];
/** A hero can't rise further before his next section. */
const SECTION_DUE = 20;
const REFUSED = /解锁|不足|敬请期待|无法|不能|已达|已满|还没有(东西|好友)/;
/** Nobody can be reached here, and nobody has said anything. */
const ANSWERS = /btn_kefu|send_btn/;
const CLOSED = /解锁|第\d+关|敬请期待|未/;

/** Of what lies on one card together, in design units. */
const CARD = 300;

/** It is grey, locked, or says when it opens. */
function looksClosed(node: Node): boolean {
  if (!node.active) return false;
  const isClosed = (part: Component & { string?: unknown; source?: unknown }): boolean =>
    (part instanceof GrayEffect && part.enabled) || (part instanceof CommonButtonComponent && part.color === BTN_COLOR.GRAY)
    || String(part.source).includes('locked') || (typeof part.string === 'string' && CLOSED.test(part.string));
  return /(^|_)lock/i.test(node.name) || node.components.some(isClosed) || node.children.some(looksClosed);
}

const isCalling = (node: Node): boolean => node.activeInTree && (node.name === NoticeImg.NodeName || node.children.some(isCalling));

test.each([[5, 'rich'], [12, 'poor'], [24, 'rich']])('in section %i no button that looks ready, or bears a red point, refuses a %s player',
  async (section, purse) => {
    shell.showPage = shell.openWindow = shell.exit = () => {};
    // He stays where he is.
    vi.spyOn(HangUpSystemProxy.prototype, 'DealBattleResultRequest').mockReturnValue();
    const game = await play({ account: 'new' });
    await game.tap('gp_start');
    await game.host.control.run('state', { account: 'ann', set: { riskLayer: section, level: Math.ceil(section / 2) } });
    game.host.gameServer.game.change(() => {
      grant(game.player, [...FIRST_FRIENDS.slice(0, section), ...(purse === 'rich' ? WEALTH : SAVINGS)]);
      if (isUnlocked(game.player, Module.Guild)) found(game.player, { name: '灯笼巷', notice: '', avatar: '', icon: '', requireFightCap: 0 });
      const town = game.player.game;
      if (isUnlocked(game.player, Module.Friend)) { for (const id of robotIds(town, 1).slice(0, 3)) befriend(game.player, town.player(id)!); }
      for (const hero of heroesOf(game.player).all) hero.level = purse === 'rich' ? SECTION_DUE : hero.level;
    });
    await game.reload();
    const explorer = new Explorer(game);
    const refused: string[] = [];
    await explorer.tryAll(async (button, where, place) => {
      const { parent } = button;
      const isReady = !looksClosed(parent && parent.width > 0 && parent.width < CARD ? parent : button) || isCalling(button);
      const said = game.messages.length;
      game.touch(place);
      await game.pass(0.3);
      await explorer.settle();
      const answer = game.messages.slice(said).filter((text) => REFUSED.test(text));
      if (isReady && answer.length && !ANSWERS.test(where)) refused.push(`${where}: ${answer}`);
      return false;
    });
    expect(refused).toEqual([]);
  }, 300_000);
