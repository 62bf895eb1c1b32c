/*
 * Checks the letter box through client requests and through direct calls of sendLetter: that
 * contents are paid once, that a full box makes room without losing gifts, and that letters
 * between players are screened, spaced and blocked. Most tests begin with annWaits, which empties
 * the box, so that counts and positions start from zero. The clock of the game is moved by its
 * control part rather than by waiting.
 */
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import * as Proto from '#client/proxy/proto/MailProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { befriend } from '#host/module/friend/people';
import { dropLetters, lettersOf, sendLetter } from '#host/module/mail/letters';
import { annPlays } from '#tests/annPlays';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';

beforeAll(loadContent);

/** Ann with an empty letter box. */
async function annWaits() {
  const town = await annPlays();
  // A new player already has a welcome letter, which would upset the counts and the gold.
  town.server.game.change(() => dropLetters(town.player, lettersOf(town.player).all));
  return town;
}

const { EMailTypeReward: GIFT, EMailTypeSystem: NEWS, EMailTypeFriendPet: PETS, EMailTypeAutoMergeAttachs: PARCEL, EMailTypePersonalMessage: LETTER } =
  Proto.EMailType_Mail_Enum;
const gold = (num: number): Entry => [Entity.EEntityTypeMoney, Currency.EPropertyTypeGold, num];
/**
 * Currencies count from 1 but the list of money from 0, hence the step back.
 */
const goldOf = ({ state }: Player) => state.money[Currency.EPropertyTypeGold - 1]!;
const list = (player: TestPlayer) => player.ask(new Proto.GetMailList_Mail_C2S(), Proto.GetMailListR_Mail_S2C);
const read = (player: TestPlayer, uuid = '') => player.ask(new Proto.ReadMail_Mail_C2S({ uuid }), Proto.ReadMailR_Mail_S2C);
/**
 * The text travels as the first element of a JSON array.
 */
const write = (player: TestPlayer, playerId: number, text: string) =>
  player.ask(new Proto.AddPersonalMail_Mail_C2S({ playerId, content: JSON.stringify([text]) }), Proto.AddPersonalMailR_Mail_S2C);

test('each letter pays once, and those of pets apart from the others', async () => {
  const { server: { game }, ann, player } = await annWaits();
  game.change(() => {
    for (const num of [1, 2]) sendLetter(player, GIFT, [gold(num)]);
    sendLetter(player, PETS, [gold(100)]);
    // Of a feature that has been taken out of the game meanwhile.
    sendLetter(player, GIFT, [[Entity.EEntityTypeCan, 1, 1]]);
  });
  // Booking the last letter fails and is logged. The spy keeps that out of the test's output.
  const log = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => log.mockRestore());
  const { clientReward, uuids } = await read(ann);
  // Only the two gifts are read. Their 1 and 2 gold arrive as a single item of 3.
  expect([[...uuids].length, clientReward.items[0]!.num, goldOf(player)]).toEqual([2, 3, 3]);
  // Asking again for a letter that has been read names no uuid and pays nothing.
  expect([[...(await read(ann, uuids[0])).uuids], goldOf(player)]).toEqual([[], 3]);
  await read(ann, 'FriendPet');
  // The pets' 100 make it 103. The status is 1 for the three that were read and 0 for the one that
  // couldn't be booked.
  expect([goldOf(player), [...(await list(ann)).mails].map(({ status }) => status)]).toEqual([103, [1, 1, 1, 0]]);
});

test('a full box loses nothing: first empty letters make room, then the oldest gifts become one parcel', async () => {
  const { server: { game }, ann, player } = await annWaits();
  const letters = () => lettersOf(player).all;
  game.change(() => {
    sendLetter(player, GIFT, [gold(1)]);
    sendLetter(player, NEWS, [], { text: '停电了' });
    for (let count = 0; count < 99; count++) sendLetter(player, GIFT, [gold(1)]);
  });
  // 101 letters were sent to a box that holds 100. The news has nothing attached, so it is the one
  // to go.
  expect([letters().length, letters().some(({ key }) => key === NEWS)]).toEqual([100, false]);
  await game.parts.control.run('clock', { days: 100 });
  game.change(() => [1, 2].forEach(() => sendLetter(player, GIFT, [gold(1)])));
  // With two more, 102 gold has to fit into 100 letters: three single gifts become a parcel of 3,
  // and 99 stay as they were.
  expect([letters().length, letters()[0]!.key, letters()[0]!.attachs]).toEqual([100, PARCEL, [gold(3)]]);
  await read(ann);
  // 99 single ones and the parcel of 3: nothing ran out in the hundred days.
  expect(goldOf(player)).toBe(102);
  await game.parts.control.run('clock', { days: 8 });
  // Once read, the gifts do expire. Letters that have a sender are left out of this check.
  expect(letters().filter(({ from }) => !from)).toEqual([]);
});

test('players write to each other in decent words and with pauses, unless one wants to hear nothing of the other', async () => {
  const { server, ann, player } = await annPlays();
  const bob = await new TestPlayer(server, 'bob').enter();
  const { id } = server.game.playerOf('bob', 1)!;
  expect(await write(ann, id, '')).toEqual({ err: ErrorCode.BadText });
  expect(await write(ann, player.id, '我')).toEqual({ err: ErrorCode.BadValue });
  // Goes through at once, since the two refused attempts before it didn't start the pause.
  await write(ann, id, '你这个傻 逼');
  expect(await write(ann, id, '在吗')).toEqual({ err: ErrorCode.NotNow });
  await bob.ask(new Proto.JoinMailBlackList_Mail_C2S({ playerId: player.id }), Proto.JoinMailBlackListR_Mail_S2C);
  await server.game.parts.control.run('clock', { seconds: 5 });
  // The pause is over, and the writer gets no error although Bob has blocked her.
  await write(ann, id, '在吗');
  // The first is Bob's own welcome letter. That others is empty shows that the blocked one never
  // came.
  const [, letter, ...others] = [...(await list(bob)).mails];
  expect([letter!.content, letter!.fromPlayer!.playerId, others]).toEqual(['["你这个***"]', player.id, []]);
});

test('however many letters strangers write, a friend’s unread one stays', async () => {
  const { server: { game }, player } = await annWaits();
  const [friend, stranger] = game.realm(1).playerIds as [number, number];
  game.change(() => befriend(player, game.player(friend)!));
  game.change(() => {
    // Sent first, so it is the oldest and would be the first to go if only age counted.
    sendLetter(player, LETTER, [], { text: '我在桥上等你', from: friend });
    for (let count = 0; count < 150; count++) sendLetter(player, LETTER, [], { text: '买鱼吗', from: stranger });
  });
  const letters = lettersOf(player).all;
  // Of 151 letters 100 remain, and the 51 that went were all the stranger's.
  expect([letters.length, letters[0]!.from]).toEqual([100, friend]);
});
