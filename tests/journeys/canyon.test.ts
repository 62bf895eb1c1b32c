import { beforeAll, expect, test } from 'vitest';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { BattleModuleEventType } from '#client/module/battle/BattleModule';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { BattleEnterSceneType } from '#client/rules/battle/BattleClientDef';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';

beforeAll(loadContent);

test('into the canyon: a stage is won, a gift goes into the pot, and the next stage waits', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  const ways: (BattleEnterSceneType | undefined)[] = [];
  const note = (_event: unknown, [{ uuid }]: [BattleVo]): void => void ways.push(BattleModule.Ins.getCustomParamsByBattleUUID(uuid)?.enterType);
  BattleModule.Ins.addListener(BattleModuleEventType.BattleViewClose, note, ways);
  await game.pass(1);
  await game.view('MainView').tap('副本');
  await game.view('CommonEntranceView').items('list').find((mode) => mode.shows('狗神保卫战'))!.tap('img_bg');
  await game.pass(1);
  const main = game.view('CanyonMainView');
  expect([main.label('buyTimes'), main.part('challenge_btn').label('label')]).toEqual(['进入次数：1', '进入闯关']);
  await main.tap('challenge_btn');
  // As strong as his enemies expect him to be.
  game.host.gameServer.game.change(() => (game.player.state.riskLayer = 80));
  await game.view('CanyonConfirmFormationView').tap('btn_go');
  await game.pass(1);
  const camp = game.view('CanyonBattleView');
  for (const stage of [1, 2]) {
    expect(camp.label('stage_lb')).toBe(`第${stage}关`);
    await camp.tap('btn_fight');
    await game.view('CommonStageInfoView').tap('challengeBtn');
    for (let second = 0; second < 300 && !game.shows('battle_result_view'); second += 5) await game.pass(5);
    UIMgr.Ins.close('BattleResultView');
    await game.pass(1);
    await game.view('CanyonSelectBuffView').tap('buff1');
    const [gift] = CanyonModule.Ins.challenge!.offer;
    await game.view('CanyonSelectBuffView').tap('btn_ok');
    expect([...CanyonModule.Ins.buffList].at(-1)).toBe(gift);
  }
  expect(ways.slice(0, 2)).toEqual([BattleEnterSceneType.LeftMove_RightMove, BattleEnterSceneType.LeftStand_RightMove]);
});

test('who hands on his level and his equipment reads to whom', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  const [origin, target] = HeroModule.Ins.heroList;
  const passed: string[] = [];
  openView('HeroSelectView', UILayerType.View, { originUuid: origin!.uuid, heirs: [target!.uuid], inherit: (uuid: string) => void passed.push(uuid) });
  await game.pass(1);
  const panel = game.view('HeroSelectView');
  expect(panel.label('tips')).toBe('');
  await panel.items('heroes')[0]!.tap();
  const [from, to] = [origin!, target!].map((hero) => HeroDataLoader.of(hero).name);
  expect(panel.label('tips')).toBe(`将${from}的等级装备100%转移至${to}`);
  await panel.tap('okBtn');
  expect(passed).toEqual([target!.uuid]);
});

test('what was won last time is skipped, told, and its gifts are chosen afterwards', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  game.host.gameServer.game.change(() => Object.assign(game.player.part('Canyon', () => ({ journey: null, won: 0, best: 5 })), { won: 7 }));
  openView('CanyonMainView', UILayerType.FullScreen);
  await game.pass(1);
  await game.view('CanyonMainView').tap('challenge_btn');
  await game.view('CanyonConfirmFormationView').tap('btn_go');
  await game.pass(1);
  await game.view('CanyonBattleView').tap('btn_sweep');
  expect(game.shows('扫荡结束，共通关5关，获得以下奖励')).toBe(true);
  expect(UIMgr.Ins.isOpen('CanyonSelectBuffView')).toBe(false);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect(game.view('CanyonSelectBuffView').label('lb_stage')).toBe('还能选5个');
  await game.view('CanyonSelectBuffView').tap('btn_quick');
  await game.pass(1);
  expect([CanyonModule.Ins.buffList.length, UIMgr.Ins.isOpen('CanyonSelectBuffView')]).toEqual([5, false]);
});
