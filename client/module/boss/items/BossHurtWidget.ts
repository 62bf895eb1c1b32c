import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BattleBaseWidget } from '#client/module/battle/widgets/BattleBaseWidget';
import { BossEventType } from '#client/module/boss/BossModule';
import { bossModuleOf } from '#client/module/boss/bossModuleOf';
import { EBattleSide_Battle_Enum as Side, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleData } from '#client/rules/battle/BattleData';
import { campOf } from '#client/rules/battle/positions';

/** Tells of every blow that a boss takes. */
@RefClass
export class BossHurtWidget extends BattleBaseWidget {
  #battleType: EBattleType_Battle_Enum | null = null;

  override onBattleDataChanged({ battleType }: BattleData): void {
    this.#battleType = battleType;
  }

  override onDamaged(_sourceId: number, entityId: number, _effectId: number, _skillId: number, value: number): void {
    if (value < 0 && campOf(entityId) === Side.EBattleSideDefence) bossModuleOf(this.#battleType!).dispatchEvent(BossEventType.Hurt, -value);
  }
}
