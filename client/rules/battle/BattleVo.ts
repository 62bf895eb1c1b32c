import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import type { SBattleRound_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import {
  BattleEntityType_Battle_Enum,
  EBattleSide_Battle_Enum,
  EBattleType_Battle_Enum,
  type EBattleResult_Battle_Enum,
} from '#client/proxy/proto/BattleProto';
import type { BaseInfo_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { Attributes } from '#client/rules/battle/attributes';
import type { BattleOrder } from '#client/rules/battle/BattleAIWorldData';
import { BattleAIMode, BattlePosConfigType } from '#client/rules/battle/BattleClientDef';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';

export type BattleRoundVo = SBattleRound_BattleDef_S2C;

export class BattleEntityVo {
  entityId = 0;
  /** Of a hero or a monster. */
  code = 0;
  type = BattleEntityType_Battle_Enum.Normal;
  level = 1;
  sectionLevel = 0;
  life = 0;
  lifeMax = 0;
  anger = 0;
  angerMax = 0;
  attr: Attributes = {};
  ext = '';
  dermaCode = 0;
  skillIds = new List<number>();
}

export class BattleTeamVo {
  entities = new List<BattleEntityVo>();
  /** The side's summoner. */
  destiny: BattleEntityVo | null = null;
  /** Null for a side of monsters. */
  baseInfo: BaseInfo_GameDef_S2C | null = null;

  constructor(public camp: EBattleSide_Battle_Enum) {}
}

export class BattleEntityResultVo {
  totalHurt = 0;
  totalCure = 0;
  totalInjury = 0;
  /** What the last blow would have taken beyond his life; it doesn't leave the host. */
  overkill = 0;

  constructor(public entityId: number, public life: number) {}
}

/** A battle: who fights, under which rules, and how it went. */
export class BattleVo {
  uuid = '';
  battleType = EBattleType_Battle_Enum.EBattleTypeTest;
  /** Where random draws start: the same seed repeats the battle. */
  seed = 0;
  /** For the attacking side; 0 until somebody has fought the battle. */
  result: EBattleResult_Battle_Enum | 0 = 0;
  /** The attacking side first. */
  teams = new List<BattleTeamVo>();
  /** Combatants that the client adds: the tap attacker, the canyon's tower. */
  aiEntitys = new List<BattleEntityData>();
  aiMode = BattleAIMode.NORMAL;
  maxRound = 0;
  /** Empty: the background of the battle type. */
  bgPath = '';
  posConfigType = BattlePosConfigType.Normal;
  /** Key of the presentation parameters. */
  clientKey = '';
  clientReward: SClientReward_GameDef_S2C | null = null;
  entityResults = new List<BattleEntityResultVo>();
  entityLifeResult = new Dictionary<number, number>();
  rounds = new List<BattleRoundVo>();
  /** What the player did in it. */
  orders: readonly BattleOrder[] = [];
  #rewarded = false;

  markHandleRewarded(): void {
    this.#rewarded = true;
  }

  isRewadHanled(): boolean {
    return this.#rewarded;
  }

  /** A record keeps what it has, also when its battle is shown again. */
  reset(): void {}
}
