/*
 * Works out which features give a thing by reading the finished tables instead of keeping a list
 * by hand. Each feature in `GIVERS` brings its tables; their reward columns are searched, and the
 * feature is noted under the type and code of whatever is found. Event items are then set by hand,
 * and `sourcesOf` reads the result.
 */
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ShopType_Shop_Enum as Shop } from '#client/proxy/proto/ShopProto';
import { sectionTables } from '#content/tables/hangup/sections';
import { toyMakerTables } from '#content/tables/collections/toyMaker';
import { transformTasks } from '#content/tables/hero/transformTasks';
import { ITEM } from '#content/tables/items/codes';
import { gashaponTables } from '#content/tables/items/gasha';
import { shopTables } from '#content/tables/items/shop';
import { bossTables } from '#content/tables/modes/boss';
import { canyonTables } from '#content/tables/modes/canyon';
import { fortressTables } from '#content/tables/modes/dailyFortress';
import { mazeTables } from '#content/tables/modes/abyssMaze';
import { tower } from '#content/tables/modes/champion';
import { guildTables } from '#content/tables/player/guild';
import { dishes, messTables } from '#content/tables/player/home';
import { achievementTables } from '#content/tables/task/achievements';
import { dailyTables } from '#content/tables/task/tasks';
import type { TableRows } from '#content/tables/rows';
import { REWARDS, thingsIn } from '#content/tables/things';

/**
 * `ShopWorkLO` rows have a `shopType` but no `type`, so they drop out here.
 */
const shelvesOf = (shop: Shop): TableRows[] =>
  shopTables.map(({ table, rows }) => ({ table, rows: rows.filter((row) => (row as { type?: Shop }).type === shop) }));
const bossesOf = (name: string): TableRows[] => bossTables.filter(({ table }) => table.name.startsWith(name));

/** Tasks of other features are dealt only to those who have got so far. */
const EVERYDAY = new Set([Module.Zero, Module.Risk, Module.Hero, Module.Gashapon, Module.TouchGoldHand, Module.Equip, Module.HeroArtifact]);
/**
 * A task without `jumpModule` counts as `Module.Zero`, which is in the set, and so stays.
 */
const tasks = [...dailyTables, ...achievementTables].map(({ table, rows }) => ({
  table, rows: rows.filter((row) => EVERYDAY.has((row as { jumpModule?: Module }).jumpModule ?? Module.Zero)),
}));

/** The features that give things, and the tables that say what: where a player finds what he is short of follows from them. */
const GIVERS: [module: Module, tables: readonly TableRows[]][] = [
  [Module.Risk, sectionTables],
  [Module.Task, tasks],
  [Module.HeroTransform, [transformTasks]],
  [Module.Shop, shelvesOf(Shop.ShopTypeRefresh)],
  [Module.ToyMaker, [...shelvesOf(Shop.ShopTypeToyGash), ...toyMakerTables]],
  [Module.Gashapon, gashaponTables],
  [Module.DailyFortress, fortressTables],
  [Module.Champion, [tower]],
  [Module.Canyon, canyonTables],
  [Module.AbyssMaze, mazeTables],
  [Module.TrialBoss, bossesOf('TrialBoss')],
  [Module.Guild, guildTables],
  [Module.GuildTranscript, bossesOf('GuildTranscript')],
  [Module.FriendHome, [dishes, ...messTables]],
  [Module.Fishing, shelvesOf(Shop.ShopTypeBait)],
];

/**
 * Type and code together, since the same code may occur under two types.
 */
const keyOf = (type: number, code: number): string => `${type} ${code}`;
const sources = new Map<string, Set<Module>>();
// A set keeps the order in which modules were added and holds each once, so the order of `GIVERS`
// is the order of the ways a player sees.
for (const [module, tables] of GIVERS) {
  const cells = tables.flatMap(({ rows }) => rows.flatMap((row) => Object.entries(row)));
  // Only columns whose name passes `REWARDS` are searched; a reward in a column of another name
  // would go unnoticed.
  for (const [type, code] of cells.flatMap(([column, value]) => (REWARDS.test(column) ? thingsIn(value) : []))) {
    const key = keyOf(type, code);
    sources.set(key, (sources.get(key) ?? new Set()).add(module));
  }
}

/** While an event runs, the day's tasks bring what it takes. */
const { die, carrot, can, dango, sugar, match, ball, snowball, sprout, thread, dye, bouquet } = ITEM;
for (const code of [die, carrot, can, dango, sugar, match, ball, snowball, sprout, thread, dye, bouquet]) {
  // This replaces what the tables gave instead of adding to it, so it has to run after the loop
  // above.
  sources.set(keyOf(Entity.EEntityTypeItem, code), new Set([Module.Task]));
}

/** `WayLO` ids. */
export function sourcesOf(code: number, type: number = Entity.EEntityTypeItem): Module[] {
  // A new array for each call, empty when nothing gives the thing, so callers can't change the
  // shared set.
  return [...sources.get(keyOf(type, code)) ?? []];
}
