import { CompositeType, ParallelResultBtType } from '#client/core/behavior_tree/enums';
import { RefClass } from '#client/extension/basecore/RefDecorator';

/** What the data says about a node. Its fields hold what the node does when the data says nothing. */
export abstract class BaseBtNodeVo {}

/** Does something once, and lasts so many seconds. */
export abstract class BaseActionBtNodeVo extends BaseBtNodeVo {
  Duration = 0;
}

@RefClass
export class DelayBtNodeVo extends BaseActionBtNodeVo {}

@RefClass
export class CompositeBtNodeVo extends BaseBtNodeVo {
  compositeType = CompositeType.Sequence;
  resultType = ParallelResultBtType.All;
  children: BaseBtNodeVo[] = [];
}

/** Runs its children when its condition holds. */
export abstract class ConditionBtNodeVo extends CompositeBtNodeVo {}
