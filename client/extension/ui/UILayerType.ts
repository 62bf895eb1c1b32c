/** The layers of the screen, the lowest first. */
export enum UILayerType {
  /** The main screens that slide sideways. */
  FullScreen,
  /** The bottom menu. */
  Menu,
  /** Ordinary screens and panels. */
  View,
  /** Help and dialogs over a panel. */
  Tooltip,
  /** Guide, story and the large mini game. */
  ExtGame,
  /** Reconnecting and floating messages. */
  Post,
  /** What stands beside the game on a wide screen, and the power-save cover. */
  SideCover,
  GM,
}

/** Panels that are shown one at a time. */
export enum ExclusiveGroup {
  Group1,
}
