import { AgentMgr } from '#client/core/agent/AgentMgr';
import { PerformType } from '#client/core/constant/platform';
import { i18n } from '#client/core/i18n/i18n';
import { shell } from '#client/core/shell/shell';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { currentRole } from '#client/core/utils/sdks/role';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { named, withClass } from '#client/extension/basecore/RefDecorator';
import { PopMgr } from '#client/extension/pop/PopMgr';
import type { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';

type NativeCaller = { call(command: string): void };

/** Leads to whoever answers the players' questions in this deployment. */
export function openCustomerService(): void {
  const isOn = (key: PerformType): boolean => Boolean(SDKMgr.Ins.getPerformConfig(key, 0));
  if (ZoneUtils.Ins.area === ZoneType.JA) SDKMgr.Ins.sdk.openURL(shell.settings.questionForm ?? '');
  else if (isOn(PerformType.KefuInfoSwitch)) withClass<BaseView>('KR_KefuPanel', (view) => UIMgr.Ins.open(view, UILayerType.View));
  else if (isOn(PerformType.KefuInfoSwitch2)) {
    SDKMgr.Ins.sdk.cmd({ type: 'kefu', sid: AgentMgr.Ins.selectServer?.area ?? '', role_id: String(currentRole().id) });
  } else if (isOn(PerformType.TRKefu)) named<NativeCaller>('NativeCaller')?.call(JSON.stringify({ method: 'kefu' }));
  else PopMgr.Ins.show(i18n('敬请期待'));
}
