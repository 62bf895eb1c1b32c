import type { Part } from '#tests/Part';
import type { Game } from '#tests/play';

/** The result of the battle that is being fought. It stays for some seconds only. */
export async function battleResult(game: Game): Promise<Part> {
  for (let second = 0; second < 300 && !game.shows('battle_result_view'); second++) await game.pass(1);
  return game.view('BattleResultView');
}
