/*
 * Plays the formation screen of a running game and checks who then stands, fights or is saved.
 * Opened without data the view edits the campaign stage; with a `moduleId` it edits the numbered
 * teams of a game mode. A test acts through the view and then compares up to three readings: the
 * stage (`own`), the fighters of a battle (`fighters`) and a stored team (`saved`). Where a change
 * has to last, the game is reloaded and started again before the reading is repeated.
 */
import { RuneLO } from '#client/config/lo/RuneLO';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleModule } from '#client/module/battle/BattleModule';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { BattleFormationModuleEventType } from '#client/module/battleFormation/BattleFormationModuleEventType';
import type { FormationToEdit } from '#client/module/battleFormation/views/HeroFormationView';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroProxy } from '#client/module/hero/HeroProxy';
import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { RuneModule } from '#client/module/rune/RuneModule';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { grant } from '#host/game/booking';
import { heroesOf } from '#host/module/hero/heroes';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/**
 * The codes stand in the order of the places at the start: FIVE[0] is on place 1, FIVE[4] on place
 * 5. The expected stages below are written as moves within this list.
 */
const FIVE = [41001105, 41001005, 41001205, 41001305, 41001405];

/**
 * The start button comes before the view, so the view opens over a game that is already running.
 * Without `data` the campaign stage is what gets edited.
 */
async function edit(data?: FormationToEdit): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await open(game, data);
  return game;
}

/**
 * Kept apart from `edit` because a reload closes the view while the `game` object goes on being
 * used. The second that passes gives the view time to appear before anything in it is looked up.
 */
async function open(game: Game, data?: FormationToEdit): Promise<void> {
  openView('HeroFormationView', UILayerType.View, data);
  await game.pass(1);
}

/** Heroes by place; 0 where nobody stands. */
const own = () => HeroModule.Ins.uuidListOnPos.map((uuid) => HeroModule.Ins.getHero(uuid)?.code ?? 0);
/** Who fights in a battle, by place; without an id in the campaign, right now. */
const fighters = (uuid = HangUpModule.Ins.battleData.uuid) =>
  BattleModule.Ins.getBattleByUUID(uuid)!.teams[0]!.entities.filter(({ type }) => type === 1).map(({ entityId, code }) => [entityId % 100, code]);
/**
 * Gives pairs of place and code, the same shape as `fighters`, so that a team and a battle can be
 * compared directly. An empty place has no pair here, whereas `own` shows it as 0.
 */
const saved = (teamId: number) => BattleFormationModule.Ins.getTeamInfo(teamId)!.heroList.map(({ code, pos }) => [pos, code]);

test('heroes are carried to other places and off the stage, and stay there', async () => {
  const game = await edit();
  expect(game.shows('使 用')).toBe(false);
  // Dropping a hero on a taken place swaps the two: FIVE[0] goes to place 4 and FIVE[3] comes to
  // place 1.
  await game.drag('pos1', 'pos4');
  expect(own()).toEqual([FIVE[3], FIVE[1], FIVE[2], FIVE[0], FIVE[4]]);
  // The list below serves as the way off the stage; place 5 is then empty.
  await game.drag('pos5', 'heroList');
  expect(own()[4]).toBe(0);
  // A free place takes the hero without a swap, so place 2 is left with 0.
  await game.drag('pos2', 'pos5');
  expect(own()).toEqual([FIVE[3], 0, FIVE[2], FIVE[0], FIVE[1]]);
  // Whoever waits below comes along at a tap, and goes at the next one.
  const waiting = () => game.items('heroList').find((photo) => !photo.shows('已上阵'))!;
  // The tap fills the first gap, place 2, although place 5 was the one FIVE[4] had left.
  await waiting().tap();
  expect(own()[1]).toBe(FIVE[4]);
  await game.part('pos2').tap();
  expect(own()[1]).toBe(0);
  // Four pairs for five places: place 2 is empty and therefore missing. The campaign battle must
  // already have this team before the reload.
  const team = [[1, FIVE[3]], [3, FIVE[2]], [4, FIVE[0]], [5, FIVE[1]]];
  expect(fighters()).toEqual(team);

  // The same two readings again after a new start show that the places were kept, not just
  // displayed.
  await game.reload();
  await game.tap('gp_start');
  expect(own()).toEqual([FIVE[3], 0, FIVE[2], FIVE[0], FIVE[1]]);
  expect(fighters()).toEqual(team);
});

test('whoever left with an empty stage fills it when he is back', async () => {
  const game = await edit();
  // The stage is cleared by requests and not through the view, so the reload begins with nobody
  // standing.
  for (const uuid of HeroModule.Ins.uuidListOnPos) HeroProxy.Ins.HeroPutDownRequest({ uuid });
  await game.reload();
  await game.tap('gp_start');
  await open(game);
  await game.items('heroList')[0]!.tap();
  // One tap has to bring exactly one hero; which place he takes is left open.
  expect(own().filter((code) => code > 0)).toHaveLength(1);
});

