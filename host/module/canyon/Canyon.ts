/*
 * Runs the canyon for a player: entering, fighting, skipping, choosing gifts and being paid. The
 * rules of a single journey are in `journey.ts`; here they are tied to attempts, opening days,
 * prizes and the ranking. Prizes gather in the journey until `fetchPrizes` pays them or
 * `endJourney` sends them by letter, so they must be taken before `leave` drops the journey.
 * `leave` also notes how far it went, which decides what the next one may skip. Nearly every
 * answer ends with `canyonInfoFor`, the whole state as the client sees it.
 */
import { CanyonAchievementLO } from '#client/config/lo/CanyonAchievementLO';
import { EntranceTimeLO } from '#client/config/lo/EntranceTimeLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { VipLO } from '#client/config/lo/VipLO';
import { CanyonDefine } from '#client/proxy/define/CanyonDefine';
import { CanyonStatusType_Canyon_Enum as Status } from '#client/proxy/proto/CanyonProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { attemptCosts } from '#client/rules/attempts';
import { CANYON, skippable } from '#client/rules/canyon';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { matchFor, MOST_TRAVELLERS } from '#client/rules/party';
import { seeded } from '#client/rules/random';
import { serverWeekday } from '#client/rules/serverDate';
import { grant, owe, pay } from '#host/game/booking';
import { achieved, deedsOf } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { rankingOf } from '#host/game/rankings';
import type { Realm } from '#host/game/Realm';
import { demand } from '#host/game/Refusal';
import { isRobot } from '#host/game/robots';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { showBattle } from '#host/module/battle/battles';
import { advance, fightStage, levelOf, offerGifts, setOut, takeGift, usefulGift, type Journey } from '#host/module/canyon/journey';
import { heroesOf, rosterOf } from '#host/module/hero/heroes';
import { travellerRecord } from '#host/module/party/heirs';
import { fillPlaces, strongest } from '#host/module/party/party';
import { vipOf } from '#host/module/player/vip';
import type { Board } from '#host/store/Board';

const MODULE = Module.Canyon;
/** Stages that everybody passes, and how many more the greatest luck brings. */
const [LEAST, LUCK] = [22, 20];
/** `won`: stages of the journey before the present one. `best`: those whose first visit has been paid. */
const canyonOf = (player: Player) => player.part('Canyon', () => ({ journey: null as Journey | null, won: 0, best: 0 }));
/**
 * `used` counts all entries of the day, the bought ones included, so there is one left while
 * `used` is below the free entries plus `bought`.
 */
const todayOf = (player: Player) => player.today('Canyon', () => ({ used: 0, bought: 0 }));

/**
 * Both ends of the range of weekdays count. With the fallback [1, 6] it is open from Monday to
 * Saturday and closed on day 7.
 */
export function isOpen({ game }: Player): boolean {
  // A host without tables lets days pass, too.
  const [[, , [first, last]]] = JSON.parse(EntranceTimeLO.get(MODULE)?.timeConfig ?? '[[0, 0, [1, 6]]]') as [[unknown, unknown, [number, number]]];
  const weekday = serverWeekday(game.clock.now);
  return weekday >= first && weekday <= last;
}

/**
 * The way in for whatever needs a journey under way. It refuses when the module is locked, the
 * canyon closed, or the journey missing or ended, so callers need not check the status again.
 */
export function journeyOf(player: Player): Journey {
  demandUnlocked(player, MODULE);
  const { journey } = canyonOf(player);
  demand(isOpen(player) && journey?.status === Status.Challenging, ErrorCode.NotNow);
  return journey;
}

