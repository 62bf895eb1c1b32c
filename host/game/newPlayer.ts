import type { HostClock } from '#host/game/HostClock';
import { CURRENCIES, type PlayerState } from '#host/game/Player';

/** Beginnings for tests that don't want to play their way up to where they start. */
export const PRESETS: Record<string, () => Partial<PlayerState>> = {
  new: () => ({}),
  poor: () => ({ money: amounts(0) }),
  rich: () => ({ money: amounts(100_000_000) }),
  'late game': () => ({ money: amounts(1_000_000), level: 100, riskLayer: 250 }),
};

/** How every role begins. */
export function newPlayer(
  playerId: number, account: string, serverId: number, clock: HostClock, preset = 'new',
): PlayerState {
  return {
    playerId,
    account,
    serverId,
    name: `旅人${playerId}`,
    isCreated: false,
    level: 1,
    exp: 0,
    fightCap: 0,
    riskLayer: 1,
    avatar: '',
    frame: '',
    bindPhoneNum: '',
    createDt: clock.now,
    lastSeen: clock.now,
    loginDays: 0,
    day: 0,
    onLineTime: 0,
    money: amounts(0),
    finishFlows: [],
    gifts: [],
    ...PRESETS[preset]?.(),
  };
}

function amounts(amount: number): number[] {
  return Array.from({ length: CURRENCIES }, () => amount);
}
