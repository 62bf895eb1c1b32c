/*
 * Has robot players send letters to a player after a delay. Both ways in, an unprompted first
 * letter and an answer, only schedule an event that carries two ids and the name of a text list.
 * The text is chosen when the event fires, from those that the receiver's `PenFriends` part does
 * not list yet, and `sendLetter` then puts it in the mailbox.
 */
import { EMailType_Mail_Enum as Kind } from '#client/proxy/proto/MailProto';
import { chosen } from '#client/rules/random';
import { scheduled } from '#host/game/events';
import type { Player } from '#host/game/Player';
import { sendLetter } from '#host/module/mail/letters';

/** Letters of those whom nobody plays, each once. */
const FIRST = [
  '你好呀，我就住在巷子对面，窗台上晒着三只袜子的那家。看你最近走得好快，改天教教我怎么摆阵型？回信塞我门缝里就行。',
  '冒昧打扰！昨晚你家的灯亮到很晚，是在打首领吗？我煮了一锅汤，给你留了一碗，凉了记得热一热。',
  '邻居你好，我是新来的。听说写信的人会收到回信，我想试试是不是真的。',
];
const ANSWERS = [
  '真的收到回信了！我把它贴在墙上，我家宠物看了三遍，它不识字。',
  '信收到啦。你说的我记下了，明天就去试试，成了请你吃烤鱼。',
  '哈哈，读到一半汤烧开了，读完才发现锅都干了。下次写短一点，我的锅受不了。',
  '谢谢你还记得给我写信。最近关卡有点难，不过看到你也在往前走，我就不好意思偷懒了。',
  '你的字真好看。我托邮差带了个拥抱给你，他说太重，只肯带一半。',
];
/** In seconds. */
const DELIVERY = [60, 400] as const;

const letterArrives = scheduled('a pen friend writes', (game, { from, to, texts }: { from: number; to: number; texts: 'FIRST' | 'ANSWERS' }) => {
  const player = game.player(to);
  if (!player) return;
  const written = player.part('PenFriends', () => ({ said: [] as string[] }));
  // `said` is kept per receiver, not per writer, so two neighbours never send the same text. When
  // a list is used up, the event ends without a letter.
  const fresh = (texts === 'FIRST' ? FIRST : ANSWERS).filter((text) => !written.said.includes(text));
  if (!fresh.length) return;
  const text = chosen(fresh, game.random);
  // Texts are remembered by their wording, so an edited one counts as new and can reach players
  // who had the old one.
  written.said.push(text);
  sendLetter(player, Kind.EMailTypePersonalMessage, [], { text, from });
});

function write({ game, id }: Player, from: number, texts: 'FIRST' | 'ANSWERS'): void {
  letterArrives.within(game, DELIVERY, { from, to: id, texts });
}

/** On some of his days a neighbour writes to the player first. */
export function hearFromNeighbour(player: Player): void {
  const { game, realm, state } = player;
  // Days 2, 5, 8 and so on pass: 5 % 3 is 2, while 6 % 3 is 0 and ends here.
  if (state.loginDays % 3 !== 2) return;
  const neighbours = realm.robotIds;
  if (neighbours.length) write(player, chosen(neighbours, game.random), 'FIRST');
}

export const writeBack = (player: Player, friend: Player): void => write(player, friend.id, 'ANSWERS');
