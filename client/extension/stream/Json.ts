import { logger } from '#client/extension/log/logger';

export class Json {
  /** Null for an empty text and, with a message, for one that isn't JSON. */
  static parse<T = any>(text: string): T | null {
    if (!text) return null;
    try {
      return JSON.parse(text) as T;
    } catch (error) {
      logger.error(`not JSON: ${text}`, error);
      return null;
    }
  }
}
