/*
 * Plays through the thanks for community visits, for a bound phone, for a kept installation and
 * for gift codes, comparing bare result codes. Each test starts its own game through `meet`, which
 * hands out shortcuts that all work on the same player. Steps inside one expected array run from
 * left to right and change the state, so their order is part of what is tested. Time moves by the
 * `clock` control, which is how days and weeks turn within a test.
 */
import * as Proto from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { CodeResult } from '#client/rules/community';
import { ErrorCode } from '#client/rules/ErrorCode';
import { ITEM } from '#content/tables/items/codes';
import { itemsOf } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import { gameServices } from '#host/http/gameServices';
import { runOf } from '#host/module/activity/runs';
import { activityInfo } from '#host/module/activity/tell';
import { lettersOf } from '#host/module/mail/letters';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { hostParts, stateFolder } from '#tests/hostParts';
import { signed } from '#tests/signed';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { GameCommunityTask: COMMUNITY, UserNameRecharge: PHONE, GameCommunityTask2: INSTALL } = Proto.EActivityType_Activity_Enum;
/**
 * The client sends these numbers as `mail`, and the letter that comes of a visit has the same
 * number as its key, which is what `letters` counts by.
 */
const [FORUM, PAGE, SHARE] = [215, 216, 222];

/**
 * Answers without an `err` become 0 here, so that a success and a refusal can stand side by side
 * in one array. The folder is handed out too, since a second host over it is how a restart is
 * played.
 */
async function meet() {
  const folder = stateFolder();
  const { server: { game }, ann, player } = await annPlays(EVERYTHING_OPEN, folder);
  return {
    folder,
    game,
    player,
    ann,
    operate: async (code: number, values: object) =>
      (await ann.ask(new Proto.DoCommonOperation_Activity_C2S({ code, jsonArgs: JSON.stringify(values) }), Proto.DoCommonOperationR_Activity_S2C)).err ?? 0,
    claim: async (code: number, values: object) =>
      (await ann.ask(new Proto.GetCommonReward_Activity_C2S({ code, jsonArgs: JSON.stringify(values) }), Proto.GetCommonRewardR_Activity_S2C)).err ?? 0,
    told: () => JSON.parse(activityInfo(game.change(() => runOf(player, COMMUNITY)!)).info),
    letters: (kind: number) => lettersOf(player).all.filter(({ key, attachs }) => key === kind && attachs.length).length,
    pass: (time: object) => game.parts.control.run('clock', time),
  };
}

test('each visit is thanked for once, sharing once a week, and ten reports make one sign-in a day', async () => {
  const { game, operate, claim, told, letters, pass } = await meet();
  // The second visit is refused and sends nothing more: one letter with attachments is there after
  // both.
  for (const mail of [FORUM, PAGE])
    expect([await operate(COMMUNITY, { mail }), await operate(COMMUNITY, { mail }), letters(mail)]).toEqual([0, ErrorCode.AlreadyDone, 1]);
  // Neither an unknown `mail` number nor progress on a deed other than the sign-in is taken from
  // the client.
  expect([await operate(COMMUNITY, { mail: 5 }), await operate(COMMUNITY, { progress: [[1, 1]] })]).toEqual([ErrorCode.BadValue, ErrorCode.BadValue]);

  // One minute before the week turns. If 100,000 seconds of the week have gone by, this is 604,800
  // - 60 - 100,000 = 504,740.
  const untilSunday = game.clock.week + 7 * 86_400 - 60 - game.clock.now;
  expect([await operate(COMMUNITY, { mail: SHARE }), await operate(COMMUNITY, { mail: SHARE })]).toEqual([0, ErrorCode.AlreadyDone]);
  // The refusal in the last minute and the success 60 seconds later pin the limit to the turn of
  // the week, not to seven days since the last share. The second success brings the second letter.
  await pass({ seconds: untilSunday });
  expect(await operate(COMMUNITY, { mail: SHARE })).toBe(ErrorCode.AlreadyDone);
  await pass({ seconds: 60 });
  expect([await operate(COMMUNITY, { mail: SHARE }), letters(SHARE)]).toEqual([0, 2]);

  const signIn = () => operate(COMMUNITY, { progress: [[Deed.ActivityGameCommunitySignIn, 1]] });
  // Ten reports on one day may count as one sign-in: reward 1 can then be claimed, while reward 2
  // still answers NotNow.
  for (let tap = 0; tap < 10; tap++) await signIn();
  expect([told().tasks[0].key, await claim(COMMUNITY, { code: 1 }), await claim(COMMUNITY, { code: 1 }), await claim(COMMUNITY, { code: 2 })])
    .toEqual([1, 0, ErrorCode.AlreadyDone, ErrorCode.NotNow]);
  // One report on each of two further days brings the sign-ins to three, and reward 2 opens. The
  // ten reports of the first day did not get that far.
  for (const _ of [1, 2]) {
    await pass({ days: 1 });
    await signIn();
  }
  expect(await claim(COMMUNITY, { code: 2 })).toBe(0);
});

