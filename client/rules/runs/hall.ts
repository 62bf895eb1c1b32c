import { MinigameLO } from '#client/config/lo/MinigameLO';
import { MiniGameMatch3MapLO } from '#client/config/lo/MiniGameMatch3MapLO';
import { MiniGameSaveGoatMapLO } from '#client/config/lo/MiniGameSaveGoatMapLO';
import { EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';
import { goatMapOf } from '#client/rules/runs/goat/GoatMap';
import { SaveGoatManager } from '#client/rules/runs/goat/SaveGoatManager';
import { Match3 } from '#client/rules/runs/match3/Match3';
import { readMap } from '#client/rules/runs/match3/Match3Map';
import type { RunGame } from '#client/rules/runs/Run';
import { Snake } from '#client/rules/runs/snake/Snake';
import type { SnakeLevel } from '#client/rules/runs/snake/SnakeSetting';

/** One that is played level by level: won or lost. */
export interface LevelGame extends RunGame {
  readonly hasWon: boolean;
  /** Helping items that the player has used. */
  readonly itemsUsed?: number;
}

/** Helping items with which everybody begins. */
export const FIRST_ITEMS = 3;

const GAMES: { readonly [type: number]: (row: MinigameLO) => LevelGame } = {
  [Game.SaveGoat]: ({ level }) => new SaveGoatManager(goatMapOf(MiniGameSaveGoatMapLO.get(level)!)),
  [Game.Match3]: ({ level }) => new Match3(readMap(MiniGameMatch3MapLO.get(level)!.mapData), level),
  [Game.Snake]: ({ setting }) => new Snake(setting as SnakeLevel, (setting as SnakeLevel).seed),
};

/** A level as everybody finds it; null where there is none. */
export function levelGame(type: number, level: number): LevelGame | null {
  const row = MinigameLO.find(type, level);
  return (row && GAMES[type]?.(row)) ?? null;
}
