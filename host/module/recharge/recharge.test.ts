/*
 * Plays one player through buying for real money: `meet` brings the player into a game, the
 * control starts and ends activity runs, and the till takes an order and later settles it as a
 * payment would. What counts is compared before and after: belongings, letters and what the
 * activity tells. An order outlives the run it was made in, so the tests move the run between
 * ordering and settling. The last test asks the web services instead, to see who is told about
 * purchases and open orders.
 */
import { GoodsLO } from '#client/config/lo/GoodsLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import { PayByVouchers_PlayerInfo_C2S, PayByVouchersR_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { VOUCHER } from '#client/rules/recharge';
import { goodsId } from '#content/tables/activity/activity';
import { ITEM } from '#content/tables/items/codes';
import { itemsOf, type Entry } from '#host/game/booking';
import { achieved, did } from '#host/game/deeds';
import { gameServices } from '#host/http/gameServices';
import { runOf } from '#host/module/activity/runs';
import { activityInfo } from '#host/module/activity/tell';
import { lettersOf } from '#host/module/mail/letters';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { signed } from '#tests/signed';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const DAY = 86_400;
beforeAll(loadContent);

async function meet() {
  const { server: { game }, ann, player } = await annPlays(EVERYTHING_OPEN);
  const { control, till } = game.parts;
  // Only the letters about a payment that came twice count here, and their attachments are joined
  // into one flat list of entries.
  const letters = (): Entry[] => lettersOf(player).all.flatMap(({ key, attachs }) => (key === EMailType_Mail_Enum.EMailTypeRechargeDuplicate ? attachs : []));
  return {
    game,
    ann,
    player,
    letters,
    till: till!,
    // By default the run began six days ago and has eight of its 14 days left. A default stands in
    // only for undefined, so a `begins` of null gets through to the control and ends the run.
    begin: (code: number, begins: number | null = -6 * DAY, lasts = 14 * DAY) => control.run('activity', { code, begins, lasts }),
    order: (id: number) => till!.order('ann', 1, id)?.id ?? null,
    told: (code: number) => JSON.parse(activityInfo(game.change(() => runOf(player, code)!)).info),
    // Heroes count only by their number, and the text makes two states easy to compare.
    belongings: () => JSON.stringify(game.change(() => [itemsOf(player), player.state.money, player.collection('Heroes').size])),
  };
}

test('whatever is sold: ordered twice it is one order, bought with vouchers meanwhile it still brings its worth, and so it does when the activity is over', async () => {
  const { game, ann, player, till, begin, order, belongings, letters } = await meet();
  // Looking is ordering: each goods of the activity is really ordered until one isn't refused.
  // That does no harm to the test, as the same goods ordered again give the same order.
  const onOffer = (code: number) => GoodsLO.store.getValues().find(({ activity, id }) => activity === code && order(id));
  const sellers = [...new Set(GoodsLO.store.getValues().map(({ activity }) => activity))].filter((code) => code > 0);
  let sold = 0;
  for (const code of sellers) {
    await begin(code);
    // Some gifts are for those who get past something.
    game.change(() => {
      // The record of the earlier round is removed first, so every activity meets the player at
      // the same section.
      delete (player.part('Deeds', () => ({})) as Record<number, number>)[Deed.HangUpSystemSection];
      achieved(player, Deed.HangUpSystemSection, EVERYTHING_OPEN - 1);
    });
    const goods = onOffer(code);
    if (!goods) continue;
    sold++;
    const id = order(goods.id)!;
    expect(order(goods.id), goods.name).toBe(id);
    // Set anew for each activity, so that what was spent in the round before can't end the buying
    // early.
    game.change(() => (itemsOf(player)[VOUCHER] = 10_000));
    // The loop stops at the first refusal, so the order that is still open is now for goods that
    // are used up.
    while (!(await ann.ask(new PayByVouchers_PlayerInfo_C2S({ goods: goods.id }), PayByVouchersR_PlayerInfo_S2C)).err) { /* As often as he may. */ }
    const thanks = letters().length;
    // The first settling takes the order away, so the second finds none and answers false.
    expect([till.settle(id, true), till.settle(id, true)], goods.name).toEqual([true, false]);
    // One new entry is expected, vouchers to the number of the price: the payment turned up after
    // the limit was reached and is made good by letter.
    expect(letters().slice(thanks), goods.name).toEqual([[3, VOUCHER, goods.price]]);

    // This run has another start than the first. The order is made in it, and the run is ended
    // before the money comes.
    await begin(code, -5 * DAY);
    const late = order(onOffer(code)?.id ?? 0);
    if (!late) continue;
    await begin(code, null);
    const before = belongings();
    till.settle(late, true);
    expect(belongings(), `${goods.name}, over`).not.toBe(before);
  }
  // Activities without anything on offer are skipped above. Without this count the test would also
  // pass if all of them were.
  expect(sold).toBeGreaterThan(25);
});

