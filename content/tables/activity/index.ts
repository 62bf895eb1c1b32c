/*
 * Gathers the rows and finished tables of the activity modules into one flat list, activityRows.
 * The row lists named in `groups` are flattened and handed to activityTables in a single call, so
 * that call sees all groups together and in the order of `groups`. Tables that other modules have
 * already built skip that step and are appended behind its result. A new row list must therefore
 * be imported and added to `groups`, while a ready-made table belongs in the export itself.
 */
import { activityTables, ENTRANCE, PEACE, type ActivityRows } from '#content/tables/activity/activity';
import { cardRows } from '#content/tables/activity/cards';
import { carnivalRows } from '#content/tables/activity/carnival';
import { gameRows } from '#content/tables/activity/games';
import { giftLists } from '#content/tables/activity/giftLists';
import { hundredDays, loginRows } from '#content/tables/activity/logins';
import { boardRows, marketsOfEvents } from '#content/tables/activity/events/board';
import { exchangeRows } from '#content/tables/activity/events/exchanges';
import { wheelRows } from '#content/tables/activity/events/wheel';
import { canRows } from '#content/tables/activity/events/cans';
import { lanternRows } from '#content/tables/activity/events/lanterns';
import { recruitRows } from '#content/tables/activity/events/recruits';
import { bountyRows } from '#content/tables/activity/bounties';
import { groupRows } from '#content/tables/activity/groupBuying';
import { offerRows } from '#content/tables/activity/offers';
import { communityRows } from '#content/tables/activity/community';
import { honorTables, passRows } from '#content/tables/activity/passes';
import { flowerRows } from '#content/tables/activity/flowers';
import { liveRows } from '#content/tables/activity/liveStream';
import { snowRows } from '#content/tables/activity/snowmen';
import { presentRows, swapRows } from '#content/tables/activity/presents';
import { magpieRows, magpieTables } from '#content/tables/activity/magpie';
import { raceRows } from '#content/tables/activity/races';
import { packs } from '#content/tables/activity/packs';
import { stageRows } from '#content/tables/activity/stages';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { item, diamonds } from '#content/tables/values';
import { ITEM } from '#content/tables/items/codes';

/**
 * Neither row sets `dates`. The first waits for PEACE and has nothing in its content; the second
 * carries its condition in the content, vip_level 3 beside one reward of 200 diamonds and 5
 * tickets.
 */
const always: ActivityRows[] = [
  {
    code: Activity.VipPrivilege, title: '贵宾特权', banner: '等级越高，镇上的门路越多', icon: 'crown', entrance: ENTRANCE.fix, priority: 10,
    after: PEACE, content: [],
  },
  {
    code: Activity.EnjoyPrivileges, title: '贵宾专享', banner: '社区里给老朋友留了礼物', icon: 'love-letter', entrance: ENTRANCE.fix, priority: 1,
    content: { t_const: { vip_level: 3 }, t_event_reward: [{ rewards: [diamonds(200), item(ITEM.gashaponTicket, 5)] }] },
  },
];

/** A new group adds its line. */
const groups: ActivityRows[][] = [
  always,
  giftLists,
  cardRows,
  passRows,
  loginRows,
  carnivalRows,
  offerRows,
  groupRows,
  bountyRows,
  recruitRows,
  exchangeRows,
  wheelRows,
  canRows,
  lanternRows,
  boardRows,
  gameRows,
  stageRows,
  liveRows,
  presentRows,
  snowRows,
  swapRows,
  flowerRows,
  magpieRows,
  raceRows,
  communityRows,
];

/**
 * flat() takes off one level, so each entry of `groups` must be a plain list of rows. packs,
 * marketsOfEvents and hundredDays stand here as single elements, while magpieTables and
 * honorTables are arrays of two tables and have to be spread, or a nested array would end up among
 * the tables.
 */
export const activityRows = [...activityTables(groups.flat()), packs, marketsOfEvents, ...magpieTables, ...honorTables, hundredDays];
