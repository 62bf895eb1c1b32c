/*
 * Turns snowballs into finished lands and race points, and pays for both. `operate` places the
 * balls and adds the points, `claim` pays either a standard of points or the day's ice, and
 * `newDay` lets the snowmen sell again. While the activity runs the score is read from the race;
 * `ended` works with the copy that `operate` leaves in `data.points`.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { addBall, isFinished, levelOf, type Land, type SnowData } from '#client/rules/snowmen';
import { achieved } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { gain, guildShares, joined, scoreIn } from '#host/module/activity/races/course';
import { raceOf } from '#host/module/activity/races/races';
import { numberIn, takeOnce } from '#host/module/activity/tools';

const RACE = raceOf(Activity.BeachDiaoBao, Ranking.RankingTypeNewZoneBeachRank);
const MOST = 10;

/** `points`: as far as the race knew when the last ball was thrown; it has forgotten them when the festival is over. */
type Data = { landInfo: Land[]; taken: number[]; points?: number };

/**
 * The third number of a land is 1 when there is no more ice to fetch from it today, and 0 when
 * there is.
 */
const openShops = ({ data: { landInfo } }: Run<Data>): Land[] => landInfo.filter((land) => isFinished(land) && !land[2]);

/** Ten snowballs make a snowman, who sells ice every morning until the festival ends. */
export const snowmen = activityKind({
  codes: [Activity.BeachDiaoBao],
  fresh: (): Data => ({ landInfo: [], taken: [] }),
  // Clears the mark on unfinished lands too, which opens nothing, since `openShops` also asks
  // whether the land is finished.
  newDay: ({ data }) => data.landInfo.forEach((land) => (land[2] = 0)),
  told(run): SnowData {
    joined(run, RACE);
    return { ...run.data, points: scoreIn(run.player, RACE) };
  },
  /** So many balls at once. */
  operate(run, asked) {
    const { player, config, data } = run;
    const { landInfo } = data;
    const times = numberIn(asked, 'times');
    demand(times && times <= MOST, ErrorCode.BadValue);
    joined(run, RACE);
    let points = 0;
    // `addBall` changes `landInfo` itself and returns the points of that one ball. Going ball by
    // ball lets a throw run over into the next land: with 3 balls lying there, a throw of 10
    // completes the first and leaves 3 on the second.
    for (let ball = 0; ball < times; ball++) points += addBall(landInfo);
    gain(player, RACE, points);
    data.points = scoreIn(player, RACE);
    achieved(player, Deed.BeachDiaoBaoLevel, levelOf(landInfo));
    const [type, code] = config[0][0]!;
    // Lands and points have already changed when this price is returned. The test relies on a
    // request refused with NotEnough leaving both as they were.
    return { costs: [[type, code, times]] };
  },
  /** With `code` what so many points bring, else the ice money of all. */
  claim(run, asked) {
    const { player, config, data: { taken } } = run;
    const [, ice, standards] = config;
    // Only a missing `code` means ice. A 0 or null is still looked up as a standard.
    if (asked.code !== undefined) {
      const standard = standards.find(([id]) => id === numberIn(asked, 'code'));
      demand(standard, ErrorCode.BadValue);
      demand(scoreIn(player, RACE) >= standard[1], ErrorCode.NotNow);
      takeOnce(taken, standard[0]);
      return { rewards: standard[2] };
    }
    const shops = openShops(run);
    demand(shops.length, ErrorCode.NotNow);
    // The mark keeps a second claim on the same day from finding these snowmen again.
    for (const land of shops) land[2] = 1;
    // Two open snowmen bring the ice twice, added up into one reward.
    return { rewards: addedUp(shops.flatMap(() => ice)) };
  },
  detail: (run) => guildShares(run, RACE),
  ended(run) {
    const [, ice, standards] = run.config;
    const { points = 0, taken } = run.data;
    // Pays the ice not fetched today and each standard reached but not taken. Somebody who never
    // threw a ball counts with 0 points.
    return [...openShops(run).flatMap(() => ice), ...standards.flatMap(([id, needed, rewards]) => (points >= needed && !taken.includes(id) ? rewards : []))];
  },
});
