/*
 * Follows what gathers while the player is away: the bowl, the progress of a team that fights on,
 * the gold touch and the reminder of a full bowl. The tests prepare the account on the host, let
 * hours go by with comeBack, and compare the wallet before and after a tap. The purse is therefore
 * read just before the step that pays, after any waiting. Seconds run on during a test, so clocks
 * are compared by their beginning or with a tolerance.
 */
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { shell } from '#client/extension/shell/shell';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { touchGoldEventType, touchGoldModule } from '#client/module/touchGold/touchModule';
import { heroCode } from '#content/tables/hero/codes';
import { grant } from '#host/game/booking';
import { heroesOf } from '#host/module/hero/heroes';
import { play, type Game } from '#tests/play';
import { expect, onTestFinished, test, vi } from 'vitest';

const HOUR = 3600;
const MINUTE = 60;
/**
 * The code under which the wallet and the reward entries keep gold. The 2 at the head of the
 * entries given to grant is a kind of thing, not this code.
 */
const GOLD = 2;

/** The game is closed, and opened again so many hours later. */
async function comeBack(game: Game, hours: number): Promise<void> {
  // The session is dropped before the clock moves, so the hours count as absence. Eight hours are
  // 28800 seconds.
  await game.host.control.run('drop', { account: 'ann' });
  await game.host.control.run('clock', { seconds: hours * HOUR });
  await game.reload();
  await game.tap('gp_start');
}

// The second case lies beyond the limit: 20 hours away show 12:00:00 and pay for 12.
test.each([[8, '08:00:00', 8], [20, '12:00:00', 12]])('away for %i hours: the bowl holds what gathered, for at most half a day, and is emptied once',
  async (hours, time, paid) => {
    const game = await play({ account: 'new' });
    await game.tap('gp_start');
    await game.host.control.run('state', { account: 'ann', set: { riskLayer: 5 } });
    await comeBack(game, hours);
    // The income opens no window by itself; it waits behind gp_news until the player asks for it.
    expect(UIMgr.Ins.isLayerFree(UILayerType.View)).toBe(true);
    await game.tap('gp_news');
    const panel = game.view('HangupOfflineRewardView');
    const purse = WalletModule.Ins.getCurrency(GOLD);
    // Row 5 belongs to the riskLayer set above, and its first reward is taken once for each paid
    // hour. This is a lower bound, as the comparison below allows for more.
    const income = HangUpLO.get(5)!.hangUpRewards.entites[0]!.num * paid;
    // Only hours and minutes are compared, since seconds go by while the panel opens.
    expect(panel.label('countdownLb').slice(0, 5)).toBe(time.slice(0, 5));
    await panel.tap('blueButton');
    expect([game.shows('挂机奖励'), game.view('CommonRewardView').items('list').length]).toEqual([false, expect.any(Number)]);
    UIMgr.Ins.close('CommonRewardView');
    await game.pass(1);
    expect(WalletModule.Ins.getCurrency(GOLD) - purse).toBeGreaterThanOrEqual(income);
    expect(game.view('HangUpView').label('lb_reward_cd')).toMatch(/^00:00:0/);

    const after = WalletModule.Ins.getCurrency(GOLD);
    // A second start must neither pay again nor bring back the old time, so the balance has to be
    // exactly the same.
    await game.reload();
    await game.tap('gp_start');
    expect([WalletModule.Ins.getCurrency(GOLD), game.view('HangUpView').label('lb_reward_cd')]).toEqual([after, expect.stringMatching(/^00:00/)]);
  });

test('a strong team goes on by itself, and one tap takes all that the night has brought', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  const { game: server } = game.host.gameServer;
  const ann = game.player;
  server.change(() => {
    // Three heroes are granted and then raised to level 60 through their uuid, which makes the
    // team strong enough to win sections while nobody plays.
    const { heros } = grant(ann, [40, 53, 47].map((family) => [2, heroCode(family), 1] as const));
    for (const { uuid } of heros) Object.assign(heroesOf(ann).get(uuid)!, { level: 60 });
    ann.state.riskLayer = 5;
  });
  await comeBack(game, 3);
  await game.pass(1);
  const bus = game.view('HangupBattleOfflineRewardView');
  // Read once after the return, so the label and the client's own section are compared with the
  // same number.
  const { riskLayer } = ann.state;
  expect(riskLayer).toBeGreaterThan(5);
  expect([bus.label('lb_level1'), bus.label('lb_level2')]).toEqual(['第5关', `第${riskLayer}关`]);
  expect(HangUpModule.Ins.challengeInfo!.sectionId).toBe(riskLayer);
  await game.pass(12);
  expect(bus.shows('base_item_plus')).toBe(true);
  // Read after the 12 seconds of the show, so that only the tap can account for the gain.
  const purse = WalletModule.Ins.getCurrency(GOLD);
  await bus.tap('我知道了');
  expect([UIMgr.Ins.isOpen('HangupBattleOfflineRewardView'), WalletModule.Ins.getCurrency(GOLD) > purse]).toEqual([false, true]);
  expect(game.view('HangUpView').label('lb_reward_cd')).toMatch(/^00:00:0/);
  await game.pass(2);
  // What the bus has shown isn't shown again; only who has joined on the way introduces himself.
  expect(UIMgr.Ins.shownOn(UILayerType.View).map(({ name }) => name)).toEqual(['HeroGetView']);
});

