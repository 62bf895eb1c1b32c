/*
 * Fights the two kinds of boss and checks what the screens say against the modules' own numbers.
 * The first test goes the whole way of the daily invader, from the menu through fight, record and
 * result back to the main view. The second opens the same main view on the server boss and
 * compares its life before and after a fight. The third sets the common result view as the default
 * and expects it in place of the boss's own windows.
 */
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { ServerBossModule } from '#client/module/boss/ServerBossModule';
import { TrialBossModule } from '#client/module/boss/TrialBossModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

test('the invader of the day: what was dealt is counted, parcels drop, and the fight can be read and seen again', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  await game.view('MainView').tap('副本');
  await game.view('CommonEntranceView').item('list', '怪兽入侵').tap('img_bg');
  await game.pass(1);
  const main = game.view('TrialBossMainView');
  expect([main.part('attempts').label('lb_count'), main.items('pack_list').length]).toEqual(['2/2', 10]);
  await main.tap('btn_fight');
  await game.pass(3);
  // Passes two seconds a turn, up to 300, until the record is announced. The skip button may
  // vanish between the look and the tap, so a failed tap is dropped and the next turn looks again.
  for (let second = 0; second < 300 && !game.shows('新纪录'); second += 2) {
    if (game.shows('btn_skip')) await game.tap('btn_skip').catch(() => {});
    await game.pass(2);
  }
  const { hurt, achieveNum } = TrialBossModule.Ins;
  // Formatted with the client's own formatter, because the labels hold shortened text and not the
  // plain number. The same string must then appear in three views: shell, record and result.
  const dealt = NumberFormatUtils.formatNumStyle1(hurt);
  expect(game.view('TrialBossBattleShellView').label('lb_damage')).toBe(dealt);
  await game.pass(1);
  expect(game.view('TrialBossNewRecordView').label('damage_lb')).toBe(dealt);
  for (let close = 0; close < 2; close++) UIMgr.Ins.close('TrialBossNewRecordView');
  await game.pass(1);
  const success = game.view('TrialBossChallSuccView');
  // The number of parcels comes from `achieveNum`, so the text is checked against what the module
  // counted in this fight.
  expect([success.label('lb_hurt'), success.label('lb_parcels')]).toEqual([dealt, `掉下${achieveNum}个包裹`]);
  await success.tap('btn_statistics');
  await game.pass(1);
  // The statistics open over the result view and are closed again before its own button is tapped.
  expect(UIMgr.Ins.isOpen('BattleStatisticsView')).toBe(true);
  UIMgr.Ins.close('BattleStatisticsView');
  await success.tap('btn_ok');
  await game.pass(1);
  // Confirming the result also closes the battle's shell, and one of the two attempts is used up.
  expect([UIMgr.Ins.isOpen('TrialBossBattleShellView'), main.part('attempts').label('lb_count')]).toEqual([false, '1/2']);
  await main.tap('btn_order');
  // The pass counts the same fight as one of two steps.
  expect([game.view('ActView33').label('lb_title'), game.view('ActView33').label('allProgressNum')]).toEqual(['首领战令', '1/2']);
});

test('the king waits behind the second tab: whoever hits him sees what he has left', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  // The module in the data picks the tab, so the server boss is in front without a tap on it.
  openView('TrialBossMainView', UILayerType.FullScreen, { module: Module.ServerBoss });
  await game.pass(1);
  const main = game.view('TrialBossMainView');
  // Read before the fight, since the test needs the difference and not a fixed number.
  const before = ServerBossModule.Ins.bossInfo!.life;
  await main.tap('btn_fight');
  await game.pass(1);
  // `bossInfo` is read anew after the fight to get the current life. One second is enough: the
  // loss is known without watching the battle to its end.
  const { battleType, bossInfo } = ServerBossModule.Ins;
  const { life, lifeMax } = bossInfo!;
  // Ends the battle still running on the screen; the label is then compared with the numbers just
  // taken.
  BattleMgr.Ins.destroyFrame(battleType);
  expect([life < before, main.label('lb_life')]).toEqual([true, [life, lifeMax].map((each) => NumberFormatUtils.formatNumStyle1(each)).join(' / ')]);
  UIMgr.Ins.close('TrialBossBattleShellView');
});

test('a boss fight ends on the result view of all battles where that is asked for', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  TrialBossModule.Ins.jumpToTrialBossArenaView();
  // Has to be set before the fight starts, as it decides which view the end of the battle opens.
  BattleModule.Ins.setDefaultResultView(TrialBossModule.Ins.battleType, true);
  await game.pass(1);
  await game.view('TrialBossMainView').tap('btn_fight');
  await game.pass(3);
  await game.tap('btn_skip');
  await game.pass(3);
  // The two exclude each other: with the common result view asked for, the record window must stay
  // closed.
  expect(['BattleResultView', 'TrialBossNewRecordView'].map((view) => UIMgr.Ins.isOpen(view))).toEqual([true, false]);
  UIMgr.Ins.close('BattleResultView');
  await game.pass(1);
  // Leaving by the common view has to clear away the shell as well, just as the boss's own result
  // view does.
  expect(UIMgr.Ins.isOpen('TrialBossBattleShellView')).toBe(false);
});
