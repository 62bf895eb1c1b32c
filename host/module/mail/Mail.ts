/*
 * Handles the letter box of a player: listing, reading, deleting, writing to others and the list
 * of those he won't hear from. Reading and deleting pick their letters in the same way and then
 * split them by whether they are unread, so a letter has to be read before it can be deleted.
 * Reading books the contents of each letter by itself and marks it only if that worked. Other
 * parts of the server send letters through the hooks at the end, which also greet new players and
 * clear out expired letters each day.
 */
import { MailLO } from '#client/config/lo/MailLO';
import { MailDefine } from '#client/proxy/define/MailDefine';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { SClientReward_GameDef_S2C as Reward } from '#client/proxy/proto/GameDefProto';
import { EMailType_Mail_Enum as Kind } from '#client/proxy/proto/MailProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { LONGEST_LETTER } from '#client/rules/mail';
import { block, blackListOf, unblock } from '#host/game/blackList';
import { asItIs, grant, inOwnWords, type Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { isRobot } from '#host/game/robots';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { lineOf, screened } from '#host/game/words';
import { dropExpired, dropLetters, isPets, isUnread, lettersOf, markRead, recordOf, sendLetter, type Letter } from '#host/module/mail/letters';
import { hearFromNeighbour, writeBack } from '#host/module/mail/penFriends';

const WELCOME: Entry[] = [[Entity.EEntityTypeMoney, Currency.EPropertyTypeGold, 2000], [Entity.EEntityTypeMoney, Currency.EPropertyTypeDiamond, 50]];
/**
 * Stands in a request where a uuid would be, and means all letters of pets.
 */
const ALL_OF_PETS = 'FriendPet';
/** Between two letters of a player, in seconds. */
const PAUSE = 5;

export const Mail = serverModule(MailDefine, {
  GetMailList(player) {
    // Goes first, so that the list never shows a letter whose time is up.
    dropExpired(player);
    return { mails: lettersOf(player).all.map((letter) => recordOf(player.game, letter)) };
  },

  /** Whoever asks again for what he has taken gets nothing more. */
  ReadMail(player, { uuid = '' }) {
    return takeOut(player, chosen(player, uuid).filter(isUnread));
  },

  DelMail(player, { uuid = '' }) {
    // Unread letters are passed over, so nobody throws away contents that he hasn't taken. The
    // answer names those that really went.
    return { uuids: dropLetters(player, chosen(player, uuid).filter((letter) => !isUnread(letter))) };
  },

  AddPersonalMail(player, { playerId = 0, content = '' }) {
    demandUnlocked(player, Module.PersonalMail);
    const receiver = player.game.player(playerId);
    demand(receiver && receiver !== player, ErrorCode.BadValue);
    const text = textIn(content);
    // Spreading the text counts whole characters: an emoji that takes two units in a string counts
    // as one here, where text.length would say two.
    demand(text && [...text].length <= LONGEST_LETTER, ErrorCode.BadText);
    // Made at the first letter; with sentAt at 0 there is no earlier one to wait for.
    const desk = player.part('MailDesk', () => ({ sentAt: 0 }));
    const { now } = player.game.clock;
    // The distance counts in both directions. If the clock is set back by an hour, the difference
    // is -3600 and the player may write; without Math.abs he would have to wait that hour.
    demand(Math.abs(now - desk.sentAt) >= PAUSE, ErrorCode.NotNow);
    // Noted before the look at the receiver's list: otherwise the missing pause would tell the
    // writer that he is blocked.
    desk.sentAt = now;
    // Nobody learns that he is on somebody's list.
    if (blackListOf(receiver).has(player.id)) return;
    if (isRobot(receiver.id)) writeBack(player, receiver);
    else sendLetter(receiver, Kind.EMailTypePersonalMessage, [], { text: screened(text), from: player.id });
  },

  GetMailBlackList: (player) => blackList(player),
  JoinMailBlackList(player, { playerId = 0 }) {
    // Neither an unknown player nor oneself can be put on the list.
    demand(player.game.player(playerId) && playerId !== player.id, ErrorCode.BadValue);
    block(player, playerId);
    return blackList(player);
  },
  TickOutMailBlackList(player, { playerId = 0 }) {
    unblock(player, playerId);
    return blackList(player);
  },
}, {
  create(player, preset) {
    sendLetter(player, Kind.EMailTypeCreateRole, WELCOME);
    if (preset === 'late game') fillBox(player);
  },
  newDay(player) {
    dropExpired(player);
    hearFromNeighbour(player);
  },
  letter: (player, mailKind, rewards, values) => sendLetter(player, mailKind, rewards, { values }),
});

/** What a test begins with that asks for a late game: a letter of each kind, some of them read. */
function fillBox(player: Player): void {
  const text = '今晚的汤还热着，[来看看](https://example.com)吧。';
  MailLO.store.getValues().forEach(({ key, content }, place) => {
    // Fills each placeholder by what stands before it: after 第 or 拿下 comes the number 3, anywhere
    // else a name.
    const values = [...content.matchAll(/(第|拿下)?\$\{\d\}/g)].map(([, counts]) => (counts ? asItIs(3) : inOwnWords('长鼻师兄')));
    // Every third letter, beginning with the first, has nothing attached, so that both sorts are
    // in the box.
    sendLetter(player, key as Kind, place % 3 ? WELCOME : [], { text, values });
  });
  for (const letter of lettersOf(player).all.filter((_, place) => place % 4 === 1)) markRead(letter, player.game.clock.now);
}

const blackList = (player: Player) => ({ playerIds: [...blackListOf(player)] });

/**
 * An empty uuid means all letters but those of pets, the word for pets means only theirs, and
 * anything else must be the uuid of one letter in the box.
 */
function chosen(player: Player, uuid: string): Letter[] {
  const letters = lettersOf(player);
  if (!uuid || uuid === ALL_OF_PETS) return letters.all.filter((letter) => isPets(letter) === (uuid === ALL_OF_PETS));
  const letter = letters.get(uuid);
  demand(letter, ErrorCode.BadValue);
  return [letter];
}

/** A letter whose contents can't be booked stays as it is, and keeps nobody from the others. */
function takeOut(player: Player, letters: readonly Letter[]) {
  const rewards: Reward[] = [];
  // The filter does the booking as it goes: an empty letter passes at once, another only if its
  // contents were granted. Each is isolated, so one failure doesn't stop the rest.
  const read = letters.filter(({ uuid, attachs }) =>
    !attachs.length
    || player.game.isolated(`letter ${uuid} of player ${player.id}`, () => rewards.push(grant(player, attachs)))
  );
  // Marks only what has been booked; the others stay unread and can be tried again.
  for (const letter of read) markRead(letter, player.game.clock.now);
  return { uuids: read.map(({ uuid }) => uuid), clientReward: rewards.length ? together(rewards) : undefined };
}

/**
 * Joins the rewards of several letters into one. Equal items are added up, so 1 gold and 2 gold
 * show as 3, while heroes and conversions are merely strung together.
 */
function together(rewards: readonly Reward[]) {
  const items = rewards.flatMap((reward) => [...reward.items].map(({ type, code, num }): Entry => [type, code, num]));
  return {
    items: addedUp(items).map(([type, code, num]) => ({ type, code, num })),
    heros: rewards.flatMap(({ heros }) => [...heros]),
    converted: rewards.flatMap(({ converted }) => [...converted]),
  };
}

/**
 * The content comes from the client and may be anything. What can't be parsed, or has no first
 * element, becomes an empty text, which the caller refuses as bad.
 */
function textIn(content: string): string {
  try {
    // Each line goes through lineOf separately, so the line breaks of the writer survive.
    return String((JSON.parse(content) as unknown[])[0] ?? '').split('\n').map(lineOf).join('\n').trim();
  } catch {
    return '';
  }
}
