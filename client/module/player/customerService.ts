import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { NativeCaller } from '#client/core/utils/sdks/NativeCaller';
import { currentRole } from '#client/core/utils/sdks/role';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { shell } from '#client/extension/shell/shell';
import { openView } from '#client/extension/ui/openView';

/** Leads to whoever answers the players' questions in this deployment. */
export function openCustomerService(): void {
  const isOn = (key: PerformType): boolean => Boolean(SDKMgr.Ins.getPerformConfig(key, 0));
  const { questionForm } = shell.settings;
  if (questionForm && ZoneUtils.Ins.area === ZoneType.JA) SDKMgr.Ins.sdk.openURL(questionForm);
  else if (isOn(PerformType.KefuInfoSwitch)) openView('KR_KefuPanel');
  else if (isOn(PerformType.KefuInfoSwitch2)) askPlatform();
  else if (isOn(PerformType.TRKefu)) NativeCaller.Ins.call(JSON.stringify({ method: 'kefu' }));
  else PopMgr.Ins.show(i18n('敬请期待'));
}

/** Opens the platform's own service. */
export function askPlatform(): void {
  const { server, id } = currentRole();
  SDKMgr.Ins.sdk.cmd({ type: 'kefu', sid: server?.area ?? '', role_id: String(id) });
}
