import { FishEquipLO } from '#client/config/lo/FishEquipLO';
import { FishEquipUpgradeLO } from '#client/config/lo/FishEquipUpgradeLO';
import { FishingAttrDescLO } from '#client/config/lo/FishingAttrDescLO';
import { FishingAttrPoolLO } from '#client/config/lo/FishingAttrPoolLO';
import { FishingBoxUpgradeLO } from '#client/config/lo/FishingBoxUpgradeLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { FishingAttr, FishGear } from '#client/rules/fishing';
import { at, FISHING } from '#content/tables/curves';
import { gearTask } from '#content/tables/fishing/tasks';
import { fishMoney, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const ATTRIBUTES: Record<FishingAttr, { name: string; desc: string; isUnique?: 1 }> = {
  [FishingAttr.Luck]: { name: '好运气', desc: '更容易遇到稀有的鱼' },
  [FishingAttr.Size]: { name: '好眼力', desc: '钓到的鱼个头更大' },
  [FishingAttr.Line]: { name: '稳手感', desc: '鱼线更不容易断' },
  [FishingAttr.Patience]: { name: '耐心', desc: '鱼更不容易逃走' },
  [FishingAttr.Price]: { name: '口才', desc: '卖鱼时多赚一些渔币' },
  [FishingAttr.Experience]: { name: '悟性', desc: '每条鱼带来更多钓鱼经验' },
  [FishingAttr.Breeder]: { name: '养鱼心得', desc: '鱼缸里的鱼带来更多属性', isUnique: 1 },
};

/** Five levels with each, then something finer takes its place. */
const GEAR: Record<FishGear, { name: string; icon: string; models: string[]; gives: [FishingAttr, FishingAttr] }> = {
  [FishGear.Rod]: { name: '鱼竿', icon: 'rod', models: ['竹节鱼竿', '玻璃鱼竿', '碳素神竿', '定海神竿'], gives: [FishingAttr.Luck, FishingAttr.Line] },
  [FishGear.Line]: { name: '鱼线', icon: 'line', models: ['棉线团', '尼龙线', '龙须线', '月光线'], gives: [FishingAttr.Line, FishingAttr.Experience] },
  [FishGear.Hook]: { name: '鱼钩', icon: 'hook', models: ['弯别针', '小铁钩', '银月钩', '龙牙钩'], gives: [FishingAttr.Patience, FishingAttr.Size] },
  [FishGear.Float]: { name: '浮漂', icon: 'float', models: ['软木塞', '红白漂', '夜光漂', '不倒翁漂'], gives: [FishingAttr.Size, FishingAttr.Price] },
};
const LEVELS_OF_MODEL = 5;
const GREEN = 2;

/** Ten-thousandths for each colour from green to red, and how often it is rolled. */
const ROLLS: [min: number, max: number, weight: number][] = [[400, 900, 50], [900, 1400, 30], [1400, 1900, 14], [1900, 2500, 5], [2500, 3200, 1]];

const gearRows = Object.entries(GEAR).flatMap(([key, { models, gives: [first, second] }]) =>
  steps(models.length * LEVELS_OF_MODEL).map((level) => {
    const model = Math.floor((level - 1) / LEVELS_OF_MODEL);
    const isNew = model > 0 && (level - 1) % LEVELS_OF_MODEL === 0;
    return {
      code: Number(key), level, name: models[model]!, color: GREEN + model,
      attr: [[first, 150 * level], [second, 100 * level]] as AttrPair[],
      unlockTask: isNew ? gearTask(Number(key), model).code : 0,
      // What it takes to reach this level; the first one is there from the beginning.
      costs: level > 1 ? [fishMoney(at(FISHING.gear, level - 2))] : [],
    };
  }));

/** Slots of each kind at a tank's level: one more at a time, in turn. */
const slotsAt = (level: number, type: number): number => Math.min(4, 2 + Math.floor((level + 3 - type) / 4));

export const gearTables = [
  rowsOf(FishingAttrDescLO, Object.entries(ATTRIBUTES).map(([type, { name, desc, isUnique = 0 }]) => ({ type: Number(type), name, shortDesc: name, desc, isUnique }))),
  rowsOf(FishEquipLO, Object.entries(GEAR).map(([code, { name, icon }]) => ({ code: Number(code), name, icon: `fishing/new_ui/gear_${icon}` }))),
  rowsOf(FishEquipUpgradeLO, gearRows),
  rowsOf(FishingAttrPoolLO, Object.keys(ATTRIBUTES).flatMap((type) => ROLLS.map(([min, max, weight], index) => {
    // Who breeds well is rare, and helps the heroes.
    const part = Number(type) === FishingAttr.Breeder ? 0.5 : 1;
    return { code: Number(type) * 10 + GREEN + index, poolId: GREEN + index, type: Number(type), min: min * part, max: max * part, weight };
  }))),
  rowsOf(FishingBoxUpgradeLO, steps(FISHING.tankLevels).map((level) => ({
    level,
    nextLevel: level < FISHING.tankLevels ? level + 1 : 0,
    attributeBonuses: 200 * (level - 1),
    color: Math.min(1 + Math.ceil(level / 3), 6),
    fishCfg: steps(4).map((type): [number, number] => [type, slotsAt(level, type)]),
    // Of the next level.
    costs: level < FISHING.tankLevels ? [fishMoney(at(FISHING.tank, level - 1))] : [],
  }))),
];
