import { ItemLO } from '#client/config/lo/ItemLO';
import { shell } from '#client/extension/shell/shell';
import { FishingModule } from '#client/module/fishing/FishingModule';
import type { Point } from '#engine/Node';
import { grant, itemsOf, type Entry } from '#host/game/booking';
import { Desk } from '#host/game/Desk';
import type { Player } from '#host/game/Player';
import { isRobot } from '#host/game/robots';
import { befriend } from '#host/module/friend/people';
import { lead } from '#host/module/guild/life';
import { Explorer, screen } from '#tests/Explorer';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

/** Notes which requests cost the player something. */
function watchPurse(): string[] {
  const paid: string[] = [];
  const answer = Desk.prototype.answer;
  const amounts = (player: Player): [string, number][] => [...Object.entries(player.state.money), ...Object.entries(itemsOf(player))];
  vi.spyOn(Desk.prototype, 'answer').mockImplementation(function(this: Desk, session, frame) {
    const { player } = session;
    const before = amounts(player);
    answer.call(this, session, frame);
    const after = Object.fromEntries(amounts(player));
    if (!before.some(([code, amount]) => (after[code] ?? 0) < amount)) return;
    paid.push(player.game.modules.find(({ define }) => define.module === frame.module)!.define.byId(frame.message)!.name);
  });
  return paid;
}

test('on no screen does a second tap pay again before the first one is answered, or pay for what has just opened, and every button hears', async () => {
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
  const explorer = new Explorer(game);
  const paid = watchPurse();
  const faults: string[] = [];
  const tapTwice = async (where: string, place: Point, pause: number): Promise<void> => {
    const home = screen();
    // Once a tap has switched it on, the rod casts by itself, and pays for bait, whatever is tapped meanwhile.
    FishingModule.Ins.host.stop();
    paid.length = 0;
    explorer.delay = 1.5;
    game.touch(place);
    await game.pass(pause);
    // Nobody has looked yet at what the first tap has opened, or uncovered.
    const isUnseen = pause < 1 && screen() !== home;
    const first = paid.length;
    game.touch(place);
    await game.pass(0.1);
    const isPaidUnseen = isUnseen && paid.length > first;
    await explorer.settle();
    explorer.delay = 0;
    if (isPaidUnseen || new Set(paid).size < paid.length) faults.push(`${where}, twice within ${pause} s: ${paid}`);
  };
  const hasPaid = new Set<string>();
  await explorer.tryAll(async (_button, where, place) => {
    await tapTwice(where, place, hasPaid.has(where) ? 1.2 : 0.2);
    // The longer pause only matters where there is something to lose.
    const isWorthMore = paid.length > 0 && !hasPaid.has(where);
    hasPaid.add(where);
    return isWorthMore;
  });
  expect(faults).toEqual([]);
  expect([...explorer.deaf]).toEqual([]);
  expect(explorer.screens.length).toBeGreaterThan(100);
}, 300_000);
