/*
 * Builds the rows of three tables: the avatars of heroes, creeps, targets and summoners, the hero
 * skins, and the summoner skins. Avatar rows go through `look`, whose defaults callers replace by
 * spreading its result and naming fields after it. `SKINS` and `SUMMONERS` are each read twice,
 * once for the picture and text of the avatar row and once for price and attributes. The two rows
 * of a skin share one code, so both sides have to derive it in the same way, from
 * `heroLook(family, 1)` or `summonerCode(index)`.
 */
import { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroDermaLO } from '#client/config/lo/HeroDermaLO';
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import type { RowOf } from '#client/config/Table';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { CREEPS, TARGETS } from '#content/tables/creeps/roster';
import { heroLook } from '#content/tables/hero/codes';
import { HEROES } from '#content/tables/hero/roster';
import { ITEM } from '#content/tables/items/codes';
import { diamonds } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * This is a row of the avatar table, not the `Look` interface that describes how a model is drawn.
 */
type Look = RowOf<typeof AvatarLO>;

/** How a beaten enemy leaves: it flies off, or it bursts as a crystal does. */
enum Leaving { FlyExit = 0, CrystalTower = 1, Crystal = 2 }

/**
 * Code of the first entry of `SUMMONERS`; the others count up from it.
 */
const DEFAULT_SUMMONER = 100001;
/** The look in statistics of a team whose summoner wears no skin. */
const STATISTICS_SUMMONER = 10001;

/**
 * Derives the picture names from `model`, so a new model needs its `head_`, `bust_` and `dress_`
 * pictures under exactly that name. `creep_7`, for example, asks for `head_creep_7`,
 * `bust_creep_7` and `dress_creep_7`.
 */
function look(code: number, model: string, name: string, desc: string, color: number): Look {
  // The three small avatars share one head picture. `type` and `subtype` are defaults that fit
  // heroes, creeps and summoners; targets replace them.
  return {
    code, name, desc, model,
    avatar: `head_${model}`, avatar2: `head_${model}`, avatar3: `head_${model}`, avatarFull: `bust_${model}`,
    isMulTex: 0, size: 100, type: Leaving.FlyExit, subtype: 0, dermaColor: color, dermaPic: `dress_${model}`,
  };
}

/**
 * Takes the model name from the code, so creeps and targets need no picture column of their own.
 * The colour is white for all of them.
 */
const creepLook = ({ code, name, desc }: { code: number; name: string; desc: string }): Look =>
  look(code, `creep_${code}`, name, desc, Color.EColorTypeWhite);

/**
 * Two voice lines for a family: `voice(3)` gives `hero_3_1` and `hero_3_2`. A skin passes the same
 * family as its hero and so speaks with the same voice.
 */
const voice = (family: number): string[] => [1, 2].map((line) => `hero_${family}_${line}`);

/**
 * The first targets are paired with `ITEM.crystals` by position, and `subtype` carries the item
 * code of the crystal. Reordering either list gives a crystal the wrong look. The overrides must
 * stand after the spread, or the defaults of `look` would win.
 */
const crystalLooks = TARGETS.slice(0, ITEM.crystals.length).map((crystal, index) => ({
  ...creepLook(crystal), type: Leaving.Crystal, subtype: ITEM.crystals[index]!,
}));
/**
 * Picks up where the crystals end, so that no target is listed twice or left out. These keep
 * subtype 0.
 */
const otherTargetLooks = TARGETS.slice(ITEM.crystals.length).map((target) => ({
  ...creepLook(target), type: Leaving.CrystalTower,
}));

/**
 * `family` ties the skin to its hero; `color` decides attributes and book points as well as the
 * look, and `price` is in diamonds.
 */
type Skin = { family: number; name: string; color: Color; price: number; desc: string };

/**
 * One skin for a family at most: the code is built from the family and a fixed 1, so a second
 * entry with the same family would repeat a code in both tables.
 */
