import type { LoginStageType } from '#client/core/agent/LoginStageType';
import type { ByName } from '#client/extension/basecore/ByName';
import { named } from '#client/extension/basecore/RefDecorator';

// The start-up classes know each other in a ring: those at its lower end reach the upper ones by name.

export const agentMgr = (): ByName['AgentMgr'] => named('AgentMgr')!;
export const sdkMgr = (): ByName['SDKMgr'] => named('SDKMgr')!;
export const gameMgr = (): ByName['GameMgr'] => named('GameMgr')!;

// Features that the framework asks at several places. One that isn't part of the build breaks nothing.

export const loginMgr = () => named('LoginMgr');
export const commonModule = () => named('CommonModule');
export const playerModule = () => named('PlayerModule');
export const settingModule = () => named('SettingModule');
export const walletModule = () => named('WalletModule');
export const guildModule = () => named('GuildModule');
export const hangUpModule = () => named('HangUpModule');

/** Tells the screens of the login how far it has come. */
export function setLoginStage(stage: LoginStageType): void {
  const road = loginMgr();
  if (road) road.loginStageType = stage;
}
