/*
 * Turns two kinds of deed into points in two races. `hears` looks up the race that belongs to a
 * deed and adds the growth, and `told` reports the score of both. The run itself stores nothing,
 * since the scores lie with the races.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { deedsOf } from '#host/game/deeds';
import { activityKind } from '#host/module/activity/ActivityKind';
import { gain, joined, scoreIn } from '#host/module/activity/races/course';
import { raceOf } from '#host/module/activity/races/races';

const race = (ranking: Ranking) => raceOf(Activity.LimitTimeRanking, ranking);
/**
 * Both methods walk this list, so a pair added here is counted and shown alike.
 */
const COUNTED = [
  [Deed.HighGashaponTimes, race(Ranking.RankingTypeRecruit7Day)],
  [Deed.CrystalTowerGrade, race(Ranking.RankingTypeColour7Day)],
] as const;

/** Who draws most, and who makes most of his chests. */
export const sprint = activityKind({
  codes: [Activity.LimitTimeRanking],
  fresh: () => ({}),
  told: (run) => ({
    scores: COUNTED.map(([, each]) => {
      joined(run, each);
      return [each.ranking, scoreIn(run.player, each)];
    }),
  }),
  hears(run, deed, before) {
    const counted = COUNTED.find(([each]) => each === deed)?.[1];
    if (!counted) return false;
    joined(run, counted);
    // The deeds already hold the new total, so only the growth is added: 12 now and 9 before give
    // 3 points.
    gain(run.player, counted, deedsOf(run.player)[deed]! - before);
    return true;
  },
});
