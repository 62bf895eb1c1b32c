/*
 * Builds the gifts that are sold for money, and the thanks for what has been paid. One list of
 * gifts feeds two outputs: `content`, with the rewards, and `goods`, with the number, name and
 * price for the till. goodsId(code, gift) ties the two together, so both must come from the same
 * list and the code must be that of the row. `offers` does this for the plain cases; milestones,
 * triggers and daily specials need other fields, so they write their own tuples and use goodsOf
 * alone. `value` supplies the worth shown beside a price.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { RechargeThanks } from '#client/rules/activityContents';
import { GiftType, PEACE, type MilestoneGift, type Offer, type TriggerGift } from '#client/rules/offers';
import { ENTRANCE, goodsId, type ActivityRows, type Goods } from '#content/tables/activity/activity';
import { BARGAIN_WEEK } from '#content/tables/activity/calendar';
import { heroChip, heroCode } from '#content/tables/hero/codes';
import { HEROES } from '#content/tables/hero/roster';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { marketPrice } from '#content/tables/items/shop';
import { diamonds, hero, item } from '#content/tables/values';

const { gashaponTicket, heroSection, equipLevel, quickIncome, summonerLevel, toyToken, transform } = ITEM;
/** 点券 for one 元. */
const RATE = 10;

/** Gifts that one can only have for money. `name` and `price` go to the till, too. */
type Gift = { gift: number; name: string; price: number; rewards: RewardTriple[] };

/** In 元: what the same things cost in the black market. A hero costs as much as the box from which one chooses him. */
function value(rewards: readonly RewardTriple[], friend = 0): number {
  // Gifts without a hero leave `friend` out. When no hero in HEROES has the given family, the
  // quality is undefined and no box is added to the price.
  const quality = HEROES.find(({ family }) => family === friend)?.quality;
  // The boxes are ordered by quality from purple upwards: a purple hero takes heroBoxes[0], one
  // step better takes heroBoxes[1]. A friend passed in must therefore be purple or better.
  // marketPrice counts in 点券, so a sum of 684 becomes 68.4 and is rounded to 68 元.
  return Math.round(marketPrice([...rewards, ...(quality ? [item(ITEM.heroBoxes[quality - Color.EColorTypePurple]!, 1)] : [])]) / RATE);
}

/**
 * Picks three fields by name, so the rewards and the extra fields of MILESTONES and TRIGGERED do
 * not travel to the till.
 */
const goodsOf = (gifts: readonly Gift[]): Goods[] => gifts.map(({ gift, name, price }) => ({ gift, name, price }));
/**
 * `code` must be the activity of the row into which the result is spread. `ownOf` supplies the end
 * of each tuple: the first gift of WELCOME becomes [1, goodsId(code, 1), 0, rewards, 0, 0, name,
 * ratio]. `const Own` makes TypeScript infer that end as a tuple; without it the places would
 * widen into an array and no longer fit the offer.
 */
const offers = <const Own extends unknown[]>(code: number, gifts: readonly Gift[], ownOf: (gift: Gift, index: number) => Own) => ({
  content: gifts.map((each, index): Offer<Own> => [each.gift, goodsId(code, each.gift), 0, each.rewards, ...ownOf(each, index)]),
  goods: goodsOf(gifts),
});

/**
 * FLAVOURS is read by the same index, so a fourth gift here needs a fourth flavour.
 */
const FIRST_DAYS: Gift[] = [
  { gift: 1, name: '新人礼包', price: 6, rewards: [diamonds(60), item(gashaponTicket, 3), item(heroSection, 200)] },
  { gift: 2, name: '练功礼包', price: 12, rewards: [diamonds(120), item(quickIncome, 3), item(equipLevel, 300)] },
  { gift: 3, name: '冒险礼包', price: 18, rewards: [diamonds(180), item(gashaponTicket, 5), ...goldBags(8)] },
];
/** What the scoops of the ice cream are made of. */
const FLAVOURS = ['berry', 'mint', 'mango'];

/**
 * For this list and WELCOME the last field is how many times its price a gift is worth, rounded
 * down: goods worth 20 元 for a price of 6 show 3.
 */
const SIDE_BY_SIDE: Gift[] = [
  { gift: 1, name: '小气球', price: 6, rewards: [diamonds(60), item(gashaponTicket, 2), item(equipLevel, 200)] },
  { gift: 2, name: '大气球', price: 30, rewards: [diamonds(300), item(gashaponTicket, 8), item(quickIncome, 3)] },
  { gift: 3, name: '一大把', price: 68, rewards: [diamonds(680), item(gashaponTicket, 15), item(toyToken, 20), item(transform, 30)] },
];

