/*
 * Holds the amount of each currency and announces changes twice: under the currency's own type,
 * then as a general change on Holdings.
 */
import { Holdings } from '#client/core/entity/Holdings';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import type { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';

/** The player's currencies. Who listens to a currency's type hears of each change, with the new amount. */
@RefClass
export class WalletModule extends Listener<Record<EPropertyType_Property_Enum, [amount: number]>> {
  static get Ins() {
    return single(this);
  }

  readonly #amounts = new Map<EPropertyType_Property_Enum, number>();

  getCurrency(type: EPropertyType_Property_Enum): number {
    return this.#amounts.get(type) ?? 0;
  }

  setCurrency(type: EPropertyType_Property_Enum, amount: number): void {
    // An unchanged amount is silent. That includes a first amount of 0, as an unknown currency
    // already counts as 0.
    if (amount === this.getCurrency(type)) return;
    // Stored before the events, so that listeners who call getCurrency read the new amount.
    this.#amounts.set(type, amount);
    this.dispatchEvent(type, amount);
    Holdings.Ins.dispatchEvent('changed');
  }
}
