/*
 * Reports codes that point to rows which don't exist. Most links are listed by table and column
 * and followed by one generator; enemies of stages are found by the name of their column instead,
 * in whatever table it stands. Both ask Content whether the target has the code in its first
 * column, so a table can only be a target if its first column is what others refer to.
 */
import { AvatarLO } from '#client/config/lo/AvatarLO';
import { CreepFactorLO } from '#client/config/lo/CreepFactorLO';
import { CreepLevelLO } from '#client/config/lo/CreepLevelLO';
import { CreepLO } from '#client/config/lo/CreepLO';
import { DailyFortressChapterLO } from '#client/config/lo/DailyFortressChapterLO';
import { DailyFortressStageLO } from '#client/config/lo/DailyFortressStageLO';
import { FishLO } from '#client/config/lo/FishLO';
import { FishTypeLO } from '#client/config/lo/FishTypeLO';
import { GuideFlowLO } from '#client/config/lo/GuideFlowLO';
import { GuideStepLO } from '#client/config/lo/GuideStepLO';
import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpCreepLO } from '#client/config/lo/HangUpCreepLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroHandbookLO } from '#client/config/lo/HeroHandbookLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { MagicalPoolLO } from '#client/config/lo/MagicalPoolLO';
import { MainWayLO } from '#client/config/lo/MainWayLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { SkillEffectLO } from '#client/config/lo/SkillEffectLO';
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import { WayLO } from '#client/config/lo/WayLO';
import type { TableClass } from '#client/config/Table';
import { parsed } from '#content/tables/things';
import { place, type Content } from '#tools/content/check/Content';

/** What a column names: rows of another table. In lists of lists `at` says which number it is. */
type Reference = { column: string; to: TableClass; at?: number };

/**
 * The five skill columns of a hero all lead to the same table, so they share one pattern and are
 * spread into the hero's references below.
 */
const SKILLS = ['normalSkill', 'actSkill', 'posSkill1', 'posSkill2', 'posSkill3'].map((column) => ({ column, to: SkillBaseLO }));

/**
 * A column that names two things is listed twice: in a wave's creeps the number at 1 is the creep
 * and the one at 2 its level. A table may also point to itself, as the next code of a skill does.
 */
const REFERENCES: [TableClass, Reference[]][] = [
  [HeroLO, [...SKILLS, { column: 'avatarCode', to: AvatarLO }]],
  [HeroHandbookLO, [{ column: 'code', to: HeroLO }]],
  [AvatarLO, [{ column: 'subtype', to: ItemLO }]],
  [SummonerDermaLO, [{ column: 'code', to: AvatarLO }]],
  [SkillBaseLO, [{ column: 'skillEffect', to: SkillEffectLO }, { column: 'nextCode', to: SkillBaseLO }]],
  [HeroArtifactLO, [{ column: 'nextCode', to: HeroArtifactLO }, { column: 'exType', to: HeroHandbookLO }]],
  [MagicalLO, [{ column: 'pool', to: MagicalPoolLO }]],
  [ItemLO, [{ column: 'goodsId', to: ShopLO }, { column: 'ways', to: WayLO }]],
  [MainWayLO, [{ column: 'ways', to: WayLO }]],
  [CreepLO, [{ column: 'heroId', to: HeroLO }, { column: 'factor', to: CreepFactorLO }]],
  [HangUpLO, [{ column: 'chapterID', to: HangUpChapterLO }, { column: 'round', to: HangUpCreepLO }]],
  [HangUpCreepLO, [{ column: 'creeps', to: CreepLO, at: 1 }, { column: 'creeps', to: CreepLevelLO, at: 2 }]],
  [HangUpTurretLO, [{ column: 'skill', to: SkillBaseLO }]],
  [GuideFlowLO, [{ column: 'steps', to: GuideStepLO }]],
  [FishLO, [{ column: 'type', to: FishTypeLO }]],
  [DailyFortressChapterLO, [{ column: 'stages', to: DailyFortressStageLO }]],
];

/** Stages of all modes name an enemy and his level there. */
const CREEP_COLUMN = /^creep\d$/;

export function* unknownReferences(content: Content): Generator<string> {
  for (const [table, references] of REFERENCES) {
    for (const reference of references) yield* unknownCodes(content, table, reference);
  }
  yield* unknownCreeps(content);
}

function* unknownCodes(content: Content, table: TableClass, { column, to, at }: Reference): Generator<string> {
  for (const [row, values] of content.rows(table).entries()) {
    const value = (values as Record<string, unknown>)[column];
    // A plain list is taken as codes, and a list of lists gives one number of each entry: [[1,
    // 42000099, 3]] with `at` 1 gives 42000099. A single value becomes a list of one, with 0 in
    // place of null or a missing column; an empty list has nothing to look up.
    const codes = Array.isArray(value) ? value.map((one) => (at === undefined ? one : one[at])) : [value ?? 0];
    for (const code of codes) {
      // 0 means that nothing is named, so it is never looked up. Keys are compared without
      // conversion: the string "5" doesn't find a row with the number 5.
      if (code !== 0 && !content.has(to, code)) yield `${place(content, { table, row, column })}: no ${to.name} ${code}`;
    }
  }
}

function* unknownCreeps(content: Content): Generator<string> {
  for (const cell of content.cells()) {
    // The pattern takes creep1 but not creeps, which is why the waves need their entries in the
    // list above. An empty cell means no enemy in that place.
    if (!CREEP_COLUMN.test(cell.column) || !cell.value) continue;
    // The pair is the creep's code and then its level. Unlike the listed references, a 0 inside it
    // isn't excused, and both halves are checked, so one cell can give two messages.
    const [creep, level] = parsed(cell.value) as [number, number];
    if (!content.has(CreepLO, creep)) yield `${place(content, cell)}: no CreepLO ${creep}`;
    if (!content.has(CreepLevelLO, level)) yield `${place(content, cell)}: no CreepLevelLO ${level}`;
  }
}
