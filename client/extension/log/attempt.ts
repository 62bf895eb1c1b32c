import { logger } from '#client/extension/log/logger';

/** Runs foreign code that must not stop its caller. Tells whether it went well. */
export function attempt(place: string, action: () => unknown): boolean {
  try {
    action();
    return true;
  } catch (error) {
    logger.error(`${place} failed`, error);
    return false;
  }
}
