/*
 * Plays a whole day of a regular player and measures how much of it is tapping and how much is
 * deciding. Each function plays one part of the game through `Regular`, which keeps the two
 * counts: `tap` and `press` for plain steps, `choose` where there are alternatives. The test wakes
 * the game on a given day, plays the parts that are open then, one after the other, and compares
 * the totals with the two limits. A part has to leave its own view at the end, because the next
 * one starts from the main screen.
 */
import { ShopLO } from '#client/config/lo/ShopLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ChampionModule } from '#client/module/champion/ChampionModule';
import { ShopModule } from '#client/module/shop/ShopModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { mornings } from '#tests/mornings';
import type { Game } from '#tests/play';
import { Regular } from '#tests/Regular';
import { expect, test } from 'vitest';

/**
 * Both limits hold for the whole day together, so a new tap in one part uses up room for all the
 * others.
 */
const [MOST_TAPS, LEAST_DECISIONS] = [150, 40];
/**
 * Seconds let pass after a cast, enough for it to run to its end without a further tap.
 */
const WHOLE_CAST = 20;
/**
 * Goods on a grid place above 9 are left out before the choice is made.
 */
const GOODS = 9;

/**
 * Prepares the mornings of days 3 and 9. The days in the table of the test have to be among them.
 */
const wakeUp = mornings('twice', [3, 9]);

const isOpen = (module: Module): boolean => UnlockMgr.Ins.checkPass(module, false).allow;

async function buyRareGoods(game: Game, he: Regular): Promise<void> {
  he.place = '黑市';
  await he.press('黑市');
  // What can be paid for is picked once, from a copy of the records, so the purchases below do not
  // shift the list they walk through.
  const affordable = [...ShopModule.Ins.infoOf(1)!.buyRecords].filter(({ id, grid }) =>
    grid <= GOODS && EntityDataLoader.Ins.checkEnough(ShopLO.get(id)!.costs.triples)
  );
  for (const { grid } of affordable.slice(0, 3)) {
    // Grid places count from 1 and the items from 0: the goods on grid 3 are item 2.
    await he.choose(game.view('ShopRefreshView').items('list_items')[0]!.items('goods_list')[grid - 1]!, 'node_purchase');
    await he.tap(game.view('ShopBuyNumView'), 'btn_buy');
    await he.read();
  }
  await he.leave('ShopRefreshView');
}

async function recruit(game: Game, he: Regular): Promise<void> {
  he.place = '宠物店';
  await he.press('宠物店', 'btn_1');
  await game.pass(6);
  // One window opens for each newcomer, and how many there are depends on the draw, so it is
  // confirmed until none is left. The result view can be tapped after that.
  while (UIMgr.Ins.isOpen('HeroGetView')) await he.press('确 定');
  await game.pass(3);
  await he.tap(game.view('GashaponResultView'), 'btn_confirm');
  await he.leave('GashaponMainView');
}

async function helpGuild(game: Game, he: Regular): Promise<void> {
  he.place = '联盟';
  await he.fightGuildBosses();
  await he.press('build_xljd');
  // Looking at a profession counts as a decision even if nothing can be learnt there; the button
  // is pressed just where it is shown.
  for (const profession of ['战士', '刺客', '法师']) {
    await he.choose(game.view('GuildTrainingCenterView'), profession);
    if (game.view('GuildTrainingCenterView').shows('btn_learn')) await he.press('btn_learn');
  }
  await he.leave('GuildTrainingCenterView');
  await he.tap(game.view('GuildMainView'), 'btn_back');
}

async function fish(game: Game, he: Regular, casts: number): Promise<void> {
  he.place = '钓鱼';
  await he.press('钓鱼');
  // The number of casts comes from the case being played: 30 on day 3, 15 on day 9.
  for (let cast = 0; cast < casts; cast++) {
    await he.press('btn_cast');
    await game.pass(WHOLE_CAST);
    // It may be kept, sold, or put into a tank.
    if (UIMgr.Ins.isOpen('FishDetailView')) await he.choose(game.view('FishDetailView'), '放进鱼箱');
    await game.pass(1);
  }
  await he.tap(game.view('FishingMainView'), 'btn_close');
}

