import { attempt } from '#client/extension/log/attempt';
import type { Game } from '#host/game/Game';

type Handler<T> = (game: Game, values: T, at: number) => void;
type Event = { name: string; data: string; at: number };
type Next = (after: number, game: Game) => number;

/** In seconds; after a failure. */
const TRY_AGAIN = 60;
const handlers = new Map<string, Handler<any>>();
const dates = new Map<string, Next>();
/** What happens for all, whoever is there, has no values. */
const FOR_ALL = JSON.stringify(null);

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
    /** At some moment between so many seconds from now and so many. */
    within: (game: Game, [from, to]: readonly [number, number], values: T) =>
      plan(game, { name, data: JSON.stringify(values), at: game.clock.now + Math.round(from + game.random() * (to - from)) }),
    cancel: (game: Game, values: T) => remove(game, { name, data: JSON.stringify(values) }),
  };
}

/**
 * Something that happens again and again by the calendar, such as the end of a season. `next` tells the first date after
 * another one; the host plans it by itself. What fell due while it was off is made up for date by date, and a date that
 * fails holds up those behind it:
 *
 *     recurring('the arena season ends', (after) => nextWeekday(after, 1), (game, at) => …);
 */
export function recurring(name: string, next: Next, handler: (game: Game, at: number) => void): void {
  dates.set(name, next);
  handlers.set(name, (game, _values, at) => {
    plan(game, { name, data: FOR_ALL, at: next(at, game) });
    handler(game, at);
  });
}

/** Plans what happens by the calendar and isn't planned yet, or too late: the clock may have been ahead by mistake. */
export function planDates(game: Game): void {
  for (const [name, next] of dates) {
    const at = next(game.clock.now, game);
    const planned = game.parts.store.get<Event>('SELECT * FROM events WHERE name = ? AND data = ?', name, FOR_ALL);
    if (!planned || planned.at > at) plan(game, { name, data: FOR_ALL, at });
  }
}

const planOf = ({ name, data, at }: Event): string => `${name} ${data} ${at}`;
const planned = ({ parts }: Game, after: number): Event[] =>
  parts.store.all<Event>('SELECT name, data, at FROM events WHERE at > ?', after).filter(({ name }) => !dates.has(name));

/** What happens once, later than that: each with its time. */
export const plansAfter = (game: Game, time: number): string[] => planned(game, time).map(planOf);

/** The clock was ahead: what was planned meanwhile, and isn't among the earlier `plans`, comes nearer by as much. */
export function bringNearer(game: Game, back: number, plans: ReadonlySet<string>): void {
  for (const event of planned(game, game.clock.now)) if (!plans.has(planOf(event))) plan(game, { ...event, at: event.at - back });
}

/**
 * One after the other, by their dates. Each is gone with what it did, or stays. Begins none after `end`, by the clock of the
 * process: then the answer is false.
 */
export function runDueEvents(game: Game, end: number): boolean {
  const { now } = game.clock;
  const due = 'SELECT name, data, at FROM events WHERE at <= ? AND notBefore <= ? ORDER BY at LIMIT 1';
  for (let event; (event = game.parts.store.get<Event>(due, now, now));) {
    if (performance.now() > end) return false;
    const { name, data, at } = event;
    const done = attempt(name, () => game.change(() => {
      remove(game, event!);
      handlers.get(name)?.(game, JSON.parse(data), at);
    }));
    if (!done) game.parts.store.run('UPDATE events SET notBefore = ? WHERE name = ? AND data = ?', now + TRY_AGAIN, name, data);
  }
  return true;
}

function plan({ parts }: Game, { name, data, at }: Event): void {
  parts.store.run('INSERT INTO events (name, data, at) VALUES (?, ?, ?) ON CONFLICT DO UPDATE SET at = excluded.at, notBefore = 0', name, data, at);
}

function remove({ parts }: Game, { name, data }: Omit<Event, 'at'>): void {
  parts.store.run('DELETE FROM events WHERE name = ? AND data = ?', name, data);
}
