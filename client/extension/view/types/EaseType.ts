/** The curves of the engine by the names that the screens use. */
export enum EaseType {
  Linear = 'linear',
  InQuad = 'quadIn',
  OutQuad = 'quadOut',
  InCubic = 'cubicIn',
  OutCubic = 'cubicOut',
  InCirc = 'circIn',
  OutCirc = 'circOut',
  OutSine = 'sineOut',
  OutBack = 'backOut',
  InOutBack = 'backInOut',
  OutBounce = 'bounceOut',
}
