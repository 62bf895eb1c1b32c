import { solid } from '#content/art/draw/finish';
import { group, path, svg, within } from '#content/art/draw/shapes';
import { ARMS, pad } from '#content/art/figures/body/arms';
import { CHESTS } from '#content/art/figures/body/chests';
import { CLOTHS } from '#content/art/figures/body/cloths';
import { type Dress, dress } from '#content/art/figures/body/Dress';
import { LEGS } from '#content/art/figures/body/legs';
import { LUGGAGE } from '#content/art/figures/body/luggage';
import { stilt } from '#content/art/figures/body/stilts';
import { TAILS } from '#content/art/figures/body/tails';
import { ROBE, TRADES, TRUNK } from '#content/art/figures/body/trades';
import { WINGS } from '#content/art/figures/body/wings';
import type { Face } from '#content/art/figures/Face';
import type { Figure, Joint, Limb, Moves } from '#content/art/figures/Figure';
import type { Animal } from '#content/art/figures/head/Animal';
import { head } from '#content/art/figures/head/head';
import { type Held, HELD } from '#content/art/figures/held/held';

/** Somebody on two legs who fights with what is in the hands. */
export interface Fighter extends Partial<Dress> {
  main: string;
  trade: keyof typeof TRADES;
  head: Animal | ((face: Face) => string);
  face: Face;
  /** Follows from the trade, unless the weapon asks for something else. */
  moves?: Moves;

  weapon?: Held;
  /** Its size. */
  grip?: number;
  /** It covers the hand, as shields do. */
  outer?: boolean;
  /** In the other hand. */
  second?: Held;
  /** Angles at rest: 0 hangs down, -90 points forward. */
  rest?: { armF?: number; armB?: number; weapon?: number; second?: number; tail?: number };

  tail?: keyof typeof TAILS;
  trail?: keyof typeof CLOTHS;
  back?: keyof typeof LUGGAGE;
  wings?: keyof typeof WINGS;
  chest?: keyof typeof CHESTS;
  /** The knot of a scarf. */
  collar?: boolean;
  /** More on the trunk: below the arms and behind them. */
  before?: () => string;
  behind?: () => string;
  arms?: keyof typeof ARMS;
  legs?: keyof typeof LEGS;

  size?: number;
  /** How broad the trunk is. */
  girth?: number;
  headSize?: number;
  /** The head lies lower by this. */
  low?: number;
  /** Length of a neck that shows. */
  neck?: number;
  /** Sits: the legs lie in front. */
  sits?: boolean;
  /** Length of the one leg that stands; the other is pulled up. */
  stilts?: number;
  /** How high it floats. */
  hover?: number;
}

const MOVES: Record<Fighter['trade'], Moves> = {
  warrior: 'slash',
  tank: 'slash',
  assassin: 'slash',
  mage: 'cast',
  helper: 'cast',
  shooter: 'shoot',
};

/** High hats and broad antlers would leave a face little room. */
const WORN_IN_FRAMES = 0.78;

const HIPS = -25;
const SHOULDERS = -37;
/** From the middle of the head to where it nods. */
const NAPE = 30;

/** A fighter remembers how he is dressed, so that he can be dressed anew. */
export type Dressed = Figure & { look: Fighter };

export function fighter(look: Fighter): Dressed {
  const { size = 1, hover = 0, face, moves = look.outer ? 'bash' : MOVES[look.trade], head: animal } = look;
  return {
    look,
    ...(typeof animal === 'object' && { portrait: (now) => head(animal, now, WORN_IN_FRAMES) }),
    moves,
    flies: hover > 0,
    size,
    face,
    limbs: (now) => bodyOf(look, now).map((limb) => ({ ...limb, y: limb.y - hover })),
  };
}

