/*
 * Turns compact rows into the fishing grounds and the fish that live there. Each fish is written
 * as a positional tuple; `ground` sends its tuples through `dweller`, so whoever reads GROUNDS
 * gets named fields. All of it is built once, when the module loads. A fish is listed in one
 * ground, its id is unique across the six of them, and `after` may tie it to fish of other
 * grounds. Colour is the link between a ground's odds and its fish.
 */
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { EFishType_Fishing_Enum as Type } from '#client/proxy/proto/FishingProto';

/**
 * Short names keep each fish on one line. They stand from white to red, the same order in which
 * `odds` lists its weights.
 */
const { EColorTypeWhite: White, EColorTypeGreen: Green, EColorTypeBlue: Blue, EColorTypePurple: Purple, EColorTypeOrange: Orange, EColorTypeRed: Red } = Color;
const { Big, Middle, Small, Biological } = Type;

/**
 * `dweller` builds these from a Sketch, so a new field needs a place in the tuple, in the
 * destructuring and in the returned object.
 */
export type Dweller = {
  /** Its place here for good: owned fish are known by it. New ones get the next free number. */
  readonly id: number;
  readonly picture: string;
  readonly name: string;
  readonly type: Type;
  /**
   * Has to agree with the ground's `odds`: a colour with a weight above 0 has at least one fish
   * there, and a weight of 0 goes with no fish. The lotus pond gives red a 0 and holds no red
   * fish. Change both together when a fish is added or recoloured.
   */
  readonly color: Color;
  /** In centimetres. */
  readonly size: readonly [min: number, max: number];
  readonly desc: string;
  /** It comes only to somebody who has caught these. */
  readonly after?: readonly number[];
};

/**
 * Position alone gives each value its meaning. Picture and name are both strings, so swapping them
 * still compiles. Only `after` may be left off, which is why it comes last.
 */
type Sketch = [id: number, picture: string, name: string, type: Type, color: Color, size: [min: number, max: number], desc: string, after?: number[]];

export type Ground = {
  readonly name: string;
  /** The thing on its postcard. */
  readonly icon: string;
  /** From this fisher level on. */
  readonly level: number;
  /** How often each colour bites, from white to red. */
  readonly odds: readonly number[];
  readonly dwellers: readonly Dweller[];
};

/**
 * A row without `after` still gets the key, holding undefined, so test the value and not whether
 * the key exists.
 */
const dweller = ([id, picture, name, type, color, size, desc, after]: Sketch): Dweller => ({ id, picture, name, type, color, size, desc, after });
const ground = (name: string, icon: string, level: number, odds: number[], dwellers: Sketch[]): Ground =>
  ({ name, icon, level, odds, dwellers: dwellers.map(dweller) });

export const LEFT_BOOT = 10;
/**
 * This one is caught in the ground of level 25, the left one in that of level 0. The red fish of
 * the first ground lists both in `after`, so it stays away until a fisher has also been successful
 * in the last ground.
 */
const RIGHT_BOOT = 34;

