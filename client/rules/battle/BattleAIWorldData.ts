import { ConstLO } from '#client/config/ConstLO';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import type { SBattleRes_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import type { EAttrType_Battle_Enum, EBattleResult_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleAgency } from '#client/rules/battle/BattleAgency';
import type { BattleAIDoingSkillInfo } from '#client/rules/battle/BattleAIDoingSkillInfo';
import type { BattleAISkillEventData } from '#client/rules/battle/BattleAISkillEventData';
import { BattleWinWay, type ScenePosition } from '#client/rules/battle/BattleClientDef';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';
import type { Fighter } from '#client/rules/battle/Fighter';
import type { Random } from '#client/rules/random';

/** A tap; without a position it asks for the turret's own skill. */
export type TorchCommand = { pos?: ScenePosition; bulletEffect?: string; hitEffect?: string };

/**
 * What came from outside, and before which action: taps that were served together, or a new initial attribute.
 * With its seed and its teams it repeats a battle.
 */
export type BattleOrder = {
  readonly step: number;
  readonly taps?: readonly TorchCommand[];
  readonly attribute?: readonly [entityId: number, type: EAttrType_Battle_Enum, value: number];
};

/** One running battle. */
export class BattleAIWorldData {
  uuid = '';
  /** Who plays the results; a battle that nobody watches has none. */
  agency: BattleAgency | null = null;
  winWay = BattleWinWay.Normal;
  /** By entity id: what a combatant's damage is multiplied with. */
  mulDamageConfig: Record<number, number> = {};
  maxRound = ConstLO.number('BattleRound');
  entites = new Dictionary<number, Fighter>();
  round = 1;
  isEnd = false;
  time = 0;
  /** Who still has to act in this round, in order. */
  doList: Fighter[] = [];
  cmd: TorchCommand[] = [];
  result: EBattleResult_Battle_Enum | 0 = 0;
  /** Somebody fell since the outcome was last looked at. */
  checkResult = false;
  willInNextRound = true;
  waitSkills = new Dictionary<string, BattleAIDoingSkillInfo>();
  triggerSkillRes: BattleAISkillEventData[] = [];
  triggerCmdRes: BattleResVo[] = [];
  skillDone: string[] = [];
  lastTorchCmd: BattleResVo | null = null;
  isSleep = false;
  /** Who takes turns, living or not: everybody but the tap attacker. */
  fighters: Fighter[] = [];
  /** The heroes among the combatants: nobody else can be aimed at. */
  heroes: Fighter[] = [];
  /** What happened, round by round. */
  steps: List<SBattleRes_BattleDef_S2C>[] = [new List()];
  /** Who acts just now. */
  actor: Fighter | null = null;
  resCount = 0;
  /** Actions so far, and what the player did between them. */
  step = 0;
  orders: BattleOrder[] = [];
  /** Results of the present action, for the screen. */
  waitingRes: BattleResVo[] = [];
  #buffs = 0;

  constructor(public random: Random) {}

  /** Only the player's taps count: nobody acts, and no passive skill does. */
  get onlyTaps(): boolean {
    return this.winWay === BattleWinWay.Guide;
  }

  /** Draws only where there is something to decide. */
  happens(chance: number): boolean {
    return chance > 0 && (chance >= 1 || this.random() < chance);
  }

  generateBuffID(): number {
    return this.#buffs++;
  }

  /** Ready for another battle. */
  clear(random = this.random): void {
    Object.assign(this, new BattleAIWorldData(random));
    this.#buffs = 0;
  }
}
