import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class HeroHandbookLO extends Table('subType', {
  subType: int,
  /** The first star stage of the family. */
  code: int,
  /** He comes to town when the player gets to this section of the campaign: no luck brings him earlier. */
  section: int,
}) {}
