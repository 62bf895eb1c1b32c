/** 1 and 2 are the front, the others stand behind. */
export const FORMATION_PLACES = 5;
export const FRONT_PLACES = 2;
/** Besides the main formation. */
export const SAVED_TEAMS = 5;
