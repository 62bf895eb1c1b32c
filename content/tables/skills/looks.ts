import type { Look } from '#content/tables/skills/sketch';

/** What magic is made of; each has its own colours and flakes. */
export type Element =
  | 'fire' | 'ice' | 'water' | 'wind' | 'leaf' | 'light' | 'shadow' | 'poison' | 'spark' | 'rock' | 'ink' | 'love' | 'sound' | 'sand';

/** He runs up to whom he hits. */
const near = (strike: string, weight = 1): Look => ({ go: 'run', strike, weight });

export const claws = near('claws');
export const bites = near('bite');
export const slashes = near('slash');
export const punches = near('punch');
export const stabs = near('stab');
export const pecks = near('peck');
export const butts = near('butt', 2);
export const slams = near('slam', 2);
export const lashes = near('lash');
export const pinches = near('pinch');

/** Hits on the head with a thing of the picture set. */
export const bonks = (thing: string): Look => ({ go: 'run', strike: `bonk_${thing}`, weight: 2 });

// Another way to get there: `leaping(claws)`.
export const leaping = (look: Look): Look => ({ ...look, go: 'leap', weight: 2 });
export const charging = (look: Look): Look => ({ ...look, go: 'charge', weight: 2 });
export const sneaking = (look: Look): Look => ({ ...look, go: 'sneak' });

/** A thing of the picture set, in a bow. */
export const throws = (thing: string): Look => ({ strike: 'splat', bullet: thing, bow: 110 });
export const shoots = (element: Element): Look => ({ strike: element, bullet: element });
/** Something falls on each whom it hits. */
export const rains = (what: string, strike = 'splat'): Look => ({ strike, bullet: what, falls: true });
/** Comes up under each whom it hits, or down on it. */
export const casts = (element: Element): Look => ({ strike: element });
/** One thing for all whom it hits. */
export const sweeps = (element: Element): Look => ({ strike: element, over: `wave_${element}`, weight: 2 });
