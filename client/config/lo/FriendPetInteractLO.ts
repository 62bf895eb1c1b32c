/*
 * Translated names and descriptions, with an icon, for what one can do with a friend's pet.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FriendPetInteractLO extends Table('id', {
  id: int,
  name: langText,
  icon: string,
  desc: langText,
}) {}
