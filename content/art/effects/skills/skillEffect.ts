/*
 * Turns the name of an effect into a finished model. The name is split into kind, word and an
 * optional addition, the layers are looked up or built from these, and effectOf makes the model.
 */
import { hasThing } from '#content/art/draw/icons';
import { BLOWS } from '#content/art/effects/skills/blows';
import { field, type Form } from '#content/art/effects/skills/fields';
import type { ElementName } from '#content/art/effects/skills/flakes';
import { HELP } from '#content/art/effects/skills/help';
import { effectOf, type Layer } from '#content/art/effects/skills/layers';
import { beam, BOLTS, MAGIC } from '#content/art/effects/skills/magic';
import { STATES } from '#content/art/effects/skills/states';
import { bonk, cheer, MISSING, sign, SPLAT, sprouting, thrown } from '#content/art/effects/skills/things';
import type { Model } from '#content/art/models/Model';

/**
 * Where two spread tables share a word, the later one wins.
 */
const KNOWN: Record<string, Record<string, Layer[]>> = {
  strike: { ...BLOWS, ...MAGIC, ...HELP, splat: SPLAT },
  bullet: { ...BOLTS, ...MISSING },
  buff: STATES,
};

/** What needs another word: `strike_bonk_hammer`, `strike_wave_water`, `bullet_beam_fire`. */
const OF_SOMETHING: Record<string, (of: string) => Layer[]> = {
  bonk,
  grow: sprouting,
  sign,
  beam,
  ...Object.fromEntries(
    (['wave', 'breath', 'storm'] satisfies Form[]).map((form) => [form, (of: string) => field(form, of as ElementName)]),
  ),
};

/** Any thing of the picture set can fly and strike: `bullet_banana`, `strike_star-struck`. What lasts is called `buff_…`. */
export function skillEffect(name: string): Model {
  // The word ends at the next underscore, but the addition may hold more of them. A name that does
  // not fit leaves the kind undefined.
  const [, kind, what = '', of] = /^(bullet|strike|buff)_([^_]+)(?:_(.+))?$/.exec(name) ?? [];
  const known = of ? OF_SOMETHING[what]?.(of) : KNOWN[kind!]?.[what];
  // Only names without an addition fall back to the picture set.
  const layers = known ?? (hasThing(what) && !of ? (kind === 'bullet' ? thrown : cheer)(what) : null);
  if (!layers) throw new Error(`nobody knows what "${name}" looks like`);
  // Strikes play once; bullets and buffs repeat.
  return effectOf(name, layers, kind !== 'strike');
}