async function raiseTeam(game: Game, he: Regular): Promise<void> {
  he.place = '宠物';
  await he.tap(game.view('MainView'), '宠物');
  // The first five cards. Each is closed again before the next, since the cards lie beneath the
  // window.
  for (const hero of [0, 1, 2, 3, 4]) {
    await he.choose(game.view('HeroMainView').items('cards')[hero]!, 'upLevelBtn');
    await he.dismiss();
  }
  await he.tap(game.view('MainView'), '装备');
  await he.press('全部强化');
  await he.tap(game.view('MainView'), '水晶');
  if (game.view('CrystalTurntableMainView').shows('btn_ope')) await he.press('btn_ope');
  await he.read();
  // Back to the adventure tab, where the parts that follow find their entrances.
  await he.tap(game.view('MainView'), '冒险');
}

async function dig(game: Game, he: Regular, ruins: readonly string[]): Promise<void> {
  const view = await he.enterMode('远古遗迹', 'DailyFortressMainView');
  for (let time = 0; time < 3; time++) {
    // With two ruins the three rounds take the first, the second and the first again. An empty
    // list skips the choice, which also keeps `% 0` from being reached.
    if (ruins.length) await he.choose(view, ruins[time % ruins.length]);
    await he.tap(view.items('stage_list').find((layer) => layer.shows('推荐'))!, 'go_btn');
    await he.fight();
  }
  await he.leave('DailyFortressMainView');
}

async function beatInvader(game: Game, he: Regular): Promise<void> {
  const view = await he.enterMode('怪兽入侵', 'TrialBossMainView');
  // Two rounds, as many as the invader allows in a day.
  for (let round = 0; round < 2; round++) {
    await he.tap(view, 'btn_fight');
    await he.fight();
  }
  await he.leave('TrialBossMainView');
}

async function fightInArenas(game: Game, he: Regular): Promise<void> {
  const view = await he.enterMode('竞技赛', 'SeasonArenaMainView');
  // The arena between worlds is a tab of the same view, so one `view` serves both. With it open
  // there are ten fights, otherwise five.
  for (const isBetweenWorlds of isOpen(Module.ServerArena) ? [false, true] : [false]) {
    if (isBetweenWorlds) await he.tap(view, '跨服竞技场');
    // The list is read again for each fight, so an index means whoever stands there at that
    // moment.
    for (const rival of [0, 1, 2, 1, 0]) {
      await he.choose(view.items('list')[rival]!, 'btn_fight');
      await he.fight();
    }
  }
  await he.leave('SeasonArenaMainView');
}

async function climb(game: Game, he: Regular): Promise<void> {
  const view = await he.enterMode('荣耀之塔', 'ChampionView');
  // No number of fights is given. The loop ends when the challenge button offers to sell more
  // attempts instead of starting a fight, so that last tap is counted too.
  for (;;) {
    await he.tap(view, 'challengeBtn');
    await game.pass(1);
    if (UIMgr.Ins.isOpen('CommonBuyTimesPanel')) break;
    await he.fight();
    await game.pass(4);
    // Most of the way is fight after fight; the chest is opened just when the module says that the
    // current layer has something to give.
    if (!ChampionModule.Ins.checkCurLayerCanGet()) continue;
    await he.tap(view, 'rewardBox');
    await he.read();
    // He leaps to the next tower.
    await game.pass(6);
  }
  // The offer that ended the loop is still open here and has to go before the tower can be left.
  await he.dismiss('ChampionView');
  await he.leave('ChampionView');
}

