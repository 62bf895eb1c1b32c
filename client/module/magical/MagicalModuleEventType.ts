export enum MagicalModuleEventType {
  MagicalListUpdate,
  HeroMagicalListUpdate,
  MagicalItemListUpdate,
  MagicStarHandBookPoint,
}
