export enum BagModuleEventType {
  Add,
  Remove,
  /** Some count has changed. */
  Update,
  /** The whole bag was read again. */
  Refresh,
  BagItemUseCheck,
  /** An item has been used; the server's reply. */
  UseBagItem,
  /** Something has been made of chips; the server's reply. */
  CompoundBagItem,
}
