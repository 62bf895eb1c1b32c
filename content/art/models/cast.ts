/*
 * Answers which figure plays the model of a given name: its look, its trade and sometimes a hat.
 * Listed guests, heroes, creeps and targets come from one map built at load time. Other names are
 * tried as a dressed version of an owner, then as a thing, and at last a hash picks a hero and a
 * dress. Nothing is stored for such names; the same name leads to the same answer because the
 * steps hold no chance.
 */
import { shade } from '#content/art/draw/color';
import { thingNames } from '#content/art/draw/icons';
import { hash } from '#content/art/pictures/words';
import type { Role } from '#content/art/models/creature';
import { CREEPS, TARGETS } from '#content/tables/creeps/roster';
import { HEROES } from '#content/tables/heroes/roster';
import { upright, whole } from '#content/tables/look';

/** Figures that play a part of their own: the player's, guests, robots. */
const GUESTS: Record<string, Role> = {
  summoner_1: { look: upright('boy', '#FFC83D', '#3D7FD9', 'magic-wand'), trade: 6 },
  summoner_2: { look: upright('girl', '#FFC83D', '#E5577F', 'magic-wand'), trade: 5 },
  summoner_3: { look: upright('cowboy-hat-face', '#FFC83D', '#9A5A2E', 'boomerang'), trade: 6 },
  summoner_4: { look: upright('smiling-face-with-sunglasses', '#FFC83D', '#2F3550', 'guitar'), trade: 3 },
  summoner_5: { look: upright('smiling-face-with-halo', '#FFC83D', '#F4F0E6', 'crystal-ball'), trade: 4 },
  summoner_6: { look: upright('nerd-face', '#FFC83D', '#4E8F5B', 'open-book'), trade: 4 },
  XG_01: { look: whole('mushroom', '#F0413D'), trade: 0 },
  XG_02: { look: whole('alien-monster', '#5C4E99'), trade: 0 },
  ZZ_skin_02: { look: upright('pig-face', '#F59AA5', '#E2483D', 'balloon'), trade: 5 },
  YDN_skin_01: { look: upright('rabbit-face', '#CFC3DE', '#E5577F', 'red-paper-lantern'), trade: 5 },
  DLSS_01: { look: upright('robot', '#B9B3C7', '#3D8FDC', 'wrench'), trade: 0 },
  MDS_01: { look: upright('robot', '#D9CBEA', '#8B52DE', 'magic-wand'), trade: 4 },
  fwy_z_01: { look: upright('rabbit-face', '#CFC3DE', '#2F7FB5', 'shaved-ice'), trade: 5 },
  fwy_b_01: { look: upright('rabbit-face', '#CFC3DE', '#2F7FB5', null), trade: 5 },
  QJ_01: { look: upright('dog-face', '#D9A066', '#5C8BD6', 'broom'), trade: 5 },
  QJ_02: { look: upright('cat-face', '#F7A531', '#4FA34B', 'herb'), trade: 5 },
  QJ_03: { look: upright('pig-face', '#F59AA5', '#E5A823', 'shallow-pan-of-food'), trade: 5 },
  QJ_04: { look: upright('bear', '#A5694F', '#C8453B', 'hammer'), trade: 1 },
  QJ_05: { look: upright('rabbit-face', '#CFC3DE', '#7C5BD6', 'carrot'), trade: 5 },
  lanxiaojiqiren: { look: upright('robot', '#B9C7DC', '#3D8FDC', 'shield'), trade: 0 },
  landajiqiren: { look: upright('robot', '#B9C7DC', '#2A5FB0', 'hammer'), trade: 2 },
  hongxiaojiqiren: { look: upright('robot', '#DCC0B9', '#E0503F', 'shield'), trade: 0 },
  hongdajiqiren: { look: upright('robot', '#DCC0B9', '#A82A22', 'hammer'), trade: 2 },
};

const HATS = [
  'crown',
  'top-hat',
  'billed-cap',
  'graduation-cap',
  'rescue-workers-helmet',
  'military-helmet',
  'ribbon',
  'womans-hat',
  'party-popper',
];
/**
 * Eight colours against nine hats: the same dress number picks from both, so a pair returns only
 * after 72 numbers. Dress 1 gives the second of each, '#1E9E8A' and 'top-hat'.
 */
const CLOTHS = ['#7C5BD6', '#1E9E8A', '#C8453B', '#2D74C4', '#E5A823', '#3A3344', '#F2789F', '#4FA34B'];

/**
 * With equal names the later entry wins, so a creep or target would replace a guest. Here as const
 * keeps a pair a tuple, as the Map needs it.
 */
const roster = new Map<string, Role>([
  ...Object.entries(GUESTS),
  ...HEROES.map(({ family, look, profession }) => [`hero_${family}`, { look, trade: profession }] as const),
  ...[...CREEPS, ...TARGETS].map(({ code, look, profession }) => [`creep_${code}`, { look, trade: profession }] as const),
]);

export const castNames = () => [...roster.keys()];
/**
 * Tells only whether a name is listed; roleOf also answers for names that give false here.
 */
export const isKnown = (name: string) => roster.has(name);

/** Who plays the model of this name. Nobody known by it: a creature that always is the same for the same name. */
export function roleOf(name: string): Role {
  // Must come before the split: ZZ_skin_02 is listed with a look of its own and would otherwise be
  // taken for ZZ in dress 2. The listed object itself is returned, so callers must not change it.
  const known = roster.get(name);
  if (known) return known;
  const [owner, dress] = name.split('_skin_');
  // The owner holds no further '_skin_', so this calls itself at most once. '03' becomes 3; '0'
  // and what isn't a number become 1. With nothing after '_skin_' the whole name goes on to the
  // steps below.
  if (dress) return inDress(roleOf(owner!), Number(dress) || 1);
  if (thingNames().includes(name)) return { look: whole(name, '#C9A27A'), trade: 0 };
  // A negative hash would give a negative index, which finds no hero.
  const seed = Math.abs(hash(name));
  const { look, profession } = HEROES[seed % HEROES.length]!;
  // With a seed of 100 the dress is 100 % 7 = 2: '#C8453B' and 'billed-cap'. The hero depends on
  // the length of HEROES, so adding one can give unlisted names another body.
  return inDress({ look, trade: profession }, seed % 7);
}

function inDress(role: Role, dress: number): Role {
  const cloth = CLOTHS[dress % CLOTHS.length]!;
  // Copies role and look, so the listed ones stay as they are. A cloth equal to the one already
  // worn is shaded, or the dress would differ by its hat alone.
  return {
    ...role,
    look: { ...role.look, cloth: cloth === role.look.cloth ? shade(cloth, -0.4) : cloth },
    hat: HATS[dress % HATS.length]!,
  };
}
