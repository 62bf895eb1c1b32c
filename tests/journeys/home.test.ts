/*
 * Plays visits to the home screen with a client and a host side by side, and reads the outcome
 * from both: messages, labels and open views on the client, player state and sessions on the host.
 * A visit begins with play, which gives the Game handle, and goes on with a tap on gp_start;
 * enter, rename and hearOf bundle steps that recur. Game time is moved on by pass and leave, so
 * whatever needs time to appear or vanish is checked after such a call. Some steps skip the taps
 * and work on the client's singletons through Ins, which hold the state that the screens show.
 */
import { TargetRewardsLO } from '#client/config/lo/TargetRewardsLO';
import { localAccounts } from '#client/core/agent/localAccounts';
import { localStore } from '#client/core/userCache/localStore';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { shell } from '#client/extension/shell/shell';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { CommonRulerHelperView } from '#client/module/common/help/CommonRulerHelperView';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { agreement } from '#client/module/login/agreement';
import { HomeNews } from '#client/module/main/HomeNews';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { ErrorCode } from '#client/rules/ErrorCode';
import { phoneOf } from '#host/module/player/phone';
import { enterSection } from '#tests/campaign';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/**
 * Ends behind the start screen, so callers can tap on the home screen at once. Tests that need
 * switches, an agent or another save call play themselves and tap gp_start on their own.
 */
async function enter(account: 'new' | 'rich' = 'new'): Promise<Game> {
  const game = await play({ account });
  await game.tap('gp_start');
  return game;
}

/**
 * Opens just those panels that are not up yet, so it can be called again after a refusal, when the
 * name dialog is still there, as well as after a success. It judges nothing: the caller reads the
 * answer from the last message.
 */
async function rename(game: Game, name: string): Promise<void> {
  if (!game.shows('playerInfoPanel')) await game.view('HangUpView').tap('playerHead');
  if (!game.shows('ModifyRoleNameSkin')) await game.tap('btn_changeName');
  game.type('ed_input', name);
  await game.tap('确 定');
}

test('a player takes a name for nothing and the next one for its price', async () => {
  const game = await enter('rich');
  // Bound diamonds are spent first.
  const diamonds = () => WalletModule.Ins.getCurrency(1) + WalletModule.Ins.getCurrency(23);
  // The balance is the sum of currencies 1 and 23, so a price shows up whichever of the two it was
  // taken from.
  const start = diamonds();
  // Keys are the names to try, values the answers expected. The computed key is the player's own
  // present name, which gives a name already in use without a second account.
  const faults = { '': '请输入角色名字', a_b: '不能包含特殊字符', [PlayerModule.Ins.playerInfo!.name]: '该名称已存在' };
  for (const [name, answer] of Object.entries(faults)) {
    await rename(game, name);
    expect(game.messages.at(-1)).toBe(answer);
  }
  // The free change must still be there after the three refusals; the unchanged balance below
  // covers all four attempts together.
  await rename(game, '点灯的人');
  expect(game.messages.at(-1)).toBe('改名成功');
  expect(game.view('HangUpView').label('playerName')).toBe('点灯的人');
  expect(diamonds()).toBe(start);
  await rename(game, '吹灯的人');
  expect(diamonds()).toBe(start - 200);

  // After a reload the name and the balance have to come from what the host has kept, not from
  // what the client remembered.
  await game.reload();
  await game.tap('gp_start');
  expect(game.view('HangUpView').label('playerName')).toBe('吹灯的人');
  expect(diamonds()).toBe(start - 200);
});

test('a name that the server refuses stays in its panel, ready to be changed', async () => {
  const game = await enter();
  // The prepared error meets one reply only: the second confirmation below sends the same name and
  // succeeds.
  await game.host.control.run('fail', { reply: 'ChangeNameR_PlayerInfo_S2C', err: ErrorCode.BadText });
  // The family is one visible sign made of three emoji held together by zero-width joiners, so
  // cutting the text by code units or code points would tear it apart.
  await rename(game, '灯👨‍👩‍👧');
  expect(game.view('ChangeRoleNamePanel').label('text')).toBe('灯👨‍👩‍👧');
  // Confirms directly instead of calling rename, which would type the name again and so hide a
  // field that had lost its text.
  await game.tap('确 定');
  expect([game.messages.at(-1), game.player.state.name, game.shows('ModifyRoleNameSkin')]).toEqual(['改名成功', '灯👨‍👩‍👧', false]);
});

