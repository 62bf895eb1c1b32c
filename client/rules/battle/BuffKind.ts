import type { EBuffType_Battle_Enum, ESkillActionType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleAIBuffData } from '#client/rules/battle/BattleAIBuffData';
import type { Fighter } from '#client/rules/battle/Fighter';

/** A blow on its way: buffs of both sides may change its amount. */
export type Blow = {
  readonly attacker: Fighter;
  readonly target: Fighter;
  readonly action: ESkillActionType_Battle_Enum;
  amount: number;
};

/** How a kind of buff behaves. Everything is optional: a kind says only what is special about it. */
export type BuffKind = {
  /** Enemies lay it on: cures take it off, immunity keeps it away. */
  readonly harmful?: boolean;
  /** `BattleAIEntityStatusFlag` bits: what its bearer can't do. */
  readonly status?: number;
  /** What it takes off blows before they reach life. */
  readonly shield?: (buff: BattleAIBuffData) => number;
  /** Saves its bearer's last point of life, once. */
  readonly keepsAlive?: boolean;
  /** Keeps harmful buffs away. */
  readonly wards?: boolean;
  /** Enemies can't aim at its bearer while somebody else stands. */
  readonly hides?: boolean;
  /** Its bearer attacks whoever laid it, or takes its own side for the enemy. */
  readonly taunts?: boolean;
  readonly charms?: boolean;
  /** Happens at once and doesn't stay. */
  readonly now?: (buff: BattleAIBuffData) => unknown;
  /** Each time it is laid on its bearer; `end` comes once. */
  readonly begin?: (buff: BattleAIBuffData) => unknown;
  readonly end?: (buff: BattleAIBuffData) => unknown;
  /** After its bearer's action. */
  readonly roundEnd?: (buff: BattleAIBuffData) => unknown;
  /** Its bearer strikes, is about to be struck, was struck and lost something. */
  readonly striking?: (buff: BattleAIBuffData, blow: Blow) => unknown;
  readonly defending?: (buff: BattleAIBuffData, blow: Blow) => unknown;
  readonly struck?: (buff: BattleAIBuffData, attacker: Fighter, lost: number) => unknown;
  /** Its bearer stands up again with a share of its life. */
  readonly rebirth?: boolean;
};

export type BuffKinds = Partial<Record<EBuffType_Battle_Enum, BuffKind>>;
