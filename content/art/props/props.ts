/*
 * Turns the name of a prop into its picture. propOf splits the name, takes the first word as the
 * key into PROPS and hands on the rest, still as text, to that entry, which makes numbers and
 * flags of them for the drawing function. NAMED_PROPS sends a fixed list of names through the same
 * propOf while the module loads, so an error in one of them already stops the import.
 */
import type { Picture } from '#content/art/draw/Picture';
import { MATERIALS, sheetOf, type MaterialName } from '#content/art/props/materials';
import { idler } from '#content/art/props/idlers';
import { chalk, handcar, moon, parcel, podium, rail, strip } from '#content/art/props/people';
import { photo } from '#content/art/props/photos';
import { talk } from '#content/art/props/talk';
import { stamper } from '#content/art/props/stamper';
import { awning, counter, curtain, lamp, rope, sign, steps, table, windowOf } from '#content/art/props/street';
import { QUALITIES } from '#content/art/ui/palette';

/** Props by their names below `resources/ui/props/`: kind, colour or who, then sizes, all parted by `-`. */
const PROPS: Record<string, (words: string[]) => Picture> = {
  awning: ([color, stripes]) => awning(color!, Number(stripes)),
  curtain: ([color, width, height, open]) => curtain(color!, Number(width), Number(height), Number(open)),
  window: ([state, hidden]) => windowOf(state!, hidden),
  table: ([width]) => table(Number(width)),
  steps: ([width, count]) => steps(Number(width), Number(count)),
  counter: ([width]) => counter(Number(width)),
  rope: ([width, sag]) => rope(Number(width), Number(sag)),
  lamp: ([color]) => lamp(color!),
  sign: ([manner]) => sign(manner === 'stands'),
  podium: ([make, width, floors]) => podium(make!, Number(width), Number(floors)),
  parcel: ([quality, state]) => parcel(Number(quality), state),
  rail: ([width, state]) => rail(Number(width), state === 'lit'),
  handcar: () => handcar,
  stamper: () => stamper,
  strip: ([width, height]) => strip(Number(width), Number(height)),
  moon: ([phase]) => moon(Number(phase)),
  // Joined again, because the name of a thing may itself contain a hyphen at which propOf has
  // split it.
  chalk: (words) => chalk(words.join('-')),
  idler: ([who, ...beside]) => idler(who!, beside.join('-')),
  photo: ([mount, side]) => photo(mount!, side === 'front'),
  talk: ([kind]) => talk(kind!),
  // Missing sizes become 0, for which sheetOf gives the small sheet that stretches.
  sheet: ([name, width, height]) => sheetOf(name as MaterialName, Number(width ?? 0), Number(height ?? 0)),
};

/**
 * parcel-2-open gives the kind parcel and the words 2 and open, hence parcel(2, 'open'). For
 * parcel-2 the state is undefined, so the default of parcel applies. An unknown kind throws with
 * the full name.
 */
export function propOf(name: string): Picture {
  const [kind, ...words] = name.split('-');
  const draw = PROPS[kind!];
  if (!draw) throw new Error(`there is no prop "${name}"`);
  return draw(words);
}

/** Those that screens exchange while they are open. */
export const NAMED_PROPS = Object.fromEntries(
  [
    ...['red', 'yellow', 'pink', 'off'].map((color) => `lamp-${color}`), ...['lit', 'dark', 'shut'].map((state) => `window-${state}`),
    ...Object.keys(MATERIALS).map((name) => `sheet-${name}`), ...Array.from({ length: 9 }, (_, phase) => `moon-${phase}`),
    ...QUALITIES.flatMap((_, quality) => ['', '-ready', '-open'].map((state) => `parcel-${quality}${state}`)),
  ]
    .map((name) => [`resources/ui/props/${name}`, propOf(name)]),
);
