/*
 * Reports picture names that the art doesn't know, and creatures that would look the same. The
 * first check goes through the string cells of the content, reads the kind from a name's prefix
 * and asks the art about the rest. The second needs no content: it compares the heads in the
 * rosters.
 */
import { hasEmblem, hasThing } from '#content/art/draw/icons';
import { castNames } from '#content/art/figures/cast';
import { NAMED } from '#content/art/pictures/pictureFor';
import { sceneNames } from '#content/art/pictures/scenes';
import { BUTTONS } from '#content/art/ui/palette';
import { CREEPS, TARGETS } from '#content/tables/creeps/roster';
import { HEROES } from '#content/tables/hero/roster';
import { place, type Content } from '#tools/content/check/Content';

const COLOR = new RegExp(`_(?:${Object.keys(BUTTONS).join('|')})$`);
/**
 * A skin counts as its figure: fox_skin_2 is looked up in the cast as fox, but among the things
 * under its full name.
 */
const isFigure = (name: string): boolean => castNames().includes(name.replace(/_skin_\d+$/, '')) || hasThing(name);
const isObject = (name: string): boolean => hasThing(name) || hasEmblem(name);
const isSign = (name: string): boolean => hasEmblem(name.replace(COLOR, ''));

/** Whether the art knows what a name asks for, or would have to guess. */
const KINDS: Record<string, (name: string) => boolean> = {
  item: isObject,
  toy: isObject,
  fish: isObject,
  dish: isObject,
  skill: isSign,
  buff: isSign,
  rune: isSign,
  emblem: isSign,
  head: isFigure,
  bust: isFigure,
  bg: (name) => sceneNames.includes(name),
};
const NAMED_BY_KIND = new RegExp(`^(${Object.keys(KINDS).join('|')})_(.+)$`);

export function* missingPictures(content: Content): Generator<string> {
  for (const cell of content.cells()) {
    // skill_yodelling_red gives the kind skill and the name yodelling_red. Numbers, lists and
    // strings without a known prefix give no kind and are passed over.
    const [, kind, name] = (typeof cell.value === 'string' && NAMED_BY_KIND.exec(cell.value)) || [];
    if (kind && !KINDS[kind]!(name!) && !Object.hasOwn(NAMED, `shuzhi/${cell.value}`)) yield `${place(content, cell)}: there is no picture for ${cell.value}`;
  }
}

type Drawn = { name: string; look: { head: string } };

export function* doubles(creatures: readonly Drawn[] = [...HEROES, ...CREEPS, ...TARGETS]): Generator<string> {
  const wearers = new Map<string, string>();
  for (const { name, look } of creatures) {
    const first = wearers.get(look.head);
    if (first) yield `${first} and ${name} have the same picture, ${look.head}`;
    // The latest wearer replaces the earlier one, so of three creatures with one head the third is
    // reported together with the second.
    wearers.set(look.head, name);
  }
}
