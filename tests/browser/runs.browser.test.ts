import type { MiniGameSaveGoatMapLO } from '#client/config/lo/MiniGameSaveGoatMapLO';
import { ChessModule } from '#client/rules/runs/chess/ChessModule';
import { goatMapOf } from '#client/rules/runs/goat/GoatMap';
import { Run } from '#client/rules/runs/Run';
import { Snake } from '#client/rules/runs/snake/Snake';
import { PARADE } from '#client/rules/runs/snake/SnakeSetting';
import { goatMaps } from '#content/tables/games/goat';
import { bundle } from '#tests/browser/bundle';
import { endings, type Played } from '#tests/browser/runs';
import { useBrowser } from '#tests/browser/useBrowser';
import { playBoard } from '#tools/games/boardPlayer';
import { dance } from '#tools/games/dragonDancer';
import { expect, test } from 'vitest';

const browser = useBrowser();

test('a game that was played on a phone ends on the host in the same bits', async () => {
  const seed = 5;
  const snake = new Run(new Snake(PARADE, seed));
  dance(snake, 50);
  const board = new Run(new ChessModule(seed));
  playBoard(board, seed);
  const saved = (goatMaps.rows as MiniGameSaveGoatMapLO[]).map((row) => ({ map: goatMapOf(row), line: row.points.split(',').map(Number) }));
  const played: Played = { seed, danced: snake.record, struck: board.record, saved };

  const page = await browser().newPage();
  await page.addScriptTag({ content: await bundle('tests/browser/runs.ts', 'runs') });
  const there = await page.evaluate((given) => (window as unknown as { runs: { endings: typeof endings } }).runs.endings(given), played);
  expect(there).toEqual(JSON.parse(JSON.stringify(endings(played))));
  await page.close();
});
