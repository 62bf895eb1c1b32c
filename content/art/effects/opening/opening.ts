import { lastLamp } from '#content/art/effects/opening/lastLamp';
import { theft } from '#content/art/effects/opening/theft';
import { town } from '#content/art/effects/opening/town';
import type { Model } from '#content/art/models/Model';

const SHOTS: Record<string, (name: string) => Model> = { kaichang01: town, kaichang02: theft, kaichang03: lastLamp };

/** How the story begins. Captions appear on the bones `a` and `b`; their texts stand in `content/tables/story/opening.ts`. */
export const opening = (name: string): Model => (SHOTS[name] ?? town)(name);
