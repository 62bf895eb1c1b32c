/** Where an effect lies on the stage. */
export enum EffectLayerBtType {
  /** On the ground, below all fighters. */
  Bottom,
  /** Among the fighters. */
  Objs,
  /** Over all of them. */
  Top,
  /** Over life bars and numbers too, in the middle of the screen: banners. */
  Msg,
}
