import { EBattleSide_Battle_Enum, PositionType_Battle_Enum } from '#client/proxy/proto/BattleProto';

export type ScenePosition = { x: number; y: number; z: number };
/** Scene positions by the drawing side's digit followed by the position tag. */
type PositionTable = Readonly<Record<number, readonly [x: number, y: number]>>;

export const BATTLE_MAX_SPEED_RATE = 2;
export const BATTLE_DEFAULT_TIME_SCALE = 1.2;
export const BATTLE_BOSS_SCALE = 1.5;
export const BATTLE_NORMAL_SCALE = 1;
/** The tap attacker of the campaign. */
export const AI_TORCH_ENTITY_ID = 1197;
/** The player's tower in the canyon. */
export const AI_CANYON_ENTITY_ID = 1198;
export const AI_TORCH_ENTITY_SKILL_ID = 1000;
export const BATTLE_TORCH_GUIDE_POS: Readonly<ScenePosition> = { x: -170, y: -62, z: 0 };
export const BATTLE_ENTITY_EVENT = 'BATTLE_ENTITY_EVENT';

export enum BattlePosConfigType {
  Normal = 0,
  Hangup = 1,
  HangupBoss = 2,
  Canyon = 3,
}

/** How the winner is found. */
export enum BattleWinWay {
  Normal = 0,
  Guide = 1,
}

/** What a trigger belongs to. */
export enum BattleAITriggerEntityType {
  SKILL = 0,
  BUFF = 1,
}

export enum BattleUserCmdType {
  TORCH_ATTACK = 0,
  TORCH_ATTACK_CHANGED = 1,
}

export enum BattleSearchTargetType {
  MinLife = 0,
  All = 1,
}

export enum BattleViewType {
  Normal = 0,
  Replay = 1,
}

export enum BattleMgrEventType {
  BattleStart = 0,
}

/** The side of the screen on which a team is drawn. */
export enum BattleCampPosType {
  Left = 1,
  Right = 2,
}

export enum BattleEntityType {
  HERO = 1,
  SUMMONER = 2,
  TORCH = 3,
}

export enum BattleAIMode {
  NORMAL = 0,
  /** The player has no team yet; the summoner and the tap attacker stand in its place. */
  GUIDE = 1,
  ONLY_TORCH = 2,
}

export enum BattleEnterSceneType {
  Normal = 0,
  LeftStand_RightMove = 1,
  LeftMove_RightMove = 2,
}

/** How a beaten fighter leaves the scene. */
export enum BattleExpressionDyingType {
  FlyExit = 1,
  Crystal = 2,
  CrystalTower = 3,
  CanyonTower = 4,
}

/** What the battle screen has to draw anew of a fighter. */
export enum BattleUpdateFlowFlag {
  POSITION = 1,
  UI_INFO = 2,
  MODLE = 4,
  BUFF = 8,
  VISIBLE = 16,
  LAYER = 32,
  COLOR = 64,
  ALL = 127,
}

export enum BattleAIEntityStatusFlag {
  DIZZINESS = 1,
  SILENCE = 2,
  FROZEN = 4,
  IMPRISONED = 16,
}

/** A status bit like those above. */
export const PETRIFIED = 8;

export enum BattleAIEntityStatus {
  NORMAL = 0,
  NO_ATTACK = 13,
  NO_SKILL = 7,
  NO_NORMAL = 16,
}

export const BATTLE_ENTITY_POS: PositionTable = {
  0: [0, 0],
  10: [0, 0],
  11: [-124, -57],
  12: [-124, -224],
  13: [-286, 30],
  14: [-286, -142],
  15: [-286, -311],
  20: [0, 0],
  21: [140, -57],
  22: [140, -224],
  23: [250, 30],
  24: [250, -142],
  25: [250, -311],
};

export const BATTLE_ENTITY_POS_HANGUP: PositionTable = {
  0: [0, 0],
  10: [0, 0],
  11: [-124, -57],
  12: [-124, -220],
  13: [-286, 11],
  14: [-286, -153],
  15: [-286, -309],
  20: [0, 0],
  21: [130, -57],
  22: [130, -215],
  23: [271, 64],
  24: [286, -144],
  25: [273, -314],
};

export const BATTLE_ENTITY_POS_HANGUP_BOSS: PositionTable = { ...BATTLE_ENTITY_POS_HANGUP, 24: [225, -128] };

export const BATTLE_ENTITY_POS_CANYON: PositionTable = {
  0: [0, 0],
  10: [0, 0],
  11: [-105, 50],
  12: [-105, -150],
  13: [-280, 140],
  14: [-200, -50],
  15: [-280, -260],
  198: [-360, -50],
  20: [0, 0],
  21: [140, 170],
  22: [120, 50],
  23: [100, -50],
  24: [120, -150],
  25: [140, -270],
  26: [290, 220],
  27: [265, 70],
  28: [290, -50],
  29: [265, -170],
  210: [290, -320],
  298: [345, -50],
};

/** The tap attackers' places, the same in every layout. */
export const BATTLE_TORCH_ENTITY_POS: PositionTable = {
  0: [0, 0],
  197: [-230, 150],
  199: [-230, 150],
  297: [296, 250],
  299: [296, 250],
};

export const BATTLE_MAGICAL_ENTITY_POS: PositionTable = {
  0: [0, 0],
  10: [0, 0],
  11: [-310, -450],
  12: [-240, -450],
  13: [-170, -450],
  14: [-100, -450],
  20: [0, 0],
  21: [100, 450],
  22: [0, 0],
  23: [0, 0],
  24: [0, 0],
};

export const BATTLE_EFFECT_POS: PositionTable = {
  11: [-128, -62],
  12: [-211, -62],
  13: [-250, -62],
  21: [113, -62],
  22: [211, -62],
  23: [250, -62],
};

export const FIGHT_POS = {
  [PositionType_Battle_Enum.Normal]: {
    0: [0, 0, 100],
    [EBattleSide_Battle_Enum.EBattleSideAttack]: [0, 11, 12, 13, 14, 15],
    [EBattleSide_Battle_Enum.EBattleSideDefence]: [0, 21, 22, 23, 24, 25],
  },
} as const;
