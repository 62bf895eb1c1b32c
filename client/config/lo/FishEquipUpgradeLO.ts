/*
 * Lists fishing equipment level by level, with attributes, costs and a task that unlocks. There is
 * no key column, as a code can come back with another level.
 */
import { int, json, langText } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RewardTriple } from '#client/config/RewardList';
import { ListTable } from '#client/config/Table';

export class FishEquipUpgradeLO extends ListTable({
  code: int,
  level: int,
  name: langText,
  color: int,
  attr: json<AttrPair[]>(),
  unlockTask: int,
  costs: json<RewardTriple[]>(),
}) {}
