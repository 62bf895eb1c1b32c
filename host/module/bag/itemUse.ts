/*
 * Works out what an item yields when it is used, and what chips can be put together into. A table
 * leads from the kind of an item to the function that knows its yield; the result is a list of
 * entries that the caller grants. Payment is the caller's part too: the bag takes used items
 * before it calls `useItem`, but asks `compound` for the number of chips first and pays
 * afterwards. Some kinds yield no entries and change the player's state instead.
 */
import { ItemLO } from '#client/config/lo/ItemLO';
import { Json } from '#client/extension/stream/Json';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';
import { chancesAt } from '#client/rules/arrivals';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { gathered, goldIncome } from '#client/rules/idleIncome';
import { chipRecipe, choicesOf, contentsOf, dressIn, piecesPerWhole } from '#client/rules/items';
import { drawn } from '#client/rules/random';
import { missing, type Entry } from '#host/game/booking';
import { newSeed } from '#host/game/luck';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { boostOf } from '#host/module/activity/boost';
import { openCrystals } from '#host/module/crystalTower/crystals';
import { strengthen } from '#host/module/fishing/angler';
import { shortenBreakThrough } from '#host/module/heroTransform/cabin';

/** What comes out of so many of an item; `choice` is the player's, where he has one. */
type Use = (player: Player, item: ItemLO, num: number, choice: number) => Entry[];

const HOUR = 3600;

/**
 * A kind that has no entry here can't be used: `useItem` refuses it.
 */
const USES: Partial<Record<Kind, Use>> = {
  [Kind.EPropTypeRandomBox]: contentsByChance,
  // The rewards are drawn as for a random box, then handed to `openCrystals`, whose result is what
  // the player gets.
  [Kind.EPropTypeCrystalTowerBox]: (player, item, num) => openCrystals(player, item, num, contentsByChance(player, item, num)),
  [Kind.EPropTypeFixedBox]: (_player, item, num) => contentsOf(item).map((thing) => times(thing, num)),
  [Kind.EPropTypeFashionGift](player, item, num) {
    const dress = dressIn(item)!;
    // A second one would be lost.
    demand(num === 1 && missing(player, [dress]).length, ErrorCode.AlreadyDone);
    return [dress];
  },
  [Kind.EPropTypeSelectBox]: chosen,
  [Kind.EPropTypeSecondChip]: chosen,
  /** What the campaign brings in so many hours, at once. */
  [Kind.EPropTypeQuickOutPut]: (player, item, num) => gathered(player.state.riskLayer, hoursOf(item) * num * HOUR, newSeed(player.game), boostOf(player)),
  // Unlike the kind above it takes no seed.
  [Kind.EPropTypeRandomByHangUpSystem]: (player, item, num) => goldIncome(player.state.riskLayer, hoursOf(item) * num * HOUR, boostOf(player)),
  // The gain goes straight to the player, so there is nothing to grant: three items with a power
  // of 5 add 15.
  [Kind.EPropTypeFishPower](player, { effect }, num) {
    strengthen(player, Json.parse<{ power: number }>(effect)!.power * num);
    return [];
  },
  [Kind.EPropTypeReduceTransformTime](player, { effect }, num) {
    shortenBreakThrough(player, Json.parse<{ seconds: number }>(effect)!.seconds * num);
    return [];
  },
};

/**
 * Checks that `num` is above zero, which the bag's `use` leaves to it; the upper limit is checked
 * there. An unknown code finds no item and no use, and is refused with the same error.
 */
export function useItem(player: Player, code: number, num: number, choice: number): Entry[] {
  const item = ItemLO.get(code);
  const use = USES[item?.type as Kind];
  demand(item && use && num > 0, ErrorCode.BadValue);
  return use(player, item, num, choice);
}

/**
 * The number must be among the choices that the item offers; one choice holds for the whole
 * amount.
 */
function chosen(_player: Player, item: ItemLO, num: number, wanted: number): Entry[] {
  const choice = choicesOf(item).find((each) => each.choice === wanted);
  demand(choice, ErrorCode.BadValue);
  return [times(choice.thing, num)];
}

const times = ([type, code, each]: Entry, num: number): Entry => [type, code, each * num];
/**
 * Callers turn this into seconds: two items of 4 hours make 4 * 2 * 3600 = 28800.
 */
const hoursOf = ({ effect }: ItemLO): number => Json.parse<{ hours: number }>(effect)!.hours;

/** How many chips it takes to make something so many times, and what that gives. */
export function compound(player: Player, code: number, num: number): { chips: number; made: Entry[] } {
  // Neither checks `num` nor takes the chips: the bag has checked the range before and pays after,
  // once it knows that the result is welcome.
  const item = ItemLO.get(code);
  const recipe = chipRecipe(item);
  if (recipe) return { chips: recipe.chips * num, made: [[recipe.result[0], recipe.result[1], recipe.result[2] * num]] };
  demand(item?.type === Kind.EPropTypeChip2, ErrorCode.BadValue);
  // Without a fixed recipe the result is drawn, once for each whole.
  return { chips: piecesPerWhole(item) * num, made: contentsByChance(player, item, num) };
}

/** So many times one of the things that the item shows, each with its probability. */
function contentsByChance({ state, game }: Player, { rewardsShow }: ItemLO, num: number): Entry[] {
  demand(rewardsShow?.length, ErrorCode.BadValue);
  const chances = chancesAt(rewardsShow, state.riskLayer);
  // Each draw is independent, so the same thing can come up repeatedly; the sum below merges such
  // entries and drops the probability.
  const draws = Array.from({ length: num }, () => drawn(chances, ([, , , probability]) => probability, game.random)!);
  return addedUp(draws.map(([type, made, each]) => [type, made, each]));
}
