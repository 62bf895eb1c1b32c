export enum CrystalTowerEventType {
  InfoUpdate = 0,
  ClickSmallBox = 1,
  /** With the place of the stand that was hit. */
  ClickGrid = 2,
}
