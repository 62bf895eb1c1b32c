/*
 * Asks for the summoner's skins, activates one, puts one on and claims from their handbook, where
 * activating and putting on both answer with the summoner's whole new state.
 */
import { list, Message, uint32 } from '#client/extension/stream/Message';
import { HAND_BOOK_CLAIM, HAND_BOOK_CLAIMED, SClientCost_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { SummonerInfo_Summoner_S2C } from '#client/proxy/proto/SummonerProto';

/** The skins that the player has activated; everybody has the first one. */
export class GetSummonerDermas_SummonerDerma_C2S extends Message({}) {}
export class GetSummonerDermasR_SummonerDerma_S2C extends Message({ err: uint32, codes: list(uint32) }) {}
export class ActiveSummonerDerma_SummonerDerma_C2S extends Message({ code: uint32 }) {}
/**
 * Beside the new state it names the activated code and what was paid; putting on a skin reports no
 * cost.
 */
export class ActiveSummonerDermaR_SummonerDerma_S2C extends Message({
  err: uint32,
  code: uint32,
  info: () => SummonerInfo_Summoner_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
/** 0 stands for the look that everybody starts with. */
export class PutOnSummonerDerma_SummonerDerma_C2S extends Message({ code: uint32 }) {}
export class PutOnSummonerDermaR_SummonerDerma_S2C extends Message({ err: uint32, info: () => SummonerInfo_Summoner_S2C }) {}

/**
 * Both shapes come from `GameDefProto`, so a change to the shared records there changes this pair
 * too.
 */
export class ActivateSummonerDermaHandbook_SummonerDerma_C2S extends Message(HAND_BOOK_CLAIM) {}
export class ActivateSummonerDermaHandbookR_SummonerDerma_S2C extends Message(HAND_BOOK_CLAIMED) {}
