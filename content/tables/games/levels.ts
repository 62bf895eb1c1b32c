/*
 * Gathers the levels of three games into one table, next to the map tables of two of them. Goat
 * and match3 pass only the number of their maps and store null as setting, while snake puts its
 * whole setting into the row.
 */
import { MinigameLO } from '#client/config/lo/MinigameLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';
import { goatMaps } from '#content/tables/games/goat';
import { match3Maps } from '#content/tables/games/match3';
import { snakeLevels } from '#content/tables/games/snake';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/** Each level pays once: a little always, something to look forward to with every fifth. */
function prize(level: number): RewardTriple[] {
  // Tens go first, since they divide by five as well.
  if (level % 10 === 0) return [diamonds(50), item(ITEM.gashaponTicket, 2)];
  if (level % 5 === 0) return [diamonds(20), item(ITEM.gashaponTicket, 1)];
  // Levels 1, 2 and 3 give hero sections, gold and diamonds, then it starts over.
  return [[diamonds(10)], [item(ITEM.heroSection, 15)], goldBags(1)][level % 3]!;
}

/**
 * Ids leave room for 999 levels per game: level 7 of type 2 would be 2007.
 */
const levels = (type: Game, settings: readonly unknown[]) =>
  settings.map((setting, index) => ({ id: type * 1000 + index + 1, type, level: index + 1, rewards: prize(index + 1), setting }));

/** The levels of all games of the hall. */
export const miniGames = [goatMaps, match3Maps, rowsOf(MinigameLO, [...levels(Game.SaveGoat, goatMaps.rows.map(() => null)), ...levels(Game.Match3, match3Maps.rows.map(() => null)), ...levels(Game.Snake, snakeLevels)])];
