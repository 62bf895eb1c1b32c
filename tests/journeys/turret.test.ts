import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { SummonerEmojiLO } from '#client/config/lo/SummonerEmojiLO';
import { BTN_COLOR } from '#client/core/constant/screen';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleUserCmdMgr } from '#client/module/battle/BattleUserCmdMgr';
import { BattleMain } from '#client/module/battle/scene/BattleMain';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { HangUpView } from '#client/module/hangup/home/HangUpView';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { AI_TORCH_ENTITY_ID, BattleUserCmdType } from '#client/rules/battle/BattleClientDef';
import { entriesOf, itemsOf } from '#host/game/booking';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';

beforeAll(loadContent);

async function at(section: number, account: Game | null = null): Promise<Game> {
  const game = account ?? (await play({ account: 'late game' }));
  if (!account) await game.tap('gp_start');
  const { game: server } = game.host.gameServer;
  const player = game.player;
  server.change(() => {
    player.state.riskLayer = section;
    for (const [, code, num] of entriesOf(HangUpTurretLO.get(1)!.cost)) itemsOf(player)[code] = num;
  });
  await game.reload();
  await game.tap('gp_start');
  return game;
}

/** Until the game loads its tables again. */
function change<T extends object>(row: T, values: Partial<T>): void {
  for (const [column, value] of Object.entries(values)) Object.defineProperty(row, column, { value });
}

/** The campaign's battle, which goes on behind everything. */
const battleIn = (game: Game): BattleMain => game.node.getComponentsInChildren(BattleMain)[0]!;
const tapAttack = (game: Game) => battleIn(game).battleAI!.world!.entites.getValue(AI_TORCH_ENTITY_ID)!.attributes.initial[EAttrType_Battle_Enum.Atk];

test('an emoji pack opens after its section, and makes taps stronger at once', async () => {
  let game = await at(30);
  const offer = () => {
    const button = game.view('HangupTorchEmojiListView').part('btnUse');
    return [button.label('label'), button.node.getComponent(CommonButtonComponent)!.color];
  };
  const choose = async () => {
    change(SummonerEmojiLO.get(2)!, { unlockLevel: 30, Click_damage: 500 });
    openView('HangupTorchEmojiListView', UILayerType.View);
    await game.pass(1);
    const line = game.view('HangupTorchEmojiListView').items('ScrollView')[0]!;
    await line.items('list')[1]!.tap();
  };
  await choose();
  expect(offer()).toEqual(['30关解锁', BTN_COLOR.GRAY]);
  game = await at(31, game);
  await choose();
  const before = SummonerModule.Ins.clickAttack;
  expect(tapAttack(game)).toBe(before);
  const calls = () => NoticeMgr.Ins.isOn(NoticeType.HangupEmoji);
  expect(calls()).toBe(true);
  const offers = [offer()];
  for (let step = 0; step < 3; step++) {
    await game.tap('btnUse');
    offers.push(offer());
  }
  const use = ['使 用', BTN_COLOR.YELLOW];
  expect(offers).toEqual([['激 活', BTN_COLOR.GREEN], use, ['卸 下', BTN_COLOR.RED], use]);
  expect([SummonerModule.Ins.clickAttack, tapAttack(game)]).toEqual([before + 500, before + 500]);
  for (const { code, unlockLevel } of SummonerEmojiLO.store.getValues())
    if (unlockLevel < 31) HangUpSystemProxy.Ins.ActivateEmojiRequest({ emoji: code }, [{ emoji: code }]);
  await game.pass(1);
  expect(calls()).toBe(false);
});

test('a tap on somebody who attacks before the captain strikes him, and opens nothing', async () => {
  const game = await at(250);
  const home = game.view('HangUpView');
  const enemy = vi.spyOn(HangUpView.prototype, 'enemySpot', 'get');
  onTestFinished(() => enemy.mockRestore());
  const strikes = vi.fn();
  BattleUserCmdMgr.Ins.addListener(BattleUserCmdType.TORCH_ATTACK, strikes, game);
  for (const name of ['btn_summoner', 'btn_torch']) {
    enemy.mockReturnValue(home.part(name).node.middle);
    await home.tap(name);
    expect(game.shows('hangupTorchView')).toBe(false);
  }
  expect(strikes).toHaveBeenCalledTimes(2);
  enemy.mockReturnValue(null);
  await home.tap('btn_torch');
  expect(game.shows('hangupTorchView')).toBe(true);
});

test('a dish feeds the cannon until its time is over', async () => {
  const game = await at(250);
  const dish = HangUpTurretLO.get(1)!;
  change(dish, { speed: 150, frequence: 4 });
  const battle = battleIn(game);
  const usual = battle.timeScale;
  const shots: number[] = [];
  vi.spyOn(battle, 'pushBattleCmdRes').mockImplementation(() => void shots.push(battle.battleAI!.world!.time));
  await game.tap('btn_summoner');
  const panel = game.view('HangupTorchView');
  expect([panel.shows('攻击时长'), panel.part('btnUse').label('label')]).toEqual([false, '投 喂']);
  await panel.tap('btnUse');
  expect([panel.label('lb_cur_name'), panel.part('btnUse').label('label')]).toEqual(['饭团弹弓', '获 取']);
  expect(battle.timeScale / usual).toBe(1.5);
  await game.pass(2);
  const pauses = shots.slice(1).map((time, index) => time - shots[index]!).sort((a, b) => a - b);
  expect(pauses[pauses.length >> 1]).toBeCloseTo(0.3, 1);
  await game.leave(dish.time);
  shots.length = 0;
  await game.pass(2);
  expect([panel.shows('攻击时长'), battle.timeScale, shots]).toEqual([false, usual, []]);
});
