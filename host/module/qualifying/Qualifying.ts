/*
 * Runs ranked matches from the draw of a rival to the payment at the end of a season. `StartMatch`
 * charges an attempt and keeps the rival in the player's state; `Fight` uses that match up, moves
 * the player on the ladder of his area and records the duel. The current level lives on the ladder
 * alone, while the state holds the highest level, the count of fights and what has been fetched.
 * Attempts are counted apart, by the day. The recurring event at the bottom pays what is left,
 * halves the levels and clears the season's state.
 */
import { QualifyingBattleTimesLO } from '#client/config/lo/QualifyingBattleTimesLO';
import { QualifyingHLevelLO } from '#client/config/lo/QualifyingHLevelLO';
import { QualifyingLevelLO } from '#client/config/lo/QualifyingLevelLO';
import type { RewardList } from '#client/config/RewardList';
import { QualifyingDefine } from '#client/proxy/define/QualifyingDefine';
import { EBattleResult_Battle_Enum as Result, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { diamondsOf } from '#client/rules/income';
import { gatheredRewards, QUALIFYING, qualifyingSeason } from '#client/rules/qualifying';
import { payAttempts } from '#host/game/attempts';
import { entriesOf, grant, owe, type Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { recurring } from '#host/game/events';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { isRobot } from '#host/game/robots';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { fightPay } from '#host/module/arena/fightPay';
import { provenPower } from '#host/module/arena/form';
import { duelsOf, keepDuel } from '#host/module/arena/records';
import { fightOut, pairing, showBattle } from '#host/module/battle/battles';
import { infoOf, publicCard } from '#host/module/player/cards';
import { AREAS, areaOf, climb, ladderOf, levelOf, sparringPartners } from '#host/module/qualifying/ladder';
import { listOf } from '#host/module/ranking/Ranking';

const MODULE = Module.Qualifying;
/** By how much his power may change before his rival is none any more. */
const TENTH = 0.1;
/** Among how many the rival is drawn, and how many of the last ones are left out. */
const [CLOSEST, RESTING] = [5, 3];
/** Whoever has picked his team by hand beats three in four who are just as strong: for him an equal has so much more. */
const MATCH = 1.08;
/** What the others get for a kind word, and how many such words a day has. */
const [PRAISE, WORDS] = [5, 3];
const MOST_ROBOTS = 8;
const SHOWN_RECORDS = 20;

/**
 * `timesGot` and `levelsGot` list the keys of rewards already fetched. Except for `hangUpDt`, the
 * end of a season resets everything here.
 */
type State = {
  hLevel: number;
  fights: number;
  timesGot: number[];
  levelsGot: number[];
  hangUpDt: number;
  /**
   * `power` is the player's own at the time of the draw, not the rival's: `hasOtherTeam` measures
   * a change of team against it.
   */
  match: { rival: number; power: number; endDt: number } | null;
};

/**
 * The defaults are made at the first use, so gathering begins when the state is first looked at.
 */
const stateOf = (player: Player): State => player.part('Qualifying', () => ({
  hLevel: 1,
  fights: 0,
  timesGot: [],
  levelsGot: [],
  hangUpDt: player.game.clock.now,
  match: null,
}));
/**
 * `fights` counts matches begun today, whereas the one in the state counts fights fought in the
 * season.
 */
const todayOf = (player: Player) => player.today('Qualifying', () => ({ fights: 0, bought: 0, praised: [] as number[] }));

/** Ranked matches: the rival is an equal, and one reads his team before the fight. */
export const Qualifying = serverModule(QualifyingDefine, {
  GetClientInfo(player) {
    demandUnlocked(player, MODULE);
    // Robots move on the ladder at most once per day of the clock, when somebody asks; without
    // this the levels shown could be those of an earlier day.
    climb(player.game);
    return { player: infoFor(player), areaId: areaOf(player.id), areas: AREAS };
  },

  ReceiveBattleTimesReward(player, { times = 0 }) {
    const { fights, timesGot } = stateOf(player);
    // The number is both the key of the reward and the threshold. One that has no row brings no
    // rewards, and `claimed` refuses it.
    return claimed(player, times, timesGot, fights >= times, QualifyingBattleTimesLO.get(times)?.rewards);
  },

  ReceiveHLevelReward(player, { level = 0 }) {
    const { hLevel, levelsGot } = stateOf(player);
    return claimed(player, level, levelsGot, hLevel >= level, QualifyingHLevelLO.get(level)?.rewards);
  },

  BuyBattleTimes(player, { num = 0, buyCount = 0 }) {
    demandUnlocked(player, MODULE);
    const today = todayOf(player);
    // Gets the count from before this purchase, which is why `bought` is raised only afterwards.
    const clientCost = payAttempts(player, MODULE, num, buyCount, today.bought, QUALIFYING.bought);
    today.bought += num;
    return { clientCost, player: infoFor(player) };
  },

  /** Whoever went away in the middle finds the same rival again, with the same team. */
  StartMatch(player) {
    demandUnlocked(player, MODULE);
    const state = stateOf(player);
    const { now } = player.game.clock;
    demand(!qualifyingSeason(now).rests, ErrorCode.NotNow);
    // The attempt is charged at the draw, not at the fight. A match that still waits costs nothing
    // more.
    if (!state.match) {
      demand(timesLeft(player) > 0, ErrorCode.LimitReached);
      todayOf(player).fights++;
    }
    // Whoever changed his team while a match waits gets another rival for the same attempt.
    if (!state.match || hasOtherTeam(player, state.match)) {
      const rival = equalOf(player);
      demand(rival, ErrorCode.NotNow);
      state.match = { rival, power: provenPower(player, MODULE), endDt: 0 };
    }
    // Set anew at each request, so whoever comes back has the full time again.
    state.match.endDt = now + QUALIFYING.seconds;
    const rival = player.game.player(state.match.rival)!;
    const heroesOf = ({ id }: Player) => publicCard(player.game, id, MODULE)!.heroList;
    const match = { baseInfo: infoOf(rival), level: levelOf(rival), heroList: heroesOf(rival), ownHeroList: heroesOf(player), endDt: state.match.endDt };
    return { player: infoFor(player), match };
  },

  ReceiveHangUpRewards(player) {
    demandUnlocked(player, MODULE);
    const state = stateOf(player);
    const { now } = player.game.clock;
    // The whole time since the last claim is paid by the level and layer he has now.
    const rewards = gatheredRewards(levelOf(player), player.state.riskLayer, now - state.hangUpDt);
    demand(rewards.length, ErrorCode.AlreadyDone);
    // Moving the start to now is what keeps a second claim at the same moment empty.
    state.hangUpDt = now;
    return { clientReward: grant(player, rewards), player: infoFor(player) };
  },

  GetPublicRobot(player, { num = 1 }) {
    const { game } = player;
    const ids = player.realm.robotIds;
    // A number below 1 gives an empty list, as does a realm without robots.
    const count = Math.min(num, MOST_ROBOTS, ids.length);
    const robots = Array.from({ length: count }, () => ids.splice(Math.floor(game.random() * ids.length), 1)[0]!);
    return { robots: robots.map((id) => infoOf(game.player(id)!)) };
  },

  GetRankByAreaId(player, { areaId = 1 }) {
    demand(areaId >= 1 && areaId <= AREAS, ErrorCode.BadValue);
    climb(player.game);
    // Without particulars the board is taken as one of players. Whoever has no place on it, such
    // as a player of another area, sees himself with rank and score 0.
    return { areaId, rankData: listOf(player, {}, ladderOf(player.game, areaId)) };
  },

  ThumbsUpPlayer(player, { playerId = 0 }) {
    demandUnlocked(player, MODULE);
    const { praised } = todayOf(player);
    // Neither the player himself nor an unknown id can be praised.
    demand(playerId !== player.id && player.game.player(playerId), ErrorCode.BadValue);
    demand(!praised.includes(playerId), ErrorCode.AlreadyDone);
    demand(praised.length < WORDS, ErrorCode.LimitReached);
    praised.push(playerId);
    return { clientReward: grant(player, diamondsOf(PRAISE)) };
  },

  Fight(player, { places = [] }) {
    const state = stateOf(player);
    const rival = state.match && player.game.player(state.match.rival);
    demand(rival, ErrorCode.NotNow);
    // The match stays when this refuses, so that `StartMatch` can draw again without charging.
    demand(!hasOtherTeam(player, state.match!), ErrorCode.Changed);
    const order = [...places];
    // An empty order is allowed and handed on as it is.
    demand(!order.length || isOrder(order), ErrorCode.BadValue);
    // Given up before the battle, so one match can't be fought twice.
    state.match = null;
    state.fights++;
    did(player, Deed.QualifyingTimes);
    const battle = pairing(player, rival, MODULE, EBattleType_Battle_Enum.EBattleTypeQualifying, order);
    fightOut(player, battle);
    // Taken before the ladder changes, because the record tells both old levels.
    const levels = [player, rival].map(levelOf) as [number, number];
    const hasWon = battle.result === Result.EBattleResultWin;
    const hasLost = battle.result === Result.EBattleResultLose;
    // A single defeat costs nothing: who wins every other match rises.
    const step = hasWon ? 1 : hasLost && duelsOf(player, MODULE).at(-1)?.result === Result.EBattleResultLose ? -1 : 0;
    // Level 1 stays 1 after two defeats, and the highest level stays after a victory.
    const level = Math.min(QualifyingLevelLO.store.length, Math.max(1, levels[0] + step));
    // Only the player who asked for the fight moves; his rival keeps his level.
    ladderOf(player.game, areaOf(player.id)).set(player.id, level);
    // Doesn't sink with a defeat, so a reward for a level once reached can still be fetched.
    state.hLevel = Math.max(state.hLevel, level);
    // Must come after the step is reckoned: that reads the last kept duel as the previous one.
    // Kept earlier, this very defeat would count as its own predecessor, and a single one would
    // cost a level.
    keepDuel([player], MODULE, {
      attackBaseInfo: infoOf(player),
      attackKeyStr: JSON.stringify({ oldLevel: levels[0] }),
      defenceBaseInfo: infoOf(rival),
      defenceKeyStr: JSON.stringify({ oldLevel: levels[1] }),
      result: battle.result,
      battleUuid: battle.uuid,
      time: player.game.clock.now,
    });
    const clientReward = grant(player, fightPay(player, hasWon));
    // The reward joins the battle only after it is granted, so the client sees what was really
    // booked.
    showBattle(player, Object.assign(battle, { clientReward }));
    return { clientReward, player: infoFor(player) };
  },
}, {
  rankings: { [Ranking.RankingTypeServerQualifying]: { board: ({ game, id }) => ladderOf(game, areaOf(id)) } },
});

/** What he has reached this season and not fetched. */
function unfetched(player: Player): Entry[] {
  const { hLevel, fights, timesGot, levelsGot } = stateOf(player);
  // Compares with the same thresholds as the claims do, and leaves out what is already in the
  // list.
  const fought = QualifyingBattleTimesLO.store.getValues().filter(({ times }) => times <= fights && !timesGot.includes(times));
  const levels = QualifyingHLevelLO.store.getValues().filter(({ level }) => level <= hLevel && !levelsGot.includes(level));
  return [...fought, ...levels].flatMap(({ rewards }) => entriesOf(rewards));
}

/** Whoever has climbed keeps half of it for the next season, and gets something for the way. */
recurring('a season of ranked matches ends', (after) => {
  // During a season its own end is next. In the rest after it, the following one is taken to last
  // as long: with a season from 0 to 600 and the next from 700, the answer is 700 + 600 = 1300.
  const { ends, next } = qualifyingSeason(after);
  return after < ends ? ends : next + ends - qualifyingSeason(after).begins;
}, (game) => {
  for (let area = 1; area <= AREAS; area++) {
    const ladder = ladderOf(game, area);
    for (const { member, score } of ladder.all()) {
      // Robots get no letter and keep their level; `climb` sets it anew.
      if (isRobot(member)) continue;
      const player = game.player(member)!;
      // A level of 7 brings 35 diamonds. This has to precede the reset below, which clears what
      // `unfetched` reads.
      owe(player, Mail.EMailTypeServerQualifying, addedUp([...diamondsOf(score * 5), ...unfetched(player)]));
      // Rounded up and at least 1: 7 becomes 4, and 1 stays 1.
      ladder.set(member, Math.max(1, Math.ceil(score / 2)));
      // The highest level starts at the halved one, so levels kept from last season count as
      // reached. A waiting match is dropped.
      Object.assign(stateOf(player), { fights: 0, timesGot: [], levelsGot: [], hLevel: Math.max(1, Math.ceil(score / 2)), match: null });
    }
  }
});

/**
 * With, say, 5 a day, 2 bought and 4 begun, 3 are left.
 */
const timesLeft = (player: Player): number => QUALIFYING.times + todayOf(player).bought - todayOf(player).fights;

/**
 * Five entries that contain each of 1 to 5 leave no room for a repetition or another number.
 */
const isOrder = (places: readonly number[]): boolean => places.length === 5 && places.every((_, index) => places.includes(index + 1));

/** Whoever comes with another one than he was matched for is no equal any more. */
const hasOtherTeam = (player: Player, { power }: { power: number }): boolean => Math.abs(provenPower(player, MODULE) - power) > power * TENTH;

/** One of those who come closest to what the player has shown of late. Whom he has just met has a rest. */
function equalOf(player: Player): number | null {
  const { game, id } = player;
  // A player with 1000 looks for rivals around 1080.
  const power = provenPower(player, MODULE) * MATCH;
  // The rival is found on the defending side, since `Fight` records the player as the attacker.
  const resting = duelsOf(player, MODULE).slice(-RESTING).map(({ defenceBaseInfo }) => defenceBaseInfo!.playerId);
  const others = sparringPartners(game).filter(({ member }) => member !== id && !resting.includes(member));
  // The filter has made a new list, so sorting leaves the one of the partners as it was.
  const closest = others.sort((a, b) => Math.abs(a.score - power) - Math.abs(b.score - power)).slice(0, CLOSEST);
  // With nobody left to draw from, the index finds nothing and the answer is null.
  return closest[Math.floor(game.random() * closest.length)]?.member ?? null;
}

function claimed(player: Player, key: number, got: number[], isReached: boolean, rewards?: RewardList) {
  demandUnlocked(player, MODULE);
  demand(rewards, ErrorCode.BadValue);
  // Asked before whether it is reached, so a reward already fetched is reported as such in either
  // case.
  demand(!got.includes(key), ErrorCode.AlreadyDone);
  demand(isReached, ErrorCode.NotNow);
  // `got` is the list in the player's state itself, so this is what books the claim.
  got.push(key);
  return { clientReward: grant(player, entriesOf(rewards)), player: infoFor(player) };
}

function infoFor(player: Player) {
  const { hLevel, fights, timesGot, levelsGot, hangUpDt } = stateOf(player);
  // While the season rests, the client is told when the next one begins instead of an end that has
  // passed.
  const { ends, next, rests } = qualifyingSeason(player.game.clock.now);
  return {
    level: levelOf(player),
    hLevel,
    cBattleTimes: timesLeft(player),
    buyCount: todayOf(player).bought,
    battleTimes: fights,
    battleTimesGot: timesGot,
    hLevelGot: levelsGot,
    hangUpDt,
    endDt: rests ? next : ends,
    rests: Number(rests),
    battleRecordL: duelsOf(player, MODULE).slice(-SHOWN_RECORDS),
  };
}
