/*
 * Makes the tables of the magicals and of the materials that feed them, the chances of drawing
 * either, and the `magical` helper for rewards. Two lists of sketches become rows first; chances,
 * helper and tables all read those rows, so a code is made in one place. Entries, gifts and
 * positions are worked out separately for each star level. Lists are joined by position
 * throughout, and order matters more here than it seems.
 */
import { MagicalArtifactUpgradeLO } from '#client/config/lo/MagicalArtifactUpgradeLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { MagicalPoolLO } from '#client/config/lo/MagicalPoolLO';
import { MagicalPositionAttrLO } from '#client/config/lo/MagicalPositionAttrLO';
import { MagicalUpgradeLO } from '#client/config/lo/MagicalUpgradeLO';
import { MagicalUpstarLO } from '#client/config/lo/MagicalUpstarLO';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RewardTriple } from '#client/config/RewardList';
import type { RowOf } from '#client/config/Table';
import { EAttrType_Battle_Enum as Attr, TEAM_ATTR } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { MagicalType_Magical_Enum as Type } from '#client/proxy/proto/MagicalProto';
import { MAGICAL_STARS } from '#client/rules/magical';
import { at, MAGICAL } from '#content/tables/curves';
import { magicalSkillCode } from '#content/tables/skills/codes';
import { MAGICAL_SKILLS } from '#content/tables/skills/magicals';
import { steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * Green is the lowest colour here and the zero point for the lists in the pool table.
 */
const {
  EColorTypeGreen: Green, EColorTypeBlue: Blue, EColorTypePurple: Purple, EColorTypeOrange: Orange, EColorTypeRed: Red,
} = Color;

/** `chance`: in hundredths of a percent, that a handful of chips becomes it. */
type Sketch = [picture: string, name: string, color: Color, chance: number, desc: string];

/** What each of them does in battle stands in `skills/magicals.ts`. */
const MAGICALS: Sketch[] = [
  ['candle', '点不完的蜡烛', Green, 900, '暖灯镇的孩子，人手一根。'],
  ['bell', '开饭铃', Green, 900, '一响，全队的腿都有力气。'],
  ['teapot', '热茶壶', Blue, 800, '永远是刚刚好的温度。'],
  ['compass', '想家罗盘', Blue, 800, '指针指着的，是你最想回去的地方。'],
  ['umbrella', '挡不挡雨看心情的伞', Blue, 800, '但是一定挡箭。'],
  ['hourglass-done', '倒着流的沙漏', Purple, 500, '把刚才那一下，还给对方。'],
  ['old-key', '万能钥匙（除了自家门）', Purple, 500, '赤尾找了它七年。'],
  ['scroll', '写满菜谱的秘籍', Purple, 500, '练到第八层，才发现是红烧排骨。'],
  ['diya-lamp', '许愿灯', Orange, 250, '灯神去度假了，留下了一半的愿望。'],
  ['ringed-planet', '口袋星球', Orange, 250, '有自己的引力，总把零食吸进去。'],
  ['anchor', '定海小锚', Orange, 250, '再大的浪，站住了就是站住了。'],
  ['crown', '最后一位灯王的冠', Red, 100, '很重。戴上它的人，要最后一个离开。'],
  ['comet', '追上的流星', Red, 100, '愿望太多，它跑累了，就留了下来。'],
];

/** Oil makes magicals rise. A blank takes the place of any magical of its colour when one is raised. */
const MATERIAL: [...Sketch, exp: number][] = [
  ['oil-drum', '一小桶灯油', Green, 700, '闻起来像炸过三次的油条。', 150],
  ['honey-pot', '一罐萤火蜜', Blue, 600, '萤火虫酿的，晚上不用找罐子。', 600],
  ['sun', '一块晒干的太阳', Purple, 350, '别舔，会烫。', 2400],
  ['crystal-ball', '还没名字的紫灯', Purple, 900, '叫它什么，它就是什么。', 0],
  ['jack-o-lantern', '还没名字的橙灯', Orange, 550, '它练习过很多次自我介绍。', 0],
  ['red-paper-lantern', '还没名字的红灯', Red, 250, '镇长说，名字要留给它自己挑。', 0],
];

/**
 * Codes count on from here in the order of MAGICALS. Add new ones at the end, or the later codes
 * move.
 */
const FIRST = 54_000_001;
/**
 * Leaves the magicals room for 100 codes before the two ranges would meet.
 */
const FIRST_MATERIAL = 54_000_101;

/** Entries in the order of the engravings; those that no engraving gives count for the whole team. */
const ENTRIES: [type: number, value: number][] = [
  [Attr.Atk, 6000], [Attr.Life, 60000], [Attr.Defence, 3000], [Attr.Speed, 200], [Attr.Crit, 200], [Attr.CritHurt, 400],
  [TEAM_ATTR + Attr.Atk, 160], [TEAM_ATTR + Attr.Life, 160], [TEAM_ATTR + Attr.Defence, 200], [TEAM_ATTR + Attr.Crit, 80],
];
/**
 * Gifts share a table with ENTRIES, whose ids start at 1. This start keeps them apart as long as
 * there are no more than 100 entries.
 */
const FIRST_GIFT = 101;
/** An odd position strengthens blows, an even one softens them. */
const POSITIONS: AttrPair[] = [[Attr.Hurt, 120], [Attr.FreeHurt, 80], [Attr.Hurt, 120], [Attr.FreeHurt, 80]];
/**
 * Begins at 0, which means different things below: entries multiply by `level + 1` and count once
 * at level 0, while positions multiply by `level` and give nothing yet.
 */
const levels = steps(MAGICAL_STARS, 0);
/**
 * Runs through the numbers from Green to Red, so these colours must follow one another without a
 * gap in the enum.
 */
const colors = steps(Red, Green);

/**
 * The curve is the same for all colours and is only multiplied: colour number 4 has twice the
 * attack of number 2. Life is ten times this.
 */
function attack(color: Color, level: number): number {
  return at(MAGICAL.attack, level) * color;
}

/**
 * The gift is found by the place of the picture among the keys of MAGICAL_SKILLS, the same order
 * in which the gift rows are written below. A picture missing there gives 100, an id that no gift
 * has. Colour number 3 yields 30 star points and 450 experience.
 */
const magicals = MAGICALS.map(([picture, name, color, , desc], index): RowOf<typeof MagicalLO> => ({
  code: FIRST + index, name, desc, icon: `item_${picture}`, color, type: Type.Normal,
  starPoint: color * 10, exp: 50 * color ** 2, pool: color, gift: FIRST_GIFT + Object.keys(MAGICAL_SKILLS).indexOf(picture),
}));

/**
 * Pool and gift are 0, as materials have neither. The chances below find their sketch by index, so
 * both joined lists must keep magicals first. The sketches add up to 6650 for magicals and 3350
 * for materials, together 10000, which is the whole; a new one has to take its share from others.
 */
const material = MATERIAL.map(([picture, name, color, , desc, exp], index): RowOf<typeof MagicalLO> => ({
  code: FIRST_MATERIAL + index, name, desc, icon: `item_${picture}`, color, type: Type.Material,
  starPoint: 0, exp, pool: 0, gift: 0,
}));

/** What a handful of chips may become. */
export const MAGICAL_CHANCES = [...magicals, ...material].map(({ code }, index): [type: number, code: number, num: number, chance: number] =>
  [Entity.EEntityTypeMagical, code, 1, [...MAGICALS, ...MATERIAL][index]![3]]);

/** `magical('teapot')`, for rewards and goods. */
export function magical(picture: string, num = 1): RewardTriple {
  // Looks the picture up by its icon, magicals first. A picture used in both lists would find the
  // magical and never the material.
  const row = [...magicals, ...material].find(({ icon }) => icon === `item_${picture}`);
  // A misspelt picture stops the building of the tables here, instead of becoming a reward without
  // a code.
  if (!row) throw new Error(`no magical looks like ${picture}`);
  return [Entity.EEntityTypeMagical, row.code, num];
}

/**
 * The last level asks for 0 experience because none follows it. A position costs half its level,
 * rounded up: 3 at level 5. In the pools the first four entries have 30 each and the other six
 * five times the colour number. For colour 4 both groups come to 120, for colour 6 it is 120
 * against 180. `drawn` and `shown` need one number for each colour from Green to Red.
 */
export const magicalTables = [
  rowsOf(MagicalLO, [...magicals, ...material]),
  rowsOf(MagicalUpgradeLO, colors.flatMap((color) => steps(MAGICAL.levels, 0).map((level) => ({
    id: color * 1000 + level,
    color,
    level,
    exp: level < MAGICAL.levels ? at(MAGICAL.exp, level) : 0,
    attr: [[Attr.Atk, attack(color, level)], [Attr.Life, attack(color, level) * 10]] as AttrPair[],
  })))),
  rowsOf(MagicalArtifactUpgradeLO, steps(MAGICAL.levels).map((level) => ({ level, exp: at(MAGICAL.exp, level) }))),
  rowsOf(MagicalUpstarLO, [
    ...ENTRIES.flatMap(([attribute, value], index) => levels.map((level) => ({
      id: index + 1, level, skill: 0, attr: [[attribute, value * (level + 1)]] as AttrPair[],
    }))),
    ...Object.keys(MAGICAL_SKILLS).flatMap((_, index) => levels.map((level) => ({
      id: FIRST_GIFT + index, level, skill: magicalSkillCode(index, level + 1), attr: [],
    }))),
  ]),
  rowsOf(MagicalPositionAttrLO, POSITIONS.flatMap(([attribute, value], index) => levels.map((level) => ({
    pos: index + 1, level, attr: [[attribute, value * level]] as AttrPair[], entityCost: Math.ceil(level / 2),
  })))),
  // The better a magical, the more entries it has, and the more of them are those that hurt.
  rowsOf(MagicalPoolLO, colors.map((id) => ({
    id,
    drawn: [0, 1, 3, 3, 3][id - Green]!,
    shown: [1, 2, 2, 3, 4][id - Green]!,
    entries: ENTRIES.map((_, index): [number, number] => [index + 1, index < 4 ? 30 : id * 5]),
  }))),
];
