export enum SummonerModuleEventType {
  SummonerInfoUpdate,
  /** Of `SummonerSkinModule`, like the next one. */
  SummonerSkinActive,
  SummonerSkinPutOn,
}
