/*
 * Builds alternative figures for existing heroes and files them under skin ids. An entry takes a
 * hero from one of the colour modules, lays a few changed fields over its look, and has fighter
 * make a new figure; the original hero's look is copied, not altered. This happens once, while the
 * module loads, so the hero modules must be ready first and an absent hero would fail at import
 * rather than at drawing time. Chest decorations are passed as functions, so their markup is made
 * when they are called.
 */
import { solid } from '#content/art/draw/finish';
import { disc, path } from '#content/art/draw/shapes';
import { DARK, RED } from '#content/art/figures/colors';
import { type Dressed, type Fighter, fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import type { Animal } from '#content/art/figures/head/Animal';
import { BLUE_HEROES } from '#content/art/figures/heroes/blue';
import { ORANGE_HEROES } from '#content/art/figures/heroes/orange';
import { PURPLE_HEROES } from '#content/art/figures/heroes/purple';
import { RED_HEROES } from '#content/art/figures/heroes/red';
import { flower, spots } from '#content/art/figures/pieces';

/** The same hero in another dress. */
function redress({ look }: Dressed, clothes: Partial<Fighter>, head: Partial<Animal> = {}): Figure {
  // Both merges are shallow and the later value wins. A new face or rest therefore replaces the
  // hero's whole object, and fields left out of it are gone. An explicit undefined also wins:
  // second: undefined takes away what hero_12 had there, whereas omitting the key would keep it.
  // Lists are replaced too, so hat: [] clears the hats. If the hero's head is a function it is
  // passed on unchanged, and the head argument has no effect.
  return fighter({ ...look, ...clothes, head: typeof look.head === 'function' ? look.head : { ...look.head, ...head } });
}

/**
 * Takes the colour now and returns a function that draws later, the form that before expects. The
 * two wings meet at 0,-40, where the disc hides their points.
 */
const bowTie = (color: string) => () =>
  solid(path('M0 -40L-17 -48V-32ZM0 -40L17 -48V-32Z', color) + disc(0, -40, 4.5, color), '', { border: 2 });
/**
 * The tie is joined last to lie over the collar. bowTie returns a function, hence the second pair
 * of brackets; without them the function's source text would end up in the markup. The buttons at
 * y -28 and -18 stay clear of the tie, whose wings end at -32.
 */
const shirt = (tie: string) => () =>
  solid(
    path('M-11 -48H11L5 -8H-5Z', '#fff'),
    spots(DARK, [
      [0, -28, 2],
      [0, -18, 2],
    ]),
    { border: 1.8 },
  ) + bowTie(tie)();

/**
 * Typed by plain string, so a lookup with an unknown id compiles as a Figure but gives undefined
 * at run time; callers need to allow for that. Keys join the hero's id and a skin number, and the
 * hero named in the key is the one passed to redress.
 */
export const SKINS: Record<string, Figure> = {
  /** 夜行礼服: a pocket for every key. */
  hero_1_skin_1: redress(
    ORANGE_HEROES.hero_1,
    {
      main: '#2B2A4A',
      trim: '#4A4878',
      scarf: '#7A2A5A',
      pants: '#1F1E38',
      boot: '#2A2030',
      trail: 'cape',
      cape: '#5A1F4A',
      before: shirt(RED),
    },
    { hat: ['tophat'] },
  ),
  /** 功夫少年 */
  hero_2_skin_1: redress(
    ORANGE_HEROES.hero_2,
    {
      trade: 'warrior',
      main: '#F2B134',
      trim: '#2A2030',
      pants: '#F2B134',
      sits: false,
      hover: 0,
      legs: 'boot',
      boot: '#2A2030',
      rest: { weapon: 22, armF: -60, armB: 80 },
      face: { mood: 'fierce', mouth: 'shout' },
    },
    { hat: ['headband'] },
  ),
  /** 云端歌会 */
  hero_3_skin_1: redress(
    RED_HEROES.hero_3,
    { main: '#FF6FB5', trim: '#FFF3A8', weapon: 'microphone', back: 'stage', face: { mood: 'happy', mouth: 'shout' } },
    { behind: ['locks'], hat: ['forelock', 'unihorn', 'headset'] },
  ),
  /** 新年将军 */
  hero_4_skin_1: redress(
    ORANGE_HEROES.hero_4,
    {
      trade: 'tank',
      main: '#C8202A',
      trim: '#FFD76A',
      cape: '#E2302A',
      sleeve: '#E5A823',
      pants: '#8C1F2A',
      boot: '#E5A823',
      weapon: 'firework',
      grip: 1.2,
    },
    { hat: ['plumedHelmet'] },
  ),
  /** 灯会巡游 */
  hero_5_skin_1: redress(
    ORANGE_HEROES.hero_5,
    { trade: 'mage', main: '#6A4AC8', trim: '#FFB8DA', cape: '#FF8AB8', trail: 'cape', back: 'lanterns', boot: '#E5577F' },
    { hat: ['blossomPins'] },
  ),
  /** 沙滩假日: his hair has lost against the wind. */
  hero_10_skin_1: redress(
    RED_HEROES.hero_10,
    {
      trade: 'shooter',
      moves: 'slash',
      main: '#FFE0A8',
      pants: '#2FB5C9',
      boot: '#FF9A3A',
      trail: undefined,
      chest: undefined,
      weapon: 'surfboard',
      grip: 1,
      // A garland that sags in the middle: the flowers at x -24 and 24 sit at y -42, those at -8
      // and 8 at -34, and the one at 0 at -30. Colours repeat in threes by index, so with seven
      // flowers both ends are pink. The join turns the list into one string; without it commas
      // would slip in between the shapes.
      before: () =>
        solid(
          [-24, -16, -8, 0, 8, 16, 24]
            .map((x, i) => flower(x, -42 + (24 - Math.abs(x)) * 0.5, 0.9, ['#FF6FB5', '#fff', '#FFD24A'][i % 3], RED))
            .join(''),
          '',
          { border: 1.6 },
        ),
      face: { mood: 'calm', mouth: 'grin' },
    },
    { behind: ['hairBack'], hat: ['plume'], front: ['sunglasses'], hair: '#B3521E', plume: '#C8602A' },
  ),
  /** 午夜乐团: an orchestra of one. */
  hero_12_skin_1: redress(
    RED_HEROES.hero_12,
    {
      main: '#1F1B38',
      trim: '#3A3460',
      pants: '#1F1B38',
      scarf: '#F4ECFF',
      weapon: 'baton',
      second: undefined,
      back: 'cello',
      before: shirt('#E5577F'),
      face: { mood: 'closed', mouth: 'cat' },
    },
    { hat: [] },
  ),
  /** 雪原骑手: the scarf came by mail, from the pack. */
  hero_15_skin_1: redress(
    ORANGE_HEROES.hero_15,
    {
      main: '#E8F0FA',
      trim: '#5A9BE0',
      scarf: '#E2574A',
      pants: '#3D78D9',
      boot: '#E2574A',
      back: 'snowboard',
      second: undefined,
      trail: 'scarf',
    },
    { hat: ['skiGoggles'] },
  ),
  /** 蜂农日记 */
  hero_24_skin_1: redress(
    PURPLE_HEROES.hero_24,
    {
      trade: 'helper',
      moves: 'slash',
      main: '#FFF8EA',
      trim: '#E5A823',
      boot: '#C8A23A',
      weapon: 'smoker',
      face: { mood: 'happy', mouth: 'cat' },
    },
    { hat: ['veil'] },
  ),
  /** 快递小哥 */
  hero_40_skin_1: redress(
    BLUE_HEROES.hero_40,
    {
      trade: 'shooter',
      moves: 'cast',
      main: '#FFC02E',
      trim: '#fff',
      pants: '#3A4A7A',
      scarf: '#3A4A7A',
      back: 'parcels',
      weapon: 'parcel',
      rest: { armF: -64, weapon: 4 },
    },
    { hat: ['cap'], cap: '#FFC02E' },
  ),
};
