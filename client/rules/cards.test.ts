/*
 * Checks that rows of different lengths are read into the right terms, and that these terms
 * together with the player's data decide whether a card runs.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { CARD_OF_30_DAYS, cardRuns, termsOf, type Card, type CardCode, type CardData } from '#client/rules/cards';
import { expect, test } from 'vitest';

/**
 * Purchases carry this same moment, so no day has passed and all days of the card are left.
 */
const NOW = 1_700_000_000;

test.each<[code: CardCode, row: unknown[], data: CardData, runs: boolean, terms: object]>([
  [Activity.WholeLifeCard, [1, 0, 7200, 100], { isBuy: true }, true, { seconds: 7200, thousandths: 100, atOnce: [], daily: [] }],
  [Activity.WholeLifeCard, [1, [[1, 1, 9]]], {}, false, { seconds: 0, thousandths: 0, atOnce: [[1, 1, 9]] }],
  [Activity.WholeLifeCard1092, [0, 0, 0, 0, null], {}, true, { seconds: 0, daily: [] }],
  [Activity.FishingCard, [1], { buyDt: NOW }, true, { days: 30, seconds: 0, atOnce: [], daily: [] }],
  [Activity.MonthCard, [1, 7, 0, 0, 3600], { isBuy: true }, false, { days: 7, seconds: 3600, thousandths: 0, atOnce: [], daily: [] }],
  [CARD_OF_30_DAYS, [1, 30, null, [[1, 1, 9]]], { buyDt: NOW }, true, { ruins: 0, atOnce: [], daily: [[1, 1, 9]] }],
])('card %i is of its kind, however short its row: %j', (code, row, data, runs, terms) => {
  // The cast lets rows end early, as the test wants; `objectContaining` then compares just the
  // terms that a case names.
  const read = termsOf(code, row as Card);
  expect([cardRuns(read, data, NOW), read]).toEqual([runs, expect.objectContaining(terms)]);
});