/** Who is the shadow on the newcomer's boat? One chooses. */
const WELCOME: Gift[] = [
  { gift: 1, name: '认个脸', price: 6, rewards: [diamonds(60), item(heroSection, 150), item(gashaponTicket, 1)] },
  { gift: 2, name: '交个朋友', price: 30, rewards: [diamonds(300), item(ITEM.heroBoxes[0]!, 1)] },
  { gift: 3, name: '住到一起', price: 68, rewards: [diamonds(680), item(ITEM.heroBoxes[1]!, 1)] },
];

/**
 * Its row passes it to `offers` as a list of one, and shows the full value in 元 instead of a
 * ratio.
 */
const LUCK: Gift = { gift: 1, name: '幸运礼包', price: 1, rewards: [diamonds(60), item(gashaponTicket, 2), ...goldBags(4)] };

/** The fox who shows the first recharge comes with it, and the panda with what follows. */
const [FOX, PANDA] = [1, 2];
/**
 * All three lists of rewards belong to one purchase, gift 1 at 6 元. The fox comes first as a hero
 * and later as chips, so both codes derive from the same FOX.
 */
const FIRST_PACK: RewardTriple[][] = [
  [hero(heroCode(FOX)), diamonds(60)], [item(gashaponTicket, 5), item(heroSection, 100)], [item(heroChip(FOX), 30), ...goldBags(4)],
];
/**
 * The hero must stay first among the rewards. The row for this gift drops the first entry and
 * passes PANDA to `value` instead, so that he is priced as a box and not counted among the goods.
 */
const AFTER_IT: Gift = { gift: 1, name: '首充特惠', price: 30, rewards: [hero(heroCode(PANDA, 2)), diamonds(300), item(gashaponTicket, 5)] };

/** For all that has been paid since: three thanks for the smaller amount, three for the larger one. */
const THANKS: [amount: number, days: RewardTriple[][]][] = [
  [30, [[item(gashaponTicket, 5)], [item(quickIncome, 3), diamonds(100)], [item(ITEM.heroBoxes[0]!, 1)]]],
  [98, [[item(gashaponTicket, 10)], [item(toyToken, 10), diamonds(300)], [item(ITEM.heroBoxes[1]!, 1)]]],
];

/** Sections, stages of the canyon, floors of the maze. Gifts of one way have a hundred ids. */
const GOALS: [type: GiftType, goals: number[]][] = [
  [GiftType.PassGift, [20, 40, 60, 80, 100, 120, 150, 180, 210, 240, 270, 300]],
  [GiftType.ValleyGuardBattleGift, [5, 10, 15, 20, 25, 30]],
  [GiftType.AbyssLabyrinthGift, [1, 2, 3, 4, 5, 6]],
];
const PRICES = [6, 12, 18, 30];
/**
 * The index starts again at 0 for each way, and the gift number is type * 100 + index. A way can
 * therefore have at most a hundred goals before its numbers run into those of the next type.
 */
const MILESTONES = GOALS.flatMap(([type, goals]) => goals.map((goal, index): Gift & { type: GiftType; goal: number } => {
  // The price climbs over the first four goals of a way, 6, 12, 18, 30, and stays at 30 for all
  // later ones, because the index is held at the last price.
  const price = PRICES[Math.min(index, PRICES.length - 1)]!;
  // The three kinds of goods take turns by index % 3, at 25 pieces for each 元. Index 0 costs 6 and
  // brings 150 heroSection, 60 diamonds and 6 / 3 = 2 tickets; index 4 costs 30 and brings 750
  // equipLevel, 300 diamonds and 10 tickets.
  const extra = [item(heroSection, price * 25), item(equipLevel, price * 25), item(summonerLevel, price * 25)][index % 3]!;
  return { type, goal, price, gift: type * 100 + index, name: '限时乐惠', rewards: [diamonds(price * RATE), item(gashaponTicket, Math.ceil(price / 3)), extra] };
}));

/**
 * The place in this list becomes the gift number: levels take 1 to 8, stars 9 to 14. A goal
 * inserted in the middle would renumber those behind it and change their goods ids, so new ones go
 * at the end.
 */
const TRIGGERS: [deed: Deed, goal: number][] = [
  ...[10, 15, 20, 30, 40, 50, 60, 80].map((level): [Deed, number] => [Deed.LevelUpTeam, level]),
  ...[4, 6, 8, 10, 12, 14].map((stars): [Deed, number] => [Deed.HeroStarOne, stars]),
];
/**
 * Anything other than LevelUpTeam gets the name and the tickets of the star gifts, so a third kind
 * of deed needs a branch of its own in both places.
 */
const TRIGGERED = TRIGGERS.map(([deed, goal], index): Gift & { deed: Deed; goal: number } => ({
  deed, goal, gift: index + 1, price: 12, name: deed === Deed.LevelUpTeam ? '升级贺礼' : '升星贺礼',
  rewards: [diamonds(120), deed === Deed.LevelUpTeam ? item(quickIncome, 3) : item(gashaponTicket, 3)],
}));

