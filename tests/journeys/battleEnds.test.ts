import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { AbyssMazeProxy } from '#client/module/abyssMaze/AbyssMazeProxy';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { SeasonArenaSubViewType as Arena } from '#client/module/arena/SeasonArenaSubViewType';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EBattleResult_Battle_Enum as Result, EBattleType_Battle_Enum as Fight } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { isGuard } from '#client/rules/abyssMaze/board';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { isFutile, type StageConfig } from '#client/rules/stages';
import { stageRows } from '#content/tables/activity/stages';
import type { Player } from '#host/game/Player';
import { mazeOf } from '#host/module/abyssMaze/AbyssMaze';
import { known } from '#host/module/abyssMaze/maze';
import { runOf } from '#host/module/activity/runs';
import { towerOf } from '#host/module/champion/Champion';
import { hold, homeOf } from '#host/module/friend/homes';
import { found } from '#host/module/guild/guilds';
import { heroesOf, rosterOf } from '#host/module/hero/heroes';
import { screen } from '#tests/Explorer';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { FullScreen, View } = UILayerType;
/** No screen has a button there. */
const BESIDE = { x: 0, y: 600 };
const STAGES = [Activity.LanternExtremeBattle, 9027];
const LAST_BOSS = (stageRows[0]!.content as StageConfig).t_stage.at(-1)!;
const [WEAK, STRONG] = [1, 200];
const MOST_STARS = 15;
/** Only the weak lose there. */
const [FLOOR, SECTION] = [60, 100];

interface Mode {
  type: Fight;
  /** To the screen on which one fights. */
  open?(game: Game, neighbours: readonly Player[]): unknown;
  /** The button there, or all that is to be tapped. */
  fight: string | ((game: Game, neighbours: readonly Player[]) => Promise<unknown>);
  /** Nobody beats this enemy, he is only hurt. */
  isEndless?: boolean;
  /** Where those stand who have lost. */
  exit?: string;
}

const boss = (type: Fight, module: Module): Mode => ({
  type,
  open: () => openView('TrialBossMainView', FullScreen, { module }),
  fight: 'btn_fight',
  isEndless: true,
});
const arena = (type: Fight, place: Arena): Mode => ({
  type,
  open: () => openView('SeasonArenaMainView', FullScreen, { type: place }),
  fight: (game) => game.view('SeasonArenaMainView').items('list')[0]!.tap('btn_fight'),
});

const MODES: readonly Mode[] = [
  ...STAGES.map((code): Mode => ({ type: Fight.EBattleTypeActivity, open: () => ActivityModule.Ins.openViewByCode(code), fight: '挑 战' })),
  boss(Fight.EBattleTypeTrialBoss, Module.TrialBoss),
  boss(Fight.EBattleTypeServerBoss, Module.ServerBoss),
  { type: Fight.EBattleTypeGuildTranscript, open: () => openView('GuildTranscriptMainView'), fight: 'challenge_btn', isEndless: true },
  arena(Fight.EBattleTypeSeasonArena, Arena.LocalArena),
  arena(Fight.EBattleTypeServerArena, Arena.ServerArena),
  {
    type: Fight.EBattleTypeBattleBack,
    open: () => openView('SeasonArenaRecordPanel'),
    fight: (game) => game.view('SeasonArenaRecordPanel').items('list')[0]!.tap('回放'),
  },
  {
    type: Fight.EBattleTypeDailyFortress,
    open: () => openView('DailyFortressMainView', FullScreen),
    fight: (game) => game.view('DailyFortressMainView').items('stage_list').find((stage) => stage.shows('recommend_img'))!.tap('go_btn'),
  },
  { type: Fight.EBattleTypeChampion, open: () => openView('ChampionView', FullScreen), fight: 'challengeBtn' },
  {
    type: Fight.EBattleTypeQualifying,
    open: () => openView('QualifyingMainView', FullScreen),
    async fight(game) {
      await game.tap('btn_match');
      await game.view('QualifyingMatchView').tap('btn_fight');
    },
  },
  { type: Fight.EBattleTypePvP, open: (_game, [neighbour]) => openView('OtherPlayerInfoPanel', View, { playerId: neighbour!.id }), fight: 'btn_fight' },
  {
    type: Fight.EBattleTypeFriend,
    async fight(game, [neighbour]) {
      openView('FriendPetChallengePanel', View, { playerId: neighbour!.id });
      await game.tap('challengeBtn');
    },
  },
  {
    type: Fight.EBattleTypeFriendCan,
    open({ host: { gameServer: { game } } }, [owner, holder]) {
      game.change(() => hold(homeOf(owner!).dish, holder!.id, game.clock.now));
      openView('FriendHomelandMainView', View, { playerId: owner!.id, openWay: 0 });
    },
    async fight(game) {
      await game.tap('left_can');
      await game.view('FriendCanInfoPanel').tap('btn_capture');
      await game.view('FriendCanFormationView').tap('btn_capture');
    },
  },
  {
    type: Fight.EBattleTypeAbyssMaze,
    async open(game) {
      openView('MinePreView', FullScreen);
      await game.tap('btn_start');
      await game.view('MineFormationView').tap('btn_go');
    },
    async fight(game) {
      const guard = game.host.gameServer.game.change(() => {
        const maze = mazeOf(game.player);
        maze.section = SECTION;
        const at = Object.keys(maze.stones).map(Number).find((each) => isGuard(known(maze)(each)!.event))!;
        maze.stones[at]!.isTurned = true;
        return at;
      });
      AbyssMazeProxy.Ins.GetAbyssMazeInfoRequest();
      await game.pass(1);
      await game.view('MineClearanceView').items('board')[guard]!.tap();
      await game.view('TipsView').tap('btn_ok');
    },
  },
  {
    type: Fight.EBattleTypeCanyon,
    async open(game) {
      openView('CanyonMainView', FullScreen);
      await game.tap('challenge_btn');
      await game.tap('btn_go');
    },
    fight: 'btn_fight',
    exit: 'CanyonMainView',
  },
  { type: Fight.EBattleTypeTest, fight: (game) => game.host.control.run('battle', { account: 'ann', mode: Module.Champion, defence: ['42000101@100'] }) },
];

