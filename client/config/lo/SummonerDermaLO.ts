import { int, json } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RewardTriple } from '#client/config/RewardList';
import { Table } from '#client/config/Table';

export class SummonerDermaLO extends Table('code', {
  /** Its `AvatarLO` code too. */
  code: int,
  attr: json<AttrPair[]>(),
  costs: json<RewardTriple[]>(),
  /** What it is worth in the hand book. */
  starPoint: int,
  startDerma: int,
}) {}
