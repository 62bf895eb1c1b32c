/*
 * Holds the cabin state and the chosen skills of a player and ends break-throughs by a scheduled
 * event. `beginBreakThrough` and `shortenBreakThrough` both go through `endAt`, which stores the
 * end and schedules the event for the same moment. The event clears the end, raises the hero in
 * the cabin and pushes the result.
 */
import { TransformHeroP_TransformHero_S2C, TransformInfo_TransformHero_S2C } from '#client/proxy/proto/TransformHeroProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { scheduled } from '#host/game/events';
import type { Player } from '#host/game/Player';
import { updatePower } from '#host/game/power';
import { demand } from '#host/game/Refusal';
import { heroesOf, heroRecord } from '#host/module/hero/heroes';

/** Who is in the cabin, and when his break-through ends (0 while none runs). */
export const cabinOf = (player: Player) => player.part('TransformHero', () => ({ uuid: '', endDt: 0, adTimes: 0 }));

/** The skills that a hero chose, by his uuid; 0 where a stage still waits for the choice. */
const choicesOf = (player: Player): Record<string, number[]> => player.part('TransformBuffs', () => ({}));

/**
 * The empty list for a hero without choices isn't stored; writing has to go through `chooseBuff`.
 */
export const chosenBuffs = (player: Player, uuid: string): number[] => choicesOf(player)[uuid] ?? [];

/** Stages count from 1 on. */
export function chooseBuff(player: Player, uuid: string, stage: number, skill: number): void {
  const buffs = (choicesOf(player)[uuid] ??= []);
  // Choosing for stage 3 first fills an empty list to 0, 0, 0 and then sets the last, so that each
  // position keeps its stage.
  while (buffs.length < stage) buffs.push(0);
  buffs[stage - 1] = skill;
}

export function transformInfo(player: Player, uuid: string): TransformInfo_TransformHero_S2C {
  // The end time is given only for the hero inside, whereas `adTimes` is the player's and the same
  // for all his heroes.
  const { uuid: inCabin, endDt, adTimes } = cabinOf(player);
  const { transformLevel } = heroesOf(player).get(uuid)!;
  const buffs = chosenBuffs(player, uuid);
  return new TransformInfo_TransformHero_S2C({ uuid, transformLevel, endDt: uuid === inCabin ? endDt : 0, buffs, adTimes });
}

/**
 * Carries only the player's id and looks up the rest when it runs, so it also works on a host
 * started in the meantime.
 */
const breaksThrough = scheduled('a hero breaks through', (game, { playerId }: { playerId: number }) => {
  const player = game.player(playerId)!;
  const cabin = cabinOf(player);
  cabin.endDt = 0;
  // The hero can't have changed since the beginning: while `endDt` is set nobody else gets in, and
  // he can't finish with a step ahead of him.
  heroesOf(player).get(cabin.uuid)!.transformLevel++;
  updatePower(player);
  tell(player);
});

export function beginBreakThrough(player: Player, seconds: number): void {
  endAt(player, player.game.clock.now + seconds);
}

export function shortenBreakThrough(player: Player, seconds: number): void {
  const { endDt } = cabinOf(player);
  // Covers both `endDt` 0, when none runs, and an end that has already been reached.
  demand(endDt > player.game.clock.now, ErrorCode.NotNow);
  // The end never falls before the present: with 1000 seconds left, 1800 less means now. The level
  // still rises only through the event.
  endAt(player, Math.max(endDt - seconds, player.game.clock.now));
  tell(player);
}

function endAt(player: Player, time: number): void {
  cabinOf(player).endDt = time;
  breaksThrough.at(player.game, time, { playerId: player.id });
}

/**
 * Needs a hero in the cabin, as is the case during a break-through and right at its end.
 */
function tell(player: Player): void {
  const { uuid } = cabinOf(player);
  const hero = heroRecord(player, heroesOf(player).get(uuid)!);
  player.push(TransformHeroP_TransformHero_S2C, { transformInfo: transformInfo(player, uuid), hero });
}
