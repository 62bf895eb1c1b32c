/**
 * Defines the single event key `ERROR`, whose numeric value is 0.
 */
export enum BaseProfilerEventType {
  ERROR,
}
