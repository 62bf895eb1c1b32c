/*
 * Turns contenders into the entities of a battle. Heroes and creatures first become the same kind
 * of record, with stored attributes and skill ids; `battleTeam` then gathers what the members
 * share, builds one entity for each place and adds an image behind each member who can call one.
 * Stored attributes hold both a member's own and those for the team, told apart by `TEAM_ATTR`;
 * entities carry only the shown values.
 */
import { CreepLO } from '#client/config/lo/CreepLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { List } from '#client/extension/basecore/List';
import { BattleEntityType_Battle_Enum, EAttrType_Battle_Enum, TEAM_ATTR, type EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { isAmount, shownAttribute } from '#client/rules/battle/attributes';
import { BattleAISkillData } from '#client/rules/battle/BattleAISkillData';
import { BattleEntityVo, BattleTeamVo } from '#client/rules/battle/BattleVo';
import { calledId } from '#client/rules/battle/positions';
import { CallEffect } from '#client/rules/battle/skillEffects';
import { creepAttributes } from '#client/rules/creep';
import { heroAttributes, type HeroGrowth, type StoredAttributes } from '#client/rules/hero';
import { heroSkillIds } from '#client/rules/heroSkill';

const { Atk, Life } = EAttrType_Battle_Enum;
/**
 * Added to the camp's thousand, as places are added to its hundred: in camp 1 the summoner is 1199
 * and the member at place 3 is 1103.
 */
const SUMMONER_TAG = 199;
const SUMMONER_ANGER = 100;

/** Who goes into a battle, with everything that counts for him. */
export type Contender = {
  readonly code: number;
  readonly level: number;
  readonly sectionLevel?: number;
  readonly dermaCode?: number;
  readonly type?: BattleEntityType_Battle_Enum;
  readonly attributes: StoredAttributes;
  readonly skillIds: readonly number[];
  /** With what he begins; all his life and his own anger unless told. */
  readonly startLife?: number;
  readonly startAnger?: number;
};

/** A hero as he is by himself. */
export function heroContender(growth: HeroGrowth): Contender {
  return { ...growth, attributes: heroAttributes(growth), skillIds: heroSkillIds(growth) };
}

/**
 * The creature's own code decides its attributes, but the contender goes on under the code of its
 * hero, from which the skills and the anger limits are read. An unknown code throws.
 */
export function creepContender(code: number, level: number): Contender {
  const creep = CreepLO.get(code);
  if (!creep) throw new RangeError(`no enemy ${code}`);
  const skillIds = heroSkillIds({ code: creep.heroId });
  return { code: creep.heroId, level, type: creep.type, attributes: creepAttributes(code, level), skillIds };
}

/**
 * A team by its places: 1 and 2 are the front, 3 to 5 stand behind, further ones exist for some defenders. The summoner
 * acts with it, and nobody can aim at him.
 */
export function battleTeam(
  camp: EBattleSide_Battle_Enum,
  contenders: Readonly<Record<number, Contender>>,
  summoner: Contender | null = null,
): BattleTeamVo {
  const team = new BattleTeamVo(camp);
  // With the empty object he gets nothing of what the members share, and as he isn't among the
  // contenders, his team attributes reach nobody either.
  if (summoner) team.destiny = battleEntity(camp * 1000 + SUMMONER_TAG, summoner, {});
  // Must be complete before the first entity is built, since each member also gets what later ones
  // bring.
  const shared = teamAttributes(Object.values(contenders));
  for (const [place, contender] of Object.entries(contenders)) {
    const entity = battleEntity(camp * 1000 + 100 + Number(place), contender, shared);
    team.entities.add(entity);
    const image = imageOf(entity);
    if (image) team.entities.add(image);
  }
  return team;
}

/** What members bring for the whole team. The same attribute from several of them counts once, at its best. */
function teamAttributes(contenders: readonly Contender[]): StoredAttributes {
  const shared: StoredAttributes = {};
  for (const [key, value] of contenders.flatMap(({ attributes }) => Object.entries(attributes))) {
    const type = Number(key) - TEAM_ATTR;
    // A key of `TEAM_ATTR` + 5 raises attribute 5. Values of 300 and 500 from two members give
    // 500, not 800; one below 0 counts as 0.
    if (type > 0) shared[type] = Math.max(shared[type] ?? 0, value);
  }
  return shared;
}

function shownAttributes(own: StoredAttributes, shared: StoredAttributes): { [attribute: number]: number } {
  const shown: { [attribute: number]: number } = {};
  for (const [key, value] of Object.entries(own)) {
    const type = Number(key);
    if (type < TEAM_ATTR) shown[type] = shownAttribute(type, value);
  }
  for (const [key, value] of Object.entries(shared)) {
    const type = Number(key);
    const before = shown[type] ?? 0;
    // An amount grows by ten-thousandths of itself: 2000 with a shared 1500 becomes 2300, and a
    // missing one stays 0. Other attributes are added as fractions, so 1500 adds 0.15.
    shown[type] = isAmount(type) ? (before * (10000 + value)) / 10000 : before + value / 10000;
  }
  return shown;
}

function battleEntity(entityId: number, contender: Contender, shared: StoredAttributes): BattleEntityVo {
  const { code, level, sectionLevel = 0, dermaCode = 0, type = BattleEntityType_Battle_Enum.Normal, skillIds } = contender;
  const hero = HeroLO.get(code);
  const attr = shownAttributes(contender.attributes, shared);
  const lifeMax = Math.ceil(attr[Life] ?? 0);
  // Defaults stand in only for undefined: a `startLife` of 0 stays 0. More life than `lifeMax` is
  // cut to it below.
  const { startLife = lifeMax, startAnger = hero?.initEnergy ?? 0 } = contender;
  return Object.assign(new BattleEntityVo(), {
    entityId,
    code,
    type,
    level,
    sectionLevel,
    dermaCode,
    attr,
    lifeMax,
    life: Math.min(startLife, lifeMax),
    anger: startAnger,
    angerMax: hero?.maxEnergy ?? SUMMONER_ANGER,
    skillIds: List.fromValues(skillIds),
  });
}

/** Who can call his image brings it along, unseen until then. */
function imageOf(caller: BattleEntityVo): BattleEntityVo | null {
  const skills = caller.skillIds.map((id) => BattleAISkillData.get(id)).filter((skill) => skill !== null);
  const call = skills.flatMap((skill) => skill.effectLst).find((effect) => effect.kind instanceof CallEffect);
  if (!call) return null;
  // In thousandths: with a coefficient of 300, a caller of 1001 life gets an image of 301, as
  // 300.3 is rounded up.
  const share = call.coefficient / 1000;
  const life = Math.ceil(caller.lifeMax * share);
  // The caller's finished entity is copied, so shared attributes aren't applied again; the spread
  // `attr` keeps the caller's own values unchanged.
  return Object.assign(new BattleEntityVo(), caller, {
    entityId: calledId(caller.entityId),
    type: BattleEntityType_Battle_Enum.CallEntity,
    attr: { ...caller.attr, [Atk]: (caller.attr[Atk] ?? 0) * share, [Life]: life },
    life,
    lifeMax: life,
    anger: 0,
    skillIds: List.fromValues(caller.skillIds.slice(0, 1)),
  });
}