test('who can not pay for a name keeps his own', async () => {
  const game = await enter();
  // This one uses up the free change, so the next name has its price, and a new account can not
  // pay it.
  await rename(game, '小灯');
  await rename(game, '大灯');
  expect(game.messages.at(-1)).toBe('点券不足');
  expect(game.player.state.name).toBe('小灯');
});

test('a phone is bound with the code that has come to it', async () => {
  // The value of this switch is the contact that has to turn up in lb_contact after the binding.
  const game = await play({ account: 'new', switches: { BindPhoneKefu: '800100' } });
  await game.tap('gp_start');
  await game.view('HangUpView').tap('playerHead');
  await game.tap('btn_bindPhone');
  game.type('et_name', '安');
  game.type('et_phone', '13800138000');
  await game.tap('获取验证码');
  // Control commands address the player as 'ann', whichever save play was given. The code is
  // fetched after the tap that requests it, for there is none to read before.
  const { code } = (await game.host.control.run('phoneCode', { account: 'ann' })) as { code: string };
  game.type('et_code', code);
  await game.tap('btn_bind');
  expect([phoneOf(game.player), game.label('lb_contact')]).toEqual(['13800138000', '800100']);
  expect([game.view('BindPhonePanelResult').items('rewardList').length, WalletModule.Ins.getCurrency(1)]).toEqual([2, 200]);
  await game.tap('确 定');
  expect(game.view('PlayerInfoPanel').shows('btn_bindPhone')).toBe(false);
});

test('a screen that is closed yet says what opens it', async () => {
  const game = await enter();
  await game.view('MainView').tap('btn_hero');
  expect(game.messages.at(-1)).toBe('通关第1关解锁');
  game.view('HangUpView');
});

/** A feature has opened after that section, and the ribbon says so. */
async function hearOf(door: string, section: number): Promise<{ game: Game; isTold: () => boolean }> {
  // The section is reached first and the game then started anew, so the news is looked for from
  // the first second at home.
  const game = await enterSection(section, 'late game');
  await game.reload();
  await game.tap('gp_start');
  const isTold = (): boolean => game.view('HangUpView').shows(`「${door}」开张了`);
  // Waits at most 60 seconds of game time and stops as soon as the line is there. Running out of
  // time is no failure here; the caller has to check isTold or tap the line.
  for (let second = 0; second < 60 && !isTold(); second++) {
    expect(UIMgr.Ins.isOpen('ModuleOpenView')).toBe(false);
    await game.pass(1);
  }
  // isTold goes out as a function because the line can vanish later, and each call looks at the
  // ribbon afresh.
  return { game, isTold };
}

test('a door in town that has opened is told without a window, and the line leads there', async () => {
  const { game } = await hearOf('好友', 18);
  await game.view('HangUpView').tap('「好友」开张了');
  // Without an open view the name is undefined, which toMatch rejects as well.
  expect(UIMgr.Ins.getTopView(UILayerType.View)?.name).toMatch(/^Friend/);
});

test('no window announces what the player has found himself', async () => {
  const game = await enterSection(11, 'late game');
  const menu = game.view('MainView');
  await menu.tap('btn_hero');
  // The hero screen lies over home while the fight goes on, so reaching section 12 leaves an
  // announcement waiting instead of showing it.
  while (HangUpModule.Ins.challengeInfo!.sectionId < 12) await game.pass(1);
  const isWaiting = () => CommonModule.Ins.getNextModuleIds('HangUpView') !== null;
  expect(isWaiting()).toBe(true);
  // Visiting the equipment screen is what settles the waiting announcement; btn_risk then leads
  // home, where it would have been shown.
  await menu.tap('btn_equip');
  await menu.tap('btn_risk');
  expect(isWaiting()).toBe(false);
  for (let second = 0; second < 4; second++) {
    await game.pass(1);
    expect(UIMgr.Ins.isOpen('ModuleOpenView')).toBe(false);
  }
});

