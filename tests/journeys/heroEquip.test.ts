import { BTN_COLOR } from '#client/core/constant/screen';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BagModule } from '#client/module/bag/BagModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroQuickTrainSubViewType } from '#client/module/hero/views/HeroStagePanel';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { attrText } from '#client/pieces/item/HeroAttrItemComponent';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { equipLevelCosts, equipLevelRow } from '#client/rules/heroEquip';
import { grant } from '#host/game/booking';
import type { Part } from '#tests/Part';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const [SCREW, PLAN] = [30001003, 30001004];
const LAST = { level: 200, sectionLevel: 9 };

type Steps = { level: number; sectionLevel: number };

const costOf = (slot: number, from: number, to: number) => equipLevelCosts(53_000_000 + slot, from, to)[0]![2];

/** The wardrobe of a team whose first hero has pieces like these. */
async function openWardrobe(slots: Steps[], screws: number): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { game: server } = game.host.gameServer;
  const player = game.player;
  server.change(() => {
    grant(player, [[3, SCREW, screws], [3, PLAN, 100]]);
    player.collection('Equips').set(HeroModule.Ins.uuidListOnPos[0]!, { slots });
  });
  await game.reload();
  await game.tap('gp_start');
  await game.tap('btn_equip');
  return game;
}

const pieces = (game: Game): Part[] => ['leftSlots', 'rightSlots'].flatMap((list) => game.view('HeroEquipMainView').items(list));
const offerOf = (slot: Part) => [slot.part('operateBtn').label('label'), slot.part('operateBtn').node.getComponent(ColorCostBtnComponent)!.color];
const stock = () => [SCREW, PLAN].map((code) => BagModule.Ins.getItemNumByID(code));

test('each piece says what it is, what it gives, and what its button does', async () => {
  const game = await openWardrobe([{ level: 40, sectionLevel: 1 }, { level: 41, sectionLevel: 2 }, { level: 55, sectionLevel: 2 }, {
    level: 59,
    sectionLevel: 2,
  }], costOf(3, 55, 59));
  expect(pieces(game).map((slot) => [slot.label('equipName'), ...offerOf(slot)])).toEqual([
    ['工匠铁锤(4/4)', '进 阶', BTN_COLOR.PURPLE],
    ['晨跑背心(3/4)', '强化4次', BTN_COLOR.YELLOW],
    ['晨跑耳机(3/4)', '强化5次', BTN_COLOR.YELLOW],
    ['晨跑球鞋(3/4)', '强 化', BTN_COLOR.YELLOW],
  ]);
  await pieces(game)[0]!.tap('进 阶');
  await game.view('HeroEquipUpSectionPanel').tap('确 定');
  expect(game.messages).toContain('进阶成功');
  expect(pieces(game).map((slot) => slot.label('equipName'))).toEqual(['晨跑球拍(4/4)', '晨跑背心(4/4)', '晨跑耳机(4/4)', '晨跑球鞋(4/4)']);
});

test('untouched pieces show no level, and give what the first one gives; without material the button is grey', async () => {
  const game = await openWardrobe([], costOf(1, 0, 2) - 1);
  const slots = pieces(game);
  const given = [1, 3, 2, 4].map((slot) => equipLevelRow(53_000_000 + slot, 1)!.attr.at(-1)!);
  expect(slots.map((slot) => [slot.label('equipName'), slot.label('attrValue'), slot.shows('itemLevel'), ...offerOf(slot)])).toEqual(
    ['旧扫帚', '旧汗衫', '旧球帽', '旧拖鞋'].map((name, index) => [name, attrText(...given[index]!, '+'), false, '强 化', BTN_COLOR.GRAY]),
  );
  await slots[0]!.tap('强 化');
  expect(game.view('ItemDetailView').shows('强化螺丝')).toBe(true);
});

test('all pieces are strengthened together; a reset gives back what it has shown', async () => {
  const game = await openWardrobe([], 10_000);
  const uuid = HeroModule.Ins.uuidListOnPos[0]!;
  const levels = () => HeroEquipModule.Ins.getHeroEquips(uuid).map(({ level }) => level);
  const [before, power] = [stock(), HeroModule.Ins.getHero(uuid)!.fightCap];
  await game.tap('全部强化');
  expect(levels()).toEqual([20, 20, 20, 20]);
  expect(HeroModule.Ins.getHero(uuid)!.fightCap).toBeGreaterThan(power);
  await game.tap('全部强化');
  expect(game.messages).toContain('装备需要先进阶');
  const paid = before[0]! - stock()[0]!;
  await game.tap('全部重置');
  const question = game.view('CommonSellRewardView');
  expect(question.items('rewardList').map((item) => item.label('num'))).toEqual([`x${paid}`]);
  await question.tap('确 认');
  await game.tap('点击任意空白地方关闭');
  expect([levels(), stock(), HeroModule.Ins.getHero(uuid)!.fightCap]).toEqual([[0, 0, 0, 0], before, power]);
});

test('in the hero panel a finished piece says so, and one without choice shows the suit', async () => {
  const game = await openWardrobe([LAST, LAST, LAST, { level: 190, sectionLevel: 9 }], 1000);
  openView('HeroQuickTrainView', UILayerType.View, { uuid: HeroModule.Ins.uuidListOnPos[0]!, tab: HeroQuickTrainSubViewType.Equip });
  await game.pass(1);
  const panel = game.view('HeroQuickTrainView');
  expect([panel.label('equipName'), panel.shows('upLevelBtn')]).toEqual(['灯王红鞋(4/4)', true]);
  await panel.tap('equipItem1');
  expect([panel.shows('装备已满级'), panel.shows('upLevelBtn')]).toEqual([true, false]);
  await panel.tap('touchNode');
  expect([panel.label('suitName'), panel.shows('装备已满级')]).toEqual(['灯王套装 (4/4)', false]);
});

test("another player's heroes can be looked at, with what they wear", async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  openView('OtherPlayerInfoPanel', UILayerType.View, { playerId: 10000 });
  await game.pass(1);
  await game.view('OtherPlayerInfoPanel').tap('pos1');
  const panel = game.view('CommonHeroInfoDetailView');
  expect(panel.items('heroAttrs')).toHaveLength(4);
  await panel.tap('装备');
  expect([panel.shows('equipItem4'), panel.shows('upLevelBtn'), panel.shows('全部强化'), panel.shows('emptyMagicalItem')]).toEqual([true, false, false, true]);
  await panel.tap('符文');
  expect(panel.shows('skillBtn')).toBe(false);
  await panel.tap('培养');
  expect(panel.shows('heroAttrs')).toBe(true);
  await panel.tap('skillBtn');
  expect(panel.label('heroName')).toContain(game.view('HandBookHeroDetailView').label('heroName'));
});

test("a hero of one's own is looked at as he is", async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const hero = HeroModule.Ins.getHero(HeroModule.Ins.uuidListOnPos[0]!)!;
  openView('CommonHeroInfoDetailView', UILayerType.View, { hero });
  await game.pass(1);
  const attack = game.view('CommonHeroInfoDetailView').items('heroAttrs')[0]!;
  expect(attack.label('attrValue')).toBe(attrText(Attr.Atk, hero.attr.getValue(Attr.Atk)!));
});
