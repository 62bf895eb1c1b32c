import { ClassUtils } from '#client/extension/basecore/ClassUtils';
import { Listener, type EventsOf } from '#client/extension/eventListener/Listener';
import { Needs } from '#client/extension/ui/Needs';

/** The state of one feature on the client, and its hooks in the life of the game. */
export class BaseModule<Events extends EventsOf<Events> = any> extends Listener<Events> {
  /** What it asks for as the player enters ends by itself when he leaves. */
  readonly needs = new Needs(this);

  /** The class name, also the key of the module's record in the local cache. */
  get moduleName(): string {
    return ClassUtils.getClassName(this.constructor as new () => unknown);
  }

  /** The login data has arrived, nothing of it is applied yet. */
  onLoad(): void {}

  /** The player, the wallet and the guide have their data: register, listen, send the first requests. */
  onEnterGame(): void {}

  /** A new game day has begun. */
  onUpdateData(): void {}

  /** Forgets the player's data. */
  onExitGame(): void {}
}
