import type { SoldierEntity } from '#client/module/guildWar/battle/SoldierEntity';
import {
  SoldierFightEndState,
  SoldierFightingState,
  SoldierOverState,
  SoldierWaitingState,
  type BaseSoldierState,
} from '#client/module/guildWar/battle/soldierStates';
import type { GuildWarBattleStatus } from '#client/module/guildWar/GuildWarType';

/** Takes a soldier from one status to the next. */
export class SoldierFSM {
  readonly #states = [new SoldierWaitingState(), new SoldierFightingState(), new SoldierFightEndState(), new SoldierOverState()];
  #current: BaseSoldierState | null = null;

  constructor(private readonly entity: SoldierEntity) {}

  enter(status: GuildWarBattleStatus): void {
    this.#current?.exit();
    this.#current = this.#states.find((state) => state.getStateEnum() === status)!;
    this.#current.enter(this.entity);
  }

  dispose(): void {
    for (const state of this.#states) state.dispose();
    this.#current = null;
  }
}
