import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HeroArtifactProxy } from '#client/module/heroArtifact/HeroArtifactProxy';
import { HeroTransformModule } from '#client/module/heroTransform/HeroTransformModule';
import { HeroTransformUtil } from '#client/module/heroTransform/utils/HeroTransformUtil';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { toySection, toyUpgrade } from '#client/rules/heroArtifact';
import { chipsInstead } from '#client/rules/heroGrowth';
import { buffsOfStage } from '#client/rules/heroTransform';
import { grant, itemsOf } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { campaignTeam, formationHeroes } from '#host/module/hero/heroes';
import { changeToy, toysOf } from '#host/module/heroArtifact/toys';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

const [BATTERY, GEARS] = [30001011, 30001008];
/** All are red and have one star. */
const ROCKET = 51002101;

beforeAll(loadContent);

async function enter(prepare: (player: Player) => void): Promise<{ game: Game; player: Player }> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { game: server } = game.host.gameServer;
  const player = game.player;
  server.change(() => prepare(player));
  await game.reload();
  await game.tap('gp_start');
  return { game, player };
}

test.each([[0, '阶段Ⅰ：(0/5)'], [17, '阶段Ⅲ：(5/5)'], [18, '阶段Ⅳ：(0/5)'], [29, '阶段Ⅴ：(5/5)'], [30, null]])(
  'transform level %i reads %s',
  (level, text) => expect(HeroTransformUtil.progressOf(level)).toBe(text),
);

test('the signpost of the batteries leads whoever stands in the laundry to what earns them', async () => {
  const { game } = await enter((player) => delete itemsOf(player)[BATTERY]);
  await game.view('MainView').tap('btn_hero');
  openView('TransformMainView', UILayerType.View);
  await game.pass(1);
  await game.tap('选择宠物');
  await game.view('HeroTransformChoosePanel').items('heroes')[0]!.tap();
  await game.tap('充 电');
  await game.pass(1);
  await game.view('ItemDetailView').tap('宠物改造');
  expect(game.view('HeroTransformTaskPanel').items('tasks')[0]!.label('taskLabel')).toBe('发电踏板');
});

test('a hero is washed while the player is away, and fights with the skill that he then chooses', async () => {
  const { game, player } = await enter((owner) => {
    grant(owner, [[3, BATTERY, 5], [3, chipsInstead(formationHeroes(owner)[0]!.code)[0]![1], 20]]);
  });
  await game.tap('宠物');
  await game.view('HeroMainView').tap('宠物');
  await game.tap('改 造');
  await game.tap('选择宠物');
  await game.view('HeroTransformChoosePanel').items('heroes')[0]!.tap();
  for (let battery = 0; battery < 5; battery++) await game.tap('充 电');
  expect(game.label('lbTitle')).toBe('阶段Ⅰ：(5/5)');
  await game.tap('开始改造');
  await game.tap('btnSelect');
  expect(game.messages.at(-1)).toBe('正在改造，等他出舱再换吧');

  await game.leave(600);
  await game.reload();
  await game.tap('gp_start');
  openView('TransformMainView', UILayerType.View);
  await game.pass(1);
  expect(game.label('lbTitle')).toBe('阶段Ⅱ：(0/5)');
  await game.tap('挑选本领');
  const panel = game.view('HeroTransformBreakView');
  await panel.tap('就穿这件');
  expect(game.messages.at(-1)).toBe('先挑一件本领吧');
  await panel.items('listBuff')[1]!.tap();
  await panel.tap('就穿这件');
  expect(campaignTeam(player)[1]!.skillIds).toContain(buffsOfStage(1)[1]);
  expect(game.shows('充 电')).toBe(true);
});

test('whoever has left without choosing his skill can do so while another one is being washed', async () => {
  const { game, player } = await enter((owner) => void (formationHeroes(owner)[1]!.transformLevel = 6));
  openView('TransformMainView', UILayerType.View);
  await game.pass(1);
  await game.tap('选择宠物');
  await game.view('HeroTransformChoosePanel').items('heroes')[0]!.tap();
  vi.spyOn(HeroTransformModule.Ins, 'isCabinBusy', 'get').mockReturnValue(true);
  await game.tap('btnSelect');
  await game.view('HeroTransformBreakView').items('listBuff')[0]!.tap();
  await game.tap('就穿这件');
  expect(campaignTeam(player)[2]!.skillIds).toContain(buffsOfStage(1)[0]);
});

