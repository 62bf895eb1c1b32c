export enum EHeroEventType {
  /** The owned heroes, or what they are, have changed. */
  HeroListUpdate,
  /** Who stands in the main formation has changed, or what these heroes are. */
  OnFormationHeroInfoUpdate,
}