test('what a guild opens is announced once, not on every device anew', async () => {
  const game = await play({ account: 'guild leader' });
  // Gives up after 60 seconds of game time, so a false answer means that a whole minute went by
  // without the window.
  const announced = async (): Promise<boolean> => {
    for (let second = 0; second < 60 && !UIMgr.Ins.isOpen('ModuleOpenView'); second++) await game.pass(1);
    return UIMgr.Ins.isOpen('ModuleOpenView');
  };
  await game.tap('gp_start');
  expect(await announced()).toBe(true);
  await game.pass(2);
  UIMgr.Ins.close('ModuleOpenView');
  // The secret has to be read before the store is cleared. Put back afterwards, it lets an
  // otherwise empty device log in to the same account, and accepting the agreement again clears
  // the way through the start screen.
  const secret = localAccounts.secretOf('ann');
  localStore.clear();
  localAccounts.remember('ann', secret);
  agreement.accept();
  await game.reload();
  // The second value is read after the wait and shows that home was reached, so the missing window
  // is not just a start that got stuck.
  expect([await announced(), UIMgr.Ins.isOpen('HangUpView')]).toEqual([false, true]);
});

test('news stay until they have been seen for a while, one after the other; who has found a door needs none of it', async () => {
  const { game, isTold } = await hearOf('水晶塔', 9);
  // Queued behind the news about the tower, this one can show itself only when the first has gone.
  HomeNews.Ins.tell('later', { text: '后来', open: () => {} });
  // Covers home for 30 seconds. Time during which the ribbon is hidden must not count as having
  // been seen, so the first line is still there afterwards.
  openView('PlayerInfoPanel', UILayerType.View);
  await game.pass(30);
  expect([isTold(), game.shows('后来')]).toEqual([true, false]);
  UIMgr.Ins.close('PlayerInfoPanel');
  // Going through the door settles its news at once, and the next in the queue takes its place on
  // the return.
  await game.view('MainView').tap('btn_crystal');
  await game.pass(1);
  await game.view('MainView').tap('btn_risk');
  await game.pass(1);
  expect([isTold(), game.shows('后来')]).toEqual([false, true]);
  for (let second = 0; second < 15; second++) {
    // Closes whatever may have opened over home before each second, so that all 15 count as time
    // in which the line was seen.
    UIMgr.Ins.closeByLayerType(UILayerType.View);
    await game.pass(1);
  }
  expect(game.shows('后来')).toBe(false);
});

test('all that a late section gives has room on the map', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  openView('HangupRewardPreviewView', UILayerType.View, TargetRewardsLO.store.getValues()[0]!);
  await game.pass(1);
  const { node } = game.view('HangupRewardPreviewView').part('content2');
  // The content must be wider than its 600 of room, or the scaling would not be tested. A width of
  // 800, for instance, would need a scale of 0.75.
  expect(node.width).toBeGreaterThan(600);
  expect(node.width * node.scale).toBeCloseTo(600);
});

test('the buttons of the menu fill its whole width again when one of them has been chosen', async () => {
  const game = await enterSection(200, 'rich');
  const menu = game.view('MainView');
  await menu.tap('btn_hero');
  await game.pass(1);
  expect(['btn_risk', 'btn_hero'].map((name) => menu.part(name).node.scaleX)).toEqual([1, 1]);
  // A precision of -1 allows a difference below 5, so any place between 297 and 307 will do.
  expect(menu.part('btn_campaign').node.x).toBeCloseTo(302, -1);
});

test('who looks for a customer service that is not there yet is told so', async () => {
  const game = await play({ account: 'new', agent: { zone: 'JA' } });
  await game.tap('gp_start');
  await game.view('HangUpView').tap('playerHead');
  await game.tap('btn_kefu');
  expect(game.messages.at(-1)).toBe('お楽しみに');
});

