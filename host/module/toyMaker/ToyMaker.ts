import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { ToyMakerEntryLO } from '#client/config/lo/ToyMakerEntryLO';
import type { ToyMakerPoolLO } from '#client/config/lo/ToyMakerPoolLO';
import type { RewardList } from '#client/config/RewardList';
import { ToyMakerDefine } from '#client/proxy/define/ToyMakerDefine';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { drawn } from '#client/rules/random';
import { MOST_GRABS, prizesOfFirstGrab, prizesOfGrab, starJar, ToyMakerType } from '#client/rules/toyMaker';
import { entriesOf, grant, pay, type Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { formationHeroes } from '#host/module/hero/heroes';

/** Grabs so far with the two machines, and presents taken for full jars. */
const stateOf = (player: Player) => player.part('ToyMaker', () => ({ [ToyMakerType.Normal]: 0, [ToyMakerType.Senior]: 0, grade: 0 }));
/** The jar that the player's grabs fill with stars. */
export function jarOf(player: Player) {
  const { [ToyMakerType.Normal]: normal, [ToyMakerType.Senior]: senior, grade } = stateOf(player);
  return starJar(normal, senior, grade);
}

const infoOf = (player: Player, code: ToyMakerType) => ({ code, hTimes: stateOf(player)[code] });

/** The claw machines out of which toys come. */
export const ToyMaker = serverModule(ToyMakerDefine, {
  GetToyMakerInfo: (player) => ({
    toyMakerL1: [infoOf(player, ToyMakerType.Normal)],
    toyMakerL2: [infoOf(player, ToyMakerType.Senior)],
    grade: stateOf(player).grade,
  }),

  Make(player, { code = 0, times = 0 }) {
    demandUnlocked(player, Module.ToyMaker);
    const machine = ToyMakerEntryLO.get(code);
    demand(machine && times >= 1 && times <= MOST_GRABS, ErrorCode.BadValue);
    const clientCost = pay(player, timesOver(machine.itemCosts, times));
    const state = stateOf(player);
    const type = code as ToyMakerType;
    const next = (): ToyMakerPoolLO[] => {
      const isFirst = !state[ToyMakerType.Normal] && !state[ToyMakerType.Senior];
      const grab = state[type]++;
      return isFirst ? prizesOfFirstGrab(type, familiesOf(player)) : prizesOfGrab(type, grab);
    };
    const prizes = Array.from({ length: times }, () => drawn(next(), ({ weight }) => weight, player.game.random)!);
    const rewards = prizes.flatMap((prize) => entriesOf(prize.rewards));
    did(player, Deed.ToyMakerEntryTimes, times);
    return { toyMaker: infoOf(player, type), clientReward: grant(player, rewards), clientCost, bingo: finestToy(rewards) };
  },

  ReceiveGradeReward(player) {
    const { isFull, rewards } = jarOf(player);
    demand(isFull, ErrorCode.NotNow);
    return { grade: ++stateOf(player).grade, clientReward: grant(player, entriesOf(rewards)) };
  },
}, {
  create(player, preset) {
    if (preset !== 'late game') return;
    for (const { itemCosts } of ToyMakerEntryLO.store.getValues()) grant(player, timesOver(itemCosts, TOKENS_OF_A_LATE_GAME));
  },
});

const familiesOf = (player: Player): number[] => formationHeroes(player).map(({ code }) => HeroLO.get(code)!.subType);
const TOKENS_OF_A_LATE_GAME = 40;
const timesOver = (costs: RewardList, times: number): Entry[] => entriesOf(costs).map(([type, code, num]) => [type, code, num * times]);

function finestToy(rewards: readonly Entry[]): number {
  const toys = rewards.filter(([type]) => type === EEntityType_Common_Enum.EEntityTypeHeroArtifact).map(([, code]) => HeroArtifactLO.get(code)!);
  return toys.sort((a, b) => b.color - a.color)[0]?.code ?? 0;
}
