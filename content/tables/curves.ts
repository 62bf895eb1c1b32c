import { MOST_SKILL_LEVEL } from '#client/rules/guildSkill';
import type { IncomeSource, Share } from '#client/rules/income';

/**
 * What makes the game quick or slow, easy or hard. Tables that rise with something take their values here:
 * change a curve, and a thousand rows follow. `npm run week` shows what it means for players.
 */
export type Curve = {
  start: number;
  /** After so many steps the value has grown by 2 ** power. */
  stretch: number;
  power: number;
  /** From this step on, each one adds such a part of the value. */
  late?: { from: number; share: number };
};

/**
 * What each source may pay on a day to somebody who does everything: hours of idling at his section, and diamonds. Idling
 * itself brings 20 hours. What comes by the week or season is divided by its days. `npm run week` warns of who takes more.
 */
export const INCOME: Record<IncomeSource, Share> = {
  tasks: [3, 100],
  /** What one gets only once: for sections, achievements and collections. */
  progress: [8, 300],
  /** Three of them together. */
  arenas: [3, 100],
  tower: [1.5, 20],
  canyon: [1.5, 20],
  crystals: [1, 10],
  fortress: [1, 10],
  maze: [1, 10],
  trialBoss: [1, 10],
  serverBoss: [1, 10],
  friends: [3, 20],
  /** As soon as there are five. */
  pets: [6, 0],
  /** With its boss and its war. */
  guild: [3, 60],
  /** Sign-ins, and whatever else is free. */
  gifts: [3, 120],
  /** All that come and go with the calendar together: what their money buys is worth 35 diamonds a day, their games pay the rest. */
  events: [2, 40],
  /** It has a currency of its own. */
  fishing: [0, 10],
  /** All that money can buy on a day. */
  paid: [8, 300],
};

export const CAMPAIGN = {
  chapters: 20,
  sectionsOfChapter: 15,
  /** Gold that an hour of idling at a section brings. */
  idleGold: { start: 6000, stretch: 12, power: 1.6, late: { from: 150, share: 0.004 } },
  /** Passing a section pays as much as idling there for so many hours. */
  passHours: 0.1,
  /** Material for the section steps of heroes, in an hour. */
  idleBadges: { start: 12, stretch: 40, power: 1.2 },
  /** How many of a thing are found at once. */
  drop: { start: 2, stretch: 60, power: 1.6 },
};

export const HERO = {
  stars: 15,
  sections: 20,
  levelsOfSection: 20,
  /** Gold for one level of one hero. Late ones hardly get dearer, so that a night's gold is still felt after weeks. */
  levelGold: { start: 100, stretch: 14, power: 3.3, late: { from: 170, share: -0.003 } },
  /** Badges for one section step of one hero; the last ones cost as much as a day brings, like their gold. */
  sectionBadges: { start: 5, stretch: 1.5, power: 2.7, late: { from: 15, share: -0.07 } },
  /** Own chips for one star. */
  starChips: { start: 10, stretch: 4, power: 1.6 },
  /** The stars at which a hero awakens, step by step. */
  awakenStars: [5, 8, 11, 14],
  /** For the first step of a white hero; the finer he is, and the further, the more. */
  awakenFeathers: 12,
  /** Ten-thousandths: what a level adds to a hero's first value, and a star to all he has. */
  levelGrowth: 600,
  starGrowth: 1200,
  /** Each section makes him so many times as strong. */
  sectionGrowth: 1.12,
};

/** The points for reward n are this times n × (n + 1). */
export const HAND_BOOK = { rewards: 60, points: 5 };

export const PLAYER = {
  levels: 120,
  /** Experience for a level. */
  exp: { start: 60, stretch: 10, power: 2 },
  /** In an hour of idling at a section. */
  idleExp: { start: 40, stretch: 20, power: 1 },
};

export const EQUIPMENT = {
  levelsOfSection: 20,
  levelScrews: { start: 2, stretch: 20, power: 1.5, late: { from: 60, share: 0.02 } },
  sectionPlans: { start: 4, stretch: 1.5, power: 1.35 },
  /** What a piece gives at a level: raw attack; the other pieces compare with it. */
  attack: { start: 3000, stretch: 8, power: 1.6, late: { from: 40, share: 0.01 } },
  /** Hundredths of speed that shoes give for each level. */
  speed: 25,
};

