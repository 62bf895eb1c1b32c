import type {
  BattleNumberSource_Battle_Enum, EBuffType_Battle_Enum, EConditionType_Battle_Enum, EHurtTargetType_Battle_Enum,
  ETargetType_Battle_Enum, SkillEffectType_Battle_Enum,
} from '#client/proxy/proto/BattleProto';

/** Skills as designers write them. All shares and chances are percents; rows and descriptions are made from this. */
export type Skill = {
  name: string;
  /** A sign of the skill pictures, with its ground: `fire-breath_red`. */
  icon: string;
  effects: Effect[];
  /** How it is seen; a skill that says nothing gets a look by what it does. */
  look?: Look;
  /** When a passive skill acts; the first condition that names a moment counts. */
  when?: Condition[];
  /** How often its effects are repeated. */
  times?: number;
  /** How often it acts in a round (1 unless given) and in a battle. */
  perRound?: number;
  perBattle?: number;
};

/** Made by the words in `looks.ts`. Effects go by the names of their models without `strike_` and `bullet_`. */
export type Look = {
  /** How the actor gets to whom it hits; unless told, he stays where he is. */
  go?: 'run' | 'leap' | 'dive' | 'charge' | 'sneak';
  /** Seen on everybody whom it hits. */
  strike: string;
  /** Flies to each of them, in a bow of this height; or falls from above. */
  bullet?: string;
  bow?: number;
  falls?: true;
  /** Seen once, over all of them. */
  over?: string;
  /** Pushes those whom it hits back, or up, and shakes the camera. */
  weight?: number;
  up?: true;
};

export type Aim = {
  side: ETargetType_Battle_Enum;
  /** `EVERYBODY`, or how `count` targets are searched. */
  search: EHurtTargetType_Battle_Enum | typeof EVERYBODY;
  count: number;
};
export const EVERYBODY = -1;

export type Effect = {
  kind: SkillEffectType_Battle_Enum;
  aim: Aim;
  source?: BattleNumberSource_Battle_Enum;
  /** Grows with the skill's level. */
  share?: number;
  buffs: Buff[];
};

export type Buff = {
  kind: EBuffType_Battle_Enum;
  /** Grows with the skill's level, unless it is `steady`. */
  share?: number;
  steady?: true;
  /** Of anger, buffs or rounds. */
  amount?: number;
  /** `WHOLE_BATTLE`, or a number; things that happen at once have none. */
  rounds?: number;
  chance?: number;
  /** How often it can lie on one fighter. */
  stacks?: number;
};
export const WHOLE_BATTLE = 0;

export type Condition = { kind: EConditionType_Battle_Enum; values: number[] };

export type Kit = { normal: Skill; active: Skill; passives: Skill[] };

export function kit(normal: Skill, active: Skill, ...passives: Skill[]): Kit {
  return { normal, active, passives };
}
