/*
 * Declares the messages with which a client asks for the player's skins, gains one by its code,
 * puts it on a hero or takes it off. Replies that list their own fields start with `err`; the push
 * of new skins has none, as it answers no request. The hand-book pair takes its fields from shared
 * constants, so a change there also alters the pairs of heroes, toys and magicals.
 */
import { list, Message, string, uint32 } from '#client/extension/stream/Message';
import { HAND_BOOK_CLAIM, HAND_BOOK_CLAIMED, Hero_GameDef_S2C, SClientCost_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** A skin that the player owns. */
export class DermaInfo_HeroDerma_S2C extends Message({ uuid: string, code: uint32 }) {}

export class GetDermaInfos_HeroDerma_C2S extends Message({}) {}
export class GetDermaInfosR_HeroDerma_S2C extends Message({ err: uint32, dermas: list(() => DermaInfo_HeroDerma_S2C) }) {}
/** New ones, whoever gave them. */
export class DermaInfoP_HeroDerma_S2C extends Message({ dermas: list(() => DermaInfo_HeroDerma_S2C) }) {}

export class ActiveDerma_HeroDerma_C2S extends Message({ code: uint32 }) {}
export class ActiveDermaR_HeroDerma_S2C extends Message({
  err: uint32,
  derma: () => DermaInfo_HeroDerma_S2C,
  hero: () => Hero_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

/** `uuid` is the hero's. */
export class PutOnDerma_HeroDerma_C2S extends Message({ uuid: string, code: uint32 }) {}
export class PutOnDermaR_HeroDerma_S2C extends Message({ err: uint32, hero: () => Hero_GameDef_S2C }) {}
/**
 * Sends no skin code, whereas putting one on takes both the uuid and the code.
 */
export class PutDownDerma_HeroDerma_C2S extends Message({ uuid: string }) {}
export class PutDownDermaR_HeroDerma_S2C extends Message({ err: uint32, hero: () => Hero_GameDef_S2C }) {}

export class ActivateDermaHandbook_HeroDerma_C2S extends Message(HAND_BOOK_CLAIM) {}
export class ActivateDermaHandbookR_HeroDerma_S2C extends Message(HAND_BOOK_CLAIMED) {}
