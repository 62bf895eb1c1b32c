/*
 * Builds the state that a role starts with, and named presets that hold other values for parts of
 * it. The presets are functions and `amounts` makes a new array per call, so no two players share
 * a money list.
 */
import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';
import { firstName } from '#host/game/Names';
import type { PlayerState } from '#host/game/Player';

/**
 * Serves as a length: the money list has the places 0 up to this value less one.
 */
const CURRENCIES = EPropertyType_Property_Enum.EPropertyTypeDiamond2;

/** Beginnings for tests that don't want to play their way up to where they start. */
export const PRESETS: Record<string, () => Partial<PlayerState>> = {
  new: () => ({}),
  poor: () => ({ money: amounts(0) }),
  rich: () => ({ money: amounts(100_000_000) }),
  'late game': () => ({ money: amounts(1_000_000), level: 100, riskLayer: 250 }),
  'guild leader': () => ({ money: amounts(1_000_000), level: 100, riskLayer: 250 }),
};

/** How every role begins. */
export function newPlayer(playerId: number, now: number, language?: number): Omit<PlayerState, 'account' | 'serverId'> {
  // `account` and `serverId` are left for the caller to add.
  return {
    playerId,
    name: firstName(playerId, language),
    isCreated: false,
    level: 1,
    exp: 0,
    fightCap: 0,
    riskLayer: 1,
    avatar: '',
    frame: '',
    createDt: now,
    lastSeen: now,
    loginDays: 0,
    day: 0,
    onLineTime: 0,
    money: amounts(0),
    gifts: [],
  };
}

function amounts(amount: number): number[] {
  return Array.from({ length: CURRENCIES }, () => amount);
}
