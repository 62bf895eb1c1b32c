import { int, json } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { ListTable } from '#client/config/Table';

/** The break-throughs of a toy, 0 included. */
export class HeroArtifactSectionLO extends ListTable({
  code: int,
  id: int,
  /** The level at which this break-through is due. */
  level: int,
  attr: json<AttrPair[]>(),
  exSkill: json<number[]>(),
  /** The toys it takes. */
  costs: json<[color: number, stars: number, num: number][]>(),
}) {}
