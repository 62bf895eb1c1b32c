import type { CompositeType } from '#client/core/behavior_tree/enums';
import type * as Framework from '#client/core/behavior_tree/records';
import type * as Battle from '#client/module/battle/skill/records';

type Records = typeof Framework & typeof Battle;
type Fields<Name extends keyof Records> = Records[Name] extends new () => infer Vo ? Partial<Omit<Vo, 'children'>> : never;

/** A node of a skill's tree as data: the name of its record, and the fields that differ from the usual. */
export type TreeNode = { vo: string; children?: TreeNode[] };

export function node<Name extends keyof Records>(vo: Name, fields: Fields<Name> = {} as Fields<Name>, children?: TreeNode[]): TreeNode {
  return { vo, ...(fields as object), ...(children && { children }) };
}

const PARALLEL = 1 satisfies CompositeType.Parallel;

export const inTurn = (...children: TreeNode[]): TreeNode => node('CompositeBtNodeVo', {}, children);
export const atOnce = (...children: TreeNode[]): TreeNode => node('CompositeBtNodeVo', { compositeType: PARALLEL }, children);
export const wait = (Duration: number): TreeNode => node('DelayBtNodeVo', { Duration });
