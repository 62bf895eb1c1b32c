import type { Dates } from '#client/rules/activityDates';

const week = (date: string, every = 28): Dates => ({ from: 'date', date, days: 7, every });

// Something is always about to begin or to end: four weeks, over and over.

/** Floats roll through the town. */
export const STREET_FESTIVAL = week('2026-01-05');
export const MARKET_WEEK = week('2026-01-19');

/** They take turns. */
export const BLESSING_WEEK = week('2026-01-05', 14);
export const ERRAND_WEEK = week('2026-01-12', 14);

/** Twelve moons after the last one, on the fifteenth day of the year. */
export const LANTERN_FESTIVAL: Dates = { from: 'date', date: '2026-03-01', days: 5, every: 354 };

/** Specials and group buying, and what pays for spending. */
export const BARGAIN_WEEK = week('2026-01-12', 14);
export const GROUP_WEEK = week('2026-01-05', 14);
export const BOUNTY_WEEK = week('2026-01-12');
export const TICKET_WEEK = week('2026-01-26');
