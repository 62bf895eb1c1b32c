import { eliteCode, tenantCode } from '#content/tables/creeps/creeps';
import { HABITATS, type Habitat } from '#content/tables/creeps/roster';

type Place = [creep: number, level: number];

/** The habitats in turn, for modes that lead through all of them. */
export function habitatAt(step: number): Habitat {
  return HABITATS[step % HABITATS.length]!;
}

/** A boss with two followers on either side, or four ordinary enemies around a big one. */
export function lineup({ creeps: [first, second], boss }: Habitat, level: number, withBoss: boolean): Place[] {
  const leader = withBoss ? boss : first;
  const followers = [first, second, first, second].map(({ code }) => tenantCode(code));
  return [eliteCode(leader.code), ...followers].map((creep) => [creep, level]);
}

export function bossAlone({ boss }: Habitat, level: number): Place[] {
  return [[boss.code, level]];
}

/** The columns `creep1` to `creep6`; a slot without enemy stays empty. */
export function creepColumns(places: Place[]) {
  const column = (slot: number): string => (places[slot] ? JSON.stringify(places[slot]) : '');
  return { creep1: column(0), creep2: column(1), creep3: column(2), creep4: column(3), creep5: column(4), creep6: column(5) };
}
