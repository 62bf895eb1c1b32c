/*
 * Sets how much each star count weighs in a random choice, one row to a star.
 */
import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FishRandomStarLO extends Table('star', {
  star: int,
  weight: int,
}) {}
