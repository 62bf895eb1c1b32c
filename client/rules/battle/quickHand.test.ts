import { BattleUserCmdMgr } from '#client/module/battle/BattleUserCmdMgr';
import { BattleUserCmdVo } from '#client/module/battle/BattleUserCmdVo';
import { BattleRewardAnimationWidget } from '#client/module/battle/widgets/BattleRewardAnimationWidget';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleOrder } from '#client/rules/battle/BattleAIWorldData';
import { BattleAIMode, BattlePosConfigType, BattleUserCmdType } from '#client/rules/battle/BattleClientDef';
import { fight } from '#client/rules/battle/fight';
import { quickHand } from '#client/rules/battle/quickHand';
import { tapAttacker } from '#client/rules/battle/tapAttacker';
import { seeded } from '#client/rules/random';
import { World } from '#engine/World';
import { openStage } from '#tests/battleStage';
import { everybody, newBattle, randomTeam } from '#tests/randomBattles';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';

beforeAll(loadContent);

const NOODLES = 3;
const blowsIn = (orders: readonly BattleOrder[]): number => orders.reduce((sum, { taps = [] }) => sum + taps.length, 0);

/** Somebody taps with each frame while the battle is on his screen. */
async function played(frame: number, dish: number, aiMode: BattleAIMode) {
  vi.spyOn(BattleRewardAnimationWidget.prototype, 'onEntityDie').mockReturnValue();
  vi.spyOn(console, 'log').mockReturnValue();
  const [random, people] = [seeded(127), everybody()];
  const [own, others] = [randomTeam(people, random), randomTeam(people, random)];
  const place = { battleType: EBattleType_Battle_Enum.EBattleTypeHangUpSystem, posConfigType: BattlePosConfigType.Hangup };
  const start = () => {
    const battle = Object.assign(newBattle(own, others), place, { aiMode });
    battle.aiEntitys.add(Object.assign(tapAttacker(1, dish), { enable: dish > 0 }));
    return battle;
  };
  const world = new World();
  onTestFinished(() => world.destroy());
  const main = await openStage(world, 'battle_pve_view');
  const battle = start();
  main.procressBattle(battle);
  main.enterScene(battle);
  let seconds = 0;
  for (; !main.battleAI!.world?.isEnd; seconds += frame) {
    expect(seconds).toBeLessThan(200);
    BattleUserCmdMgr.Ins.push(new BattleUserCmdVo(BattleUserCmdType.TORCH_ATTACK, { pos: { x: 0, y: 0, z: 0 } }));
    world.step(frame);
  }
  const { orders } = main.battleAI!.world!;
  const counted = (told: readonly BattleOrder[], within = seconds) => blowsIn(fight(start(), told, quickHand([dish], within)).orders);
  return { orders, counted, seconds };
}

test.each([
  ['a finger', 1 / 60, 0, BattleAIMode.NORMAL],
  ['a slow screen', 1 / 12, 0, BattleAIMode.NORMAL],
  ['a turret', 1 / 60, NOODLES, BattleAIMode.NORMAL],
  ['a turret on the slowest screen', 0.1, NOODLES, BattleAIMode.NORMAL],
  ['a finger without heroes', 1 / 60, 0, BattleAIMode.ONLY_TORCH],
])('all blows count that were seen with %s; given at once, or within a second, hardly any do', async (_what, frame, dish, mode) => {
  const { orders, counted } = await played(frame, dish, mode);
  const all = blowsIn(orders);
  expect(all).toBeGreaterThan(100);
  expect(counted(orders)).toBe(all);
  const atOnce = [{ step: 1, taps: orders.flatMap(({ taps = [] }) => taps) }];
  expect([counted(atOnce) < 80, counted(orders, 1) < 40]).toEqual([true, true]);
});
