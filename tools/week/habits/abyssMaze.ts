/*
 * Plays the maze one request at a time: each call looks at the maze as it is now, picks a single
 * step and asks the host for it. Nothing is remembered between calls, so the order of the checks
 * in nextStep is the whole plan: gate, stones, guards, tools.
 */
import {
  AbyssMazeGameStatus_AbyssMaze_Enum as Status,
  OpenGate_AbyssMaze_C2S,
  SetOut_AbyssMaze_C2S,
  Strike_AbyssMaze_C2S,
  TurnStone_AbyssMaze_C2S,
  UseTool_AbyssMaze_C2S,
} from '#client/proxy/proto/AbyssMazeProto';
import { EBattleResult_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { isGuard, MazeEvent as Event } from '#client/rules/abyssMaze/board';
import { canTurn } from '#client/rules/abyssMaze/ways';
import { fight } from '#client/rules/battle/fight';
import type { Player } from '#host/game/Player';
import { isUnlocked } from '#host/game/unlocks';
import { infoFor, mazeOf, periodNow } from '#host/module/abyssMaze/AbyssMaze';
import { fightGuard, keysFor, known, shines, type Maze } from '#host/module/abyssMaze/maze';
import type { Habit } from '#tools/week/Habit';

/** Turns every stone that he can, fights whom he can beat, and throws a bomb at whom he can't. */
export const exploreMaze: Habit = {
  name: 'maze',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.AbyssMaze) || !periodNow(player)) return false;
    const { status } = player.game.change(() => infoFor(player));
    if (status === Status.Zero) return guest.ask(new SetOut_AbyssMaze_C2S({ uuids: [] }));
    const step = status === Status.Gaming && player.game.change(() => nextStep(player, mazeOf(player)));
    // In any status but Zero and Gaming, or when no step is left, this is false, which tells the
    // caller that nothing was done.
    return Boolean(step) && guest.ask(step as object);
  },
};

function nextStep(player: Player, maze: Maze): object | null {
  const { stones, tools, keys } = maze;
  const seen = known(maze);
  const all = Object.keys(stones).map(Number);
  const gate = all.find((at) => seen(at)!.event === Event.Gate)!;
  // Comes before the stones, so he leaves as soon as the keys suffice, even if some stones are
  // still unturned.
  if (seen(gate)!.isTurned && keys >= keysFor(maze)) return new OpenGate_AbyssMaze_C2S();
  const near = all.filter((at) => canTurn(seen, at));
  // Without a shining stone he takes the reachable one with the lowest number, since integer keys
  // are listed in ascending order.
  if (near.length) return new TurnStone_AbyssMaze_C2S({ at: near.find((at) => shines(stones[at]!)) ?? near[0]! });
  const guards = all.filter((at) => isGuard(seen(at)!.event) && seen(at)!.isTurned && !seen(at)!.isDone);
  // Each fight is tried on a copy, so the maze itself keeps its state until the host is asked. The
  // first guard beaten is taken, not the weakest.
  const weak = guards.find((at) =>
    maze.places.some(Boolean) &&
    fightGuard(player, structuredClone(maze), at, (_player, battle) => fight(battle)).result === EBattleResult_Battle_Enum.EBattleResultWin
  );
  if (weak !== undefined) return new Strike_AbyssMaze_C2S({ at: weak });
  const tool = [Event.Potion, Event.Bomb].find((each) => tools[each]);
  // The potion goes before the bomb, and a keeper before other guards.
  return tool && guards.length ? new UseTool_AbyssMaze_C2S({ tool, at: guards.find((at) => seen(at)!.event === Event.Keeper) ?? guards[0]! }) : null;
}
