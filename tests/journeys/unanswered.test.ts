/*
 * Makes the host refuse a request in the middle of different journeys and checks that the screen
 * lets go of the player again. An entry of the table names the reply that is to fail, the steps
 * that bring the client to ask for it, and how to tell that nothing is locked any more. The test
 * runs once per entry in a fresh game: it orders the refusal, takes the steps, and then compares
 * the newest message and the state of the screen.
 */
import { ADV_FUNTION_NAME } from '#client/core/constant/platform';
import { openView } from '#client/extension/ui/openView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { MiniSnakeGameView } from '#client/module/gameHall/snake/MiniSnakeGameView';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

type Wait = { reply: string; ask(game: Game): Promise<void>; isFree(game: Game): boolean };

/** Screens that hide or lock something until the host has answered. */
const WAITS: Record<string, Wait> = {
  'the dragon can dance again': {
    reply: 'DoCommonOperationR_Activity_S2C',
    async ask(game) {
      await game.host.control.run('activity', { code: Activity.GluttonousSnake, begins: -60, lasts: 600_000 });
      await game.pass(1);
      ActivityModule.Ins.openViewByCode(Activity.GluttonousSnake);
      await game.pass(2);
      await game.view('ActView354').tap('开始');
      await game.drag('knob', 'btn_close');
      // Straight on he comes to the rim of the square.
      await game.pass(12);
    },
    isFree: (game) => game.view('ActView354').shows('开始'),
  },
  'nobody looks up and down an empty street': {
    reply: 'StartMatchR_Qualifying_S2C',
    async ask(game) {
      openView('QualifyingMatchView');
      await game.pass(1);
    },
    isFree: (game) => !game.shows('qualifyingMatchView'),
  },
  'nobody waits before his rival for a fight': {
    reply: 'FightR_Qualifying_S2C',
    async ask(game) {
      openView('QualifyingMatchView');
      await game.pass(3);
      await game.tap('btn_fight');
    },
    isFree: (game) => !game.shows('qualifyingMatchView'),
  },
  'a level that was won leads back to the hall': {
    reply: 'PassMiniGameR_MiniGame_S2C',
    async ask(game) {
      openView('MiniSnakeGameView', undefined, { level: 1 });
      await game.pass(1);
      // Ends the fight by hand with a won game and an empty record, so that no level has to be
      // played. The name in brackets would reach even a private method, and `as never` lets the
      // incomplete result through.
      UIMgr.Ins.getView(MiniSnakeGameView)!['over']({ game: { hasWon: true }, record: [] } as never);
      await game.pass(2);
    },
    isFree: (game) => !game.shows('miniSnakeGameView'),
  },
  'no film keeps him that never begins': {
    reply: 'BeginAdR_PlayerInfo_S2C',
    async ask(game) {
      openView('AdFilmView', undefined, { place: ADV_FUNTION_NAME.TouchGoldReward, ended: () => {} });
      await game.pass(1);
    },
    isFree: (game) => !game.shows('adFilmView'),
  },
};

test.each(Object.entries(WAITS))('when the host refuses, %s', async (_what, { reply, ask, isFree }) => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  // Has to stand before `ask`: the request goes out during those steps, and a refusal ordered
  // later could come after the answer.
  await game.host.control.run('fail', { reply, err: ErrorCode.NotNow });
  await ask(game);
  expect([game.messages.at(-1), isFree(game)]).toEqual(['当前无法进行该操作', true]);
});