test('luck stands on each thing that a touch has brought, and what an advertisement has doubled offers no other one', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  SDKMgr.Ins.performConfig.set(PerformType.AdvFunction, 1);
  const gold = (num: number) => ({ type: 1, code: GOLD, num });
  // Two touches with three things: the first touch doubles and holds two of them, the second is
  // plain. Flattened into one list they give the flags 2倍, 2倍 and none.
  const showList = JSON.stringify([{ critTimes: 2, rewardShow: [gold(1), gold(2)] }, { critTimes: 1, rewardShow: [gold(3)] }]);
  touchGoldModule.Ins.updateInfo(null, touchGoldEventType.touchGold, null, null, showList);
  await game.pass(2);
  const flags = game.view('CommonRewardView').items('list').map((item) => (item.shows('rateLb') ? item.label('rateLb') : ''));
  expect([flags, game.label('btn_adv_label')]).toEqual([['2倍', '2倍', ''], '(5/5)']);
  UIMgr.Ins.close('CommonRewardView');

  await game.view('HangUpView').part('resourceBar').items('list')[0]!.tap('btn_add');
  await game.tap('击 掌');
  const purse = WalletModule.Ins.getCurrency(GOLD);
  // An advertisement watched for another position must pay nothing here; only the one for
  // TouchGoldReward does.
  SDKMgr.Ins.dispatchEvent(SDKMgrEvents.AdWatchDone, { ad_position: 'HangupReward' });
  await game.pass(1);
  expect(WalletModule.Ins.getCurrency(GOLD)).toBe(purse);
  SDKMgr.Ins.dispatchEvent(SDKMgrEvents.AdWatchDone, { ad_position: 'TouchGoldReward' });
  await game.pass(3);
  expect([WalletModule.Ins.getCurrency(GOLD) > purse, game.shows('btn_ad')]).toEqual([true, false]);
});

test('whoever subscribes hears from his device when the bowl is full, unless he is back before', async () => {
  const game = await play({ account: 'new' });
  const reminders: [seconds: number, text: string][] = [];
  const takeBack = vi.fn();
  let isAllowed = false;
  // Stands in for the device. ask reads isAllowed at the moment of the question, so the same box
  // can be refused first and allowed later, and remind hands back the function that withdraws the
  // reminder.
  shell.reminder = {
    ask: (answered) => answered(isAllowed),
    remind: (...reminder) => {
      reminders.push(reminder);
      return takeBack;
    },
  };
  onTestFinished(() => void (shell.reminder = null));
  await game.tap('gp_start');
  await game.host.control.run('state', { account: 'ann', set: { riskLayer: 5 } });
  await comeBack(game, 1);
  await game.tap('gp_news');
  const box = () => game.view('HangupOfflineRewardView').part('toggle_subscript');
  await box().tap();
  expect([game.messages.at(-1), box().shows('on')]).toEqual(['请先允许浏览器发送通知', false]);
  isAllowed = true;
  await box().tap();
  expect([game.messages.at(-1), box().shows('on')]).toEqual(['饭盆装满时会提醒你', true]);
  await game.leave(MINUTE);
  const { hangUpLimit } = HangUpModule.Ins.hangupInfo!;
  // One hour had already gathered, so the reminder is due after the limit less 3600 seconds. The
  // precision of -2 allows a difference below 50 seconds.
  expect(reminders).toEqual([[expect.closeTo(hangUpLimit - HOUR, -2), '饭盆满了，快来领取挂机奖励！']]);
  expect(takeBack).toHaveBeenCalledOnce();
  // The second tap takes the subscription back, so leaving again must add no reminder to the one
  // already noted.
  await box().tap();
  await game.leave(MINUTE);
  expect(reminders).toHaveLength(1);
});