test('who was thrown out by another device does not throw that one out by coming back', async () => {
  const game = await enter();
  const { game: server } = game.host.gameServer;
  // Ends the session with a reason, unlike a bare close. The reason is what must keep the client
  // from connecting again when the player returns.
  server.end(server.sessionOf(game.player)!, ErrorCode.OtherDevice);
  await game.pass(1);
  await game.leave(10);
  expect(SocketMgr.Ins.isConnecting()).toBe(false);
  expect(game.view('NetRecontentView').label('lb_reason')).toBe('您的账号已在其他设备登录');
});

test('who comes back after ten minutes, or gets his network back, plays on without a tap', async () => {
  const game = await enter();
  let isOnline = (): void => {};
  // Catches the callback that the client hands over, so the test itself can say when the network
  // is back. It must be in place before the connection breaks.
  shell.onLine = (back) => {
    isOnline = back;
    return () => {};
  };
  const { transport } = SocketMgr.Ins;
  // Every attempt to connect fails. The close waits for a microtask because the caller must first
  // have received the connection that is being closed.
  SocketMgr.Ins.transport = (_address, { close }) => {
    queueMicrotask(close);
    return { send() {}, close };
  };
  game.host.gameServer.game.sessionOf(game.player)!.close();
  await game.pass(45);
  expect(game.view('NetRecontentView').part('btn_confirm').node.activeInTree).toBe(true);
  // The working transport has to be back before the signal, or the attempt that the signal sets
  // off would fail like those before it.
  SocketMgr.Ins.transport = transport;
  isOnline();
  await game.pass(2);
  expect(UIMgr.Ins.isOpen('NetRecontentView')).toBe(false);

  // Ten minutes away, the second case of the title; neither the reconnect panel nor the power
  // saving one may stand in the way afterwards.
  await game.leave(600);
  await game.pass(2);
  expect(SocketMgr.Ins.isConnecting()).toBe(true);
  expect(UIMgr.Ins.isOpen('NetRecontentView')).toBe(false);
  expect(UIMgr.Ins.isOpen('PowerSaveDescView')).toBe(false);
});

test('a question is answered once, and by itself when the player has had enough of it for today', async () => {
  const game = await enter();
  // Collects the answers in order: 1 for the confirming button, 0 for cancel, 3 for the
  // advertisement. The question without a price adds 10, which tells its answers from the others.
  const answers: number[] = [];
  // The spread comes last, so data can replace any default. The second that passes gives the
  // dialog time to appear.
  const ask = async (data = {}) => {
    CommonModule.Ins.showCommonTip({
      costTips: (price) => `花费${price}，刷新一次商店吗`,
      cost: [[1, 1, 20]],
      clickCB: ({ type }) => answers.push(type),
      ...data,
    });
    await game.pass(1);
  };
  await ask();
  expect(game.label('lbWithImage')).toMatch(/^花费<img src='shuzhi\/item_gem-stone'.*>x20，刷新一次商店吗$/);
  await game.tap('取 消');
  // One that comes meanwhile waits for its turn.
  CommonModule.Ins.showCommonTip({ commonTips: '真的吗', clickCB: ({ type }) => answers.push(type + 10) });
  await ask();
  await game.tap('确 定');
  // Taking from index 1 leaves the first 0 in the array, which is why the last check of this round
  // begins with it.
  expect(answers.splice(1)).toEqual([11]);
  await game.tap('取 消');
  expect(answers.splice(1)).toEqual([0]);
  // With customTips the text goes before the price and a plain costTips after it, in place of the
  // function that builds the whole sentence.
  await ask({ customTips: '要花费', costTips: '，刷新一次吗', noCancelBtn: true, adConfig: { btn_lb: '免费刷新', tip: '', endTime: 0 } });
  expect(game.label('lbWithImage')).toMatch(/^要花费<img .*>x20，刷新一次吗$/);
  expect(game.shows('取 消')).toBe(false);
  await game.tap('免费刷新');
  await game.tap('确 定');
  expect(answers.splice(0)).toEqual([0, 3, 1]);

  const silenced = { cb: true, source: 'heishishop' };
  await ask(silenced);
  await game.tap('今日不再提示');
  await game.tap('确 定');
  // No dialog comes up, yet the callback still gets a 1, as if the player had confirmed.
  await ask(silenced);
  expect(game.shows('commonTipsDialog')).toBe(false);
  // The silence is bound to the stored day, so another day string ends it. The third question is
  // still open at the end, hence two answers and not three.
  UserCacheMgr.Ins.setDateStr('tomorrow');
  await ask(silenced);
  expect(game.shows('commonTipsDialog')).toBe(true);
  expect(answers).toEqual([1, 1]);
});

