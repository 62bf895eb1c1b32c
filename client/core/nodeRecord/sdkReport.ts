/*
 * Sends a step to the platform's SDK together with a picture of the player. `reportToSdk` first
 * asks `GameReportConfig` whether the platform gets the step, then lets once-only steps through a
 * single time, and finally adds `facts`, read from the current role and the modules.
 */
import { agentMgr, sdkMgr } from '#client/core/byName';
import { serverTime } from '#client/core/manager/TimerManager';
import { firstTime } from '#client/core/nodeRecord/firstTime';
import { GameReportConfig } from '#client/core/nodeRecord/GameReportConfig';
import { ReportLimit, ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { currentRole } from '#client/core/utils/sdks/role';
import { named } from '#client/extension/basecore/RefDecorator';
import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';

/** The key under which an account's once-only steps are kept. */
export const FirebaseLogRecord = 'FirebaseLogRecord';

/** Reports a step to the platform, when it is one for the platform. */
export function reportToSdk(type: ReportType, extra: unknown): void {
  const row = GameReportConfig.get(type);
  if (!row || row.reportLimit === ReportLimit.OnlyHome) return;
  // The order matters: `firstTime` writes the step into the account's list, so it may run only for
  // Firebase steps that do not repeat.
  if (row.isFirebase && !row.isRepeat && !firstTime(type, FirebaseLogRecord)) return;
  // The platform receives the name of the step, found by its enum value.
  sdkMgr().sdk.gameReport({ type: ReportType[type], data: { ...facts(), isFirebase: row.isFirebase ?? false, extra: extra ?? '{}' } });
}

/**
 * Missing modules or a missing role on the server fall back to 0 or an empty text, so steps before
 * the login can be reported too.
 */
function facts() {
  const { loginR, loginTime, account } = agentMgr();
  const { server, id, name, level, fightCap } = currentRole();
  const vip = named('PlayerModule')?.playerVip;
  return {
    sid: server?.area ?? 0,
    s_name: server?.s_name ?? '',
    role_id: id,
    role_name: name,
    role_fightCap: fightCap,
    role_level: level,
    party_name: named('GuildModule')?.playerGuildDetail?.guild.name ?? '',
    vip_level: vip?.vipLevel ?? 0,
    money: named('WalletModule')?.getCurrency(EPropertyType_Property_Enum.EPropertyTypeDiamond) ?? 0,
    rolePayTotal: vip?.rechargeInfo.totalMoney ?? 0,
    roleCreateDt: loginR?.role?.createDt ?? 0,
    roleOnlineTime: loginTime ? Math.max(0, serverTime() - loginTime) : 0,
    roleMap: named('HangUpModule')?.challengeInfo?.sectionId ?? 0,
    account,
  };
}
