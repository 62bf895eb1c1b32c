/*
 * Describes whom an effect reaches: a side, a way of searching it and a number of targets. Aims
 * without a choice are finished values, while the others are functions that still want the number,
 * so `enemies` is used bare and `anyEnemy(2)` is called.
 */
import { EHurtTargetType_Battle_Enum as Search, ETargetType_Battle_Enum as Side } from '#client/proxy/proto/BattleProto';
import { EVERYBODY, type Aim } from '#content/tables/skills/sketch';

type Aims = (count: number) => Aim;
/**
 * `weakestEnemy(2)` gives the enemy side, Search.MinLife and count 2.
 */
const search = (side: Side, how: Search): Aims => (count) => ({ side, search: how, count });

export const self: Aim = { side: Side.Self, search: EVERYBODY, count: 1 };
/** Whoever has set a passive skill off. */
export const opponent: Aim = { side: Side.Enemy, search: Search.Opponent, count: 1 };

/**
 * Count 0 sets no number, as EVERYBODY already takes the whole side.
 */
export const enemies: Aim = { side: Side.Enemy, search: EVERYBODY, count: 0 };
export const anyEnemy = search(Side.Enemy, Search.Random);
export const frontEnemy = search(Side.Enemy, Search.Front);
export const backEnemy = search(Side.Enemy, Search.Back);
export const weakestEnemy = search(Side.Enemy, Search.MinLife);
export const strongestEnemy = search(Side.Enemy, Search.MaxAtk);

export const allies: Aim = { side: Side.Own, search: EVERYBODY, count: 0 };
export const anyAlly = search(Side.Own, Search.Random);
export const frontAlly = search(Side.Own, Search.Front);
export const backAlly = search(Side.Own, Search.Back);
export const weakestAlly = search(Side.Own, Search.MinLife);
export const strongestAlly = search(Side.Own, Search.MaxAtk);
