import { int, json, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** A look: of a hero, an enemy, the summoner, or a skin. */
export class AvatarLO extends Table('code', {
  code: int,
  name: langText,
  avatar: string,
  isMulTex: int,
  /** Voice lines; one is drawn at random. */
  talks: json<string[] | null>(),
  avatar2: string,
  avatar3: string,
  desc: langText,
  model: string,
  /** In hundredths. */
  size: int,
  type: int,
  /** The item that flies out of a beaten enemy, 0 for none. */
  subtype: int,
  avatarFull: string,
  dermaColor: int,
  dermaPic: string,
}) {}
