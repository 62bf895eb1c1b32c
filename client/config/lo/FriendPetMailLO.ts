/*
 * Mail texts about friends' pets by code, sorted by type and result. Three descriptions stand
 * beside three text columns numbered the same way.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FriendPetMailLO extends Table('code', {
  code: int,
  type: int,
  result: int,
  title: langText,
  desc1: langText,
  desc2: langText,
  desc3: langText,
  array1: string,
  array2: string,
  array3: string,
}) {}
