import { DAY_SECONDS } from '#client/rules/serverDate';
import { bringNearer, planDates, plansAfter } from '#host/game/events';
import type { Game } from '#host/game/Game';

/** In seconds. Clocks are set right by less all the time, and nobody notices. */
const NOTICEABLE = 600;
/** How often the host notes the time. */
const NOTED_EVERY = 60;
/** Larger numbers are no times. */
const LONGEST_WAIT = 90 * DAY_SECONDS;
/** Somebody whose day began so short a time too early has begun it for good. */
const SOON = 3600;
/** The name of a field with a time in it, as JSON has them. The other ones hold dates of the calendar, which stay. */
const TIME = /"(?!day|startDt"|begins")([^"\\]+)":(\d{10})(?!\d)/g;
/** The last day that has begun for somebody. */
const DAY = /"day":(\d{10})(?!\d)/g;

/**
 * So many seconds went by at once: the host was off, or the clock is ahead since then. Only time will tell; `plans` are all
 * times to come that were known before.
 */
type Leap = { gone: number; plans: string[] };

/**
 * Called when the host opens, and every second. What was noted while the clock was ahead by mistake lies in the future
 * once it's right again: shops, income and free draws would wait for that time. It goes back as far as the clock did.
 * What was planned before the mistake keeps its time.
 */
export function followClock(game: Game): void {
  const { clock: { now }, parts: { store } } = game;
  const latest = store.read<number>('host', 'clock') ?? 0;
  const gone = now - latest;
  if (gone >= 0 && gone < NOTED_EVERY) return;
  store.transaction(() => {
    store.write('host', 'clock', now);
    const leaps = store.read<Leap[]>('host', 'leaps') ?? [];
    if (gone >= NOTICEABLE) {
      const plans = [...timesAfter(game, latest), ...plansAfter(game, latest)];
      store.write('host', 'leaps', [...leaps.filter((leap) => leap.gone > gone), { gone, plans }]);
    }
    if (gone <= -NOTICEABLE) {
      setBack(game, latest, new Set(leaps.findLast((leap) => leap.gone >= -gone)?.plans));
      store.write('host', 'leaps', []);
    }
  });
  if (gone < 0) planDates(game);
}

/** Each field of a record that names a time to come, such as `"endDt":1767334920`. */
function timesAfter({ parts: { store } }: Game, now: number): Set<string> {
  const times = new Set<string>();
  store.eachText((_shelf, _id, text) => {
    for (const [field, , time] of text.matchAll(TIME)) if (Number(time) > now) times.add(field);
  });
  return times;
}

/** A day that began by mistake counts as today, so that none is paid twice; the next one comes in its time. */
function setBack(game: Game, latest: number, plans: ReadonlySet<string>): void {
  const { clock: { now, day: today }, records } = game;
  const back = latest - now;
  records.rewrite((text) =>
    text.replace(TIME,
      (field, name: string, time: string) =>
        Number(time) > now && Number(time) < latest + LONGEST_WAIT && !plans.has(field) ? `"${name}":${Number(time) - back}` : field)
      .replace(DAY, (field, day: string) => (Number(day) > now + SOON ? `"day":${today}` : field))
  );
  bringNearer(game, back, plans);
}
