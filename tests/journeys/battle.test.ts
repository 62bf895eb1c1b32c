import { AvatarLO } from '#client/config/lo/AvatarLO';
import { List } from '#client/extension/basecore/List';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleCustomParamsVo } from '#client/module/battle/BattleCustomParamsVo';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import { BattleProxy } from '#client/module/battle/BattleProxy';
import { BattleMain } from '#client/module/battle/scene/BattleMain';
import { EBattleResult_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { play, type Game } from '#tests/play';
import { expect, test } from 'vitest';

const { EBattleTypeFriend } = EBattleType_Battle_Enum;
/** A short one, won by the player. */
const TEAMS = { attack: ['赤尾@90', '竹圆@90'], defence: ['42000101@20'] };

async function enter(): Promise<Game> {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  return game;
}

async function watch(game: Game, battle: object = {}): Promise<string> {
  const { uuid } = (await game.host.control.run('battle', { account: 'ann', ...TEAMS, ...battle })) as { uuid: string };
  await game.pass(1);
  return uuid;
}

/** The campaign fights on the home screen all the time. */
const mainOf = (game: Game): BattleMain =>
  game.node.getComponentsInChildren(BattleMain)
    .find(({ battleStatus }) => battleStatus.battleType !== EBattleType_Battle_Enum.EBattleTypeHangUpSystem)!;

async function until(game: Game, isSo: () => boolean, seconds = 120): Promise<number> {
  for (let passed = 0; passed < seconds; passed += 0.25) {
    if (isSo()) return passed;
    await game.pass(0.25);
  }
  throw new Error('it never happens');
}
const isOver = (): boolean => UIMgr.Ins.isOpenAndShowed('BattleResultView');

test('a battle is seen, judged and left, and nothing of it stays', async () => {
  const game = await enter();
  const running = game.node.world!.size;
  const closed: string[] = [];
  BattleModule.Ins.addListener(BattleModuleEventType.BattleViewClose, (_type, [{ uuid }]) => closed.push(uuid), closed);
  const uuid = await watch(game);
  await until(game, isOver);
  expect(BattleModule.Ins.getBattleByUUID(uuid)!.result).toBe(EBattleResult_Battle_Enum.EBattleResultWin);
  await game.tap('数据');
  const [first, ...others] = game.view('BattleStatisticsView').items('ScrollView1');
  expect(others).toHaveLength(1);
  await first!.tap();
  expect(game.view('HandBookHeroDetailView').shows('竹圆')).toBe(true);
  UIMgr.Ins.close('HandBookHeroDetailView');
  await game.view('BattleStatisticsView').tap('btn_close');
  await game.tap('回放');
  expect([isOver(), mainOf(game).battleStatus.uuid]).toEqual([false, uuid]);
  await until(game, isOver);
  await game.tap('点击空白区域关闭');
  expect(closed).toEqual([uuid]);
  expect(['BattleResultView', 'BattleShellView'].filter((name) => UIMgr.Ins.isOpen(name))).toEqual([]);
  await game.pass(1);
  expect(game.node.world!.size).toBeLessThanOrEqual(running);
});

test('who taps until a battle ends sees how it went', async () => {
  const game = await enter();
  await watch(game);
  const tap = (): void => game.touch({ x: 0, y: 600 });
  while (!isOver()) {
    tap();
    await game.pass(0.25);
  }
  for (const isStillOpen of [true, false]) {
    tap();
    await game.pass(1.2);
    expect(isOver()).toBe(isStillOpen);
  }
});

test('a battle that begins behind the result of the last one goes on when that is closed', async () => {
  const game = await enter();
  await watch(game);
  await until(game, isOver);
  const uuid = await watch(game);
  await game.tap('点击空白区域关闭');
  await game.pass(1);
  expect([isOver(), mainOf(game).battleStatus.uuid]).toEqual([false, uuid]);
  await until(game, isOver);
});

test('a battle of another kind takes the place of the one that is being watched, and is seen to its end', async () => {
  const game = await enter();
  await watch(game);
  const uuid = await watch(game, { type: EBattleType_Battle_Enum.EBattleTypeSeasonArena });
  expect([mainOf(game).battleStatus.uuid, UIMgr.Ins.isOpen('BattleShellView')]).toEqual([uuid, true]);
  await until(game, isOver);
});

test('a hidden tab, a screen that closes and a model that is missing stop no battle', async () => {
  const game = await enter();
  await watch(game);
  await game.leave(60);
  await until(game, isOver);
  await game.tap('点击空白区域关闭');

  await watch(game);
  UIMgr.Ins.close('BattleShellView');
  await game.pass(10);
  expect([isOver(), mainOf(game)]).toEqual([false, undefined]);

  const look = AvatarLO.store.find(({ model }) => model === 'creep_42000101')!;
  Object.defineProperty(look, 'model', { value: 'nobody' });
  const uuid = await watch(game);
  await until(game, isOver);
  expect(mainOf(game).entities.map(({ life }) => life)).toEqual(
    [...BattleModule.Ins.getBattleByUUID(uuid)!.entityResults].map(({ life }) => life),
  );
  expect(game.errors.splice(0)).toContainEqual(expect.stringContaining('nobody'));
});

test('a boss is announced, and nobody acts before he has been seen', async () => {
  const game = await enter();
  const params = Object.assign(new BattleCustomParamsVo(), { bossDescCode: 42000105, bossTips: 'ui_Bosslaixi_1' });
  BattleMgr.Ins.addListener(EBattleTypeFriend, (type, [uuid]) => {
    BattleModule.Ins.getBattleByUUID(uuid)!.clientKey = BattleModule.Ins.cacheCustomParams(params);
    BattleMgr.Ins.startBattle(type);
  }, params);
  await watch(game, { type: EBattleTypeFriend });
  expect(UIMgr.Ins.isOpen('BattleBossTipView')).toBe(true);
  await until(game, () => UIMgr.Ins.isOpenAndShowed('BattleBossDescView'), 5);
  const seconds = await until(game, () => !UIMgr.Ins.isOpen('BattleBossDescView'), 6);
  expect(Math.abs(seconds - 4.15)).toBeLessThan(0.5);
  expect(mainOf(game)._inBattle).toBe(false);
  await until(game, isOver);
});

test('a battle of the past is seen again', async () => {
  const game = await enter();
  const uuid = await watch(game);
  await until(game, isOver);
  await game.tap('点击空白区域关闭');
  const params = Object.assign(new BattleCustomParamsVo(), { battleType: EBattleTypeFriend });
  BattleProxy.Ins.BattlePlayBackRequest({ uuids: List.fromValues([uuid]), clientKey: BattleModule.Ins.cacheCustomParams(params) });
  await game.pass(2);
  expect(mainOf(game).battleStatus.uuid).toBe(uuid);
  await game.view('BattleReplayView').tap('btn_close');
  expect(UIMgr.Ins.isOpen('BattleReplayView')).toBe(false);
});

test('the pace that the player has chosen holds for his next battle', async () => {
  const game = await enter();
  for (const [shown, chosen] of [['×1', '×2'], ['×2', '×1']] as const) {
    await watch(game);
    await until(game, () => game.view('BattleShellView').shows('lb_speed'), 5);
    expect(game.label('lb_speed')).toBe(shown);
    await game.tap('btn_speed');
    expect(game.label('lb_speed')).toBe(chosen);
    UIMgr.Ins.close('BattleShellView');
    await game.pass(1);
  }
});

test('who skips a battle skips the next ones of its kind until he stops one; a tap on the button means now, and a replay is always seen', async () => {
  const game = await enter();
  const seconds = async (...buttons: string[]): Promise<number> => {
    await watch(game);
    await until(game, () => game.view('BattleShellView').shows('btn_skip'), 5);
    for (const button of buttons) await game.tap(button);
    return until(game, isOver);
  };
  const leave = (): Promise<void> => game.tap('点击空白区域关闭');
  const whole = await seconds();
  await leave();
  const skipped = await seconds('btn_skip');
  await leave();
  expect(await seconds()).toBeLessThan(whole / 2);
  await game.tap('回放');
  expect(await until(game, isOver)).toBeGreaterThan(whole / 2);
  await leave();
  expect(await seconds('btn_skip')).toBeLessThanOrEqual(skipped);
  await leave();
  for (const buttons of [['btn_pause', 'btn_pause'], []]) {
    expect(await seconds(...buttons)).toBeGreaterThan(whole / 2);
    await leave();
  }
});
