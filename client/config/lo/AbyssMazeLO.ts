import { int, intList, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Floors of the maze. `events`: what can lie there, see `AbyssMazeEventLO`. */
export class AbyssMazeLO extends Table('id', {
  id: int,
  name: langText,
  events: intList,
}) {}
