/*
 * Rows found by code; `firstReward` stays the text that the content gave, whereas `commonReward`
 * is decoded into a RewardList along with its row.
 */
import { int, langText, rewardList, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class DailyFortressStageLO extends Table('code', {
  code: int,
  firstReward: string,
  commonReward: rewardList,
  creep1: string,
  creep2: string,
  creep3: string,
  creep4: string,
  creep5: string,
  creep6: string,
  positionType: int,
  typeIcon: string,
  fightCapacity: int,
  stageName: langText,
  hangUpSystemId: int,
}) {}
