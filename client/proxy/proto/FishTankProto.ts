/*
 * Carries the fish tanks of heroes: reading them, raising a tank's level, putting fish in and
 * taking them out. A tank is tied to its hero by `heroUuid` and groups its fish by kind, each fish
 * with its slot. Every reply brings a list of tanks besides the error code; the one to an upgrade
 * adds the level and the cost.
 */
import { list, Message, string, uint32 } from '#client/extension/stream/Message';
import { SClientCost_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export class TankFish_FishTank_S2C extends Message({ pos: uint32, uuid: string }) {}
/** The slots of one kind of fish that are taken. */
export class TankFishType_FishTank_S2C extends Message({ type: uint32, fishInfo: list(() => TankFish_FishTank_S2C) }) {}
export class FishTank_FishTank_S2C extends Message({
  heroUuid: string,
  level: uint32,
  fishInfos: list(() => TankFishType_FishTank_S2C),
}) {}

export class FishTankUpGrade_FishTank_C2S extends Message({ heroUuid: string, level: uint32 }) {}
export class FishTankUpGradeR_FishTank_S2C extends Message({
  err: uint32,
  /** The one that is reached. */
  level: uint32,
  fishTankClientInfo: list(() => FishTank_FishTank_S2C),
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
export class PutInFishTank_FishTank_C2S extends Message({ heroUuid: string, pos: uint32, uuid: string }) {}
export class PutInFishTankR_FishTank_S2C extends Message({ err: uint32, fishTankClientInfo: list(() => FishTank_FishTank_S2C) }) {}
export class GetFishTankClientInfo_FishTank_C2S extends Message({}) {}
export class GetFishTankClientInfoR_FishTank_S2C extends Message({ err: uint32, fishTankClientInfo: list(() => FishTank_FishTank_S2C) }) {}
/**
 * The fish is named by its `uuid` alone; `pos` is sent only when one is put in.
 */
export class TakeOutFishTank_FishTank_C2S extends Message({ heroUuid: string, uuid: string }) {}
export class TakeOutFishTankR_FishTank_S2C extends Message({ err: uint32, fishTankClientInfo: list(() => FishTank_FishTank_S2C) }) {}
