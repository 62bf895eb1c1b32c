import { logger } from '#client/extension/log/logger';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { fightWave } from '#tools/week/campaign';
import type { Diary } from '#tools/week/Diary';
import { Guest } from '#tools/week/Guest';
import type { Kind } from '#tools/week/kinds';
import { World } from '#tools/week/World';

/** In seconds. */
const TAP = 2;
/** While his team wins. */
const BETWEEN_LOOKS = 120;
/** So long he watches his team lose when there is nothing else to do; each time in vain twice as long, but not for ever. */
const PATIENCE = 30;
const MOST_PATIENCE = 600;
/** Nobody does the same so often at a stretch. */
const MOST_TIMES = 2000;

/** Plays so many days as somebody of that kind. `asleep` sees the world after his last visit of each day. */
export function live(kind: Kind, days: number, seed: number, asleep?: (world: World, day: number) => void): Diary {
  const world = new World(seed);
  const guest = new Guest(world);
  const { error } = logger;
  logger.error = (...values) => guest.diary.fault(values.join(' '));
  try {
    for (let day = 0; day < days; day++) {
      for (const [hour, minutes] of kind.comes?.(day) === false ? [] : kind.visits) {
        world.pass(Math.max(day * DAY_SECONDS + hour * 3600 - world.time, 0));
        visit(guest, kind, minutes * 60);
      }
      // Not after midnight, when tomorrow's events begin.
      guest.diary.endDay();
      asleep?.(world, day + 1);
      world.pass((day + 1) * DAY_SECONDS - 1 - world.time);
    }
    guest.diary.end();
    return guest.diary;
  } finally {
    logger.error = error;
    world.close();
  }
}

function visit(guest: Guest, { habits, taps }: Kind, seconds: number): void {
  const { world, diary } = guest;
  const end = world.time + seconds;
  let nextLook = world.time;
  let patience = PATIENCE;
  guest.come();
  diary.came();
  diary.goesOn();
  while (world.time < end) {
    if (world.time >= nextLook) {
      if (lookAround(guest, habits)) patience = PATIENCE;
      nextLook = world.time + BETWEEN_LOOKS;
    }
    diary.meetBosses();
    const [{ section }, began] = [guest, world.time];
    const hasWon = fightWave(guest, taps);
    diary.foughtWave(section, hasWon, world.time - began);
    if (diary.goesOn() || hasWon) continue;
    world.pass(patience);
    patience = Math.min(2 * patience, MOST_PATIENCE);
    nextLook = world.time;
  }
  guest.go();
  diary.left();
}

/** Does all that can be done. Answers whether anything has gone forward by it. */
function lookAround(guest: Guest, habits: Kind['habits']): boolean {
  const { world, diary } = guest;
  let hasGrown = false;
  for (const { name, act } of habits) {
    for (let times = 1; act(guest); times++) {
      if (times > MOST_TIMES) throw new Error(`the habit "${name}" never comes to an end`);
      diary.did(name);
      world.pass(TAP);
      hasGrown = diary.goesOn() || hasGrown;
    }
  }
  diary.looked();
  return hasGrown;
}
