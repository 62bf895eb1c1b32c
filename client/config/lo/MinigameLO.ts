import { int, json } from '#client/config/columns';
import type { RewardTriple } from '#client/config/RewardList';
import { Table } from '#client/config/Table';

/** A level of a game of the hall. */
export class MinigameLO extends Table('id', {
  id: int,
  type: int,
  level: int,
  rewards: json<RewardTriple[]>(),
  /** What it is played on, of games without a table for that. */
  setting: json<unknown>(),
}) {
  static levelsOf(type: number): MinigameLO[] {
    return this.store.getValues().filter((row) => row.type === type);
  }

  static find(type: number, level: number): MinigameLO | null {
    return this.get(type * 1000 + level);
  }
}
