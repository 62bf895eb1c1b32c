import { expect, test } from 'vitest';
import { BagModule } from '#client/module/bag/BagModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { grant, present, type Entry } from '#host/game/booking';
import { play, type Game } from '#tests/play';

const [DOG, PIG] = [41004001, 41004701];
const [DOG_CHIP, TICKET] = [30100040, 30001013];

/** In the game, with what the player had before he came. */
async function enter(...owned: Entry[]): Promise<Game> {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  if (owned.length) {
    game.host.gameServer.game.change(() => grant(playerOf(game), owned));
    await game.reload();
    await game.tap('gp_start');
  }
  return game;
}

const playerOf = ({ host }: Game) => host.gameServer.game.playerOf('ann', 1)!;

test('heroes and items are there after the login, and whoever comes later joins them', async () => {
  const game = await enter([2, DOG, 1], [3, TICKET, 3]);
  const { heroList, uuidListOnPos } = HeroModule.Ins;
  expect(heroList.map(({ code, pos, attr }) => [code, pos, attr.getValue(1)! > 0])).toEqual([[DOG, 1, true]]);
  expect(uuidListOnPos).toEqual([heroList[0]!.uuid, '', '', '', '']);
  expect([BagModule.Ins.getItemNumByID(TICKET), SummonerModule.Ins.clickAttack > 0]).toEqual([3, true]);

  const heard: string[] = [];
  HeroModule.Ins.addListener(EHeroEventType.OnFormationHeroInfoUpdate, () => heard.push('formation'), game);
  BagModule.Ins.addItemListen(DOG_CHIP, (code, [num]) => heard.push(`${code}: ${num}`), game);
  game.host.gameServer.game.change(() => present(playerOf(game), [[2, PIG, 1], [2, DOG, 1]]));
  await game.pass(1);
  expect(game.view('CommonRewardView').items('list')).toHaveLength(2);
  await game.tap('点击任意空白地方关闭');
  expect(HeroModule.Ins.getHeroBySubType(47)).toMatchObject({ code: PIG, pos: 2 });
  expect([HeroModule.Ins.containsHeroInHistroy(PIG), HeroModule.Ins.getHeroBySubType(3)]).toEqual([true, null]);
  expect(heard).toEqual(['formation', `${DOG_CHIP}: 30`]);
});
