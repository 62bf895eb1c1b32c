import { CreepFactorLO } from '#client/config/lo/CreepFactorLO';
import { CreepLevelLO } from '#client/config/lo/CreepLevelLO';
import { CreepLO } from '#client/config/lo/CreepLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import type { RowOf } from '#client/config/Table';
import { BattleEntityType_Battle_Enum as Role } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { HABITATS, TARGETS, type Creep } from '#content/tables/creeps/roster';
import { at, ENEMY, TENANTS_POWER } from '#content/tables/curves';
import { attributes, NO_SKILLS } from '#content/tables/hero/creature';
import { creepSkills, type SkillColumns } from '#content/tables/skills/codes';
import { steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/** The enemies of each chapter have factors of their own, from these on. */
enum Factor { Target = 3, Boss = 4, Normal = 100, Elite = 200, Untapped = 300, Hasty = 400, HastyElite = 500, Tenant = 600 }

/** An ordinary enemy, grown big for the end of a section, has a code of its own, and so has a boss where taps don't help. */
export function eliteCode(creep: number): number {
  return creep + 1000;
}

/** The same enemies in the waves of the campaign, where they fall quickly. */
export function hastyCode(creep: number): number {
  return creep + 2000;
}

/** And wherever nobody taps: there those of all chapters are equally strong. */
export function tenantCode(creep: number): number {
  return creep + 4000;
}

function heroRow(creep: Creep, quality: Color, skills: SkillColumns): RowOf<typeof HeroLO> {
  return {
    code: creep.code,
    subType: creep.code,
    name: creep.name,
    race: creep.race,
    profession: creep.profession,
    initStar: 1,
    maxLevel: ENEMY.levels,
    ...attributes({ ...creep, quality }, 10000),
    color: quality,
    ...skills,
    skillUnlock: '[0,0,0,0,0]',
    initEnergy: 50,
    maxEnergy: 100,
    isShow: 0,
    isStar: 0,
    tier: 0,
    quality,
    starPoint: 0,
    avatarCode: creep.code,
  };
}

/** The shares are hundredths. */
function factorRow(id: number, [atk = 0, life = 0, defence = 0, speed = 0]: number[], ofAttack = 100, ofLife = ofAttack) {
  return { id, atk: (atk * ofAttack) / 100, life: Math.round((life * ofLife) / 100), defence, speed };
}

const creeps = HABITATS.flatMap((habitat, chapter) => habitat.creeps.map((creep) => ({ ...creep, chapter })));
const bosses = HABITATS.map((habitat) => habitat.boss);

export const creepTables = [
  rowsOf(HeroLO, [
    ...creeps.map((creep) => heroRow(creep, Color.EColorTypeBlue, creepSkills(creep.code, false))),
    ...bosses.map((boss) => heroRow(boss, Color.EColorTypeOrange, creepSkills(boss.code, true))),
    ...TARGETS.map((target) => heroRow(target, Color.EColorTypeWhite, NO_SKILLS)),
  ]),
  rowsOf(CreepLO, [
    ...creeps.map(({ code, chapter }) => ({ code, heroId: code, type: Role.Normal, factor: Factor.Normal + chapter })),
    ...creeps.map(({ code, chapter }) => ({ code: eliteCode(code), heroId: code, type: Role.Boss, factor: Factor.Elite + chapter })),
    ...creeps.map(({ code, chapter }) => ({ code: tenantCode(code), heroId: code, type: Role.Normal, factor: Factor.Tenant + chapter })),
    ...creeps.map(({ code, chapter }) => ({ code: hastyCode(code), heroId: code, type: Role.Normal, factor: Factor.Hasty + chapter })),
    ...creeps.map(({ code, chapter }) => ({ code: hastyCode(eliteCode(code)), heroId: code, type: Role.Boss, factor: Factor.HastyElite + chapter })),
    ...bosses.map(({ code }, index) => ({ code, heroId: code, type: Role.Boss, factor: Factor.Boss + index })),
    ...bosses.map(({ code }, index) => ({ code: eliteCode(code), heroId: code, type: Role.Boss, factor: Factor.Untapped + index })),
    ...TARGETS.map(({ code }) => ({ code, heroId: code, type: Role.Normal, factor: Factor.Target })),
  ]),
  rowsOf(CreepFactorLO, [
    factorRow(Factor.Target, ENEMY.target),
    ...ENEMY.chapters.flatMap((share, chapter) => {
      const life = (share * (ENEMY.haste[chapter] ?? ENEMY.haste.at(-1)!)) / 100;
      return [
        factorRow(Factor.Normal + chapter, ENEMY.normal, share),
        factorRow(Factor.Hasty + chapter, ENEMY.normal, share, life), factorRow(Factor.HastyElite + chapter, ENEMY.elite, share, life),
      ];
    }),
    ...ENEMY.bosses.map(([attack, life], index) => factorRow(Factor.Boss + index, ENEMY.boss, attack, life)),
    ...ENEMY.tenants.flatMap(([ordinary, boss], chapter) => [
      factorRow(Factor.Tenant + chapter, ENEMY.normal, ordinary),
      factorRow(Factor.Elite + chapter, ENEMY.elite, ordinary),
      factorRow(Factor.Untapped + chapter, ENEMY.boss, boss),
    ]),
  ]),
  rowsOf(CreepLevelLO, steps(ENEMY.levels).map((level) => ({ level, rate: at(ENEMY.rate, level), power: at(TENANTS_POWER, level) }))),
];
