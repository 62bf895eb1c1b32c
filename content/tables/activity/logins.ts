/*
 * Builds the activities that reward turning up and doing small things: sign-in calendars, errands,
 * the wish tree and the hundred days of tickets. Short sketches go through dayRows, errands and
 * tree, which add ids and shared rewards and put the fields into the order of the content tuples.
 * loginRows then joins each content with its dates; where there are several variants, inTurn gets
 * the whole list and its result is spread into the row. The hundred days differ: their row has
 * empty content, and their rewards stand in the separate table hundredDays.
 */
import { HundredDaysLoginLO } from '#client/config/lo/HundredDaysLoginLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Counts } from '#client/proxy/proto/TaskProto';
import type { Blessing, DayOfRewards, Errands } from '#client/rules/activityContents';
import { ENTRANCE, inTurn, type ActivityRows } from '#content/tables/activity/activity';
import { BLESSING_WEEK, ERRAND_WEEK, EVENTS_FROM, STREET_FESTIVAL } from '#content/tables/activity/calendar';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const { gashaponTicket, heroSection, equipLevel, quickIncome, seniorGashaponTicket, seniorToyToken, summonerLevel, toyLevel, toyToken } = ITEM;

/** The last stamp brings a hero of one's choice. */
const STAMPS: RewardTriple[] = [
  item(gashaponTicket, 2), diamonds(100), item(heroSection, 60), item(gashaponTicket, 5), item(quickIncome, 2), diamonds(300), item(ITEM.heroBoxes[1]!, 1),
];
/**
 * Five leaves repeat over the 28 days of the sign-in, chosen by index % 5: days 1 and 6 both give
 * 20 diamonds, and day 28 has index 27, 27 % 5 = 2, the gold bag. A day takes one reward, so [0]
 * picks a single one from the list that goldBags returns. Adding a leaf shifts the rewards of
 * nearly the whole month.
 */
const LEAVES: RewardTriple[] = [diamonds(20), item(heroSection, 30), goldBags(1)[0]!, item(gashaponTicket, 1), item(equipLevel, 20)];
/**
 * The content makes a list of its own from each entry. goldBags(4) is spread, so whatever it
 * returns counts as separate entries, and the length of the festival list depends on it.
 */
const TREATS: RewardTriple[] = [item(gashaponTicket, 1), diamonds(60), item(quickIncome, 1), ...goldBags(4), item(gashaponTicket, 2), diamonds(120), item(seniorGashaponTicket, 1)];

/**
 * The order of the input is the order of the days, counted from 1: the first of STAMPS becomes [1,
 * [item(gashaponTicket, 2)]]. Each reward is wrapped once more because a day holds a list of
 * rewards, even when there is one.
 */
const dayRows = (rewards: readonly RewardTriple[]): [0, DayOfRewards[]] => [0, rewards.map((reward, index) => [index + 1, [reward]])];

/**
 * Only what differs from one errand to the next. The id and the rewards are added by `errands`,
 * which also puts the fields in another order.
 */
type Sketch = [counts: Counts, goal: number, title: string];
/**
 * Each errand of one call pays 10 diamonds and the same prize, and its id is its place plus one.
 * The first sketch of the first race becomes [1, [5], [diamonds(10), item(heroSection, 20)],
 * counts, title]. `cycles` is passed on without being compared to the number of sketches, so the
 * caller must keep them in step: RACES gives 3 with six sketches, two to a round, and WAYS gives 1
 * with three.
 */
const errands = (cycles: number, prize: RewardTriple, sketches: Sketch[]): Errands =>
  [cycles, sketches.map(([counts, goal, title], index) => [index + 1, [goal], [diamonds(10), prize], counts, title])];

/** Each time the race leads past other doors: three rounds of two errands. */
const RACES: [Errands, ...Errands[]] = [
  errands(3, item(heroSection, 20), [
    [Counts.CrystalTowerOpenTowerBox, 5, '听水晶唱歌'], [Counts.FriendInteractTimes, 2, '去朋友家串门'],
    [Counts.CrystalTowerOpenTowerBox, 12, '再听几首'], [Counts.FriendInteractTimes, 5, '再串几家'],
    [Counts.CrystalTowerOpenTowerBox, 25, '听到散场'], [Counts.FriendInteractTimes, 10, '串遍整条街'],
  ]),
  errands(3, item(summonerLevel, 15), [
    [Counts.DailyFortressChallengeNum, 3, '去远古遗迹挖土'], [Counts.ArenaChallengeTimes, 5, '在竞技场热身'],
    [Counts.DailyFortressChallengeNum, 8, '再挖几铲'], [Counts.ArenaChallengeTimes, 12, '再打几场'],
    [Counts.DailyFortressChallengeNum, 14, '挖到天亮'], [Counts.ArenaChallengeTimes, 25, '打到打烊'],
  ]),
  errands(3, item(equipLevel, 20), [
    [Counts.EquipUpGradeTimes, 20, '去铁匠铺敲打'], [Counts.ToyMakerEntryTimes, 3, '在玩具机前排队'],
    [Counts.EquipUpGradeTimes, 60, '再敲几锤'], [Counts.ToyMakerEntryTimes, 8, '再抓几个'],
    [Counts.EquipUpGradeTimes, 120, '敲到火星没了'], [Counts.ToyMakerEntryTimes, 15, '抓到玩具机空了'],
  ]),
];

