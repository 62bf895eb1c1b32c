export enum BattleFormationModuleEventType {
  /** A saved team has changed. */
  TeamInfoUpdate,
  /** Which team a game mode fights with has changed. */
  ModuleTeamInfoUpdate,
  /** The formation board is to draw its heroes again. */
  RefreshModels,
}

export enum HeroPutOnType {
  Normal = 0,
  /** The hero shows the growth of another one. */
  MapPutOn = 1,
}
