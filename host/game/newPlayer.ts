import type { HostClock } from '#host/game/HostClock';
import { CURRENCIES, type PlayerState } from '#host/game/Player';

/** How every role begins. */
export function newPlayer(playerId: number, account: string, serverId: number, clock: HostClock): PlayerState {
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
    money: Array.from({ length: CURRENCIES }, () => 0),
    items: {},
    finishFlows: [],
    gifts: [],
    modules: {},
  };
}