/**
 * Named because the weeks in WAYS share them: LAMPS is in all three, the others in two each, so a
 * changed goal applies to every week that lists it. The goals are written out in the titles too
 * and must be changed there as well.
 */
const [LAMPS, APPLAUSE, SHOPPING, HAMS]: Sketch[] = [
  [Counts.MixTask, 40, '让街灯亮到40点'], [Counts.CrystalTowerGrade, 10, '替水晶收10分掌声'], [Counts.ConsumeDiamond, 30, '在街上花掉30点券'],
  [Counts.GiveFriendPokeBall, 3, '给3位好友送火腿'],
] as const;
/** What lies on the way is something else each week. */
const WAYS: [Errands, ...Errands[]] = [
  errands(1, item(heroSection, 10), [LAMPS, APPLAUSE, SHOPPING]),
  errands(1, item(equipLevel, 15), [LAMPS, HAMS, SHOPPING]),
  errands(1, item(summonerLevel, 2), [HAMS, APPLAUSE, LAMPS]),
];

/**
 * The number in `desc` is plain text, so it has to be changed together with `goal`. The login
 * wishes have Module.Zero as their jump.
 */
type Wish = [counts: Counts, goal: number, desc: string, jump: Module];
/**
 * `presents` holds a list of rewards for each present, which lets goldBags(4) fill one place
 * whole. `wishes` is one flat list whose order decides which present a wish belongs to.
 */
type Tree = { wishes: Wish[]; presents: RewardTriple[][]; prize: RewardTriple };
/**
 * Returns [0, presents, wishes], both numbered from 1, where each present names the ids of the
 * wishes it hangs on. Wishes are dealt out in order, so moving one in the list can move it to
 * another present. Each wish also pays 15 diamonds and the prize of its tree on its own account.
 */
const tree = ({ wishes, presents, prize }: Tree): Blessing => {
  // Wishes for one present: 8 / 4 = 2. Present 1 has index 0 and asks for wishes 1 and 2; present
  // 4 has index 3 and asks for 3 * 2 + 1 = 7 and 3 * 2 + 2 = 8. The division must come out whole,
  // or the computed ids would not match those of the wishes.
  const label = wishes.length / presents.length;
  return [
    0, presents.map((rewards, index) => [index + 1, rewards, steps(label).map((task) => index * label + task)]),
    wishes.map(([counts, goal, desc, jump], index) => [index + 1, goal, [diamonds(15), prize], counts, desc, jump]),
  ];
};

