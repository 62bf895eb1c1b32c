import { formsOf, meantBy } from '#client/rules/town/names';
import type { Collection } from '#host/game/Collection';
import type { Player } from '#host/game/Player';
import type { Realm } from '#host/game/Realm';

/** In the order of the languages that a player can choose. */
const TRAVELLER = ['旅人', '旅人', 'Guest', '여행자', 'Khách', '旅人'];
/** What a player is called who hasn't chosen a name. */
export const firstName = (playerId: number, language = 0): string => `${TRAVELLER[language] ?? TRAVELLER[0]}${playerId}`;
const FIRST_NAME = new RegExp(`^(${TRAVELLER.join('|')})\\d+$`, 'i');

/** Who is called what on a server, in whatever language. Upper and lower case, full and half width are one name. */
export class Names {
  readonly #owners: Collection<{ playerId: number }>;

  constructor(private readonly realm: Realm) {
    this.#owners = realm.collection('names');
  }

  /** Once, for players who came before names were unique: of two with one name the younger gets a number. */
  settle(): void {
    const done = this.realm.part('names', () => ({ settled: false }));
    if (done.settled) return;
    done.settled = true;
    for (const id of this.realm.game.parts.roles.idsOn(this.realm.serverId)) {
      const { state } = this.realm.game.player(id)!;
      for (let number = 2, { name } = state; this.#owners.get(keyOf(state.name)); number++) state.name = name + number;
      this.take(id, state.name);
    }
  }

  /** Also of somebody who is away. Names of the town may be said in any language. */
  ownerOf(name: string): Player | null {
    const owners = [name, ...meantBy(name.normalize('NFKC'))].flatMap((each) => this.#owners.get(keyOf(each)) ?? []);
    return owners[0] ? this.realm.game.player(owners[0].playerId) : null;
  }

  /** Nobody is called so, and nobody can be by his number. */
  isFree(name: string): boolean {
    const text = name.normalize('NFKC');
    return !FIRST_NAME.test(text) && [name, ...formsOf(text), ...meantBy(text)].every((form) => !this.#owners.get(keyOf(form)));
  }

  /** In place of the name that the player had. */
  take(playerId: number, name: string, before?: string): void {
    if (before !== undefined && this.#owners.get(keyOf(before))?.playerId === playerId) this.#owners.delete(keyOf(before));
    this.#owners.set(keyOf(name), { playerId });
  }
}

/** Those who have the same one are called alike. */
export const keyOf = (name: string): string => name.normalize('NFKC').toLowerCase();
