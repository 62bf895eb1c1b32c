/*
 * Writes the three tables of the draw: what it costs, what may come out with which weight, and
 * what is given for many draws. Heroes and things are weighed on one common scale and joined into
 * a single list of entries. All rows belong to the one entry `PETS`.
 */
import { GashaponEntryLO } from '#client/config/lo/GashaponEntryLO';
import { GashaponItemsLO } from '#client/config/lo/GashaponItemsLO';
import { GashaponTimesLO } from '#client/config/lo/GashaponTimesLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { guest } from '#content/tables/hero/arrivals';
import { HEROES } from '#content/tables/hero/roster';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/** The pet shop. */
const PETS = 1;

/** How often a draw brings a hero of the colour, in thousandths. */
const HERO_CHANCES: Partial<Record<Color, number>> = {
  [Color.EColorTypeRed]: 20, [Color.EColorTypeOrange]: 80, [Color.EColorTypePurple]: 220, [Color.EColorTypeBlue]: 300,
};
/**
 * In thousandths like `HERO_CHANCES`: heroes take 20 + 80 + 220 + 300 = 620, these 30 + 70 + 140 +
 * 140 = 380. Change one number and another has to give way to keep 1000.
 */
const THINGS: [reward: RewardTriple, color: Color, chance: number][] = [
  [item(ITEM.anyHeroChip[3]!, 5), Color.EColorTypeOrange, 30],
  [item(ITEM.anyHeroChip[2]!, 5), Color.EColorTypePurple, 70],
  [item(ITEM.heroSection, 20), Color.EColorTypeBlue, 140],
  [item(ITEM.goldBags[0]!, 1), Color.EColorTypeBlue, 140],
];
/** Whole numbers, also where a colour has many heroes. */
const UNIT = 100_000;

/**
 * A colour's chance is split evenly among its heroes: 20 shared by three would be 2,000,000 / 3,
 * rounded to 666,667 each. A new hero therefore makes the others of his colour rarer, not the
 * colour more frequent.
 */
const heroes = HEROES.filter(({ quality }) => HERO_CHANCES[quality]).map(({ family, quality }) => ({
  color: quality,
  reward: [guest(family)],
  weight: Math.round((HERO_CHANCES[quality]! * UNIT) / HEROES.filter((other) => other.quality === quality).length),
}));
const things = THINGS.map(([reward, color, chance]) => ({ color, reward: [reward], weight: chance * UNIT }));

/**
 * Ids follow position, heroes before things, so a longer roster moves the ids after it. Ten draws
 * give 50 diamonds and 1 ticket, two hundred give 1000 and 5.
 */
export const gashaponTables = [
  rowsOf(GashaponEntryLO, [
    { id: PETS, name: '宠物店', costs: [item(ITEM.gashaponTicket, 1)], freeCd: 8 * 3600, guaranteeTimes: 10, dayLimit: 100 },
  ]),
  rowsOf(GashaponItemsLO, [...heroes, ...things].map((row, index) => ({ id: index + 1, entry: PETS, ...row }))),
  rowsOf(GashaponTimesLO, [10, 30, 60, 100, 200].map((times, index) => ({
    id: index + 1, entry: PETS, times, rewards: [diamonds(times * 5), item(ITEM.gashaponTicket, 1 + index)],
  }))),
];
