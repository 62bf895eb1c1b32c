import { UIMgr } from '#client/extension/ui/UIMgr';
import { RnakSubViewItem } from '#client/module/ranking/items/RnakSubViewItem';
import { RankConfig } from '#client/module/ranking/RankConfig';
import { CommonRankAndRewardPanel } from '#client/module/ranking/views/CommonRankAndRewardPanel';
import { RankingType_Ranking_Enum } from '#client/proxy/proto/RankingProto';
import { rankingOf } from '#host/game/rankings';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

test('the rank window shows who is ahead, and where the player stands', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  const realm = game.host.gameServer.game.realm(1);
  const neighbours = realm.playerIds.filter((id) => id !== game.player.id);
  // Whoever is looked at for the first time on a day grows.
  for (const id of neighbours) game.host.gameServer.game.player(id);
  const board = rankingOf(realm, RankingType_Ranking_Enum.RankingTypeFightCap);
  board.clear();
  [9e6, 8e6, 7e6, 6e6, 123456].forEach((power, index) => board.set(index < 4 ? neighbours[index]! : game.player.id, power));
  neighbours.slice(4, 254).forEach((id, place) => board.set(id, 99999 - place));
  await game.tap('btn_left_bottom');
  await game.tap('排行榜');
  const panel = game.view('CommonRankAndRewardPanel');
  await panel.tap('战力');
  expect(panel.part('place1').label('lb_value')).toBe('战力：900万');
  expect([panel.part('self').label('rankTxt'), panel.part('self').label('valueTxt')]).toEqual(['5', '12.3456万']);
  expect(panel.items('list').slice(0, 2).map((row) => row.label('valueTxt'))).toEqual(['600万', '12.3456万']);
  await panel.tap('btn_close');
});

test('a row knows the last place that counts, and who has none', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  await game.pass(1);
  UIMgr.Ins.open(CommonRankAndRewardPanel);
  await game.pass(0.5);
  const row = UIMgr.Ins.getView(CommonRankAndRewardPanel)!.root.find('self')!.getComponent(RnakSubViewItem)!;
  const drawn = [200, 201, 0].map((rank) => {
    row.data = { rankData: { rank, key: 1, playerBaseInfo: { playerId: 1, name: 'Ann', avatar: '' } as never } };
    return row.rankTxt!.node.active ? row.rankTxt!.string : row.noRankTxt!.active;
  });
  expect(drawn).toEqual(['200', '200+', true]);
  await game.pass(0.1);
  expect(row.playerName.node.middle.y, 'with nothing below it, the name stands in the middle').toBeCloseTo(row.node.middle.y);
});

test('every name opens, also where its feature is still to come', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  await game.pass(1);
  for (const configName of Object.keys(RankConfig) as (keyof typeof RankConfig)[]) {
    UIMgr.Ins.open(CommonRankAndRewardPanel, undefined, { configName });
    await game.pass(0.4);
    expect(UIMgr.Ins.isOpenAndShowed('CommonRankAndRewardPanel'), configName).toBe(true);
    UIMgr.Ins.close('CommonRankAndRewardPanel');
  }
});
