/*
 * Finds the figure that plays a model, by name. The tables of heroes, creatures and guests are
 * merged at load into `CAST`, where every roster row for creeps and targets also gets a `creep_`
 * name that leads to the figure of its look. `figureOf` searches from the most exact match to the
 * vaguest and ends with a hero chosen by hash. A look named in the rosters must have its entry in
 * `CREATURES`, as the lookup there is asserted, not checked.
 */
import { hash } from '#content/art/pictures/words';
import { CREEPS, TARGETS as TARGET_ROWS } from '#content/tables/creeps/roster';
import { HEROES as HERO_ROWS } from '#content/tables/hero/roster';
import { thingNames } from '#content/art/draw/icons';
import { own } from '#content/art/draw/own';
import { BAY } from '#content/art/figures/creeps/bay';
import { CLOUDS } from '#content/art/figures/creeps/clouds';
import { COAST } from '#content/art/figures/creeps/coast';
import { DESERT } from '#content/art/figures/creeps/desert';
import { DINOSAURS } from '#content/art/figures/creeps/dinosaurs';
import { DOJO } from '#content/art/figures/creeps/dojo';
import { FACTORY } from '#content/art/figures/creeps/factory';
import { FALLEN_STARS } from '#content/art/figures/creeps/fallenStars';
import { GARDEN } from '#content/art/figures/creeps/garden';
import { HONEY_WOOD } from '#content/art/figures/creeps/honeyWood';
import { MANOR } from '#content/art/figures/creeps/manor';
import { MARKET } from '#content/art/figures/creeps/market';
import { MEADOW } from '#content/art/figures/creeps/meadow';
import { MILL } from '#content/art/figures/creeps/mill';
import { SNOWCAP } from '#content/art/figures/creeps/snowcap';
import { STATUES } from '#content/art/figures/creeps/statues';
import { SWAMP } from '#content/art/figures/creeps/swamp';
import { THEATRE } from '#content/art/figures/creeps/theatre';
import { THRONE } from '#content/art/figures/creeps/throne';
import { VOLCANO } from '#content/art/figures/creeps/volcano';
import type { Figure } from '#content/art/figures/Figure';
import { PETS } from '#content/art/figures/guests/pets';
import { ROBOTS } from '#content/art/figures/guests/robots';
import { SUMMONERS } from '#content/art/figures/guests/summoners';
import { TARGETS } from '#content/art/figures/guests/targets';
import { BLUE_HEROES } from '#content/art/figures/heroes/blue';
import { GREEN_HEROES } from '#content/art/figures/heroes/green';
import { ORANGE_HEROES } from '#content/art/figures/heroes/orange';
import { PURPLE_HEROES } from '#content/art/figures/heroes/purple';
import { RED_HEROES } from '#content/art/figures/heroes/red';
import { SKINS } from '#content/art/figures/heroes/skins';
import { WHITE_HEROES } from '#content/art/figures/heroes/white';
import { thingFigure } from '#content/art/figures/thingFigure';

const HEROES: Record<string, Figure> = {
  ...RED_HEROES,
  ...ORANGE_HEROES,
  ...PURPLE_HEROES,
  ...BLUE_HEROES,
  ...GREEN_HEROES,
  ...WHITE_HEROES,
};

/** By the names that the rosters in `content/tables` give to looks. */
const CREATURES: Record<string, Figure> = {
  ...MEADOW,
  ...HONEY_WOOD,
  ...MILL,
  ...SWAMP,
  ...MARKET,
  ...DESERT,
  ...COAST,
  ...BAY,
  ...MANOR,
  ...SNOWCAP,
  ...VOLCANO,
  ...GARDEN,
  ...FACTORY,
  ...STATUES,
  ...DINOSAURS,
  ...CLOUDS,
  ...FALLEN_STARS,
  ...DOJO,
  ...THEATRE,
  ...THRONE,
  ...TARGETS,
};

/** Everybody who has a model of his own. */
const CAST: Record<string, Figure> = {
  ...HEROES,
  ...SKINS,
  ...SUMMONERS,
  ...ROBOTS,
  ...PETS,
  XG_01: MEADOW.mushroom,
  XG_02: FALLEN_STARS['alien-monster'],
  ...Object.fromEntries([...CREEPS, ...TARGET_ROWS].map(({ code, look }) => [`creep_${code}`, CREATURES[look.head]!])),
};

/**
 * Lists the full model names only; bare looks, which `figureOf` also understands, are missing
 * unless `CAST` has them too.
 */
export const castNames = () => Object.keys(CAST);
/**
 * `hasOwn` keeps inherited names such as `toString` from counting. False doesn't mean that
 * `figureOf` fails, only that the name has no entry of its own in `CAST`.
 */
export const isKnown = (name: string) => Object.hasOwn(CAST, name);

/** Who plays the model of this name. Nobody known by it: a figure that always is the same for the same name. */
export function figureOf(name: string): Figure {
  // An exact name wins, in `CAST` before `CREATURES`. Next come a hero's look, which leads to
  // `hero_` and the family, then a skin without a figure, then the things. So `hero_x_skin_2`, if
  // not listed, is cut to `hero_x` and looked up again; the part before the first `_skin_` can't
  // contain another, so this happens once at most. Last, the hash picks a hero: `Math.abs` is
  // there because a negative remainder would miss the array, and the same name gives the same hero
  // as long as the table is unchanged.
  const known = own(CAST, name) ?? own(CREATURES, name);
  if (known) return known;
  const animal = HERO_ROWS.find(({ look }) => look.head === name);
  if (animal) return HEROES[`hero_${animal.family}`]!;
  const [owner, dress] = name.split('_skin_');
  if (dress) return figureOf(owner!);
  if (thingNames().includes(name)) return thingFigure(name);
  const heroes = Object.values(HEROES);
  return heroes[Math.abs(hash(name)) % heroes.length]!;
}
