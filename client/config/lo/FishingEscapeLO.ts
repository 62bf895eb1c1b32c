/*
 * Escape rate of a fish by its colour; a rate of 2500 is one in four.
 */
import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FishingEscapeLO extends Table('color', {
  color: int,
  /** Ten-thousandths. */
  rate: int,
}) {}
