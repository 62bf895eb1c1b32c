import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';

/** Tells when the player has more or less of anything, whoever keeps it: prices and purses show it by themselves. */
export class Holdings extends Listener<{ changed: [] }> {
  static get Ins(): Holdings {
    return single(this);
  }
}
