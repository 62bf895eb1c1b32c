/*
 * Lays out two activities that pay in steps for what a player does or spends. `kind` numbers the
 * steps of one notice, and a config gathers one or more of these. The first activity has three
 * configs that take turns through `inTurn`; the second has one that stays the same. Their help
 * pages are put together by `help`, which reads the numbers of notices and steps from the config,
 * so the text follows when these change.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { BountyConfig, BountyKind } from '#client/rules/bounties';
import { PEACE } from '#client/rules/offers';
import { ENTRANCE, inTurn, type ActivityRows } from '#content/tables/activity/activity';
import { BOUNTY_WEEK, TICKET_WEEK } from '#content/tables/activity/calendar';
import { ITEM } from '#content/tables/items/codes';
import type { Page } from '#content/tables/player/helpRows';
import { diamonds, item } from '#content/tables/values';

/**
 * Ids are `place` * 100 plus the step, from 1: `kind(2, …)` with four targets gives 201 to 204. So
 * each place may stand only once in a config. The rewards of the last target are repeated as the
 * third element, which is why the highest target has to come last: in the first notice that is
 * 120, with its hero box. An empty list throws while the tables are being built.
 */
const kind = (place: number, counts: Deed, targets: [target: number, rewards: RewardTriple[]][]): BountyKind =>
  [counts, targets.map(([target, rewards], index) => [place * 100 + index + 1, [target], rewards]), targets.at(-1)![1]];

/** Each time the notices promise something else, and want a little more or less for it. */
const NOTICES: [BountyConfig, ...BountyConfig[]] = [
  [[
    kind(1, Deed.HighGashaponTimes, [[10, [diamonds(50)]], [30, [item(ITEM.gashaponTicket, 3)]], [60, [item(ITEM.gashaponTicket, 5)]], [120, [item(ITEM.heroBoxes[0]!, 1)]]]),
    kind(2, Deed.CrystalTowerGrade, [[100, [diamonds(50)]], [300, [item(ITEM.crystals[1]!, 3)]], [800, [item(ITEM.crystals[2]!, 3)]], [2000, [item(ITEM.crystals[3]!, 2)]]]),
    kind(3, Deed.ConsumeDiamond, [[300, [item(ITEM.heroSection, 100)]], [1000, [item(ITEM.quickIncome, 2)]], [3000, [item(ITEM.toyToken, 8)]], [6000, [item(ITEM.toyToken, 20)]]]),
  ]],
  [[
    kind(1, Deed.HighGashaponTimes, [[15, [item(ITEM.summonerLevel, 40)]], [40, [item(ITEM.anyHeroChip[2]!, 10)]], [80, [item(ITEM.anyHeroChip[3]!, 10)]], [140, [item(ITEM.anyHeroChip[4]!, 5)]]]),
    kind(2, Deed.CrystalTowerGrade, [[150, [item(ITEM.toyLevel, 30)]], [400, [item(ITEM.toyToken, 3)]], [1000, [item(ITEM.seniorToyToken, 1)]], [2400, [item(ITEM.seniorToyToken, 3)]]]),
    kind(3, Deed.ConsumeDiamond, [[400, [item(ITEM.summonerLevel, 40)]], [1200, [item(ITEM.gashaponTicket, 2)]], [3000, [item(ITEM.seniorGashaponTicket, 2)]], [6000, [item(ITEM.seniorGashaponTicket, 5)]]]),
  ]],
  [[
    kind(1, Deed.HighGashaponTimes, [[20, [item(ITEM.equipLevel, 60)]], [50, [item(ITEM.seniorGashaponTicket, 1)]], [90, [item(ITEM.seniorGashaponTicket, 2)]], [150, [item(ITEM.heroBoxes[0]!, 1)]]]),
    kind(2, Deed.CrystalTowerGrade, [[200, [item(ITEM.equipLevel, 60)]], [500, [item(ITEM.toyToken, 3)]], [1200, [item(ITEM.toyToken, 6)]], [2600, [item(ITEM.crystals[4]!, 1)]]]),
    kind(3, Deed.ConsumeDiamond, [[300, [item(ITEM.transformTime, 1)]], [1000, [item(ITEM.transformTime, 3)]], [2500, [item(ITEM.quickIncome, 3)]], [5000, [item(ITEM.heroBoxes[0]!, 1)]]]),
  ]],
];
/**
 * The help page is written once, from the first config, though the configs take turns. It stays
 * true because each of them has three notices of four steps; a config of another shape would
 * contradict the page.
 */
const [BOUNTIES] = NOTICES;

/**
 * The number of steps is read from the first notice alone, so all notices of a config need equally
 * many. `choice` and `nothing` are lines that make sense only where there are several notices to
 * choose from; the single one of `SHOPPING` passes empty lists.
 */
const help = ([kinds]: BountyConfig, counts: string, choice: string[], nothing: string[]): Page => ({
  悬赏: [...choice, `每张告示有${kinds[0]![1].length}档，每满一档就领一份奖励。`],
  进度: [counts],
  截止: ['时间一到，告示就撕下来；够数却没领的，会寄到信箱。', ...nothing],
});

/** Only for those who know the town: from its seventh day on. */
const OPENING_DAY = 7;
/**
 * One notice only, so its ids are 101 to 104. The second part is a row read by position: the
 * opening day must stay fifth, right before the module.
 */
const SHOPPING: BountyConfig = [
  [kind(1, Deed.ConsumeDiamond, [[200, [diamonds(40)]], [800, [item(ITEM.gashaponTicket, 3)]], [2000, [item(ITEM.gashaponTicket, 6)]], [5000, [item(ITEM.heroBoxes[0]!, 1)]]])],
  [[0, 0, 0, 0, OPENING_DAY, Module.Shop, 'raccoon', '黑市悬赏', '点券消耗', '点券消耗进度', '点券悬赏']],
];

/** The night watch puts up a notice: it pays for what one spends anyway. */
export const bountyRows: ActivityRows[] = [
  {
    code: Activity.ConsumerReward, title: '三件悬赏', banner: '三张告示，只能揭一张', icon: 'scroll', rider: 'hero_23', entrance: ENTRANCE.cycle, priority: 36, after: PEACE,
    dates: BOUNTY_WEEK, grows: true, ...inTurn(NOTICES),
    help: help(BOUNTIES, '招募的次数、宝箱的积分、花掉的点券：活动开始以后的都算，揭告示以前的也算。', [`${BOUNTIES[0].length}张告示只能揭一张，揭下来就不能换。`], ['一张都没揭，就没有奖励。']),
  },
  {
    code: Activity.ConsumerReward2, title: '黑市悬赏', banner: '花出去的，老板都记着', icon: 'receipt', rider: 'hero_31', entrance: ENTRANCE.cycle, priority: 36, after: PEACE,
    dates: TICKET_WEEK, content: SHOPPING, help: help(SHOPPING, '活动开始以后花掉的点券都算。', [], []),
  },
];
