/*
 * Declares the table of destiny nodes, keyed by id, in which a null desSkill tells an attribute
 * node from one with skills.
 */
import { int, json, rewardList, string } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

export class SummonerDestinyLO extends Table('id', {
  id: int,
  /** Null for an attribute node. */
  desSkill: json<number[] | null>(),
  baseAttr: json<AttrPair[]>(),
  icon: string,
  costs: rewardList,
}) {}
