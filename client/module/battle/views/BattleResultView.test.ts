/*
 * Checks what the result view shows after won and lost battles of several types. Each test starts
 * a game, builds a battle through the end helper, and reads labels, colours or positions from the
 * opened view. The helper stores the battle first and opens the view with its uuid, so the data
 * takes the same path as in the game.
 */
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { GameLabel } from '#client/extension/display/GameLabel';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { BattleResultView } from '#client/module/battle/views/BattleResultView';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EBattleResult_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { BattleEntityResultVo, type BattleVo } from '#client/rules/battle/BattleVo';
import { heroAt } from '#client/rules/battle/lineup';
import type { Part } from '#tests/Part';
import { play, type Game } from '#tests/play';
import { newBattle } from '#tests/randomBattles';
import { standIn } from '#tests/standIn';
import { expect, test, vi } from 'vitest';

const { EBattleResultWin, EBattleResultLose } = EBattleResult_Battle_Enum;
const { EBattleTypeSeasonArena, EBattleTypeGuildTranscript } = EBattleType_Battle_Enum;

/** The end of a battle of which only that much is known. */
async function end(game: Game, values: Partial<BattleVo>, arrange = (_battle: BattleVo): void => {}): Promise<Part> {
  // One hero stands against two. The values replace whole fields of the battle, while arrange can
  // change what lies deeper, such as a single fighter's life.
  const battle = Object.assign(newBattle({ 1: heroAt(41000105, 60) }, { 1: heroAt(41001105, 60), 2: heroAt(41001105, 60) }), values);
  arrange(battle);
  // Must come before the view opens, since the view is given nothing but the uuid.
  BattleModule.Ins.keepBattle(battle);
  UIMgr.Ins.open(BattleResultView, UILayerType.View, { uuid: battle.uuid });
  // Lets a second of game time pass, so that the view is there when it is looked up.
  await game.pass(1);
  return game.view('BattleResultView');
}

test('who was attacked and held out has won, whatever the record calls it', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  // Spied on before the battle ends, or the sound of the result would be missed.
  const sound = vi.spyOn(AudioMgr.Ins, 'playSound');
  const result = await end(game, { result: EBattleResultLose }, ({ teams }) => {
    const { playerId } = PlayerModule.Ins.playerInfo!;
    // Puts the player into the second team. The record's defeat is that of the first team, so for
    // him it is a victory.
    teams[1]!.baseInfo = { playerId, name: 'ann' } as BaseInfo_GameDef_S2C;
  });
  expect(['lb_win', 'lb_lose', 'gp_strong'].map((name) => result.shows(name))).toEqual([true, false, false]);
  expect(sound).toHaveBeenCalledWith(AudioConfig.Battle_Win);
});

test('the boss of a guild shows what he has lost', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  const result = await end(game, { result: EBattleResultWin, battleType: EBattleTypeGuildTranscript }, ({ teams, entityResults }) => {
    // The two start with 5000 and 3000 life and are left with 1000 and 0, so 4000 + 3000 = 7000 is
    // the damage expected below.
    [5000, 3000].forEach((life, index) => (teams[1]!.entities[index]!.life = life));
    // Empties the list in place before filling it, so no result of the generated battle adds to
    // the sum.
    entityResults.splice(0, Infinity, ...[1000, 0].map((life, index) => new BattleEntityResultVo(2101 + index, life)));
  });
  expect(result.label('all_damage_lb')).toBe('本次累积输出伤害：7000');
});

test('the arena tells what both have gained or not', async () => {
  // Set up before the game starts, so that the view finds these grades instead of the real
  // module's.
  standIn('SeasonArenaModule', class {
    static readonly Ins = { extInfo: { grade: 12, tGrade: 0 } };
  });
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  const result = await end(game, { result: EBattleResultWin, battleType: EBattleTypeSeasonArena });
  const grades = ['grade_lb_l', 'grade_lb_r'].map((name) => result.part(name).node.getComponent(GameLabel)!);
  // A gain of 0 still has its plus sign, but the colour of a loss.
  expect(grades.map(({ string, color }) => [string, color])).toEqual([['积分：+12', '#40E843'], ['积分：+0', '#F94B4B']]);
});

test('after a lost duel names, points and prizes lie above the ways to become stronger', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  // Only the fields needed here are filled in, hence the cast.
  const clientReward = { items: [{ type: EEntityType_Common_Enum.EEntityTypeItem, code: 30001001, num: 3 }], heros: [] } as never;
  const result = await end(game, { result: EBattleResultLose, battleType: EBattleTypeSeasonArena, clientReward });
  await game.pass(1);
  const edge = (name: string, side: 1 | -1): number => {
    const { node } = result.part(name);
    // Half the height up or down from the node's middle, in world coordinates, because the
    // compared nodes may have different parents. A height of 200 gives 100 above for side 1 and
    // 100 below for -1.
    return node.toWorld({ x: 0, y: (side * node.height) / 2 }).y;
  };
  const [best, ...others] = result.items('ScrollView_up');
  // Five ways in all, counting the first.
  expect(others).toHaveLength(4);
  // The lower edge of the prizes has to be higher than the upper edge of every way, so they can't
  // overlap.
  for (const way of [best!, ...others]) expect(edge('gp_reward', -1)).toBeGreaterThan(way.node.toWorld({ x: 0, y: way.node.height / 2 }).y);
  // From the other side, the upper edge of the prizes must stay below the lower edge of the
  // players' heads.
  expect(edge('gp_reward', 1), 'prizes lie on the cloth').toBeLessThan(edge('player_head_gp', -1));
});