const SKINS: Skin[] = [
  { family: 1, name: '赤尾·夜行礼服', color: Color.EColorTypeOrange, price: 1280, desc: '礼服口袋很多，每个口袋里都有一把钥匙。' },
  { family: 2, name: '竹圆·功夫少年', color: Color.EColorTypeOrange, price: 1280, desc: '学了三年，终于能自己系好腰带了。' },
  { family: 3, name: '星璃·云端歌会', color: Color.EColorTypeRed, price: 1980, desc: '演唱会门票三秒卖光，是她自己抢的。' },
  { family: 4, name: '山君·新年将军', color: Color.EColorTypeOrange, price: 1280, desc: '穿上这一身，亲戚们都不敢问他有没有对象。' },
  { family: 5, name: '月团·灯会巡游', color: Color.EColorTypeRed, price: 1980, desc: '灯会那晚，全镇的孩子都跟在她后面。' },
  { family: 10, name: '金鬃·沙滩假日', color: Color.EColorTypeRed, price: 1980, desc: '大背头遇到海风，第一次输了。' },
  { family: 12, name: '夜弦·午夜乐团', color: Color.EColorTypeRed, price: 1980, desc: '乐团只有她一个人，和一屋顶的听众。' },
  { family: 15, name: '苍啸·雪原骑手', color: Color.EColorTypePurple, price: 680, desc: '围巾是狼群寄来的，没写名字。' },
  { family: 24, name: '蜜罐·蜂农日记', color: Color.EColorTypePurple, price: 680, desc: '他决定合法地得到蜂蜜。' },
  { family: 40, name: '旺福·快递小哥', color: Color.EColorTypePurple, price: 680, desc: '唯一会追着快递车跑的快递员。' },
];

/**
 * The position of an entry sets its code and its picture: the third is 100003 and `summoner_3`.
 * Add new ones at the end, as an insertion would renumber all that follow. A price of 0 marks the
 * one that a player starts with.
 */
const SUMMONERS = [
  { name: '小队长', color: Color.EColorTypeBlue, price: 0, desc: '刚到暖灯镇的新队长，口袋里总有零食。' },
  { name: '魔法课代表', color: Color.EColorTypePurple, price: 680, desc: '作业交得最早，兔子变得最多。' },
  { name: '牛仔队长', color: Color.EColorTypePurple, price: 680, desc: '没有马，但是有踏雪。' },
  { name: '摇滚队长', color: Color.EColorTypeOrange, price: 1280, desc: '一拨弦，全队的尾巴都跟着摇。' },
  { name: '值日天使', color: Color.EColorTypeRed, price: 1980, desc: '今天轮到他照看所有人。' },
  { name: '图书馆小队长', color: Color.EColorTypeOrange, price: 1280, desc: '知更唯一允许在书里折角的人。' },
];

/**
 * Grows in step with the number behind the colour: a colour numbered 4 would give 16,000 attack,
 * 160,000 life and 200 hurt. Callers copy the pairs into a new array, since the result is
 * readonly.
 */
const skinAttributes = (color: Color) => [[Attr.Atk, color * 4000], [Attr.Life, color * 40000], [Attr.Hurt, color * 50]] as const;
const bookPoints = (color: Color): number => color * 10;
const summonerCode = (index: number): number => DEFAULT_SUMMONER + index;

/**
 * The avatar table holds one extra row at the end, which repeats the first summoner under the
 * statistics code; it takes its text from `SUMMONERS[0]`, so the two can't drift apart. In the
 * summoner table a price of 0 empties attributes and costs and sets `startDerma`, but book points
 * are given all the same.
 */
export const lookTables = [
  rowsOf(AvatarLO, [
    ...HEROES.map(({ family, name, story, quality }) => ({
      ...look(heroLook(family), `hero_${family}`, name, story, quality), talks: voice(family),
    })),
    ...SKINS.map(({ family, name, desc, color }) => ({
      ...look(heroLook(family, 1), `hero_${family}_skin_1`, name, desc, color), talks: voice(family),
    })),
    ...CREEPS.map(creepLook),
    ...crystalLooks,
    ...otherTargetLooks,
    ...SUMMONERS.map(({ name, desc, color }, index) => look(summonerCode(index), `summoner_${index + 1}`, name, desc, color)),
    look(STATISTICS_SUMMONER, 'summoner_1', SUMMONERS[0]!.name, SUMMONERS[0]!.desc, SUMMONERS[0]!.color),
  ]),
  rowsOf(HeroDermaLO, SKINS.map(({ family, color, price }) => ({
    code: heroLook(family, 1), subType: family, attr: [...skinAttributes(color)], costs: [diamonds(price)], starPoint: bookPoints(color),
  }))),
  rowsOf(SummonerDermaLO, SUMMONERS.map(({ color, price }, index) => ({
    code: summonerCode(index),
    attr: price ? [...skinAttributes(color)] : [],
    costs: price ? [diamonds(price)] : [],
    startDerma: price ? 0 : 1,
    starPoint: bookPoints(color),
  }))),
];