/** One a day. */
const SPECIALS: Gift[] = ([
  [1, [diamonds(30), item(heroSection, 60)]],
  [3, [diamonds(30), item(gashaponTicket, 1)]],
  [6, [diamonds(60), item(equipLevel, 200), item(gashaponTicket, 1)]],
  [6, [diamonds(60), item(quickIncome, 2)]],
  [12, [diamonds(120), item(summonerLevel, 300), item(gashaponTicket, 2)]],
  [12, [diamonds(120), item(toyToken, 6), item(gashaponTicket, 1)]],
  [18, [diamonds(180), item(gashaponTicket, 6)]],
] as [number, RewardTriple[]][]).map(([price, rewards], index) => ({ gift: index + 1, name: '每日特惠', price, rewards }));

/**
 * Rows that spread `offers` get content and goods from it; the others must give both from the same
 * list. The thanks have no goods, since nothing is sold there. Their ids are place * 10 + index +
 * 1, so 1 to 3 for the smaller amount and 11 to 13 for the larger. The daily specials order their
 * tuple differently: the rewards stand third and the value last.
 */
export const offerRows: ActivityRows[] = [
  {
    code: Activity.NewRole, title: '新人礼包', icon: 'soft-ice-cream', after: PEACE, dates: { from: 'player', days: 5 },
    ...offers(Activity.NewRole, FIRST_DAYS, ({ name, rewards }, index) => [0, FLAVOURS[index]!, name, value(rewards)]),
  },
  {
    code: Activity.NewRole1016, title: '气球礼包', banner: '攥紧了，一松手就飞了', icon: 'balloon', rider: 'hero_2', entrance: ENTRANCE.cycle, priority: 38,
    after: PEACE, dates: { from: 'player', day: 4, days: 7 },
    ...offers(Activity.NewRole1016, SIDE_BY_SIDE, ({ name, price, rewards }) => [0, 0, name, Math.floor(value(rewards) / price)]),
  },
  {
    code: Activity.LanternNewRole, title: '新伙伴', icon: 'balloon',
    ...offers(Activity.LanternNewRole, WELCOME, ({ name, price, rewards }) => [0, 0, name, Math.floor(value(rewards) / price)]),
  },
  {
    code: Activity.NoRechargeGift, title: '幸运礼包', icon: 'fortune-cookie', after: PEACE, dates: { from: 'milestone', days: 3 },
    ...offers(Activity.NoRechargeGift, [LUCK], ({ name, rewards }) => [0, 0, name, value(rewards)]),
  },
  {
    code: Activity.Newfirstrecharge, title: '首次充值', icon: 'wrapped-gift', after: PEACE, dates: { from: 'player' },
    content: [goodsId(Activity.Newfirstrecharge, 1), FIRST_PACK], goods: [{ gift: 1, price: 6 }],
  },
  {
    code: Activity.CareerGift, title: '首充特惠', icon: 'wrapped-gift', after: PEACE, dates: { from: 'milestone', days: 7 },
    ...offers(Activity.CareerGift, [AFTER_IT], ({ name, rewards: [, ...rewards] }) => [0, 0, name, value(rewards, PANDA)]),
  },
  {
    code: Activity.FirstRecharge, title: '充值谢礼', icon: 'wrapped-gift', after: PEACE, dates: { from: 'milestone' },
    content: THANKS.flatMap(([amount, days], place) => days.map((rewards, index): RechargeThanks => [place * 10 + index + 1, amount, index + 1, rewards])),
  },
  {
    code: Activity.PassGift, title: '限时乐惠', icon: 'stopwatch', after: PEACE, dates: { from: 'player' },
    content: MILESTONES.map(({ gift, rewards, type, goal }): MilestoneGift => [gift, goodsId(Activity.PassGift, gift), 0, rewards, type, goal]),
    goods: goodsOf(MILESTONES),
  },
  {
    code: Activity.TriggerGifts, title: '贺礼', icon: 'bouquet', after: PEACE, dates: { from: 'player' },
    content: TRIGGERED.map(({ gift, rewards, deed, goal }): TriggerGift => [gift, goodsId(Activity.TriggerGifts, gift), 0, rewards, deed, goal]),
    goods: goodsOf(TRIGGERED),
  },
  {
    code: Activity.SmallGift, title: '每日特惠', icon: 'dumpling', after: PEACE, dates: BARGAIN_WEEK,
    content: SPECIALS.map(({ gift, rewards }) => [gift, goodsId(Activity.SmallGift, gift), rewards, 0, 0, value(rewards)]), goods: goodsOf(SPECIALS),
  },
];
