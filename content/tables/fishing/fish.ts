import { FishColorLO } from '#client/config/lo/FishColorLO';
import { FishHandbookLO } from '#client/config/lo/FishHandbookLO';
import { FishingColorPoolLO } from '#client/config/lo/FishingColorPoolLO';
import { FishingEscapeLO } from '#client/config/lo/FishingEscapeLO';
import { FishingExpLO } from '#client/config/lo/FishingExpLO';
import { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { FishLO } from '#client/config/lo/FishLO';
import { FishTypeLO } from '#client/config/lo/FishTypeLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { EFishType_Fishing_Enum as Type } from '#client/proxy/proto/FishingProto';
import { FishingAttr } from '#client/rules/fishing';
import { at, FISHING } from '#content/tables/curves';
import { GROUNDS, type Dweller } from '#content/tables/fishing/roster';
import { levelTasks } from '#content/tables/fishing/tasks';
import { steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * What a kind lends the hero in front of the tank: raw attributes that are worth a hundred points of fight power
 * together, so that no kind is the best one.
 */
const TYPES: Record<Type, { name: string; icon: string; lends: AttrPair[] }> = {
  [Type.Big]: { name: '大型鱼', icon: 'fish_whale', lends: [[Attr.Life, 10_000]] },
  [Type.Middle]: { name: '中型鱼', icon: 'fish_shirt', lends: [[Attr.Atk, 1000]] },
  [Type.Small]: { name: '小型鱼', icon: 'fish_minnow', lends: [[Attr.Atk, 493], [Attr.Life, 4920], [Attr.Speed, 75]] },
  [Type.Biological]: { name: '水中生物', icon: 'fish_oyster', lends: [[Attr.Defence, 700], [Attr.Life, 3000]] },
};
const COLOR_NAMES = ['白', '绿', '蓝', '紫', '橙', '红'];
/** What a fisher is called, five levels at a time. */
const RANKS = ['岸边的', '熟面孔', '老钓友', '鱼见愁', '船老大', '听得懂鱼说话的人'];

const codeOf = (id: number): number => 55_000_000 + id;
const dwellers = GROUNDS.flatMap((ground, index) => ground.dwellers.map((fish) => ({ fish, ground, id: index + 1 })));

/** The smallest is worth a third less than the biggest. */
const range = (value: number): [min: number, max: number] => [Math.round(value * 0.8), Math.round(value * 1.2)];

function fishRow({ id, picture, name, type, color, size, desc }: Dweller, level: number) {
  const { name: typeName, lends } = TYPES[type];
  const share = FISHING.shares[color]! / 100;
  return {
    code: codeOf(id), name, type, typeName, model: `fish_${picture}`, icon: `fish_${picture}`, color,
    sizeRage: [...size] as [number, number],
    basePrice: range(FISHING.prices[color]!),
    fishExp: range(FISHING.exps[color]!),
    attrRage: JSON.stringify(lends.map(([attribute, value]) => [attribute, ...range(value * share)])),
    // The finer ones of a ground let a newcomer wait.
    lockLevel: level + Math.max(color - Color.EColorTypeBlue, 0),
    desc1: desc, xoffset: 0,
  };
}

/** What one knows of a fish helps with the others. */
const LESSONS = [FishingAttr.Size, FishingAttr.Line, FishingAttr.Patience, FishingAttr.Price, FishingAttr.Experience, FishingAttr.Luck];

export const fishTables = [
  rowsOf(FishTypeLO, Object.entries(TYPES).map(([type, { name, icon }]) => ({ type: Number(type), name, fixValue: 0, taskIcon: icon }))),
  rowsOf(FishColorLO, COLOR_NAMES.map((name, index) => ({ color: index + 1, name, weight: 0 }))),
  rowsOf(FishLO, dwellers.map(({ fish, ground }) => fishRow(fish, ground.level)).sort((a, b) => a.code - b.code)),
  rowsOf(FishHandbookLO, dwellers.map(({ fish, ground, id }, index) => ({
    code: codeOf(fish.id), name: fish.name, chapterId: id, chapterName: ground.name, chapterPic: `item_${ground.icon}`,
    rewardAttr: [[LESSONS[index % LESSONS.length]!, 100 * fish.color]] as AttrPair[],
    fishCfg: [fish.id, ...fish.after ?? []].map(codeOf),
  }))),
  rowsOf(FishingGroundLO, GROUNDS.map(({ name, level }, index) => ({
    id: index + 1, name, icon: `fishing/new_ui/postcard_${index + 1}`, bg: `fishing/new_ui/ground_${index + 1}`, unlockLevel: level,
  }))),
  rowsOf(FishingColorPoolLO, GROUNDS.map(({ odds }, index) => ({
    ground: index + 1, weights: odds.map((weight, color): [number, number] => [color + 1, weight]),
  }))),
  rowsOf(FishingEscapeLO, FISHING.losses.map((rate, index) => ({ color: index + 1, rate }))),
  rowsOf(FishingExpLO, steps(FISHING.levels).map((level) => ({
    level,
    name: RANKS[Math.floor((level - 1) / FISHING.levelsOfRank)]!,
    exp: level < FISHING.levels ? at(FISHING.exp, level - 1) : 0,
    attr: [[FishingAttr.Size, 100 * level], [FishingAttr.Price, 50 * level]] as AttrPair[],
    taskList: levelTasks(level).map(({ code }) => code).join(),
    nextUnlockTask: '',
  }))),
];