/** He and his neighbours, one side much stronger than the other. */
async function enter(isWinner: boolean): Promise<{ game: Game; neighbours: Player[] }> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { game: host } = game.host.gameServer;
  host.change(() => found(game.player, { name: '铜锣巷', notice: '', avatar: 'sign_paw', icon: 'flag_red', requireFightCap: 0 }));
  host.change(() => (towerOf(game.player).id = FLOOR));
  for (const code of STAGES) await game.host.control.run('activity', { code, begins: -60, lasts: 600_000 });
  await game.reload();
  await game.tap('gp_start');
  const neighbours = host.realms.flatMap(({ playerIds }) => playerIds.map((id) => host.player(id)!)).filter((player) => player !== game.player);
  host.change(() => {
    for (const player of [game.player, ...neighbours]) {
      for (const hero of heroesOf(player).all) {
        const isStrong = (player === game.player) === isWinner;
        Object.assign(hero, isStrong ? { level: STRONG, code: hero.code - (hero.code % 100) + MOST_STARS } : { level: WEAK });
      }
    }
    if (isWinner) return;
    // The bosses of the festivals are as strong as the team: they fear other heroes.
    const futile = heroesOf(game.player).all.filter(({ code }) => isFutile(LAST_BOSS, code));
    rosterOf(game.player).formation = rosterOf(game.player).formation.map((_, place) => futile[place]?.uuid ?? '');
    for (const code of STAGES) Object.assign(runOf(game.player, code)!.data, { passed: (stageRows[0]!.content as StageConfig).t_stage.length - 1 });
  });
  return { game, neighbours: neighbours.filter(({ state }) => state.riskLayer > 80).sort((a, b) => a.state.fightCap - b.state.fightCap) };
}

test('no kind of fight is missing here but the one on the home screen, from which nobody has to come back', () => {
  const tried = new Set([Fight.EBattleTypeHangUpSystem, ...MODES.map(({ type }) => type)]);
  expect(Object.values(Fight).filter((type) => typeof type === 'number' && !tried.has(type)).map((type) => Fight[type as Fight])).toEqual([]);
});

test.each(['won', 'lost'])('who has %s is back where he came from, whatever he has fought for', async (outcome) => {
  const isWinner = outcome === 'won';
  const { game, neighbours } = await enter(isWinner);
  const results = new Map<Fight, unknown>();
  BattleModule.Ins.addListener(BattleModuleEventType.BattleViewClose,
    (_event: unknown, [{ battleType, result }]: [BattleVo]) => results.set(battleType, result), results);
  const ends: string[] = [];
  for (const { type, open, fight, exit } of MODES) {
    results.clear();
    await open?.(game, neighbours);
    await game.pass(1);
    const origin = (!isWinner && exit) || screen();
    await (typeof fight === 'string' ? game.tap(fight) : fight(game, neighbours));
    for (let second = 0; second < 60 && !(results.has(type) && screen() === origin); second++) {
      const button = ['btn_skip', 'btn_ok'].flatMap((name) => (game.shows(name) ? game.part(name).node : [])).find((node) =>
        UIMgr.Ins.isMeant(node, node.middle)
      );
      game.touch(button?.middle ?? BESIDE);
      await game.pass(1);
    }
    ends.push(`${Fight[type]}: ${results.get(type)}, ${screen() === origin ? 'back' : `still in ${screen()}`}`);
    for (const layer of [FullScreen, View]) for (const { name } of UIMgr.Ins.shownOn(layer)) if (name !== 'HangUpView') UIMgr.Ins.close(name);
    await game.pass(1);
  }
  const won = ({ isEndless }: Mode): boolean => isWinner && !isEndless;
  expect(ends).toEqual(MODES.map((mode) => `${Fight[mode.type]}: ${won(mode) ? Result.EBattleResultWin : Result.EBattleResultLose}, back`));
});
