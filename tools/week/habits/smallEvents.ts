/*
 * Tells for each small event what a player would ask of it now, as a list of request arguments; an
 * empty list means there is nothing to ask. The functions get the run with its config and what the
 * client has been told, and send nothing themselves. One table holds the operations, the other the
 * rewards, both keyed by activity code, and wishesOf picks the entry. Games are the exception in
 * effort: they are played through here, and only their record goes into the wish.
 */
import { NewMagpieEventLO } from '#client/config/lo/NewMagpieEventLO';
import { NewMagpieLayerLO } from '#client/config/lo/NewMagpieLayerLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CodesOf, GameCode } from '#client/rules/activityContents';
import type { FlowerConfig } from '#client/rules/flowers';
import { layersBuilt, stallPrice } from '#client/rules/magpie';
import { HOLDERS, type RaceCode } from '#client/rules/races';
import { ChessModule } from '#client/rules/runs/chess/ChessModule';
import { Flight } from '#client/rules/runs/flight/Flight';
import { Jump } from '#client/rules/runs/jump/Jump';
import { Run, type ScoreGame } from '#client/rules/runs/Run';
import { Snake } from '#client/rules/runs/snake/Snake';
import { PARADE } from '#client/rules/runs/snake/SnakeSetting';
import { isFinished } from '#client/rules/snowmen';
import { itemsOf } from '#host/game/booking';
import { runOf } from '#host/module/activity/runs';
import { fly } from '#tools/games/balloonist';
import { playBoard } from '#tools/games/boardPlayer';
import { dance } from '#tools/games/dragonDancer';
import { hop } from '#tools/games/frog';
import { has, inTens, type Wishes, type WishOf } from '#tools/week/habits/wishes';

/**
 * With 23 times the cost in the bag the list holds both 10 and 1, with 7 only 1, and with nothing
 * it is empty.
 */
const flowers: WishOf<CodesOf<FlowerConfig>> = ({ player, config }) => inTens(player, config[6][0]!);

/** At a stall he buys what leaves him enough to go on. */
const crossBridge: WishOf<Activity.NewMagpie> = ({ player, config: [layers, , [next]], startDt }, { layer, at, isOpen, bought }) => {
  const [bird] = next![2];
  const lanterns = NewMagpieLayerLO.get(layers[layer]!)?.events ?? [];
  const { optionRewards, shop } = NewMagpieEventLO.get(lanterns[at - 1] ?? 0) ?? {};
  // An open question comes before everything else; the answer is the index of the first option
  // that pays anything.
  if (isOpen) return [{ answer: optionRewards!.findIndex((rewards) => rewards.length) }];
  // Keeps one back for each lantern of this layer: with 12 in the bag and 8 lanterns, a stall may
  // cost up to 4.
  const left = (itemsOf(player)[bird![1]] ?? 0) - lanterns.length;
  const good = (shop ?? []).findIndex((row, index) => (bought[index] ?? 0) < row[3] && stallPrice(row)[2] <= left);
  if (good >= 0) return [{ good, num: 1 }];
  // Goes on only to a layer that is both in the config and already built by now; otherwise he
  // waits, even with enough in the bag.
  return layer < Math.min(layers.length, layersBuilt(startDt, player.game.clock.now)) && has(player, bird!) ? [{}] : [];
};

/** Gives all to one, until he has thanked for everything. */
const sitBesideOne: WishOf<Activity.IWD_IntimacyGift> = ({ player, config }, told) => {
  // A hero not yet among those told counts as 0.
  const nearness = (hero: number): number => Object.values(told).find(({ id }) => id === hero)?.intimacy ?? 0;
  // Takes the first hero below the last step. If the bag has no present for that one, nobody gets
  // any, even if a later hero would like something in it.
  const guest = config.find(([hero, , steps]) => nearness(hero) < steps.at(-1)![1]);
  const present = guest?.[1].find(([thing]) => has(player, thing));
  return present ? [{ id: guest![0], itemId: present[0][1] }] : [];
};

/** One run a day, as long as it can bring more than those before. */
const plays =
  <Game extends ScoreGame>(begin: (seed: number) => Game, play: (run: Run<Game>, seed: number) => void): WishOf<GameCode> => (_run, { seed, times }) => {
    if (times) return [];
    // The run starts from the seed the client was told, and the same seed goes back with the
    // record, so that the two belong together. The record is read only after play has filled it.
    const run = new Run(begin(seed));
    play(run, seed);
    return [{ seed, record: run.record }];
  };

const race: WishOf<RaceCode> = ({ player, code }) => {
  // The energy is named in the config of the holder's run, not in that of the race itself; all of
  // it is spent in one request.
  const [energy] = runOf(player, HOLDERS[code as RaceCode])!.config;
  const num = itemsOf(player)[energy] ?? 0;
  return num ? [{ num }] : [];
};

/** What pays for them is won by the way, and worth nothing afterwards. */
export const SMALL_OPERATIONS: Wishes = {
  [Activity.IWD_DogSendFlowers]: flowers,
  1356: flowers,
  2356: flowers,
  [Activity.NewMagpie]: crossBridge,
  [Activity.BeachDiaoBao]({ player, config }) {
    const [type, code] = config[0][0]!;
    return inTens(player, [type, code, 1]);
  },
  [Activity.IWD_IntimacyGift]: sitBesideOne,
  [Activity.SpringFestivalRedpacket]: (_run, { taken }) => (taken.length ? [] : [{}]),
  [Activity.ValentineSendFlowers]({ player, config: [[favourite], flower] }) {
    const num = itemsOf(player)[flower] ?? 0;
    return num ? [{ id: favourite, num }] : [];
  },
  [Activity.GluttonousSnake]: plays((seed) => new Snake(PARADE, seed), (run) => dance(run, 20)),
  // Jump needs a part of this run's config, so its player is put together on each call, unlike the
  // others, which need only the seed.
  [Activity.UltimateJump]: (run, told) => plays((seed) => new Jump(run.config[1], seed), hop)(run, told),
  [Activity.Activity6017]: plays((seed) => new Flight(seed), (run) => fly(run, 160)),
  7017: plays((seed) => new ChessModule(seed), playBoard),
  [Activity.ResourceRanking]: race,
  [Activity.ThanksgivingFeast]: race,
};

export const SMALL_REWARDS: Wishes = {
  [Activity.BeachDiaoBao]({ config: [, , standards] }, { landInfo, points, taken }) {
    const due = standards.find(([id, least]) => points >= least && !taken.includes(id));
    // The two rewards are independent and can both be in the list. However many finished lands are
    // unpaid, they give one empty request between them.
    return [...(due ? [{ code: due[0] }] : []), ...(landInfo.some((land) => isFinished(land) && !land[2]) ? [{}] : [])];
  },
};