export const SUMMONER = {
  sections: 10,
  levelsOfSection: 20,
  levelNotes: { start: 3, stretch: 20, power: 1.5, late: { from: 130, share: 0.02 } },
  sectionMedals: { start: 3, stretch: 1.5, power: 2.4, late: { from: 6, share: 0.25 } },
  /** Raw attack; a hundredth of it is the damage of a tap. More, and whoever taps needs no heroes. */
  attack: { start: 5000, stretch: 10, power: 1.7, late: { from: 100, share: 0.035 } },
};

export const TOY = {
  levels: 50,
  /** A level of transforming gives so much of it. */
  levelShare: 0.1,
  levelGears: { start: 5, stretch: 8, power: 1.6 },
  /** Raw attack of a white toy; stars multiply it. */
  attack: 2000,
};

/** A hero in the cabin. */
export const TRANSFORM = {
  /** Raw, all steps together. */
  attack: { start: 1300, stretch: 3, power: 1.4 },
  /** The first break-through takes twice as many of the hero's own chips, and each later one so many more. */
  chips: 5,
  /** How long the five break-throughs take. */
  minutes: [10, 60, 180, 480, 1200],
};

export const GUILD = {
  levels: 10,
  /** Experience for a level. */
  exp: { start: 400, stretch: 2, power: 1.8 },
  skillLevels: MOST_SKILL_LEVEL,
  /** Contribution for a level; each further skill begins three levels dearer. */
  skillCost: { start: 20, stretch: 10, power: 1.5 },
};

export const MAGICAL = {
  levels: 40,
  exp: { start: 100, stretch: 6, power: 1.8 },
  attack: { start: 1200, stretch: 8, power: 1.4 },
};

/**
 * Packs of the black market by how rare a thing is: 0 lies about everywhere, a pet of one's choice is beyond 10.
 * The gold price is that in diamonds times `goldOfDiamond`, and grows with what idling brings.
 */
export const SHOP = {
  price: { start: 20, stretch: 1, power: 1.2 },
  pack: { start: 60, stretch: 1, power: -2 },
  goldOfDiamond: 2000,
  /** The more a player has paid for today, the more the next refresh costs. */
  refresh: { start: 20, stretch: 2, power: 1 },
  /** One token for the claw machine, the second kind of them. */
  toyToken: { start: 30, stretch: 1, power: 1.6 },
  bait: { start: 50, stretch: 1, power: 1.6 },
};

/** Lists go from white to red. */
export const FISHING = {
  levels: 30,
  /** As often a new ground opens. */
  levelsOfRank: 5,
  /** The last ground keeps its secrets for a while. */
  exp: { start: 60, stretch: 3, power: 1.9, late: { from: 20, share: 0.6 } },
  exps: [8, 12, 18, 28, 44, 80],
  /** In fish money, sold. */
  prices: [10, 18, 32, 60, 110, 220],
  /** Ten-thousandths that don't get as far as the landing net. */
  losses: [0, 400, 1000, 1800, 2600, 3400],
  /** Hundredths of fight power that a fish lends where the campaign asks for 100,000. */
  shares: [0, 195, 235, 270, 295, 315, 345],
  /** For one star of an order of the town. */
  order: 40,
  /** The next level of a piece of gear, and of a tank. */
  gear: { start: 150, stretch: 3, power: 1.6 },
  tank: { start: 200, stretch: 2, power: 1.6 },
  tankLevels: 15,
};

/** The fight power that a section asks for. */
export const POWER: Curve = { start: 7000, stretch: 17, power: 2.1, late: { from: 180, share: 0.025 } };

/** With so much a team beats five enemies of a level four times in five, where nobody taps: `npm run content:check -- --tenants`. */
export const TENANTS_POWER: Curve = { start: 2650, stretch: 10.75, power: 2.3, late: { from: 187, share: 0.054 } };

/** First values as players see them, and what quality and profession make of them in hundredths. */
export const CREATURE = {
  atk: 100,
  life: 1000,
  defence: 50,
  speed: 100,
  quality: [0, 80, 90, 100, 115, 135, 160],
  // attack, life, defence, speed
  profession: [
    [100, 100, 100, 100],
    [110, 110, 100, 100],
    [70, 160, 150, 90],
    [135, 80, 70, 115],
    [125, 85, 75, 98],
    [85, 105, 95, 106],
    [120, 90, 80, 108],
  ],
};

