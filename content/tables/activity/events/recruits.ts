/*
 * Sets up a draw for pets and supplies that costs one ship ticket a turn and ends after 1000
 * turns. One table holds names, chances and contents; the config takes the numbers from it and the
 * help text the names, so what is told and what is drawn cannot drift apart.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import type { RecruitConfig } from '#client/rules/events/recruits';
import { ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { EVENTS_FROM } from '#content/tables/activity/calendar';
import { TICKETS_A_DAY } from '#content/tables/activity/logins';
import { guest } from '#content/tables/hero/arrivals';
import { HEROES } from '#content/tables/hero/roster';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';

/**
 * The pets of a group follow the roster, so a new hero joins the draw by its quality alone. The
 * chance belongs to the whole group and does not grow with it.
 */
const heroesOf = (color: Color) => HEROES.filter(({ quality }) => quality === color).map(({ family }) => guest(family));

/** In ten-thousandths. Ten tickets are worth one of the pet shop. */
const POOL: [name: string, chance: number, things: RecruitConfig['t_pool'][number][1]][] = [
  ['红色宠物', 20, heroesOf(Color.EColorTypeRed)],
  ['橙色宠物', 80, heroesOf(Color.EColorTypeOrange)],
  ['紫色宠物', 220, heroesOf(Color.EColorTypePurple)],
  ['蓝色宠物', 300, heroesOf(Color.EColorTypeBlue)],
  ['万能碎片', 100, [item(ITEM.anyHeroChip[2]!, 5)]],
  ['小袋金币', 140, [item(ITEM.goldBags[0]!, 1)]],
  ['强化螺丝', 2800, [item(ITEM.equipLevel, 3)]],
  ['玩具齿轮', 2600, [item(ITEM.toyLevel, 3)]],
  ['训练笔记', 2400, [item(ITEM.summonerLevel, 3)]],
  ['面包屑', 1340, [item(ITEM.baits[1]!, 1)]],
];

/**
 * The names are dropped here. The chances add up to 10,000, of which the four groups of pets hold
 * 20 + 80 + 220 + 300 = 620, or 6.2%.
 */
const CONTENT: RecruitConfig = {
  t_const: { cost: [item(ITEM.shipTicket, 1)], max_times: 1000 },
  t_pool: POOL.map(([, chance, things]) => [chance, things]),
};

export const recruitRows: ActivityRows[] = [{
  code: Activity.OverseasRecruit, title: '远洋来客', banner: '暖灯号靠岸了，谁会走下舷梯', icon: 'ship', rider: 'hero_46', entrance: ENTRANCE.draws, priority: 41,
  after: EVENTS_FROM, dates: { from: 'player' }, content: CONTENT,
  help: {
    上岸: ['一张船票接一位客人，或者他托运的行李。', `船上一共${CONTENT.t_const.max_times}个座位，坐满就开船。`, `船票从「登录送千抽」来，每天${TICKETS_A_DAY}张。`],
    概率: POOL.map(([name, chance]) => `${name}：${chance / 100}%`),
  },
}];