test('a toy at the end of a stage is fed with others, and resetting it gives back what the preview shows', async () => {
  const { game, player } = await enter((owner) => {
    grant(owner, [[9, ROCKET, 1], [3, GEARS, 1000]]);
    changeToy(owner, toysOf(owner).all.find(({ code }) => code === ROCKET)!.uuid, (toy) => Object.assign(toy, { level: 19, sectionLevel: 1 }));
  });
  const owned = () => toysOf(player).all.filter(({ code }) => code !== ROCKET).map(({ code, num }) => [code, num] as const).sort(([a], [b]) => a - b);
  const before = owned();
  openView('TransformMainView', UILayerType.View, { subViewType: 1 });
  await game.pass(1);
  await game.view('ToyTransformSelectView').items('ScrollView')[0]!.tap();
  expect(game.label('lbTitle')).toBe('玩具改造');
  await game.tap('改 造');
  expect(game.label('lbTitle')).toBe('阶段突破');
  await game.tap('突 破');
  expect(game.messages.at(-1)).toBe('请选择消耗玩具');

  await game.tap('btnFeed');
  const panel = game.view('ToyTransformSelectView');
  for (const copy of panel.items('ScrollView').slice(0, 4)) await copy.tap();
  expect(panel.label('labelTip')).toBe('需放入1星橙色品质玩具：3/3');
  await panel.tap('确 定');
  const send = vi.spyOn(HeroArtifactProxy.Ins, 'UpSectionHeroArtifactRequest');
  await game.tap('突 破');
  expect(send.mock.calls[0]![0].uuidInfos!.map(({ num }) => num)).toEqual([2, 1]);
  await game.pass(4);
  expect(game.view('ToyTransformBreakView').label('lbAfter')).toBe('调试阶段');
  await game.tap('好 的');

  await game.tap('重置');
  await game.tap('btnMiddle');
  await game.view('ToyTransformResetSelectView').items('ScrollView')[0]!.tap();
  const returns = game.view('ToyTransformResetView').items('listReturns').map((item) => item.label('num'));
  expect(returns).toHaveLength(3);
  await game.view('ToyTransformResetView').tap('btnReset');
  await game.pass(3);
  expect(owned()).toEqual(before);
  // They come back without a fanfare.
  expect(game.view('CommonRewardView').items('list')).toHaveLength(3);
});

test('a toy rises as long as one holds the button, up to the end of its stage', async () => {
  const { game, player } = await enter((owner) => {
    grant(owner, [[9, ROCKET, 1], [3, GEARS, 10_000]]);
    changeToy(owner, toysOf(owner).all.find(({ code }) => code === ROCKET)!.uuid, (toy) => Object.assign(toy, { level: 4 }));
  });
  openView('TransformMainView', UILayerType.View, { subViewType: 1 });
  await game.pass(1);
  await game.view('ToyTransformSelectView').items('ScrollView')[0]!.tap();
  const { touches } = game.node.world!;
  const { x, y } = game.part('改 造').node.middle;
  touches.start(1, x, y);
  await game.pass(3);
  touches.end(1, x, y);
  expect([game.label('lbTitle'), toysOf(player).all.find(({ level }) => level > 0)!.level]).toEqual(['阶段突破', 10]);
});

test('levels and break-throughs that raise the same attribute make one row', async () => {
  const { game } = await enter(() => {});
  vi.spyOn(toyUpgrade(ROCKET, 10)!, 'attr', 'get').mockReturnValue([[Attr.Atk, 10000]]);
  vi.spyOn(toySection(ROCKET, 1)!, 'attr', 'get').mockReturnValue([[Attr.Atk, 5000]]);
  openView('ToyDetailView', UILayerType.View, { toyInfo: { uuid: '', code: ROCKET, num: 1, level: 10, sectionLevel: 1, heroUuid: '' } });
  await game.pass(1);
  const rows = game.view('ToyDetailView').items('list_transform');
  expect(rows.map((row) => [row.label('lb_name'), row.label('lb_value')])).toEqual([['攻击', '150']]);
});

test('a star takes another toy, but neither the one that gets it nor one that somebody wears', async () => {
  const { game, player } = await enter((owner) => grant(owner, [[9, ROCKET, 1]]));
  const spare = () => toysOf(player).all.find(({ code, heroUuid }) => code === ROCKET && !heroUuid)!;
  const price = async () => {
    openView('ToyUpStarView', UILayerType.View, { toyInfo: spare() });
    await game.pass(1);
    return game.view('ToyUpStarView').items('listCost')[0]!.label('costNum');
  };
  const wear = async (place: number) => {
    HeroArtifactProxy.Ins.PutOnHeroArtifactRequest({ uuid: spare().uuid, heroUuid: formationHeroes(player)[place]!.uuid });
    await game.pass(1);
  };
  expect([spare().num, await price()]).toEqual([3, '2/1']);
  await wear(0);
  expect(await price()).toBe('1/1');
  await wear(1);
  expect(await price()).toBe('0/1');
  await game.view('ToyUpStarView').tap('升 星');
  expect(game.view('ItemDetailView').shows('玩具机')).toBe(true);
  UIMgr.Ins.close('ItemDetailView');
  HeroArtifactProxy.Ins.PutDownHeroArtifactRequest({ uuid: toysOf(player).all.find(({ code, heroUuid }) => code === ROCKET && heroUuid)!.uuid });
  await game.pass(1);
  await game.view('ToyUpStarView').tap('升 星');
  await game.pass(2);
  expect(game.view('ToyUpStarSuccessView').label('toyName')).toBe('纸箱火箭');
  expect(toysOf(player).all.find(({ code }) => code === ROCKET + 1)!.num).toBe(1);
});
