import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { Challenge_HangUpSystem_C2S, DealBattleResult_HangUpSystem_C2S } from '#client/proxy/proto/HangUpSystemProto';
import type { BattleOrder, TorchCommand } from '#client/rules/battle/BattleAIWorldData';
import { BattleAIMode } from '#client/rules/battle/BattleClientDef';
import { fight } from '#client/rules/battle/fight';
import { setWaveRules } from '#client/rules/campaign';
import { attackerOf } from '#host/module/hangup/battles';
import { progressOf } from '#host/module/hangup/progress';
import type { Guest } from '#tools/week/Guest';

/** In seconds, as the home screen shows battles: the way to the next wave, and somebody's action. */
const WAY = 3;
const ACTION = 0.75;
/** More than any battle has. */
const MOST_ACTIONS = 400;
/** A wave that the player's taps win alone. */
const TAPPING = 8;
/** As on the screen: a frequence of 1 shoots every 1.2 seconds, and after so many shots the turret uses its own skill. */
const SHOTS = 1 / 1.2;
const SHOTS_OF_SKILL = 8;

/** Fights the wave that is due, with so many taps a second. Answers who won, and how long it took in seconds. */
export function fightWave(guest: Guest, taps: number): { won: boolean; seconds: number } {
  guest.ask(new Challenge_HangUpSystem_C2S());
  const { player } = guest;
  const battle = guest.battle!;
  setWaveRules(battle, progressOf(player));
  const isAlone = battle.aiMode === BattleAIMode.ONLY_TORCH;
  let seconds = TAPPING;
  if (isAlone) battle.result = Result.EBattleResultWin;
  else {
    const attacker = attackerOf(player);
    battle.aiEntitys.add(attacker);
    seconds = WAY + ACTION * fight(battle, strikes(taps, attacker.code)).step;
  }
  const { result, uuid: battleUuid } = battle;
  const livesList = isAlone ? [] : battle.teams[0]!.entities.map(({ entityId }) => ({ key: entityId, value: battle.entityLifeResult.getValue(entityId) ?? 0 }));
  guest.ask(new DealBattleResult_HangUpSystem_C2S({ result, clickNum: 0, battleUuid, livesList }));
  return { won: result === Result.EBattleResultWin, seconds };
}

/** What he and his turret do between the actions of a battle. */
function strikes(taps: number, turret: number): BattleOrder[] {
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
