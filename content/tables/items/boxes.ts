import type { RewardTriple } from '#client/config/RewardList';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { guest } from '#content/tables/hero/arrivals';
import { HEROES } from '#content/tables/hero/roster';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, fishMoney, item } from '#content/tables/values';

type Odds = [thing: RewardTriple, probability: number][];

const [GREEN_CHIP, , PURPLE_CHIP, ORANGE_CHIP] = ITEM.anyHeroChip as [number, number, number, number];
const [SMALL_BAG, BAG, LARGE_BAG] = ITEM.goldBags as [number, number, number];
const [PURPLE_HERO, ORANGE_HERO, RED_HERO] = ITEM.heroBoxes as [number, number, number];

/** What may be in a surprise box, in hundredths of a percent. The host draws by these very numbers, and the player can read them. */
const SURPRISES: Odds[] = [
  [
    [item(SMALL_BAG, 1), 4000], [item(ITEM.summonerLevel, 10), 2500], [item(GREEN_CHIP, 10), 2000], [item(ITEM.gashaponTicket, 1), 1300],
    [diamonds(50), 199], [item(PURPLE_HERO, 1), 1],
  ],
  [
    [item(BAG, 1), 3500], [item(ITEM.gashaponTicket, 2), 2500], [item(PURPLE_CHIP, 10), 2500], [diamonds(100), 1000],
    [item(ITEM.seniorGashaponTicket, 1), 400], [item(PURPLE_HERO, 1), 90], [item(ORANGE_HERO, 1), 10],
  ],
  [
    [item(LARGE_BAG, 1), 3000], [item(ITEM.seniorGashaponTicket, 1), 3000], [item(ORANGE_CHIP, 10), 2500], [item(ITEM.toyToken, 2), 1000],
    [item(ORANGE_HERO, 1), 450], [item(RED_HERO, 1), 50],
  ],
];

/** What falls out of a crystal while it sings, from green to red: a little of what is always short. */
const SONGS: Odds[] = [
  [
    [item(ITEM.summonerLevel, 4), 4900], [item(ITEM.heroSection, 8), 2500], [diamonds(2), 1000], [item(SMALL_BAG, 1), 100],
    [item(ITEM.toyToken, 1), 900], [item(ITEM.gashaponTicket, 1), 600],
  ],
  [
    [item(ITEM.summonerLevel, 8), 4400], [fishMoney(40), 2400], [diamonds(3), 1000], [item(SMALL_BAG, 1), 100],
    [item(ITEM.toyToken, 1), 1200], [item(ITEM.gashaponTicket, 1), 900],
  ],
  [
    [item(ITEM.summonerLevel, 15), 4550], [fishMoney(80), 2300], [diamonds(5), 800], [item(SMALL_BAG, 1), 150],
    [item(ITEM.toyToken, 2), 1200], [item(ITEM.gashaponTicket, 1), 1000],
  ],
  [
    [item(ITEM.summonerLevel, 30), 3900], [item(ITEM.toyToken, 3), 2000], [item(ITEM.gashaponTicket, 2), 2000], [item(BAG, 1), 100],
    [item(ITEM.seniorToyToken, 1), 1000], [item(ITEM.seniorGashaponTicket, 1), 1000],
  ],
  [
    [item(ORANGE_CHIP, 5), 4200], [item(ITEM.seniorToyToken, 2), 2500], [item(ITEM.seniorGashaponTicket, 1), 2500], [item(BAG, 1), 300],
    [item(ITEM.toyToken, 4), 500],
  ],
];

/** As the table of items writes them. */
const written = (odds: Odds) =>
  odds.map(([[type, code, num], probability]): [type: number, code: number, num: number, probability: number] => [type, code, num, probability]);
export const boxChances = SURPRISES.map(written);
export const crystalChances = SONGS.map(written);

/** Who may come out of the large lantern: heroes of each colour, everybody with so many hundredths of a percent. */
const GUESTS: [color: Color, chance: number][] = [[Color.EColorTypePurple, 500], [Color.EColorTypeOrange, 230], [Color.EColorTypeRed, 85]];

export const lanternChances = GUESTS.flatMap(([color, chance]) =>
  HEROES.filter(({ quality }) => quality === color).map(({ family }): [number, number, number, number] => [...guest(family), chance]));
