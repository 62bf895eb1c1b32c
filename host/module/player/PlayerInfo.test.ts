/*
 * Drives the player module with requests, as a client would, and compares the answers with what
 * the host has booked. `ann` asks and collects the pushes, while `player` is the same person's
 * state on the host. Both are set anew with the server before each test, so money, names and codes
 * do not carry over, whereas the content is loaded once. A refusal arrives as an answer with
 * `err`, not as an exception.
 */
import * as Proto from '#client/proxy/proto/PlayerInfoProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { present } from '#host/game/booking';
import type { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { phoneOf } from '#host/module/player/phone';
import { annPlays } from '#tests/annPlays';
import type { TestPlayer } from '#tests/TestPlayer';
import { settled } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test } from 'vitest';

const PHONE = '13800138000';

let server: GameServer;
let ann: TestPlayer;
let player: Player;

beforeAll(loadContent);
beforeEach(async () => {
  ({ server, ann, player } = await annPlays());
});

const rename = (name: string) => ann.ask(new Proto.ChangeName_PlayerInfo_C2S({ name }), Proto.ChangeNameR_PlayerInfo_S2C);
const give = async (entry: [number, number, number]) => {
  // The tests read state and pushes straight after `give`, hence the wait until things have
  // settled.
  server.game.change(() => present(player, [entry]));
  await settled();
};

test('the first name is free, and each further one paid once', async () => {
  expect(await rename('小灯')).toEqual({});
  // Payment comes before the name is taken, so this refusal leaves the first name in force and the
  // same new one can be asked for again below.
  expect(await rename('大灯')).toEqual({ err: ErrorCode.NotEnough });
  await give([1, 1, 500]);
  expect([...(await rename('大灯')).clientCost!.items]).toMatchObject([{ type: 1, code: 1, num: 200 }]);
  // Asking for the name one already has is refused before any payment, which is why 500 - 200 =
  // 300 remain below.
  expect(await rename('大灯')).toEqual({ err: ErrorCode.AlreadyDone });
  expect(player.state).toMatchObject({ name: '大灯', isCreated: true });
  expect(player.state.money[0]).toBe(300);
  // Empty, blank, underscore, leading space, line break and 13 characters, one over the longest
  // that passes. U+3164 is the Hangul filler, which looks empty but counts as a letter, so
  // trimming does not remove it.
  for (const name of ['', ' ', 'a_b', ' 大灯', 'a\nb', '很'.repeat(13), '\u3164', '大灯\u3164'])
    expect(await rename(name), name).toEqual({ err: ErrorCode.BadText });
});

test('experience raises the level, and its rewards are booked once', async () => {
  // One huge entry crosses many levels at once, so the rewards of all of them have to be summed
  // into a single message.
  await give([5, 1, 1_000_000_000]);
  const silent = ann.pushes.find((push) => push instanceof Proto.PushRewardP_PlayerInfo_S2C)!;
  const shown = ann.pushes.find((push) => push instanceof Proto.LevelUpRewardP_PlayerInfo_S2C)!;
  const { level, money } = player.state;
  expect(level).toBeGreaterThan(50);
  expect(silent).toMatchObject({ level, exp: player.state.exp });
  expect(shown).toMatchObject({ oldLevel: 1, newLevel: level });
  // Twenty for each level gained, the first not counted: reaching 51 gives 20 * 50 = 1000. The
  // exact sum would show a reward that was booked twice.
  expect(money[0]).toBe(20 * (level - 1));
  // Diamonds and gold, however many levels it were.
  expect(shown.clientReward!.items).toHaveLength(2);
});

