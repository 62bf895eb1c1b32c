import type { ElementName } from '#content/art/effects/skills/flakes';
import type { Look } from '#content/tables/skills/sketch';

// He runs up to whom he hits.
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
/** With a thing of the picture set, on the head: `bonks('hammer')`. */
export const bonks = (thing: string): Look => near(`bonk_${thing}`, 2);
/** With magic: `touches('ink')`. */
export const touches = (element: ElementName): Look => near(element);

// Other ways to get there: `leaping(claws)`.
export const leaping = (look: Look): Look => ({ ...look, go: 'leap', weight: 2 });
export const diving = (look: Look): Look => ({ ...look, go: 'dive', weight: 2 });
export const charging = (look: Look): Look => ({ ...look, go: 'charge', weight: 2 });
/** Out of the shadow, behind whom he hits. */
export const sneaking = (look: Look): Look => ({ ...look, go: 'sneak' });
/** Throws them into the air. */
export const upwards = (look: Look): Look => ({ ...look, up: true, weight: 2 });

// He stays where he is.
export const throws = (thing: string, strike = 'splat'): Look => ({ strike, bullet: thing, bow: 110 });
/** Help that comes flying. */
export const brings = (thing: string, strike = 'cure'): Look => throws(thing, strike);
/** Falls on each whom it reaches. */
export const rains = (thing: string, strike = 'splat'): Look => ({ strike, bullet: thing, falls: true });
export const shoots = (element: ElementName): Look => ({ strike: element, bullet: element });
export const beams = (element: ElementName): Look => ({ strike: element, bullet: `beam_${element}` });
/** Appears where its targets stand. */
export const casts = (element: ElementName): Look => ({ strike: element });
/** Sprouts all around: `grows('tulip')`. */
export const grows = (thing: string): Look => ({ strike: `grow_${thing}` });
/** The ground trembles under everybody. */
export const stomps: Look = { strike: 'slam', weight: 3 };

// One thing for all of them together: a wall that rolls over them, a breath, a cloud.
const over = (form: string) => (element: ElementName): Look => ({ strike: element, over: `${form}_${element}`, weight: 2 });
export const sweeps = over('wave');
export const breathes = over('breath');
export const pours = over('storm');
