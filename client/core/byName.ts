import type { AgentMgr } from '#client/core/agent/AgentMgr';
import type { LoginStageType } from '#client/core/agent/LoginStageType';
import type { GameMgr } from '#client/core/manager/GameMgr';
import type { SDKMgr } from '#client/core/utils/SDKMgr';
import { named } from '#client/extension/basecore/RefDecorator';
import type { CommonModule } from '#client/module/common/CommonModule';
import type { LoginMgr } from '#client/module/login/LoginMgr';
import type { PlayerModule } from '#client/module/player/PlayerModule';
import type { WalletModule } from '#client/module/recharge/WalletModule';
import type { SettingModule } from '#client/module/setting/SettingModule';

// The start-up classes know each other in a ring: those at its lower end reach the upper ones by name.

export const agentMgr = (): AgentMgr => named<AgentMgr>('AgentMgr')!;
export const sdkMgr = (): SDKMgr => named<SDKMgr>('SDKMgr')!;
export const gameMgr = (): GameMgr => named<GameMgr>('GameMgr')!;

// Features that the framework asks at several places. One that isn't part of the build breaks nothing.

export const loginMgr = (): LoginMgr | null => named<LoginMgr>('LoginMgr');
export const commonModule = (): CommonModule | null => named<CommonModule>('CommonModule');
export const playerModule = (): PlayerModule | null => named<PlayerModule>('PlayerModule');
export const settingModule = (): SettingModule | null => named<SettingModule>('SettingModule');
export const walletModule = (): WalletModule | null => named<WalletModule>('WalletModule');

/** What others ask of features that are still to come; their classes take the place of these types. */
type GuildModule = { playerGuildDetail?: { guild: { name: string; level: number } } | null };
type HangUpModule = { challengeInfo?: { sectionId: number } | null };

export const guildModule = (): GuildModule | null => named<GuildModule>('GuildModule');
export const hangUpModule = (): HangUpModule | null => named<HangUpModule>('HangUpModule');

/** Tells the screens of the login how far it has come. */
export function setLoginStage(stage: LoginStageType): void {
  const road = loginMgr();
  if (road) road.loginStageType = stage;
}
