import type { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { ActivityContents, GameCode } from '#client/rules/activityContents';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { RUNS_A_DAY, scoreTiers, type RunsData } from '#client/rules/runs/eventRuns';
import type { ScoreGame } from '#client/rules/runs/Run';
import { achieved } from '#host/game/deeds';
import { playAgain } from '#host/game/playAgain';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import type { ActivityKind } from '#host/module/activity/ActivityKind';
import { numberIn } from '#host/module/activity/tools';

type Data = { -readonly [K in keyof RunsData]: RunsData[K] };
type Rules<Code extends GameCode> = {
  readonly code: Code;
  readonly begin: (seed: number, config: ActivityContents[Code]) => ScoreGame;
  /** What tasks call the score. */
  readonly deed?: Deed;
};

/** Seconds: the longest run, and the help that one has read meanwhile. */
const OVERTIME = 600;

/** An event with a small game: a few runs a day, each from a seed of the host. A run that reaches a tier is paid for it at once. */
export function scoreGame<Code extends GameCode>({ code, begin, deed }: Rules<Code>): ActivityKind<Code, Data> {
  return {
    codes: [code],
    overtime: OVERTIME,
    fresh: ({ player }): Data => ({ hGrade: 0, score: 0, times: 0, seed: newSeed(player) }),
    newDay: ({ data }) => void (data.times = 0),
    operate({ player, config, data }, asked) {
      demand(data.times < RUNS_A_DAY, ErrorCode.LimitReached);
      demand(numberIn(asked, 'seed') === data.seed, ErrorCode.AlreadyDone);
      const { record = '' } = asked;
      demand(typeof record === 'string', ErrorCode.BadValue);
      const game = begin(data.seed, config);
      playAgain(player, game, record);
      const { score } = game;
      const best = data.hGrade;
      Object.assign(data, { hGrade: Math.max(best, score), score, times: data.times + 1, seed: newSeed(player) });
      if (deed) achieved(player, deed, score);
      return { rewards: addedUp(scoreTiers(config).flatMap(([mark, rewards]) => (mark > best && mark <= score ? rewards : []))) };
    },
  };
}

const newSeed = ({ game }: Player): number => Math.floor(game.random() * 2 ** 31);
