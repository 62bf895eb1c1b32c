import { Dictionary } from '#client/extension/basecore/Dictionary';
import type { IFormationSelecter } from '#client/module/battleFormation/selecters/IFormationSelecter';
import { heroOf, type Hero } from '#client/module/hero/types/Hero';
import type { Hero_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** The team of somebody else: one can look at it, not change it. */
export class GuardSelecter implements IFormationSelecter {
  readonly formation = new Dictionary<string, number>();
  readonly #heroes: Map<string, Hero>;

  constructor(heroes: Iterable<Hero_GameDef_S2C>, private readonly onHeld: (hero: Hero) => void) {
    this.#heroes = new Map([...heroes].map((hero) => [hero.uuid, heroOf(hero)]));
    for (const { uuid, pos } of this.#heroes.values()) if (pos) this.formation.add(uuid, pos);
  }

  get heroes(): Hero[] {
    return [...this.#heroes.values()];
  }

  get fightCap(): number {
    return this.heroes.reduce((sum, { fightCap }) => sum + fightCap, 0);
  }

  getHero(uuid: string): Hero | null {
    return this.#heroes.get(uuid) ?? null;
  }

  tryPutOnHero(): void {}
  tryMoveHero(): void {}
  onHeroPutDown(): void {}

  tryPutDownHero(hero: Hero): void {
    this.onHeld(hero);
  }

  onHeroHeld(uuid: string): void {
    this.onHeld(this.#heroes.get(uuid)!);
  }
}
