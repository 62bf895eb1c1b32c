/*
 * Rows give a slot's section its name, look, level cap and price of the next one. Slot 3 at
 * section 2 has id 302, so sections must stay below 100.
 */
import { int, json, langText, string } from '#client/config/columns';
import type { RewardTriple } from '#client/config/RewardList';
import { Table } from '#client/config/Table';

export class EquipUpsectionCostsLO extends Table('id', {
  /** Slot × 100 + section. */
  id: int,
  code: int,
  section: int,
  name: langText,
  icon: string,
  color: int,
  maxLevel: int,
  /** To the next section. */
  cost: json<RewardTriple[]>(),
}) {}
