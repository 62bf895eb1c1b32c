/**
 * Separates the one start of a long touch from the repeats dispatched after it.
 */
export enum LongTouchEventType {
  OnLongTouchStart,
  OnTouching,
}