test('a game mode fights with the team that is chosen for it', async () => {
  const game = await edit({ moduleId: Module.SeasonArena });
  expect(game.shows('使 用')).toBe(false);
  // Team 2 is still empty, so the hint is shown, and trying to use the team brings a message
  // instead of a change.
  await game.tap('队伍2');
  expect(game.shows('长按已上阵英雄')).toBe(true);
  await game.tap('使 用');
  expect(game.messages).toContain('先让宠物上阵吧');

  const heard: string[] = [];
  BattleFormationModule.Ins.addListener(BattleFormationModuleEventType.TeamInfoUpdate, () => heard.push('team'), game);
  // The second hero of the list lands on place 1 of the team, since places fill from the front.
  // One tap must raise one event, hence the single 'team' in `heard`.
  await game.items('heroList')[1]!.tap();
  expect([saved(2), heard]).toEqual([[[1, FIVE[1]]], ['team']]);
  await game.tap('使 用');
  // Index 2 of the tabs belongs to team 2, so one tab stands before the numbered teams. The button
  // goes once the team is in use.
  expect([game.shows('使 用'), game.items('teamTabs')[2]!.shows('使用中')]).toEqual([false, true]);

  await game.reload();
  await game.tap('gp_start');
  await open(game, { moduleId: Module.SeasonArena });
  expect([saved(2), BattleFormationModule.Ins.getTeamId(Module.SeasonArena)]).toEqual([[[1, FIVE[1]]], 2]);
  expect(game.shows('使 用')).toBe(false);

  // The battle is started on the host and then looked up in the client by its uuid, so a second
  // must pass for it to arrive.
  const fight = async () => {
    const trial = { account: 'ann', mode: Module.SeasonArena, defence: ['42000101'] };
    const { uuid } = await game.host.control.run('battle', trial) as { uuid: string };
    await game.pass(1);
    return fighters(uuid);
  };
  const everybody = fighters();
  // The arena battle has the one hero of team 2 while the campaign goes on with all five: choosing
  // a team for a mode leaves the stage alone.
  expect([await fight(), everybody.length]).toEqual([saved(2), FIVE.length]);
  // An emptied team that is still chosen does not send nobody into the fight: the mode falls back
  // to the campaign's five.
  BattleFormationModule.Ins.changeTeam(2, []);
  await game.pass(1);
  expect([saved(2), await fight()]).toEqual([[], everybody]);
});

test('in a saved team a hero may borrow the levels of another', async () => {
  const game = await edit({ moduleId: Module.SeasonArena });
  const { game: server } = game.host.gameServer;
  const [first, second] = HeroModule.Ins.uuidListOnPos;
  // The first hero is lowered to level 30 so that borrowing shows: with the lender's levels the
  // label goes from 30 to 120.
  server.change(() => Object.assign(heroesOf(game.player).get(first!)!, { level: 30, sectionLevel: 1 }));
  await game.tap('队伍1');
  await game.items('heroList')[0]!.tap();
  openView('BattleFormationTeamHeroTrainView', UILayerType.View, { teamId: 1, uuid: first! });
  await game.pass(1);
  const panel = game.view('BattleFormationTeamHeroTrainView');
  expect(panel.label('heroLevel')).toBe('30');
  // The lender already in use is skipped, so the tap really changes something. `getMainHero` then
  // names the hero whose levels count.
  await panel.items('lenders').find((photo) => !photo.shows('使用中'))!.tap();
  expect([panel.label('heroLevel'), BattleFormationModule.Ins.getMainHero(1, first!)]).toEqual(['120', second]);
  await panel.tap('closeBtn');
  // The second hero is lending his levels, so tapping him does not add him at once: the team stays
  // at one until the panel is answered.
  await game.items('heroList')[1]!.tap();
  expect(saved(1)).toHaveLength(1);
  await game.view('BattleFormationMapChangePanel').tap('btn_change');
  // After the change both stand in the team and each is his own main hero again, which means the
  // loan has ended.
  expect([saved(1).length, [first, second].map((uuid) => BattleFormationModule.Ins.getMainHero(1, uuid!))]).toEqual([2, [first, second]]);
});

test('in a saved team a hero wears what he likes, and goes about as before', async () => {
  const game = await edit({ moduleId: Module.SeasonArena });
  const [first] = HeroModule.Ins.uuidListOnPos;
  const { game: server } = game.host.gameServer;
  // State and rune are changed on the host, so the game is reloaded before the client is asked
  // about them.
  server.change(() => {
    const player = game.player;
    player.state.riskLayer = 290;
    grant(player, [[Kind.EEntityTypeRune, RuneLO.store.find(({ type, level }) => type === 2 && level === 1)!.code, 1]]);
  });
  await game.reload();
  await game.tap('gp_start');
  await open(game, { moduleId: Module.SeasonArena });
  await game.tap('队伍1');
  await game.items('heroList')[0]!.tap();
  openView('BattleFormationTeamHeroTrainView', UILayerType.View, { teamId: 1, uuid: first! });
  await game.pass(1);
  const panel = game.view('BattleFormationTeamHeroTrainView');
  await panel.tap('装备');
  await panel.tap('emptyArtifactItem');
  await game.view('BattleFormationArtifactSelectView').tap('btn_on');
  // The pattern for all three kinds of gear: the team's panel shows the piece, while the module
  // that keeps the hero's own gear still has nothing for him.
  expect([panel.shows('artifactItem'), HeroArtifactModule.Ins.getHeroArtifact(first!)]).toEqual([true, null]);
  await panel.tap('emptyMagicalItem');
  await game.view('MagicalSelectPanel').items('list')[0]!.tap('穿 戴');
  expect([panel.shows('magicalItem'), MagicalModule.Ins.getHeroMagical(first!)]).toEqual([true, null]);
  await panel.tap('符文');
  await panel.tap('emptyButton');
  await game.view('BattleFormationRuneSelectView').items('runeScrollView')[0]!.tap('穿 戴');
  // Slots without a rune are listed with code 0, so they are filtered out before counting.
  const runes = () => BattleFormationModule.Ins.getTeamRunes(1, first!).filter(({ code }) => code > 0).length;
  expect([runes(), RuneModule.Ins.getHeroRuneList(first!)]).toEqual([1, []]);
});
