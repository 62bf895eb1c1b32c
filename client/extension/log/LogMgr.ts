/*
 * Static way to the shared logger, one text a call.
 */
import { logger } from '#client/extension/log/logger';

export class LogMgr {
  static log(text: string): void {
    logger.log(text);
  }

  static logError(text: string): void {
    logger.error(text);
  }
}
