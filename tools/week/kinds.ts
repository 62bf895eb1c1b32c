import type { Habit } from '#tools/week/Habit';
import { exploreMaze } from '#tools/week/habits/abyssMaze';
import { takeGifts } from '#tools/week/habits/activities';
import { fightInArenas } from '#tools/week/habits/arena';
import { emptyBag } from '#tools/week/habits/bag';
import { fightBosses } from '#tools/week/habits/boss';
import { crossCanyon } from '#tools/week/habits/canyon';
import { climbTower } from '#tools/week/habits/champion';
import { hearCrystals } from '#tools/week/habits/crystalTower';
import { digInRuins } from '#tools/week/habits/dailyFortress';
import { buyBestGoods } from '#tools/week/habits/exchanges';
import { fillTanks, goFishing } from '#tools/week/habits/fishing';
import { eatOut, greetFriends, keepPets, tidyUp } from '#tools/week/habits/friend';
import { drawHeroes } from '#tools/week/habits/gasha';
import { liveInGuild } from '#tools/week/habits/guild';
import { collectStamps } from '#tools/week/habits/handBook';
import { grabToys, wearToys } from '#tools/week/habits/heroArtifact';
import { strengthenPieces } from '#tools/week/habits/heroEquip';
import { lineUp, raiseFavourite, raiseHeroes, sendHome, starHeroes } from '#tools/week/habits/heroes';
import { growToys, transformHeroes } from '#tools/week/habits/heroTransform';
import { takeGoals, takeIncome } from '#tools/week/habits/income';
import { raiseArtifacts } from '#tools/week/habits/magical';
import { openLetters } from '#tools/week/habits/mail';
import { buySpecials, payForThings } from '#tools/week/habits/money';
import { playRanked } from '#tools/week/habits/qualifying';
import { wearRunes } from '#tools/week/habits/rune';
import { buySupplies } from '#tools/week/habits/shop';
import { climbLadders } from '#tools/week/habits/stages';
import { raiseSummoner } from '#tools/week/habits/summoner';
import { takeTasks } from '#tools/week/habits/task';
import { touchGold } from '#tools/week/habits/touchGold';
import { feedTurret } from '#tools/week/habits/turret';

const HOUR = 60;

export type Kind = {
  /** When he plays. */
  readonly visits: readonly [hour: number, minutes: number][];
  /** On which days he comes at all; the first one is a Monday, and 0. */
  readonly comes?: (day: number) => boolean;
  readonly habits: readonly Habit[];
  /** How often he taps in a second while his team fights. */
  readonly taps: number;
  /** He tries out whatever is new. */
  readonly isCurious: boolean;
};

/** A new feature adds its habit here. */
const EVERYTHING: readonly Habit[] = [
  takeIncome,
  takeGoals,
  takeTasks,
  buyBestGoods,
  takeGifts,
  climbLadders,
  openLetters,
  emptyBag,
  hearCrystals,
  touchGold,
  drawHeroes,
  lineUp,
  starHeroes,
  raiseHeroes,
  wearRunes,
  fillTanks,
  goFishing,
  strengthenPieces,
  raiseSummoner,
  raiseArtifacts,
  grabToys,
  wearToys,
  growToys,
  transformHeroes,
  feedTurret,
  buySupplies,
  collectStamps,
  climbTower,
  digInRuins,
  crossCanyon,
  fightInArenas,
  playRanked,
  liveInGuild,
  fightBosses,
  exploreMaze,
  greetFriends,
  eatOut,
  keepPets,
  tidyUp,
];

const HOUR_A_DAY: Kind['visits'] = [[8, 15], [13, 15], [20, 30]];

const without = (...habits: Habit[]): Habit[] => EVERYTHING.filter((habit) => !habits.includes(habit));

export const KINDS: Readonly<Record<string, Kind>> = {
  /** On the way to work and in bed. */
  twice: { visits: [[8, 10], [22, 10]], habits: EVERYTHING, taps: 3, isCurious: true },
  /** Likewise, but on Sundays he has other things to do. */
  sixDays: { visits: [[8, 10], [22, 10]], comes: (day) => day % 7 !== 6, habits: EVERYTHING, taps: 3, isCurious: true },
  /** His first hour, on end. */
  newcomer: { visits: [[19, 60]], habits: EVERYTHING, taps: 3, isCurious: true },
  hour: { visits: HOUR_A_DAY, habits: EVERYTHING, taps: 3, isCurious: true },
  always: { visits: [[8, 16 * HOUR]], habits: EVERYTHING, taps: 0, isCurious: true },
  /** Taps where a red point is, and never reads what else there might be. */
  blind: {
    visits: [[12, 20], [20, 20]],
    taps: 3,
    isCurious: false,
    habits: [takeIncome, takeGoals, takeTasks, takeGifts, openLetters, emptyBag, drawHeroes, lineUp, starHeroes, raiseHeroes],
  },
  /** Like `hour`, but he lets his team do everything. */
  watches: { visits: HOUR_A_DAY, habits: without(feedTurret), taps: 0, isCurious: true },
  /** Like `twice`, and money is no object. */
  pays: { visits: [[8, 10], [22, 10]], habits: [payForThings, ...EVERYTHING, buySpecials], taps: 3, isCurious: true },
  rarely: { visits: HOUR_A_DAY, comes: (day) => day % 3 === 0, habits: EVERYTHING, taps: 3, isCurious: false },
  /** All gold for one pet. */
  favourite: { visits: HOUR_A_DAY, habits: [...without(raiseHeroes), raiseFavourite], taps: 3, isCurious: false },
  /** No team at all, only taps and the turret. */
  alone: { visits: HOUR_A_DAY, habits: [...without(lineUp, raiseHeroes), sendHome], taps: 5, isCurious: false },
};
