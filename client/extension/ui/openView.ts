import { withClass } from '#client/extension/basecore/RefDecorator';
import type { BaseView } from '#client/extension/ui/BaseView';
import type { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';

/** Opens a view by its class name. False when it isn't part of this build. */
export function openView(name: string, layer: UILayerType, data?: unknown): boolean {
  return withClass<BaseView>(name, (view) => UIMgr.Ins.open(view, layer, data));
}
