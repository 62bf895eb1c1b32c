/*
 * Makes a chess game, begun from a seed, into event 7017.
 */
import { ChessModule } from '#client/rules/runs/chess/ChessModule';
import { scoreGame } from '#host/module/activity/scoreGame';

export const animalBoard = scoreGame({ code: 7017, begin: (seed) => new ChessModule(seed) });
