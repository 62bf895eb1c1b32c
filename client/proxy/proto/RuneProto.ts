import { list, Message, string, uint32 } from '#client/extension/stream/Message';
import { Rune_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export class GetRuneInfo_Rune_C2S extends Message({}) {}
export class GetRuneInfoR_Rune_S2C extends Message({
  err: uint32,
  /** Those that nobody wears, one record for all of a kind. */
  runes: list(() => Rune_GameDef_S2C),
  heroRunes: list(() => HeroRunes_Rune_S2C),
}) {}

/** What the slot holds goes back into the bag. */
export class PutOnRune_Rune_C2S extends Message({ heroUuid: string, pos: uint32, code: uint32 }) {}
export class PutOnRuneR_Rune_S2C extends Message({
  err: uint32,
  /** The records that have changed; one without any left has the number 0. */
  runes: list(() => Rune_GameDef_S2C),
  heroRunes: () => HeroRunes_Rune_S2C,
}) {}
export class PutDownRune_Rune_C2S extends Message({ heroUuid: string, pos: uint32 }) {}
export class PutDownRuneR_Rune_S2C extends Message({
  err: uint32,
  runes: list(() => Rune_GameDef_S2C),
  heroRunes: () => HeroRunes_Rune_S2C,
}) {}

/** Something else than putting on has changed them. */
export class RuneInfoP_Rune_S2C extends Message({ runes: list(() => Rune_GameDef_S2C) }) {}

/** Three of a kind become one of the next level; without a code as often as the bag allows, up to the finest. */
export class CombineRune_Rune_C2S extends Message({ code: uint32 }) {}
export class CombineRuneR_Rune_S2C extends Message({ err: uint32, clientReward: () => SClientReward_GameDef_S2C }) {}
/** All that a hero wears. */
export class HeroRunes_Rune_S2C extends Message({ heroUuid: string, runes: list(() => RuneInSlot_Rune_S2C) }) {}

/** A rune in its slot, which counts from 1. */
export class RuneInSlot_Rune_S2C extends Message({ pos: uint32, rune: () => Rune_GameDef_S2C }) {}
