/** When a passive skill is looked at. */
export enum Moment {
  BattleStart,
  RoundStart,
  RoundEnd,
  BeforeAction,
  AfterNormalSkill,
  AfterAngerSkill,
  /** Its owner has hit somebody, has been hit, has parried a blow. */
  Hit,
  Struck,
  Parried,
  /** Its owner has healed somebody, has been healed. */
  Healed,
  WasHealed,
  /** Its owner was stunned, silenced or otherwise held. */
  Controlled,
  Fallen,
  AllyFallen,
}
