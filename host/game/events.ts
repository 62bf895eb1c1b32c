import { attempt } from '#client/extension/log/attempt';
import type { Game } from '#host/game/Game';

type Handler<T> = (game: Game, values: T, at: number) => void;
type Event = { name: string; data: string; at: number };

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
  return {
    at: (game: Game, at: number, values: T) => plan(game, { name, data: JSON.stringify(values), at }),
    cancel: (game: Game, values: T) => remove(game, { name, data: JSON.stringify(values) }),
  };
}

/** Each is gone with what it did, or stays. Begins none after `end`, by the clock of the process. */
export function runDueEvents(game: Game, end: number): void {
  const { now } = game.clock;
  for (const event of game.parts.store.all<Event>('SELECT * FROM events WHERE at <= ? ORDER BY at LIMIT 100', now)) {
    if (performance.now() > end) return;
    const done = attempt(event.name, () => game.change(() => {
      remove(game, event);
      handlers.get(event.name)?.(game, JSON.parse(event.data), event.at);
    }));
    if (!done) attempt(`${event.name} later`, () => plan(game, { ...event, at: now + TRY_AGAIN }));
  }
}

function plan({ parts }: Game, { name, data, at }: Event): void {
  parts.store.run('INSERT INTO events VALUES (?, ?, ?) ON CONFLICT DO UPDATE SET at = excluded.at', name, data, at);
}

function remove({ parts }: Game, { name, data }: Omit<Event, 'at'>): void {
  parts.store.run('DELETE FROM events WHERE name = ? AND data = ?', name, data);
}
