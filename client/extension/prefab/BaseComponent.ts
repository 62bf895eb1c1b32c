import { Component } from '#engine/Component';
import { logger } from '#client/extension/log/logger';

/** The base of the game's components: item renderers, widgets, effects. Give it `data` and it shows it. */
export abstract class BaseComponent<Data = any> extends Component {
  protected _data!: Data;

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
