import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { SpineEffect } from '#client/module/battle/skill/SpineEffect';

/** Keeps effects that have been seen for the next time, until the battle is over. */
@RefClass
export class BattleEffectPool {
  static get Ins() {
    return single(this);
  }

  readonly #free = new Map<string, SpineEffect[]>();

  /** Loads their models and keeps them at hand: an effect whose model comes late is left out. */
  prepare(names: Iterable<string>): void {
    for (const name of names) if (!this.#free.has(name)) this.#free.set(name, [new SpineEffect(name)]);
  }

  impl(name: string): SpineEffect {
    const effect = this.#free.get(name)?.pop() ?? new SpineEffect(name);
    effect.impl();
    return effect;
  }

  recover(effect: SpineEffect): void {
    effect.recover();
    const free = this.#free.get(effect.name);
    if (free) free.push(effect);
    else this.#free.set(effect.name, [effect]);
  }

  clear(): void {
    for (const effects of this.#free.values()) for (const { node } of effects) node.destroy();
    this.#free.clear();
  }
}
