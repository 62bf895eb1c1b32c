/*
 * Plays the generated levels by the real rules of the games, so that a change to rules, seeds or
 * builders shows up when a level can no longer be won. Trams are replayed from their stored order
 * and by a player who picks greedily; goat maps are tried with and without their tip.
 */
import { expect, test } from 'vitest';
import type { MiniGameSaveGoatMapLO } from '#client/config/lo/MiniGameSaveGoatMapLO';
import { seeded } from '#client/rules/random';
import { goatMapOf } from '#client/rules/runs/goat/GoatMap';
import { Match3, Match3Act } from '#client/rules/runs/match3/Match3';
import { readMap } from '#client/rules/runs/match3/Match3Map';
import { Run } from '#client/rules/runs/Run';
import { goatMaps } from '#content/tables/games/goat';
import { match3Maps } from '#content/tables/games/match3';
import { saves, shifted } from '#tools/games/lineDrawer';
import { takeBest } from '#tools/games/tramPassenger';

const trams = match3Maps.rows as { id: number; target: string; mapData: string }[];
const beginTram = ({ id, mapData }: { id: number; mapData: string }) => new Match3(readMap(mapData), id);

test('each tram leaves nobody behind when its cards are taken as they were laid', () => {
  const left = trams.filter((row) => {
    const game = beginTram(row);
    // Friends get on together: the second one is there by then.
    for (const index of row.target.split(',').map(Number)) {
      // A card may have left the board already along with its friend, though the order still names
      // it.
      if (game.cards[index]!.place === 'board') game.act([Match3Act.Take, index]);
      // Let the door finish before the next card, or that one may not be taken.
      while (game.isDoorBusy) game.step();
    }
    return !game.hasWon;
  });
  // The count guards against an empty table, which would pass without testing anything. The list
  // names the trams that failed.
  expect([trams.length >= 20, left]).toEqual([true, []]);
});

test('nobody fills a tram in no time', () => {
  const game = beginTram(trams[0]!);
  // No step between the takes, so just one card gets into the tray.
  for (const { index } of game.cards) game.act([Match3Act.Take, index]);
  expect(game.tray).toHaveLength(1);
});

test('no dog holds out by himself, and each is saved by the line of his tip, also when it is drawn a little beside it', () => {
  const rows = goatMaps.rows as MiniGameSaveGoatMapLO[];
  const wrong = rows.flatMap((row) => {
    const tip = row.points.split(',').map(Number);
    // The empty line comes first and must fail; the tip and its two shifted copies must succeed.
    const isSaved = [[], tip, shifted(tip, -10), shifted(tip, 10)].map((line) => saves(goatMapOf(row), line));
    return isSaved.join() === 'false,true,true,true' ? [] : [[row.id, ...isSaved]];
  });
  expect([rows.length >= 20, wrong]).toEqual([true, []]);
});

test('who always takes the card that matches best clears the first tram each time, the last one seldom', () => {
  // A fixed seed keeps the number of wins the same on each run. Both trams draw from it in turn.
  const random = seeded(3);
  const wins = [trams[0]!, trams.at(-1)!].map((row) => Array.from({ length: 100 }, () => {
    const run = new Run(beginTram(row));
    takeBest(run, random);
    return run.game.hasWon;
  }).filter(Boolean).length);
  expect(wins[0]).toBe(100);
  expect(wins[1]).toBeLessThan(34);
  // Hard, but not hopeless: between 1 and 33 wins in a hundred.
  expect(wins[1]).toBeGreaterThan(0);
});
