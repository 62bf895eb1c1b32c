/*
 * Takes tokens for grabs at a machine and draws prizes that depend on how many grabs came before.
 * `machineOf` keeps one record per machine code in the player's state; `Make` raises its `hTimes`,
 * and `ReceiveGradeReward` compares that count with what the next grade asks for.
 */
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { ToyMakerEntryLO } from '#client/config/lo/ToyMakerEntryLO';
import { ToyMakerDefine } from '#client/proxy/define/ToyMakerDefine';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { drawn } from '#client/rules/random';
import { MOST_GRABS, nextGrade, prizesOfGrab, ToyMakerType } from '#client/rules/toyMaker';
import { entriesOf, grant, pay, type Entry } from '#host/game/booking';
import { chance } from '#host/game/chance';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';

/**
 * `hTimes` counts grabs; `grade` counts the grade rewards already received.
 */
type Machine = { code: number; hTimes: number; grade: number };

/**
 * The code is checked first, so an unknown one leaves no record behind. What comes back is the
 * stored object itself: changing it changes the player's state.
 */
function machineOf(player: Player, code = 0): Machine {
  demand(ToyMakerEntryLO.get(code), ErrorCode.BadValue);
  return (player.part('ToyMaker', (): Record<number, Machine> => ({}))[code] ??= { code, hTimes: 0, grade: 0 });
}

/** The claw machines out of which toys come. */
export const ToyMaker = serverModule(ToyMakerDefine, {
  GetToyMakerInfo: (player) => ({
    toyMakerL1: [machineOf(player, ToyMakerType.Normal)],
    toyMakerL2: [machineOf(player, ToyMakerType.Senior)],
  }),

  Make(player, { code = 0, times = 0 }) {
    demandUnlocked(player, Module.ToyMaker);
    const machine = machineOf(player, code);
    demand(times >= 1 && times <= MOST_GRABS, ErrorCode.BadValue);
    const tokens = entriesOf(ToyMakerEntryLO.get(code)!.itemCosts).map(([type, token, num]): Entry => [type, token, num * times]);
    const clientCost = pay(player, tokens);
    // With `hTimes` at 4, three grabs are drawn as numbers 4, 5 and 6 and leave it at 7.
    const prizes = Array.from({ length: times }, () => drawn(prizesOfGrab(code, machine.hTimes++), chance));
    const rewards = prizes.flatMap((prize) => entriesOf(prize.rewards));
    return { toyMaker: machine, clientReward: grant(player, rewards), clientCost, bingo: finestToy(rewards) };
  },

  ReceiveGradeReward(player, { code }) {
    const machine = machineOf(player, code);
    // One grade per request: the grabs aren't used up, so whoever has enough for two grades asks
    // twice.
    const { to, rewards } = nextGrade(machine.code, machine.grade);
    demand(machine.hTimes >= to, ErrorCode.NotNow);
    machine.grade++;
    return { toyMaker: machine, clientReward: grant(player, entriesOf(rewards)) };
  },
});

function finestToy(rewards: readonly Entry[]): number {
  const toys = rewards.filter(([type]) => type === EEntityType_Common_Enum.EEntityTypeHeroArtifact).map(([, code]) => HeroArtifactLO.get(code)!);
  // Highest colour first; among equals the toy that came first stays ahead, and without a toy the
  // answer is 0.
  return toys.sort((a, b) => b.color - a.color)[0]?.code ?? 0;
}
