import { BroadcastLO } from '#client/config/lo/BroadcastLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { EChatChannelType_Chat_Enum as Channel } from '#client/proxy/proto/ChatProto';
import { LINES_OF_TOPIC, News, Topic } from '#client/rules/chat';
import { chosen } from '#client/rules/random';
import { scheduled } from '#host/game/events';
import type { Group } from '#host/game/Group';
import type { Keeper } from '#host/game/Keeper';
import type { Player } from '#host/game/Player';
import type { Realm } from '#host/game/Realm';
import { isRobot } from '#host/game/robots';
import { hasZone, host, isSilent, listenersOf, say, whisper, type Said } from '#host/module/chat/channels';
import { announce } from '#host/module/chat/news';
import { meet } from '#host/module/chat/partners';

// What those say whom nobody plays: what is true of them, and an answer to whoever speaks to them.

/** In seconds: while somebody is there to listen, and until an answer comes. */
const PAUSE = [120, 330] as const;
const ANSWER = [5, 18] as const;
const GUILD = 'Guild';
const NEIGHBOUR = [40, 150] as const;

/** The first that fits decides. */
const TOPICS: [words: RegExp, topic: Topic][] = [
  [/谢|thank|고마|ありがと|cảm ơn/i, Topic.Thanks],
  [/晚安|拜拜|再见|下线|睡了|bye|good ?night/i, Topic.Bye],
  [/哈哈|笑|\/02|haha|ㅋㅋ|www/i, Topic.Laugh],
  [/[?？吗]|怎么|什么|哪|how|what|where/i, Topic.Question],
  [/你好|大家好|嗨|在吗|早|hi\b|hello|안녕|こんにちは|xin chào/i, Topic.Hello],
  [/加油|冲|一起|go\b/i, Topic.Cheer],
];

const townTalks = scheduled('the town talks', (game, { serverId }: { serverId: number }) => {
  const realm = game.realm(serverId);
  const { players } = realm;
  if (!players.length) return;
  townTalks.within(game, PAUSE, { serverId });
  const robot = somebody(realm);
  if (robot) speak(realm, robot);
  // Each guild once, however many of it are there.
  for (const id of new Set(players.map((player) => player.look<Record<string, number>>('Groups')?.[GUILD]))) {
    const guild = id === undefined ? null : realm.group(GUILD, id);
    if (guild && game.random() < 0.6) talkAmong(guild, Channel.EChatChannelTypeGuild, [Topic.Guild, Topic.Anything]);
  }
});

const answers = scheduled('somebody answers in the town', (game, { serverId, topic }: { serverId: number; topic: Topic }) => {
  const realm = game.realm(serverId);
  const robot = somebody(realm);
  if (robot) talkIn(realm, Channel.EChatChannelTypeZone, robot, listenersOf(game), [topic, Topic.Reply]);
});

const membersAnswer = scheduled('somebody answers in the guild', (game, { playerId, topic }: { playerId: number; topic: Topic }) => {
  const guild = game.player(playerId)?.group(GUILD);
  if (guild) talkAmong(guild, Channel.EChatChannelTypeGuild, [topic, Topic.Reply]);
});

const friendAnswers = scheduled('a friend answers', (game, { from, to, topic }: { from: number; to: number; topic: Topic }) => {
  const [robot, player] = [game.player(from), game.player(to)];
  if (!robot || !player) return;
  const line = lineOf(player, robot, [topic, Topic.Reply, Topic.Anything]);
  if (!line) return;
  meet(player, robot.id);
  whisper(robot, player, line);
});

export function startTalk(player: Player): void {
  const { game, realm, state: { serverId } } = player;
  const guild = player.group(GUILD);
  if (guild && isSilent(guild)) { for (const topic of [Topic.Anything, Topic.Guild, Topic.Guild]) talkAmong(guild, Channel.EChatChannelTypeGuild, [topic]); }
  const robot = isSilent(realm) && somebody(realm);
  if (robot) tellOf(realm, robot);
  townTalks.within(game, [PAUSE[0] / 2, PAUSE[0]], { serverId });
}

/** Somebody in the town has heard him. */
export function hear({ game, state: { serverId } }: Player, text: string): void {
  answers.within(game, ANSWER, { serverId, topic: topicOf(text) });
}

export function hearInGuild({ game, id }: Player, text: string): void {
  membersAnswer.within(game, ANSWER, { playerId: id, topic: topicOf(text) });
}

