import { int, intList, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class DailyFortressChapterLO extends Table('id', {
  id: int,
  name: langText,
  weekNumL: intList,
  stages: intList,
  background: string,
}) {}
