import type { EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import {
  BATTLE_ENTITY_POS,
  BATTLE_ENTITY_POS_CANYON,
  BATTLE_ENTITY_POS_HANGUP,
  BATTLE_ENTITY_POS_HANGUP_BOSS,
  BATTLE_TORCH_ENTITY_POS,
  BattleCampPosType,
  BattlePosConfigType,
  type ScenePosition,
} from '#client/rules/battle/BattleClientDef';

/** Summoned fighters have tags of their own, so that they take a place from nobody. */
const CALLED_TAGS = 20;
/** How far a summoned fighter stands before its caller. */
const CALLED_STEP = { x: 70, y: -25 };
const TORCH_TAGS = [97, 99];
const LAST_OF_FRONT = 2;
const LAST_OF_SECOND_ROW = 5;

const LAYOUTS = {
  [BattlePosConfigType.Normal]: BATTLE_ENTITY_POS,
  [BattlePosConfigType.Hangup]: BATTLE_ENTITY_POS_HANGUP,
  [BattlePosConfigType.HangupBoss]: BATTLE_ENTITY_POS_HANGUP_BOSS,
  [BattlePosConfigType.Canyon]: BATTLE_ENTITY_POS_CANYON,
};

export function campOf(entityId: number): EBattleSide_Battle_Enum {
  return Math.floor(entityId / 1000);
}

/** A `DirectionType`: who stands on the left looks ahead. */
export function directionOf(side: BattleCampPosType): 1 | -1 {
  return side === BattleCampPosType.Left ? 1 : -1;
}

export function positionTag(entityId: number): number {
  return entityId % 100;
}

/** The id of the fighter whom this one can call. */
export function calledId(callerId: number): number {
  return callerId + CALLED_TAGS;
}

/** 0 is the front. */
export function rowOf(entityId: number): number {
  const place = positionTag(entityId) % CALLED_TAGS;
  return place <= LAST_OF_FRONT ? 0 : place <= LAST_OF_SECOND_ROW ? 1 : 2;
}

/** Where a combatant stands. It follows the side on which it is drawn, not the side of its id. */
export function scenePosition(entityId: number, layout: BattlePosConfigType, side: BattleCampPosType): ScenePosition {
  const tag = positionTag(entityId);
  const isTorch = TORCH_TAGS.includes(tag);
  const isCalled = !isTorch && tag > CALLED_TAGS && tag <= 2 * CALLED_TAGS;
  const table = isTorch ? BATTLE_TORCH_ENTITY_POS : LAYOUTS[layout];
  const digit = side === BattleCampPosType.Left ? 1 : 2;
  const [x, y] = table[Number(`${digit}${isCalled ? tag - CALLED_TAGS : tag}`)] ?? [0, 0];
  if (!isCalled) return { x, y, z: 0 };
  return { x: x + CALLED_STEP.x * directionOf(side), y: y + CALLED_STEP.y, z: 0 };
}