export function hearWhisper({ game, id }: Player, partner: Player, text: string): void {
  if (isRobot(partner.id)) friendAnswers.within(game, ANSWER, { from: partner.id, to: id, topic: topicOf(text) });
}

/** Whoever can be written to for the first time hears from next door. */
export function greet(player: Player): void {
  const neighbour = somebody(player.realm, player.state.fightCap);
  if (neighbour) friendAnswers.within(player.game, NEIGHBOUR, { from: neighbour.id, to: player.id, topic: Topic.Neighbour });
}

/** What a test begins with that asks for a late game: a town that has talked already, and two neighbours who wrote. */
export function rehearse(player: Player): void {
  const { game, realm } = player;
  for (let line = 0; line < 9; line++) {
    const robot = somebody(realm);
    if (robot) talkIn(realm, Channel.EChatChannelTypeZone, robot, [], [line % 2 ? Topic.Anything : Topic.Way]);
  }
  for (const robot of realm.robotIds.slice(3, 6).map((id) => game.player(id)!)) {
    meet(player, robot.id);
    for (const topic of [Topic.Neighbour, Topic.Anything]) whisper(robot, player, lineOf(player, robot, [topic])!);
  }
}

/** One of the group says something, or nothing when all has been said today. */
function talkAmong(group: Group, channel: Channel, topics: readonly Topic[]): void {
  const robots = group.members.filter(({ id }) => isRobot(id));
  if (robots.length) talkIn(group, channel, chosen(robots, group.game.random), group.members, topics);
}

function talkIn(place: Keeper, channel: Channel, robot: Player, listeners: readonly Player[], topics: readonly Topic[]): void {
  const line = lineOf(channel === Channel.EChatChannelTypeZone ? host(place.game) : place, robot, topics);
  if (line) say(place, channel, { ...line, from: robot.id }, listeners);
}

function speak(realm: Realm, robot: Player): void {
  const { random } = realm.game;
  const topics = [chosen([Topic.Way, Topic.Power, Topic.Rival, Topic.Anything, Topic.Anything], random), Topic.Anything, Topic.Way];
  if (hasZone(realm) && random() < 0.7) talkIn(realm, Channel.EChatChannelTypeZone, robot, listenersOf(realm.game), topics);
  else tellOf(realm, robot);
}

/** The last chapter through which he has fought his way. */
function tellOf(realm: Realm, { id, name, state }: Player): void {
  const chapter = (HangUpLO.get(state.riskLayer)?.chapterID ?? 1) - 1;
  const told = realm.today('News', () => ({ of: [] as number[] }));
  if (chapter < 1 || told.of.includes(id)) return;
  told.of.push(id);
  announce(realm, News.ChapterPassed, [name, chapter]);
}

/** Of the first topic that has one left; nobody hears the same line twice a day. */
function lineOf(listener: Keeper, robot: Player, topics: readonly Topic[]): Omit<Said, 'from'> | null {
  const { said } = listener.today('Talk', () => ({ said: [] as number[] }));
  for (const topic of topics) {
    const fresh = BroadcastLO.store.getValues().filter(({ id }) => Math.floor(id / LINES_OF_TOPIC) === topic && !said.includes(id));
    if (!fresh.length) continue;
    const { id } = chosen(fresh, robot.game.random);
    said.push(id);
    return { broadcastId: id, text: JSON.stringify(valuesOf(topic, robot)) };
  }
  return null;
}

function valuesOf(topic: Topic, { id, realm, state }: Player): (string | number)[] {
  if (topic === Topic.Way) return [Math.max(1, state.riskLayer - 1)];
  if (topic === Topic.Power) return [state.fightCap];
  const rival = topic === Topic.Rival && somebody(realm, state.fightCap * 1.3, id);
  return rival ? [rival.name] : [];
}

/** Somebody whom nobody plays, of this strength if there is one; of a few who were asked, so that nobody looks through the town. */
function somebody({ game, robotIds }: Realm, power = 0, besides = 0): Player | null {
  const ids = robotIds.filter((id) => id !== besides);
  const few = Array.from({ length: Math.min(8, ids.length) }, () => game.player(chosen(ids, game.random))!);
  const distance = ({ state }: Player): number => Math.abs(Math.log((state.fightCap + 1) / (power + 1)));
  return power ? few.sort((a, b) => distance(a) - distance(b))[0] ?? null : few.find(({ awaySince }) => !awaySince) ?? few[0] ?? null;
}

const topicOf = (text: string): Topic => TOPICS.find(([words]) => words.test(text))?.[1] ?? Topic.Reply;
