/*
 * Declares one row for each section, keyed by it, with attribute pairs, a level limit, costs and a
 * skill.
 */
import { int, json, rewardList } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

export class SummonerUpSectionLO extends Table('section', {
  section: int,
  attr: json<AttrPair[]>(),
  maxLevel: int,
  /** To the next section. */
  costs: rewardList,
  skill: int,
}) {}
