/*
 * Passes all values on to the shared logger; only errors get through while it is closed.
 */
import { logger } from '#client/extension/log/logger';

export class BaseLog {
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
