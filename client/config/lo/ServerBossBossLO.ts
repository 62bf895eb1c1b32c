/*
 * Bosses of the server with up to six enemies, each in its own text column. The backgrounds for
 * the battle and for outside it are separate.
 */
import { int, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ServerBossBossLO extends Table('code', {
  code: int,
  creep1: string,
  creep2: string,
  creep3: string,
  creep4: string,
  creep5: string,
  creep6: string,
  positionType: int,
  bossAvatar: string,
  ext_background: string,
  battle_background: string,
}) {}
