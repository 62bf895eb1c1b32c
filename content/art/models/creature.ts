/*
 * Puts a character together from its role: a list of bones, the drawings that hang on them, and a
 * size. An upright one gets a body of costume parts with a head on top, while a whole one is a
 * single picture that serves as its trunk. The build returned with the rig is the key under which
 * the table of movements keeps what fits that skeleton. Slots are listed from back to front.
 */
import { thing } from '#content/art/draw/icons';
import { group } from '#content/art/draw/shapes';
import { arm, back, IMPACT, leg, shadow, SWING, trunk, type Trade } from '#content/art/models/costume';
import { face } from '#content/art/models/faces';
import { held } from '#content/art/models/grips';
import { cutHead } from '#content/art/models/heads';
import type { Bone, Part, Rig, Slot } from '#content/art/models/Part';

/** What a model is drawn from; the looks in the tables have this form. */
export interface Look {
  /**
   * Name of the picture, and also the key that decides about floating, lower heads, cut heads and
   * where a weapon is carried.
   */
  head: string;
  body: 'upright' | 'whole';
  /**
   * Colour of what the clothes leave bare: arms, hands, most legs and the neckline of plain
   * clothes.
   */
  coat: string;
  cloth: string;
  /**
   * With null the hand stays empty.
   */
  weapon: string | null;
}

/** How a character is put together; those of one build share their skeleton. */
export type Build = 'upright' | 'whole' | 'airborne';

export interface Role {
  look: Look;
  /**
   * Matters to upright characters only; a whole picture wears no clothes.
   */
  trade: Trade;
  /** Worn with special dresses. */
  hat?: string;
}

/** Everyone looks to the right. Most pictures look to the left and are mirrored; not those with writing or a right-hand view. */
const UNMIRRORED = new Set([
  'wind-face',
  'goblin',
  'money-mouth-face',
  'alarm-clock',
  'flying-saucer',
  'man-supervillain',
  'cloud-with-lightning',
]);
/**
 * Asked only for whole pictures: an eagle whose look says upright stands on legs like the rest.
 */
const AIRBORNE = new Set([
  'eagle',
  'bat',
  'phoenix-bird',
  'butterfly',
  'honeybee',
  'mosquito',
  'ghost',
  'jellyfish',
  'cloud-with-lightning',
  'flying-saucer',
  'wind-face',
  'new-moon-face',
  'eye',
  'dolphin',
  'shark',
  'blowfish',
  'squid',
  'dragon',
]);
/** Pictures that bring their own shoulders sit lower. */
const WITH_SHOULDERS = new Set(['man-vampire', 'man-supervillain', 'troll', 'ninja']);

/** Where those without hands carry what they fight with: in the mouth, between their feet, on their head or back. */
const CARRIED: Record<string, [x: number, y: number, size?: number]> = {
  'phoenix-bird': [14, -14, 46],
  peacock: [20, -86, 34],
  butterfly: [4, -10, 46],
  beetle: [34, -34, 46],
  crocodile: [38, -14, 40],
  snake: [-24, -112, 34],
  shark: [44, -50, 44],
  mammoth: [-14, -92, 44],
  dragon: [52, -66, 40],
};

const HEAD = 98;
const WHOLE = 122;

/**
 * Mirrors around the picture's own centre, since a point p lands at 2 * x - p: with x = 4, 0 goes
 * to 8 and 4 stays. The face is added outside the mirrored group, so its place counts in the
 * picture as it is finally seen.
 */
function facingRight(name: string, x: number, y: number, size: number): string {
  const mirror = UNMIRRORED.has(name) ? '' : `transform="translate(${x * 2} 0) scale(-1 1)"`;
  return `<g ${mirror}>${thing(name, x, y, size)}</g>${face(name, x, y, size)}`;
}

/** A face for a frame. */
export const portrait = (head: string, size: number): string =>
  cutHead(head, size / 2, size / 2, size * 1.08) ?? facingRight(head, size / 2, size / 2, size);

/**
 * A drawing hangs on the bone of its own name unless another is given.
 */
const slot = (name: string, part: Part, bone = name): Slot => ({ name, bone, part });

/** Seen only for moments. */
const LIGHTS: Slot[] = [
  { ...slot('swing', SWING), alpha: 0 },
  { ...slot('impact', IMPACT), alpha: 0 },
];

/**
 * The weapon becomes part of the trunk's drawing and moves with it, as it has no slot of its own
 * here. Heads without an entry carry it in front, at 44 -34 and 46 large.
 */
