import { DAY_SECONDS } from '#client/rules/serverDate';
import { fightWave } from '#tools/week/campaign';
import { Guest } from '#tools/week/Guest';
import type { Kind } from '#tools/week/kinds';
import { World } from '#tools/week/World';

/** In seconds. */
const TAP = 2;
/** So long he watches his team lose before he looks for something else to do. */
const PATIENCE = 300;

/** Plays so many days as somebody of that kind. */
export function live(kind: Kind, days: number, seed: number): Guest {
  const world = new World(seed);
  const guest = new Guest(world);
  try {
    for (let day = 0; day < days; day++) {
      for (const [hour, minutes] of kind.visits) {
        const absence = day * DAY_SECONDS + hour * 3600 - world.time;
        if (absence > 0) world.pass(absence);
        visit(guest, kind, minutes * 60, absence);
      }
      world.pass((day + 1) * DAY_SECONDS - 1 - world.time);
      guest.diary.endDay();
    }
    return guest;
  } finally {
    world.close();
  }
}

function visit(guest: Guest, kind: Kind, seconds: number, absence: number): void {
  const { world, diary } = guest;
  const end = world.time + seconds;
  let away = absence;
  const forward = (): void => {
    diary.step(away);
    away = 0;
  };
  guest.come();
  while (world.time < end) {
    const { power, section } = { power: guest.player.state.fightCap, section: guest.section };
    lookAround(guest, kind);
    const wave = fightWave(guest);
    world.pass(wave.seconds);
    if (guest.section > section || guest.player.state.fightCap > power) forward();
    else if (!wave.won) world.pass(PATIENCE);
  }
  guest.go();
}

function lookAround(guest: Guest, { habits }: Kind): void {
  for (const { name, act } of habits) {
    while (act(guest)) {
      guest.diary.did(name);
      guest.world.pass(TAP);
    }
  }
}
