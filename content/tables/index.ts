import { activityRows } from '#content/tables/activity/index';
import { miniGames } from '#content/tables/games/levels';
import { chapters } from '#content/tables/hangup/chapters';
import { sectionTables } from '#content/tables/hangup/sections';
import { tappingTables } from '#content/tables/hangup/tapping';
import { equipmentTables } from '#content/tables/collections/heroEquip';
import { magicalTables } from '#content/tables/collections/magical';
import { runeTables } from '#content/tables/collections/rune';
import { summonerTables } from '#content/tables/collections/summoner';
import { toyMakerTables } from '#content/tables/collections/toyMaker';
import { toyTables } from '#content/tables/collections/heroArtifact';
import { namedConstants } from '#content/tables/constants';
import { creepTables } from '#content/tables/creeps/creeps';
import { errorCodes } from '#content/tables/errorCodes';
import { fishTables } from '#content/tables/fishing/fish';
import { gearTables } from '#content/tables/fishing/gear';
import { fishTasks } from '#content/tables/fishing/tasks';
import { growthTables } from '#content/tables/hero/growth';
import { heroTables } from '#content/tables/hero/heroes';
import { transformTables } from '#content/tables/hero/transform';
import { transformTasks } from '#content/tables/hero/transformTasks';
import { currencies } from '#content/tables/items/currencies';
import { gashaponTables } from '#content/tables/items/gasha';
import { itemTables } from '#content/tables/items/items';
import { shopTables } from '#content/tables/items/shop';
import { lookTables } from '#content/tables/looks';
import { bossTables } from '#content/tables/modes/boss';
import { canyonTables } from '#content/tables/modes/canyon';
import { crystalTables } from '#content/tables/modes/crystalTower';
import { entranceTables } from '#content/tables/modes/entrances';
import { fortressTables } from '#content/tables/modes/dailyFortress';
import { mazeTables } from '#content/tables/modes/abyssMaze';
import { qualifyingTables } from '#content/tables/modes/qualifying';
import { rankRewards } from '#content/tables/modes/ranking';
import { tower } from '#content/tables/modes/champion';
import { skillTables } from '#content/tables/skills/skills';
import { attributeDescriptions } from '#content/tables/player/attributes';
import { guildTables } from '#content/tables/player/guild';
import { help } from '#content/tables/player/help';
import { dishes, messTables } from '#content/tables/player/home';
import { petTables } from '#content/tables/player/pets';
import { mails } from '#content/tables/player/mails';
import { nameTables } from '#content/tables/player/names';
import { talk } from '#content/tables/player/talk';
import { touchGold } from '#content/tables/player/touchGold';
import { vipTables } from '#content/tables/player/vip';
import { wayTables } from '#content/tables/player/ways';
import { storyTables } from '#content/tables/story/story';
import { achievementTables } from '#content/tables/task/achievements';
import { dailyTables } from '#content/tables/task/tasks';
import { unlocks } from '#content/tables/unlocks';
import type { TableRows } from '#content/tables/rows';

/** Every table of the game with its rows; a group of tables is one module beside this one. */
export const tables: readonly TableRows[] = [
  namedConstants, errorCodes,
  ...heroTables, ...growthTables, ...creepTables, ...lookTables,
  ...itemTables, ...gashaponTables, currencies, ...shopTables, ...equipmentTables, ...toyTables, ...toyMakerTables, ...runeTables, ...magicalTables, ...summonerTables,
  ...fishTables, ...gearTables, ...fishTasks, dishes, ...messTables, ...petTables, mails, talk, ...guildTables,
  ...skillTables,
  ...transformTables, transformTasks,
  chapters, ...sectionTables, ...tappingTables, ...storyTables,
  tower, ...fortressTables, ...bossTables, ...canyonTables, ...mazeTables, ...crystalTables, ...entranceTables, rankRewards, ...qualifyingTables,
  ...activityRows, ...miniGames,
  ...dailyTables, ...achievementTables, unlocks, ...wayTables, help, touchGold, attributeDescriptions, ...nameTables, ...vipTables,
];
