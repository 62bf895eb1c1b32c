import type { ByName } from '#client/extension/basecore/ByName';
import { findClass } from '#client/extension/basecore/RefDecorator';
import type { BaseView } from '#client/extension/ui/BaseView';
import type { ViewName } from '#client/extension/ui/openView';
import { UIMgr } from '#client/extension/ui/UIMgr';

/** A view by its class name; null while it isn't open. */
export function shownView<N extends ViewName>(name: N): ByName[N] | null {
  const type = findClass<BaseView>(name);
  return type && (UIMgr.Ins.getView(type) as ByName[N] | null);
}
