import { group } from '#content/art/draw/shapes';
import { MOODS, MOUTHS, type Face } from '#content/art/figures/Face';
import type { Figure, Joint, Limb } from '#content/art/figures/Figure';
import { layers, type Layer } from '#content/art/figures/layers';
import { IMPACT, SHADOW, SWING } from '#content/art/models/lights';
import type { Bone, Part, Rig, Slot } from '#content/art/models/Part';

/** What each joint hangs on; the trunk leans around the hips, legs stay below them. */
const ABOVE: Partial<Record<Joint, string>> = {
  weapon: 'armF',
  second: 'armB',
  legF: 'body',
  legB: 'body',
  stepF: 'body',
  stepB: 'body',
  wheel: 'body',
  ground: 'body',
};

/** The first of several joints of a kind bears its plain name, the others are counted from 2. */
function names(limbs: Limb[]): string[] {
  const places = new Map<string, string[]>();
  return limbs.map(({ bone, x, y, turn = 0 }) => {
    if (bone === 'trunk') return bone;
    const known = places.get(bone) ?? [];
    places.set(bone, known);
    const place = [x, y, turn].join();
    if (!known.includes(place)) known.push(place);
    const count = known.indexOf(place) + 1;
    return count > 1 ? bone + count : bone;
  });
}

/** Where the body leans: at the hips on two legs, at the ground without, in the middle while it flies. */
const LEANS: Record<Figure['moves'], number> = { slash: -25, bash: -25, shoot: -25, cast: -25, body: -6 };
const AIRBORNE = -60;

/** Where things hang on those who lack the limb. */
const STAND_INS: Bone[] = [
  { name: 'head', parent: 'trunk', x: 2, y: -46 },
  { name: 'armF', parent: 'trunk', x: 24, y: -34 },
  { name: 'weapon', parent: 'armF', x: 0, y: 25 },
];

/** Who winks or laughs in pictures keeps his eyes open while he stands about: else nobody sees him blink. */
const awake = ({ mood, mouth }: Face): Face => ({ mood: mood === 'wink' || mood === 'happy' ? 'calm' : mood, mouth });

export function figureRig(portrayed: Figure): Rig {
  const figure = { ...portrayed, face: awake(portrayed.face) };
  const { size, moves, flies } = figure;
  const limbs = figure.limbs(figure.face);
  const hips = (flies ? AIRBORNE : LEANS[moves]) * size;
  const bones: Bone[] = [
    { name: 'shadow', x: 0, y: 0 },
    { name: 'body', x: 0, y: hips },
    { name: 'trunk', parent: 'body', x: 0, y: 0 },
    { name: 'swing', parent: 'body', x: 36 * size, y: -32 * size },
    { name: 'impact', parent: 'body', x: 22 * size, y: -50 * size },
  ];
  const slots: Slot[] = [];
  const named = names(limbs);
  limbs.forEach((limb, i) => {
    const name = named[i]!;
    if (!bones.some((bone) => bone.name === name)) bones.push(jointOf(limb, name, limbs, named, hips, size));
    const at = limb.bone === 'trunk' ? { x: limb.x * size, y: limb.y * size - hips, turn: limb.turn } : {};
    const fit = ({ body }: Layer): Part => {
      const { scale = 1, scaleX, scaleY } = limb;
      return { body: group(body, { ...at, scale: scale * size, scaleX, scaleY }) };
    };
    layers(limb.body).forEach((layer, place) => {
      const slot: Slot = { name: layer.part ?? `${name}.${i}${place || ''}`, bone: name, part: fit(layer) };
      slots.push(layer.part ? { ...slot, variants: variants(figure, i, layer.part, fit) } : slot);
    });
  });
  bones.push(...STAND_INS.filter(({ name }) => !bones.some((bone) => bone.name === name)));
  return {
    build: `figure_${moves}${flies ? '_air' : ''}`,
    bones,
    slots: [
      { name: 'shadow', bone: 'shadow', part: SHADOW },
      ...slots,
      { name: 'swing', bone: 'swing', part: SWING, hidden: true },
      { name: 'impact', bone: 'impact', part: IMPACT, hidden: true },
    ],
    width: 110 * size,
    height: 150 * size,
  };
}

function jointOf({ bone, x, y, turn }: Limb, name: string, limbs: Limb[], named: string[], hips: number, size: number): Bone {
  const parent = ABOVE[bone] ?? 'trunk';
  const above = parent.startsWith('arm') ? limbs[named.indexOf(parent)] : undefined;
  const [left, top] = above ? [above.x, above.y] : [0, hips / size];
  return { name, parent, x: (x - left) * size, y: (y - top) * size, ...(turn && { angle: turn }) };
}

/** How the eyes or the mouth of a limb look in every state that movements ask for. */
function variants(figure: Figure, limb: number, part: 'eyes' | 'mouth', fit: (layer: Layer) => Part): Record<string, Part> {
  const faces: [string, Face][] =
    part === 'eyes'
      ? MOODS.map((mood) => [mood, { ...figure.face, mood }])
      : MOUTHS.map((mouth) => [mouth, { ...figure.face, mouth }]);
  return Object.fromEntries(
    faces.map(([name, face]) => {
      const layer = layers(figure.limbs(face)[limb]!.body).find((one) => one.part === part);
      return [name, fit(layer ?? { part, body: '' })];
    }),
  );
}
