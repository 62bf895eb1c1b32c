import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { Challenge_HangUpSystem_C2S, DealBattleResult_HangUpSystem_C2S } from '#client/proxy/proto/HangUpSystemProto';
import type { BattleOrder, TorchCommand } from '#client/rules/battle/BattleAIWorldData';
import { BattleAIMode } from '#client/rules/battle/BattleClientDef';
import { writeDeeds } from '#client/rules/battle/deeds';
import { fight } from '#client/rules/battle/fight';
import { setWaveRules } from '#client/rules/campaign';
import { attackerOf } from '#host/module/hangup/battles';
import { progressOf } from '#host/module/hangup/progress';
import type { Guest } from '#tools/week/Guest';

/** In seconds, as the home screen shows battles: the way to the next wave, and somebody's action. */
const WAY = 3;
export const ACTION = 0.75;
/** More than any battle has. */
const MOST_ACTIONS = 400;
/** A wave that the player's taps win alone: they are all that happens, so everybody gives them. */
const TAPPING = 8;
const TAPPED_AWAY: BattleOrder[] = Array.from({ length: 10 }, (_, step) => ({ step, taps: Array<TorchCommand>(10).fill({ pos: { x: 0, y: 0, z: 0 } }) }));
/** As on the screen: a frequence of 1 shoots every 1.2 seconds, and after so many shots the turret uses its own skill. */
const SHOTS = 1 / 1.2;
const SHOTS_OF_SKILL = 8;

/** Fights the wave that is due, with so many taps a second, as long as that takes. Answers whether he has won. */
export function fightWave(guest: Guest, taps: number): boolean {
  guest.ask(new Challenge_HangUpSystem_C2S());
  const { player } = guest;
  const battle = guest.battle!;
  setWaveRules(battle, progressOf(player));
  const isAlone = battle.aiMode === BattleAIMode.ONLY_TORCH;
  const attacker = attackerOf(player);
  battle.aiEntitys.add(attacker);
  const { step } = fight(battle, isAlone ? TAPPED_AWAY : strikes(taps, attacker.code));
  guest.world.pass(isAlone ? TAPPING : WAY + ACTION * step);
  const { result, uuid: battleUuid } = battle;
  const livesList = battle.teams[0]!.entities.map(({ entityId }) => ({ key: entityId, value: battle.entityLifeResult.getValue(entityId) ?? 0 }));
  guest.ask(
    new DealBattleResult_HangUpSystem_C2S({
      result: result || Result.EBattleResultLose,
      clickNum: Math.floor(taps * ACTION * step),
      battleUuid,
      livesList,
      deeds: writeDeeds(battle),
    }),
  );
  return result === Result.EBattleResultWin;
}

/** What he and his turret do between the actions of a battle. */
export function strikes(taps: number, turret: number): BattleOrder[] {
  const { frequence = 0 } = HangUpTurretLO.get(turret) ?? {};
  const orders: BattleOrder[] = [];
  for (let step = 1; (taps || frequence) && step < MOST_ACTIONS; step++) {
    const by = (perSecond: number): number => Math.floor(step * ACTION * perSecond) - Math.floor((step - 1) * ACTION * perSecond);
    const blows = Array.from({ length: by(taps) + by(frequence * SHOTS) }, (): TorchCommand => ({ pos: { x: 0, y: 0, z: 0 } }));
    const skills = Array.from({ length: by((frequence * SHOTS) / SHOTS_OF_SKILL) }, (): TorchCommand => ({}));
    orders.push({ step, taps: [...blows, ...skills] });
  }
  return orders;
}