export const ENEMY = {
  levels: 400,
  /** How strong an enemy is beside a hero of its level, in ten-thousandths. Nobody sees the end of the campaign within four weeks. */
  rate: { start: 4800, stretch: 30, power: 2, late: { from: 185, share: 0.028 } },
  /** Ten-thousandths of attack, life, defence and speed. */
  normal: [14000, 3200, 10000, 9500],
  elite: [18000, 7000, 10000, 10000],
  boss: [11500, 16000, 10000, 10500],
  /** The same for the enemies of each chapter, in hundredths: some have better skills, and each chapter should be a little harder. */
  chapters: [100, 100, 100, 131, 135, 155, 165, 160, 155, 160, 165, 150, 130, 125, 135, 120, 140, 128, 125, 115],
  /**
   * In the waves of the campaign they have only such a part of their life, in hundredths, chapter by chapter, and so many rounds:
   * nobody should watch for more than 25 seconds.
   */
  haste: [100, 100, 100, 70, 60, 53, 47, 45, 45, 50, 50, 45, 40, 40, 36],
  hastyRounds: 3,
  /**
   * How much of that attack and life the boss of each chapter has, in hundredths: the skills of some are worth more. He
   * should be a little harder than the sections around him for the teams that players of `npm run week` have there: others,
   * such as those of `npm run content:check -- --walls`, find some bosses too easy. Newcomers, whose pets are only drawn and
   * trained, beat the first two by taps. The first one lasts long, so that whoever lets his team do it alone loses. The
   * others have as much life as attack.
   */
  bosses: [
    [180, 270], [70, 80], [71, 300], [96, 430], [50, 150], [66, 200], [45, 125], [70, 152], [63, 80], [60],
    [70], [43], [50, 54], [35], [38, 42], [28, 30], [31, 33], [37, 40], [46], [46],
  ] as [attack: number, life?: number][],
  /**
   * The enemies of each chapter, and its boss, where nobody taps, in hundredths of attack and life. Neither skills nor
   * chapter should count there: `npm run content:check -- --tenants` measures it.
   */
  tenants: [
    [91, 35], [121, 23], [104, 35], [111, 51], [92, 27], [87, 46], [106, 59], [83, 47], [95, 39], [107, 22],
    [115, 39], [114, 15], [86, 43], [81, 22], [108, 43], [110, 33], [123, 38], [116, 36], [110, 39], [100, 42],
  ] as [ordinary: number, boss: number][],
  target: [0, 7000, 5000, 5000],
};

/** The curve's value after so many steps. */
export function at({ start, stretch, power, late }: Curve, step: number): number {
  const more = late ? Math.max(0, step - late.from) * late.share : 0;
  return neat(start * (1 + step / stretch) ** power * (1 + more));
}

/** Three leading digits: prices that read well. */
function neat(value: number): number {
  const unit = 10 ** Math.max(Math.floor(Math.log10(value)) - 2, 0);
  return Math.round(value / unit) * unit;
}

/**
 * The section in which players of `npm run week` stand on the evening of each day, from the laziest to the keenest: `blind`,
 * `twice`, `hour` and `always`, each in a seed or two. Players whom nobody plays get as far.
 */
export const PACES = [
  [35, 67, 75, 77, 85, 90, 106, 107, 109, 114, 117, 120, 131, 145, 149, 153, 159, 162, 166, 168, 172, 184, 185, 190, 193, 195, 195, 196],
  [22, 48, 71, 90, 107, 114, 134, 156, 178, 188, 193, 195, 200, 205, 212, 216, 221, 229, 234, 243, 248, 250, 255, 262, 266, 268, 272, 276],
  [49, 88, 119, 151, 177, 192, 201, 214, 223, 225, 236, 243, 247, 252, 256, 258, 261, 262, 267, 271, 274, 276, 280, 283, 284, 286, 288, 288],
  [106, 109, 176, 181, 193, 197, 205, 207, 225, 225, 239, 240, 242, 247, 256, 256, 256, 256, 256, 260, 261, 263, 266, 271, 277, 283, 287, 287],
];