/** Ten heroes, gifts of which nobody gets all, and wounds that stay. */
export const Canyon = serverModule(CanyonDefine, {
  GetCanyonInfo(player) {
    demandUnlocked(player, MODULE);
    return { canyonInfo: canyonInfoFor(player) };
  },

  // All demands about day and journey come before the first change, so a refused entry costs
  // nothing.
  EnterInto(player, { uuids, purchaseNum = 0 }) {
    demandUnlocked(player, MODULE);
    const canyon = canyonOf(player);
    demand(isOpen(player), ErrorCode.NotNow);
    // Only a journey under way stands in the way. An ended one may still hold prizes, and these
    // are paid below.
    demand(canyon.journey?.status !== Status.Challenging, ErrorCode.AlreadyDone);
    // Drops doubles and uuids of heroes he doesn't own, then cuts the list to the greatest number
    // of travellers. If nobody is left, the strongest go.
    const chosen = [...new Set(uuids ?? [])].filter((uuid) => heroesOf(player).get(uuid)).slice(0, MOST_TRAVELLERS);
    const today = todayOf(player);
    const isFree = today.used < CANYON.entries + today.bought;
    // `buy` raises `bought` before `used` goes up. With one free entry, the second of the day
    // leads to `bought` 1 and `used` 2, and none is left over.
    const clientCost = isFree ? undefined : buy(player, purchaseNum);
    today.used++;
    // Has to come before `leave`, which throws the old journey away together with its unpaid
    // prizes.
    const clientReward = fetchPrizes(player);
    leave(canyon);
    // The strongest team that he ever had: nobody gets further because he has undressed it.
    const level = matchFor(deedsOf(player)[Deed.FightCap] ?? 0);
    canyon.journey = setOut(player.state.riskLayer, level, chosen.length ? chosen : strongest(player), rosterOf(player).formation);
    return { clientCost, clientReward, canyonInfo: canyonInfoFor(player) };
  },

  Challenge(player) {
    const journey = journeyOf(player);
    // A gift still to be chosen blocks the fight, so choices can't be saved up between fights.
    demand(!journey.choices, ErrorCode.NotNow);
    const battle = fightStage(player, journey, player.game.random);
    // Also runs after a lost fight, where `stageId` hasn't moved and the number of stages won is
    // the same as before.
    noteProgress(player, journey);
    showBattle(player, battle);
    return {};
  },

  /** When the journey is over, everything that was won is paid. */
  DealBattleResult(player) {
    demandUnlocked(player, MODULE);
    // While the journey goes on nothing is paid here. Once it has ended, a second request finds
    // the prizes empty and gets none.
    const hasEnded = canyonOf(player).journey?.status === Status.Ended;
    return { clientReward: hasEnded ? fetchPrizes(player) : undefined, canyonInfo: canyonInfoFor(player) };
  },

  /** What was won last time is skipped, but for the last stages. */
  Sweep(player) {
    const journey = journeyOf(player);
    const { won } = canyonOf(player);
    demand(!journey.choices && journey.stageId <= skippable(won), ErrorCode.NotNow);
    // The status is checked as well, because `advance` ends the journey after the last stage.
    // Gifts aren't chosen on the way: their choices add up and wait until the skip is over.
    while (journey.stageId <= skippable(won) && journey.status === Status.Challenging) advance(journey, player.game.random);
    noteProgress(player, journey);
    // Skipped stages are paid at once, along with whatever was still waiting. `noteProgress` comes
    // first, since it may add prizes for stages reached for the first time.
    return { clientReward: fetchPrizes(player), canyonInfo: canyonInfoFor(player) };
  },

  DealSweepBuff(player) {
    // Does nothing while an offer is open or no choice is left, so asking again can't bring other
    // gifts.
    offerGifts(journeyOf(player), player.game.random);
    return { canyonInfo: canyonInfoFor(player) };
  },

  ChooseBuff(player, { id = 0 }) {
    const journey = journeyOf(player);
    // The offer is empty whenever there is nothing to choose, so this one check also refuses a
    // choice too many.
    demand(journey.offer.includes(id), ErrorCode.BadValue);
    takeGift(journey, id, player.game.random);
    return { canyonInfo: canyonInfoFor(player) };
  },

  ChooseBuffByOneKey(player) {
    const journey = journeyOf(player);
    // Each turn uses up a choice, and `offerGifts` sets `choices` to 0 when no gift is left to
    // draw, so the loop comes to an end.
    while (journey.choices) takeGift(journey, usefulGift(journey, player), player.game.random);
    return { canyonInfo: canyonInfoFor(player) };
  },

  ReceiveRewards(player) {
    demandUnlocked(player, MODULE);
    return { clientReward: fetchPrizes(player), canyonInfo: canyonInfoFor(player) };
  },

  BuyCount(player, { purchaseNum = 0 }) {
    demandUnlocked(player, MODULE);
    // Raises `bought` without using the attempt, so the next `EnterInto` finds it and charges
    // nothing more.
    return { clientCost: buy(player, purchaseNum), canyonInfo: canyonInfoFor(player) };
  },

  FixHero(player) {
    fillPlaces(journeyOf(player));
    return { canyonInfo: canyonInfoFor(player) };
  },
}, {
  newWeek: endJourney,
  newDay(player) {
    // On open days a journey goes on overnight with its wounds and gifts; only a closed day ends
    // it.
    if (!isOpen(player)) endJourney(player);
  },
  rankings: {
    [Ranking.RankingTypeCanyon]: {
      board: ({ realm }) => boardOf(realm),
    },
  },
});

/** With its week. What was won comes by letter. */
function endJourney(player: Player): void {
  const canyon = canyonOf(player);
  // Taken before `leave`, after which the journey can no longer be reached.
  const prizes = addedUp(canyon.journey?.prizes ?? []);
  leave(canyon);
  if (prizes.length) owe(player, Mail.EMailTypeExpeditionWholeCardMail, prizes);
}

