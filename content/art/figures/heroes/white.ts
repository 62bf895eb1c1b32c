/*
 * Holds five finished figures under hero ids, built once when the module loads. Four are handed to
 * `fighter` as plain descriptions of head, trade, colours, weapon and face; hero_56 goes to
 * `snail`, which is given just a head, a main colour and a face. Both builders answer with a
 * `Figure`, so whoever reads the table need not know which of the two made it. The entries share
 * nothing with each other, and a setting that an entry leaves out is left to its builder.
 */
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { snail } from '#content/art/figures/heroes/bodies';

/**
 * `satisfies` checks that every entry is a `Figure` and still keeps the exact ids in the type.
 * With a plain `Record<string, Figure>` annotation, a misspelt id such as hero_75 would compile.
 */
export const WHITE_HEROES = {
  /** 咕咕, chicken: awake before everybody. */
  hero_53: fighter({
    head: {
      skull: 'bird',
      fur: '#FFFDF6',
      light: '#fff',
      iris: '#C8453B',
      muzzle: 'beak',
      behind: ['comb'],
      front: ['wattle'],
    },
    trade: 'warrior',
    main: '#E2483D',
    trim: '#FFD76A',
    weapon: 'alarm',
    arms: 'wing',
    legs: 'claw',
    tail: 'sickle',
    plume: '#C8A8A0',
    face: { mood: 'fierce', mouth: 'shout' },
  }),
  /** 小绒, chick: three days old, helmet included. */
  hero_54: fighter({
    head: {
      skull: 'bird',
      fur: '#FFD84A',
      light: '#FFF3B0',
      iris: '#8A4B2A',
      muzzle: 'beak',
      beak: '#F2862E',
      hat: ['eggshell'],
    },
    trade: 'helper',
    main: '#E5577F',
    trim: '#fff',
    size: 0.74,
    weapon: 'corn',
    grip: 1.2,
    arms: 'wing',
    legs: 'claw',
    face: { mood: 'keen', mouth: 'cat' },
    rest: { weapon: 16 },
  }),
  /** 呱先生, duck: second place, five times. */
  hero_55: fighter({
    head: {
      skull: 'bird',
      fur: '#3E9E5A',
      light: '#8FD9A0',
      iris: '#8A4B2A',
      muzzle: 'bill',
      beak: '#FFC02E',
      hat: ['bowler'],
    },
    trade: 'shooter',
    main: '#E5A823',
    trim: '#fff',
    fur: '#C9B8A0',
    back: 'tank',
    weapon: 'squirt',
    arms: 'wing',
    legs: 'claw',
    tail: 'duck',
    chest: 'second',
    face: { mood: 'keen', mouth: 'flat' },
    rest: { weapon: 58 },
  }),
  /** 背包客, snail: travels with house and bag. */
  hero_56: snail({
    head: { skull: 'round', fur: '#F2C88A', light: '#FFE9C4', iris: '#4FA34B', muzzle: 'mouth', behind: ['feelers'] },
    main: '#4FA34B',
    face: { mood: 'happy', mouth: 'cat' },
  }),
  /** 彩翅, butterfly: one beat, and a storm elsewhere. */
  hero_57: fighter({
    head: {
      skull: 'round',
      fur: '#FFE0C4',
      light: '#FFF4E8',
      marks: 'bare',
      iris: '#B45AE8',
      muzzle: 'mouth',
      behind: ['feelers'],
      hat: ['wreath'],
    },
    trade: 'mage',
    main: '#F0743A',
    trim: '#fff',
    wings: 'butterfly',
    weapon: 'bouquet',
    size: 0.9,
    hover: 12,
    face: { mood: 'calm', mouth: 'cat' },
    rest: { armF: -64 },
  }),
} satisfies Record<string, Figure>;
