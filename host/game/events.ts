import { attempt } from '#client/extension/log/attempt';
import type { Game } from '#host/game/Game';

type Planned = { name: string; values: unknown; at: number };
type Handler<T> = (game: Game, values: T, at: number) => void;

const KEY = 'game/events';
/** In seconds; after a failure. */
const TRY_AGAIN = 60;
const handlers = new Map<string, Handler<any>>();

/**
 * Something that happens once at its time, or as soon as the host runs again:
 *
 *     const workEnds = scheduled('pet work ends', (game, { playerId }: { playerId: number }) => …);
 *     workEnds.at(game, game.clock.now + 3600, { playerId });
 *
 * Planned again with the same values it moves.
 */
export function scheduled<T>(name: string, handler: Handler<T>) {
  handlers.set(name, handler);
  const idOf = (values: T) => `${name} ${JSON.stringify(values)}`;
  return {
    at: (game: Game, at: number, values: T) => game.change(() => void (eventsOf(game)[idOf(values)] = { name, values, at })),
    cancel: (game: Game, values: T) => game.change(() => void delete eventsOf(game)[idOf(values)]),
  };
}

/** Each is gone with what it did, or stays. */
export function runDueEvents(game: Game): void {
  const { now } = game.clock;
  const due = Object.entries(eventsOf(game)).filter(([, { at }]) => at <= now).sort(([, a], [, b]) => a.at - b.at);
  for (const [id, { name, values, at }] of due) {
    const done = attempt(name, () => game.change(() => {
      delete eventsOf(game)[id];
      handlers.get(name)?.(game, values as never, at);
    }));
    if (!done) attempt(`${name} later`, () => game.change(() => void (eventsOf(game)[id]!.at = now + TRY_AGAIN)));
  }
}

const eventsOf = (game: Game): Record<string, Planned> => game.change(() => game.records.part(KEY, () => ({})));
