import { BulletFaceTargetBtType } from '#client/core/behavior_tree/enums';
import { BaseActionBtNodeVo, ConditionBtNodeVo } from '#client/core/behavior_tree/records';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { EffectLayerBtType } from '#client/rules/battle/EffectLayerBtType';

/** In design units; x points to where its owner looks. */
type Offset = { x: number; y: number };

/** The middle of a fighter, from its feet. */
export const CHEST: Offset = { x: 0, y: 55 };

@RefClass
export class EntityStartBtNodeVo extends BaseActionBtNodeVo {
  /** 0: whoever uses the skill. */
  entityID = 0;
}

@RefClass
export class EntityEndBtNodeVo extends BaseActionBtNodeVo {
  entityID = 0;
}

@RefClass
export class PlayActionBtNodeVo extends BaseActionBtNodeVo {
  Action = '';
  TimeScale = 1;
  IsReset = true;
  /** Seconds in which the former action passes into this one. */
  Mix = 0.05;
}

@RefClass
export class PlayYellSkillBtNodeVo extends BaseActionBtNodeVo {
  /** How long the banner stays. */
  Seconds = 1.3;
}

@RefClass
export class RecordHitBtNodeVo extends BaseActionBtNodeVo {
  IsRecord = false;
}

@RefClass
export class HasSkillEffectVo extends ConditionBtNodeVo {
  /** Effect ids, separated by commas. */
  skillEffect = '';
}

/** Goes up to those whom the skill hits. */
@RefClass
export class MoveToBtNodeVo extends BaseActionBtNodeVo {
  AffectId = 0;
  /** How far before them it stops; a negative one leads through them. */
  Gap = 110;
  /** Of a leap. */
  Height = 0;
}

/** Who leaves is still seen for a moment, in this action. */
@RefClass
export class LeaveGhostBtNodeVo extends BaseActionBtNodeVo {
  Action = '';
}

/** So many units a second. */
export const MOVE_BACK_SPEED = 1500;

@RefClass
export class MoveBackBtNodeVo extends BaseActionBtNodeVo {
  Speed = MOVE_BACK_SPEED;
}

export enum EffectPlaceBtType {
  Actor = 0,
  EachTarget = 1,
  /** Between all whom the skill hits. */
  AmongTargets = 2,
}

/** Shows an effect where somebody stands. */
@RefClass
export class EffectActionBtNodeVo extends BaseActionBtNodeVo {
  Effect = '';
  Place = EffectPlaceBtType.Actor;
  AffectId = 0;
  Layer = EffectLayerBtType.Top;
  EffectOffset = CHEST;
  Rotate = 0;
  Scale = 1;
  Sound = '';
  /** Strength of the camera's shaking, 0 for none. */
  Shake = 0;
}

/** The blows of a skill: each trigger hits, and shows the hit effect on whom it hits. */
@RefClass
export class BaseBulletBtNodeVo extends EffectActionBtNodeVo {
  /** False: only seen. */
  IsTriggerAffect = true;
  /** Seconds between two triggers. */
  TriggerInterval = 0.12;
  /** In so many triggers each result is shown. */
  Triggers = 1;
  /** A skill that repeats itself has a trigger for each result instead. */
  OneByOne = false;
  /** Seconds before anything happens. */
  Delay = 0;
  /** How far those hit are pushed back, and up. */
  HitBack = 0;
  HitFly = 0;
}

/** Something flies to those whom it hits. */
@RefClass
export class BulletLinearBtNodeVo extends BaseBulletBtNodeVo {
  Bullet = '';
  /** Seconds on its way. */
  FlyTime = 0.25;
  /** Height of its bow, 0 for a straight way. */
  Bow = 0;
  FaceTarget = BulletFaceTargetBtType.Self;
  LaunchSound = '';
  /** Where it begins, from the actor, or from the target where it falls from the sky. */
  Start: Offset = { x: 45, y: 60 };
  FromSky = false;
}
