import { List } from '#client/extension/basecore/List';
import { EAttrType_Battle_Enum, EBattleResult_Battle_Enum, EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleAIEntityProcess } from '#client/rules/battle/BattleAIEntityProcess';
import { BattleAIReportHelper } from '#client/rules/battle/BattleAIReportHelper';
import { BattleAITargetFilterMgr } from '#client/rules/battle/BattleAITargetFilterMgr';
import { BattleAITriggerMgr } from '#client/rules/battle/BattleAITriggerMgr';
import { BattleAIUtils } from '#client/rules/battle/BattleAIUtils';
import type { BattleAIWorldData, TorchCommand } from '#client/rules/battle/BattleAIWorldData';
import { BattleAIEntityStatus, BattleEntityType } from '#client/rules/battle/BattleClientDef';
import { BattleUserCmdResVo } from '#client/rules/battle/BattleResVo';
import type { Fighter } from '#client/rules/battle/Fighter';
import { changeAnger } from '#client/rules/battle/life';
import { Moment } from '#client/rules/battle/Moment';
import type { Random } from '#client/rules/random';

const { EBattleResultWin, EBattleResultLose, EBattleResultDraw } = EBattleResult_Battle_Enum;
const { EBattleSideAttack, EBattleSideDefence } = EBattleSide_Battle_Enum;
const ANGER_OF_NORMAL_SKILL = 50;

/** The order of a battle: commands, then one fighter's action, round after round until somebody has won. */
export class BattleAIMainLoop {
  /** The start of a round or one action, with the end of the round where it is due. */
  static advance(world: BattleAIWorldData): void {
    if (world.isEnd) return;
    world.step++;
    if (world.doList.length) actNext(world);
    else startRound(world);
    BattleAIReportHelper.postWaitingRes(world);
    if (!decide(world) && !world.doList.length) endRound(world);
  }

  /** Turns the player's taps into results, whatever else is going on. */
  static procressPreCmd(world: BattleAIWorldData): void {
    const torch = world.cmd.length ? BattleAIUtils.getAlivedEntitesByType(world, BattleEntityType.TORCH)[0] : null;
    if (torch) {
      world.orders.push({ step: world.step, taps: world.cmd });
      for (const command of world.cmd) serve(world, torch, command);
      world.cmd = [];
    }
    const results = world.triggerCmdRes;
    world.triggerCmdRes = [];
    for (const result of results) BattleAIEntityProcess.tiggerCmdSkillEffect(world, result);
    if (!results.length) return;
    BattleAIEntityProcess.doTriggeredSkills(world);
    BattleAIReportHelper.postWaitingRes(world);
    decide(world);
  }

  static setInitAttr(world: BattleAIWorldData, entityId: number, type: EAttrType_Battle_Enum, value: number): void {
    world.orders.push({ step: world.step, attribute: [entityId, type, value] });
    world.entites.getValue(entityId)?.attributes.setInitial(type, value);
  }
}

function serve(world: BattleAIWorldData, torch: Fighter, command: TorchCommand): void {
  const skill = torch.skillLst[command.pos ? 0 : 1];
  for (const effect of skill?.effectLst ?? []) {
    const targets = BattleAITargetFilterMgr.findTargets(torch, effect);
    if (!targets.length) BattleAIUtils.torchFakeAttack(world, command);
    for (const target of targets) {
      const step = BattleAIReportHelper.newRes(target, torch, effect);
      const touch = new BattleUserCmdResVo(command.pos ?? { x: 0, y: 0, z: 0 }, command.bulletEffect, command.hitEffect);
      world.lastTorchCmd = BattleAIReportHelper.postCmdRes(step, world, touch);
    }
  }
}

function startRound(world: BattleAIWorldData): void {
  world.agency?.startOneRound(world.round);
  // A side may have come without anybody.
  if (world.round === 1) world.checkResult = true;
  const fighters = BattleAIUtils.sortEntitesByAttrType(actors(world), EAttrType_Battle_Enum.Speed);
  drawLots(fighters, world.random);
  world.doList = [...fighters];
  if (world.round === 1) fireForAll(fighters, Moment.BattleStart);
  BattleAIEntityProcess.procressOnRoundStart(world);
  fireForAll(fighters, Moment.RoundStart);
}