function carried({ head, weapon }: Look): string {
  const [x, y, size = 46] = CARRIED[head] ?? [44, -34];
  return weapon ? group(held(weapon, size).body, { x, y }) : '';
}

/**
 * Places count from the parent, so the head's joint lies at -28 - 40 = -68 above the ground. The
 * weapon's angle of 28 cancels the arm's -28 and keeps it straight at rest. All upright characters
 * share this one array, so a change to it would reach every one of them.
 */
const UPRIGHT: Bone[] = [
  { name: 'shadow', x: 0, y: 0 },
  { name: 'body', x: 0, y: -28 },
  { name: 'legB', parent: 'body', x: -13, y: 0 },
  { name: 'legF', parent: 'body', x: 13, y: 0 },
  { name: 'trunk', parent: 'body', x: 0, y: 0 },
  { name: 'armB', parent: 'trunk', x: -24, y: -34, angle: 18 },
  { name: 'head', parent: 'trunk', x: 0, y: -40 },
  { name: 'armF', parent: 'trunk', x: 25, y: -34, angle: -28 },
  { name: 'weapon', parent: 'armF', x: 0, y: 27, angle: 28 },
  { name: 'swing', parent: 'body', x: 36, y: -32 },
  { name: 'impact', parent: 'body', x: 22, y: -50 },
];

function upright({ look, trade, hat }: Role): Rig & { build: Build } {
  const { cloth, coat } = look;
  const step = leg(cloth, coat, trade);
  const reach = arm(cloth, coat, trade);
  const low = WITH_SHOULDERS.has(look.head) ? 12 : 0;
  // A cut head stands with its lower edge at 10, a little below the neck joint, so no gap opens
  // when it turns. Without a cut the picture is centred at -36 and spans -85 to 13; those with
  // shoulders go 12 lower, hat included, to 25, which still fits the head's box ending at 27.
  const bare = cutHead(look.head, 0, 10, 100, 'bottom') ?? facingRight(look.head, 0, low - 36, HEAD);
  const head = bare + (hat ? facingRight(hat, 4, low - 82, 50) : '');
  // The weapon comes before the front arm so that the hand closes over its grip, and the back arm
  // lies behind cape and trunk.
  const slots = [
    slot('shadow', shadow),
    slot('armB', reach),
    slot('back', back(look.head, cloth, trade), 'trunk'),
    slot('legB', step),
    slot('legF', step),
    slot('trunk', trunk(cloth, coat, trade)),
    slot('weapon', held(look.weapon, 60)),
    slot('armF', reach),
    slot('head', { area: [-50, -110, 100, 137], body: head }),
    ...LIGHTS,
  ];
  return { build: 'upright', bones: UPRIGHT, slots, width: 110, height: 160 };
}

function whole({ look, hat }: Role): Rig & { build: Build } {
  const airborne = AIRBORNE.has(look.head);
  // Built anew for each character because the body's height depends on whether it floats. There
  // are no bones for head, legs or back arm.
  const bones: Bone[] = [
    { name: 'shadow', x: 0, y: 0 },
    { name: 'body', x: 0, y: airborne ? -24 : -2 },
    { name: 'trunk', parent: 'body', x: 0, y: 0 },
    { name: 'armF', parent: 'trunk', x: 52, y: -30 },
    { name: 'weapon', parent: 'armF', x: 0, y: 0 },
    { name: 'swing', parent: 'body', x: 38, y: -50 },
    { name: 'impact', parent: 'body', x: 22, y: -56 },
  ];
  // The centre at 6 - 61 = -55 lets the picture span -116 to 6 around the body's joint, which
  // therefore lies near its feet.
  const figure = facingRight(look.head, 0, 6 - WHOLE / 2, WHOLE) + carried(look);
  const dressed = figure + (hat ? facingRight(hat, 0, 4 - WHOLE, 44) : '');
  const slots = [
    slot('shadow', shadow),
    slot('trunk', { area: [-WHOLE / 2 - 10, -WHOLE - 20, WHOLE + 30, WHOLE + 26], body: dressed }),
    ...LIGHTS,
  ];
  // A floating body hangs 22 higher, at -24 instead of -2, and the height grows by the same 22.
  return { build: airborne ? 'airborne' : 'whole', bones, slots, width: 122, height: airborne ? 146 : 124 };
}

export function creature(role: Role): Rig & { build: Build } {
  return role.look.body === 'upright' ? upright(role) : whole(role);
}
