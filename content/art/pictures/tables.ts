/*
 * Turns an image name such as skill_drop_blue into a picture. The word before the first underscore
 * selects a maker from KINDS and the remainder is passed to it; names that match no kind are drawn
 * as objects. Several makers split that remainder again, into a sign and a colour, through
 * signAndColor. Signs without an emblem fall back to a fixed one, so an unfamiliar name still
 * yields a picture.
 */
import { alone, badge, coin } from '#content/art/draw/compose';
import { emblem, hasEmblem, hasThing } from '#content/art/draw/icons';
import { own } from '#content/art/draw/own';
import type { Picture } from '#content/art/draw/Picture';
import { disc, path, star, type Fill } from '#content/art/draw/shapes';
import { largeToy } from '#content/art/pictures/largeToys';
import { bust, dress, head, rider, shadowOf } from '#content/art/models/portraits';
import { scene } from '#content/art/pictures/scenes';
import { hash, thingFor } from '#content/art/pictures/words';
import { BUTTONS, type ButtonColor } from '#content/art/ui/palette';

/**
 * The order of the keys in BUTTONS counts: signAndColor picks by position, so reordering them
 * recolours names that carry no colour. It also relies on at least six entries.
 */
const COLORS = Object.keys(BUTTONS) as ButtonColor[];

/**
 * Returns a copy, so a picture that is shared elsewhere keeps its own density.
 */
const detailed = (picture: Picture): Picture => ({ ...picture, density: 1.5 });

/** Splits `drop_blue` into sign and colour; without colour, the same sign always gets the same one. */
function signAndColor(name: string): [sign: string, color: ButtonColor] {
  // Splits at the last underscore because a sign may contain some itself.
  const split = name.lastIndexOf('_');
  const color = name.slice(split + 1) as ButtonColor;
  // If the last word is no colour, the whole name stays the sign and its hash picks one. Math.abs
  // is needed because a negative remainder would index nothing.
  const [sign, chosen] = COLORS.includes(color) ? [name.slice(0, split), color] : [name, COLORS[Math.abs(hash(name)) % 6]!];
  // The colour was settled from the given name before this fallback, so unknown signs share the
  // swirl but can differ in colour.
  return [hasEmblem(sign) ? sign : 'magic-swirl', chosen];
}

/**
 * A thing wins over an emblem of the same name. The coin is left for names that have just an
 * emblem; with neither, thingFor chooses a thing.
 */
const object = (name: string) =>
  detailed(hasThing(name) || !hasEmblem(name) ? alone(thingFor(name), 120) : coin(name, 'orange', 120));

/**
 * The sign is drawn twice, first lower and in the border colour as a shadow, then on top in its
 * normal look.
 */
function rune(name: string): Picture {
  const [sign, color] = signAndColor(name);
  const { fill, line } = BUTTONS[color];
  const stone = 'M60 6Q96 12 106 46Q114 86 84 106Q58 120 30 106Q4 84 12 48Q22 14 60 6Z';
  const facet = path('M60 14Q86 18 96 44L74 34L48 36L24 50Q34 20 60 14Z', '#fff', 'opacity="0.35"');
  return detailed({
    width: 120,
    height: 120,
    body:
      path(stone, fill, `stroke="${line}" stroke-width="6"`) +
      facet +
      emblem(sign, 60, 64, 62, line, 'opacity="0.5" transform="translate(0 16)"') +
      emblem(sign, 60, 62, 62),
  });
}

/** A flag without a sign, and a sign to lie on it. */
function flag(color: string): Picture {
  // Here the whole name is the colour, as in flag_blue; anything that is not in COLORS becomes
  // red.
  const { fill, line } = BUTTONS[COLORS.includes(color as ButtonColor) ? (color as ButtonColor) : 'red'];
  const cloth = path('M14 10H106V96L60 116L14 96Z', fill, `stroke="${line}" stroke-width="6" stroke-linejoin="round"`);
  const hem = path('M24 18H96V90L60 105L24 90Z', 'none', 'stroke="#FFE27A" stroke-width="4" opacity="0.8"');
  const pole = path('M6 6H114V18H6Z', ['#FFE27A', '#E59A22'], 'stroke="#8A4C0C" stroke-width="4" stroke-linejoin="round"');
  return detailed({ width: 120, height: 120, body: cloth + hem + pole });
}

/**
 * No colour is split off, so the full remainder has to be the name of an emblem, or the paw is
 * shown.
 */
const sign = (name: string): Picture => detailed({
  width: 120, height: 120,
  body: emblem(hasEmblem(name) ? name : 'paw', 60, 60, 58, '#3B2236', 'opacity="0.45" transform="translate(0 18)"') + emblem(hasEmblem(name) ? name : 'paw', 60, 58, 58, '#FFF6DC'),
});

/**
 * Uses the same cloth and pole as flag, with the sign drawn in and no hem.
 */
function banner(name: string): Picture {
  const [sign, color] = signAndColor(name);
  const { fill, line } = BUTTONS[color];
  const cloth = path('M14 10H106V96L60 116L14 96Z', fill, `stroke="${line}" stroke-width="6" stroke-linejoin="round"`);
  const pole = path(
    'M6 6H114V18H6Z',
    ['#FFE27A', '#E59A22'] as Fill,
    'stroke="#8A4C0C" stroke-width="4" stroke-linejoin="round"',
  );
  return detailed({
    width: 120,
    height: 120,
    body: cloth + pole + emblem(sign, 60, 62, 62, line, 'opacity="0.4" transform="translate(0 16)"') + emblem(sign, 60, 60, 62),
  });
}

function talent(name: string): Picture {
  const [sign, color] = signAndColor(name);
  const { fill, line } = BUTTONS[color];
  // Radius 57 plus half the stroke is 59.5, which just fits the half width of 60.
  const rays = path(star(60, 60, 57, 8, 0.82), fill, `stroke="${line}" stroke-width="5" stroke-linejoin="round"`);
  return detailed({
    width: 120,
    height: 120,
    body: rays + disc(60, 60, 38, '#fff', 'opacity="0.25"') + emblem(sign, 60, 60, 58),
  });
}

/** What a picture name in a table shows, by the word in front of its first `_`. */
const KINDS: Partial<Record<string, (name: string) => Picture>> = {
  item: object,
  toy: object,
  largetoy: largeToy,
  fish: object,
  dish: object,
  // The pair from signAndColor fills the first two arguments and the size follows.
  skill: (name) => detailed(badge(...signAndColor(name), 120)),
  buff: (name) => coin(...signAndColor(name), 48),
  attr: (name) => coin(...signAndColor(name), 48),
  rune,
  emblem: banner,
  flag,
  sign,
  talent,
  head,
  bust,
  dress,
  rider,
  shadow: shadowOf,
  bg: scene,
};

/**
 * Needs lower-case letters, an underscore and something after it, so toy_ fails. Object.hasOwn
 * keeps inherited names such as constructor from counting as kinds.
 */
export const isTableName = (name: string) => /^[a-z]+_./.test(name) && Object.hasOwn(KINDS, name.slice(0, name.indexOf('_')));

/** The picture of a table's image name. Unknown kinds are read for what their words say. */
export function tablePicture(image: string): Picture {
  // skill_drop_blue gives the kind skill and the rest drop and blue, joined again to drop_blue.
  const [kind, ...rest] = image.split('_');
  const make = own(KINDS, kind!);
  // A kind without a remainder, such as plain toy, also goes to object, which then gets the full
  // image name.
  return make && rest.length ? make(rest.join('_')) : object(image);
}
