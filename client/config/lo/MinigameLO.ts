import { int, json } from '#client/config/columns';
import type { RewardTriple } from '#client/config/RewardList';
import { Table } from '#client/config/Table';

export class MinigameLO extends Table('id', {
  id: int,
  type: int,
  level: int,
  rewards: json<RewardTriple[]>(),
}) {}