test('a phone counts for the account on every device, and for nobody else’s; its thanks come once', async () => {
  const { game: { parts }, claim } = await meet();
  const ask = signed(parts, gameServices(parts));
  // The question goes to the signed http services, not through ann's own connection.
  const isBound = async (user_id: string) => (await ask('game_api', { action: 'Vrek_checkUserApi', client_id: '', user_id, timestamp: '' })).content?.bound;
  const [ann, bob] = ['ann', 'bob'].map((name) => parts.accounts.suidOf(name)) as [string, string];
  const reward = () => claim(PHONE, { code: 1, num: 1 });
  expect([await isBound(ann), await reward()]).toEqual([false, ErrorCode.NotNow]);
  parts.accounts.bindPhone('ann', '13800138000');
  // Accounts are known here by the id from `suidOf`. Bob's id is known but has no phone, hence
  // false; the plain name 'ann' gets no `bound` at all, hence undefined.
  expect([await isBound(ann), await isBound(bob), await isBound('ann')]).toEqual([true, false, undefined]);
  expect([await reward(), await reward()]).toEqual([0, ErrorCode.AlreadyDone]);
});

test('keeping the game is thanked for between its sections, once', async () => {
  const { game, player, operate } = await meet();
  // Puts the player at a layer directly, then asks for the thanks there.
  const at = (riskLayer: number) => {
    game.change(() => Object.assign(player.state, { riskLayer }));
    return operate(INSTALL, { id: 1 });
  };
  // Layers 16 and 500 are both inside the range, 15 and 501 just outside. The refusals come first
  // because they must not use up the one reward; after 16 has paid, AlreadyDone at 500 instead of
  // NotNow shows that 500 still belongs to the range.
  expect([await at(15), await at(501), await at(16), await at(500)]).toEqual([ErrorCode.NotNow, ErrorCode.NotNow, 0, ErrorCode.AlreadyDone]);
});

test('a gift code works once for each player, also after a restart; guesses run out, and nobody types for somebody else', async () => {
  const { folder, game, player } = await meet();
  const { parts } = game;
  const ask = signed(parts, gameServices(parts));
  // The service gives the CodeResult as `success`. `on` sends the same question to another host,
  // and `account` and `playerId` can be set apart to play somebody who types for another player.
  const type = async (code_id: string, account = 'ann', on = ask, playerId = player.id) =>
    (await on('exchange_api', { action: 'get_code', player_id: String(playerId), code_id, area: '1', user_id: parts.accounts.suidOf(account) })).success;
  const week = parts.forum!.codeOfWeek();
  const boxes = () => itemsOf(player)[ITEM.quickIncome] ?? 0;
  const before = boxes();
  // A leading space and small letters do no harm, as the text is trimmed and put in capitals
  // before it is compared.
  expect([await type(` ${week.toLowerCase()}`), boxes() - before, await type(week)]).toEqual([CodeResult.Done, 1, CodeResult.UsedByPlayer]);
  // The code is valid, but the player id is ann's and the account is bob's, so the answer is the
  // same as for a code that doesn't exist.
  expect(await type(week, 'bob')).toBe(CodeResult.Unknown);

  // SOLO and DUET share a batch, so using the first closes the second. LATE isn't typed until a
  // week later, when its single day is over.
  await parts.control.run('giftCode', { code: 'SOLO', rewards: [[1, 1, 5]], forOne: true, batch: 'party' });
  await parts.control.run('giftCode', { code: 'DUET', rewards: [[1, 1, 5]], batch: 'party' });
  await parts.control.run('giftCode', { code: 'RICH', rewards: [[1, 1, 5]], vip: 3 });
  await parts.control.run('giftCode', { code: 'LATE', rewards: [[1, 1, 5]], days: 1 });
  expect([await type('SOLO'), await type('DUET'), await type('RICH')]).toEqual([CodeResult.Done, CodeResult.BatchTaken, CodeResult.VipTooLow]);
  await parts.control.run('clock', { days: 7 });
  expect([await type('LATE'), parts.forum!.codeOfWeek() === week, await type('?')]).toEqual([CodeResult.Unknown, false, CodeResult.Malformed]);

  // A second host over the same folder plays the restart: what ann has used must come from the
  // stored state.
  const again = hostParts(folder);
  const awake = new GameServer(again);
  const later = signed(again, gameServices(again));
  expect([await type(week, 'ann', later), await type('SOLO', 'ann', later)]).toEqual([CodeResult.UsedByPlayer, CodeResult.UsedByPlayer]);
  // Twelve wrong codes are more than the ten allowed a day, so afterwards even the right code of
  // the week is turned away.
  for (let tries = 0; tries < 12; tries++) await type(`GUESS${tries}`, 'ann', later);
  expect(await type(awake.game.parts.forum!.codeOfWeek(), 'ann', later)).toBe(CodeResult.TooManyTries);
});
