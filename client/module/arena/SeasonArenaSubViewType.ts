/** The tabs of the arena. */
export enum SeasonArenaSubViewType {
  LocalArena,
  ServerArena,
}
