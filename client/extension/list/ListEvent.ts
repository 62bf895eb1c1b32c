/** Node events of lists. */
export enum ListEvent {
  /** An item raises it on its node with its `index` and the selected state it asks for; the list's node passes it on. */
  ListItemTouched = 'ListItemTouched',
}
