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

/** What a view takes at its opening. */
type DataOf<V> = V extends BaseView ? Parameters<V['initRunData']>[0] : never;
