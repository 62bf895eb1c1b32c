import { ConstLO } from '#client/config/ConstLO';
import {
  AutoDelMailP_Mail_S2C,
  AutoModMailP_Mail_S2C,
  EMailStatus_Mail_Enum as Status,
  EMailType_Mail_Enum as Kind,
  MailInfo_Mail_S2C,
  NewMailP_Mail_S2C,
} from '#client/proxy/proto/MailProto';
import { addedUp } from '#client/rules/entries';
import { DAY_SECONDS, serverDayStart } from '#client/rules/serverDate';
import type { Entry } from '#host/game/booking';
import type { Game } from '#host/game/Game';
import type { LetterValue } from '#host/game/Hooks';
import type { Player } from '#host/game/Player';
import { friendsOf } from '#host/module/friend/people';
import { baseInfo } from '#host/module/player/cards';

export type Letter = {
  uuid: string;
  key: Kind;
  status: Status;
  /** Of the kinds that bring their own; others have those of `MailLO`. */
  theme: string;
  text: string;
  /** They fill the gaps `${0}`, `${1}` … of the text. */
  values: readonly LetterValue[];
  attachs: Entry[];
  sendTime: number;
  expireTime: number;
  /** The player who wrote it. */
  from?: number;
};
type Words = Partial<Pick<Letter, 'theme' | 'text' | 'values' | 'from'>>;

/** How long a letter lies about that holds nothing any more. */
const DAYS = 7;
/** Days that letters of other players are kept. */
const DAYS_OF_A_FRIEND = 30;

export const lettersOf = (player: Player) => player.collection<Letter>('Mail');
export const isPets = ({ key }: Pick<Letter, 'key'>): boolean => key === Kind.EMailTypeFriendPet;
export const isUnread = ({ status }: Letter): boolean => status === Status.EMailStatusUnread;

/** What is in it stays until the player takes it out. */
export function sendLetter(player: Player, key: Kind, attachs: readonly Entry[] = [], words: Words = {}): void {
  makeRoom(player, isPets({ key }));
  const { now } = player.game.clock;
  const box = player.part('MailBox', () => ({ received: 0 }));
  const uuid = String(++box.received);
  const letter = lettersOf(player).set(uuid, {
    uuid,
    key,
    status: Status.EMailStatusUnread,
    theme: '',
    text: '',
    values: [],
    attachs: [...attachs],
    sendTime: now,
    expireTime: attachs.length ? 0 : midnightIn(words.from ? DAYS_OF_A_FRIEND : DAYS, now),
    ...words,
  });
  player.push(NewMailP_Mail_S2C, { mail: recordOf(player.game, letter) });
}

export function markRead(letter: Letter, now: number): void {
  letter.status = Status.EMailStatusRead;
  letter.expireTime ||= midnightIn(DAYS, now);
}

export function dropLetters(player: Player, letters: readonly Letter[]): string[] {
  const uuids = letters.map(({ uuid }) => uuid);
  for (const uuid of uuids) lettersOf(player).delete(uuid);
  return uuids;
}

/** Letters end at midnight. */
export function dropExpired(player: Player): void {
  const { now } = player.game.clock;
  const uuids = dropLetters(player, lettersOf(player).all.filter(({ expireTime }) => expireTime && expireTime <= now));
  if (uuids.length) player.push(AutoDelMailP_Mail_S2C, { uuids });
}

const midnightIn = (days: number, now: number): number => serverDayStart(now) + (days + 1) * DAY_SECONDS;

/**
 * Of a full box the oldest letter goes that has been read, or else one that holds nothing and is no friend's. Where there is
 * none, the two oldest that hold something become one; a friend's unread letter goes last of all.
 */
function makeRoom(player: Player, pets: boolean): void {
  const most = ConstLO.json<number>('maxMailNum') ?? Infinity;
  const box = lettersOf(player).all.filter((letter) => isPets(letter) === pets);
  const friends = box.length < most ? [] : friendsOf(player);
  const holdsSomething = (letter: Letter): boolean => isUnread(letter) && letter.attachs.length > 0;
  while (box.length >= most) {
    const spare = box.find((letter) => !isUnread(letter)) ?? box.find((letter) => !letter.attachs.length && !friends.includes(letter.from ?? 0));
    const [first, second] = spare ? [] : box.filter(holdsSomething);
    const gone = spare ?? second ?? box.find((letter) => !holdsSomething(letter))!;
    if (first && second) absorb(player, first, second);
    box.splice(box.indexOf(gone), 1);
    player.push(AutoDelMailP_Mail_S2C, { uuids: dropLetters(player, [gone]) });
  }
}

function absorb(player: Player, letter: Letter, other: Letter): void {
  Object.assign(letter, {
    key: isPets(letter) ? Kind.EMailTypeFriendPet : Kind.EMailTypeAutoMergeAttachs,
    theme: '',
    text: '',
    values: [],
    attachs: addedUp([...letter.attachs, ...other.attachs]),
    sendTime: other.sendTime,
  });
  player.push(AutoModMailP_Mail_S2C, { mails: [recordOf(player.game, letter)] });
}

export function recordOf(game: Game, { text, values, attachs, from, ...letter }: Letter): MailInfo_Mail_S2C {
  return new MailInfo_Mail_S2C({
    ...letter,
    content: JSON.stringify([text]),
    propertys: JSON.stringify(values),
    attachs: JSON.stringify(attachs),
    ext: '',
    fromPlayer: (from && baseInfo(game, from)) || undefined,
  });
}
