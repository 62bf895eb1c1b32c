/*
 * Keeps one object whose fields are overwritten in place: a reset copies the defaults of a fresh
 * instance over it, so holders of the reference see the change.
 */
import type { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattlePosConfigType } from '#client/rules/battle/BattleClientDef';

/** The state of the battle on the scene. */
export class BattleData {
  round = 0;
  maxRound = 0;
  uuid = '';
  battleType: EBattleType_Battle_Enum | null = null;
  posConfigType: BattlePosConfigType | null = null;
  boosName = '';
  bossIcon = '';
  bossTips = '';
  bgPath = '';

  set(other: BattleData): void {
    Object.assign(this, other);
  }

  reset(): void {
    this.set(new BattleData());
  }
}
