import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import type { BattleData } from '#client/rules/battle/BattleData';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import type { BattleTeamData } from '#client/rules/battle/BattleTeamData';

export enum BattleWidgetEvents {
  LifeChanged = 0,
  Die = 1,
}

export type BlowLook = { readonly crit: boolean; readonly miss: boolean };

/** Something around the fighters that follows the battle. */
export abstract class BattleBaseWidget<Data = any> extends BaseComponent<Data> {
  /** How fast the battle plays. */
  timeScale = 1;
  entities: readonly BattleEntityData[] = [];

  /** It serves a battle from now on, and stops to. */
  onEnter(): void {}
  onExit(): void {}
  onBattleEnd(): void {}
  /** A number is shown: negative for damage. */
  onDamaged(
    _sourceId: number,
    _entityId: number,
    _effectId: number,
    _skillId: number,
    _value: number,
    _look: BlowLook,
    _isLast: boolean,
  ): void {}
  onBattleDataChanged(_data: BattleData): void {}
  onTeamsChanged(_teams: readonly BattleTeamData[]): void {}
  /** Life, buffs or the list of fighters have changed. */
  onEntitiesDataChanged(): void {}
  onEntityDie(_entity: BattleEntityData): void {}
  clear(): void {}
}
