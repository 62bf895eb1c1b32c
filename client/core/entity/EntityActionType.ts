/** What a tap on an item icon does. */
export enum EntityActionType {
  Detial,
}