function bodyOf(look: Fighter, face: Face): Limb[] {
  const { girth = 1, stilts = 0, rest = {}, neck = 0, low = 0, headSize = 1 } = look;
  const clothes = dress({ ...(typeof look.head === 'function' ? {} : ofBody(look.head)), ...look });
  const hips = HIPS - stilts;
  const part = (bone: Joint, x: number, y: number, body: string, more: Partial<Limb> = {}): Limb[] =>
    body ? [{ bone, x, y: hips + y, body, ...more }] : [];

  const limb = ARMS[look.arms ?? 'paw'](clothes);
  const [armF, armB] = [rest.armF ?? -36, rest.armB ?? 24];
  const weapon = look.weapon ? group(HELD[look.weapon](), { scale: look.grip }) : '';
  const front = part('armF', 21 * girth, SHOULDERS, limb, { turn: armF });
  const held = part('weapon', 21 * girth, SHOULDERS + 25, weapon, { turn: (rest.weapon ?? 36) - armF });
  const shoulder = part('trunk', 25 * girth, SHOULDERS + 5, look.arms ? '' : pad(clothes), { turn: 14 + armF * 0.2, scale: 0.9 });
  const second = look.second ? HELD[look.second]() : '';
  const legs = stilts
    ? stilt(stilts).flatMap(([bone, x, y, body]) => part(bone, x, y, body))
    : steps(look.legs, clothes, girth, part);
  const wing = look.wings ? WINGS[look.wings]() : '';
  const visage = typeof look.head === 'function' ? look.head(face) : head(look.head, face);

  return [
    ...part('tail', -14, -6, look.tail ? TAILS[look.tail](clothes) : '', { turn: rest.tail }),
    ...part('wingB', -7, -36, wing, { scaleX: -1 }),
    ...part('wingF', 7, -36, wing),
    ...part('back', 0, -34, look.back ? LUGGAGE[look.back]() : ''),
    ...part('trail', 0, -40, look.trail ? group(CLOTHS[look.trail](clothes), { y: 40 }) : '', {
      scaleX: girth > 1.2 ? 1.15 : 1,
    }),
    ...part('trunk', 0, 0, look.behind?.() ?? ''),
    ...part('second', -21 * girth, SHOULDERS + 25, second, { turn: (rest.second ?? 0) - armB }),
    ...part('armB', -21 * girth, SHOULDERS, limb, { turn: armB }),
    ...(look.sits ? [] : legs),
    ...part('trunk', 0, 0, trunk(look, clothes)),
    ...(look.sits ? legs : []),
    ...(look.outer ? [...shoulder, ...front, ...held] : [...held, ...front, ...shoulder]),
    ...part('head', 2 + neck * 0.1, NAPE - 73 - neck + low, group(visage, { y: -NAPE, scale: 0.86 * headSize })),
  ];
}

/** What the body takes over from the head. */
function ofBody({ fur, light, dark, hair, streak }: Animal): Partial<Dress> {
  return Object.fromEntries(Object.entries({ fur, light, dark, hair, streak }).filter(([, color]) => color));
}

function steps(
  kind: keyof typeof LEGS = 'boot',
  clothes: Dress,
  girth: number,
  part: (bone: Joint, x: number, y: number, body: string) => Limb[],
): Limb[] {
  const leg = LEGS[kind];
  return [...part('legB', -12 * girth, 0, leg(clothes, -1)), ...part('legF', 12 * girth, 0, leg(clothes, 1))];
}

const KNOT = 'M-22 -46Q0 -34 22 -46Q24 -36 18 -33Q0 -24 -18 -33Q-24 -36 -22 -46Z';

function trunk({ trade, trail, collar, chest, before, girth = 1, neck = 0 }: Fighter, clothes: Dress): string {
  const [shape, detail] = TRADES[trade](clothes);
  const outline = trade === 'mage' || trade === 'helper' ? ROBE : TRUNK;
  const shade = path('M-20 -50Q0 -30 20 -50Z', '#2A0F3A', 'opacity="0.28"');
  const long = svg`M-13 -40C-20 ${-56 - neck * 0.5} 12 ${-50 - neck * 0.4} -6 ${-64 - neck}H16C24 ${-44 - neck * 0.4} 10 ${-56 - neck * 0.2} 15 -40Z`;
  return (
    (neck ? solid(path(long, clothes.fur)) : '') +
    group(solid(shape, within(outline, detail) + shade), { scaleX: girth }) +
    (trail === 'scarf' || collar ? solid(path(KNOT, clothes.scarf)) : '') +
    (chest ? CHESTS[chest](clothes) : '') +
    (before?.() ?? '')
  );
}