test('a phone is bound to who knows the code that went there', async () => {
  // Without a number this only asks how things stand; with one it also has a code sent.
  const check = (phone?: string) => ann.ask(new Proto.GetBindPhoneCheckInfo_PlayerInfo_C2S({ phone }), Proto.GetBindPhoneCheckInfoR_PlayerInfo_S2C);
  const bind = (phone: string, code: string) =>
    ann.ask(new Proto.SureBindPhoneSuccess_PlayerInfo_C2S({ name: '安', phone, code }), Proto.SureBindPhoneSuccessR_PlayerInfo_S2C);

  // No code has been sent yet, so there is nothing to compare with and the answer is `NotNow`, not
  // `BadValue`.
  expect(await bind(PHONE, '')).toEqual({ err: ErrorCode.NotNow });
  expect(await check('12')).toEqual({ err: ErrorCode.BadValue });
  expect(await check(PHONE)).toMatchObject({ hasBindPhone: false, qualified: true });
  // The answer to the client does not contain the code, so the test fetches it through a control
  // command.
  const { code } = (await server.game.parts.control.run('phoneCode', { account: 'ann' })) as { code: string };
  // The right code with a different number is refused, as the code belongs to the number it was
  // sent to. This failed try does not use it up: the next line succeeds with it.
  expect(await bind(`1${PHONE}`, code)).toEqual({ err: ErrorCode.BadValue });
  expect((await bind(PHONE, code)).err).toBeFalsy();
  expect(await bind(PHONE, code)).toEqual({ err: ErrorCode.AlreadyDone });
  expect(phoneOf(player)).toBe(PHONE);
  expect(await check()).toMatchObject({ hasBindPhone: true, qualified: false });
});

test('guesses at the code run out', async () => {
  await ann.ask(new Proto.GetBindPhoneCheckInfo_PlayerInfo_C2S({ phone: PHONE }), Proto.GetBindPhoneCheckInfoR_PlayerInfo_S2C);
  const { code } = (await server.game.parts.control.run('phoneCode', { account: 'ann' })) as { code: string };
  const bind = (guess: string) =>
    ann.ask(
      new Proto.SureBindPhoneSuccess_PlayerInfo_C2S({ name: '安', phone: PHONE, code: guess }),
      Proto.SureBindPhoneSuccessR_PlayerInfo_S2C,
    );
  // Each of the five wrong guesses is answered with `BadValue`. After them even the right code
  // gets `NotNow`, as if none had been sent.
  for (let i = 0; i < 5; i++) expect(await bind('wrong')).toEqual({ err: ErrorCode.BadValue });
  expect(await bind(code)).toEqual({ err: ErrorCode.NotNow });
});

test('players wear what they own, and take each gift of their rank once', async () => {
  const wear = (avatar: string) => ann.ask(new Proto.ChangeAvatar_PlayerInfo_C2S({ avatar }), Proto.ChangeAvatarR_PlayerInfo_S2C);
  // Neither a web address nor a portrait that the player has not earned is in the wardrobe, so
  // both are refused alike.
  expect(await wear('http://example.com/a.png')).toEqual({ err: ErrorCode.BadValue });
  expect(await wear('head_fox')).toEqual({ err: ErrorCode.BadValue });
  expect((await wear('head_summoner_1')).err).toBeFalsy();

  const take = (level: number) => ann.ask(new Proto.GetVipLevelGift_PlayerInfo_C2S({ level }), Proto.GetVipLevelGiftR_PlayerInfo_S2C);
  // A new player has rank 0: the gift of rank 1 is locked, and that of rank 0 can be taken
  // straight away.
  expect(await take(1)).toEqual({ err: ErrorCode.Locked });
  expect([...(await take(0)).playerVip.vipGiftGot]).toEqual([0]);
  expect(await take(0)).toEqual({ err: ErrorCode.AlreadyDone });
});

test('nobody can hold up the others by asking for many teams at once', async () => {
  // One id more than `MOST_TEAMS` allows, to try both sides of the limit: 20 are answered in full,
  // 21 are refused as a whole and not cut short. The realm must have at least 21 players for this.
  const some = server.game.realm(1).playerIds.slice(0, 21);
  const ask = (playerIds: number[]) => ann.ask(new Proto.GetPublicPlayers_PlayerInfo_C2S({ playerIds, moduleId: 0 }), Proto.GetPublicPlayersR_PlayerInfo_S2C);
  expect((await ask(some.slice(0, 20))).publicPlayers.length).toBe(20);
  expect(await ask(some)).toEqual({ err: ErrorCode.BadValue });
});
