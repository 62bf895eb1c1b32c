/*
 * Plays a player's way along the lanterns of a layer, one request a step. goOn moves him to the
 * next lantern and hands out its rewards; answer and buy then work on the lantern where he stands.
 * That one is at - 1, since goOn has already counted it. All three share the run's data and return
 * costs and rewards instead of booking them.
 */
import { NewMagpieEventLO } from '#client/config/lo/NewMagpieEventLO';
import { NewMagpieLayerLO } from '#client/config/lo/NewMagpieLayerLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { freshWay, layersBuilt, MagpieEvent, stallPrice, withLuck, type MagpieConfig, type MagpieData } from '#client/rules/magpie';
import type { Entry } from '#host/game/booking';
import { demand } from '#host/game/Refusal';
import { activityKind, type Outcome, type Run } from '#host/module/activity/ActivityKind';
import { numberIn } from '#host/module/activity/tools';

type Way = Run<MagpieData, MagpieConfig>;
const lanternsOf = ({ config, data }: Way): readonly number[] => NewMagpieLayerLO.get(config[0][data.layer]!)!.events ?? [];

/** Birds carry him from lantern to lantern: `{}` goes on, `{ answer }` solves a riddle, `{ good, num }` buys from a stall. */
export const magpie = activityKind({
  codes: [Activity.NewMagpie],
  fresh: (): MagpieData => freshWay(),
  operate(run, asked) {
    if (asked.answer !== undefined) return answer(run, numberIn(asked, 'answer'));
    if (asked.good !== undefined) return buy(run, numberIn(asked, 'good'), numberIn(asked, 'num'));
    return goOn(run);
  },
});

function goOn(run: Way): Outcome {
  const { config, data, player, startDt } = run;
  const [layers, end, [[, , costs] = [0, 0, []]]] = config;
  // An open riddle blocks the way until answer closes it. The layer must also exist in the config
  // and be built by now: with 5 layers of which 3 are built, layers 0 to 2 can be walked.
  demand(!data.isOpen && data.layer < Math.min(layers.length, layersBuilt(startDt, player.game.clock.now)), ErrorCode.NotNow);
  const lanterns = lanternsOf(run);
  const { type, rewards, buff } = NewMagpieEventLO.get(lanterns[data.at]!)!;
  // Uses the luck from before this step; the lantern's own buff is added below and helps only
  // later ones.
  const given: Entry[] = withLuck(rewards ?? [], data.luck);
  Object.assign(data, { at: data.at + 1, isOpen: type === MagpieEvent.Riddle, luck: data.luck + (buff ?? 0), bought: [] });
  // The last lantern of a layer is a gift.
  if (data.at === lanterns.length) {
    given.push(...end);
    Object.assign(data, freshWay(data.layer + 1));
  }
  return { costs, rewards: given };
}

function answer(run: Way, choice: number): Outcome {
  const { data } = run;
  demand(data.isOpen, ErrorCode.NotNow);
  const rewards = NewMagpieEventLO.get(lanternsOf(run)[data.at - 1]!)!.optionRewards?.[choice];
  // Checked before the riddle is closed, so a choice that has no rewards leaves it open for
  // another try.
  demand(rewards, ErrorCode.BadValue);
  data.isOpen = false;
  return { rewards };
}

function buy(run: Way, good: number, num: number): Outcome {
  const { data: { at, bought } } = run;
  demand(at, ErrorCode.NotNow);
  const row = NewMagpieEventLO.get(lanternsOf(run)[at - 1]!)!.shop?.[good];
  demand(row && num, ErrorCode.BadValue);
  const [[type, code, count], , , most] = row;
  const before = bought[good] ?? 0;
  // Counts per good at this lantern, as goOn empties bought at each step. With most 5 and 3
  // bought, 2 more pass and 3 are refused.
  demand(before + num <= most, ErrorCode.AlreadyDone);
  // Gaps would become null in what is told.
  while (bought.length < good) bought.push(0);
  bought[good] = before + num;
  const [coin, money, price] = stallPrice(row);
  return { costs: [[coin, money, price * num]], rewards: [[type, code, count * num]] };
}
