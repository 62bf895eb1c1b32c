/*
 * Rolls the die of a board event and checks the walk of the piece, the prizes and the cost.
 * `comeToTheBoard` sets up an event with known cells, puts the player near the end of the round
 * and fixes the die, then hands out helpers that read the piece from the screen and the soap from
 * the host's bag. One test watches a roll frame by frame, the other leaves during the walk and
 * then rolls ten times.
 */
import { ActivityLO } from '#client/config/lo/ActivityLO';
import { GameSpine } from '#client/extension/display/GameSpine';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ActVIew343Config, getPostion } from '#client/rules/events/ActVIew343Config';
import type { BoardConfig, BoardData } from '#client/rules/events/board';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { grant, itemsOf } from '#host/game/booking';
import { runOf } from '#host/module/activity/runs';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const CODE = Activity.Monopoly;
/**
 * Must be the layout named in the event's content below: it gives the number of cells as well as
 * the points by which `standsOn` finds the piece.
 */
const LAYOUT = ActVIew343Config.ywly_bg_ywly;
/** Of the random source: the die shows five. */
const FIVE = 4.5 / 6;

/** The player stands on cell 22 of 24, a piece of soap lies on each. */
async function comeToTheBoard() {
  const game = await play({ account: 'late game' });
  const { game: town } = game.host.gameServer;
  // Cost and laps come from the client's own table; the cells alone are made up, so each stop pays
  // exactly one soap.
  const { laps, cost } = JSON.parse(ActivityLO.get(CODE)!.content) as BoardConfig;
  const cells = LAYOUT.posArr.map(() => ({ rewards: [item(ITEM.soap, 1)] }));
  await game.host.control.run('activity', { code: CODE, begins: 0, lasts: 600_000, content: { board: 'ywly_bg_ywly', cost, laps, cells } });
  await game.tap('gp_start');
  // The place is written into the player's run, which has to exist by then; that is why the game
  // was started once before. The reload makes the client begin from the new place.
  town.change(() => {
    grant(game.player, [item(ITEM.sugar, 40)]);
    (runOf(game.player, CODE)!.data as BoardData).place = 22;
  });
  await game.reload();
  await game.tap('gp_start');
  await game.pass(1);
  // 0.75 lies in the middle of the fifth of six equal parts, so each roll from here on gives five.
  town.random = () => FIVE;
  const open = async () => {
    openView('ActEntranceView', UILayerType.View, { entrance: 5, activityCode: CODE });
    await game.pass(1);
    if (game.shows('今天的菜单')) await game.tap('今天的菜单');
    return game.view('ActEntranceView');
  };
  // Between two cells no point is within one unit of the piece, and the result is -1.
  const standsOn = (): number => {
    const piece = game.view('ActEntranceView').part('role').node;
    return LAYOUT.posArr.findIndex(([point]) => Math.hypot(getPostion(LAYOUT, point).x - piece.x, getPostion(LAYOUT, point).y - piece.y) < 1);
  };
  return { game, open, standsOn, soaps: () => itemsOf(game.player)[ITEM.soap] ?? 0 };
}

test('the die shows what fell, and the piece walks on past the start; until it stands the board takes no touch', async () => {
  const { game, open, standsOn } = await comeToTheBoard();
  const screen = await open();
  const die = screen.node.find('dice_eff')!.getComponent(GameSpine)!;
  const faces = vi.spyOn(die, 'showSlot');
  expect(standsOn()).toBe(22);
  await screen.tap('use_one_btn');
  // The die has one face lit, and the piece has not yet left its cell.
  expect([faces.mock.calls.filter(([, isShown]) => isShown).map(([face]) => face), standsOn()]).toEqual([['5'], 22]);
  const passed: number[] = [];
  // At most four seconds of 60 frames each; the prize window ends the loop earlier.
  for (let frame = 0; frame < 240 && !game.shows('恭喜获得'); frame++) {
    // Half a second in, the piece is on its way, so this touch must bring the warning and no
    // second roll.
    if (frame === 30) game.touch(screen.part('use_one_btn').node.middle);
    await game.pass(1 / 60);
    const cell = standsOn();
    if (cell >= 0 && cell !== passed.at(-1)) passed.push(cell);
  }
  // 22 + 5 = 27, and 27 % 24 = 3: the walk goes on past the start.
  expect([passed.at(-1), game.messages.at(-1)]).toEqual([3, '当前正在行进中，不可操作']);
  // One sugar of 40 is gone, so the touch during the walk cost nothing.
  expect(itemsOf(game.player)[ITEM.sugar]).toBe(39);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  await screen.tap('get_reward_btn');
  expect(game.shows('骰子')).toBe(true);
});

test('who leaves on the way finds the piece at its goal and the prize in the bag; ten rolls are over within the time that a screen may be blocked', async () => {
  const { game, open, standsOn, soaps } = await comeToTheBoard();
  const before = soaps();
  await (await open()).tap('use_one_btn');
  // Closed right after the roll, while the piece is still to walk.
  UIMgr.Ins.close('ActEntranceView');
  await game.pass(1);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  const screen = await open();
  expect([standsOn(), soaps() - before]).toEqual([3, 1]);
  await screen.tap('use_ten_btn');
  let seconds = 1;
  for (; seconds < 60 && !game.shows('恭喜获得'); seconds++) await game.pass(1);
  // Ten fives are 50 steps: (3 + 50) % 24 = 5. Ten soaps come on top of the first, which makes 11.
  expect([seconds < 25, soaps() - before, standsOn()]).toEqual([true, 11, (3 + 50) % 24]);
});
