import { int, json, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** The levels of a fish tank. */
export class FishingBoxUpgradeLO extends Table('level', {
  level: int,
  /** 0 at the top. */
  nextLevel: int,
  /** Ten-thousandths. */
  attributeBonuses: int,
  color: int,
  fishCfg: json<[type: number, slots: number][]>(),
  costs: rewardList,
}) {}
