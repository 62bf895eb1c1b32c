export enum HeroTransformEventType {
  /** Records of heroes have changed. */
  UpdateTransformHeroInfo,
  /** The records of all heroes have come. */
  RequestHeroTransformInfo,
  /** The player looks at another hero. */
  ChooseTransformHero,
  /** A step is done, or a hero has left the cabin. */
  FinishTransformHero,
  /** Who is in the cabin is known. */
  GetCurTransformHeroInfo,
  /** The running break-through is done, or ends sooner. */
  TransformHeroInfoPush,
}
