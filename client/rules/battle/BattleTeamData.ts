import type { EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';

export type PlayerCard = { playerId: number; name: string; avatar: string; level: number };

/** A side of the scene. */
export class BattleTeamData {
  playerId = 0;
  name = '';
  /** Path of the head picture. */
  avatar = '';
  /** Name of the head picture, for `ResPathUtils.getShuzhiPath`. */
  avatar2 = '';
  camp: EBattleSide_Battle_Enum | null = null;
  isLeft = true;
  level = 0;
  fightCap = 0;
  sumHp = 0;
  sumMaxHp = 0;
  sumAnger = 0;
  sumMaxAnger = 0;

  initWidthPlayerInfo({ playerId, name, avatar, level }: PlayerCard): void {
    Object.assign(this, { playerId, name, avatar, level });
  }
}
