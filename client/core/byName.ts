import type { LoginStageType } from '#client/core/agent/LoginStageType';
import type { ByName } from '#client/extension/basecore/ByName';
import { named } from '#client/extension/basecore/RefDecorator';

// The start-up classes know each other in a ring: those at its lower end reach the upper ones by name.

export const agentMgr = (): ByName['AgentMgr'] => named('AgentMgr')!;
export const sdkMgr = (): ByName['SDKMgr'] => named('SDKMgr')!;
export const gameMgr = (): ByName['GameMgr'] => named('GameMgr')!;

/** Tells the screens of the login how far it has come. */
export function setLoginStage(stage: LoginStageType): void {
  const road = named('LoginMgr');
  if (road) road.loginStageType = stage;
}
