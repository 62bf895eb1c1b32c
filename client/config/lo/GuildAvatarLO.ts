/*
 * Guild avatars with their texts; `condition` may be null, so check it before reading its numbers.
 */
import { int, json, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuildAvatarLO extends Table('id', {
  id: int,
  avatar: string,
  avatar_name: langText,
  condition: json<number[] | null>(),
  desc: langText,
}) {}
