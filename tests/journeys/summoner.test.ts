/*
 * Raises, equips and dresses the summoner through his screens and compares the client's modules
 * with what is shown. train() gives a rich veteran with the summoner's screen open. castIn() takes
 * the player's side from the host and fights a whole battle with the shared rules, so it shows
 * whether an order of skills chosen on screen has reached the server. The last test needs no game
 * and checks only how the attribute rows are put together.
 */
import { SummonerUpGradeLO } from '#client/config/lo/SummonerUpGradeLO';
import { SummonerUpSectionLO } from '#client/config/lo/SummonerUpSectionLO';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerSkinModule } from '#client/module/summoner/SummonerSkinModule';
import { summonerAttributeRows } from '#client/module/summoner/utils/summonerAttributes';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { fight } from '#client/rules/battle/fight';
import { creepContender, battleTeam } from '#client/rules/battle/team';
import { grant } from '#host/game/booking';
import { ownSide } from '#host/module/battle/battles';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

const [NOTES, HANDBOOKS] = [30001005, 30001007];

beforeAll(loadContent);

async function train(): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { game: server } = game.host.gameServer;
  // Each triple ends with the item code and the amount, here 1000 of both. The grant goes directly
  // into the host's state, so the client sees it only after the reload.
  server.change(() => grant(game.player, [[3, NOTES, 1000], [3, HANDBOOKS, 1000]]));
  await game.reload();
  await game.tap('gp_start');
  openView('SummonerMainPanel', UILayerType.View);
  await game.pass(1);
  return game;
}

/**
 * Moves one finger from the middle of one part to the middle of the other; the second of game time
 * lets the drop take effect.
 */
async function drag(game: Game, from: string, to: string): Promise<void> {
  const [start, end] = [from, to].map((name) => game.part(name).node.middle);
  const { touches } = game.node.world!;
  touches.start(1, start!.x, start!.y);
  touches.move(1, end!.x, end!.y);
  touches.end(1, end!.x, end!.y);
  await game.pass(1);
}

/** Which skills the summoner casts in a battle, in their order. */
function castIn(game: Game): string[] {
  // Seed and number of rounds are fixed, so two calls differ only by what the player has changed
  // in between.
  const battle = Object.assign(new BattleVo(), { seed: 1, maxRound: 10 });
  battle.teams.add(ownSide(game.player, 0)).add(battleTeam(2, { 1: creepContender(42000101, 400) }));
  // The player's side was added first, so teams[0] is his, and destiny is the entity whose casts
  // are counted.
  const { entityId } = battle.teams[0]!.destiny!;
  fight(battle);
  // Steps without a skill are dropped. The Set keeps the first appearance of each, so casts of 7,
  // 9, 7 become ['7', '9'].
  const skills = battle.rounds.flatMap(({ steps }) => steps.filter(({ sourceId, skillId }) => sourceId === entityId && skillId).map(({ skillId }) => skillId));
  return [...new Set(skills)].map(String);
}

test('the summoner rises, learns from his book, and casts in the order that the player wants', async () => {
  const game = await train();
  const tap = SummonerModule.Ins.clickAttack;
  await game.tap('upLevelBtn');
  expect([SummonerModule.Ins.level, game.label('summonerLevel')]).toEqual([1, '1']);
  expect(SummonerModule.Ins.clickAttack).toBeGreaterThan(tap);

  await game.tap('训练手册');
  for (let id = 1; id <= 6; id++) await game.tap('activeBtn');
  // Turned into strings because castIn() returns strings. Learning alone must already put these
  // two in battle, in the order of the map.
  const [whistle, hug] = SummonerModule.Ins.battleSkillMap.map(String);
  expect(castIn(game)).toEqual([whistle, hug]);
  await game.tap('培 养');
  // Dropping one slot on the other swaps the two skills, which the next battle must show in
  // reverse.
  await drag(game, 'slot0', 'slot1');
  expect(castIn(game)).toEqual([hug, whistle]);
});

test('his card among the heroes raises him, too', async () => {
  const game = await train();
  UIMgr.Ins.close('SummonerMainPanel');
  await game.tap('宠物');
  // The summoner's card comes first in the list of heroes.
  const [card] = game.view('HeroMainView').items('cards');
  await card!.tap('upLevelBtn');
  expect([SummonerModule.Ins.level, card!.label('levelNum')]).toEqual([1, 'Lv.1']);
});

test('a skin of the summoner is bought once, makes his taps stronger, and is worn at will', async () => {
  const game = await train();
  // Kept from before the purchase, to show that owning the skin is enough for stronger taps, even
  // before it is worn.
  const { clickAttack } = SummonerModule.Ins;
  await game.tap('skinBtn');
  const wardrobe = game.view('SummonerSkinSubView');
  // The same button goes from worn to activate, then wear and worn again, so its label is looked
  // up at each call.
  const button = () => wardrobe.part('operateBtn').label('label');
  expect([button(), wardrobe.part('operateBtn').shows('costNode')]).toEqual(['已穿戴', false]);
  await wardrobe.items('skins')[1]!.tap();
  expect(button()).toBe('激活');
  await game.tap('operateBtn');
  // Time for HeroGetView to come up; it is closed before the wardrobe is used again.
  await game.pass(3);
  await game.view('HeroGetView').tap('closeBtn');
  expect([button(), SummonerModule.Ins.clickAttack > clickAttack]).toEqual(['穿戴', true]);
  await game.tap('operateBtn');
  expect([button(), SummonerModule.Ins.info!.dermaCode]).toEqual(['已穿戴', 100002]);
});

test('dresses that cost diamonds call until the player has looked at them', async () => {
  const game = await train();
  const calls = () => [NoticeMgr.Ins.isOn(NoticeType.Summoner_Skin), SummonerSkinModule.Ins.skinCanActRedPoint];
  expect(calls()).toEqual([true, true]);
  await game.tap('skinBtn');
  // Opening and closing is all that happens: nothing is bought, and still both the notice and the
  // module's own flag must go out.
  UIMgr.Ins.close('SummonerSkinSubView');
  await game.pass(1);
  expect(calls()).toEqual([false, false]);
});

test('attributes of level and section have rows of their own; emoji packs raise the first of their kind', () => {
  // Small made-up tables replace the real ones: the level gives 100 of type 1 and 200 of type 2,
  // the section 50 of type 1.
  vi.spyOn(SummonerUpGradeLO, 'get').mockReturnValue({ attr: [[1, 100], [2, 200]] } as unknown as SummonerUpGradeLO);
  vi.spyOn(SummonerUpSectionLO, 'get').mockReturnValue({ attr: [[1, 50]] } as unknown as SummonerUpSectionLO);
  const ofEmojis = new Dictionary<number, number>();
  ofEmojis.add(1, 10);
  ofEmojis.add(11, 5);
  // The 10 of type 1 go to the level's row, 100 + 10 = 110, while the section's row stays at 50.
  // Type 11 has no row to join, so its 5 stand in a new one at the end.
  expect(summonerAttributeRows(1, 1, ofEmojis).map(({ type, value }) => [type, value])).toEqual([[1, 110], [2, 200], [1, 50], [11, 5]]);
});
