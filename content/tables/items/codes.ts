import { VOUCHER } from '#client/rules/recharge';
import { TOWER_KEY } from '#client/rules/champion';

/** Items that other tables name. New ones go to the end of their row; a code is never used again. */
export const ITEM = {
  friendPower: 30000120, towerKey: TOWER_KEY, arenaTicket: 30000159, guildBossTicket: 30000184,

  heroSection: 30001001, awakening: 30001002, equipLevel: 30001003, equipSection: 30001004,
  summonerLevel: 30001005, summonerSection: 30001006, summonerDestiny: 30001007,
  toyLevel: 30001008, toyToken: 30001009, seniorToyToken: 30001010, transform: 30001011, transformTime: 30001012,
  gashaponTicket: 30001013, seniorGashaponTicket: 30001014, magicalChip: 30001015, quickIncome: 30001016,
  fishPower: 30001017, redPacket: 30001018, soap: 30001019, neighbourTicket: 30001020,

  voucher: VOUCHER,

  /** One for each colour from green on. */
  anyHeroChip: [30001021, 30001022, 30001023, 30001024, 30001025],
  /** The dishes that feed the turrets, from light to heavy. */
  dishes: [30001031, 30001032, 30001033, 30001034, 30001035, 30001036],
  baits: [30001041, 30001042, 30001043, 30001044],
  goldBags: [30001051, 30001052, 30001053],
  heroBoxes: [30001061, 30001062, 30001063],
  engravings: [30001071, 30001072, 30001073, 30001074, 30001075, 30001076],
  avatars: [30001081, 30001082, 30001083, 30001084],
  surpriseBoxes: [30001091, 30001092, 30001093],
  /** What races run on: the carts, the ovens. */
  energies: [30002001, 30002002],
  /** From a rose to a ring. */
  presents: [30002011, 30002012, 30002013, 30002014],
  /** What pays for a round of the small festivals: snowball, sprout, thread, dye; and the flower that one gives a hero. */
  snowball: 30002021, sprout: 30002022, thread: 30002023, dye: 30002024, bouquet: 30002025,

  /** What the exchanges lead with. */
  dresses: [30001131, 30001132, 30001133, 30001134],
  /** What the exchanges take: one for each large event. */
  die: 30001111, carrot: 30001112, can: 30001113, dango: 30001114,
  /** What pays for a step on the board, a race, a ball, a crossing. */
  sugar: 30001121, match: 30001122, ball: 30001123, shipTicket: 30001124,
  /** What the frog of the lantern festival eats. */
  riceBalls: [30001141, 30001142, 30001143],

  /** Green to red. */
  crystals: [34200001, 34200002, 34200003, 34200004, 34200005],
};