async function crossCanyon(game: Game, he: Regular): Promise<void> {
  await he.tap(await he.enterMode('狗神保卫战', 'CanyonMainView'), 'challenge_btn');
  await he.tap(game.view('CanyonConfirmFormationView'), 'btn_go');
  await he.tap(game.view('CanyonBattleView'), 'btn_sweep');
  // The battle view closes by itself when the run is over. Until then each turn is either a choice
  // of buff or a fight.
  while (UIMgr.Ins.isOpen('CanyonBattleView')) {
    await he.read();
    // The count of decisions so far serves as a changing pick from 1 to 3: with 7 decisions, 7 % 3
    // + 1 gives `buff2`.
    if (UIMgr.Ins.isOpen('CanyonSelectBuffView')) await he.choose(game.view('CanyonSelectBuffView'), `buff${(he.decisions % 3) + 1}`);
    else {
      await he.tap(game.view('CanyonBattleView'), 'btn_fight');
      await he.fight();
    }
    await game.pass(1);
  }
  await he.tap(game.view('CanyonBattleResultView'), 'btn_ok');
  await he.leave('CanyonMainView');
}

async function playRanked(game: Game, he: Regular): Promise<void> {
  he.place = '排位赛';
  // The entrance list may still be open from an earlier mode; a second tap on its button is then
  // saved.
  if (!UIMgr.Ins.isOpen('CommonEntranceView')) await he.tap(game.view('MainView'), '副本');
  await he.press('排位赛');
  for (let match = 0; match < 5; match++) {
    await he.press('btn_match');
    // The view opens before there is a rival, so the wait goes on until the fight button is there
    // as well.
    await he.until(() => UIMgr.Ins.isOpen('QualifyingMatchView') && game.view('QualifyingMatchView').shows('btn_fight'));
    await game.pass(2);
    await he.tap(game.view('QualifyingMatchView'), 'btn_fight');
    await he.fight();
    await game.pass(3);
    await he.dismiss('QualifyingMainView');
  }
  await he.leave('QualifyingMainView');
}

// The cases differ in what the player does with his time: day 3 has 30 casts and two ruins to
// choose from, day 9 half the casts and no ruins. A day may take up to ten minutes of real time.
test.each([
  { day: 3, casts: 30, ruins: ['化石谷', '石像陵'] },
  { day: 9, casts: 15, ruins: [] },
])('whoever plays all that stands open on day $day taps less than he thinks, and decides much', { timeout: 600_000 }, async ({ day, casts, ruins }) => {
  const game = await wakeUp(day);
  const he = new Regular(game);
  await he.press('gp_start');
  he.knowBattles();
  await game.pass(3);
  // The order here is the order of play. `fish` and `dig` are wrapped because they need values of
  // the case besides `game` and `he`.
  const plays: [Module, (game: Game, he: Regular) => Promise<void>][] = [
    [Module.Shop, buyRareGoods],
    [Module.HeroGaCha, recruit],
    [Module.GuildTranscript, helpGuild],
    [Module.Fishing, () => fish(game, he, casts)],
    [Module.Hero, raiseTeam],
    [Module.DailyFortress, () => dig(game, he, ruins)],
    [Module.TrialBoss, beatInvader],
    [Module.SeasonArena, fightInArenas],
    [Module.Champion, climb],
    [Module.Canyon, crossCanyon],
    [Module.Qualifying, playRanked],
  ];
  // What opens meanwhile is for later.
  const due = plays.filter(([module]) => isOpen(module));
  await he.dismiss();
  await he.press('一键领取');
  // Two seconds and a `dismiss` come before each part, so that windows left by the one before do
  // not cover its entrance.
  for (const [, play] of due) {
    await game.pass(2);
    await he.dismiss();
    await play(game, he);
  }
  // The player himself is printed with a failed limit.
  expect(he.taps, String(he)).toBeLessThanOrEqual(MOST_TAPS);
  expect(he.decisions, String(he)).toBeGreaterThanOrEqual(LEAST_DECISIONS);
});
