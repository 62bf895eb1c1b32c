export enum ShopModuleEventType {
  /** How the player stands with a shop has arrived. */
  SHOP_INFO_UPDATE,
}
