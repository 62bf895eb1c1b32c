import { int, intList, json, long, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** The sections of the campaign. */
export class HangUpLO extends Table('id', {
  id: int,
  chapterID: int,
  /** `HangUpCreepLO` codes */
  round: intList,
  /** 0 = the tap attacker fights alone. */
  sectionType: int,
  passRewards: rewardList,
  /** Idle income of an hour. */
  hangUpRewards: rewardList,
  /** One is drawn for every half an hour. */
  drops: json<[type: number, code: number, num: number, weight: number][] | null>(),
  fightCapacity: long,
}) {}