/** The next one may skip what this one has won. */
function leave(canyon: ReturnType<typeof canyonOf>): void {
  // The present stage isn't won yet: left at stage 13, it counts 12. Without a journey the older
  // number stays, so ending twice loses nothing.
  if (canyon.journey) canyon.won = canyon.journey.stageId - 1;
  canyon.journey = null;
}

/** Sells another attempt, always at the first price. */
function buy(player: Player, purchaseNum: number) {
  const today = todayOf(player);
  // The client sends the count it has seen. Of two equal requests with 0, the second finds
  // `bought` at 1 and is refused instead of being charged again.
  demand(purchaseNum === today.bought, ErrorCode.AlreadyDone);
  demand(today.bought < (VipLO.get(vipOf(player).level)?.canyonBuyTimes ?? 0), ErrorCode.LimitReached);
  const clientCost = pay(player, attemptCosts(MODULE, 0, 1));
  today.bought++;
  return clientCost;
}

function fetchPrizes(player: Player) {
  const { journey } = canyonOf(player);
  if (!journey?.prizes.length) return undefined;
  const prizes = addedUp(journey.prizes);
  // Emptied once the sum is taken, so the same prizes can't be paid a second time.
  journey.prizes = [];
  return grant(player, prizes);
}

function noteProgress(player: Player, { stageId, prizes }: Journey): void {
  const canyon = canyonOf(player);
  const won = stageId - 1;
  const board = boardOf(player.realm);
  // Within a week the score only rises; a shorter second journey leaves it alone. `boardOf` has
  // already cleared the board if the week is new.
  if (won > (board.scoreOf(player.id) ?? 0)) board.set(player.id, won);
  // With `best` at 5 and 12 stages won, the prizes of stages 6 to 12 are added. `best` may be
  // raised only afterwards, or none of them would count as new, and since it outlasts journey and
  // week, each is paid once.
  for (const { stage, rewards } of CanyonAchievementLO.store.getValues()) if (stage > canyon.best && stage <= won) prizes.push(...rewards ?? []);
  canyon.best = Math.max(canyon.best, won);
  achieved(player, Deed.ExpeditionSection, won);
}

/** Everybody begins a new week at the first stage. Those whom nobody plays are on the way, too, each as far as his luck takes him. */
function boardOf(realm: Realm): Board {
  const { now, day, week } = realm.game.clock;
  const state = realm.part('Canyon', () => ({ day: 0, week: 0 }));
  const board = rankingOf(realm, Ranking.RankingTypeCanyon);
  if (state.day === day) return board;
  // Put this way round, a state without a `week` clears the board, too, as a comparison with
  // undefined is false.
  if (!(state.week >= week)) board.clear();
  Object.assign(state, { day, week });
  // The further, the fewer get there: hardly two share a place at the top.
  const luck = (member: number): number => Math.floor(LUCK * (1 - Math.sqrt(Math.sqrt(seeded(member + week)()))));
  // So strong is who has come as far as the canyon.
  const power = HangUpLO.get((UnlockLO.get(MODULE)?.condition[1] ?? 0) + 1)?.fightCapacity ?? 0;
  // Luck depends on member and week only, so it holds all week while the weekday adds one stage a
  // day. A draw of 0.5 has the fourth root 0.84 and gives 3 stages: 22 + 3 + 1 = 26 on Monday, 31
  // on Saturday. A draw of 0.01 gives 13.
  for (const { member, score } of rankingOf(realm, Ranking.RankingTypeFightCap).all()) {
    if (isRobot(member) && score >= power) board.set(member, LEAST + luck(member) + serverWeekday(now));
  }
  return board;
}

/**
 * Works without a journey, too, and then shows stage 1, status None and empty lists. `purchaseNum`
 * is the count that the client must send back to buy the next attempt.
 */
export function canyonInfoFor(player: Player) {
  const { journey, won } = canyonOf(player);
  const today = todayOf(player);
  const isOnTheWay = journey?.status === Status.Challenging;
  // Who is on the way can enter as often as he likes.
  const cTimes = Math.max(0, CANYON.entries + today.bought - today.used) + (isOnTheWay ? 1 : 0);
  return {
    stageInfo: {
      stageId: journey?.stageId ?? 1,
      cTimes,
      purchaseNum: today.bought,
      isNewRound: isOnTheWay ? 0 : 1,
      status: journey?.status ?? Status.None,
      sweepTo: skippable(won),
      section: journey?.section ?? player.state.riskLayer,
      level: journey ? levelOf(journey) : 0,
    },
    challengeInfo: {
      buffs: journey?.gifts ?? [],
      offer: journey?.offer ?? [],
      choices: journey?.choices ?? 0,
      heros: (journey?.heroes ?? []).map((hero) => travellerRecord(player, hero)),
      places: journey?.places ?? [],
      prizes: addedUp(journey?.prizes ?? []).map(([type, code, num]) => ({ type, code, num })),
    },
  };
}
