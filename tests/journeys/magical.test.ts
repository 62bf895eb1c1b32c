import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { HeroModule } from '#client/module/hero/HeroModule';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalProxy } from '#client/module/magical/MagicalProxy';
import { ErrorCode } from '#client/rules/ErrorCode';
import { magicalLevel } from '#client/rules/magical';
import { grant } from '#host/game/booking';
import { campaignTeam } from '#host/module/hero/heroes';
import { magicalsOf, type MagicalState } from '#host/module/magical/magicals';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

const [TEAPOT, LAMP, OIL, BLANK] = [54000003, 54000009, 54000101, 54000105];
const SWORDS = 30001071;

beforeAll(loadContent);

const owned = (code: number) => MagicalModule.Ins.uuid2MagicalMap.getValues().filter((magical) => magical.code === code);

/** A collector whose first magical of that name has come so far. */
async function collector(code: number, growth: Partial<MagicalState> = {}): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { game: server } = game.host.gameServer;
  const player = game.player;
  server.change(() => {
    Object.assign(magicalsOf(player).all.find((magical) => magical.code === code)!, growth);
    grant(player, [[3, SWORDS, 1]]);
  });
  await game.reload();
  await game.tap('gp_start');
  return game;
}

async function train(game: Game, code: number): Promise<void> {
  openView('MagicalTrainPanel', UILayerType.View, { magicalInfo: owned(code)[0]! });
  await game.pass(1);
}

test('an entry rises with what lies in the stove; when all four have risen there is a new star', async () => {
  const game = await collector(LAMP, { entries: [101, 1, 2, 3].map((id, place) => ({ id, level: place < 2 ? 5 : 4 })) });
  await train(game, LAMP);
  await game.tap('升星');
  await game.tap('body');
  expect(game.items('randomAttrList')).toHaveLength(4);
  await game.tap('closeTipsNode');
  const sent = vi.spyOn(MagicalProxy.Ins, 'UpStarMagicalRequest');
  const [[lamp, other], [blanks]] = [owned(LAMP), owned(BLANK)];
  const raise = async (...food: number[]): Promise<void> => {
    await game.tap('upStarBtn');
    for (const row of food) await game.view('MagicalUpStarItemSelectPanel').items('list')[row]!.tap('selectBtn');
    await game.tap('upStarBtn');
    await game.pass(4);
  };

  expect(game.part('upStarBtn').label('label')).toBe('进 阶');
  await raise(0, 0, 1);
  expect(game.part('upStarBtn').label('label')).toBe('升 星');
  await raise(0, 0, 0);
  expect(sent.mock.calls.map(([{ uuidInfo }]) => uuidInfo)).toEqual([
    [{ uuid: blanks!.uuid, num: 2 }, { uuid: other!.uuid, num: 1 }],
    [{ uuid: blanks!.uuid, num: 3 }],
  ]);
  expect(game.messages.slice(-2)).toEqual(['进阶成功', '升星成功']);
  expect([MagicalModule.Ins.getMagical(lamp!.uuid)!.starLevel, game.part('maxTips').node.active]).toEqual([5, true]);
});

test('whoever feeds more than the last level takes is asked first', async () => {
  const { exp } = magicalLevel(LAMP, 39)!;
  const game = await collector(LAMP, { level: 39, exp: exp - 30 });
  await train(game, LAMP);
  const sent = vi.spyOn(MagicalProxy.Ins, 'UpGradeMagicalRequest');
  await game.tap('upLevelBtn');
  expect(game.messages.at(-1)).toBe('请放入升级道具');
  await game.items('foodList')[0]!.tap('addBtn');
  await game.tap('upLevelBtn');
  expect(game.view('CommonTipsDialog').shows('升满级后，经验会溢出并损失120，是否继续升级？')).toBe(true);
  await game.tap('取 消');
  expect(sent).not.toHaveBeenCalled();
  await game.pass(2);
  await game.tap('upLevelBtn');
  await game.tap('确 定');
  expect([owned(LAMP)[0]!.level, owned(OIL)[0]!.num, game.shows('已满级')]).toEqual([40, 39, true]);
});

test('who is refused may try again; who waits for the answer feeds nothing twice', async () => {
  const game = await collector(LAMP);
  await train(game, LAMP);
  const sent = vi.spyOn(MagicalProxy.Ins, 'UpGradeMagicalRequest');
  const feed = async (): Promise<void> => {
    await game.tap('upLevelBtn');
    await game.pass(2);
  };
  const reply = 'UpGradeMagicalR_Magical_S2C';
  await game.items('foodList')[0]!.tap('addBtn');
  await game.host.control.run('fail', { reply, err: ErrorCode.NotNow });
  await feed();
  await feed();
  expect([sent.mock.calls.length, owned(OIL)[0]!.num]).toEqual([2, 39]);

  await game.items('foodList')[0]!.tap('addBtn');
  await game.host.control.run('fail', { reply, mute: true });
  await feed();
  await feed();
  expect(sent).toHaveBeenCalledTimes(3);
});

test("a stamp changes an entry only after the warning, and never the magical's own gift", async () => {
  const game = await collector(LAMP, { entries: [101, 2, 3, 4].map((id) => ({ id, level: 0 })) });
  await train(game, LAMP);
  await game.tap('刻印');
  await game.tap('engraveBtn');
  await game.items('attrList')[0]!.tap();
  await game.items('attrList')[1]!.tap();
  await game.items('itemList')[0]!.tap();
  await game.tap('engraveBtn');
  await game.tap('确 定');
  expect(game.messages.slice(-2)).toEqual(['请先选择要刻印的词条', '这是它与生俱来的本领，改不了']);
  expect(owned(LAMP)[0]!.entry.getValues().map(({ id }) => id)).toEqual([101, 1, 3, 4]);
});

test('a hero puts a magical on, and a new beginning gives back what its panel has shown', async () => {
  const game = await collector(TEAPOT);
  const heroUuid = HeroModule.Ins.uuidListOnPos[0]!;
  const skills = () => campaignTeam(game.player)[1]!.skillIds.length;
  const before = skills();
  openView('MagicalSelectPanel', UILayerType.View, { heroUuid });
  await game.pass(1);
  await game.view('MagicalSelectPanel').items('list')[0]!.tap('selectBtn');
  const worn = MagicalModule.Ins.getHeroMagical(heroUuid!)!;
  expect(skills()).toBe(before + 1);

  openView('MagicalDetailPanel', UILayerType.View, { myMagicalUuid: worn.uuid });
  await game.pass(1);
  expect(game.view('MagicalDetailPanel').part('wearBtn').label('label')).toBe('卸 下');
  await game.tap('upBtn');
  await game.items('foodList')[0]!.tap('addBtn');
  await game.tap('upLevelBtn');
  await game.pass(2);
  await game.tap('rebornBtn');
  expect(game.view('MagicalRebornPanel').items('rewardList')).toHaveLength(1);
  await game.tap('confirmBtn');
  expect([MagicalModule.Ins.getMagical(worn.uuid)!.level, owned(OIL)[0]!.num]).toEqual([0, 40]);
});
