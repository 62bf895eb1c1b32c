/*
 * Registers a list of views and one more view in the same exclusive group, each with an order of
 * its own. The classes are looked up by name at the time of the call, so the views needn't be
 * imported here.
 */
import { findClass } from '#client/extension/basecore/RefDecorator';
import type { BaseView } from '#client/extension/ui/BaseView';
import type { Needs } from '#client/extension/ui/Needs';
import { ExclusiveGroup } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { MutuallyExclusiveViewOrder as Order } from '#client/module/common/types';

/** Pop-ups that come by themselves: one at a time. */
const POP_UPS = [
  'ActView345',
  'ActView12',
  'ActView334',
  'ActView16',
  'ActView5Jump',
  'ActView123RewardView',
  'ActView26RewardView',
  'ActView33RewardView',
  'ActView32',
  'ActView352JumpView',
];

/**
 * A name without a class turns into an empty array, which `flatMap` drops, so the result holds no
 * gaps.
 */
const classesOf = (names: readonly string[]) => names.flatMap((name) => findClass<BaseView>(name) ?? []);

export function keepPopUpsApart(needs: Needs): void {
  needs.add(UIMgr.Ins.addMutuallyExclusive(ExclusiveGroup.Group1, classesOf(POP_UPS), Order.ActView));
  needs.add(UIMgr.Ins.addMutuallyExclusive(ExclusiveGroup.Group1, classesOf(['ActPLTView']), Order.ActViewPLT));
}
