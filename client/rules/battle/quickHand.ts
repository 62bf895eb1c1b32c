import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import type { BattleAIWorldData, TorchCommand } from '#client/rules/battle/BattleAIWorldData';
import { BATTLE_DEFAULT_TIME_SCALE } from '#client/rules/battle/BattleClientDef';

// All in seconds of the battle, which a turret makes shorter.

/** Between two taps of the player, at least. */
export const TAP_INTERVAL = 0.12;
/** Where only taps count, a round is a span of time. */
export const TAP_ROUND = 4;
/** So many shots of a turret make it use its own skill. */
export const SHOTS_OF_TURRET_SKILL = 8;

/** An action lasts 0.8 on average; so long in a fight full of great spells on the slowest screen. */
const LONGEST_ACTION = 1.3;
/** A single one may last longer, if those around it are shorter. One blow that doesn't count may turn the whole fight. */
const [AT_THE_BEGINNING, AT_ONCE] = [5, 15];

/**
 * Tells blow by blow whether a quick hand and a turret can have given it at that moment of a battle: who repeats one that
 * somebody says he has fought lets no others count. `dishes`: what the turret may have been fed with; `seconds`: since the
 * battle could begin.
 */
export function quickHand(dishes: readonly number[], seconds: number): (blow: TorchCommand, world: BattleAIWorldData) => boolean {
  const turrets = dishes.map((dish) => HangUpTurretLO.get(dish)).filter((turret) => turret !== null);
  const shots = Math.max(0, ...turrets.map(({ frequence }) => frequence)) / BATTLE_DEFAULT_TIME_SCALE;
  const length = seconds * Math.max(1, ...turrets.map(({ speed }) => speed / 100));
  const [blows, skills] = [regular(1 / TAP_INTERVAL + shots, length), regular(shots / SHOTS_OF_TURRET_SKILL, length)];
  return ({ pos }, world) => (pos ? blows : skills)(latest(world));
}

/** How far the battle has come by now on the slowest screen. */
const latest = ({ onlyTaps, round, step }: BattleAIWorldData): number => AT_THE_BEGINNING + (onlyTaps ? round * TAP_ROUND : step * LONGEST_ACTION);

/** Lets through what happens so often in a second, within so many seconds. */
function regular(perSecond: number, length: number): (now: number) => boolean {
  let busyUntil = 0;
  let left = length * perSecond;
  return (now) => {
    if (busyUntil > now || left < 1) return false;
    busyUntil = Math.max(busyUntil, now - AT_ONCE) + 1 / perSecond;
    left--;
    return true;
  };
}
