/** What the stage tells the driver of its battle, on the driver's node. */
export enum BattleStateEvents {
  /** Everybody stands at his place. */
  Ready = 'BattleReady',
  Start = 'BattleStart',
  /** Everything that has happened was seen. */
  End = 'BattleEnd',
  /** Climbs from the stage to the screen: the side that has won. */
  Won = 'BattleWon',
}
