import type { Player } from '#host/game/Player';

/** At whose home each player has looked last; whoever has gone elsewhere since may still hear of it. */
const hosts = new WeakMap<Player, Player>();
const guests = new WeakMap<Player, Set<Player>>();

export function comeIn(guest: Player, owner: Player): void {
  const last = hosts.get(guest);
  if (last) guests.get(last)?.delete(guest);
  hosts.set(guest, owner);
  const all = guests.get(owner) ?? new Set();
  guests.set(owner, all.add(guest));
}

/** Those who see what happens there, without the owner. */
export const guestsOf = (owner: Player): Player[] => [...guests.get(owner) ?? []].filter((guest) => guest !== owner);
