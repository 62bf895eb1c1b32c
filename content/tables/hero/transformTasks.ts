/*
 * Tasks that pay the item which the steps of the hero transformation cost are put together here
 * from a short list. What differs stands in the list, and the columns that are equal for all are
 * filled in once below. The result is a single table, not a list of tables.
 */
import { TaskLO } from '#client/config/lo/TaskLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Counts, TaskType_Task_Enum as List } from '#client/proxy/proto/TaskProto';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * The goal also stands as a number inside the description, so both have to be changed together.
 */
type Job = [name: string, desc: string, counts: Counts, goal: number, jump: Module, batteries: number];

/** What earns batteries for the cabin, anew each week. */
const JOBS: Job[] = [
  ['发电踏板', '推进冒险10关', Counts.HangUpSystemPassSection, 10, Module.HangUpSystem, 2],
  ['手摇发电', '亲手攻击500下', Counts.HangUpSystemClickTimes, 500, Module.HangUpSystem, 2],
  ['饭盆回收', '领取10次挂机奖励', Counts.ReceiveHangUpRewardTimes, 10, Module.HangUpSystem, 3],
  ['晨跑领队', '陪宠物升30级', Counts.HeroUpGradeTimes, 30, Module.Hero, 3],
  ['招财猫的零工', '招募10次', Counts.HighGashaponTimes, 10, Module.HeroGaCha, 3],
  ['抓娃娃陪练', '抓玩具10次', Counts.ToyMakerEntryTimes, 10, Module.ToyMaker, 3],
  ['玩具医生的助手', '改造玩具20次', Counts.HeroArtifactUpGradeTimes, 20, Module.HeroArtifactUpSection, 3],
  ['拧螺丝', '强化装备30次', Counts.EquipUpGradeTimes, 30, Module.Equip, 3],
];

/**
 * Codes follow the order of the list, from 80001 to 80008. All eight together bring 22 batteries.
 */
export const transformTasks = rowsOf(TaskLO, JOBS.map(([name, desc, subType, goal, jumpModule, batteries], index) => ({
  code: 80001 + index, type: List.HeroTransform, subType, level: 1, target: [goal], rewards: [item(ITEM.transform, batteries)],
  title: '', name, desc, progress: 0, jumpModule, isInit: 1, isNow: 0, targetTimes: 1, isAuto: 0, battleType: 0,
})));
