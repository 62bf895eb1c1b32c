import { DAY_SECONDS } from '#client/rules/serverDate';
import { planDates } from '#host/game/events';
import type { Game } from '#host/game/Game';

/** In seconds. Clocks are set right by less all the time, and nobody notices. */
const NOTICEABLE = 600;
/** How often the host notes the time. */
const NOTED_EVERY = 60;
/** Larger numbers are no times. */
const LONGEST_WAIT = 90 * DAY_SECONDS;
/** The name of a field with a time in it, as JSON has them. */
const TIME = /"(?!day")([^"\\]+)":(\d{10})(?!\d)/g;
/** The last day that has begun for somebody. */
const DAY = /"day":(\d{10})(?!\d)/g;

/**
 * Called when the host opens, and every second. What was noted while the clock was ahead by mistake lies in the future
 * once it's right again: shops, income and free draws would wait for that time. It goes back as far as the clock did.
 * A day that began by mistake counts as today, so that none is paid twice; the next one comes in its time.
 */
export function followClock(game: Game): void {
  const { clock: { now, day: today }, parts: { store }, records } = game;
  const latest = store.read<number>('host', 'clock') ?? 0;
  const back = latest - now;
  if (back <= 0 && back > -NOTED_EVERY) return;
  store.transaction(() => {
    store.write('host', 'clock', now);
    if (back < NOTICEABLE) return;
    // What was due before the mistake is nearer than that, and stays.
    const first = now + back / 2;
    records.rewrite((text) => text.replace(TIME, (field, name: string, time: string) =>
      Number(time) > first && Number(time) < latest + LONGEST_WAIT ? `"${name}":${Number(time) - back}` : field)
      // Around midnight a clock may be set back by minutes: tomorrow has begun then, and does so once.
      .replace(DAY, (field, day: string) => (Number(day) > today + DAY_SECONDS ? `"day":${today}` : field)));
    store.run('UPDATE events SET at = at - ?, notBefore = 0 WHERE at > ?', back, first);
  });
  if (back > 0) planDates(game);
}
