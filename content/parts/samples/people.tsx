/** The pieces for players, each with somebody in it. */
import { Backdrop } from '#parts/Backdrop';
import { ChatBubble } from '#parts/ChatBubble';
import { Empty } from '#parts/Empty';
import { PlayerHead } from '#parts/PlayerHead';
import { Podium } from '#parts/Podium';
import { Attempts, MilestoneTrack, SeasonClock } from '#parts/Progress';
import { Screen } from '#parts/Screen';
import { TeamPhoto } from '#parts/TeamPhoto';

/**
 * In seconds, because `now` is cut down to whole seconds too.
 */
const HOUR = 3600;
/** No server has told the time yet. */
const now = Math.floor(Date.now() / 1000);
const winner = (name: string, value: string, dermaCode = 0) => ({ baseInfo: { playerId: 1, name, dermaCode }, value });
/**
 * The places count from 1: 41000101 stands at pos 1 and 41000501 at pos 5. One array serves all
 * three photos, so a change to it shows in each of them.
 */
const team = [41000101, 41000202, 41000301, 41000402, 41000501].map((code, i) => ({ code, pos: i + 1, level: 20 }));
/**
 * `offlineTime` is a moment and not a length: `now - 3 * HOUR` lies 10800 seconds back, and the
 * other two heads pass 0.
 */
const head = (offlineTime: number, fights = false) => ({ baseInfo: { playerId: 1, avatar: 'head_hero_1', level: 42, offlineTime }, fights });

/**
 * Keys in `data` repeat the names given in `prefab`: `photo0` to `photo2`, `head0` to `head2`,
 * `talk0` to `talk2`. Rename one and the other has to follow. The states of the track go by index
 * and are not worked out from `value`: with 47, the stops 20 and 40 are behind and 60 is ahead, so
 * another value needs other states.
 */
export const people = {
  prefab: (
    <Screen>
      <Backdrop place="rooftops" />
      <Podium y={250} />
      <MilestoneTrack y={140} />
      <Attempts x={-160} y={-10} />
      <SeasonClock x={170} y={-10} width={320} />
      {(['card', 'frame', 'stall'] as const).map((mount, i) => <TeamPhoto name={`photo${i}`} mount={mount} label="lb" x={i * 235 - 235} y={-210} />)}
      <PlayerHead name="head0" presence away x={-280} y={-400} />
      <PlayerHead name="head1" presence away around="leaves" x={-130} y={-400} />
      <PlayerHead name="head2" presence away around="lamps" x={20} y={-400} />
      <ChatBubble name="talk0" x={-330} y={-490} />
      <ChatBubble name="talk1" kind="mine" x={330} y={-540} />
      <ChatBubble name="talk2" kind="notice" y={-580} />
    </Screen>
  ),
  data: {
    podium: [winner('灯火阑珊', '2904'), winner('不加班的竹子', '2716'), winner('三分糖', '2655')],
    track: { value: 47, stops: [20, 40, 60, 80, 100].map((value, i) => ({ value, quality: i + 2, state: i === 0 ? 'got' : i === 1 ? 'ready' : 'ahead' })) },
    attempts: { left: 2, most: 3, backAt: now + 756 },
    season: { name: '第6赛季', begin: now - 400 * HOUR, end: now + 51 * HOUR },
    photo0: team,
    photo1: team,
    photo2: team,
    head0: head(0),
    head1: head(now - 3 * HOUR),
    head2: head(0, true),
    talk0: '谁看见我的灯笼了？',
    talk1: '在屋顶上，晾衣绳旁边，要不要我帮你拿下来？今晚风大',
    talk2: '灯火阑珊 登上了荣耀之塔顶层',
  },
};

/**
 * Brings no data, since texts and figures are given as attributes. Only the second one has
 * something `beside` it.
 */
export const empties = (
  <Screen>
    <Backdrop place="room" />
    <Empty text="一条记录也没有，碗都凉了" who="hero_43" button="去挑战" color="#FFFFFF" y={200} />
    <Empty text="信箱空着，有人拿来睡觉" who="hero_25" beside="mailbox" button="写一封" color="#FFFFFF" y={-260} />
  </Screen>
);
