import { int, json, langText } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

/** What four pieces of one section give together. */
export class EquipSuitLO extends Table('section', {
  section: int,
  name: langText,
  attr: json<AttrPair[]>(),
  /** `SkillBaseLO` */
  skill: int,
}) {}
