import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { findClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ViewName } from '#client/extension/ui/openView';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/** On a button there is only room for the section that opens it. */
export const briefly = (reason: string): string => reason.replace('通关', '');

/** Why the player can't open a screen yet; empty when he can. */
export function whyClosed(module: MODULE_Common_Enum, view: ViewName): string {
  const { allow, ext } = UnlockMgr.Ins.checkPass(module);
  if (!allow) return ext.tips!;
  return findClass(view) ? '' : i18n('敬请期待');
}
