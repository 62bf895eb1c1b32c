/** Each event carries the touch. */
export enum BtnEventType {
  OnTouchStart,
  /** The finger was lifted, on the button or elsewhere. */
  OnTouchEnd,
  OnTouchTap,
  /** The touch was taken away while it was beside the button. */
  OnTouchReleaseOutSide,
}
