export enum ChampionModuleEventType {
  ChampionInfoUpdate,
  /** The tower is finished and its box open: the next one waits. */
  ShowNextTower,
}
