/** What `UIMgr` tells; the first value is the view's class name. */
export enum UIEventType {
  Open,
  Close,
  OpenAnimationDone,
  /** A main screen has slid in. */
  TweenPlayDone,
  /** It was asked for, and couldn't be loaded. */
  Failed,
}
