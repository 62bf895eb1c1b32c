import type { Guest } from '#tools/week/Guest';

/**
 * What a player does with one feature when he has a moment. It asks the host for what the client would offer, and
 * answers whether it did anything; then it is asked again.
 */
export type Habit = {
  /** As the table names it. */
  readonly name: string;
  act(guest: Guest): boolean;
};
