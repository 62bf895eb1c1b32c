/*
 * Answers the requests of a fisher, from the cast to the sale, and lets fish be owned and granted
 * like other goods. A catch goes from `bite` through `land` onto the hook, and from there into the
 * box by `store` or away by `sell`. The hook holds one fish, so the next cast puts it away first.
 * Casts, break-throughs and purchases of power carry the number the client last saw, by which a
 * repeated request is recognised instead of being done twice.
 */
import { ConstLO } from '#client/config/ConstLO';
import { FishHandbookLO } from '#client/config/lo/FishHandbookLO';
import { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { FishLO } from '#client/config/lo/FishLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { FishingDefine } from '#client/proxy/define/FishingDefine';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EFishingResult_Fishing_Enum as Result, FishingInfoP_Fishing_S2C } from '#client/proxy/proto/FishingProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { attemptCosts } from '#client/rules/attempts';
import { ErrorCode } from '#client/rules/ErrorCode';
import { biteOdds, cast, caught, fishExp, fishPrice, landsBoot, MEAL, type Catch } from '#client/rules/fishing';
import { chosen } from '#client/rules/random';
import { grant, pay, type Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import {
  anglerOf,
  attributesOf,
  breakThrough,
  fishOf,
  fishRecord,
  gearRecords,
  historyRecord,
  infoOf,
  landedBy,
  learn,
  newFish,
  restedBy,
  type OwnedFish,
} from '#host/module/fishing/angler';
import { gearAnswers } from '#host/module/fishing/gear';

/** Casts, catches, and what becomes of them. */
export const Fishing = serverModule(FishingDefine, {
  ...gearAnswers,
  GetFishingSystemInfo: (player) => ({
    fishingInfo: infoOf(player),
    fishList: fishOf(player).all.map(fishRecord),
    fishEquipInfoList: gearRecords(player),
    historyInfoList: Object.keys(anglerOf(player).landings).map((code) => historyRecord(player, Number(code))),
  }),

  Fishing(player, { times }) {
    demandUnlocked(player, Module.Fishing);
    const angler = anglerOf(player);
    // The counter rises with each cast, so one less is the last cast asked for again. With
    // `angler.times` at 5, a 4 gets the stored answer, a 5 casts, and anything else is refused
    // below.
    if (angler.answer && times === angler.times - 1) return angler.answer;
    demand(times === angler.times, ErrorCode.Changed);
    // Settles what has come back up to now, or an angler whose stored power is 0 would be refused
    // although he has rested.
    const { power } = restedBy(player);
    demand(power > 0, ErrorCode.NotEnough);
    // Before the payment and the deduction, so a full box refuses the cast while bait and power
    // are untouched.
    if (angler.hook) store(player, angler.hook);
    // The normal bait is free; any other costs one piece for each cast, also when the fish gets
    // away.
    const clientCost = angler.bait === ConstLO.number('FishingNormalBait') ? undefined : pay(player, [[Entity.EEntityTypeItem, angler.bait, 1]]);
    angler.power--;
    // Settled once more, so that `recovered` sees the lowered power at the time of the cast.
    restedBy(player);
    const { result, fish } = bite(player);
    // Only after `bite`, which knows the first cast by a counter of 0.
    angler.times++;
    did(player, Deed.FishingConsumeStrength);
    // A lost fish is shown in the answer with an empty uuid, but reaches neither the hook nor the
    // landings, and teaches nothing.
    const owned = result === Result.Success ? land(player, fish) : null;
    return (angler.answer = {
      result,
      fishingInfo: infoOf(player, owned ?? { ...fish, uuid: '' }),
      clientCost,
      ...(owned && { newHistoryInfo: historyRecord(player, fish.code) }),
    });
  },

  KeepFish(player, { swap = '' }) {
    const { hook } = anglerOf(player);
    demand(hook, ErrorCode.NotNow);
    // `fishToSell` would find the hooked fish too, and `store` would then put a sold fish into the
    // box.
    demand(swap !== hook.uuid, ErrorCode.BadValue);
    const sold = swap ? [fishToSell(player, swap)] : [];
    // The sale comes first, as it frees the place that `store` asks for: 60 of 60 become 59, then
    // 60 again.
    const clientReward = sell(player, sold);
    store(player, hook);
    return { fish: fishRecord(hook), sold: sold.map(({ uuid }) => uuid), clientReward };
  },
  SellFish(player, { uuids }) {
    // Without the `Set` a uuid named twice would be paid twice. All fish are looked up before the
    // first is sold, so one wrong uuid refuses the whole request.
    const sold = [...new Set(uuids ?? [])].map((uuid) => fishToSell(player, uuid));
    demand(sold.length, ErrorCode.BadValue);
    return { uuids: sold.map(({ uuid }) => uuid), clientReward: sell(player, sold) };
  },

  ChangeBait(player, { bait = 0 }) {
    // Only the type of the item is checked here. Whether the player has any shows when a cast is
    // paid.
    demand(ItemLO.get(bait)?.type === Kind.EPropTypeFishBait, ErrorCode.BadValue);
    anglerOf(player).bait = bait;
    return { fishingInfo: infoOf(player) };
  },
  ChangeGround(player, { sceneId = 0 }) {
    const ground = FishingGroundLO.get(sceneId);
    demand(ground, ErrorCode.BadValue);
    demand(ground.unlockLevel <= anglerOf(player).level, ErrorCode.Locked);
    anglerOf(player).sceneId = sceneId;
    return { fishingInfo: infoOf(player) };
  },
  FishingBreakthrough(player, { fishingLevel }) {
    // Once the level has risen, a repeat of the request names the old one and is refused.
    demand(fishingLevel === anglerOf(player).level, ErrorCode.AlreadyDone);
    breakThrough(player);
    return { fishingInfo: infoOf(player) };
  },

  BuyFishPower(player, { num = 0, bought }) {
    demandUnlocked(player, Module.Fishing);
    const angler = anglerOf(player);
    demand(bought === angler.buyTimes, ErrorCode.AlreadyDone);
    demand(num > 0, ErrorCode.BadValue);
    demand(angler.buyTimes + num <= MEAL.purchases, ErrorCode.LimitReached);
    // `attemptCosts` is given the purchases already made today, so `buyTimes` may rise only after
    // this.
    const clientCost = pay(player, attemptCosts(Module.FishPower, angler.buyTimes, num));
    // Settled before the points are added, so the time up to now is reckoned on the power without
    // the meal.
    restedBy(player);
    angler.buyTimes += num;
    angler.power += num * MEAL.points;
    return { fishingInfo: infoOf(player), clientCost };
  },

  ActivateFishHandBook(player, { code = 0 }) {
    const landings = anglerOf(player).landings[code];
    demand(FishHandbookLO.get(code) && landings, ErrorCode.NotNow);
    demand(!landings.isActive, ErrorCode.AlreadyDone);
    // From now on the entry counts in `attributesOf`.
    landings.isActive = true;
    return { historyInfo: historyRecord(player, code) };
  },
}, {
  create(player, preset) {
    if (preset === 'late game') practise(player);
  },
  newDay(player) {
    anglerOf(player).buyTimes = 0;
  },
  owns: {
    [Entity.EEntityTypeFish]: {
      // A fish in a tank doesn't count as owned here.
      owned: (player, code) => fishOf(player).all.filter((fish) => fish.code === code && !fish.tank).length,
      add(player, code, num) {
        const row = FishLO.get(code);
        demand(row && num > 0, ErrorCode.BadValue);
        const fish = Array.from({ length: num }, () => newFish(player, caught(row, player.state.riskLayer, player.game.random())));
        // Granted fish go straight into the box: no `store`, so the capacity isn't asked, and no
        // `land`, so they bring neither a landing nor experience.
        for (const each of fish) fishOf(player).set(each.uuid, each);
        player.push(FishingInfoP_Fishing_S2C, {
          fishingInfo: infoOf(player),
          newFish: fish.map(fishRecord),
        });
      },
    },
  },
});

/** What a test begins with that asks for a late game: a fisher who knows half of the grounds, with a fish on the hook. */
function practise(player: Player): void {
  const { random } = player.game;
  // Before the catches below, as `land` adds experience to these 400 and may raise the level
  // further.
  Object.assign(anglerOf(player), { level: 14, exp: 400, times: 240, sceneId: 2 });
  const known = FishLO.store.getValues().filter(({ code, lockLevel }) => lockLevel <= anglerOf(player).level && FishHandbookLO.get(code)!.fishCfg.length === 1);
  for (let times = 0; times < 30; times++) {
    land(player, caught(chosen(known, random), LATE_SECTION, random()));
    // `land` overwrites the hook, so each fish but the last is put away first: 29 lie in the box
    // and the thirtieth stays on the hook.
    if (times < 29) store(player, anglerOf(player).hook!);
  }
}
/**
 * Used in place of the player's `riskLayer` for the practice catches.
 */
const LATE_SECTION = 100;

function bite(player: Player): { result: Result; fish: Catch } {
  const { times, sceneId, level, bait } = anglerOf(player);
  const { random } = player.game;
  // The first one is always the left boot.
  if (!times) return { result: Result.Success, fish: landsBoot(player.state.riskLayer) };
  const attributes = attributesOf(player);
  const odds = biteOdds({ sceneId, fishingLevel: level, bait, attributes, landed: landedBy(player) });
  return cast(odds, attributes, player.state.riskLayer, random);
}

/**
 * For a fish that was really caught. It replaces whatever is on the hook, so that has to be put
 * away before. The first catch of a kind creates its record, and later ones raise the count and,
 * if larger, the size.
 */
function land(player: Player, fish: Catch): OwnedFish {
  const angler = anglerOf(player);
  const record = (angler.landings[fish.code] ??= { num: 0, maxSize: 0, isActive: false });
  record.num++;
  record.maxSize = Math.max(record.maxSize, fish.size);
  learn(player, fishExp(fish, attributesOf(player)));
  did(player, Deed.SucceedFish);
  return (angler.hook = newFish(player, fish));
}

/** From the hook into the box. Those in tanks take no room there. */
function store(player: Player, fish: OwnedFish): void {
  const box = fishOf(player);
  // With a capacity of 60, a box of 59 outside tanks takes one more, and one of 60 refuses.
  demand(box.all.filter(({ tank }) => !tank).length < ConstLO.number('FishingBoxCapacity'), ErrorCode.LimitReached);
  box.set(fish.uuid, fish);
  anglerOf(player).hook = null;
}

/**
 * Looks on the hook and in the box, so a catch can be sold without being kept first. A fish in a
 * tank has to be taken out before.
 */
function fishToSell(player: Player, uuid: string): OwnedFish {
  const { hook } = anglerOf(player);
  const fish = hook?.uuid === uuid ? hook : fishOf(player).get(uuid);
  demand(fish, ErrorCode.BadValue);
  demand(!fish.tank, ErrorCode.NotNow);
  return fish;
}

function sell(player: Player, sold: readonly OwnedFish[]) {
  const attributes = attributesOf(player);
  const money = sold.reduce((sum, fish) => sum + fishPrice(fish, attributes), 0);
  for (const { uuid } of sold) {
    if (anglerOf(player).hook?.uuid === uuid) anglerOf(player).hook = null;
    else fishOf(player).delete(uuid);
  }
  // A sale that brings nothing counts as no deed, and `grant` gets an empty list.
  if (money) did(player, Deed.SellGiveFishGold, money);
  const price: Entry[] = money ? [[Entity.EEntityTypeMoney, Currency.EPropertyTypeFishGoldMoney, money]] : [];
  return grant(player, price);
}
