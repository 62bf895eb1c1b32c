import { ChessModule } from '#client/rules/runs/chess/ChessModule';
import type { GoatMap } from '#client/rules/runs/goat/GoatMap';
import { SaveGoatManager } from '#client/rules/runs/goat/SaveGoatManager';
import { replay } from '#client/rules/runs/Run';
import { Snake } from '#client/rules/runs/snake/Snake';
import { PARADE } from '#client/rules/runs/snake/SnakeSetting';

export type Played = {
  readonly seed: number;
  readonly danced: string;
  readonly struck: string;
  readonly saved: readonly { readonly map: GoatMap; readonly line: readonly number[] }[];
};

/** How games end that were played elsewhere, to the last digit; and that `Math` is as it was. */
export function endings({ seed, danced, struck, saved }: Played): unknown[] {
  const snake = new Snake(PARADE, seed);
  const board = new ChessModule(seed);
  const dogs = saved.map(({ map, line }) => {
    const game = new SaveGoatManager(map);
    const seconds = replay(game, [30, ...line].join(' '));
    return [seconds, game.hasWon, game.bees.map(({ x, y }) => [x, y]), game.dogs.map(({ position: { x, y }, angle }) => [x, y, angle]), game.line?.position.x,
      game.line?.angle];
  });
  return [replay(snake, danced), snake.score, snake.head, snake.segments, replay(board, struck), board.score, board.cells, dogs,
    /native/.test(String(Math.sin))];
}