/** Two for each of four presents. The tree has other wishes, and other presents, each time. */
const TREES: [Blessing, ...Blessing[]] = [
  tree({
    prize: item(heroSection, 30), presents: [[diamonds(100)], [item(gashaponTicket, 3)], [diamonds(100)], [item(seniorGashaponTicket, 2)]],
    wishes: [
      [Counts.LoginDay, 2, '来街上看2天灯', Module.Zero], [Counts.HangUpSystemPassSection, 5, '往前闯5关', Module.HangUpSystem], [Counts.HighGashaponTimes, 3, '招募3位新朋友', Module.Gashapon],
      [Counts.LoginDay, 4, '来街上看4天灯', Module.Zero], [Counts.HeroUpGradeTimes, 40, '陪宠物练40级', Module.Hero], [Counts.TouchGoldHand, 4, '摸4次点金手', Module.TouchGoldHand],
      [Counts.HangUpSystemClickTimes, 800, '亲手揍怪兽800下', Module.HangUpSystem], [Counts.ReceiveHangUpRewardTimes, 10, '清空10次饭盆', Module.HangUpSystem],
    ],
  }),
  tree({
    prize: item(toyLevel, 15), presents: [[item(toyToken, 5)], goldBags(4), [item(gashaponTicket, 3)], [item(seniorToyToken, 3)]],
    wishes: [
      [Counts.ChampionTimes, 10, '爬10次荣耀之塔', Module.Champion], [Counts.FriendCanGet, 3, '吃完3盘料理', Module.FriendHome], [Counts.GuildDevoteTimes, 3, '为联盟出3次力', Module.Guild],
      [Counts.SucceedFish, 30, '钓上30条鱼', Module.Fishing], [Counts.TrialBossTimes, 4, '赶走4次入侵的怪兽', Module.TrialBoss], [Counts.ShopBuyTimes, 8, '在黑市买8样东西', Module.Shop],
      [Counts.GuildTranscriptTimes, 6, '挑战6次联盟首领', Module.GuildTranscript], [Counts.HangUpChallengeTimes, 120, '给队伍加油120场', Module.HangUpSystem],
    ],
  }),
  tree({
    prize: item(summonerLevel, 15), presents: [[item(quickIncome, 2)], [diamonds(120)], [item(ITEM.anyHeroChip[3]!, 10)], [item(ITEM.heroBoxes[0]!, 1)]],
    wishes: [
      [Counts.QualifyingTimes, 5, '打5场排位赛', Module.Qualifying], [Counts.HeroArtifactUpGradeTimes, 5, '把玩具升5级', Module.HeroArtifact], [Counts.GuildSkillLearnTimes, 3, '学3次联盟手艺', Module.Guild],
      [Counts.ServerBossChallengeTimes, 4, '挑战4次王级怪兽', Module.ServerBoss], [Counts.ArenaChallengeTimes, 15, '在竞技场打15场', Module.SeasonArena], [Counts.MysticalShopRefreshTime, 3, '让浣熊换3次货', Module.Shop],
      [Counts.HangUpSystemPassSection, 8, '往前闯8关', Module.HangUpSystem], [Counts.CrystalTowerOpenTowerBox, 10, '听10颗水晶唱歌', Module.CrystalTower],
    ],
  }),
];

/** Whoever comes back finds something waiting, and sees what tomorrow will bring. */
export const loginRows: ActivityRows[] = [
  { code: Activity.SevenLoginDay, title: '七日签到', icon: 'envelope', dates: { from: 'player' }, content: dayRows(STAMPS) },
  {
    code: Activity.DailySignIn, title: '每日签到', banner: '翻到哪一页，哪一页就是你的', icon: 'tear-off-calendar', rider: 'hero_21', entrance: ENTRANCE.fix, priority: 40,
    dates: { from: 'month' }, content: dayRows(steps(28, 0).slice(0, 28).map((index) => LEAVES[index % LEAVES.length]!)),
  },
  {
    code: Activity.DailyLogin, title: '节日点心', banner: '趁热吃，隔夜就没有了', icon: 'dumpling', rider: 'hero_11', entrance: ENTRANCE.festival, priority: 40,
    dates: STREET_FESTIVAL, content: TREATS.map((reward) => [reward]),
  },
  {
    code: Activity.DailyCommonTask, title: '今日跑腿', banner: '顺路的事，顺手的钱', icon: 'scroll', rider: 'hero_44', entrance: ENTRANCE.cycle, priority: 34, dates: { from: 'day' }, grows: true,
    ...inTurn(WAYS),
  },
  {
    code: Activity.DailyCommonTask2, title: '跑腿比赛', banner: '跑完一圈，还有一圈', icon: 'running-shoe', rider: 'hero_22', entrance: ENTRANCE.cycle, priority: 35, dates: ERRAND_WEEK,
    grows: true, ...inTurn(RACES),
  },
  {
    code: Activity.SdBlessing, title: '树下的礼物', banner: '标签上的事做完，礼物自己会晃', icon: 'christmas-tree', rider: 'hero_24', entrance: ENTRANCE.cycle, priority: 36, dates: BLESSING_WEEK,
    grows: true, ...inTurn(TREES),
  },
  {
    code: Activity.HundredDaysLogin, title: '登录送千抽', banner: '每天十张船票，来一百天就是一千张', icon: 'tear-off-calendar', rider: 'hero_53', entrance: ENTRANCE.draws,
    priority: 40, after: EVENTS_FROM, dates: { from: 'player' }, content: [],
  },
];

/**
 * The banner of the activity says this number in words, ten a day and a thousand in a hundred
 * days, so the text has to follow a change here.
 */
export const TICKETS_A_DAY = 10;
/**
 * One row for each day, with the day as its id: 100 rows of 10 tickets make the 1000 that the
 * title promises.
 */
export const hundredDays = rowsOf(HundredDaysLoginLO, steps(100).map((id) => ({ id, reward: [item(ITEM.shipTicket, TICKETS_A_DAY)] })));