test('a page of help stays while messages pass over it, also one that nobody has written, and makes room for another screen', async () => {
  const game = await enter();
  // No help text exists for -1, so opening the page also brings a message, and that message must
  // not close it.
  UIMgr.Ins.open(CommonRulerHelperView, UILayerType.View, { moduleId: -1 });
  await game.pass(1);
  expect([game.messages.at(-1), UIMgr.Ins.isOpen(CommonRulerHelperView)]).toEqual(['找不到对应说明配置', true]);
  openView('SettingPanel');
  await game.pass(1);
  expect(UIMgr.Ins.isOpen(CommonRulerHelperView)).toBe(false);
});

test('whoever leaves a mode finds the list from which he came', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  await game.view('MainView').tap('副本');
  for (
    const [card, view, close] of [['荣耀之塔', 'ChampionView', 'btn_close'], ['狗神保卫战', 'CanyonMainView', 'back_btn'], ['远古遗迹', 'DailyFortressMainView',
      'btn_close']] as const
  ) {
    // Each round looks for its card in the list again, so a mode that closed to some other screen
    // would stop the next one.
    await game.view('CommonEntranceView').item('list', card).tap('img_bg');
    await game.view(view).tap(close);
  }
  expect(game.view('CommonEntranceView').items('list').length).toBeGreaterThan(3);
});

test('the chosen button of the menu leads back from a mode that was opened over its screen', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  // Opened without the menu, so btn_risk remains the chosen button and its tap has to work
  // although nothing new is chosen.
  openView('ChampionView', UILayerType.FullScreen);
  await game.pass(1);
  const where = (): string => UIMgr.Ins.getTopView(UILayerType.FullScreen)!.name;
  expect(where()).toBe('ChampionView');
  await game.view('MainView').tap('btn_risk');
  await game.pass(1);
  expect(where()).toBe('HangUpView');
});

test("between the buttons of the signpost's list nothing behind it can be touched", async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.tap('btn_left_bottom');
  const list = game.view('HangUpView').part('LEFT').node;
  const { touches } = list.world!;
  const reached = new Set<string>();
  for (let x = 4; x < list.width; x += 12)
    for (let y = 4; y < list.height; y += 12) {
      // Turns a distance from the list's corner into one from its anchor: with a width of 120 and
      // an anchor of 0.5, x = 4 becomes -56.
      const place = list.toWorld({ x: x - list.width * list.anchorX, y: y - list.height * list.anchorY });
      const { keeper } = touches.start(2, place.x, place.y);
      // The finger leaves for infinity and is cancelled before the next probe, so none of them
      // ends as a tap on the button it began on.
      touches.move(2, Infinity, Infinity);
      touches.cancel(2);
      reached.add(keeper === list ? 'list' : keeper?.liesIn(list) ? 'button' : keeper?.path ?? 'nothing');
    }
  // Both kinds must occur, which proves that the grid met gaps as well as buttons. A touch that
  // falls through adds the path of the node behind and so names it.
  expect([...reached].sort()).toEqual(['button', 'list']);
});

test.each([[-30, '战力下降'], [30, '战力提升']])('a change of %i is told as %s', async (change, title) => {
  const game = await enter();
  // The reload follows at once, with no time passing, so this effect is cut off before it can
  // finish.
  CommonEffectUtils.playFightUpEffect(change, 500);
  // What was about to be told when the game began anew keeps no other change waiting.
  await game.reload();
  await game.tap('gp_start');
  CommonEffectUtils.playFightUpEffect(change, 500);
  await game.pass(1);
  expect(game.shows(title)).toBe(true);
});