test('a pass that is paid after its season brings what he had reached, and the rest of its price', async () => {
  const { game, player, till, begin, order, told } = await meet();
  await begin(Activity.TrialBossOrder);
  game.change(() => told(Activity.TrialBossOrder) && did(player, Deed.TrialBossTimes, 10));
  expect(told(Activity.TrialBossOrder).level).toBe(5);
  const id = order(goodsId(Activity.TrialBossOrder, 1))!;
  // A run that starts now takes the place of the one in which the pass was ordered, so the order
  // belongs to a season that is over.
  await begin(Activity.TrialBossOrder, 0);
  const tickets = () => itemsOf(player)[ITEM.gashaponTicket] ?? 0;
  const before = tickets();
  till.settle(id, true);
  // 5 of its 20 levels; it costs 45 元.
  expect([tickets() - before, itemsOf(player)[VOUCHER], told(Activity.TrialBossOrder).isPurchase]).toEqual([2, 34, false]);
});

test('a payment that arrives while he is away counts like any other', async () => {
  const { game, ann, till, begin, order, told } = await meet();
  await begin(Activity.FirstRecharge);
  const id = order(3)!;
  await game.parts.control.run('drop', { account: 'ann' });
  game.end(game.sessions[0]!, ErrorCode.ServerStops);
  // The order is found by its id and the player by the order, so nobody has to be connected for
  // it.
  till.settle(id, true);
  await ann.enter();
  expect(told(Activity.FirstRecharge)).toMatchObject({ amount: 68, reached: { 30: expect.any(Number) } });
});

test('what somebody has bought, and where he can pay it, only he is told', async () => {
  const { game, till, order } = await meet();
  const { parts } = game;
  const ask = signed(parts, gameServices(parts));
  till.settle(order(1)!, true);
  const open = order(3)!;
  // The player id sent is the same whoever asks, so only `user_id` can make the answers differ.
  // The address for paying is searched for the id of the open order, since knowing that id is
  // enough to pay it.
  const told = async (user_id: string) => {
    const { goods = [] } = await ask('recharge_api', { action: 'pay_goods_list', server_id: '1', playerId: String(game.playerOf('ann', 1)!.id), user_id });
    const { content } = await ask('game_center_api', { action: 'Vrek_cutPaymentApi', client_id: 'ann', user_id });
    return [goods.find(({ id }: { id: number }) => id === 1)?.buy_num, content?.payment_url.includes(open)];
  };
  const { accounts } = parts;
  expect(await told(accounts.suidOf('ann'))).toEqual([1, true]);
  accounts.register('bob', 'secret');
  expect(await told(accounts.suidOf('bob'))).toEqual([0, false]);
  // None of these is a whole id of an account: empty, without the second part, with that part
  // empty, with the part of another account, and with a token in its place. They get no answer at
  // all, while another real account gets its own count of 0.
  for (const forged of ['', 'ann', 'ann:', `ann:${accounts.suidOf('bob').split(':')[1]}`, `ann:${accounts.tokenOf('ann')}`]) {
    expect(await told(forged)).toEqual([undefined, undefined]);
  }
});
