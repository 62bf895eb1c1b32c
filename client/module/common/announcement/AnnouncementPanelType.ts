/** Who announces. */
export enum AnnouncementPanelType {
  /** The operators, around the login. */
  Channel,
  /** The makers of the game, in the game. */
  Game,
}
