import { int, intList, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuideFlowLO extends Table('id', {
  id: int,
  condition: string,
  steps: intList,
  nextId: int,
}) {}
