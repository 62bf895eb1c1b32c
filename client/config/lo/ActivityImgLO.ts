/*
 * Pictures and texts under an id; only the langText columns are translated, while `des` comes out
 * as written.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ActivityImgLO extends Table('id', {
  id: int,
  img_icon: string,
  img_title: string,
  img_bg: string,
  img_item: string,
  des: string,
  priority: int,
  inList: int,
  entrance: int,
  des_title: langText,
  des_banner: langText,
}) {}
