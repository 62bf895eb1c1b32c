import { logger } from '#client/extension/log/logger';
import { Needs } from '#client/extension/ui/Needs';
import { Component, type Hook } from '#engine/Component';

/** The base of the game's components: item renderers, widgets, effects. Give it `data` and it shows it. */
export abstract class BaseComponent<Data = any> extends Component {
  protected _data!: Data;
  #needs: Needs | null = null;

  /** What it asks for as it appears ends when it disappears. */
  get needs(): Needs {
    return this.#needs ??= new Needs(this);
  }

  get data(): Data {
    return this._data;
  }

  set data(data: Data) {
    this.setData(data);
  }

  /** Subclasses draw here. */
  setData(data: Data): void {
    this._data = data;
  }

  /** Clears what is shown. */
  reset(): void {}

  override run(hook: Hook, seconds?: number): void {
    super.run(hook, seconds);
    if (hook === 'onDisable' || hook === 'onDestroy') this.#needs?.release();
  }

  log(...values: unknown[]): void {
    logger.log(...values);
  }

  logWarning(...values: unknown[]): void {
    logger.warn(...values);
  }

  logError(...values: unknown[]): void {
    logger.error(...values);
  }
}
