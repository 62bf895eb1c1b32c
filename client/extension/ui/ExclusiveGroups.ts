import type { ExclusiveGroup } from '#client/extension/ui/UILayerType';

type Member = { group: ExclusiveGroup; order: number };
type Held = { name: string; open: () => void };

/** Views of one group are never on screen together: the others wait until the one on screen closes. */
export class ExclusiveGroups {
  readonly #members = new Map<string, Member>();
  #held: Held[] = [];

  add(group: ExclusiveGroup, names: string[], order: number): void {
    for (const name of names) this.#members.set(name, { group, order });
  }

  /** What of them still waited is forgotten. */
  remove(group: ExclusiveGroup, names: string[]): void {
    for (const name of names) {
      if (this.#members.get(name)?.group !== group) continue;
      this.#members.delete(name);
      this.forget(name);
    }
  }

  /** Keeps the opening for later when a view of the same group is on screen. */
  hold(name: string, onScreen: Iterable<string>, open: () => void): boolean {
    const member = this.#members.get(name);
    if (!member) return false;
    const occupied = [...onScreen].some((other) => other !== name && this.#members.get(other)?.group === member.group);
    if (!occupied) return false;
    this.forget(name);
    this.#held.push({ name, open });
    return true;
  }

  forget(name: string): void {
    this.#held = this.#held.filter((held) => held.name !== name);
  }

  /** A view has closed: the waiting one of its group with the highest order opens, the first asked for among equals. */
  next(closed: string): void {
    const group = this.#members.get(closed)?.group;
    const waiting = this.#held.filter((held) => this.#members.get(held.name)!.group === group);
    const order = (held: Held): number => this.#members.get(held.name)!.order;
    const first = waiting.reduce<Held | null>((best, held) => (best && order(best) >= order(held) ? best : held), null);
    if (!first) return;
    this.forget(first.name);
    first.open();
  }
}
