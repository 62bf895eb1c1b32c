import type { ByName } from '#client/extension/basecore/ByName';
import { withClass } from '#client/extension/basecore/RefDecorator';
import type { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';

/** Views that are opened by name. */
export type ViewName = { [N in keyof ByName]: ByName[N] extends BaseView ? N : never }[keyof ByName];

/** Opens a view by its class name. False when it isn't part of this build. */
export function openView<N extends ViewName>(name: N, layer = UILayerType.View, data?: DataOf<ByName[N]>): boolean {
  return withClass<BaseView>(name, (view) => UIMgr.Ins.open(view, layer, data));
}

/** What a view takes at its opening, in one of its two hooks or in both. */
type DataOf<V> = V extends BaseView ? Given<Parameters<V['initRunData']>> & Given<Parameters<V['updateView']>> : never;
/** A hook that says nothing about its data takes everything. */
type Given<P extends unknown[]> = P extends [] ? unknown : 0 extends 1 & P[0] ? unknown : P[0];
