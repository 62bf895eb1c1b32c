import { beforeAll, expect, test, vi } from 'vitest';
import { ItemLO } from '#client/config/lo/ItemLO';
import { shell } from '#client/core/shell/shell';
import type { Connect } from '#client/extension/stream/Connection';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import type { Node } from '#engine/Node';
import { TouchType } from '#engine/Touches';
import { grant, itemsOf, type Entry } from '#host/game/booking';
import { Desk } from '#host/game/Desk';
import type { Player } from '#host/game/Player';
import { isRobot } from '#host/game/robots';
import { befriend } from '#host/module/friend/people';
import { lead } from '#host/module/guild/life';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';

beforeAll(loadContent);

/** Seconds that an answer takes while a button is being tried. */
const LATE = 1.5;
/** So many of those that are alike, such as the entries of a menu or a list: on the home screen, one tap from there, and further on. */
const ALIKE = [15, 6, 2];
const LAYERS = [UILayerType.ExtGame, UILayerType.Tooltip, UILayerType.View];
/** The testers' tools give and take whatever they are asked for. */
const TOOLS = /test_tools|gm_button/;

/** Where a screen is found: the buttons that lead there from the home screen. */
type Way = readonly string[];

/** What can be touched right now, by its place in the tree. */
function buttons(root: Node, alike: number): Map<string, Node> {
  const { touches } = root.world!;
  const found = new Map<string, Node>();
  const visit = (node: Node, path: string): void => {
    if (!node.active || node.opacity === 0) return;
    if (node.events.has(TouchType.End) && !TOOLS.test(path)) {
      const { x, y } = node.middle;
      const { keeper } = touches.start(2, x, y);
      // Taken away beside everything, a touch does nothing.
      touches.move(2, Infinity, Infinity);
      touches.cancel(2);
      if (keeper === node) found.set(path, node);
    }
    const twins = new Map<string, number>();
    for (const child of node.children) {
      const number = (twins.get(child.name) ?? 0) + 1;
      twins.set(child.name, number);
      if (number <= alike) visit(child, `${path}/${child.name}${number}`);
    }
  };
  visit(root, '');
  return found;
}

/** The uppermost one. */
function screen(): string {
  const { Ins: ui } = UIMgr;
  const covering = LAYERS.map((layer) => ui.shownOn(layer).findLast((view) => view.isBlockInputEvents)).find(Boolean);
  return (covering ?? ui.getTopView(UILayerType.FullScreen))?.name ?? '';
}

/** Notes which requests cost the player something. */
function watchPurse(): string[] {
  const paid: string[] = [];
  const answer = Desk.prototype.answer;
  const amounts = (player: Player): [string, number][] => [...Object.entries(player.state.money), ...Object.entries(itemsOf(player))];
  vi.spyOn(Desk.prototype, 'answer').mockImplementation(function (this: Desk, session, frame) {
    const { player } = session;
    const before = amounts(player);
    answer.call(this, session, frame);
    const after = Object.fromEntries(amounts(player));
    if (!before.some(([code, amount]) => (after[code] ?? 0) < amount)) return;
    paid.push(player.game.modules.find(({ define }) => define.module === frame.module)!.define.byId(frame.message)!.name);
  });
  return paid;
}

/** Goes through all screens that a rich player finds by tapping, and taps twice on everything there. */
async function tapAllTwice(game: Game): Promise<{ faults: string[]; screens: string[] }> {
  const paid = watchPurse();
  const sent = vi.spyOn(SocketMgr.prototype, 'send');
  let delay = 0;
  const buttonsAt = (depth: number): Map<string, Node> => buttons(game.node, ALIKE[Math.min(depth, ALIKE.length - 1)]!);
  const enter = async (): Promise<void> => {
    const connect = SocketMgr.Ins.transport;
    SocketMgr.Ins.transport = ((address, client) => connect(address, {
      ...client, receive: (bytes) => void (delay ? TimeMgr.Ins.callLater(delay, () => client.receive(bytes)) : client.receive(bytes)),
    })) satisfies Connect;
    await game.tap('gp_start');
    await game.pass(3);
  };
  const settle = async (): Promise<void> => {
    if (sent.mock.calls.length || LAYERS.some((layer) => UIMgr.Ins.isOpening(layer))) await game.pass(delay + 0.4);
    sent.mockClear();
  };
  const go = async (way: Way): Promise<void> => {
    for (const layer of LAYERS) for (const { name } of UIMgr.Ins.shownOn(layer)) UIMgr.Ins.close(name);
    await game.pass(0.3);
    // Some buttons end the game.
    if (game.shows('gp_start')) await enter();
    if (screen() !== 'HangUpView') await game.view('MainView').tap('btn_risk');
    for (const [depth, step] of way.entries()) {
      const button = buttonsAt(depth).get(step);
      if (!button) return;
      game.touch(button.middle);
      await game.pass(0.3);
      await settle();
    }
  };
  await enter();
  const faults: string[] = [];
  const ways = new Map<string, Way>([[screen(), []]]);
  for (const [name, way] of ways) {
    await go(way);
    for (const path of screen() === name ? buttonsAt(way.length).keys() : []) {
      // The second pause only matters where there is something to lose.
      for (const pause of [0.2, 1.2]) {
        if (screen() !== name) await go(way);
        const place = screen() === name && buttonsAt(way.length).get(path)?.middle;
        if (!place) break;
        paid.length = 0;
        sent.mockClear();
        delay = LATE;
        game.touch(place);
        await game.pass(pause);
        // Nobody has looked yet at what the first tap has opened, or uncovered.
        const isUnseen = pause < 1 && screen() !== name;
        const first = paid.length;
        game.touch(place);
        await game.pass(0.1);
        const isPaidUnseen = isUnseen && paid.length > first;
        await settle();
        delay = 0;
        if (isPaidUnseen || new Set(paid).size < paid.length) faults.push(`${name} ${path}, twice within ${pause} s: ${paid}`);
        if (screen() && !ways.has(screen())) ways.set(screen(), [...way, path]);
        if (!paid.length) break;
      }
    }
  }
  return { faults, screens: [...ways.keys()] };
}

test('on no screen does a second tap pay again before the first one is answered, or pay for what has just opened', async () => {
  shell.showPage = shell.openWindow = shell.exit = () => {};
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  game.host.gameServer.game.change(() => {
    const { player } = game;
    grant(player, [[1, 1, 1e7], [1, 2, 1e9], ...ItemLO.store.getKeys().map((code): Entry => [3, code, 500])]);
    lead(player);
    for (const id of player.realm.playerIds.filter(isRobot).slice(0, 8)) befriend(player, player.game.player(id)!);
  });
  await game.reload();
  const { faults, screens } = await tapAllTwice(game);
  expect(faults).toEqual([]);
  expect(screens.length).toBeGreaterThan(100);
}, 300_000);
