import { beforeAll, expect, test } from 'vitest';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import { phaseAt } from '#client/rules/guildWar';
import { seasonOf } from '#host/module/guildWar/war';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';

beforeAll(loadContent);

/** He leads a guild; a short season has begun, and it is this phase. */
async function begin(status: Status) {
  const game = await play({ account: 'guild leader' });
  await game.tap('gp_start');
  await game.host.control.run('war', {});
  await until(game, status);
  return game;
}

async function until(game: Game, status: Status) {
  const world = game.host.gameServer.game;
  const phase = () => phaseAt(seasonOf(world), world.clock.now);
  while (phase().status !== status) {
    await game.leave(phase().endDt - world.clock.now);
    world.tick(Infinity);
  }
  await game.pass(2);
}

async function show(game: Game, view: Parameters<typeof openView>[0], data?: object) {
  openView(view, UILayerType.View, data as never);
  await game.pass(1.5);
  return game.view(view);
}

test('until line-ups are fixed one enrols', async () => {
  const game = await begin(Status.Adjust);
  const field = await show(game, 'GuildWarMain2View');
  expect([field.label('cur_phase_lb'), field.label('next_phase_lb'), field.part('apply_btn').label('label')]).toEqual(['当前报名布阵阶段进行中', '进入锁阵阶段', '报名']);
  await game.tap('apply_btn');
  await game.pass(1);
  expect(field.part('apply_btn').label('label')).toBe('已报名');
});
