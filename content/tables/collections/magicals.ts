import { MagicalArtifactUpgradeLO } from '#client/config/lo/MagicalArtifactUpgradeLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { MagicalPoolLO } from '#client/config/lo/MagicalPoolLO';
import { MagicalPositionAttrLO } from '#client/config/lo/MagicalPositionAttrLO';
import { MagicalUpgradeLO } from '#client/config/lo/MagicalUpgradeLO';
import { MagicalUpstarLO } from '#client/config/lo/MagicalUpstarLO';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RowOf } from '#client/config/Table';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { at, MAGICAL } from '#content/tables/curves';
import { steps } from '#content/tables/values';
import { rowsOf } from '#tools/content/rows';

enum Type { Normal = 1, Material = 2 }

const {
  EColorTypeGreen: Green, EColorTypeBlue: Blue, EColorTypePurple: Purple, EColorTypeOrange: Orange, EColorTypeRed: Red,
} = Color;

type Sketch = [picture: string, name: string, color: Color, desc: string];

const MAGICALS: Sketch[] = [
  ['candle', '点不完的蜡烛', Green, '暖灯镇的孩子，人手一根。'],
  ['bell', '开饭铃', Green, '一响，全队的腿都有力气。'],
  ['teapot', '热茶壶', Blue, '永远是刚刚好的温度。'],
  ['compass', '想家罗盘', Blue, '指针指着的，是你最想回去的地方。'],
  ['umbrella', '挡不挡雨看心情的伞', Blue, '但是一定挡箭。'],
  ['hourglass-done', '倒着流的沙漏', Purple, '把刚才那一下，还给对方。'],
  ['old-key', '万能钥匙（除了自家门）', Purple, '赤尾找了它七年。'],
  ['scroll', '写满菜谱的秘籍', Purple, '练到第八层，才发现是红烧排骨。'],
  ['diya-lamp', '许愿灯', Orange, '灯神去度假了，留下了一半的愿望。'],
  ['ringed-planet', '口袋星球', Orange, '有自己的引力，总把零食吸进去。'],
  ['anchor', '定海小锚', Orange, '再大的浪，站住了就是站住了。'],
  ['crown', '最后一位灯王的冠', Red, '很重。戴上它的人，要最后一个离开。'],
  ['comet', '追上的流星', Red, '愿望太多，它跑累了，就留了下来。'],
];

/** Entries in the order of the engravings. */
const ENTRIES: [Attr, number][] = [
  [Attr.Atk, 6000], [Attr.Life, 60000], [Attr.Defence, 3000], [Attr.Speed, 200], [Attr.Crit, 200], [Attr.CritHurt, 400],
];
const ENTRY_LEVELS = 6;
const POSITIONS = 4;
const entryIds = steps(ENTRIES.length);
const colors = steps(Red, Green);

function attack(color: Color, level: number): number {
  return at(MAGICAL.attack, level) * color;
}

const magicals: RowOf<typeof MagicalLO>[] = MAGICALS.map(([picture, name, color, desc], index) => ({
  code: 54_000_001 + index, name, desc, icon: `item_${picture}`, color, type: Type.Normal,
  starPoint: color * 10, exp: 50 * color ** 2, pool: color,
}));

export const magicalTables = [
  rowsOf(MagicalLO, magicals),
  rowsOf(MagicalUpgradeLO, colors.flatMap((color) => steps(MAGICAL.levels, 0).map((level) => ({
    id: color * 1000 + level,
    color,
    level,
    exp: level < MAGICAL.levels ? at(MAGICAL.exp, level) : 0,
    attr: [[Attr.Atk, attack(color, level)], [Attr.Life, attack(color, level) * 10]] as AttrPair[],
  })))),
  rowsOf(MagicalArtifactUpgradeLO, steps(MAGICAL.levels).map((level) => ({ level, exp: at(MAGICAL.exp, level) }))),
  rowsOf(MagicalUpstarLO, ENTRIES.flatMap(([attribute, value], index) => steps(ENTRY_LEVELS, 0).map((level) => ({
    id: index + 1, level, skill: 0, attr: [[attribute, value * (level + 1)]] as AttrPair[],
  })))),
  rowsOf(MagicalPositionAttrLO, steps(POSITIONS).flatMap((pos) => steps(ENTRY_LEVELS - 1, 0).map((level) => ({
    pos, level, attr: [[Attr.Hurt, 100 * level]] as AttrPair[], entityCost: level,
  })))),
  // The better an artifact, the more of its entries are those that hurt.
  rowsOf(MagicalPoolLO, colors.map((id) => ({
    id, entries: entryIds.map((entry): [number, number] => [entry, entry > 4 ? id * 5 : 30]),
  }))),
];
