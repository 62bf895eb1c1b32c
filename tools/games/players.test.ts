/*
 * Lets simulated players finish whole games and replays what they recorded on a new game with the
 * same seed. Both the time and the score must come out the same, so a game that draws on anything
 * besides its seed and the recorded acts would show up here.
 */
import { ChessModule } from '#client/rules/runs/chess/ChessModule';
import { Flight } from '#client/rules/runs/flight/Flight';
import { replay, Run, type ScoreGame } from '#client/rules/runs/Run';
import { Snake } from '#client/rules/runs/snake/Snake';
import { PARADE } from '#client/rules/runs/snake/SnakeSetting';
import { fly } from '#tools/games/balloonist';
import { playBoard } from '#tools/games/boardPlayer';
import { dance } from '#tools/games/dragonDancer';
import { expect, test } from 'vitest';

/** From clumsy to fair. */
const skill = (seed: number): number => 10 + (seed % 4) * 5;
const GAMES: [name: string, begin: (seed: number) => ScoreGame, play: (run: Run<any>, seed: number) => void][] = [
  ['dragon dance', (seed) => new Snake(PARADE, seed), (run, seed) => dance(run, skill(seed))],
  ['flight', (seed) => new Flight(seed), (run, seed) => fly(run, 40 + (seed % 5) * 60)],
  ['board of animals', (seed) => new ChessModule(seed), (run, seed) => playBoard(run, seed, 0.3 + (seed % 4))],
];

test.each(GAMES)('200 players bring the %s to an end, and playing it again finds their scores', (_name, begin, play) => {
  // Collects the seeds that went wrong, so a failure names them. The filter compares with null
  // because seed 0 is a valid entry.
  const odd = Array.from({ length: 200 }, (_, seed) => {
    const run = new Run(begin(seed));
    play(run, seed);
    const again = begin(seed);
    return replay(again, run.record) === run.seconds && again.score === run.game.score ? null : seed;
  }).filter((seed) => seed !== null);
  expect(odd).toEqual([]);
});
