/*
 * One translated text for each type of pet record.
 */
import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FriendPetRecordLO extends Table('type', {
  type: int,
  desc: langText,
}) {}
