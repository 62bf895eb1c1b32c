/** How a step leads to its target. */
export enum GuideType {
  /** Only the target can be touched, for a while. */
  Lead = 1,
  /** It shows the way, and the whole screen stays free. */
  Hint = 2,
  /** The same over a battle, in which every touch is a blow. */
  Attack = 3,
}
