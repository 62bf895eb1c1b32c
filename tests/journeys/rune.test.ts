import { RuneLO } from '#client/config/lo/RuneLO';
import { RuneUnlockLO } from '#client/config/lo/RuneUnlockLO';
import { BTN_COLOR } from '#client/core/constant/screen';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GrayEffect } from '#client/extension/display/GrayEffect';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroQuickTrainSubViewType } from '#client/module/hero/views/HeroStagePanel';
import { RuneModule } from '#client/module/rune/RuneModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { RUNE_SLOTS } from '#client/rules/rune';
import { grant } from '#host/game/booking';
import { campaignTeam } from '#host/module/hero/heroes';
import type { Part } from '#tests/Part';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/** The rune of a type and level that comes first. */
const rune = (type: number, level: number) => RuneLO.store.find((row) => row.type === type && row.level === level)!.code;

const buttonOf = (offer: Part) => [offer.label('label'), offer.part('btn_Node').node.getComponent(CommonButtonComponent)!.color];

async function openBoard(section: number, runes: [code: number, num: number][]): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { game: server } = game.host.gameServer;
  const player = game.player;
  server.change(() => {
    player.state.riskLayer = section;
    grant(player, runes.map(([code, num]) => [Kind.EEntityTypeRune, code, num]));
  });
  await game.reload();
  await game.tap('gp_start');
  openView('HeroQuickTrainView', UILayerType.View, { uuid: HeroModule.Ins.uuidListOnPos[0]!, tab: HeroQuickTrainSubViewType.Rune });
  await game.pass(1);
  return game;
}

test('a hero lights his lanterns, and whoever has enough of a colour fights better', async () => {
  const game = await openBoard(250, [[rune(1, 1), 9], [rune(1, 2), 1]]);
  const uuid = HeroModule.Ins.uuidListOnPos[0]!;
  const worn = () => RuneModule.Ins.getHeroRuneList(uuid).map(({ code }) => code);
  const slots = () => game.part('board').node.children.filter(({ name }) => name === 'slot');
  const choose = async (slot: number) => {
    const { x, y } = slots()[slot - 1]!.middle;
    const { touches } = game.node.world!;
    touches.start(1, x, y);
    touches.end(1, x, y);
    await game.pass(1);
  };
  const power = HeroModule.Ins.getHero(uuid)!.fightCap;
  const skills = () => campaignTeam(game.player)[1]!.skillIds.length;
  const before = skills();
  for (let slot = 10; slot <= 18; slot++) {
    await choose(slot);
    const offer = game.view('RuneSelectView').items('runeScrollView').at(-1)!;
    expect(buttonOf(offer)).toEqual(['穿 戴', BTN_COLOR.YELLOW]);
    await offer.tap('穿 戴');
  }
  expect([worn(), skills() - before]).toEqual([Array(9).fill(rune(1, 1)), 1]);
  expect(HeroModule.Ins.getHero(uuid)!.fightCap).toBeGreaterThan(power);

  await choose(10);
  await game.tap('changeBtn');
  const offers = game.view('RuneSelectView').items('runeScrollView').map(buttonOf);
  expect(offers).toEqual([['替 换', BTN_COLOR.YELLOW], ['拆 卸', BTN_COLOR.GREEN]]);
  await game.tap('拆 卸');
  expect([worn().length, skills() - before]).toEqual([8, 0]);
});

test('a red point stands where a rune helps most, and following it makes the hero stronger until none is left', async () => {
  const game = await openBoard(250, [[rune(1, 2), 1], [rune(2, 1), 3], [rune(3, 3), 1]]);
  const team = HeroModule.Ins.uuidListOnPos.filter((uuid) => uuid);
  const called = () => team.filter((uuid) => RuneModule.Ins.checkOneHeroHaveRuneCanUp(uuid));
  const power = () => game.player.state.fightCap;
  for (let left = 5; left > 0; left--) {
    expect(called()).toHaveLength(1);
    const uuid = called()[0]!;
    const slots = Array.from({ length: RUNE_SLOTS }, (_, index) => index + 1).filter((slot) => RuneModule.Ins.canImprove(uuid, slot));
    expect(slots).toHaveLength(left);
    const before = power();
    openView('RuneSelectView', UILayerType.View, { heroUuid: uuid, pos: slots[0]! });
    await game.pass(1);
    await game.view('RuneSelectView').items('runeScrollView')[0]!.tap('btn_Node');
    expect(power()).toBeGreaterThan(before);
  }
  expect(called()).toEqual([]);
});

test('slots open one after the other; only the next one tells when', async () => {
  const game = await openBoard(60, []);
  [10, 30, 50, 80].forEach((value, index) => Object.defineProperty(RuneUnlockLO.get(index + 1)!, 'condition', { value }));
  HangUpModule.Ins.challengeInfo!.sectionId = 30;
  RuneModule.Ins.updateRunes([]);
  const slots = game.part('board').node.children.filter(({ name }) => name === 'slot').slice(0, 4);
  expect(slots.map((node) => [
    node.find('lockIcon')!.opacity,
    node.find('lockLb')!.getComponent(GameLabel)!.string,
    node.getComponentsInChildren(GrayEffect)[0]!.enabled,
  ])).toEqual([[0, '', false], [255, '30关', false], [255, '', true], [255, '', true]]);
});

test('the finest runes are never offered for taking apart', async () => {
  const game = await openBoard(250, [1, 2, 3, 4, 5].map((level) => [rune(2, level), 2]));
  await game.tap('resolveBtn');
  const panel = game.view('RuneAllReSolveView');
  expect(panel.items('runes')).toHaveLength(3);
  await panel.tap('分 解');
  expect(RuneModule.Ins.runeList.map(({ code, num }) => [RuneLO.get(code)!.level, num]).sort()).toEqual([[1, 4], [2, 4], [4, 2], [5, 2]]);
});

test('what lies in the bag three times becomes finer, as far as it goes', async () => {
  const game = await openBoard(250, [[rune(3, 1), 10], [rune(3, 4), 2], [rune(3, 5), 3]]);
  await game.tap('combineBtn');
  expect(game.view('CommonRewardView').items('list')).toHaveLength(1);
  expect(RuneModule.Ins.runeList.map(({ code, num }) => [RuneLO.get(code)!.level, num]).sort()).toEqual([[1, 1], [3, 1], [4, 2], [5, 3]]);
  await game.tap('点击任意空白地方关闭');
  await game.tap('combineBtn');
  expect(game.messages).toContain('3个相同的符文可以合成更高一级的');
});
