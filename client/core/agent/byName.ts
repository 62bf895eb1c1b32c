import type { AgentMgr } from '#client/core/agent/AgentMgr';
import type { SDKMgr } from '#client/core/utils/SDKMgr';
import { named } from '#client/extension/basecore/RefDecorator';

// The start-up classes know each other in a ring. Those at its lower end reach the upper ones by name.

export const agentMgr = (): AgentMgr => named<AgentMgr>('AgentMgr')!;
export const sdkMgr = (): SDKMgr => named<SDKMgr>('SDKMgr')!;
