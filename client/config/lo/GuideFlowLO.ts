import { int, intList, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuideFlowLO extends Table('id', {
  id: int,
  /** While it holds, the flow may lead the player. */
  condition: string,
  /** Where it holds, the player has nothing more to learn here. Empty: the last step ends the flow. */
  finish: string,
  steps: intList,
}) {}
