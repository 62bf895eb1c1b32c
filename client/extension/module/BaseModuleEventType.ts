/**
 * Defines the single event key `Update`, whose numeric value is 0.
 */
export enum BaseModuleEventType {
  Update,
}
