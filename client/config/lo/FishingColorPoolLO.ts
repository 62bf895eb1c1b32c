/*
 * Weighs the colours for each fishing ground: a pair [3, 50] gives colour 3 the weight 50.
 */
import { int, json } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FishingColorPoolLO extends Table('ground', {
  ground: int,
  weights: json<[color: number, weight: number][]>(),
}) {}