/** Chance puts those into order who are equally quick: else the attackers would always come first. */
function drawLots(fighters: Fighter[], random: Random): void {
  const speedOf = (place: number): number | undefined => fighters[place]?.getAttr(EAttrType_Battle_Enum.Speed);
  for (let place = 1, first = 0; place < fighters.length; place++) {
    if (speedOf(place) !== speedOf(first)) first = place;
    else swap(fighters, place, first + Math.floor(random() * (place - first + 1)));
  }
}

function swap<T>(items: T[], one: number, other: number): void {
  const item = items[one]!;
  items[one] = items[other]!;
  items[other] = item;
}

function endRound(world: BattleAIWorldData): void {
  fireForAll(actors(world), Moment.RoundEnd);
  BattleAIReportHelper.postWaitingRes(world);
  world.agency?.endEndRound(world.round);
  world.willInNextRound = !decide(world) && world.round < world.maxRound;
  if (world.willInNextRound) {
    world.round++;
    world.steps.push(new List());
  } else if (!world.isEnd) end(world, EBattleResultLose);
}

/** Who takes turns: everybody who lives but the tap attacker. */
function actors(world: BattleAIWorldData): Fighter[] {
  return world.fighters.filter((fighter) => fighter.alive);
}

/** The order of actions is made at the start of a round; who has fallen since is passed over. */
function actNext(world: BattleAIWorldData): void {
  while (world.doList.length) {
    const fighter = world.doList.shift()!;
    if (fighter.alive) return act(fighter);
  }
}

function act(fighter: Fighter): void {
  const { world, angerSkill, normalSkill } = fighter;
  world.actor = fighter;
  fire(fighter, Moment.BeforeAction);
  if (fighter.alive && !world.onlyTaps && !(fighter.status & BattleAIEntityStatus.NO_ATTACK)) {
    if (angerSkill && fighter.anger >= angerSkill.angerCost && !(fighter.status & BattleAIEntityStatus.NO_SKILL)) {
      changeAnger(fighter, -angerSkill.angerCost);
      BattleAIEntityProcess.useSkill(fighter, angerSkill);
      fighter.turnAngerSkill();
      fire(fighter, Moment.AfterAngerSkill);
    } else if (normalSkill && !(fighter.status & BattleAIEntityStatus.NO_NORMAL)) {
      changeAnger(fighter, ANGER_OF_NORMAL_SKILL);
      BattleAIEntityProcess.useSkill(fighter, normalSkill);
      fire(fighter, Moment.AfterNormalSkill);
    } else if (!normalSkill) changeAnger(fighter, ANGER_OF_NORMAL_SKILL);
  }
  if (fighter.alive) BattleAIEntityProcess.procressOnEntityEnd(fighter);
  BattleAIEntityProcess.doTriggeredSkills(world);
  world.actor = null;
}

function fire(fighter: Fighter, moment: Moment): void {
  BattleAITriggerMgr.fire(moment, fighter);
  BattleAIEntityProcess.doTriggeredSkills(fighter.world);
}

function fireForAll(fighters: readonly Fighter[], moment: Moment): void {
  for (const fighter of fighters) if (fighter.alive) fire(fighter, moment);
}

/** Whether the battle is decided. Summoned fighters don't hold the field alone. */
function decide(world: BattleAIWorldData): boolean {
  if (world.isEnd || !world.checkResult) return world.isEnd;
  world.checkResult = false;
  const holds = (camp: EBattleSide_Battle_Enum): boolean => world.heroes.some((hero) => hero.camp === camp && hero.alive && !hero.isCalled);
  const attackersHold = world.onlyTaps || holds(EBattleSideAttack);
  const defendersHold = holds(EBattleSideDefence);
  if (attackersHold && defendersHold) return false;
  end(world, attackersHold ? EBattleResultWin : defendersHold ? EBattleResultLose : EBattleResultDraw);
  return true;
}

function end(world: BattleAIWorldData, result: EBattleResult_Battle_Enum): void {
  world.isEnd = true;
  world.result = result;
  world.doList = [];
  world.agency?.battleEnd();
}
