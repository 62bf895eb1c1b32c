/*
 * Makes the tables of the fish, their kinds and the attributes that help a fisher. A fish is
 * sketched by picture, kind, colour and size; price, experience, attributes and unlocking level
 * are worked out from its colour, and the kind decides which attribute it lends. To rebalance
 * them, change TYPES or the factors in the fish rows, not single fish.
 */
import { FishingAttrDescLO } from '#client/config/lo/FishingAttrDescLO';
import { FishLO } from '#client/config/lo/FishLO';
import { FishTypeLO } from '#client/config/lo/FishTypeLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { EFishType_Fishing_Enum as Type } from '#client/proxy/proto/FishingProto';
import { rowsOf } from '#tools/content/rows';

/** Each kind lends a hero in front of the tank something else; the value is that of a white one. */
const TYPES: Record<Type, { name: string; icon: string; attribute: Attr; value: number }> = {
  [Type.Big]: { name: '大型鱼', icon: 'fish_whale', attribute: Attr.Life, value: 5000 },
  [Type.Middle]: { name: '中型鱼', icon: 'fish_tropical-fish', attribute: Attr.Atk, value: 500 },
  [Type.Small]: { name: '小型鱼', icon: 'fish_fish', attribute: Attr.Speed, value: 20 },
  [Type.Biological]: { name: '水中生物', icon: 'fish_oyster', attribute: Attr.Defence, value: 250 },
};

/**
 * Short names keep the list of fish readable. White is also the zero point from which unlocking
 * levels are counted.
 */
const {
  EColorTypeWhite: White, EColorTypeGreen: Green, EColorTypeBlue: Blue,
  EColorTypePurple: Purple, EColorTypeOrange: Orange, EColorTypeRed: Red,
} = Color;

/**
 * The compiler checks the order of these six places, but not that `min` lies below `max`.
 */
type Sketch = [picture: string, name: string, type: Type, color: Color, size: [min: number, max: number], desc: string];

/**
 * The code of a fish comes from its place here, so a new one belongs at the end; put in between,
 * it would move the codes of all that follow. Pictures are written without the `fish_` that the
 * icons in TYPES already carry.
 */
const FISH: Sketch[] = [
  ['fish', '小不点', Type.Small, Green, [3, 9], '池塘短跑冠军，赛道全长三十厘米。'],
  ['fish-cake-with-swirl', '转圈鱼板', Type.Small, Blue, [4, 8], '它坚持说自己是一条鱼，大家不忍心反驳。'],
  ['sushi', '出逃寿司', Type.Small, Purple, [5, 8], '跑得太急，米饭还背在身上。'],
  ['tropical-fish', '花衬衫', Type.Middle, Blue, [15, 30], '一年四季都在度假，没人见它上过班。'],
  ['blowfish', '一戳就鼓', Type.Middle, Purple, [12, 35], '请温柔一点，它昨天才消气。'],
  ['carp-streamer', '飘飘鲤', Type.Middle, Orange, [40, 90], '一心想跃龙门，先在天上练了三年。'],
  ['shark', '补牙鲨', Type.Big, Purple, [200, 450], '糖吃得太多，现在只敢喝粥。'],
  ['whale', '呼噜鲸', Type.Big, Orange, [800, 1500], '它一打呼噜，整片海就跟着一起一伏。'],
  ['spouting-whale', '喷泉鲸', Type.Big, Red, [1000, 2000], '广场的喷泉坏了以后，镇长请它来顶过班。'],
  ['hiking-boot', '旧靴子', Type.Biological, White, [26, 28], '左脚的。右脚那只，据说在更深的地方。'],
  ['spiral-shell', '电话海螺', Type.Biological, Green, [5, 20], '贴在耳边，能听见大海。大海也听得见你。'],
  ['lobster', '红袍大钳', Type.Biological, Blue, [20, 60], '跟它握过手的人，后来都改成了挥手。'],
  ['oyster', '守口如瓶', Type.Biological, Purple, [8, 20], '它有一个秘密，又圆又亮。'],
  ['seal', '捧场海豹', Type.Biological, Orange, [100, 180], '不管你钓到什么，它都在旁边鼓掌。'],
];
/**
 * A colour one above White opens at level 5, two above at level 9; White itself opens at 1.
 */
const FISHER_LEVELS_OF_A_COLOR = 4;

/** What helps a fisher, from the first fishing attribute on. */
const FISHING: [name: string, desc: string][] = [
  ['好运气', '更容易遇到稀有的鱼'],
  ['好眼力', '钓到的鱼个头更大'],
  ['稳手感', '鱼线更不容易断'],
  ['耐心', '鱼更不容易逃走'],
  ['口才', '卖鱼时多赚一些渔币'],
  ['悟性', '每条鱼带来更多钓鱼经验'],
];
/**
 * The types count up from here in the order of FISHING, at present 501 to 506. Reordering that
 * list gives the descriptions to other attributes.
 */
const FIRST_FISHING = 501;
/**
 * Stands apart from the run above, which has room up to 519 before it would meet this number.
 */
const BREEDER = 520;

/**
 * `Object.entries` turns the numeric keys of TYPES into strings, so `type` is made a number again
 * before it goes into the row.
 */
export const fishTables = [
  rowsOf(FishTypeLO, Object.entries(TYPES).map(([type, { name, icon }]) => ({ type: Number(type), name, fixValue: 0, taskIcon: icon }))),
  rowsOf(FishLO, FISH.map(([picture, name, type, color, size, desc], index) => {
    // Colours grow by the square. Colour number 3 is worth 9: a price of 72 to 108 and experience
    // of 36 to 54.
    const worth = color ** 2;
    // The attribute ranges from its value times the worth to twice that. A small fish of colour
    // number 3 lends between 180 and 360 speed.
    const { name: typeName, attribute, value } = TYPES[type];
    return {
      code: 55_000_001 + index,
      name,
      type,
      typeName,
      model: `fish_${picture}`,
      icon: `fish_${picture}`,
      color,
      sizeRage: size,
      basePrice: [8 * worth, 12 * worth],
      fishExp: [4 * worth, 6 * worth],
      attrRage: JSON.stringify([[attribute, value * worth, 2 * value * worth]]),
      lockLevel: 1 + (color - White) * FISHER_LEVELS_OF_A_COLOR,
      desc1: desc,
      xoffset: 0,
    };
  })),
  rowsOf(FishingAttrDescLO, [
    ...FISHING.map(([name, desc], index) => ({ type: FIRST_FISHING + index, name, shortDesc: name, desc, isUnique: 0 })),
    { type: BREEDER, name: '养鱼心得', shortDesc: '养鱼心得', desc: '鱼缸里的鱼带来更多属性', isUnique: 0 },
  ]),
];
