import type { BuffLO } from '#client/config/lo/BuffLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import {
  BattleEntityType_Battle_Enum,
  EAttrType_Battle_Enum,
  ESkillActionType_Battle_Enum,
  type EBattleSide_Battle_Enum,
} from '#client/proxy/proto/BattleProto';
import type { Attributes } from '#client/rules/battle/attributes';
import { BattleAIAttrData } from '#client/rules/battle/BattleAIAttrData';
import type { BattleAIBuffData } from '#client/rules/battle/BattleAIBuffData';
import type { BattleAISkillData } from '#client/rules/battle/BattleAISkillData';
import type { BattleAIWorldData } from '#client/rules/battle/BattleAIWorldData';
import { BattleAIEntityStatus, BattleEntityType } from '#client/rules/battle/BattleClientDef';
import { campOf } from '#client/rules/battle/positions';

/** What a record says of a combatant, be it the server's entry or the scene's. */
export type FighterRecord = {
  readonly entityId: number;
  readonly code: number;
  readonly type: BattleEntityType_Battle_Enum;
  readonly life: number;
  readonly lifeMax: number;
  readonly anger: number;
  readonly angerMax: number;
  readonly attr: Attributes;
};

/** A passive skill in the hands of one combatant. */
export type Passive = { readonly skill: BattleAISkillData; round: number; usedInRound: number; used: number };

/** A combatant of the simulation. */
export class Fighter {
  readonly entityId: number;
  readonly camp: EBattleSide_Battle_Enum;
  /** Summoners and tap attackers are no heroes: nothing can hurt them. */
  readonly isHero: boolean;
  readonly isBoss: boolean;
  /** A summoned fighter: not there before somebody calls it. */
  readonly isCalled: boolean;
  readonly race: number;
  readonly profession: number;
  readonly lifeMax: number;
  readonly angerMax: number;
  readonly attributes: BattleAIAttrData;
  readonly normalSkill: BattleAISkillData | null;
  /** Heroes have one, summoners several, which take turns. */
  readonly #angerSkills: readonly BattleAISkillData[];
  #cast = 0;
  /** By the `Moment` at which they are looked at. */
  readonly passives: Passive[][] = [];
  readonly buffs: BattleAIBuffData[] = [];
  /** `BattleAIEntityStatusFlag` bits. */
  status: number = BattleAIEntityStatus.NORMAL;
  life: number;
  anger: number;
  shield = 0;
  /** In the battle: neither beaten nor still to be called. */
  standing: boolean;
  totalHurt = 0;
  totalCure = 0;
  totalInjury = 0;
  /** What the last blow would have taken beyond his life. */
  overkill = 0;

  constructor(
    readonly world: BattleAIWorldData,
    record: FighterRecord,
    readonly entityType: BattleEntityType,
    readonly skillLst: readonly BattleAISkillData[],
  ) {
    const hero = HeroLO.get(record.code);
    this.entityId = record.entityId;
    this.camp = campOf(record.entityId);
    this.isHero = entityType === BattleEntityType.HERO;
    this.isBoss = record.type === BattleEntityType_Battle_Enum.Boss;
    this.isCalled = record.type === BattleEntityType_Battle_Enum.CallEntity;
    this.race = hero?.race ?? 0;
    this.profession = hero?.profession ?? 0;
    this.lifeMax = Math.ceil(record.lifeMax);
    this.life = this.isCalled ? 0 : Math.ceil(record.life);
    this.standing = this.life > 0;
    this.angerMax = record.angerMax;
    this.anger = record.anger;
    this.attributes = new BattleAIAttrData(record.attr);
    this.normalSkill = skillLst.find((skill) => skill.action === ESkillActionType_Battle_Enum.Normal) ?? null;
    this.#angerSkills = skillLst.filter((skill) => skill.action === ESkillActionType_Battle_Enum.Action);
    for (const skill of skillLst) {
      if (skill.moment !== null) (this.passives[skill.moment] ??= []).push({ skill, round: 0, usedInRound: 0, used: 0 });
    }
  }

  get angerSkill(): BattleAISkillData | null {
    return this.#angerSkills[this.#cast % this.#angerSkills.length] ?? null;
  }

  /** The next time another one has its turn. */
  turnAngerSkill(): void {
    this.#cast++;
  }

  get alive(): boolean {
    return this.life > 0;
  }

  /** Enemies can't aim at it while somebody else stands. */
  get hidden(): boolean {
    for (const { kind } of this.buffs) if (kind.hides) return true;
    return false;
  }

  /** Nothing harmful can be laid on it. */
  get warded(): boolean {
    for (const { kind } of this.buffs) if (kind.wards) return true;
    return false;
  }

  buffOf(row: BuffLO): BattleAIBuffData | undefined {
    for (const buff of this.buffs) if (buff.row === row) return buff;
    return undefined;
  }

  /** Whom it has to attack. */
  get tauntedBy(): Fighter | null {
    for (const { kind, caster } of this.buffs) if (kind.taunts && caster.alive) return caster;
    return null;
  }

  /** Takes its own side for the enemy. */
  get charmed(): boolean {
    for (const { kind } of this.buffs) if (kind.charms) return true;
    return false;
  }

  get lifeShare(): number {
    return this.life / this.lifeMax;
  }

  getAttr(type: EAttrType_Battle_Enum): number {
    return type === EAttrType_Battle_Enum.Life ? this.life : this.attributes.current[type]!;
  }

  getInitAttr(type: EAttrType_Battle_Enum): number {
    return type === EAttrType_Battle_Enum.Life ? this.lifeMax : this.attributes.initial[type]!;
  }
}
