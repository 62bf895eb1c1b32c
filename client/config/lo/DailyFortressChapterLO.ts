import { int, intList, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class DailyFortressChapterLO extends Table('id', {
  id: int,
  name: langText,
  /** Monday 1 to Sunday 7. */
  weekNumL: intList,
  /** Whose heroes are at home there. */
  race: int,
  stages: intList,
  background: string,
}) {}
