/*
 * One translated text for each reason that ends a pet's work.
 */
import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FriendPetWorkEndLO extends Table('reason', {
  reason: int,
  desc: langText,
}) {}
