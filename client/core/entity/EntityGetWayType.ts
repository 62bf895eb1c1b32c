/** How the player learns that something is short. */
export enum EntityGetWayType {
  /** A floating message. */
  Text,
  /** A panel that lists where it can be obtained. */
  Panel,
}
