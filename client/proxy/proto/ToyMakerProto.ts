import { list, Message, uint32 } from '#client/extension/stream/Message';
import { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** How a player stands with one of the two claw machines. */
export class ToyMaker_ToyMaker_S2C extends Message({
  /** Which machine. */
  code: uint32,
  /** His grabs so far. */
  hTimes: uint32,
}) {}

export class GetToyMakerInfo_ToyMaker_C2S extends Message({}) {}
export class GetToyMakerInfoR_ToyMaker_S2C extends Message({
  err: uint32,
  toyMakerL1: list(() => ToyMaker_ToyMaker_S2C),
  toyMakerL2: list(() => ToyMaker_ToyMaker_S2C),
  /** How many presents for full jars he has taken. */
  grade: uint32,
}) {}

export class Make_ToyMaker_C2S extends Message({ code: uint32, times: uint32 }) {}
export class MakeR_ToyMaker_S2C extends Message({
  err: uint32,
  toyMaker: () => ToyMaker_ToyMaker_S2C,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
  /** The finest toy that the claw has brought up, 0 for none. */
  bingo: uint32,
}) {}

/** For a jar that is full of stars. */
export class ReceiveGradeReward_ToyMaker_C2S extends Message({}) {}
export class ReceiveGradeRewardR_ToyMaker_S2C extends Message({
  err: uint32,
  grade: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
}) {}
