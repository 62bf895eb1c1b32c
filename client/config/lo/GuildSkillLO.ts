/*
 * Guild skills by id, with the guild level, costs and attributes that go with them. `name` is a
 * translated text, while `desc`, `condition` and `attrAdd` are plain strings.
 */
import { int, langText, rewardList, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuildSkillLO extends Table('id', {
  id: int,
  type: int,
  condition: string,
  guildLevel: int,
  level: int,
  desc: string,
  costs: rewardList,
  attrAdd: string,
  icon: string,
  name: langText,
  professionType: int,
  zoneBossUnlock: int,
}) {}
