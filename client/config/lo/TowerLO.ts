/*
 * Declares the tower table, keyed by id, with place as an integer list.
 */
import { int, intList, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class TowerLO extends Table('id', {
  id: int,
  place: intList,
  fightCapacity: int,
  details: string,
}) {}
