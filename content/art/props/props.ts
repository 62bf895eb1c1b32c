import type { Picture } from '#content/art/draw/Picture';
import { MATERIALS, sheetOf, type MaterialName } from '#content/art/props/materials';
import { awning, counter, curtain, lamp, rope, sign, steps, table, windowOf } from '#content/art/props/street';

/** Props by their names below `resources/ui/props/`: kind, colour or who, then sizes, all parted by `-`. */
const PROPS: Record<string, (words: string[]) => Picture> = {
  awning: ([color, stripes]) => awning(color!, Number(stripes)),
  curtain: ([color, width, height, open]) => curtain(color!, Number(width), Number(height), Number(open)),
  window: ([state]) => windowOf(state!),
  table: ([width]) => table(Number(width)),
  steps: ([width, count]) => steps(Number(width), Number(count)),
  counter: ([width]) => counter(Number(width)),
  rope: ([width, sag]) => rope(Number(width), Number(sag)),
  lamp: ([color]) => lamp(color!),
  sign: ([manner]) => sign(manner === 'stands'),
  sheet: ([name, width, height]) => sheetOf(name as MaterialName, Number(width ?? 0), Number(height ?? 0)),
};

export function propOf(name: string): Picture {
  const [kind, ...words] = name.split('-');
  const draw = PROPS[kind!];
  if (!draw) throw new Error(`there is no prop "${name}"`);
  return draw(words);
}

/** Those that screens exchange while they are open. */
export const NAMED_PROPS = Object.fromEntries(
  ['lamp-red', 'lamp-yellow', 'lamp-pink', 'lamp-off', 'window-lit', 'window-dark', 'window-shut', ...Object.keys(MATERIALS).map((name) => `sheet-${name}`)]
    .map((name) => [`resources/ui/props/${name}`, propOf(name)]),
);
