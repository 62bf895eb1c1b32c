import { logger } from '#client/extension/log/logger';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { fightWave } from '#tools/week/campaign';
import type { Diary } from '#tools/week/Diary';
import { Guest } from '#tools/week/Guest';
import type { Kind } from '#tools/week/kinds';
import { World } from '#tools/week/World';

/** In seconds. */
const TAP = 2;
/** So long he watches his team lose before he looks for something else to do. */
const PATIENCE = 300;

/** Plays so many days as somebody of that kind. */
export function live({ visits, habits }: Kind, days: number, seed: number): Diary {
  const world = new World(seed);
  const guest = new Guest(world);
  const { error } = logger;
  logger.error = (...values) => guest.diary.fault(values.join(' '));
  try {
    for (let day = 0; day < days; day++) {
      for (const [hour, minutes] of visits) {
        world.pass(Math.max(day * DAY_SECONDS + hour * 3600 - world.time, 0));
        visit(guest, habits, minutes * 60);
      }
      world.pass((day + 1) * DAY_SECONDS - 1 - world.time);
      guest.diary.endDay();
    }
    return guest.diary;
  } finally {
    logger.error = error;
    world.close();
  }
}

function visit(guest: Guest, habits: Kind['habits'], seconds: number): void {
  const { world, diary } = guest;
  const end = world.time + seconds;
  guest.come();
  diary.came();
  diary.goesOn();
  while (world.time < end) {
    const hasGrown = lookAround(guest, habits);
    const wave = fightWave(guest);
    world.pass(wave.seconds);
    if (!diary.goesOn() && !hasGrown && !wave.won) world.pass(PATIENCE);
  }
  guest.go();
  diary.left();
}

/** Does all that can be done. Answers whether anything has gone forward by it. */
function lookAround(guest: Guest, habits: Kind['habits']): boolean {
  const { world, diary } = guest;
  let hasGrown = false;
  for (const { name, act } of habits) {
    while (act(guest)) {
      diary.did(name);
      world.pass(TAP);
      hasGrown = diary.goesOn() || hasGrown;
    }
  }
  diary.looked();
  return hasGrown;
}