/** From the pier at the lane down to where no lamp reaches. */
export const GROUNDS: readonly Ground[] = [
  ground('宠物街码头', 'lantern', 0, [30, 40, 22, 8, 0, 2], [
    [LEFT_BOOT, 'boot', '旧靴子', Biological, White, [26, 28], '左脚的。右脚那只，据说在更深的地方。'],
    [1, 'minnow', '小不点', Small, Green, [3, 9], '池塘短跑冠军，赛道全长三十厘米。'],
    [15, 'lazy', '懒得游', Big, Green, [60, 110], '它不是被钓上来的，是顺便搭了个电梯。'],
    [4, 'shirt', '花衬衫', Middle, Blue, [15, 30], '一年四季都在度假，没人见它上过班。'],
    [5, 'puffer', '一戳就鼓', Middle, Purple, [12, 35], '请温柔一点，它昨天才消气。'],
    [16, 'barefoot', '光脚大仙', Big, Red, [160, 240], '两只靴子都是它的。它不生气，只想问问尺码还有没有大一号的。', [LEFT_BOOT, RIGHT_BOOT]],
  ]),
  ground('荷花池', 'lotus', 5, [22, 36, 27, 11, 4, 0], [
    [17, 'melon', '西瓜皮', Middle, White, [18, 32], '敲一敲，听声音就知道熟没熟。'],
    [11, 'shell', '电话海螺', Biological, Green, [5, 20], '贴在耳边，能听见大海。大海也听得见你。'],
    [18, 'frog', '荷叶伞', Biological, Green, [8, 14], '下雨天的出租伞，一次一只虫子。'],
    [19, 'catfish', '白胡子老伯', Big, Blue, [90, 160], '池塘里的事它全知道，就是讲得太慢。'],
    [20, 'lily', '睡莲小姐', Small, Purple, [6, 11], '每天下午三点准时打烊，谁叫也不醒。'],
    [6, 'streamer', '飘飘鲤', Middle, Orange, [40, 90], '一心想跃龙门，先在天上练了三年。'],
  ]),
  ground('夜市河', 'steaming-bowl', 10, [14, 34, 32, 14, 6, 0], [
    [21, 'napkin', '餐巾纸', Small, White, [7, 12], '夜市最忙的一条鱼，谁嘴上有油它就往哪儿游。'],
    [22, 'tea', '珍珠奶鱼', Middle, Green, [20, 36], '请摇匀后再钓。'],
    [2, 'cake', '转圈鱼板', Small, Blue, [4, 8], '它坚持说自己是一条鱼，大家不忍心反驳。'],
    [23, 'octopus', '章鱼小丸', Biological, Blue, [10, 24], '八只手都在翻面，没有一只有空跟你握手。'],
    [3, 'sushi', '出逃寿司', Small, Purple, [5, 8], '跑得太急，米饭还背在身上。'],
    [24, 'fortune', '招财锦鲤', Big, Orange, [80, 140], '摸一下发财，摸两下收费。'],
  ]),
  ground('沉船湾', 'anchor', 15, [8, 28, 36, 19, 9, 0], [
    [25, 'message', '漂流瓶', Biological, White, [20, 26], '信上写着：“瓶子请退回，押金两块。”'],
    [26, 'pirate', '独眼船长', Middle, Green, [25, 45], '眼罩下面那只眼睛好好的，它只是怕光。'],
    [12, 'lobster', '红袍大钳', Biological, Blue, [20, 60], '跟它握过手的人，后来都改成了挥手。'],
    [13, 'oyster', '守口如瓶', Biological, Purple, [8, 20], '它有一个秘密，又圆又亮。'],
    [7, 'shark', '补牙鲨', Big, Purple, [200, 450], '糖吃得太多，现在只敢喝粥。'],
    [27, 'coin', '金币小偷', Small, Orange, [8, 16], '口袋里的钱少了？先别怪河，翻翻它的鳞片。'],
  ]),
  ground('热泉冰湖', 'snowflake', 20, [5, 22, 38, 23, 12, 0], [
    [28, 'popsicle', '老冰棍', Small, White, [10, 15], '请在三分钟内钓完。'],
    [29, 'scarf', '怕冷围巾', Middle, Green, [22, 40], '生在冰湖，长在冰湖，至今没习惯。'],
    [30, 'penguin', '不是鱼先生', Biological, Blue, [50, 90], '它解释过很多次了，还是每次都被钓上来。'],
    [31, 'bath', '泡汤毛巾', Small, Purple, [14, 22], '热泉那一边的老主顾，头上的毛巾从来没掉过。'],
    [14, 'seal', '捧场海豹', Biological, Orange, [100, 180], '不管你钓到什么，它都在旁边鼓掌。'],
    [8, 'whale', '呼噜鲸', Big, Orange, [800, 1500], '它一打呼噜，整片海就跟着一起一伏。'],
  ]),
  ground('没底的沟', 'milky-way', 25, [0, 18, 36, 26, 14, 6], [
    [32, 'jelly', '透明人', Biological, Green, [15, 40], '你看不见它，它也假装看不见你。'],
    [33, 'angler', '加班灯鱼', Big, Blue, [60, 120], '灯还亮着，它也不敢先走。'],
    [RIGHT_BOOT, 'boot-right', '另一只旧靴子', Biological, Purple, [26, 28], '右脚的！里面的房客说，码头那边有人一直在找它。'],
    [35, 'ray', '披星鳐', Middle, Orange, [120, 260], '从没见过星星，就自己画了一身。'],
    [9, 'fountain', '喷泉鲸', Big, Red, [1000, 2000], '广场的喷泉坏了以后，镇长请它来顶过班。'],
    [36, 'dragon', '龙王家老三', Small, Red, [30, 60], '离家出走第四天，晚饭前会自己回去。'],
  ]),
];
