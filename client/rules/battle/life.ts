import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { roundUp } from '#client/rules/battle/arithmetic';
import { BattleAITriggerMgr } from '#client/rules/battle/BattleAITriggerMgr';
import type { Fighter } from '#client/rules/battle/Fighter';
import { Moment } from '#client/rules/battle/Moment';

/** Takes life, shields first. Like `heal` it gives what really went, so that every sum adds up. */
export function takeLife(target: Fighter, source: Fighter, amount: number): number {
  const absorbed = absorb(target, amount);
  const lost = Math.min(amount - absorbed, lossLimit(target, amount - absorbed));
  target.life -= lost;
  if (target.life <= 0) {
    target.world.checkResult = true;
    target.overkill = amount - absorbed - lost;
  }
  target.totalInjury += absorbed + lost;
  source.totalHurt += absorbed + lost;
  return absorbed + lost;
}

export function heal(target: Fighter, healer: Fighter, amount: number): number {
  const factor = Math.max(1 + healer.getAttr(EAttrType_Battle_Enum.Crue) + target.getAttr(EAttrType_Battle_Enum.BeCrue), 0);
  const gained = Math.min(roundUp(amount * factor), target.lifeMax - target.life);
  target.life += gained;
  healer.totalCure += gained;
  BattleAITriggerMgr.fire(Moment.Healed, healer, target, gained);
  BattleAITriggerMgr.fire(Moment.WasHealed, target, healer, gained);
  return gained;
}

export function changeAnger(target: Fighter, amount: number): void {
  target.anger = Math.max(0, Math.min(target.anger + amount, target.angerMax));
}

function absorb(target: Fighter, amount: number): number {
  let left = Math.min(amount, target.shield);
  target.shield -= left;
  const absorbed = left;
  for (const buff of target.buffs) {
    if (left === 0) break;
    if (!buff.kind.shield) continue;
    const taken = Math.min(left, buff.amount);
    buff.amount -= taken;
    left -= taken;
    if (buff.amount === 0) buff.spent = true;
  }
  return absorbed;
}

/** A fighter who can't fall yet keeps one point of life. */
function lossLimit(target: Fighter, loss: number): number {
  if (loss < target.life) return loss;
  const guard = target.buffs.find((buff) => buff.kind.keepsAlive && !buff.spent);
  if (!guard) return target.life;
  guard.spent = true;
  return target.life - 1;
}
